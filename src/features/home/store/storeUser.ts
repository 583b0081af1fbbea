import { logException } from '@/core/logging/log';
import { persist } from '@/core/user/persist';
import type { UserInfoStore } from '@/core/user/UserInfoStore';

/** Stores the user after a change that is not worth stopping for: a failure is only logged. */
export function storeUser(user: UserInfoStore): Promise<void> {
  return persist(user).catch((error: unknown) => logException(error, 'home-persistUser'));
}

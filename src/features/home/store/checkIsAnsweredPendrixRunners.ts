import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { persist } from '@/core/user/persist';
import type { UserInfoStore } from '@/core/user/UserInfoStore';

/** Learns whether the user answered the running-club question on another phone. A failure is only logged. */
export async function checkIsAnsweredPendrixRunners(user: UserInfoStore): Promise<void> {
  if (user.isUserAnsweredPendrixRunners) return;
  try {
    const { isPressedPendrixRunners } = await httpCall('screens/home/getIsAnsweredPendrixRunners');
    if (!isPressedPendrixRunners) return;
    user.setIsUserAnsweredPendrixRunners(true);
    await persist(user);
  } catch (error) {
    logException(error, 'checkIsAnsweredPendrixRunners');
  }
}

import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { genderTexts } from '@/core/user/gender';
import { persist } from '@/core/user/persist';
import { setProps } from '@/core/user/setProps';
import type { UserInfo } from '@/core/user/userInfo';
import { getCurrentRoute, goBack } from '@/navigation/actions';
import type { Route } from '@/navigation/routes';
import { showToast } from '@/ui/toast/showToast';

/** Stores the user on the phone. Never rejects: the change itself has been made either way. */
export function persistUser(): Promise<void> {
  return persist(getRootStore().userInfoStore).catch((error: unknown) => logException(error, 'persistUser'));
}

/** Makes what the server has accepted the user's own, on every screen and after a restart. */
export function updateUser(changes: UserInfo): Promise<void> {
  setProps({ ...changes, genderText: changes.gender ? genderTexts[changes.gender] : undefined }, getRootStore());
  return persistUser();
}

export const showSaveFailure = () => showToast(t('profile:saveFailed'), 'error');

/** Closes a screen once its save is answered, unless the user has moved on meanwhile. */
export function leave(route: Route): void {
  if (getCurrentRoute() === route) goBack();
}

/** Clears the drawer's dot. */
export function markPersonalDetailsSeen(): void {
  getRootStore().userInfoStore.setIsPersonalDetailsAtLeastOnce(true);
  void persistUser();
}

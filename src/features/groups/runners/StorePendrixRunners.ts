/*
 * Sends the user's answer, then records and persists that there was one, and only then decides how
 * to end. A refusal closes the screen. An acceptance opens the popup if the screen is still in
 * front, and otherwise shows a toast.
 */
import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showToast } from '@/core/toast/showToast';
import { persist } from '@/core/user/persist';
import { getCurrentRoute } from '@/navigation/actions';
import { closeScreen } from '@/navigation/closeScreen';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';

/** The user's answer to the running club's invitation. */
export class StorePendrixRunners {
  isModalReservedPlaceOpen = false;

  readonly answer = new OneAtATime('answer - screenPendrixRunners', (isJoining: boolean) => this.sendAnswer(isJoining));

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  setIsModalReservedPlaceOpen(isOpen: boolean) {
    this.isModalReservedPlaceOpen = isOpen;
  }

  /**
   * The flag is lowered before closing because this store outlives the screen, and the popup would
   * otherwise be open on the next visit.
   */
  finish() {
    this.setIsModalReservedPlaceOpen(false);
    closeScreen(routes.PENDRIX_RUNNERS);
  }

  private async sendAnswer(isJoining: boolean) {
    const { userInfoStore } = this.rootStore;
    // If the call or extraOf throws, nothing below runs and the user does not count as having
    // answered.
    extraOf(await httpCall('screens/pendrixRunners/answer', { isJoining }));
    userInfoStore.setIsUserAnsweredPendrixRunners(true);
    await persist(userInfoStore);
    if (!isJoining) return this.finish();
    // The route is read after both waits, so it tells where the user is now and not where the
    // button was pressed.
    if (getCurrentRoute() === routes.PENDRIX_RUNNERS) return this.setIsModalReservedPlaceOpen(true);
    const news = { name: t('PendrixRunners:TopBar.title'), news: t('PendrixRunners:modalReservedPlace.title') };
    showToast(t('Common:newsOf', news), 'success', true);
  }
}

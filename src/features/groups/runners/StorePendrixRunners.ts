import { makeAutoObservable } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { persist } from '@/core/user/persist';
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

  finish() {
    this.setIsModalReservedPlaceOpen(false);
    closeScreen(routes.PENDRIX_RUNNERS);
  }

  private async sendAnswer(isJoining: boolean) {
    const { userInfoStore } = this.rootStore;
    extraOf(await httpCall('screens/pendrixRunners/answer', { isJoining }));
    userInfoStore.setIsUserAnsweredPendrixRunners(true);
    await persist(userInfoStore);
    if (isJoining) this.setIsModalReservedPlaceOpen(true);
    else this.finish();
  }
}

import { makeAutoObservable } from 'mobx';
import { deliverPerformanceMetrics } from '@/core/metrics/performanceMetrics';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { checkInitialUrl } from '@/features/groups/invite/joinLink';
import type { RootStore } from '@/shell/RootStore';
import type { CarouselLists } from '../carousels/carouselOrder';
import { runStartChecks } from '../startChecks/startChecks';
import { applyHomeData, hasProgramFinished } from '../store/getScreenData';
import { openHome } from '../store/openHome';
import type { HomeTuslanData } from './contract';

/** What only Tuslan's home has. The steps, the auctions and the popups it shares with other homes are in `storeHome`. */
export class HomeTuslanStore {
  readonly load = new Load(
    'HomeTuslanStore-getScreenData',
    () => this.fetchData(),
    (answer) => this.apply(answer),
  );
  /** The popup of the registration gift has a note for members of the earlier app. */
  isShowMigrationModal = false;
  isFreeFitGymModalVisible = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /** The lists of the last answer, with Tuslan's own in the place of the hot coupons. */
  get carousels(): CarouselLists {
    return { ...this.load.data?.home, hotInPendrixCarousel: this.load.data?.hotInTuslanCarousel };
  }

  onMount(): Promise<void> {
    return openHome(this.rootStore, this.getScreenData);
  }

  onResume(): Promise<void> {
    return this.onMount();
  }

  /** Never rejects. After a failure the last data stays. */
  async getScreenData(): Promise<void> {
    const answer = (await this.load.refresh()) && this.load.data;
    if (answer && !hasProgramFinished(answer)) await runStartChecks(answer, this.rootStore.screens.storeHome);
  }

  setIsFreeFitGymModalVisible(isVisible: boolean): void {
    this.isFreeFitGymModalVisible = isVisible;
  }

  private apply(answer: HomeTuslanData): void {
    // An open popup keeps what it was opened with.
    if (!this.rootStore.screens.storeHome.isRegistrationGiftModalVisible) {
      this.isShowMigrationModal = Boolean(answer.isShowMigrationModal);
    }
    applyHomeData(answer, this.rootStore);
  }

  private async fetchData(): Promise<HomeTuslanData> {
    await checkInitialUrl();
    return deliverPerformanceMetrics(this.rootStore.userInfoStore, (performanceMetrics) =>
      httpCall('screens/homeTuslan/getData', { performanceMetrics }),
    );
  }
}

export const [HomeTuslanStoreProvider, useHomeTuslanStore] = createStoreContext(
  (rootStore) => new HomeTuslanStore(rootStore),
);

import { makeAutoObservable, when } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';
import type { CommunityData } from './contract';

/** The figures of the community tab. They outlive the tab, and stay in view while they reload. */
export class StoreCommunity {
  /** Holds over the figure of a load that did not know the day's steps. */
  private correctedImprove: number | undefined = undefined;
  private stopWaitingForSteps: (() => void) | undefined = undefined;

  readonly load = new Load('getScreenData screenCommunity', (dailySteps: number | null) =>
    httpCall('screens/community/getData', { dailySteps }),
  );

  private readonly getDailyImprove = new Load(
    'getDailyImprove screenCommunity',
    () => httpCall('screens/community/getDailyImprove', { dailySteps: this.dailySteps ?? 0 }),
    ({ dailyImprove }) => {
      this.correctedImprove = dailyImprove;
    },
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get figures(): CommunityData {
    return { ...this.load.data, dailyImprove: this.correctedImprove ?? this.load.data?.dailyImprove };
  }

  private get dailySteps(): number | undefined {
    return this.rootStore.sharedHome.dailySteps;
  }

  /** Never rejects. Without the day's steps, the daily improvement is asked for again once the home has them. */
  async getScreenData() {
    const { dailySteps } = this;
    this.stopWaitingForSteps?.();
    if (!dailySteps) {
      this.correctedImprove = undefined;
      this.stopWaitingForSteps = when(
        () => Boolean(this.dailySteps),
        () => void this.getDailyImprove.run(),
      );
    }
    const isLoaded = await this.load.refresh(dailySteps ?? null);
    if (isLoaded && dailySteps) this.correctedImprove = undefined;
  }
}

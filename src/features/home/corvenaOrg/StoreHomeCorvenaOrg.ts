import { makeAutoObservable } from 'mobx';
import { deliverPerformanceMetrics } from '@/core/metrics/performanceMetrics';
import { httpCall } from '@/core/server/httpCall';
import { measureScreenShown } from '@/core/startup/measure';
import { Load } from '@/core/state/Load';
import { CompetitionWin } from '@/features/competitions/winner/CompetitionWin';
import { checkInitialUrl } from '@/features/groups/invite/joinLink';
import { StepsConversion } from '@/features/steps/swipe/StepsConversion';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import { runStartChecks } from '../startChecks/startChecks';
import { syncForHome } from '../store/firstSync';
import { applyHomeData, hasProgramFinished } from '../store/getScreenData';
import { cardTypes } from './cards/contract';
import { createHomeCardsDataArr, type HomeCard } from './cards/HomeCard';
import type { HomeCorvenaOrgData } from './contract';
import { HomeTour } from './tour/HomeTour';

/** What only the Corvena home has. The steps, carousels and popups that it shares with other homes are in `storeHome`. */
export class StoreHomeCorvenaOrg {
  readonly load: Load<HomeCorvenaOrgData> = new Load(
    'StoreHomeCorvenaOrg-getScreenData',
    () => this.fetchData(),
    (answer) => this.apply(answer),
  );
  readonly conversion: StepsConversion;
  readonly tour: HomeTour;
  readonly win: CompetitionWin;
  homeCardsDataArr: HomeCard[] = [];
  /** Until the first load has ended, well or not. */
  isFetchingHomeScreen = true;
  /** The first load is under way, and the bars around the screen are white. */
  isStartupFetchingLogin = false;

  constructor(readonly rootStore: RootStore) {
    this.conversion = new StepsConversion(rootStore);
    this.tour = new HomeTour(this.conversion);
    this.win = new CompetitionWin(rootStore);
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get dailySteps(): number {
    return this.rootStore.screens.storeHome.dailySteps ?? 0;
  }

  get dailyStepsGoal(): number {
    return Number(this.rootStore.screens.storeHome.stepsPerDay ?? 0);
  }

  get coinsPerDay(): number {
    return this.rootStore.screens.storeHome.coinsPerDay ?? 0;
  }

  /** Syncs the steps, so that the load counts them, and then loads. Never rejects. */
  async onScreenLoaded(): Promise<void> {
    this.isStartupFetchingLogin = this.isFetchingHomeScreen;
    await syncForHome(this.rootStore);
    if (await this.getScreenData()) measureScreenShown({ screenName: routes.HOME_CORVENA_ORG });
  }

  /** Resolves to whether the answer was applied. After a failure the last data stays. */
  async getScreenData(): Promise<boolean> {
    const answer = (await this.load.refresh()) && this.load.data;
    this.stopStartUpAnimation();
    if (!answer || hasProgramFinished(answer)) return false;

    const { isSelfServiceSegment } = this.rootStore.userInfoStore;
    const { storeHome } = this.rootStore.screens;
    if (storeHome.isGreetingDue) this.tour.offer(isSelfServiceSegment ? answer.homeTourParams : undefined);
    await runStartChecks(answer, storeHome, isSelfServiceSegment);
    return true;
  }

  /** Shows a picture that the user has just given their group, without waiting for the next load. */
  setUserGroupImage(groupImage: string | undefined): void {
    for (const card of this.homeCardsDataArr) {
      if (card.data?.cardType === cardTypes.COMPETITIONS) card.data = { ...card.data, groupImage };
    }
  }

  private async fetchData(): Promise<HomeCorvenaOrgData> {
    await checkInitialUrl();
    return deliverPerformanceMetrics(this.rootStore.userInfoStore, (performanceMetrics) =>
      httpCall('screens/homeCorvenaOrg/getData', { performanceMetrics }),
    );
  }

  private apply(answer: HomeCorvenaOrgData): void {
    applyHomeData(answer, this.rootStore);
    if (hasProgramFinished(answer)) return;
    this.conversion.setStepsAvailableToConvertParams(answer);
    this.homeCardsDataArr = createHomeCardsDataArr(answer, this.homeCardsDataArr);
  }

  private stopStartUpAnimation(): void {
    this.isFetchingHomeScreen = false;
    this.isStartupFetchingLogin = false;
  }
}

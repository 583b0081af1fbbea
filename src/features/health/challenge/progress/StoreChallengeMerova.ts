/*
 * Loads a challenge and then a window of its history, and pages through that history. Mounting
 * runs the first load, whose success starts the graph's, because the graph request needs the goal
 * type, unit and present period from the details. The open window is kept nowhere but in the
 * graph's data, and the getters derive the range, the limits of paging and the columns from it.
 */
import { makeAutoObservable } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import type { RootStore } from '@/shell/RootStore';
import { getGoalTypeNameById } from '../goalTypes';
import type { ChallengeIds, ChallengeScreenData, ChallengeWindow } from './contract';
import { CouponNameFit } from './CouponNameFit';
import { formatGraphData, roundToTenths, WINDOW_SIZE, windowEndingAt } from './progressMath';

export class StoreChallengeMerova {
  /** Its data is null when the user has no challenge to show. */
  readonly load = new Load(
    'dremwellChallenge getScreenData',
    () => this.fetchChallenge(),
    (data) => (data ? this.showWindow() : navigateToHomeNew()),
  );

  /** The graph comes with its window, so the paginator never names another than the one drawn. */
  readonly graph = new Load('dremwellChallenge getHistoryGraphData', (view: ChallengeWindow) => this.fetchGraph(view));

  readonly nameFit = new CouponNameFit();

  constructor(
    readonly rootStore: RootStore,
    private readonly ids: Partial<ChallengeIds>,
  ) {
    // The root store is left out of what becomes observable here, and autoBind lets the methods be
    // passed on without their object. The loads above wrap their calls in arrow functions, so they
    // read the ids and the root store only when they run.
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get isFetching() {
    // Null means that there is no challenge. The spinner then stays up while the user is taken
    // home, instead of an empty page.
    return this.load.status === 'loading' || this.load.data === null;
  }

  get challengeDetails() {
    return this.load.data?.challengeDetails ?? {};
  }

  get couponDetails() {
    return this.load.data?.couponDetails ?? {};
  }

  get tip() {
    return this.load.data?.tipParam;
  }

  /** Whether the challenge has ended: then a popup with its result waits on the home. */
  get isOver() {
    const { isShowChallengeSuccessPopup, isShowChallengeFailurePopup } = this.rootStore.homeMerovaStore;
    return isShowChallengeSuccessPopup || isShowChallengeFailurePopup;
  }

  /**
   * Stays undefined when the server gave no figure, so that unknown can be told from 0.
   */
  get userPercentage() {
    return roundToTenths(this.challengeDetails.userPercentage);
  }

  get challengePercentage() {
    return roundToTenths(this.challengeDetails.challengePercentage);
  }

  get graphHistoryData() {
    return this.graph.data?.items ?? [];
  }

  get periodStart() {
    return this.graph.data?.viewStart ?? 1;
  }

  /**
   * Until a window has arrived the range is the whole challenge, from 1 to its last unit, which
   * disables paging both ways.
   */
  get periodEnd() {
    return this.graph.data?.viewEnd ?? this.challengePeriod;
  }

  get isPressBackwardsDisabled() {
    return this.periodStart <= 1;
  }

  get isPressForwardDisabled() {
    return this.periodEnd >= this.challengePeriod;
  }

  private get challengePeriod() {
    return this.challengeDetails.challengePeriod ?? 0;
  }

  onMount() {
    return this.load.run();
  }

  /**
   * The limit is checked here too, so a call at the edge sends no request.
   */
  async periodGoBackwards() {
    if (!this.isPressBackwardsDisabled) await this.page(-WINDOW_SIZE);
  }

  async periodGoForwards() {
    if (!this.isPressForwardDisabled) await this.page(WINDOW_SIZE);
  }

  /** After a failure the shown window stays. */
  private async page(units: number) {
    // The end may overshoot, as windowEndingAt pulls it back. In a challenge of 7 days, going on
    // from 1-5 asks for 10 and gets 3-7, and going back from there asks for 2 and gets 1-5.
    await this.getHistoryGraphData(this.periodEnd + units);
    if (this.graph.error) showFailureToast(this.graph.error);
  }

  /** The window of the present day or week, or the one that the user has paged to. */
  private showWindow() {
    const { currentPeriod = 1 } = this.challengeDetails;
    // An open window keeps its end, so a reload does not move the user. Otherwise the present
    // period is rounded up to a full window: day 7 gives 10, and day 2 gives 5, which a challenge
    // of 4 days cuts to 4. Nothing is requested for a length of 0. The graph is not awaited, so
    // the first load can finish before it.
    const end = this.graph.data?.viewEnd ?? Math.ceil(currentPeriod / WINDOW_SIZE) * WINDOW_SIZE;
    if (this.challengePeriod > 0) void this.getHistoryGraphData(end);
  }

  private getHistoryGraphData(end: number) {
    return this.graph.refresh(windowEndingAt(end, this.challengePeriod));
  }

  private async getScreenParams(): Promise<ChallengeIds | undefined> {
    const { challengeId, challengeTypeId } = this.ids;
    // Both ids are needed. If either is missing or 0, the server is asked for the pair, and an
    // unsuccessful answer ends in null and the way home.
    if (challengeId && challengeTypeId) return { challengeId, challengeTypeId };
    const answer = await httpCall('screens/getParamsForDataDremwellChallenge');
    return answer.isSuccess ? answer.extra : undefined;
  }

  private async fetchChallenge(): Promise<ChallengeScreenData | null> {
    const ids = await this.getScreenParams();
    if (!ids) return null;
    const { language } = this.rootStore.userInfoStore;
    const answer = await httpCall('screens/getDataDremwellChallenge', { ...ids, language });
    // An answer with data is used as it is. One without goes through the refusal check first, and
    // if that lets it pass, an empty object opens the page, whereas null would leave it.
    if (!answer.extra) throwIfRefused(answer);
    return answer.extra ?? {};
  }

  private async fetchGraph(view: ChallengeWindow) {
    const { goalType, challengeUnitOfTime, currentPeriod } = this.challengeDetails;
    const answer = await httpCall('screens/getDremwellChallengeHistoryGraphData', {
      goalType: getGoalTypeNameById(goalType),
      unitOfTime: challengeUnitOfTime,
      timeInChallenge: currentPeriod,
      ...view,
    });
    // The requested window is returned together with its items, so the range and the columns are
    // replaced in one step.
    return { ...view, items: formatGraphData(answer, goalType) };
  }
}

/**
 * The provider's ids prop is what reaches the constructor here.
 */
export const [ChallengeMerovaStoreProvider, useChallengeMerovaStore] = createStoreContext(
  (rootStore, { ids }: { ids: Partial<ChallengeIds> }) => new StoreChallengeMerova(rootStore, ids),
);

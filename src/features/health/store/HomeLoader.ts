import type { DateTime } from 'luxon';
import { runInAction, when } from 'mobx';
import { startOf } from '@/core/format/dates';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { Load } from '@/core/state/Load';
import { persistQuietly } from '@/core/user/persist';
import { setProps } from '@/core/user/setProps';
import { checkInitialUrl } from '@/features/groups/invite/joinLink';
import { checkAndCompleteFitnessData } from '@/features/steps/sync/completeFitnessData';
import { syncStepsAndDeposit } from '@/features/steps/sync/syncStepsAndDeposit';
import { appState } from '@/platform/appState';
import { writeChallenge } from '../challenge/challengeState';
import type { MerovaHomeData } from '../contract';
import type { StepsRecord } from '../records';
import { syncSleep } from '../sleep/syncSleep';
import { syncWeight } from '../weight/syncWeight';
import type { HomeMerovaStore } from './HomeMerovaStore';
import {
  announceResults,
  findReachedGoals,
  type Greetings,
  keepGreetings,
  raisePrompts,
  showGreetings,
  writePrompts,
} from './homePopups';

const TAG = 'getScreenData homeMerova';

const getHomeData = async () => extraOf(await httpCall('screens/homeMerova/getData'));
const getIsUnderage = () => httpCall('screens/homeMerova/getIsUnderage');

interface LoadedHome extends MerovaHomeData {
  /** For which it was asked, as midnight may pass before the answer. */
  day: DateTime;
  /** The user has come to the home, and is greeted. Any other load only brings figures. */
  isArrival: boolean;
}

/** The steps go first: their sync brings the watches' times, from which the others read. */
const syncs = { syncStepsAndDeposit, checkAndCompleteFitnessData, syncSleep, syncWeight };

/** Shows the server's data at once, then uploads what the phone has measured and shows what that changed. */
export class HomeLoader {
  readonly load = new Load(
    TAG,
    () => this.getFirstData(),
    (homeData) => this.write(homeData),
  );

  /** The user has come to the home, and it has not loaded since. */
  private isArrivalDue = true;
  private wasWelcomedBack = false;
  /** What the server tells only once, be it in an answer that another has overtaken. It waits for the next arrival. */
  private greetings: Greetings = {};

  /** Nobody asked for it, so a failure is only logged. */
  private sync: Promise<void> | undefined = undefined;

  /** Today's and the week's steps before an upload whose answer was lost. */
  private uncertainSteps: StepsRecord | undefined = undefined;

  constructor(private readonly store: HomeMerovaStore) {}

  /** The user has come to the home, or back to the app. The next load greets them. */
  arrive(): void {
    this.isArrivalDue = true;
  }

  async run(): Promise<void> {
    const isArrival = this.isArrivalDue;
    const homeData = await this.refresh();
    if (!homeData || homeData.isNotEntitled) return;
    if (isArrival) runInAction(() => this.greet(homeData));
    this.sync ??= this.syncAndAnnounce(homeData)
      .catch((error: unknown) => logException(error, TAG))
      .finally(() => (this.sync = undefined));
    await this.sync;
  }

  /** A change has failed. If only its answer was lost, the home tells whether it was made; if it was not, this throws. */
  async lookFor(error: unknown, isMade: () => boolean): Promise<undefined> {
    const isFound = this.store.rootStore.changes.mayBeDone(error) && (await this.refresh()) && isMade();
    if (!isFound) throw error;
  }

  /** Waits for the home's latest figures. A load under way is not sent again: its own caller has more to do with it. */
  async catchUp(): Promise<void> {
    if (this.load.isFetching) await when(() => !this.load.isFetching);
    else await this.load.refresh();
  }

  /** Resolves to the data, also when another load has overtaken this one, and to nothing after a failure. */
  private async refresh(): Promise<LoadedHome | undefined> {
    await this.load.refresh();
    await when(() => !this.load.isFetching);
    return this.load.error ? undefined : this.load.data;
  }

  private async getFirstData(): Promise<LoadedHome> {
    const isArrival = this.isArrivalDue;
    await checkInitialUrl();
    const day = startOf('day');
    const asking = getHomeData().then((homeData) => {
      keepGreetings(this.greetings, homeData, this.store);
      return homeData;
    });
    const [homeData, { isUnderage }] = await Promise.all([asking, getIsUnderage()]);
    return { ...homeData, userInfo: { ...homeData.userInfo, isUnderage }, day, isArrival };
  }

  private write({ day, isArrival, ...homeData }: LoadedHome): void {
    const { store } = this;
    this.writeStanding(homeData);
    // A phone that wakes up may load before it tells of the user's return.
    const isComing = isArrival || this.isArrivalDue || appState.current === 'background';
    store.pager.showToday(day, homeData, isComing);
    writePrompts(store, homeData);
    store.isGetSleepReminder = Boolean(homeData.reminders?.sleep);
    store.isGetStepsReminder = Boolean(homeData.reminders?.steps);
    store.isGetWaterReminder = Boolean(homeData.reminders?.water);
  }

  private greet(homeData: MerovaHomeData): void {
    const { store, greetings } = this;
    // A late answer of the same arrival only adds what was told once.
    if (this.isArrivalDue) raisePrompts(store, homeData);
    this.isArrivalDue = false;
    this.greetings = {};
    showGreetings(store, greetings);
    // The welcome-back screen leads back here, and the server may still be asking for it.
    if (!greetings.welcomeBack || this.wasWelcomedBack) return;
    this.wasWelcomedBack = true;
    store.setWelcomeBack(greetings.welcomeBack);
  }

  /** What holds whichever day is shown. */
  private writeStanding(homeData: MerovaHomeData): void {
    const { store } = this;
    setProps(homeData.userInfo, store.rootStore);
    void persistQuietly(store.rootStore.userInfoStore);
    writeChallenge(store, homeData);
    store.sleepSyncDates = homeData.sleepSyncDates;
  }

  private async syncAndAnnounce(firstData: MerovaHomeData): Promise<void> {
    const { store } = this;
    for (const [name, sync] of Object.entries(syncs)) {
      await sync(store).catch((error: unknown) => logException(error, name));
    }
    if (store.isStepsAnswerLost) this.uncertainSteps ??= firstData.steps;
    store.rootStore.changes.note();

    const homeData = await store.rootStore.changes.ask(getHomeData).catch((error: unknown) => logException(error, TAG));
    runInAction(() => {
      if (homeData) {
        this.writeSynced(homeData);
        if (this.uncertainSteps) findReachedGoals(store, this.uncertainSteps, homeData.steps);
        this.uncertainSteps = undefined;
      }
      announceResults(store, homeData ?? firstData);
    });
    // The syncs write today's figures, whichever day the user has paged to.
    if (!store.isShowingTodayData) await store.getMeasurementsSummaryForDate();
  }

  /** Only what a sync can change: the user may be in the middle of entering something else. */
  private writeSynced(homeData: MerovaHomeData): void {
    const { store } = this;
    this.writeStanding(homeData);
    if (!store.isShowingTodayData || store.pager.hasDayEnded) return;
    store.calculatedScorePercentage = homeData.calculatedPercentage ?? store.calculatedScorePercentage;
    store.steps = { ...store.steps, ...homeData.steps };
    store.intenseActivity = homeData.intenseActivity;
    store.sleep = { ...store.sleep, todayResult: undefined, ...homeData.sleep };
  }
}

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
import { writeChallenge } from '../challenge/challengeState';
import type { MerovaHomeData } from '../contract';
import type { StepsRecord } from '../records';
import { syncSleep } from '../sleep/syncSleep';
import { syncWeight } from '../weight/syncWeight';
import type { HomeMerovaStore } from './HomeMerovaStore';
import { announceResults, findReachedGoals, writePrompts } from './homePopups';

const TAG = 'getScreenData homeMerova';

const getHomeData = async () => extraOf(await httpCall('screens/homeMerova/getData'));
const getIsUnderage = () => httpCall('screens/homeMerova/getIsUnderage');

/** With the day that it was asked for, as midnight may pass before the answer. */
async function getFirstData(): Promise<MerovaHomeData & { day: DateTime }> {
  await checkInitialUrl();
  const day = startOf('day');
  const [homeData, { isUnderage }] = await Promise.all([getHomeData(), getIsUnderage()]);
  return { ...homeData, userInfo: { ...homeData.userInfo, isUnderage }, day };
}

/** The steps go first: their sync brings the watches' times, from which the others read. */
const syncs = { syncStepsAndDeposit, checkAndCompleteFitnessData, syncSleep, syncWeight };

/** Shows the server's data at once, then uploads what the phone has measured and shows what that changed. */
export class HomeLoader {
  private wasWelcomedBack = false;

  readonly load = new Load(TAG, getFirstData, (homeData) => this.write(homeData));

  /** Nobody asked for it, so a failure is only logged. */
  private sync: Promise<void> | undefined = undefined;

  /** Today's and the week's steps before an upload whose answer was lost. */
  private uncertainSteps: StepsRecord | undefined = undefined;

  constructor(private readonly store: HomeMerovaStore) {}

  async run(): Promise<void> {
    const homeData = (await this.load.refresh()) ? this.load.data : undefined;
    if (!homeData || homeData.isNotEntitled) return;
    // The welcome-back screen leads back here, and the server may still be asking for it.
    if (homeData.welcomeBack && !this.wasWelcomedBack) {
      this.wasWelcomedBack = true;
      this.store.setWelcomeBack(homeData.welcomeBack);
    }
    this.sync ??= this.syncAndAnnounce(homeData)
      .catch((error: unknown) => logException(error, TAG))
      .finally(() => (this.sync = undefined));
    await this.sync;
  }

  /** A change has failed. If only its answer was lost, the home tells whether it was made; if it was not, this throws. */
  async lookFor(error: unknown, isMade: () => boolean): Promise<undefined> {
    const isFound = this.store.rootStore.changes.mayBeDone(error) && (await this.load.refresh()) && isMade();
    if (!isFound) throw error;
  }

  /** Waits for the home's latest figures. A load under way is not sent again: its own caller has more to do with it. */
  async catchUp(): Promise<void> {
    if (this.load.isFetching) await when(() => !this.load.isFetching);
    else await this.load.refresh();
  }

  private write({ day, ...homeData }: MerovaHomeData & { day: DateTime }): void {
    const { store } = this;
    this.writeStanding(homeData);
    store.pager.showToday(day, homeData);
    writePrompts(store, homeData);
    store.isGetSleepReminder = Boolean(homeData.reminders?.sleep);
    store.isGetStepsReminder = Boolean(homeData.reminders?.steps);
    store.isGetWaterReminder = Boolean(homeData.reminders?.water);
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

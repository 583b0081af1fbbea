import { makeAutoObservable } from 'mobx';
import { DATE_FORMAT_DB } from '@/core/format/datePatterns';
import { formatDate, getNowInUserZone, isToday, startOf, startOfWeek } from '@/core/format/dates';
import { formatRange } from '@/core/format/range';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';
import type { TimePeriod, TimePeriodType } from './contract';

const MOST_PERIODS_BACK = { week: 30, month: 12 };

/** The server's weeks begin on Sunday, whichever day the user's begin on. */
const getStart = (type: TimePeriodType) => (type === 'week' ? startOfWeek(undefined, false) : startOf('month'));

function getTimePeriod(timePeriodType: TimePeriodType): TimePeriod {
  const now = getNowInUserZone();
  return {
    endOfTimePeriod: formatDate(now, DATE_FORMAT_DB),
    todayDayOfWeek: now.weekday % 7,
    startOfTimePeriod: formatDate(getStart(timePeriodType), DATE_FORMAT_DB),
    timePeriodType,
    isRtl: isRightToLeft(),
  };
}

/** The user's own steps in one week or month. */
export class StoreMyStatistics {
  timePeriodType: TimePeriodType = 'week';
  /** 0 is the current period. */
  timePeriodsBack = 0;
  private pressedDay: { index: number; at: number } | undefined = undefined;

  readonly load = new Load('StoreMyStatistics-getMyStatisticsData', (timePeriod: TimePeriod) =>
    httpCall('screens/myStatistics', { timePeriod }).then(extraOf),
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get isSelfServiceSegment(): boolean {
    return this.rootStore.userInfoStore.isSelfServiceSegment;
  }

  get coinsPerDay(): number {
    return this.rootStore.sharedHome.coinsPerDay ?? 0;
  }

  /** A period that has no goal of its own is drawn against today's. */
  get chartGoal(): number {
    return this.load.data?.currentStepData?.stepsGoal || Number(this.rootStore.sharedHome.stepsPerDay ?? 0);
  }

  /** The day whose steps the chart's bubble shows: today, until another is pressed. */
  get selectedDayIndex(): number {
    const days = this.load.data?.currentStepData?.stepsDataArr ?? [];
    return this.pressedDay?.index ?? days.findIndex((day) => day.isToday);
  }

  get canGoBack(): boolean {
    const isAtStart = this.load.data?.prevStepData?.noWeeklyGoalsInTimePeriod;
    return !isAtStart && this.timePeriodsBack < MOST_PERIODS_BACK[this.timePeriodType];
  }

  get timePaginatorText(): string {
    const { status, data } = this.load;
    if (this.timePeriodsBack === 0) return t(`statistics:formatDateForBar.${this.timePeriodType}`);
    if (status !== 'ready' || !data) return '';

    const start = getStart(this.timePeriodType).minus({ [this.timePeriodType]: this.timePeriodsBack });
    const { startOfPeriod = start, endOfPeriod = start.plus({ days: 6 }) } = data.currentStepData ?? {};
    return this.timePeriodType === 'week'
      ? formatRange(formatDate(startOfPeriod, 'DD/MM/YY'), formatDate(endOfPeriod, 'DD/MM/YY'))
      : formatDate(startOfPeriod, 'MMMM YYYY', this.isSelfServiceSegment ? 'en' : undefined);
  }

  private get shownPeriod(): TimePeriod {
    return { ...getTimePeriod(this.timePeriodType), periodsBack: this.timePeriodsBack };
  }

  onMount() {
    return this.showCurrent(this.timePeriodType);
  }

  showCurrent(timePeriodType: TimePeriodType) {
    this.timePeriodType = timePeriodType;
    this.timePeriodsBack = 0;
    this.pressedDay = undefined;
    return this.load.run(getTimePeriod(timePeriodType));
  }

  /** The screen is back in view: as a tab it stays mounted while the user walks. */
  comeBack() {
    // The entry brings the figures itself.
    if (this.load.status === 'loading') return undefined;
    // A new day shows its own steps.
    if (this.pressedDay && !isToday(this.pressedDay.at)) this.pressedDay = undefined;
    return this.load.refresh(this.shownPeriod);
  }

  /** One period back with 1, one forward with -1. */
  page(periodsBack: 1 | -1) {
    this.timePeriodsBack += periodsBack;
    this.pressedDay = undefined;
    return this.load.run(this.shownPeriod);
  }

  selectDay(index: number) {
    this.pressedDay = { index, at: Date.now() };
  }
}

export const [MyStatisticsStoreProvider, useMyStatisticsStore] = createStoreContext(
  (rootStore) => new StoreMyStatistics(rootStore),
);

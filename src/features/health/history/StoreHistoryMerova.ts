import { makeAutoObservable } from 'mobx';
import { endOfWeek, formatDate, getNowInUserZone, inUserZone, startOfWeek, toISOString } from '@/core/format/dates';
import { sumOf, toNumber } from '@/core/math';
import { httpCall } from '@/core/server/httpCall';
import { extraWithoutSuccess } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import type { GraphItem } from '../graphs/graphItems';
import { categories, type Category, type HistoryEntry, type HistoryRequest } from './contract';

const DAY_AND_MONTH = 'DD.MM';
const DEFAULT_WEEKLY_ACTIVITY_MINUTES = 150;

/** The history's weeks run from Sunday, whatever the organisation's own week is. */
const currentWeek = () => startOfWeek(getNowInUserZone(), false);

async function fetchHistory(request: HistoryRequest) {
  const history = extraWithoutSuccess(await httpCall('screens/historyMerova/getHistoryMeasurementsMerova', request));
  return { ...history, request, firstDay: inUserZone(history.userCreatedAt) };
}

function toGraphItems(entries: HistoryEntry[] | undefined, datePattern: string): GraphItem[] | undefined {
  if (!entries?.length) return undefined;
  return entries.map(({ date, value, isGoalReached }) => ({
    value: toNumber(value) ?? null,
    isGoalReached,
    xAxis: formatDate(date, datePattern),
  }));
}

const countReached = (items: GraphItem[] = []) => items.filter((item) => item.isGoalReached).length;

export class StoreHistoryMerova {
  chosenMeasurementType: Category = categories.STEPS;
  /** A time within the shown month. */
  currentDate = getNowInUserZone();
  startOfPeriodWeekly = currentWeek();
  /** When the present week and month were last worked out: the clock by itself redraws nothing. */
  private now = getNowInUserZone();
  readonly load = new Load('historyMerova getHistoryByMeasurement', fetchHistory);
  private isNewCategory = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Paging waits for the first answer of a category that was just pressed. */
  get isFetching() {
    return this.isNewCategory && this.load.isFetching;
  }

  get endOfPeriodWeekly() {
    return endOfWeek(this.startOfPeriodWeekly, false);
  }

  get periodStart() {
    return formatDate(this.startOfPeriodWeekly, DAY_AND_MONTH);
  }

  get periodEnd() {
    return formatDate(this.endOfPeriodWeekly, DAY_AND_MONTH);
  }

  /** The last answer, if it is about the chosen category and the shown week. */
  get weekHistory() {
    const history = this.categoryHistory;
    return history?.request.startOfPeriodWeekly === toISOString(this.startOfPeriodWeekly) ? history : undefined;
  }

  /** The last answer, if it is about the chosen category and the shown month. */
  get monthHistory() {
    const history = this.categoryHistory;
    return history && this.currentDate.hasSame(inUserZone(history.request.currentDate), 'month') ? history : undefined;
  }

  private get categoryHistory() {
    const history = this.load.data;
    return history?.request.chosenMeasurementType === this.chosenMeasurementType ? history : undefined;
  }

  get weekDaysArrayForGraph() {
    return toGraphItems(this.weekHistory?.weeklyDaysHistoryArray, 'ddd');
  }

  get monthlyArrayByDaysForGraph() {
    return toGraphItems(this.monthHistory?.monthlyHistoryByDays, 'D');
  }

  get monthlyArrayByWeeksForGraph() {
    return toGraphItems(this.monthHistory?.monthlyHistoryByWeeks, DAY_AND_MONTH);
  }

  get numberOfDaysTheUserMetTheGoalInWeek() {
    return countReached(this.weekDaysArrayForGraph);
  }

  get numberOfDaysTheUserMetTheGoalInMonth() {
    return countReached(this.monthlyArrayByDaysForGraph);
  }

  get numberOfWeeksTheUserMetTheGoal() {
    return countReached(this.monthlyArrayByWeeksForGraph);
  }

  get weekTotal() {
    return sumOf(this.weekDaysArrayForGraph ?? [], ({ value }) => value ?? 0);
  }

  get intenseActivityWeeklyGoal() {
    return this.weekHistory?.intenseActivityWeeklyGoal || DEFAULT_WEEKLY_ACTIVITY_MINUTES;
  }

  get isPressBackwardsDisabled() {
    return !!this.load.data && this.startOfPeriodWeekly <= this.load.data.firstDay;
  }

  get isPressForwardDisabled() {
    return this.endOfPeriodWeekly >= this.now;
  }

  get isPressBackwardDisabledMonthly() {
    return !!this.load.data && this.currentDate.startOf('month') <= this.load.data.firstDay;
  }

  get isPressForwardDisabledMonthly() {
    return this.currentDate.endOf('month') >= this.now;
  }

  /** Shows a category from the present week and month. */
  onFilterChanged(category: Category) {
    this.chosenMeasurementType = category;
    this.now = getNowInUserZone();
    this.currentDate = this.now;
    this.startOfPeriodWeekly = currentWeek();
    const loading = this.getHistoryByMeasurement();
    this.isNewCategory = true;
    return loading;
  }

  /** The tab stays mounted for days: whoever left it on the present week or month finds the new one. */
  comeBack() {
    const { isPressForwardDisabled: wasPresentWeek, isPressForwardDisabledMonthly: wasPresentMonth } = this;
    this.now = getNowInUserZone();
    if (wasPresentWeek) this.startOfPeriodWeekly = currentWeek();
    if (wasPresentMonth) this.currentDate = this.now;
    return this.getHistoryByMeasurement();
  }

  getHistoryByMeasurement() {
    this.isNewCategory = false;
    // Another category's graphs are not shown, so the user waits for these.
    const ask = this.categoryHistory ? this.load.refresh : this.load.run;
    return ask({
      currentDate: toISOString(this.currentDate),
      chosenMeasurementType: this.chosenMeasurementType,
      startOfPeriodWeekly: toISOString(this.startOfPeriodWeekly),
      endOfPeriodWeekly: toISOString(this.endOfPeriodWeekly),
    });
  }

  async stepWeek(weeks: -1 | 1) {
    if (this.isFetching || (weeks < 0 ? this.isPressBackwardsDisabled : this.isPressForwardDisabled)) return;
    this.startOfPeriodWeekly = this.startOfPeriodWeekly.plus({ weeks });
    await this.getHistoryByMeasurement();
  }

  async stepMonth(months: -1 | 1) {
    const isAtLimit = months < 0 ? this.isPressBackwardDisabledMonthly : this.isPressForwardDisabledMonthly;
    if (this.isFetching || isAtLimit) return;
    this.currentDate = this.currentDate.plus({ months });
    await this.getHistoryByMeasurement();
  }
}

export const [HistoryMerovaStoreProvider, useHistoryMerovaStore] = createStoreContext(() => new StoreHistoryMerova());

import type { DateTime } from 'luxon';
import { startOf, toISOString } from '@/core/format/dates';
import { httpCall } from '@/core/server/httpCall';
import { Load } from '@/core/state/Load';
import { getMealComponentsOpenStateObject } from '../nutrition/mealWindows';
import { writeNutrition } from '../nutrition/nutritionState';
import type { DaySummary } from '../records';
import { createWaterCupsStateObject } from '../water/waterState';
import type { HomeMerovaStore } from './HomeMerovaStore';

/** Moves the home from day to day. The date changes together with its figures, so the two never disagree. */
export class DayPager {
  /** Quick presses count on from here, not from the day that is still shown. */
  private requestedDay: DateTime | undefined = undefined;

  readonly load = new Load(
    'getMeasurementsSummaryForDate homeMerova',
    async (day: DateTime) => ({
      day,
      summary: await httpCall('screens/homeMerova/getMeasurementsSummaryForDate', { date: toISOString(day) }),
    }),
    ({ day, summary }) => this.show(day, summary),
  );

  constructor(private readonly store: HomeMerovaStore) {}

  /** The app has stayed open past midnight: the day that is shown as today is yesterday by now, and so on. */
  get hasDayEnded(): boolean {
    const { startOfPeriodDaily: day, isShowingTodayData, isShowingYesterdayData } = this.store;
    if (!day || !(isShowingTodayData || isShowingYesterdayData)) return false;
    return !day.hasSame(startOf('day').minus({ days: isShowingTodayData ? 0 : 1 }), 'day');
  }

  async move(days: -1 | 0 | 1): Promise<void> {
    const today = startOf('day');
    const from = this.load.isFetching ? this.requestedDay : this.store.startOfPeriodDaily;
    const day = (from ?? today).plus({ days });
    if (day > today) return;
    this.requestedDay = day;
    await this.load.run(day);
  }

  show(day: DateTime, summary: DaySummary): void {
    const { store } = this;
    const { timePaginator, nutrition } = summary;
    store.isShowingTodayData = timePaginator.isShowingTodayData;
    store.isShowingYesterdayData = Boolean(timePaginator.isShowingYesterdayData);
    store.isPressBackwardsDisabled = Boolean(timePaginator.isPressBackwardsDisabled);
    store.startOfPeriodDaily = day;
    store.calculatedScorePercentage = summary.calculatedPercentage ?? 0;

    // A day without a result may leave it out, and the day before's must not stay.
    store.sleep = { ...store.sleep, todayResult: null, ...summary.sleep };
    store.water = { ...store.water, todayResult: null, ...summary.water };
    store.bmi = { ...store.bmi, todayResult: null, ...summary.bmi };
    store.steps = summary.steps;
    store.intenseActivity = summary.intenseActivity;
    store.articles = summary.articles;

    writeNutrition(store, nutrition);
    store.isAllowedToUpdateYesterdayMeal = Boolean(nutrition?.isAllowedToUpdateYesterdayMeal);
    store.satisfactionFeedback = nutrition?.dailyNutritionData?.satisfactionFeedback;
    store.mealComponentsOpenStateObject = getMealComponentsOpenStateObject(store.isShowingTodayData);
    store.waterCupsState = createWaterCupsStateObject(store.water.todayResult?.cups);
    store.sleepInputError = null;
    // An entry that was begun for today must not be saved under another day.
    if (!store.isShowingTodayData) store.resetCardInput();
  }
}

import type { DateTime } from 'luxon';
import { startOf, toISOString } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { Load } from '@/core/state/Load';
import { MINUTE_MS } from '@/core/time';
import { showToast } from '@/core/toast/showToast';
import { getIsHideButtons, getMealComponentsOpenStateObject } from '../nutrition/mealWindows';
import { hasUnsavedMeal, takeUnsavedMeals, writeNutrition } from '../nutrition/nutritionState';
import type { DailyNutritionData, DaySummary } from '../records';
import { showCups } from '../water/waterState';
import type { HomeMerovaStore } from './HomeMerovaStore';

/** How long an earlier day that the user has paged to stays on show while the app is away. */
const RETURN_MS = 5 * MINUTE_MS;

const tellOfNewDay = (words: 'newDay' | 'newDayWithMeal' | 'newDayMealLost') =>
  showToast(t(`HomeMerova:toast.${words}`), undefined, true);

interface LoadedDay {
  day: DateTime;
  /** What was today when it was asked for. */
  today: DateTime;
  summary: DaySummary;
}

/** Moves the home from day to day. The date changes together with its figures, so the two never disagree. */
export class DayPager {
  /** Quick presses count on from here, not from the day that is still shown. */
  private requestedDay: DateTime | undefined = undefined;
  /** Portions that wait to be saved, by the day that they are for, while another is shown. */
  private readonly plates = new Map<string, DailyNutritionData | undefined>();
  /** What was today when the shown figures were asked for. */
  private today: DateTime | undefined = undefined;

  readonly load = new Load(
    'getMeasurementsSummaryForDate homeMerova',
    async (day: DateTime) => ({ day, today: startOf('day'), summary: await this.fetchDay(day) }),
    (loaded) => this.show(loaded),
  );

  constructor(private readonly store: HomeMerovaStore) {}

  /** The app has stayed open past midnight: the day that is shown as today is yesterday by now, and so on. */
  get hasDayEnded(): boolean {
    return this.isNewDay(startOf('day'));
  }

  fetchDay(day: DateTime): Promise<DaySummary> {
    return httpCall('screens/homeMerova/getMeasurementsSummaryForDate', { date: toISOString(day) });
  }

  async move(days: -1 | 0 | 1): Promise<void> {
    const today = startOf('day');
    const from = this.load.isFetching ? this.requestedDay : this.store.startOfPeriodDaily;
    const day = (from ?? today).plus({ days });
    if (day > today) return;
    this.requestedDay = day;
    await this.load.run(day);
  }

  /** The home has loaded, and brings today. What is being entered stays, and so does the day that it is for. */
  showToday(today: DateTime, summary: DaySummary, isArrival: boolean): void {
    const { startOfPeriodDaily: day, openCard } = this.store;
    const isNewDay = this.isNewDay(today);
    const isMealBegun = isNewDay && openCard === 'nutritionCard' && hasUnsavedMeal(this.store);
    // An earlier day that the user has paged to is left only for one who comes back to the app, after a while.
    const isPagedTo = !!day && !day.hasSame(this.today ?? today, 'day');
    const isToStay = isPagedTo && (!isArrival || (!isNewDay && (!!openCard || !this.load.isOld(RETURN_MS))));
    if (isMealBegun && (isToStay || day?.hasSame(today.minus({ days: 1 }), 'day'))) return void this.showBegunMeal();

    if (isToStay) return void this.move(0);
    this.show({ day: today, today, summary });
    if (isNewDay && openCard) tellOfNewDay(isMealBegun ? 'newDayMealLost' : 'newDay');
  }

  private isNewDay(today: DateTime): boolean {
    return !!this.today && !this.today.hasSame(today, 'day');
  }

  /** A new day has begun over an unsaved meal: the meal's own day stays on show, as it may still take the meal. */
  private async showBegunMeal(): Promise<void> {
    await this.move(0);
    tellOfNewDay(hasUnsavedMeal(this.store) ? 'newDayWithMeal' : 'newDayMealLost');
  }

  private show({ day, today, summary }: LoadedDay): void {
    const { store } = this;
    const { timePaginator, nutrition } = summary;
    const isSameDay = Boolean(store.startOfPeriodDaily?.hasSame(day, 'day'));
    this.today = today;
    if (!isSameDay) this.plates.set(store.periodStart, takeUnsavedMeals(store));
    store.isShowingTodayData = timePaginator.isShowingTodayData;
    store.isShowingYesterdayData = Boolean(timePaginator.isShowingYesterdayData);
    store.isPressBackwardsDisabled = Boolean(timePaginator.isPressBackwardsDisabled);
    store.startOfPeriodDaily = day;
    store.calculatedScorePercentage = summary.calculatedPercentage ?? 0;

    // A day without a result may leave it out, and the day before's must not stay.
    store.sleep = { ...store.sleep, todayResult: null, ...summary.sleep };
    store.water = { ...store.water, todayResult: null, ...summary.water };
    store.bmi = { ...store.bmi, todayResult: null, ...summary.bmi };
    store.steps = isSameDay ? { ...store.steps, ...summary.steps } : summary.steps;
    store.intenseActivity = summary.intenseActivity;
    store.articles = summary.articles;
    showCups(store);

    store.isAllowedToUpdateYesterdayMeal = Boolean(nutrition?.isAllowedToUpdateYesterdayMeal);
    store.satisfactionFeedback = nutrition?.dailyNutritionData?.satisfactionFeedback;
    // The portions on a plate are for their own day, and only as long as that takes meals.
    if (!isSameDay)
      Object.assign(store, { nutrition: undefined, dailyNutritionData: this.plates.get(store.periodStart) });
    if (getIsHideButtons(store)) store.dailyNutritionData = undefined;
    writeNutrition(store, nutrition);
    if (!isSameDay || store.openCard !== 'nutritionCard')
      store.mealComponentsOpenStateObject = getMealComponentsOpenStateObject(store.isShowingTodayData);

    if (!isSameDay) store.sleepInputError = null;
    // An entry that was begun for today must not be saved under another day.
    if (!store.isShowingTodayData) store.resetCardInput();
  }
}

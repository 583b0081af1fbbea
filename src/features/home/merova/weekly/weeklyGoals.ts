import { DAY_WITHOUT_YEAR_SLASH } from '@/core/format/datePatterns';
import { endOfWeek, formatDate, startOfWeek } from '@/core/format/dates';
import { formatRange } from '@/core/format/range';
import { MEROVA_CYAN_2, MEROVA_GREEN_3 } from '@/editions/colors';
import { cardIcons } from '@/features/health/cards/cardIcons';
import type { HomeMerovaStore } from '@/features/health/store/HomeMerovaStore';

/** The two goals of a week. Meeting either one earns the week's coins. */
export const weeklyGoals = {
  steps: {
    icon: cardIcons.stepsCard,
    color: MEROVA_CYAN_2,
    title: 'HomeMerova:stepsCard.title',
    openFlag: 'isShowWeeklyStepsPopover',
    other: 'intenseActivity',
  },
  intenseActivity: {
    icon: cardIcons.intenseActivityCard,
    color: MEROVA_GREEN_3,
    title: 'HomeMerova:intenseActivityCard.title',
    openFlag: 'isShowWeeklyActivityPopover',
    other: 'steps',
  },
} as const;

export type WeeklyGoalName = keyof typeof weeklyGoals;

export function getWeeklyProgress(store: Pick<HomeMerovaStore, WeeklyGoalName>, name: WeeklyGoalName) {
  const goal = store[name]?.weeklyGoal;
  const actual = Number(name === 'steps' ? store.steps?.weeklySteps : store.intenseActivity?.todayResult) || 0;
  const raw = goal ? Math.min((100 * actual) / goal, 100) : 0;
  // Rounded towards the middle, so that neither a start reads as 0 nor an unfinished week as 100.
  return { goal, actual, isReached: raw === 100, percentage: raw > 50 ? Math.floor(raw) : Math.ceil(raw) };
}

/** From Sunday to Saturday in the current week; on an earlier day, to that day. */
export function getWeekDates(store: Pick<HomeMerovaStore, 'startOfPeriodDaily' | 'isShowingTodayData'>) {
  const day = store.startOfPeriodDaily;
  if (!day) return undefined;
  const end = store.isShowingTodayData ? endOfWeek(day, false) : day;
  return formatRange(
    formatDate(startOfWeek(day, false), DAY_WITHOUT_YEAR_SLASH),
    formatDate(end, DAY_WITHOUT_YEAR_SLASH),
  );
}

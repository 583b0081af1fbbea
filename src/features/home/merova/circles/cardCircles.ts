/*
 * Gives every measurement card the colour of its circle and a way to read its progress from the
 * store. getCirclePercentage looks up the card's entry, reads the pair of result and goal and
 * turns it into a whole percentage. Nothing is kept here, so each call reflects the store as it is
 * at that moment.
 */
import {
  MEROVA_BLUE_1,
  MEROVA_CYAN_2,
  MEROVA_GREEN_3,
  MEROVA_LIGHT_BLUE_9,
  MEROVA_LIGHT_GREEN,
  MEROVA_PURPLE_2,
  MEROVA_TEXT_DARK_BLUE_3,
} from '@/editions/colors';
import type { CardName } from '@/features/health/cards/cardTables';
import type { HomeMerovaStore } from '@/features/health/store/HomeMerovaStore';

interface CardCircle {
  color: string;
  /**
   * The order counts, as the first is divided by the second, and both must be in the same unit.
   * Either may be missing while there is no data.
   */
  getProgress: (store: HomeMerovaStore) => [done: number | null | undefined, goal: number | undefined];
}

/**
 * The Record type demands an entry for each CardName, so a new card does not compile until it has
 * a colour and a reader.
 */
export const cardCircles: Record<CardName, CardCircle> = {
  intenseActivityCard: {
    color: MEROVA_GREEN_3,
    getProgress: ({ intenseActivity }) => [intenseActivity?.todayResult, intenseActivity?.weeklyGoal],
  },
  sleepCard: { color: MEROVA_PURPLE_2, getProgress: ({ sleep }) => [sleep.todayResult, sleep.dailyGoal] },
  articlesCard: {
    color: MEROVA_TEXT_DARK_BLUE_3,
    getProgress: ({ articles }) => [articles?.todayResult, articles?.weeklyGoal],
  },
  bmiCard: { color: MEROVA_BLUE_1, getProgress: ({ bmi }) => [bmi.weeklyResult, bmi.weeklyGoal] },
  waterCard: { color: MEROVA_LIGHT_BLUE_9, getProgress: ({ water }) => [water.todayResult?.cups, water.dailyGoal] },
  stepsCard: { color: MEROVA_CYAN_2, getProgress: ({ steps }) => [steps?.todayResult, steps?.dailyGoal] },
  nutritionCard: {
    color: MEROVA_LIGHT_GREEN,
    getProgress: ({ nutrition }) => [nutrition?.todayResult, nutrition?.dailyGoal],
  },
};

/** How full a card's circle is: 100 only once its goal is met. */
export function getCirclePercentage(store: HomeMerovaStore, name: CardName): number {
  // Rounding down keeps 199 of 200 at 99, where rounding to the nearest would show a full circle.
  // 250 of 200 gives 125 and is held at 100. A missing or zero result or goal gives 0, which also
  // avoids dividing by zero.
  const [done, goal] = cardCircles[name].getProgress(store);
  return done && goal ? Math.min(100, Math.floor((100 * done) / goal)) : 0;
}

/*
 * Pins the rounding and limits of weekly progress: 0.2 percent reads as 1, 99.6 as 99, 120 is
 * capped at 100, and no goal gives 0.
 */
import { getWeeklyProgress } from './weeklyGoals';

test.each([
  [240, 1000, 24, false],
  [2, 1000, 1, false],
  [505, 1000, 50, false],
  [996, 1000, 99, false],
  [1200, 1000, 100, true],
  [500, 0, 0, false],
  [undefined, undefined, 0, false],
])('%s steps of %s read as %d percent', (weeklySteps, weeklyGoal, percentage, isReached) => {
  const records = { steps: { weeklySteps, weeklyGoal }, intenseActivity: undefined };
  expect(getWeeklyProgress(records, 'steps')).toMatchObject({ percentage, isReached });
});

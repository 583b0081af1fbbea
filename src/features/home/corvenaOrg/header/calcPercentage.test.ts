import { calcPercentage } from './calcPercentage';

it.each([
  [0, 10_000, 0],
  [1300, 10_000, 1],
  [1400, 10_000, 15],
  [1600, 10_000, 30],
  [7000, 10_000, 85],
  [9940, 10_000, 98],
  [9960, 10_000, 100],
  [12_000, 10_000, 100],
  [5, 0, 100],
  [0, 0, undefined],
])('%s of %s steps show as %s', (dailySteps, dailyStepsGoal, expected) => {
  expect(calcPercentage({ dailySteps, dailyStepsGoal })).toBe(expected);
});

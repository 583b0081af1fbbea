/*
 * Holds the arithmetic of a run: how far the steps are towards the goal, and how much time
 * remains. The functions are pure and clamp at their limits, so a caller may pass counts beyond
 * the goal or seconds beyond the duration.
 */
import { DateTime } from 'luxon';

/** The whole percentage of the goal, at most 100. */
export function getPercentage({ steps, heatGoal }: { steps?: number; heatGoal?: number }): number {
  // A missing or zero goal gives 0 before any division. Rounding can reach 100 early: 4980 of 5000
  // is 99.6 and returns 100, though 20 steps remain.
  return steps && heatGoal ? Math.min(100, Math.round((steps * 100) / heatGoal)) : 0;
}

/**
 * Steps beyond the goal give 0, not a negative number: 5200 of 5000 leaves 0. Without a goal the
 * default of 0 also yields 0.
 */
export function getStepsToFinish({ userSteps, heatGoalNumber = 0 }: { userSteps: number; heatGoalNumber?: number }) {
  return Math.max(0, heatGoalNumber - userSteps);
}

export function getTimeLeft({
  secondsFromStart,
  durationInSeconds,
}: {
  secondsFromStart: number;
  durationInSeconds: number;
}) {
  // Once the duration has passed this stays at 0, the value isTimeEnded tests for.
  const secondsLeft = Math.max(0, durationInSeconds - secondsFromStart);
  const clock = DateTime.fromSeconds(secondsLeft, { zone: 'utc', numberingSystem: 'latn' });
  // The remaining seconds are read as a time of day just after the epoch, so 3725 becomes
  // 01:02:05. UTC keeps the phone's own offset out of the hours, and the format suits durations
  // below 24 hours.
  return { secondsLeft, formatted: clock.toFormat('HH:mm:ss') };
}

export const isTimeEnded = (secondsLeft: number) => secondsLeft <= 0;

/**
 * Matches the exact value 3, so it relies on whole seconds: 2.9 or 3.1 would not count.
 */
export const isThreeSecondsLeft = ({ secondsLeft }: { secondsLeft: number }) => secondsLeft === 3;

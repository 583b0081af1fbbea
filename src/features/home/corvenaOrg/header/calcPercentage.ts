/** The states that the circle has, between empty and full. */
const BANDS = [
  [1, 15],
  [15, 30],
  [30, 40],
  [40, 50],
  [50, 65],
  [65, 85],
  [85, 95],
] as const;
const ALMOST_FULL = 98;

/** Compares with the band's width, not its middle, so the circle flatters: above 15 every band gives its upper end. */
const takeNearest = (value: number, low: number, high: number) => (value >= high - low ? high : low);

/** The state of the day's circle; nothing when there is no goal to measure by. */
export function calcPercentage({
  dailySteps,
  dailyStepsGoal,
}: {
  dailySteps: number;
  dailyStepsGoal: number;
}): number | undefined {
  const percentage = Math.min(100, Math.round((100 * dailySteps) / dailyStepsGoal));
  if (Number.isNaN(percentage)) return undefined;
  if (percentage === 0 || percentage === 100) return percentage;
  const band = BANDS.find(([, high]) => percentage <= high);
  return band ? takeNearest(percentage, band[0], band[1]) : ALMOST_FULL;
}

// Angles are degrees, clockwise. The selection point is the bottom of the ring, just above the card.

const ANGLE_COVERAGE = 270;
const GAP = 360 - ANGLE_COVERAGE;

/** The index that stands for no circle. */
export const NO_CIRCLE = -1;

const getStep = (count: number) => ANGLE_COVERAGE / (count - 1);

/** The ring's angle when a circle stands at the selection point. With none chosen, the gap stands there. */
export function getAngle(index: number, count: number): number {
  return index === NO_CIRCLE ? 0 : -(index * getStep(count) + GAP / 2);
}

/** The circle nearest to the selection point at an angle of the ring, or none in the middle of the gap. */
export function getNearestCircle(angle: number, count: number): number {
  const step = getStep(count);
  const pastGap = (((angle - (GAP - step) / 2) % 360) + 360) % 360;
  return Math.max(NO_CIRCLE, count - 1 - Math.floor(pastGap / step));
}

/** The shorter way from one angle to another; clockwise at exactly half a turn. */
export function getShortestTurn(from: number, to: number): number {
  'worklet';
  const clockwise = (((to - from) % 360) + 360) % 360;
  return clockwise > 180 ? clockwise - 360 : clockwise;
}

/** Where an angle from the selection point lies, from the ring's centre. */
export function getOffset(angle: number, radius: number) {
  'worklet';
  const radians = (angle * Math.PI) / 180;
  return { x: -radius * Math.sin(radians), y: radius * Math.cos(radians) };
}

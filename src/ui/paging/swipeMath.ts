// Positions are in slides (1.5 is halfway from the second to the third) and grow in the reading direction.

/** How far ahead a flick is taken to carry, in seconds. */
const FLICK_REACH = 0.2;
const EDGE_RESISTANCE = 0.3;

/** Holds an index within the slides there are. */
export function clampIndex(index: number, count: number): number {
  'worklet';
  return Math.max(0, Math.min(index, count - 1));
}

/** Lets a drag past the first or last slide follow the finger only a little. */
export function resistAtEdges(position: number, count: number): number {
  'worklet';
  const inside = clampIndex(position, count);
  return inside + (position - inside) * EDGE_RESISTANCE;
}

/** The slide on which a released drag comes to rest. However hard the flick, it skips no slide. */
export function restingIndex(position: number, slidesPerSecond: number, count: number): number {
  'worklet';
  const carried = Math.round(position + slidesPerSecond * FLICK_REACH);
  return clampIndex(Math.max(Math.floor(position), Math.min(carried, Math.ceil(position))), count);
}

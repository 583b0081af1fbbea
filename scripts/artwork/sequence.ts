/** Numbers from 0 to 1 that repeat from run to run, so that regenerated files do not change. */
export function seededRandom(seed: number) {
  let state = seed;
  return () => {
    state = (state * 48_271) % 0x7fffffff;
    return state / 0x7fffffff;
  };
}

export const times = <T>(count: number, make: (index: number) => T) =>
  Array.from({ length: Math.round(count) }, (_, index) => make(index));

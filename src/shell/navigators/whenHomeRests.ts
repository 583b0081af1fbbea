/** Until then, whatever the home does not need leaves the processor to its first load. */
const RESTS_AFTER_MS = 2000;

/** For an effect that starts with the home. */
export function whenHomeRests(work: () => unknown): () => void {
  const timer = setTimeout(work, RESTS_AFTER_MS);
  return () => clearTimeout(timer);
}

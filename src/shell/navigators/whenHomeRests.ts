/** How long whatever the home does not need leaves the processor to the home's first load. */
const RESTS_AFTER_MS = 2000;

/** Runs `work` once the home has had its time. Returns the effect's clean-up. */
export function whenHomeRests(work: () => unknown): () => void {
  const timer = setTimeout(work, RESTS_AFTER_MS);
  return () => clearTimeout(timer);
}

import { wait } from '@/core/time';

/** So soon after a call that spends, the server takes the same one for a call that was sent twice, and only repeats its answer. */
const REPEAT_MS = 5500;

/** Before the user spends the same again: waits until the server takes that for another wish. `time` is the last answer's. */
export async function outlastRepeat(time: number): Promise<void> {
  const left = time + REPEAT_MS - Date.now();
  // The phone's clock may have been set back.
  if (left > 0 && left <= REPEAT_MS) await wait(left);
}

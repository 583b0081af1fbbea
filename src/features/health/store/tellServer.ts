import { logException } from '@/core/logging/log';
import type { Acknowledgement } from '@/core/server/functions';
import { throwIfRefused } from '@/core/server/refusal';

/**
 * Waits for a call that only records something. A failure is logged, and told by `onFailure` if the user has asked for it;
 * resolves to whether it went through.
 */
export async function tellServer(
  tag: string,
  call: Promise<Acknowledgement | undefined>,
  onFailure?: (error: unknown) => void,
): Promise<boolean> {
  try {
    throwIfRefused(await call);
    return true;
  } catch (error) {
    logException(error, tag);
    onFailure?.(error);
    return false;
  }
}

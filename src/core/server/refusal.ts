import type { ServerPayload, ServerRefusal, ServerResult } from './functions';

/** The server answered `isSuccess: false` to a caller that has no table for its codes. */
export class RefusalError extends Error {
  override readonly name = 'RefusalError';

  constructor(readonly errorCode: unknown) {
    super(`The server refused with error code ${String(errorCode)}`);
  }
}

/**
 * The payload of an answer. Throws on a refusal, so that a load shows it as a failure, and on an answer that neither
 * says that it succeeded nor has a payload.
 */
export function extraOf<Extra>(result: ServerResult<Extra, unknown, unknown> | ServerPayload<Extra>): Extra {
  if (result.isSuccess === false) throw new RefusalError(result.errorCode);
  if (!result.isSuccess && result.extra === undefined) throw new RefusalError(undefined);
  return result.extra;
}

/** For calls whose answer is not needed and may be empty: throws only on an outright refusal. */
export function throwIfRefused(
  result: { isSuccess?: true } | ServerRefusal<unknown, unknown> | null | undefined,
): void {
  if (result?.isSuccess === false) throw new RefusalError(result.errorCode);
}

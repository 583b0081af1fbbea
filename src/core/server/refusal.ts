import type { ServerPayload, ServerRefusal, ServerResult } from './functions';

/** The server did not say that it succeeded, to a caller that has no table for its codes. */
export class RefusalError extends Error {
  override readonly name = 'RefusalError';

  constructor(
    readonly errorCode: unknown,
    /** The server did not say `isSuccess: false` either: it may not have the function yet. */
    readonly isWithoutWord = false,
  ) {
    super(`The server refused with error code ${String(errorCode)}`);
  }
}

/** What a successful answer brings. Throws on any other answer, so that a load shows it as a failure. */
export function extraOf<Extra>(result: ServerResult<Extra, unknown, unknown>): Extra {
  if (!result.isSuccess) throw new RefusalError(result.errorCode, result.isSuccess === undefined);
  return result.extra;
}

/** For the few answers that count by what they bring, whatever they say of success. Throws when they bring nothing. */
export function extraWithoutSuccess<Extra>(answer: ServerPayload<Extra>): Extra {
  if (answer.extra !== undefined) return answer.extra;
  throw answer.isSuccess === false ? new RefusalError(answer.errorCode) : new RefusalError(undefined, true);
}

/** For reports, whose answer may be empty: throws only on an outright refusal. */
export function throwIfRefused(
  answer: { isSuccess?: undefined } | ServerRefusal<unknown, unknown> | null | undefined,
): void {
  if (answer?.isSuccess === false) throw new RefusalError(answer.errorCode);
}

/**
 * Every server function, by name. Each feature adds its own in its `contract.ts`:
 *
 *     declare module '@/core/server/functions' {
 *       interface ServerFunctions {
 *         'screens/bmi/getData': { params: void; answer: ServerResult<{ height: number }> };
 *       }
 *     }
 *
 * `httpCall` and the development server's handlers are both typed from it.
 */
export interface ServerFunctions {}

export type FunctionName = keyof ServerFunctions;
export type ParamsOf<Name extends FunctionName> = ServerFunctions[Name]['params'];
export type AnswerOf<Name extends FunctionName> = ServerFunctions[Name]['answer'];

export interface ServerSuccess<Extra> {
  isSuccess: true;
  extra: Extra;
}

export interface ServerRefusal<ErrorCode = number, Extra = undefined> {
  isSuccess: false;
  errorCode: ErrorCode;
  extra?: Extra;
}

/** The answer of the newer server functions. A refusal is an ordinary answer, not a failed call. */
export type ServerResult<Extra = undefined, ErrorCode = number, RefusalExtra = undefined> =
  | ServerSuccess<Extra>
  | ServerRefusal<ErrorCode, RefusalExtra>;

/** An answer to a report, of which only an outright refusal counts: it may be empty. */
export type Acknowledgement = { isSuccess?: undefined } | ServerRefusal | null;

/** An answer that counts by what it brings: it need not say that it succeeded, and may even deny it. */
export type ServerPayload<Extra> = { isSuccess?: undefined; extra: Extra } | ServerRefusal<number, Extra>;

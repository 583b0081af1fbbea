import type { HeatResult } from './contract';

/** The status names the outcome too, for a server that does not say it apart. */
export const withOutcome = <Result extends HeatResult>(result: Result): Result => ({
  ...result,
  isSuccessfullyFinishedRace: result.isSuccessfullyFinishedRace ?? result.status === 'success',
});

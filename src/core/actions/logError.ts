import { createAction } from '@reduxjs/toolkit';

/** How a worker reports a failure; `logger` is the worker's name. Other code calls `reportFailure` itself. */
export const logError = createAction('LOG_ERROR', (error: unknown, logger: string, isSilent?: boolean) => ({
  payload: { error, logger, isSilent },
}));

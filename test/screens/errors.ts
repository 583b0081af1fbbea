import { format } from 'node:util';
import { LOG_LEVEL_ERROR } from '@/core/logging/log';
import * as logSink from '@/core/logging/logSink';

/** Parameters hold live stores on purpose, and the navigation state is never stored. */
const STORES_IN_PARAMS = 'Non-serializable values were found in the navigation state';

const consoleSpies = [jest.spyOn(console, 'error'), jest.spyOn(console, 'warn')];
const logSpy = jest.spyOn(logSink, 'enqueueLog');

/** What was written to the console, which is where React reports a crash, since this was last asked. */
export function takeConsoleOutput(): string[] {
  const written = consoleSpies.flatMap((spy) => spy.mock.calls.map((args) => format(...args)));
  for (const spy of consoleSpies) spy.mockClear();
  return written.filter((text) => !text.startsWith(STORES_IN_PARAMS));
}

/** The errors that the app handled and logged in this test. */
export const loggedErrors = () =>
  logSpy.mock.calls.flatMap(([{ level, tags, message }]) =>
    level === LOG_LEVEL_ERROR ? `${tags?.join()}: ${message}` : [],
  );

beforeEach(() => {
  // The mocked native views note every call, and would keep each test's whole app in memory.
  jest.clearAllMocks();
  for (const spy of [...consoleSpies, logSpy]) spy.mockImplementation(() => {});
});

// Jest itself fails a test on an unhandled rejection.
afterEach(() => expect(takeConsoleOutput()).toEqual([]));

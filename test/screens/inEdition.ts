import { settings } from '@/platform/settings';
import type { Edition } from '@/platform/settings/types';

/** The app reads its edition as its modules load, so each edition has a test file, which calls this and nothing else. */
export function runInEdition(
  edition: Edition,
  ...suites: ('mount' | 'sweep' | 'gaps' | 'sending' | 'starting')[]
): void {
  // On a cold cache, the first test also compiles much of React Native.
  jest.setTimeout(180_000);
  settings.APP_EDITION = edition;
  for (const suite of ['errors', ...suites]) jest.requireActual(`./${suite}`);
}

/*
 * Opens each screen of the edition against a server without faults, and expects the right route,
 * no errors, no spinner, no offer to retry and some text.
 */
import { getCurrentRoute } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { settings } from '@/platform/settings';
import { loggedErrors } from './errors';
import { findRetry, findSpinners, textsInView } from './observations';
import { open, settle, startApp } from './runningApp';
import { visitsIn } from './visits/all';

test.each(visitsIn(settings.APP_EDITION))('%s opens with its data', async (key, visit) => {
  const app = await startApp({ user: visit.user });
  await open(app, key, visit);

  // `open` has settled once already; this gives slower loads two more seconds.
  await settle();

  // A visit with `leadsTo` is expected to end on that screen instead.
  expect(getCurrentRoute()).toBe(routes[visit.leadsTo ?? key]);
  expect([...loggedErrors(), ...app.server.problems]).toEqual([]);
  expect(findSpinners()).toEqual([]);
  expect(findRetry()).toBeUndefined();
  expect(textsInView()).not.toEqual([]);
});

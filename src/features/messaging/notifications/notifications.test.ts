/*
 * Follows a notification from its details to what it opens: its type, its screen or mail, the
 * waits of a push and the reload of an open feed. Navigation and link opening are mocked, so the
 * tests look at the calls made to them. Requests go to the server from `setUpApp`, which can list
 * them afterwards.
 */
import { openLink } from '@/core/links/openLink';
import { isHomeMounted, navigateToServerRoute, untilHomeMounted } from '@/navigation/actions';
import { setUpApp } from '@test/setUpApp';
import { StoreNotificationsFeed } from '../feed/StoreNotificationsFeed';
import type { NotificationDetails } from './contract';
import { handleExternalNotificationOpened } from './handleExternalNotificationOpened';
import { getActivityType } from './notificationRoutes';
import { onPressNotification } from './onPressNotification';

jest.mock('@/navigation/actions');
jest.mock('@/core/links/openLink');

beforeEach(() => {
  // Without a mounted home `onPressNotification` never navigates, and the tests that expect no
  // navigation would pass for the wrong reason.
  jest.mocked(isHomeMounted).mockReturnValue(true);
});
// Restores the real clock here, so that it also happens when a test with fake timers fails
// halfway.
afterEach(() => jest.useRealTimers());

// `type` wins over `activityName`, which loses its prefix. A number may come as text, so '7' finds
// GROUP, while 0 belongs to no type and gives the empty text.
test.each<[NotificationDetails, string]>([
  [{ type: 'GROUP', activityName: 'ACTIVITY_TYPE_RACE' }, 'GROUP'],
  [{ activityName: 'ACTIVITY_TYPE_SEND_MAIL' }, 'SEND_MAIL'],
  [{ activityType: '7' }, 'GROUP'],
  [{ activityType: 0 }, ''],
])('the type of %j is "%s"', (details, type) => {
  expect(getActivityType(details)).toBe(type);
});

// Every object inherits a `constructor`, so a plain lookup by name would find one; the search
// through the resolvers' own entries does not. The coupon has a known type but lacks its id.
test.each([{ type: 'constructor' }, { type: 'COUPON' }, { type: 'OPEN_URL', url: 'javascript:alert(1)' }])(
  '%j opens no screen',
  (details) => {
    onPressNotification(details, setUpApp().rootStore);
    expect(navigateToServerRoute).not.toHaveBeenCalled();
  },
);

test('an address cannot add parameters to a mail', () => {
  // The "?" and "=" inside `mailTo` must arrive encoded, so that the first bare "?" is the one
  // that starts the real parameters. The comma in `cc` stays, as it separates two addresses. The
  // line break becomes `<br>`, which is the branch for systems other than iOS.
  const mailInfo = { mailTo: 'a@b.c?bcc=spy@x.y', cc: 'd@e.f,g@h.i', subject: 'one\ntwo' };
  onPressNotification({ type: 'SEND_MAIL', mailInfo }, setUpApp().rootStore, true);
  expect(openLink).toHaveBeenCalledWith(
    expect.stringContaining('mailto:a@b.c%3Fbcc%3Dspy@x.y?cc=d@e.f,g@h.i&bcc=&subject=one<br>two&body='),
  );
});

test('a push waits three seconds, and then for the home', async () => {
  const { rootStore } = setUpApp();
  jest.useFakeTimers();
  let mountHome: (() => void) | undefined;
  // Stays pending until `mountHome` is called, which lets the test end the pause while the home is
  // still to come.
  jest.mocked(untilHomeMounted).mockReturnValue(new Promise((resolve) => (mountHome = resolve)));
  const additionalData = { notificationDetails: '{"type":"ARTICLE","articleId":2}' };
  handleExternalNotificationOpened({ notification: { additionalData } }, rootStore);

  await jest.advanceTimersByTimeAsync(2999);
  expect(untilHomeMounted).not.toHaveBeenCalled();
  // Brings the clock to 3099 ms, past the pause of 3000. The async form also lets promise
  // callbacks run, which `open` needs to get from one `await` to the next.
  await jest.advanceTimersByTimeAsync(100);
  expect(navigateToServerRoute).not.toHaveBeenCalled();
  mountHome?.();
  await jest.advanceTimersByTimeAsync(0);
  expect(navigateToServerRoute).toHaveBeenCalledWith('ARTICLE', expect.objectContaining({ articleId: 2 }));
});

test('a push loads an open feed again, which does not have it yet', async () => {
  const { rootStore, server } = setUpApp();
  const feed = new StoreNotificationsFeed(rootStore, 'getFeed');
  feed.onMount();
  // `onMount` loads once and this push loads again. The tap in the feed loads nothing, and the
  // last push finds no registered feed after `dispose`, which makes two calls.
  onPressNotification({ type: 'SEND_MAIL' }, rootStore);
  onPressNotification({ type: 'SEND_MAIL' }, rootStore, true);
  feed.dispose();
  onPressNotification({ type: 'SEND_MAIL' }, rootStore);
  expect(server.callsTo('screens/notifications/getFeed')).toHaveLength(2);
});

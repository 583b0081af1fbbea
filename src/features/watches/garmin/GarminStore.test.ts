/*
 * Runs the Garmin store against the test server and phone to pin what happens to the link flag,
 * the error flag and the opened addresses. `member.info` is the server's view of the account and
 * `user` the app's, and several tests make the two differ on purpose.
 */
import { t } from '@/core/i18n/t';
import { showToast } from '@/core/toast/showToast';
import { rememberScreen } from '@/navigation/rememberScreen';
import { refuse } from '@devserver/api/feature';
import { setUpApp } from '@test/setUpApp';
import { GarminStore } from './GarminStore';

jest.mock('@/core/toast/showToast');
// By default the user counts as still on the screen; one test overrides this for a single call.
jest.mock('@/navigation/rememberScreen', () => ({ rememberScreen: jest.fn(() => () => true) }));

function setUp() {
  const app = setUpApp();
  const links = () => app.phone.read().activity.flatMap(({ kind, detail }) => (kind === 'link' ? detail : []));
  return { ...app, links, user: app.rootStore.userInfoStore, store: new GarminStore(app.rootStore) };
}

// An `https` address is the one kind that opens. Opening it does not set `isGarmin`, as the link
// is not made until the user agrees in the browser.
test.each([
  ['https://garmin.example/consent', true],
  ['http://garmin.example/consent', false],
  ['tel:123', false],
  ['intent://consent', false],
  [undefined, false],
])('the authorisation address %s is opened: %s', async (url, isOpened) => {
  const { server, store, links, user } = setUp();
  server.replace('garmin/getGraminAuthUrl', { url });
  await store.connect.run();
  expect(links()).toEqual(isOpened ? [url] : []);
  expect(user.isGarmin).toBe(false);
});

test('an address that arrives after the user has left is not opened', async () => {
  const { store, links } = setUp();
  jest.mocked(rememberScreen).mockReturnValueOnce(() => false);
  await store.connect.run();
  expect(links()).toEqual([]);
});

test('connecting an account that is linked already opens nothing', async () => {
  const { member, store, links, user } = setUp();
  // Linked on the server while the app doesn't know it yet; connecting has to correct the flag
  // instead of opening a page.
  member.info.isGarmin = true;
  await store.connect.run();
  expect([user.isGarmin, links()]).toEqual([true, []]);
});

test.each(['at once', 'by the next press'])('a disconnect whose answer was lost is found out %s', async (when) => {
  const { server, member, store, user } = setUp();
  user.isGarmin = member.info.isGarmin = true;
  server.loseAnswer('screens/garmin/disconnectGarmin');
  // In this case the check that follows the lost answer fails as well, so the link stays and a
  // toast appears without the support error. With the check restored, the second press finds the
  // account unlinked.
  if (when !== 'at once') {
    server.fail('garmin/getGraminAuthUrl', 'drop');
    await store.disconnect.run();
    expect([user.isGarmin, store.isDisconnectGarminError]).toEqual([true, false]);
    expect(showToast).toHaveBeenCalledWith(t('Common:failed.noAnswer'), 'error', true);
    server.restore('garmin/getGraminAuthUrl');
    server.restore('screens/garmin/disconnectGarmin');
  }
  await store.disconnect.run();
  expect([user.isGarmin, store.isDisconnectGarminError]).toEqual([false, false]);
});

test('a refused disconnect shows the error until one succeeds', async () => {
  const { server, member, store, user } = setUp();
  user.isGarmin = member.info.isGarmin = true;
  // The account is still linked on the server, so the check after the refusal can't excuse it and
  // the error goes through.
  server.replace('screens/garmin/disconnectGarmin', refuse(2));
  await store.disconnect.run();
  expect([user.isGarmin, store.isDisconnectGarminError]).toEqual([true, true]);

  server.restore('screens/garmin/disconnectGarmin');
  await store.disconnect.run();
  expect([user.isGarmin, store.isDisconnectGarminError]).toEqual([false, false]);
});

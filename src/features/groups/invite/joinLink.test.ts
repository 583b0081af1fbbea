import { setConnectionUp } from '@/core/server/connection';
import { showToast } from '@/core/toast/showToast';
import { getCurrentRoute, navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Edition } from '@/platform/settings/types';
import { secureStorage } from '@/platform/storage';
import { setUpApp } from '@test/setUpApp';
import { checkDeepLinkForJoinGroup, checkInitialUrl, followLink, followWaitingLinks } from './joinLink';

jest.mock('@/navigation/actions');
jest.mock('@/core/toast/showToast');

test.each<[Edition, string, string, object]>([
  ['PENDRIX', 'pendrixapp://joingroup?groupid=12&password=SunRise', routes.GROUPS, { groupId: '12' }],
  ['TUSLAN', 'pendrixapp://joingroup?Password=sunrise&groupid=12#Intent;end', routes.GROUPS, { groupId: '12' }],
  ['HALVREN', 'halvrenapp://joingroup?Sunrise-Walkers', routes.GROUPS, { groupId: 12 }],
  ['MEROVA', 'merovaapp://joingroup?groupid=12&password=sunrise', routes.GROUP_LEADER_BOARD_MEROVA, { groupId: '12' }],
  ['MEROVA', 'merovaapp://joingroup?Sunrise-Walkers', routes.GROUP_LEADER_BOARD_MEROVA, { groupId: 12 }],
])('in %s, %s joins and opens the group', async (edition, url, route, params) => {
  setUpApp({ edition });
  await checkDeepLinkForJoinGroup(url);
  expect(jest.mocked(navigate).mock.calls).toEqual([[route, params]]);
});

test.each([
  ['PENDRIX', 'pendrixapp', routes.GROUPS],
  ['MEROVA', 'merovaapp', routes.GROUPS_MEROVA],
] as const)('in %s, a refused password opens the groups and says so', async (edition, scheme, route) => {
  setUpApp({ edition });
  await checkDeepLinkForJoinGroup(`${scheme}://joingroup?groupid=12&password=wrong`);
  expect(showToast).toHaveBeenCalledWith('This invitation no longer works. Ask for a new one.', 'error', true);
  expect(jest.mocked(navigate).mock.calls).toEqual([[route, {}]]);
});

test('an invitation to a full group does not seem to speak of the group on show', async () => {
  const { server } = setUpApp();
  server.replace('screens/searchGroups/joinGroup/v2', { isSuccess: false, errorCode: 3 });
  await checkDeepLinkForJoinGroup('pendrixapp://joingroup?Sunrise-Walkers');
  const text = 'Group invitation: This group isn’t open to new members';
  expect(jest.mocked(showToast).mock.calls).toEqual([[text, 'error', true]]);
});

test.each([
  ['pendrixapp://joingroup?unknown-token', 1],
  ['pendrixapp://joingroup?groupid=12', 0],
  ['pendrixapp://joingroup?', 0],
  ['merovaapp://joingroup?Sunrise-Walkers', 0],
  ['https://example.com/?next=pendrixapp://joingroup?Sunrise-Walkers', 0],
])('%s opens nothing, after %i calls', async (url, calls) => {
  const { server } = setUpApp();
  await checkDeepLinkForJoinGroup(url);
  expect(server.calls).toHaveLength(calls);
  expect(navigate).not.toHaveBeenCalled();
});

test('no link leads out of the screen that says that the programme has finished', async () => {
  const { server } = setUpApp();
  jest.mocked(getCurrentRoute).mockReturnValueOnce(routes.BLOCK_SEGMENT);
  await checkDeepLinkForJoinGroup('pendrixapp://joingroup?Sunrise-Walkers');
  expect([server.calls, jest.mocked(navigate).mock.calls]).toEqual([[], []]);
});

test('whoever has closed the app by the back key joins by a second invitation too', async () => {
  for (const token of ['Sunrise-Walkers', 'Beach-Walkers']) {
    // Android closes the window only: the next one has new stores, and the same script.
    const { server } = setUpApp({ phone: { openingLink: `pendrixapp://joingroup?${token}` } });
    await checkInitialUrl();
    expect(server.callsTo('screens/searchGroups/joinGroup/v2')).toEqual([{ joinGroupToken: token }]);
  }
});

test('an invitation without an answer is told once, and followed when the connection is back', async () => {
  const { server } = setUpApp({ phone: { openingLink: 'pendrixapp://joingroup?Sunrise-Walkers' } });
  setConnectionUp(false);
  server.fail('screens/searchGroups/joinGroup/v2', 'drop');
  await checkInitialUrl();
  await followWaitingLinks();
  expect(jest.mocked(showToast).mock.calls).toEqual([
    [expect.stringContaining('once the connection is back'), 'error', true],
  ]);
  setConnectionUp(true);
  server.restore('screens/searchGroups/joinGroup/v2');
  await followWaitingLinks();
  await followWaitingLinks();
  expect(navigate).toHaveBeenCalledWith(routes.GROUPS, { groupId: 12 });
  expect(server.calls).toHaveLength(3);
});

test('a link that the phone delivers twice joins once, and two invitations wait for the connection side by side', async () => {
  const link = 'pendrixapp://joingroup?Sunrise-Walkers';
  const { server } = setUpApp({ phone: { openingLink: link } });
  await followLink(link);
  await checkInitialUrl();
  expect(server.calls).toHaveLength(1);
  await Promise.all([checkDeepLinkForJoinGroup(link), checkDeepLinkForJoinGroup(link)]);
  expect(server.calls).toHaveLength(2);

  setConnectionUp(false);
  server.fail('screens/searchGroups/joinGroup/v2', 'drop');
  await checkDeepLinkForJoinGroup(link);
  await checkDeepLinkForJoinGroup('pendrixapp://joingroup?Beach-Walkers');
  setConnectionUp(true);
  server.restore('screens/searchGroups/joinGroup/v2');
  await followWaitingLinks();
  expect(server.calls).toHaveLength(6);
  expect(await secureStorage.get('keptInvitation')).toBeNull();
});

test.each([
  [400, null],
  [500, 'pendrixapp://joingroup?Sunrise-Walkers'],
])('after the answer %i the next start finds the invitation %s', async (status, kept) => {
  const { server } = setUpApp();
  await followLink('pendrixapp://joingroup?Sunrise-Walkers');
  server.fail('screens/searchGroups/joinGroup/v2', status);
  await checkInitialUrl();
  expect(server.calls).toHaveLength(1);
  expect(await secureStorage.get('keptInvitation')).toBe(kept);
});

test('an invitation whose join hangs during a logout is not kept for the next user', async () => {
  const { server, rootStore } = setUpApp();
  server.fail('screens/searchGroups/joinGroup/v2', 'drop');
  const join = checkDeepLinkForJoinGroup('pendrixapp://joingroup?Sunrise-Walkers');
  rootStore.hasLoggedOut = true;
  await join;
  expect(await secureStorage.get('keptInvitation')).toBeNull();
});

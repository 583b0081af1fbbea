import { showToast } from '@/core/toast/showToast';
import type { Edition } from '@/platform/settings/types';
import { refuse } from '@devserver/api/feature';
import { setUpApp } from '@test/setUpApp';
import { getLinks, getSwitches } from './rows';

jest.mock('@/core/toast/showToast');

function open(edition: Edition) {
  const app = setUpApp({ edition, language: 'he' });
  return { ...app, user: app.rootStore.userInfoStore, store: app.rootStore.screens.storePrivacySettings };
}

test.each<[Edition, string]>([
  ['PENDRIX', 'mailingList privateAccount sound terms accessibility deleteAccount'],
  ['HALVREN', 'mailingList privateAccount sound terms raceTerms deleteAccount'],
  ['TUSLAN', 'mailingList sound terms deleteAccount'],
  ['MEROVA', 'mailingList sound notifications terms accessibility deleteAccount'],
])('the settings of %s', (edition, ids) => {
  const { store } = open(edition);
  expect([...getSwitches(store), ...getLinks(store)].map(({ id }) => id).join(' ')).toBe(ids);
});

test('Merova has no accessibility link without an address', () => {
  const { store, user } = open('MEROVA');
  user.setSegment({ segmentId: 24, segmentFeatures: {} });
  expect(getLinks(store).map(({ id }) => id)).not.toContain('accessibility');
});

test.each([
  [false, 'heb'],
  [true, 'en'],
])('with self-service %s the accessibility page is the "%s" one', async (isSelfService, page) => {
  const { store, user, phone } = open('CORVENA_ORG');
  user.isSelfServiceSegment = isSelfService;
  await getLinks(store)
    .find(({ id }) => id === 'accessibility')
    ?.onPress();
  expect(phone.read().activity.at(-1)?.detail).toBe(`https://corvena.example/accessibility-policy-${page}/`);
});

test('a language is marked at once, and unmarked when the server fails', async () => {
  const { server, store, user } = open('MEROVA');
  server.fail('screens/settings/changeUserLanguage');
  const changing = store.changeLanguage.run('ar');
  expect([user.localeInfo?.language, user.language]).toEqual(['ar', 'he']);
  await changing;
  expect([user.localeInfo?.language, user.language]).toEqual(['he', 'he']);
  expect(showToast).toHaveBeenCalledWith(expect.any(String), 'error');
});

test('a language whose change got no answer is asked for once more', async () => {
  const { server, store, user } = open('MEROVA');
  jest.spyOn(server, 'receive').mockResolvedValueOnce('drop');
  await store.changeLanguage.run('ar');
  expect(user.language).toBe('ar');
});

test('an account whose deletion got no answer is left once it turns out to be gone', async () => {
  const { server, store, phone } = open('PENDRIX');
  const restarts = () => phone.read().activity.filter(({ kind }) => kind === 'restart').length;
  server.loseAnswer('screens/settings/deleteAccount');
  server.fail('screens/settings/getData', 'drop');
  await store.deleteAccount.run();
  expect(restarts()).toBe(0);
  server.restore('screens/settings/deleteAccount');
  server.restore('screens/settings/getData');
  await store.deleteAccount.run();
  expect(restarts()).toBe(1);
});

test('an expired session is no deleted account', async () => {
  const { server, store, phone } = open('PENDRIX');
  server.fail('screens/settings/deleteAccount', 401);
  server.fail('screens/settings/getData', 401);
  await store.deleteAccount.run();
  expect(phone.read().activity).toEqual([]);
});

test('a refused deletion keeps the user signed in', async () => {
  const { server, store, user } = open('PENDRIX');
  server.replace('screens/settings/deleteAccount', refuse(1));
  await store.deleteAccount.run();
  expect(user.isUserLoggedIn).toBe(true);
  expect(showToast).toHaveBeenCalledWith(expect.any(String), 'error');
});

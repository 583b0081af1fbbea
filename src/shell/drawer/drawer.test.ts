/*
 * Tests the drawer's store and rows together, without drawing them. Most cases go through
 * setUpDrawer, which starts an app for one edition, loads the drawer's data once and works out
 * which rows would show. Rows are then pressed by id and judged by the link the phone recorded,
 * while the store is judged by its state, by the number of server calls and by the alerts it
 * raised. The greeting is checked by itself, as a function of the hour.
 */
import { MINUTE_MS } from '@/core/time';
import { setProps } from '@/core/user/setProps';
import type { UserInfo } from '@/core/user/userInfo';
import { showAlert } from '@/platform/alert';
import type { Edition } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import { getGreetingKey } from './headers/greeting';
import { getDrawerSections } from './rows/sections';
import { StoreDrawerNavigator } from './StoreDrawerNavigator';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

/**
 * The user's properties are set before the store is built and loaded, so the rows are filtered by
 * the finished state. That first load counts as one call to the server.
 */
async function setUpDrawer(edition: Edition, info: UserInfo = {}, settings = {}) {
  const app = setUpApp({ edition, settings });
  setProps(info, app.rootStore);
  const drawer = new StoreDrawerNavigator(app.rootStore.userInfoStore);
  await drawer.getScreenData();
  const rows = getDrawerSections().flat();
  // A row without isShown is there for everybody; one whose isShown gives undefined, as a missing
  // flag does, is left out.
  const shown = rows.filter((row) => !row.isShown || row.isShown(drawer)).map(({ id }) => id);

  async function linkOpenedBy(id: string) {
    // Awaits the press, since a row may return a promise, then reads the newest link in the
    // phone's activity. An id that no row has presses nothing.
    await rows.find((row) => row.id === id)?.onPress?.(drawer);
    return app.phone.read().activity.findLast(({ kind }) => kind === 'link')?.detail;
  }
  return { ...app, drawer, shown, linkOpenedBy };
}

const withSettings = (settingsScreenFeatures: object) => ({
  segment: { segmentId: 77, segmentFeatures: { settingsScreenFeatures } },
});

test.each<[string, Edition, UserInfo, string[], string[]]>([
  [
    'a user without a segment',
    'PENDRIX',
    { segment: null },
    ['preferences', 'smartWatch', 'creditCards'],
    ['language', 'version', 'businessPanel'],
  ],
  ['an administrator', 'KESTRANE', { isAdmin: true }, ['language', 'version'], ['smartWatch', 'orgLogin']],
  [
    'hidden rows',
    'PENDRIX',
    { ...withSettings({ isHideQA: true }), drawerFeatures: { isHideCreditCards: true } },
    ['giftCode'],
    ['questions', 'creditCards', 'preferences'],
  ],
  [
    'one flag',
    'CORVENA_ORG',
    { sideBarNavigationFlags: { isShowShare: true } },
    ['share', 'changeSegment'],
    ['giftCode', 'personalDetails'],
  ],
  [
    'no flags',
    'CORVENA_ORG',
    { sideBarNavigationFlags: null, ...withSettings({ isHideOrgLogin: true }) },
    ['questions', 'logout'],
    ['share', 'changeSegment'],
  ],
  [
    'rights over switches',
    'CORVENA_ORG',
    { isAdmin: true, ...withSettings({ isHideOrgLogin: true }) },
    ['changeSegment'],
    ['approveTrainings'],
  ],
])('rows: %s', async (_title, edition, info, present, absent) => {
  const { shown } = await setUpDrawer(edition, info);
  // Extra rows and their order do not matter here. Filtering the unwanted ids down to an empty
  // list makes a failure print the very ids that should be hidden.
  expect(shown).toEqual(expect.arrayContaining(present));
  expect(shown.filter((id) => absent.includes(id))).toEqual([]);
});

test.each([
  ['production', 'https://dashboard.corvena.example/'],
  ['eu-staging', 'https://staging-dashboard.corvena.example/'],
])('a %s build opens its own dashboard, with the token encoded', async (ENVIRONMENT_TYPE, address) => {
  const { drawer, linkOpenedBy } = await setUpDrawer('CORVENA_ORG', {}, { ENVIRONMENT_TYPE });
  // These characters would change the query if left as they are: a bare & would start a new
  // parameter and # would cut the rest off as a fragment.
  drawer.user.token = 'a+b&c=#';
  expect(await linkOpenedBy('dashboard')).toBe(`${address}redirect?access_token=a%2Bb%26c%3D%23`);
});

test.each<[UserInfo, string]>([
  [{ isSelfServiceSegment: true }, 'mailto:corvena@pendrix.example?cc=&bcc=&subject=&body='],
  [
    { mailToInfo: { mailTo: 'hr@a.example?bcc=x', cc: 'b@a.example,c@a.example&to=y', subject: 'Q&A' } },
    'mailto:hr@a.example%3Fbcc%3Dx?cc=b@a.example,c@a.example%26to%3Dy&bcc=&subject=Q%26A&body=',
  ],
])('the contact mail of %j', async (info, start) => {
  const { linkOpenedBy } = await setUpDrawer('CORVENA_ORG', info);
  // Compares the beginning alone, because the body that follows is not part of the expectation. In
  // the second case the ? and & inside the addresses must come out as %3F and %26, or they would
  // add fields to the mail.
  expect((await linkOpenedBy('contact'))?.slice(0, start.length)).toBe(start);
});

test.each(['TUSLAN', 'MEROVA'] as const)(
  '%s writes to support when the organisation names no contact',
  async (edition) => {
    const { linkOpenedBy } = await setUpDrawer(edition, { contactOrganizationModal: null });
    expect(await linkOpenedBy('contact')).toMatch(/^mailto:.+@/);
  },
);

test('a verified address stays so when the drawer’s answer does not speak of it', async () => {
  const { drawer, server } = await setUpDrawer('PENDRIX');
  drawer.user.isEmailVerified = true;
  server.amend('screens/settings/getData', (data) => Reflect.deleteProperty(data, 'isEmailVerified'));
  // With the field gone from the answer, the store falls back on the value the user already has.
  await drawer.getScreenData();
  expect(drawer.isEmailVerified).toBe(true);
});

test('an administrator of a business finds its panel without a restart, and a minute’s answer is not asked for again', async () => {
  const { drawer, server, member } = await setUpDrawer('KESTRANE');
  const asked = () => server.callsTo('screens/settings/getData').length;
  // A verified address takes away one reason to ask at each opening, so what decides here is the
  // age of the answer and its error.
  drawer.user.isEmailVerified = true;
  member.info.isAdmin = true;
  await drawer.onOpened();
  expect([asked(), drawer.isBusinessDashboard]).toEqual([1, false]);

  // Two minutes on, the answer is old and the second call is made, which fails. The error alone
  // then justifies the third call, although the clock stands still.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * MINUTE_MS);
  server.fail('screens/settings/getData');
  await drawer.onOpened();
  server.restore('screens/settings/getData');
  await drawer.onOpened();
  expect([asked(), drawer.isBusinessDashboard]).toEqual([3, true]);
  clock.mockRestore();
});

test('every fourth tap shows the diagnostics, with the last failure and without the token', async () => {
  const { drawer, server, member, rootStore } = await setUpDrawer('MEROVA');
  rootStore.screens.storeHome.setAvailableStepsForDeposit(3420);
  server.fail('screens/settings/getData');
  await drawer.getScreenData();
  expect(drawer.update.codePushStatus).toHaveLength(10);

  // The array of calls is live, so its length after each tap is the number of alerts so far.
  const alerts = jest.mocked(showAlert).mock.calls;
  const counts = [];
  for (let tap = 1; tap <= 8; tap++) {
    await drawer.secretClickCountClicked();
    counts.push(alerts.length);
  }
  // The counter runs 1, 2, 3, 0, and the alert comes at 0: on taps 4 and 8.
  expect(counts).toEqual([0, 0, 0, 1, 1, 1, 1, 2]);
  // The s flag lets the dots run across line breaks, and the pattern also fixes the order of the
  // parts.
  expect(alerts[0]?.[1]).toMatch(new RegExp(`500.*Server\\s+N/A.*For Deposit: 3420.*UserId: ${member.userId}`, 's'));
  expect(alerts[0]?.[1]).not.toContain(member.token);
});

test('the greeting changes at 5, 12, 15, 19 and 22', () => {
  // The last character of each key is its number, so the string has one digit per hour: five 5s
  // for hours 0 to 4, seven 1s for 5 to 11, and so on to 23.
  const greetings = Array.from({ length: 24 }, (_, hour) => getGreetingKey(hour).at(-1));
  expect(greetings.join('')).toBe('555551111111222333344455');
});

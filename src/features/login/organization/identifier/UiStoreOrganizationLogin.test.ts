/*
 * Drives the organisation login store against the development server, with navigation mocked, and
 * looks at what a user would notice: the message, the mail's subject, the route taken and the
 * restarts of the app. Most cases type an identifier and start a check in one step through setUp,
 * then compare the store and the server's recorded calls. Answers are held, dropped or altered to
 * reach the moments when a user edits, leaves or loses the connection.
 */
import { httpCall } from '@/core/server/httpCall';
import { setProps } from '@/core/user/setProps';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { refuse } from '@devserver/api/feature';
import { userInfoOf } from '@devserver/people/userInfo';
import { setUpApp } from '@test/setUpApp';
import type { OrgLoginInfo } from '../contract';
import { getSupportContact } from './supportContact';

jest.mock('@/navigation/actions');

const EMPLOYEE = { organizationCode: '2001', isEmployeeNumber: true };
const ID_NUM = { organizationCode: '2002' };
const PHONE = { organizationCode: '2003', isMobilePhone: true };
const USER_CODE = { organizationCode: '2004', isUserCode: true };
const DREXMOR = { organizationCode: '2006', isEmployeeNumber: true };

function setUp() {
  const app = setUpApp();
  const store = app.rootStore.uiStore.uiStoreOrganizationLogin;
  // Returns the promise without awaiting it, so that a test can edit the field or change screens
  // while the answer is on its way.
  const check = (identifier: string, info: OrgLoginInfo) => {
    store.setIdentifier(identifier);
    return store.checkExternalIdentifier(info);
  };
  return { ...app, store, check };
}

// The second row has two flags and still travels as employeeNumber, because that kind comes first.
// A user code has no field of its own and travels as employeeNumber too.
test.each([
  [EMPLOYEE, '4001', 'employeeNumber'],
  [{ ...EMPLOYEE, isMobilePhone: true }, '4001', 'employeeNumber'],
  [PHONE, '0520000001', 'mobilePhone'],
  [USER_CODE, 'walker1', 'employeeNumber'],
  [ID_NUM, '200000001', 'idNum'],
])(
  '%j takes the checked %s to the sign-up as %s, and one that was corrected meanwhile nowhere',
  async (info, identifier, field) => {
    const { store, check } = setUp();
    const checking = check(identifier, info);
    // The check has already taken its identifier by now, so the edit makes the answer stale and
    // the store drops it without navigating.
    store.setIdentifier('edited');
    await checking;
    expect(navigate).not.toHaveBeenCalled();

    await check(identifier, info);
    const orgLoginInfo = expect.objectContaining({ [field]: identifier, nameFromExternalSheetData: 'Dana Shalev' });
    expect(jest.mocked(navigate).mock.calls).toEqual([[routes.REGISTER_OPTIONS, { orgLoginInfo, isNewUser: true }]]);
  },
);

// Each row gives the flags, the typed value, a piece of the message and a piece of the mail's
// subject. The last row has the same flag and value as the first, and differs by its organisation
// alone.
test.each([
  [EMPLOYEE, '9', 'employee number isn’t', 'Northgate Logistics with Employee number 9 - Not on the list'],
  [EMPLOYEE, '4000', 'account with this employee number', 'Employee number 4000 - Already registered'],
  [PHONE, '9', 'mobile number isn’t', 'Mobile number 9'],
  [USER_CODE, 'walker0', 'account with this user code', 'User code walker0'],
  [ID_NUM, '9', 'ID number isn’t', 'ID number 9'],
  [DREXMOR, '9', 'Drexmor doesn’t list', 'Drexmor Global'],
])('%j refuses %s', async (info, identifier, text, subject) => {
  const { store, check } = setUp();
  await check(identifier, info);
  expect(store.errorMsg).toContain(text);
  expect(store.subjectForSupportMail).toContain(subject);
  expect(navigate).not.toHaveBeenCalled();
});

test.each(['checkExternalIdentifier', 'checkIdNum'] as const)(
  'what the organisation asks for is kept where the answer of %s leaves it out',
  async (check) => {
    const { store, server } = setUp();
    const { segment } = await httpCall('getSegmentByOrganizationCode', { organizationCode: '2008' });
    // Both server functions lose the segment from their answers, so the only one left is that in
    // info.
    for (const name of ['checkExternalIdentifier', 'checkTuslanIdNum'] as const)
      server.amend(name, (answer) => delete answer.segment);
    const info = { organizationCode: '2008', segment };

    // A refusal shows the kept segment by its name in the subject, and a pass shows it in the
    // params of the sign-up.
    store.setIdentifier('5');
    await store[check](info);
    expect(store.subjectForSupportMail).toContain(segment?.name);
    store.setIdentifier('200000001');
    await store[check](info);
    expect(navigate).toHaveBeenCalledWith(routes.REGISTER_OPTIONS, {
      orgLoginInfo: expect.objectContaining({ segment }),
      isNewUser: true,
    });
  },
);

test('an empty identifier sends nothing, and offers no mail, like a lost connection', async () => {
  const { store, server, check } = setUp();
  await check('', EMPLOYEE);
  expect([store.isErrorPopupVisible, server.calls, getSupportContact(store, EMPLOYEE)]).toEqual([true, [], undefined]);
  // A dropped connection is told apart from a server's failure: the message appears, but no mail
  // is offered.
  server.fail('checkExternalIdentifier', 'drop');
  await check('77', EMPLOYEE);
  expect([store.errorMsg, getSupportContact(store, EMPLOYEE)]).toEqual([
    expect.stringContaining('No answer'),
    undefined,
  ]);
});

test('a failed call drops the earlier subject, and its mail opens without any identifier flag', async () => {
  const { store, server, phone, check } = setUp();
  await check('9', EMPLOYEE);
  server.fail('checkExternalIdentifier');
  // The refusal of 9 has left a subject behind. The next check must clear it before calling, since
  // a failure sets none of its own.
  await check('77', ID_NUM);
  expect(store).toMatchObject({
    subjectForSupportMail: undefined,
    errorMsg: expect.stringContaining('try again'),
  });

  // ID_NUM carries no flag, so the mail falls back to the wording for an identity number, with the
  // typed 77 in it.
  await getSupportContact(store, ID_NUM)?.onPress();
  expect(decodeURIComponent(phone.read().activity.at(-1)?.detail ?? '')).toContain('My ID number is 77');
});

test('another organisation’s screen shows nothing of the last one', async () => {
  const { store, check } = setUp();
  store.enter('2001');
  await check('9', EMPLOYEE);
  // Entering the same code again keeps the text and its error; only a different code, as below,
  // wipes them.
  store.enter('2001');
  expect([store.identifier, Boolean(store.errorMsg)]).toEqual(['9', true]);

  store.enter('2002');
  const { identifier, errorMsg, subjectForSupportMail, organizationSegment } = store;
  expect([identifier, errorMsg, subjectForSupportMail, organizationSegment]).toEqual([
    '',
    undefined,
    undefined,
    undefined,
  ]);
});

test('whoever leaves an organisation’s screen during the check and opens it again can check at once', async () => {
  const { store, server, check } = setUp();
  store.enter('2001');
  // The answer is held back, so the check is surely unfinished when the screen is entered again.
  const proceed = server.hold('checkExternalIdentifier');
  const left = check('4001', EMPLOYEE);
  store.enter('2001');
  expect(store.isFetching).toBe(false);
  proceed();
  await left;
});

test('from the settings the user is moved, and the app restarts only once the server agrees', async () => {
  const { rootStore, store, server, member, phone, check } = setUp();
  const restarts = () => phone.read().activity.filter(({ kind }) => kind === 'restart').length;
  const info = { ...PHONE, isFromSettings: true };

  // The list accepts the number but the move itself is refused: the error must be shown and no
  // restart may happen.
  server.replace('setsegmentByOrgCode', refuse(1));
  await check('0520000001', info);
  expect([restarts(), store.errorMsg]).toEqual([0, expect.stringContaining('couldn’t check')]);

  server.restore('setsegmentByOrgCode');
  await check('0520000001', info);
  // Index 1 is the second move, as the refused one was recorded at 0. The kind that the
  // organisation lacks goes out as null.
  expect(server.callsTo('setsegmentByOrgCode')[1]).toMatchObject({ mobilePhone: '0520000001', idNum: null });
  expect([restarts(), member.segmentId]).toEqual([1, 203]);

  // When the answer is lost the server still has the move.
  rootStore.lifecycleHooks.reloadHome = () => setProps(userInfoOf(server.world, member), rootStore);
  // The server carries out the move and only its answer is lost. The count runs over the whole
  // test, so 2 means one more restart.
  server.loseAnswer('setsegmentByOrgCode');
  await check('0520000002', info);
  expect(restarts()).toBe(2);
});

test.each([
  ['200000001', undefined, 'id_num_check_code_success'],
  ['100000000', 'This ID number already belongs to another user.', 'id_num_check_code_fail'],
  ['5', 'This ID number isn’t on the organisation’s list.', 'id_num_check_code_fail'],
])('the identity-number check of %s', async (idNum, errorMsg, eventName) => {
  const { store, server } = setUp();
  store.setIdentifier(idNum);
  await store.checkIdNum({ organizationCode: '2008' });
  // The store doesn't wait for the analytics event, so one turn of the event loop lets it reach
  // the server before the calls are read.
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.errorMsg).toBe(errorMsg);
  // An array given to toMatchObject must match in length as well, so this also proves that a
  // single event was sent.
  expect(server.callsTo('addAnalyticsEvent')).toMatchObject([{ eventName, extra: { idNum } }]);
});

/*
 * Tests the stores of the organisation's sign-up wizard without rendering any screen. Each case
 * fills a store, runs its submit or register method and then looks at the mocked navigation, the
 * store's error fields or the calls that reached the test server. Several cases are about timing:
 * an answer that comes late, never comes, or comes after the user has left the step. Others follow
 * the record from step to step, to see that fields are added and none is lost.
 */
import { t } from '@/core/i18n/t';
import { navigate, reset } from '@/navigation/actions';
import { container } from '@/navigation/container';
import { routes } from '@/navigation/routes';
import { organizationOf } from '@devserver/people/segments';
import { setUpApp } from '@test/setUpApp';
import { StoreRegisterCorvenaOrgStep8 } from './birthDateAndPhone/StoreRegisterCorvenaOrgStep8';
import { StoreRegisterCorvenaOrgStep2 } from './code/StoreRegisterCorvenaOrgStep2';
import { StoreRegisterCorvenaOrgStep6 } from './consent/StoreRegisterCorvenaOrgStep6';
import { StoreRegisterCorvenaOrgStep5 } from './credentials/StoreRegisterCorvenaOrgStep5';
import { StoreRegisterCorvenaOrgStep3 } from './identifier/StoreRegisterCorvenaOrgStep3';
import { StoreRegisterCorvenaOrgStep7 } from './nameAndGender/StoreRegisterCorvenaOrgStep7';
import { StoreRegisterCorvenaOrgStep9 } from './photo/StoreRegisterCorvenaOrgStep9';
import { openStep } from './wizardParams';

// Jest lifts this call above the imports, so the stores get the mocked navigate and reset as well.
// Nothing really navigates, and the arguments can be read back.
jest.mock('@/navigation/actions');

const CHECK = 'screens/register/checkemailpassword';
const FINISH = 'screens/register/finishRegistration/V3';
/**
 * A complete record that the test server accepts. The refusal case below changes only its email.
 */
const RECORD = {
  name: 'Dana',
  organizationCode: '1001',
  email: 'dana@example.com',
  password: 'walk-2026',
  isConfirmTermsOfUseAndPrivacyPolicy: true,
};

const setUp = () => setUpApp({ edition: 'CORVENA_ORG', user: 'none' });
/**
 * Each entry is the argument list of one navigate call, so opened()[0]?.[1] is the params of the
 * first screen opened.
 */
const opened = () => jest.mocked(navigate).mock.calls;

// A phone identifier fills three fields of the record, an idNum only one. toMatchObject lets the
// params hold more than is listed, but the outer array must have exactly one call.
test.each([
  ['idNum', '200000001', { idNum: '200000001' }],
  ['phone', '0520000001', { phoneNumber: '0520000001', mobilePhone: '0520000001', isMobilePhone: true }],
] as const)('an identifier of the type %s starts the record', async (loginIdentifier, identifier, fields) => {
  const { server } = setUp();
  // The server's organisation and the store's params must name the same kind of identifier, as
  // they would after the code step.
  organizationOf(server.world, 101).segmentFeatures.loginIdentifier = loginIdentifier;
  const store = new StoreRegisterCorvenaOrgStep3({ organizationCode: '1001', segmentFeatures: { loginIdentifier } });
  store.setIdentifier(identifier);
  await store.submit.run();
  expect(opened()).toMatchObject([
    [routes.REGISTER_CORVENA_ORG_STEP_4, { registrationWizardInfo: { segmentId: 101, ...fields } }],
  ]);
});

test('the organisation that the code named is enough, where the identifier’s answer names none', async () => {
  const { server } = setUp();
  // With the segment removed from this answer, the 101 expected at the end can only come from the
  // code step.
  server.amend('checkExternalIdentifier', (answer) => delete answer.segment);
  const code = new StoreRegisterCorvenaOrgStep2();
  code.setOrganizationCode('1001');
  await code.submit.run();
  // Feeds the params that the code step handed to navigate into the next store, as the real
  // screens would.
  const store = new StoreRegisterCorvenaOrgStep3(opened()[0]?.[1] as StoreRegisterCorvenaOrgStep3['params']);
  store.setIdentifier('4001');
  await store.submit.run();
  expect(opened()[1]).toMatchObject([
    routes.REGISTER_CORVENA_ORG_STEP_4,
    { registrationWizardInfo: { organizationCode: '1001', segmentId: 101 } },
  ]);
});

test.each(['late', 'lost'])('a code that is corrected during its check is not told of its %s answer', async (fate) => {
  const { server } = setUp();
  const store = new StoreRegisterCorvenaOrgStep2();
  // Only one of the two rounds loses the answer; in the other it arrives, but for a code that is
  // no longer in the field.
  if (fate === 'lost') server.loseAnswer('getSegmentByOrganizationCode');
  store.setOrganizationCode('1002');
  const check = store.submit.run();
  // Changed while the check of '1002' is still under way. The outcome of that check must neither
  // open a screen nor set an error, and the submit must not be left running.
  store.setOrganizationCode('1001');
  await check;
  expect([opened(), store.errorMsg, store.submit.isRunning]).toEqual([[], '', false]);
});

test('the support mail forgets an earlier refusal', async () => {
  setUp();
  const store = new StoreRegisterCorvenaOrgStep3({ organizationCode: '1001', segmentFeatures: {} });
  const subjects = [];
  // One store serves both rounds: '9' is refused and gets into the subject, then an empty
  // identifier must leave no subject at all, rather than the one from the round before.
  for (const identifier of ['9', '']) {
    store.setIdentifier(identifier);
    await store.submit.run();
    subjects.push(store.subjectForSupportMail);
  }
  expect(subjects).toEqual([expect.stringContaining('9'), undefined]);
});

test.each([
  ['', '', 2],
  ['  ', '', 2],
  ['dana@', '', 3],
  ['dana@example.com', 'walk 2026', -2],
  ['dana@example.com', 'walkwalk', 13],
  ['demo@example.com', 'walk-2026', 4],
  [' Dana@example.com ', 'walk-2026', undefined],
])('"%s" with "%s" gives the code %s', async (email, password, code) => {
  setUp();
  const store = Object.assign(new StoreRegisterCorvenaOrgStep5({}), { email, password });
  await store.submit.run();
  expect(store.error).toBe(code);
  const next = [
    routes.REGISTER_CORVENA_ORG_STEP_6,
    { registrationWizardInfo: { email: 'dana@example.com', password } },
  ];
  // Works as a test for refusal because none of the codes in the table is 0; -2 is truthy too.
  expect(opened()).toEqual(code ? [] : [next]);
});

test('whoever leaves the password’s step before its answer and comes on again can go on at once, and reads no old failure', async () => {
  const { server } = setUp();
  const params = { orgLoginInfo: { organizationCode: '1001' } };
  // Both calls pass the same params object, so openStep finds the same orgLoginInfo and returns
  // the same store. That is why the password is still there the second time.
  const open = () => openStep(StoreRegisterCorvenaOrgStep5, params);
  const store = Object.assign(open(), { email: 'dana@example.com', password: 'walk-2026' });
  server.fail(CHECK, 'drop');
  // Held before the submit starts, so the request stays open until proceed is called, and only
  // then fails.
  const proceed = server.hold(CHECK);
  const isReady = jest.spyOn(container, 'isReady');
  const left = store.submit.run();
  // From here on the container reports a current route with a new key, as if the same step had
  // been opened a second time while the first request was still pending.
  isReady.mockReturnValue(true);
  jest.spyOn(container, 'getCurrentRoute').mockReturnValue({ key: 'again', name: routes.REGISTER_CORVENA_ORG_STEP_5 });
  store.dispose();
  const again = open();
  expect([again.password, again.submit.isRunning]).toEqual(['walk-2026', false]);
  proceed();
  await left;
  // The old request has failed by now, and its failure must not reach the step that was opened
  // again.
  expect(again.error).toBeUndefined();
});

test('the consent sheet is back after the terms page, until it is answered', () => {
  const store = new StoreRegisterCorvenaOrgStep6({});
  // Sets whether the step is in view and reads the sheet's visibility straight after, so one map
  // can play leaving for the terms page and returning.
  const isShownWhen = (isInView: boolean) => {
    store.setIsInView(isInView);
    return store.isShowIConfirmModal;
  };
  store.validateConfirmTermsOfUse();
  expect(store.showAlert).toBe(true);
  store.toggle('isConfirmTermsOfUseAndPrivacyPolicy');
  expect(store.showAlert).toBe(false);
  expect([true, false, true].map(isShownWhen)).toEqual([true, false, true]);
  // Validated a second time, now with consent given. This is the answer that keeps the sheet away,
  // even with the step in view.
  store.validateConfirmTermsOfUse();
  expect(isShownWhen(true)).toBe(false);
});

test('what the organisation leaves out is neither asked nor overwritten', () => {
  setUp();
  const registrationWizardInfo = { name: 'Dana', phoneNumber: '0520000001' };
  const segmentFeatures = { isHideBirthDateOnRegistration: true, isHidePhoneOnRegistration: true };
  const step7 = new StoreRegisterCorvenaOrgStep7({ registrationWizardInfo, segmentFeatures });
  // No gender is chosen yet, so this first call opens nothing. The name is already there, taken
  // from the record.
  step7.registerStep7();
  step7.setGender(2);
  step7.registerStep7();
  new StoreRegisterCorvenaOrgStep8({ registrationWizardInfo, segmentFeatures }).registerStep8();

  // Step 7 passes over step 8, and step 8 opened directly leads to the same screen. In both cases
  // the name and phone number of the record must arrive unchanged.
  const next = [routes.REGISTER_CORVENA_ORG_STEP_9, { registrationWizardInfo }];
  expect(opened()).toMatchObject([next, next]);
});

// The same foreign number passes only where people serve themselves. A bare '+44' fails even
// there.
test.each([
  ['0521234567', false, true],
  ['+447700900123', true, true],
  ['+447700900123', false, false],
  ['+44', true, false],
  ['12', false, false],
])('the phone "%s", where people serve themselves (%s), leads on: %s', (phone, isSelfServiceSegment, isValid) => {
  setUp();
  // With the birth date hidden, the phone alone decides whether the step leads on.
  const segmentFeatures = { isHideBirthDateOnRegistration: true };
  const store = new StoreRegisterCorvenaOrgStep8({ segmentFeatures, isSelfServiceSegment });
  store.setUserPhone(phone, null);
  store.registerStep8();
  expect([store.inputErrorPhoneNumber === '', opened().length === 1]).toEqual([isValid, isValid]);
});

test('a refusal is shown, and a photo deleted after it is not sent again', async () => {
  const { server } = setUp();
  // The server refuses this address as already in use, which gives an error code rather than a
  // thrown failure.
  const store = new StoreRegisterCorvenaOrgStep9({ registrationWizardInfo: { ...RECORD, email: 'demo@example.com' } });
  store.uploadPhoto({ uri: 'file:me.jpg', base64: 'AAAA', mimeType: 'image/jpeg' });
  await store.submit.run();
  store.deletePhoto();
  await store.submit.run();
  // Two calls prove that a refusal leaves the submit usable. The second one carries no image,
  // since the photo was deleted in between.
  expect(server.callsTo(FINISH).map((call) => call.registrationWizardInfo.userImage)).toEqual(['AAAA', undefined]);
  expect([store.errorText, opened()]).toEqual([t('Registration:Alert.existEmail.text'), []]);
  // Whoever goes back to correct their address finds this step's photo again, and not the refusal.
  store.dispose();
  expect(store.errorText).toBe('');
});

test('a lost connection at the end of the wizard is told', async () => {
  const { server } = setUp();
  const store = new StoreRegisterCorvenaOrgStep9({ registrationWizardInfo: RECORD });
  // A dropped connection makes the request throw, so the text comes from the submit's error
  // callback and not from an error code.
  server.fail(FINISH, 'drop');
  await store.submit.run();
  expect(store.errorText).toBe(t('Common:failed.noAnswer'));
});

test('a self-service organisation skips the location screen', async () => {
  const { server } = setUpApp({ edition: 'CORVENA_ORG', user: 'none', phone: { os: 'ios' } });
  // Changed on the server's side, so the store can learn of it only through the registration it
  // sends.
  organizationOf(server.world, 101).info.isSelfServiceSegment = true;
  await new StoreRegisterCorvenaOrgStep9({ registrationWizardInfo: RECORD }).submit.run();
  // In place of the whole stack: no form may lie behind it once there is an account.
  expect(jest.mocked(reset).mock.calls).toMatchObject([[routes.ALLOW_PERMISSIONS_NEW, { isFromFlow: true }]]);
});

/*
 * Drives the store without its screen, against a test server that can drop requests, lose answers
 * or refuse. The first cases check that invalid input stops before any request. The next ones
 * follow repeated attempts, where a refusal may concern an account that the same sign-up has
 * already made. The last ones dispose of a store and build another, to see which input is handed
 * over and to whom.
 */
import { t } from '@/core/i18n/t';
import { getObjectByKey } from '@/core/storage/records';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { refuse } from '@devserver/api/feature';
import { setUpApp } from '@test/setUpApp';
import type { RegistrationWizardInfo } from '../contract';
import { StoreRegister2 } from './StoreRegister2';

// Replaces navigate and reset with mocks, so that a finished sign-up moves no screen and the calls
// can be inspected.
jest.mock('@/navigation/actions');

const FINISH = 'screens/register/finishRegistration/V3';
const RECORD = { name: 'Dana', email: 'dana@example.com', password: 'walk-2026' };

/**
 * Builds the part of a record from which isPhoneRequired and isCompanyAsked read an organisation's
 * demand.
 */
const asking = (feature: string) => ({ segment: { segment_id: 1, segmentFeatures: { [feature]: true } } });

/**
 * Without the terms, an otherwise valid attempt would stop at their code and never reach the
 * server.
 */
function withTermsAccepted(record: RegistrationWizardInfo) {
  const store = new StoreRegister2({ ...RECORD, ...record });
  store.toggle('isTermsAndConditionsConfirmed');
  return store;
}

// The codes follow the order of the checks. Version 1.1.6 asks for no address, so an empty one is
// passed over and the missing health consent gives 8. The confirmation with capitals and a
// trailing space also reaches 8, because both addresses are tidied before they are compared. A
// required number of '052' gives 5, an optional one of '12' gives 6.
test.each([
  ['PENDRIX', '2.1.0', { name: '' }, {}, 1],
  ['MEROVA', '1.1.10', {}, { email: '' }, 10],
  ['MEROVA', '1.1.7', {}, { email: 'dana@' }, 11],
  ['MEROVA', '2.1.0', {}, { confirmEmail: '' }, 13],
  ['MEROVA', '2.1.0', {}, { confirmEmail: 'DANA@example.com ' }, 8],
  ['MEROVA', '1.1.6', {}, { email: '' }, 8],
  ['PENDRIX', '2.1.0', asking('shouldPassPhoneNumberOnRegistration'), { phoneNumber: '052' }, 5],
  ['PENDRIX', '2.1.0', asking('shouldPassCompanyNameOnRegistration'), {}, 14],
  ['HALVREN', '2.1.0', {}, { phoneNumber: '12' }, 6],
] as const)('%s %s with %j and %j stops at code %i', async (edition, nativeVersion, record, inputs, code) => {
  const { server } = setUpApp({ edition, user: 'none', phone: { nativeVersion } });
  const store = Object.assign(withTermsAccepted(record), inputs);
  await store.submit.run();
  // The empty list of calls proves that the input was rejected on the device.
  expect([store.error, server.calls]).toEqual([code, []]);
});

test('a failed and a refused attempt store nobody; then a double tap makes one account', async () => {
  const { server } = setUpApp({ edition: 'KESTRANE', user: 'none' });
  const store = withTermsAccepted({});
  server.fail(FINISH, 'drop');
  await store.submit.run();
  expect(store.error).toBe(100);
  server.restore(FINISH);
  await store.submit.run();
  // Code 4 does not stand for a taken account, so no login is tried although the previous answer
  // was lost.
  expect([store.error, (await getObjectByKey('USER_INFO'))?.token]).toEqual([4, undefined]);

  store.toggle('isMailingListOptIn');
  await Promise.all([store.submit.run(), store.submit.run()]);

  // One dropped, one refused and one successful call: the second tap of the pair sent nothing.
  expect(server.callsTo(FINISH)).toHaveLength(3);
  expect(await getObjectByKey('USER_INFO')).toMatchObject({
    token: expect.any(String),
    localeInfo: { language: 'en' },
  });
});

test('a sign-up whose answer was lost leads into the account that it made', async () => {
  const { server, rootStore } = setUpApp({ user: 'none' });
  const store = withTermsAccepted({});
  server.loseAnswer(FINISH);
  await store.submit.run();
  expect([store.error, rootStore.userInfoStore.token]).toEqual([100, undefined]);
  server.restore(FINISH);

  // The address is now taken, but it matches the record whose answer was lost, so the store logs
  // in with the same password.
  await store.submit.run();
  expect([store.error, rootStore.userInfoStore.name]).toEqual([undefined, 'Dana']);

  // A social account has no address to be taken: its second attempt is refused without a reason.
  const social = withTermsAccepted({ email: undefined, password: undefined, facebookToken: 'token-of-dana' });
  server.loseAnswer(FINISH);
  await social.submit.run();
  server.restore(FINISH);
  await social.submit.run();
  expect(social.error).toBeUndefined();

  // Somebody else's address stays theirs.
  const other = withTermsAccepted({ email: 'noa@example.com' });
  // No answer was lost for this address, so its refusal is not turned into a login.
  await other.submit.run();
  await other.submit.run();
  expect(other.error).toBe(12);
});

test('in Merova, which has no passwords, it leads to the login once', async () => {
  const { server } = setUpApp({ edition: 'MEROVA', user: 'none' });
  server.fail(FINISH, 'drop');
  const store = withTermsAccepted({ idNum: '200000001' });
  store.toggle('isConfirmedHealthyForApp');
  await store.submit.run();
  expect(store.failureText).toBe(t('Common:failed.noAnswer'));

  server.replace(FINISH, refuse(12));
  await store.submit.run();
  expect(store.error).toBeUndefined();
  expect(navigate).toHaveBeenCalledWith(routes.LOGIN_MEROVA);
  // The first refusal used up the memory of the lost answer, so the same code is now shown as an
  // error.
  await store.submit.run();
  expect(store.error).toBe(12);
});

test('whoever comes on again from an earlier step finds the address that they had entered, and nobody else does', () => {
  setUpApp({ edition: 'MEROVA', user: 'none' });
  const store = new StoreRegister2({ idNum: '200000001' });
  store.setText('email', 'dana@example.com');
  // Only dispose hands the input over; the constructors below then compare their idNum with the
  // one kept.
  store.dispose();
  expect(new StoreRegister2({ idNum: '200000001' }).email).toBe('dana@example.com');
  expect(new StoreRegister2({ idNum: '200000002' }).email).toBe('');
});

test('their name is kept, too, also with a corrected address, but not for others, be their password the same', () => {
  setUpApp({ edition: 'KESTRANE', user: 'none' });
  const record = { email: 'dana@exmaple.com', password: 'walk-2026', name: 'SHALEV DANA' };
  const form = {};
  const store = new StoreRegister2(record, form);
  store.setText('name', 'Dana');
  store.dispose();
  const corrected = { ...record, email: 'dana@example.com' };
  // The address differs, but the form is the same object and the record's name is unchanged, so
  // the typed name returns. A changed record name wins in the next line, and another form object
  // with another address finds nothing.
  expect(new StoreRegister2(corrected, form).name).toBe('Dana');
  expect(new StoreRegister2({ ...record, name: 'Dana Shalev' }, form).name).toBe('Dana Shalev');
  expect(new StoreRegister2(corrected, {}).name).toBe('SHALEV DANA');
});

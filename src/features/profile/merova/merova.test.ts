/*
 * Tests the Merova account and questionnaire stores against the development server, with
 * navigation and toasts mocked. The account tests type values into a store, run its save and then
 * look at the calls received, the errors left on the rows and whether the screen went back.
 * Several hold an answer, change something while the save is under way and only then deliver it,
 * so the order of their steps matters. The last test covers the questionnaire.
 */
import { waitFor } from '@testing-library/react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { showToast } from '@/core/toast/showToast';
import { getCurrentRoute, goBack } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { createRootStore } from '@/shell/RootStore';
import type { Backend } from '@devserver/api/Backend';
import { refuse } from '@devserver/api/feature';
import { colleaguesOf } from '@devserver/people/members';
import { setUpApp } from '@test/setUpApp';
import { errorCodesPhone } from '../contract';
import { saveInTurn } from '../saving';
import { MerovaAccountStore, type Row } from './account/MerovaAccountStore';
import { MerovaPersonalDetailsStore } from './questionnaire/MerovaPersonalDetailsStore';

jest.mock('@/navigation/actions');
// By default the user counts as still on the screen; a test overrides this for one save to play
// someone who has left.
jest.mock('@/navigation/rememberScreen', () => ({ rememberScreen: jest.fn(() => () => true) }));
jest.mock('@/core/toast/showToast');

const NAME = 'screens/personalDetails/changeName';
const PHONE = 'screens/personalDetails/changePhoneNumber';

/**
 * Fills the rows in the reverse of the sending order, so a test that sees name, e-mail, phone
 * knows the order does not come from typing.
 */
function editEverything() {
  const { server, member, rootStore } = setUpApp({ edition: 'MEROVA' });
  jest.mocked(getCurrentRoute).mockReturnValue(routes.CHANGE_EMAIL);
  const store = new MerovaAccountStore(rootStore.userInfoStore);
  store.setValue('phoneNumber', '0521234567');
  store.setValue('email', 'Dana@example.com');
  store.setValue('name', 'Dana');
  return { server, member, store };
}

test('name, e-mail and phone are sent in that order, and none while a row is invalid', async () => {
  const { server, store } = editEverything();
  const receive = jest.spyOn(server, 'receive');
  // An empty name fails its check, so the first run returns before anything is sent. The calls and
  // the single `goBack` below therefore belong to the second run.
  store.setValue('name', '');
  await store.save.run();
  store.setValue('name', 'Dana');
  await store.save.run();
  expect(receive.mock.calls.map(([name]) => name)).toEqual([NAME, 'changeEmail', PHONE]);
  expect(store.user).toMatchObject({ name: 'Dana', email: 'dana@example.com', userPhone: '0521234567' });
  expect(goBack).toHaveBeenCalledTimes(1);
});

// Each case spoils one call. The phone codes go through `Number`, so the string '2' finds its
// text, while 77 is not in the table and falls back to the general one.
test.each<[Row, TextKey, (server: Backend) => void]>([
  ['name', 'profile:saveFailed', (server) => server.replace(NAME, refuse(1))],
  ['email', 'emailValidationErrors.2', (server) => server.replace('changeEmail', refuse(2))],
  ['email', 'profile:saveFailed', (server) => server.fail('changeEmail')],
  ['phoneNumber', 'MerovaChangeEmail:phoneInput.error.limiter', (server) => server.replace(PHONE, refuse('2'))],
  ['phoneNumber', 'profile:saveFailed', (server) => server.replace(PHONE, refuse(77))],
])('trouble with the %s stays open with %s, and can be tried again', async (row, text, spoil) => {
  const { server, store } = editEverything();
  spoil(server);
  await store.save.run();
  // `toEqual` ignores keys that are undefined, so rows that went well may still be present in
  // `errors`.
  expect(store.errors).toEqual({ [row]: t(text) });
  // The phone is sent even when the name or e-mail before it was refused: a refusal ends a row's
  // turn, not the loop.
  expect(server.callsTo(PHONE)).toHaveLength(1);
  expect(goBack).not.toHaveBeenCalled();

  for (const name of [NAME, 'changeEmail', PHONE] as const) server.restore(name);
  await store.save.run();
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('without a connection no row is blamed, and the next press sends them all', async () => {
  const { server, store } = editEverything();
  // The name goes first, so losing its answer ends the save before the other rows have their turn.
  // A lost answer is thrown on instead of being stored as the row's error.
  server.fail(NAME, 'drop');
  await store.save.run();
  expect(store.errors).toEqual({});
  expect(showToast).toHaveBeenCalledWith(t('Common:failed.noAnswer'), 'error', true);
  server.restore(NAME);
  await store.save.run();
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('an account that is left and changed anew during its save does not get the old values back', async () => {
  const { server, rootStore } = setUpApp({ edition: 'MEROVA' });
  const left = new MerovaAccountStore(rootStore.userInfoStore);
  const reopened = new MerovaAccountStore(rootStore.userInfoStore);
  left.setValue('name', 'Dana');
  left.setValue('phoneNumber', '0521234567');
  // Holds the first save in the middle of its name call, so the second store's save has to queue
  // behind it.
  const deliver = server.holdAnswer(NAME);
  const saving = [left.save.run()];
  await waitFor(() => expect(server.callsTo(NAME)).toHaveLength(1));
  // The first answer stays held, but the next call for a name gets the normal reply.
  server.restore(NAME);
  reopened.setValue('name', 'Dina');
  saving.push(reopened.save.run());
  // Lets pending promises run, so that a second save which did not queue would have sent its name
  // by now.
  await new Promise((resolve) => setTimeout(resolve));
  deliver();
  await Promise.all(saving);
  expect(server.callsTo(NAME)).toEqual([{ name: 'Dana' }, { name: 'Dina' }]);
  // The reopened store never touched the phone, so it compares equal to the record and the number
  // saved by the first store stays.
  expect(rootStore.userInfoStore).toMatchObject({ name: 'Dina', userPhone: '0521234567' });
});

test('a name is sent once also when Android closes the window before the answer, and opens another', async () => {
  const { server, rootStore } = setUpApp({ edition: 'MEROVA' });
  const store = new MerovaAccountStore(rootStore.userInfoStore);
  store.setValue('name', 'Dana');
  const deliver = server.holdAnswer(NAME);
  const saving = store.save.run();
  await waitFor(() => expect(server.callsTo(NAME)).toHaveLength(1));
  // Creates a second root store while the first one's call is still open.
  createRootStore();
  // A repeated call would meet this failure; the count below shows that none was made.
  server.fail(NAME, 'drop');
  deliver();
  await saving;
  expect(server.callsTo(NAME)).toHaveLength(1);
});

// Both patterns begin with a line break because the toast joins its parts that way, with the
// verification notice first. A refusal comes from the row's error, with the number in front, while
// a lost answer comes from the failure handler of the save.
test.each<[string, RegExp, (server: Backend) => void]>([
  ['refused', /\n0521234567: The number was changed too many times/, (server) => server.replace(PHONE, refuse('2'))],
  ['not answered', /\nNo answer came/, (server) => server.fail(PHONE, 'drop')],
])('one toast tells whoever left that the e-mail is changed and the phone %s', async (_outcome, text, spoil) => {
  const { server, store } = editEverything();
  spoil(server);
  // `send` asks for this once at its start, so the whole save is told that the user has left.
  // Errors then go into the toast, as nobody sees them under the fields.
  jest.mocked(rememberScreen).mockReturnValueOnce(() => false);
  await store.save.run();
  expect(showToast).toHaveBeenCalledTimes(1);
  const [told] = jest.mocked(showToast).mock.lastCall ?? [];
  expect(told).toMatch(/^We sent a verification link/);
  expect(told).toMatch(text);
  expect(goBack).not.toHaveBeenCalled();
});

test('what is typed while another row is refused is sent too, and a bad value holds back only itself', async () => {
  const { server, member, store } = editEverything();
  // An address that belongs to a colleague, which the server refuses as taken.
  store.setValue('email', colleaguesOf(server.world, member)[1]?.email ?? '');
  const deliver = server.holdAnswer('changeEmail');
  const saving = store.save.run();
  await waitFor(() => expect(server.callsTo('changeEmail')).toHaveLength(1));
  // The name has had its turn by now, so typing puts it back among the waiting rows and it is sent
  // a second time.
  store.setValue('name', 'Daniella');
  // Too short to pass the check. When its turn comes the row keeps an error and no call is made,
  // hence the empty list below.
  store.setValue('phoneNumber', '05');
  deliver();
  await saving;
  expect(store.user.name).toBe('Daniella');
  expect(store.errors).toEqual({ email: t('emailValidationErrors.2'), phoneNumber: expect.any(String) });
  expect([server.callsTo('changeEmail').length, server.callsTo(PHONE)]).toEqual([1, []]);
});

test('a row is sent as it stands at its turn, and one that is typed again once it was refused is not passed over', async () => {
  const { server, member, store } = editEverything();
  const taken = colleaguesOf(server.world, member)[1]?.email ?? '';
  store.setValue('email', taken);
  // Two held answers give two points at which to type: during the name's turn and during the
  // phone's, with the e-mail refused in between.
  const deliveries = ([NAME, PHONE] as const).map((name) => server.holdAnswer(name));
  const saving = store.save.run();
  await waitFor(() => expect(server.callsTo(NAME)).toHaveLength(1));
  // The phone's turn is still to come, so only this newer number reaches the server.
  store.setValue('phoneNumber', '0527654321');
  deliveries[0]?.();
  await waitFor(() => expect(server.callsTo(PHONE)).toEqual([{ phoneNumber: '0527654321' }]));
  // Typing clears the refusal, and the second call restores the very address that was refused.
  // Without another turn the row would look accepted and the screen would close; instead it is
  // sent and refused again.
  store.setValue('email', `${taken}x`);
  store.setValue('email', taken);
  deliveries[1]?.();
  await saving;
  expect(store.errors).toEqual({ email: t('emailValidationErrors.2') });
  expect(goBack).not.toHaveBeenCalled();
});

test('a refused number that was corrected meanwhile leaves no way to the organisation behind', async () => {
  const { server, member, store } = editEverything();
  store.setValue('email', colleaguesOf(server.world, member)[1]?.email ?? '');
  // Corrects the number while the refusal of the old one is on its way, and restores the call so
  // that the new number is accepted. The row is waiting again, so the old refusal is not shown,
  // and its next turn clears the error code.
  server.amend(PHONE, (answer) => {
    server.restore(PHONE);
    Object.assign(answer, refuse(errorCodesPhone.ERROR_PHONE_CHECK_ID_FAILED));
    store.setValue('phoneNumber', '0527654321');
  });
  await store.save.run();
  expect(store.user.userPhone).toBe('0527654321');
  expect(store.errorCodePhoneNumber).toBeUndefined();
});

test.each([
  ['holds back only itself', () => undefined],
  ['still says so when no answer comes', (server: Backend) => server.fail('changeEmail', 'drop')],
])('a value that goes bad while the save waits for another one’s end %s', async (_outcome, spoil) => {
  const { server, store } = editEverything();
  spoil(server);
  let endOther = () => {};
  // Occupies the shared queue, so the save passes its first check with good values and then has to
  // wait.
  void saveInTurn(() => new Promise<void>((resolve) => (endOther = resolve)));
  const saving = store.save.run();
  // Typed after that first check but before the rows are sent, so it is the check at the start of
  // `sendRows` that catches it.
  store.setValue('phoneNumber', '05');
  // `endOther` does nothing until the queue has started the blocking job, so it is called on each
  // retry. In the case with no answer the phone never gets its turn, and its error survives from
  // that opening check.
  await waitFor(() => {
    endOther();
    expect(server.callsTo('changeEmail')).toHaveLength(1);
  });
  await saving;
  expect(store.errors).toEqual({ phoneNumber: expect.any(String) });
});

test('only answering no clears the workshop answer, and a missing weight blocks an adult’s save', async () => {
  const { server, rootStore } = setUpApp({ edition: 'MEROVA' });
  // Has a workshop answer but neither a smoking answer nor a weight. Loading alone must keep the
  // 3.
  const extra = { birthYear: '1990', height: 170, smokingWorkshop: 3 };
  server.replace('screens/personalDetails/getQuestionnaire', { isSuccess: true, extra });
  const store = new MerovaPersonalDetailsStore(rootStore.userInfoStore);
  await store.load.run();
  expect(store.answers.smokingWorkshop).toBe(3);

  store.answer({ isSmoking: false });
  await store.save.run();
  expect(store.getErrorText('weight')).toBe(t('MerovaPersonalDetails:weight.inputError.empty'));
  // Nor does the way back drop the other answers without a word.
  expect(store.isToBeSaved).toBe(true);
  await store.leave.run();
  expect(store.leaveError).toBe(t('MerovaPersonalDetails:weight.inputError.empty'));
  // A minor needs no weight, so the same answers can now be saved.
  rootStore.userInfoStore.isUnderage = true;
  await store.save.run();
  // One call in all, which shows that the blocked save and the attempt to leave sent nothing. The
  // workshop answer is gone after the no, and the height goes out as text.
  expect(server.callsTo('screens/personalDetails/saveQuestionnaire')).toEqual([
    { birthYear: '1990', height: '170', isSmoking: false },
  ]);
  // The successful save is followed by one request for the home screen's measurements.
  expect(server.callsTo('screens/homeMerova/getMeasurementsSummaryForDate')).toHaveLength(1);
});

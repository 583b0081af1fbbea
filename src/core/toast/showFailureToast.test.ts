/*
 * Sends calls through `httpCall` to the server that `setUpApp` provides, makes that server fail in
 * a chosen way, and checks which words the user gets. The toast and the alert are mocked, so the
 * tests read the arguments handed to them. The connection flags outlive a test, so they are put
 * back after each one.
 */
import { t } from '@/core/i18n/t';
import { setConnectionUp, setOnNetwork } from '@/core/server/connection';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { showAlert } from '@/platform/alert';
import { refuse } from '@devserver/api/feature';
import { setUpApp } from '@test/setUpApp';
import { getFailureText, showFailureToast } from './showFailureToast';
import { showToast } from './showToast';

jest.mock('@/platform/alert');
jest.mock('./showToast');

const LOAD = 'screens/bmi/getData';
const CHANGE = 'screens/giftCode/activateGiftCode';
type Server = ReturnType<typeof setUpApp>['server'];

afterEach(() => {
  setConnectionUp(true);
  setOnNetwork(true);
});

const ask = () => httpCall(LOAD).then(extraOf);
const change = () => httpCall(CHANGE, { giftCode: 'GIFT' });

test.each([
  ['a load without an answer', ask, 'Common:failed.noAnswer', (server: Server) => server.fail(LOAD, 'drop')],
  ['a change whose answer was lost', change, 'Common:failed.maybeDone', (server: Server) => server.loseAnswer(CHANGE)],
  [
    'a change whose answer was lost while the connection’s test is blocked',
    change,
    'Common:failed.maybeDone',
    (server: Server) => {
      // The phone is still on a network, so the change may have gone out: a connection test that
      // fails does not by itself make the cause `offline`.
      setConnectionUp(false);
      server.loseAnswer(CHANGE);
    },
  ],
  [
    'a change that never left the phone',
    change,
    'Common:failed.offline',
    (server: Server) => {
      setConnectionUp(false);
      setOnNetwork(false);
      server.fail(CHANGE, 'drop');
    },
  ],
  ['an ended session', ask, 'displays:failed.loggedOut', (server: Server) => server.fail(LOAD, 401)],
  ['a fault of the server', ask, 'Common:Error', (server: Server) => server.fail(LOAD)],
  ['a refusal', ask, 'Common:Error', (server: Server) => server.replace(LOAD, refuse(7))],
] as const)('the words are true of %s', async (_cause, work, text, arrange) => {
  arrange(setUpApp().server);
  await work().catch(showFailureToast);
  // Comparing the whole list also proves that exactly one toast came; a call that did not reject
  // would leave the list empty.
  expect(jest.mocked(showToast).mock.calls.map(([words]) => words)).toEqual([t(text)]);
});

test('a form whose answer was lost is told so, and can be sent again', async () => {
  setUpApp().server.loseAnswer(CHANGE);
  const error = await change().catch((failure: unknown) => failure);
  // `getFailureText` passes `Common:failed.noAnswer` as the words for a lost answer, so they win
  // over the form's own text.
  expect(getFailureText(error, 'profile:saveFailed')).toBe(t('Common:failed.noAnswer'));
});

test('the server’s own text goes first, unchanged', async () => {
  setUpApp().server.fail(LOAD, 400, { pendrixError: 'Closed on Saturdays.' });
  await ask().catch(showFailureToast);
  expect(showAlert).toHaveBeenCalledWith(expect.any(String), 'Closed on Saturdays.', expect.any(Array));
  expect(showToast).not.toHaveBeenCalled();
});

/*
 * Runs the accept, decline and health-data functions against a simulated phone from `setUpApp`,
 * without rendering a screen. Navigation is mocked, so where a user would land is read from the
 * calls to `navigate` and `goBack`, while permissions and restarts are read from the phone's own
 * record.
 */
import * as log from '@/core/logging/log';
import { canGoBack, goBack, navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { NativeService } from '@/platform/nativeService';
import { push } from '@/platform/push';
import { setUpApp } from '@test/setUpApp';
import { allowHealthData } from './allowHealthData';
import { acceptNotifications, declineNotifications } from './allowNotifications';

jest.mock('@/navigation/actions');
// Takes spies such as the throwing `push.initialize` away again, so they can't leak into the next
// test.
afterEach(() => jest.restoreAllMocks());

const registrationWizardInfo = { idNum: '039337423' };
const QUESTIONS = [routes.REGISTER_MEROVA_QUESTIONS_INTRO, { registrationWizardInfo }];

// Both accept rows end without permission and still open the questions, since sign-up goes on
// whatever the system's answer. Declining on Android opens no screen and leaves the state at
// `ask`, because it only leads to the phone's settings.
test.each([
  ['android', 'accept', [QUESTIONS], 'refused'],
  ['android', 'decline', [], 'ask'],
  ['ios', 'accept', [QUESTIONS], 'denied'],
  ['ios', 'decline', [QUESTIONS], 'ask'],
] as const)('in sign-up on %s, %s opens %j and leaves the permission at "%s"', async (os, answer, opened, state) => {
  const { rootStore, phone } = setUpApp({ edition: 'MEROVA', user: 'none', phone: { os } });
  const params = { registrationWizardInfo };
  await (answer === 'accept' ? acceptNotifications(rootStore, params) : declineNotifications(rootStore, params));
  expect(jest.mocked(navigate).mock.calls).toEqual(opened);
  expect(phone.read().permissions.notifications).toBe(state);
  // "Maybe later" is an answer too: the first home must not have iOS ask its only question all the same.
  expect(rootStore.userInfoStore.isAskedForNotifications).toBe(opened.length > 0);
});

test('a push service that fails to start is logged without the sign-up record, and the screen stays', async () => {
  const { rootStore } = setUpApp({ edition: 'MEROVA', phone: { os: 'ios' } });
  const sendLog = jest.spyOn(log, 'sendLog');
  jest.spyOn(push, 'initialize').mockImplementation(() => {
    throw new Error('Not linked');
  });

  await acceptNotifications(rootStore, { registrationWizardInfo, isUnderage: true });

  // `toEqual` passes over `isRestartApp`, which is `undefined` here, but would fail on a
  // `registrationWizardInfo` in the logged object.
  expect(sendLog.mock.calls).toEqual([
    ['error after AllowNotifications', 4000, { permission: true, isUnderage: true }, 'warn'],
  ]);
  expect(navigate).not.toHaveBeenCalled();
});

// Versions must compare by number: as text, `10.0.0` would sort before `2.0.0` and lose its
// argument. `2.0.0` itself already sends the age, and `1.9.9` calls with no argument at all.
test.each([
  ['10.0.0', false, ['false']],
  ['2.0.0', true, ['true']],
  ['1.9.9', true, []],
])(
  'iOS %s with isUnderage %s asks with %j, and restarts even when that fails',
  async (nativeVersion, isUnderage, args) => {
    const { phone } = setUpApp({ edition: 'MEROVA', phone: { os: 'ios', nativeVersion } });
    const request = jest
      .spyOn(NativeService, 'requestHealthDataAuthorization')
      .mockResolvedValue({ isSuccess: false, error: 'No' });
    const logged = jest.spyOn(log, 'logException');

    await allowHealthData({ isRestartApp: true, isUnderage });

    expect(request.mock.calls).toEqual([args]);
    expect(logged).toHaveBeenCalledWith('No', 'requestIosHealthDataPermissions', true);
    expect(phone.read().activity).toMatchObject([{ kind: 'restart' }]);
  },
);

test('without isRestartApp, Android connects and goes back', async () => {
  const { phone } = setUpApp({ edition: 'MEROVA' });
  // Going back needs a screen behind this one; otherwise the function restarts the app.
  jest.mocked(canGoBack).mockReturnValue(true);
  await allowHealthData({ isFromLogin: true });
  expect(await NativeService.IsGoogleApiClientConnected()).toBe(true);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(phone.read().activity).toEqual([]);
});

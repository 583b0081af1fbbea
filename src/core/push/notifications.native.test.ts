import { Linking, NativeModules, Platform } from 'react-native';
import { letNotificationsThrough } from '@/core/push/letNotificationsThrough';
import { openNotificationSettings } from '@/core/push/pushService';
import { askForNotifications } from '@/features/onboarding/askForNotifications';
import { showAlert } from '@/platform/alert';
import { push } from '@/platform/push';
import { createRootStore } from '@/shell/RootStore';

const mockQuestion = jest.fn();
const mockPhone = { os: 'ios', refusals: 0, isNotedAsAsked: false, isClosing: false, now: 0 };
const mockIsAsking = () => mockPhone.refusals < (mockPhone.os === 'ios' ? 1 : 2);

// Android's library notes no refusal, and an iPhone's does.
jest.mock('react-native-onesignal', () => ({
  OneSignal: {
    initialize() {},
    Location: { setShared() {} },
    User: { pushSubscription: { getIdAsync: async () => 'installation' } },
    Notifications: {
      addEventListener() {},
      getPermissionAsync: async () => false,
      canRequestPermission: async () => (mockPhone.os === 'ios' ? mockIsAsking() : !mockPhone.isNotedAsAsked),
      async requestPermission() {
        if (!mockIsAsking()) return false;
        mockQuestion();
        mockPhone.now += 3000;
        if (mockPhone.isClosing) return false;
        mockPhone.refusals += 1;
        return false;
      },
    },
  },
}));

jest.mock('@/platform/alert', () => ({
  showAlert: jest.fn((_title: string, _message: undefined, [close]: { onPress: () => void }[]) => close?.onPress()),
}));

beforeEach(() => mockQuestion.mockClear());

beforeAll(() => {
  mockPhone.os = Platform.OS;
  if (Platform.OS === 'android') {
    NativeModules.PermissionsAndroid = { shouldShowRequestPermissionRationale: async () => mockPhone.refusals === 1 };
  }
  push.initialize('app', () => {});
});

test('whoever refuses notifications is asked while the phone asks, and then led to its settings, never both', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const letReminderThrough = () => letNotificationsThrough('HomeMerova:reminder.notAllowed');
  for (const [ask, told] of [
    [openNotificationSettings, openSettings],
    [letReminderThrough, showAlert],
  ] as const) {
    Object.assign(mockPhone, { refusals: 0, isNotedAsAsked: false });
    while (mockIsAsking()) await ask();
    expect(told).not.toHaveBeenCalled();
    await ask();
    expect(told).toHaveBeenCalledTimes(1);
  }
  expect(mockQuestion).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 2 : 4);
});

test('whoever closes Android’s first question by the back key is not sent to the settings, and is asked again', async () => {
  if (Platform.OS === 'ios') return;
  Object.assign(mockPhone, { refusals: 0, isClosing: true });
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => mockPhone.now);
  const openSettings = jest.spyOn(Linking, 'openSettings').mockReset().mockResolvedValue();
  await openNotificationSettings();
  await openNotificationSettings();
  expect(mockQuestion).toHaveBeenCalledTimes(2);
  expect(openSettings).not.toHaveBeenCalled();
  Object.assign(mockPhone, { isClosing: false });
  clock.mockRestore();
});

test('whoever installs the app again is asked, also where the phone has restored the library’s notes', async () => {
  Object.assign(mockPhone, { refusals: 0, isNotedAsAsked: true });
  const { userInfoStore } = createRootStore();
  userInfoStore.isGarmin = true;
  await askForNotifications(userInfoStore);
  expect(mockQuestion).toHaveBeenCalledTimes(1);
});

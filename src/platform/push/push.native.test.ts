import { OneSignal } from 'react-native-onesignal';
import { push } from '.';

const { Notifications } = OneSignal;
const optIn = jest.spyOn(OneSignal.User.pushSubscription, 'optIn');
const setShared = jest.spyOn(OneSignal.Location, 'setShared');

/** The library tells of the phone's settings when the user returns from them. */
let changePermission = (_isGranted: boolean) => {};

const settle = () => new Promise(setImmediate);

beforeAll(() => {
  jest.spyOn(Notifications, 'addEventListener').mockImplementation((event: string, listener: unknown) => {
    if (event === 'permissionChange') changePermission = listener as typeof changePermission;
  });
  push.initialize('app', () => {});
});

test('the push service does not get the phone’s position', () => {
  expect(setShared.mock.calls).toEqual([[false]]);
});

test('whoever allows notifications in the phone’s settings gets them at once, unless they have logged out', async () => {
  jest.spyOn(Notifications, 'getPermissionAsync').mockResolvedValue(false);
  push.setEnabled(true);
  await settle();
  expect(optIn).not.toHaveBeenCalled();
  changePermission(false);
  expect(optIn).not.toHaveBeenCalled();
  changePermission(true);
  expect(optIn).toHaveBeenCalledTimes(1);

  jest.spyOn(Notifications, 'getPermissionAsync').mockResolvedValue(true);
  push.setEnabled(true);
  push.setEnabled(false);
  await settle();
  changePermission(true);
  expect(optIn).toHaveBeenCalledTimes(1);
});

import { setUpApp } from '@test/setUpApp';
import { openNotificationSettings, setSubscription, setUserIdOneSignal } from './pushService';

test('on a shared phone the tag goes to the user who holds it now', async () => {
  const { phone } = setUpApp();
  await setUserIdOneSignal(7);
  expect(phone.read().activity).toEqual([
    { kind: 'pushUser', detail: '7' },
    { kind: 'pushTags', detail: '{"userId":"7"}' },
  ]);
});

test('notifications come as soon as the phone’s settings allow them, while someone is logged in', () => {
  const { phone } = setUpApp({ phone: { permissions: { notifications: 'denied' } } });
  const subscriptions = () => phone.read().activity.map(({ detail }) => detail);
  setSubscription(true);
  expect(subscriptions()).toEqual([]);
  phone.change({ permissions: { notifications: 'granted' } });
  expect(subscriptions()).toEqual(['true']);
  setSubscription(false);
  phone.change({ permissions: { notifications: 'granted' } });
  expect(subscriptions()).toEqual(['true', 'false']);
});

test('whoever put the question about notifications off on an iPhone is asked it from the settings, once', async () => {
  const { phone } = setUpApp({ phone: { os: 'ios', permissions: { notifications: 'ask' } } });
  await openNotificationSettings();
  expect(phone.read().permissions.notifications).toBe('denied');
  expect(phone.read().activity).not.toContainEqual(expect.objectContaining({ kind: 'settings' }));
  await openNotificationSettings();
  expect(phone.read().activity).toContainEqual(expect.objectContaining({ kind: 'settings' }));
});

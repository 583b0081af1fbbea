import { setUpApp } from '@test/setUpApp';
import { setUserIdOneSignal } from './pushService';

test('on a shared phone the tag goes to the user who holds it now', async () => {
  const { phone } = setUpApp();
  await setUserIdOneSignal(7);
  expect(phone.read().activity).toEqual([
    { kind: 'pushUser', detail: '7' },
    { kind: 'pushTags', detail: '{"userId":"7"}' },
  ]);
});

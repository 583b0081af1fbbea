import { phoneControls } from '@/platform/simulator/controls';
import { setUpApp } from '@test/setUpApp';
import { followOpeningLink } from './openingLink';

test('the link that started the app is followed once, whatever restarts come, until it comes anew', async () => {
  setUpApp();
  const follow = jest.fn(async (_link: string) => {}).mockRejectedValueOnce(new Error('No room'));
  const start = async (openingLink: string | null) => {
    phoneControls.change({ openingLink });
    await followOpeningLink(follow);
    return follow.mock.calls.length;
  };

  expect(await start('pendrixapp://joingroup?one')).toBe(1);
  // The first try failed.
  expect(await start('pendrixapp://joingroup?one')).toBe(2);
  expect(await start('pendrixapp://joingroup?one')).toBe(2);
  expect(await start('pendrixapp://joingroup?two')).toBe(3);
  expect(await start(null)).toBe(3);
  expect(await start('pendrixapp://joingroup?two')).toBe(4);
});

test.each([
  ['ios', 3],
  // It may also have come back to the link from before the latest.
  ['android', 2],
] as const)('on %s, an earlier link that starts the app again is followed %d times in all', async (os, times) => {
  setUpApp({ phone: { os } });
  const follow = jest.fn(async (_link: string) => {});
  for (const link of ['one', 'two', 'one']) {
    phoneControls.change({ openingLink: `pendrixapp://joingroup?${link}` });
    await followOpeningLink(follow);
  }
  expect(follow).toHaveBeenCalledTimes(times);
});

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
  expect(await start('pendrixapp://joingroup?one')).toBe(3);
  expect(await start(null)).toBe(3);
  expect(await start('pendrixapp://joingroup?two')).toBe(4);
});

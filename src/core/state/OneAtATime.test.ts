import { showFailureToast } from '@/core/toast/showFailureToast';
import { OneAtATime } from './OneAtATime';

jest.mock('@/core/toast/showFailureToast');

test('a double tap buys once, and a later tap buys again', async () => {
  const buy = jest.fn(async (id: number) => id);
  const purchase = new OneAtATime('purchase', buy);
  const taps = [purchase.run(1), purchase.run(2)];
  expect(purchase.isRunning).toBe(true);
  expect(await Promise.all(taps)).toEqual([1, undefined]);
  expect(await purchase.run(3)).toBe(3);
});

test('what was left under way neither holds up the next visit nor frees it too soon', async () => {
  const ends: (() => void)[] = [];
  const save = new OneAtATime('save', () => new Promise<void>((resolve) => void ends.push(resolve)));
  const left = save.run();
  save.release();
  const next = save.run();
  ends[0]?.();
  await left;
  expect([ends.length, save.isRunning]).toEqual([2, true]);
  ends[1]?.();
  await next;
  expect(save.isRunning).toBe(false);
});

test('a failure frees the action and goes to its handler, or else to the user', async () => {
  const error = new Error('Down');
  const onFailure = jest.fn();
  const handled = new OneAtATime('purchase', () => Promise.reject(error), onFailure);
  await handled.run();
  expect(handled.isRunning).toBe(false);
  expect(onFailure).toHaveBeenCalledWith(error);
  expect(showFailureToast).not.toHaveBeenCalled();

  await new OneAtATime('purchase', () => Promise.reject(error)).run();
  expect(showFailureToast).toHaveBeenCalledWith(error);
});

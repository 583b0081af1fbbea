/*
 * Renders `Animation` over a mock player that logs its orders, and compares the log with the
 * expected one after `isPlaying` has gone on, off and on again.
 */
import { render } from '@testing-library/react-native';
import { useEffect, useImperativeHandle, type Ref } from 'react';
import { Animation } from '.';

const mockOrders = jest.fn();
/** Begins anew whenever `autoPlay` turns true, as Android’s player does. */
function MockPlayer({ ref, autoPlay }: { ref: Ref<object>; autoPlay: boolean }) {
  useImperativeHandle(ref, () => ({ resume: () => mockOrders('resume'), pause: () => mockOrders('pause') }));
  useEffect(() => {
    if (autoPlay) mockOrders('begin');
  }, [autoPlay]);
  return null;
}
jest.mock('lottie-react-native', () => ({ __esModule: true, default: MockPlayer }));

// Starting at once gives 'begin' from `autoPlay`, then 'resume' from the component's own effect.
// Starting later gives 'pause' first and no 'begin' at all, since `autoPlay` keeps the value of
// the first render.
test.each([
  ['at once', true, ['begin', 'resume', 'pause', 'resume']],
  ['later', false, ['pause', 'resume', 'pause', 'resume']],
])('an animation that starts %s goes on after a pause from where it stood', async (_case, isFirstPlaying, orders) => {
  mockOrders.mockClear();
  const { rerender } = await render(<Animation source={{}} isPlaying={isFirstPlaying} />);
  if (!isFirstPlaying) await rerender(<Animation source={{}} isPlaying />);
  await rerender(<Animation source={{}} isPlaying={false} />);
  await rerender(<Animation source={{}} isPlaying />);
  expect(mockOrders.mock.calls.flat()).toEqual(orders);
});

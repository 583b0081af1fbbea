import { phoneControls } from '@/platform/simulator/controls';
import { setUpApp } from '@test/setUpApp';
import { currentToast, showToast } from './showToast';

jest.useFakeTimers();

test('a toast that comes in the background is shown for its whole time once the user is back', () => {
  setUpApp();
  phoneControls.background();
  showToast('Saved', 'success');
  showToast('That address is taken', 'error', true);
  jest.advanceTimersByTime(60_000);
  expect(currentToast.get()).toBeNull();

  phoneControls.foreground();
  jest.advanceTimersByTime(4000);
  expect(currentToast.get()).toMatchObject({ text: 'That address is taken', kind: 'error' });
  jest.advanceTimersByTime(1000);
  expect(currentToast.get()).toBeNull();
});

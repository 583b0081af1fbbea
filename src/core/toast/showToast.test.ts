/*
 * Takes toasts through a trip to the background and back on fake timers, checking the text, kind
 * and duration of the joined one.
 */
import { phoneControls } from '@/platform/simulator/controls';
import { setUpApp } from '@test/setUpApp';
import { currentToast, hideErrorToast, showToast, takeBackToast } from './showToast';

jest.useFakeTimers();

test('toasts that come in the background are shown together for their whole time once the user is back', () => {
  setUpApp();
  showToast('Copied');
  phoneControls.background();
  showToast('There is no connection', 'error');
  showToast('That address is taken', 'error', true);
  hideErrorToast();
  takeBackToast('There is no connection');
  showToast('Saved', 'success');
  showToast('Saved', 'success');
  jest.advanceTimersByTime(60_000);
  expect(currentToast.get()).toBeNull();

  phoneControls.foreground();
  // A joined toast lasts 4500 ms: it still shows after 4000 and is gone after 5000. The repeated
  // 'Saved' appears once.
  jest.advanceTimersByTime(4000);
  expect(currentToast.get()).toMatchObject({ text: 'That address is taken\nSaved', kind: 'error' });
  jest.advanceTimersByTime(1000);
  expect(currentToast.get()).toBeNull();
});

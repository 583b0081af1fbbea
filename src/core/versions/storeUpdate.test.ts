import { observable, runInAction } from 'mobx';
import { updates } from '@/platform/updates';
import { askForStoreUpdate } from './storeUpdate';

test('the demand for a store update waits until the user has paid, and until the popup in its way has closed', () => {
  const payment = observable({ isOpen: true });
  updates.postponeWhile(() => payment.isOpen);
  const popup = observable({ isOpen: true });
  const setModalForceNativeIsVisible = jest.fn();
  askForStoreUpdate({
    get isHomeShowingModal() {
      return popup.isOpen;
    },
    setModalForceNativeIsVisible,
  });
  runInAction(() => (payment.isOpen = false));
  expect(setModalForceNativeIsVisible).not.toHaveBeenCalled();
  runInAction(() => (popup.isOpen = false));
  expect(setModalForceNativeIsVisible).toHaveBeenCalledWith(true);
});

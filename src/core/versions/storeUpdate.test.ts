import { observable, runInAction } from 'mobx';
import { updates } from '@/platform/updates';
import { askForStoreUpdate } from './storeUpdate';

test('the demand for a store update waits until the user has paid', () => {
  const payment = observable({ isOpen: true });
  updates.postponeWhile(() => payment.isOpen);
  const setModalForceNativeIsVisible = jest.fn();
  askForStoreUpdate({ isHomeShowingModal: false, setModalForceNativeIsVisible });
  expect(setModalForceNativeIsVisible).not.toHaveBeenCalled();
  runInAction(() => (payment.isOpen = false));
  expect(setModalForceNativeIsVisible).toHaveBeenCalledWith(true);
});

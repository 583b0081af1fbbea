import { isIos } from '../device';
import { showSystemDialog } from '../simulator/systemDialog';
import type { ShowAlert } from './types';

/** The phone's own alert. */
export const showAlert: ShowAlert = (title, message, buttons = [{ text: 'OK' }], options) => {
  // On Android a text alone is the message.
  const words = isIos() || message ? { title, message } : { title: '', message: title };
  const question = { ...words, buttons: buttons.map(({ text }) => text), isDismissible: options?.cancelable };
  void showSystemDialog(question).then((answer) => answer !== null && buttons[answer]?.onPress?.());
};

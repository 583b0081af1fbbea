import { showSystemDialog } from '../simulator/systemDialog';
import type { ShowAlert } from './types';

/** The phone's own alert. */
export const showAlert: ShowAlert = (title, message, buttons = [{ text: 'OK' }], options) => {
  const question = { title, message, buttons: buttons.map(({ text }) => text), isDismissible: options?.cancelable };
  void showSystemDialog(question).then((answer) => answer !== null && buttons[answer]?.onPress?.());
};

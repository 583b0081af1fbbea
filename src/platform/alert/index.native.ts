import { Alert, type TurboModule, TurboModuleRegistry } from 'react-native';
import type { AlertButton, ShowAlert } from './types';

interface AndroidDialogs extends TurboModule {
  showAlert(
    dialog: { message: string; cancelable: boolean } & Record<
      'buttonPositive' | 'buttonNegative' | 'buttonNeutral',
      string | undefined
    >,
    onError: (reason: string) => void,
    onAction: (action: string, button?: number) => void,
  ): void;
}

/** Android numbers the buttons from the last one: -1, -2 and -3. */
function showMessage(dialogs: AndroidDialogs, message: string, buttons: AlertButton[], cancelable: boolean): void {
  dialogs.showAlert(
    {
      message,
      cancelable,
      buttonPositive: buttons.at(-1)?.text,
      buttonNegative: buttons.at(-2)?.text,
      buttonNeutral: buttons.at(-3)?.text,
    },
    console.warn,
    (_action, button) => button !== undefined && buttons.at(button)?.onPress?.(),
  );
}

export const showAlert: ShowAlert = (title, message = '', buttons, options) => {
  const dialogs = TurboModuleRegistry.get<AndroidDialogs>('DialogManagerAndroid');
  if (!dialogs || (title && message)) return Alert.alert(title, message, buttons, options);
  // Android cuts a title after its second line, and `Alert` draws an empty one as a gap.
  showMessage(dialogs, title || message, buttons ?? [{ text: 'OK' }], options?.cancelable ?? false);
};

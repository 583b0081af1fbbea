/*
 * Calls `showAlert` once without a heading and once with one, and checks which way each goes:
 * through the mocked `Alert.alert`, or on Android straight to the dialog module. The answers are
 * then played back by hand through the callback that the dialog was given.
 */
import { Alert, NativeModules, Platform } from 'react-native';
import { showAlert } from '.';

test('on Android a text without a heading is read to its end, with no gap over it, and its buttons answer', () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  const showDialog = jest.fn();
  if (Platform.OS === 'android') NativeModules.DialogManagerAndroid = { showAlert: showDialog };
  const [close, openSettings] = [jest.fn(), jest.fn()];
  const buttons = [
    { text: 'Close', onPress: close },
    { text: 'Open settings', onPress: openSettings },
  ];
  showAlert('A long text.', undefined, buttons);
  showAlert('Heading', 'Text');
  expect(alert).toHaveBeenLastCalledWith('Heading', 'Text', undefined, undefined);
  if (Platform.OS === 'ios') return expect(alert).toHaveBeenCalledWith('A long text.', '', buttons, undefined);

  expect(showDialog).toHaveBeenCalledTimes(1);
  const [dialog, , onAction] = showDialog.mock.lastCall;
  expect(dialog).toMatchObject({ message: 'A long text.', buttonNegative: 'Close', buttonPositive: 'Open settings' });
  expect(dialog).not.toHaveProperty('title');
  onAction('dismissed');
  // -1 stands for `buttons.at(-1)`, the last one, so the settings open; 'dismissed' came without a
  // number and pressed nothing.
  onAction('buttonClicked', -1);
  expect(close).not.toHaveBeenCalled();
  expect(openSettings).toHaveBeenCalledTimes(1);
  onAction('buttonClicked', -2);
  expect(close).toHaveBeenCalledTimes(1);
});

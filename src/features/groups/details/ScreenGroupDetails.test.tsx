/*
 * Opens the editing of a group, raises a keyboard and checks that some view around the Save button
 * pads itself enough to scroll clear of it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet } from 'react-native';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { ScreenGroupDetails } from './ScreenGroupDetails';

/**
 * The numbers fit together: the keyboard starts at 500 and is 344 high, so it ends at 844, the
 * height of the layout below.
 */
const KEYBOARD = { screenX: 0, screenY: 500, width: 390, height: 344 };
const layout = { x: 0, y: 0, width: 390, height: 844 };

test('the keyboard leaves room to scroll to “Save”, however few members stand under it', async () => {
  setUpApp();
  await renderPopup(<ScreenGroupDetails params={{ groupId: 10 }} />);
  await fireEvent.press(await screen.findByTestId('editGroup'));
  const around = [];
  for (let view = screen.getByTestId('saveGroup').parent; view; view = view.parent) around.push(view);
  for (const view of around) {
    // Nothing is measured in a test, so every ancestor that listens for its layout is told one by
    // hand.
    if (view.props['onLayout']) await fireEvent(view, 'layout', { persist() {}, nativeEvent: { layout } });
  }
  await act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: KEYBOARD }));
  const room = around.map(({ props }) => Number(StyleSheet.flatten(props['style'])?.paddingBottom ?? 0));
  expect(Math.max(...room)).toBeGreaterThanOrEqual(KEYBOARD.height);
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard, StyleSheet } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

jest.useFakeTimers();

const KEYBOARD = { screenX: 0, screenY: 500, width: 390, height: 344 };

test('a screen whose field takes over an open keyboard still ends above it', async () => {
  expect(Keyboard.isVisible()).toBe(false);
  // Android tells of a keyboard only as it opens.
  DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: KEYBOARD });
  await render(<AboveKeyboard style={{ opacity: 1 }}>{null}</AboveKeyboard>);
  const area = screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.opacity === 1)[0]!;
  await fireEvent(area, 'layout', { persist() {}, nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 844 } } });
  await act(() => jest.advanceTimersByTime(1000));
  expect(area).toHaveStyle({ paddingBottom: 344 });
});

/*
 * Shows a toast with the host already mounted and reads the bubble's opacity.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppState, StyleSheet } from 'react-native';
import { showToast } from '@/core/toast/showToast';
import { ToastHost } from './ToastHost';

jest.useFakeTimers();
// Without native code the app would be away for good.
AppState.currentState = 'active';

test('TalkBack finds a text in a toast when it is told of one: the toast is never quite invisible', async () => {
  await render(<ToastHost />);
  await act(async () => showToast('Saved'));
  // Even with the fade at 0, the bubble's floor of 0.01 passes here; a plain 0 would fail.
  expect(StyleSheet.flatten(screen.getByTestId('toast').props.style).opacity).toBeGreaterThan(0);
});

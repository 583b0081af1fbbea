/*
 * Checks where a tap on a phone number lands: with a screen reader on, the unseen input keeps its
 * touches, and without one its cover lets them through to the cells beneath.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import { CodeInput } from './CodeInput';

test.each([
  ['the input itself, which erases nothing', true, undefined],
  ['a cell, from which the number is typed anew', false, 'none'],
])('a tap on a phone number presses %s', async (_title, isReadOut, pointerEvents) => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(isReadOut);
  await render(<CodeInput isPhoneNumber length={10} value="0521234567" onChangeText={() => {}} testID="phone" />);
  const cover = (await screen.findByTestId('phone')).parent!;
  expect(StyleSheet.flatten(cover.props.style).pointerEvents).toBe(pointerEvents);
});

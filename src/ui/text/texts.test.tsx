/*
 * Renders `TextMed` and reads the resulting style, to pin down how a kit text merges its look, its
 * props and `style`, and which way user-written text runs.
 */
import { render, screen } from '@testing-library/react-native';
import type { TextStyle } from 'react-native';
import { scaleText } from '@/editions/scale';
import { setUpApp } from '@test/setUpApp';
import type { KitTextProps } from './createText';
import { TextMed } from './texts';

// The third row keeps the look's own 16, as `isWithoutScale` beats `fontSize`; in the last,
// `style` beats `isColorRed`.
test.each<[KitTextProps, TextStyle]>([
  [{ color: undefined }, { color: '#717171', fontSize: scaleText(16), textAlign: 'start' }],
  [
    { fontSize: 14, marginTop: 7, lineHeight: 18 },
    { fontSize: scaleText(14), marginTop: 7, lineHeight: 18 },
  ],
  [{ fontSize: 14, isWithoutScale: true }, { fontSize: 16 }],
  [
    { isColorRed: true, isCentered: true, style: { color: 'blue' } },
    { color: 'blue', textAlign: 'center' },
  ],
])('a text lays %j over its look', async (props, expected) => {
  await render(<TextMed {...props}>Steps</TextMed>);
  expect(screen.getByText('Steps')).toHaveStyle(expected);
});

// Digits are not letters: '12 קומות' turns on its first Hebrew letter, while '+12' has none and
// keeps the app's direction. Centring is merged after the turned prose's 'end', so it wins.
test.each<[KitTextProps, string, TextStyle]>([
  [{ writtenAs: 'name' }, 'דנה (HR)', { writingDirection: 'rtl', textAlign: 'start' }],
  [{ writtenAs: 'prose' }, '12 קומות, ברגל!', { writingDirection: 'rtl', textAlign: 'end' }],
  [{ writtenAs: 'prose', isCentered: true }, 'ברגל!', { writingDirection: 'rtl', textAlign: 'center' }],
  [{ writtenAs: 'prose' }, 'Dana ניצחה', { writingDirection: 'ltr', textAlign: 'start' }],
  [{ writtenAs: 'prose' }, '+12', { writingDirection: 'ltr', textAlign: 'start' }],
])('in English, %j runs "%s" in the direction of its first letter', async (props, text, expected) => {
  setUpApp();
  await render(<TextMed {...props}>{text}</TextMed>);
  expect(screen.getByText(text)).toHaveStyle(expected);
});

import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, Text, unstable_TextAncestorContext as TextAncestorContext } from 'react-native';
import { DirectedText } from '.';

jest.mock('../layoutDirection', () => ({ layoutDirection: { isRtl: true } }));

const onAndroid = (mark: string) => (Platform.OS === 'android' ? mark : '');

test.each<[string, 'ltr' | 'rtl', ReactNode, string]>([
  ['a signed figure', 'ltr', ['+', 12], `${onAndroid('\u200E')}+12`],
  ['Hebrew that opens with a Latin name', 'rtl', 'Garmin מחובר', `${onAndroid('\u200F')}Garmin מחובר`],
  [
    'the same with the name in bold',
    'rtl',
    [<Text key="name">Dana</Text>, ' ניצחה'],
    `${onAndroid('\u200F')}Dana ניצחה`,
  ],
  ['Arabic that opens with a figure', 'rtl', '5 دقائق', '5 دقائق'],
  ['an address', 'ltr', 'dana@example.com', 'dana@example.com'],
  ['nothing', 'ltr', undefined, ''],
])('in a right-to-left app, %s runs %s', async (_title, writingDirection, children, drawn) => {
  await render(
    <DirectedText testID="text" style={[{ writingDirection }]}>
      {children}
    </DirectedText>,
  );
  expect(screen.getByTestId('text')).toHaveTextContent(drawn);
});

test('a line that begins with a text of another look keeps its own side', async () => {
  await render(
    <TextAncestorContext value>
      <DirectedText style={{ textAlign: 'center', writingDirection: 'ltr', fontSize: 20 }}>24,603</DirectedText>
    </TextAncestorContext>,
  );
  expect(StyleSheet.flatten(screen.getByText('24,603').props.style)).toEqual({ fontSize: 20 });
});

test('a text inside another gets no mark, which would split the line', async () => {
  await render(
    <TextAncestorContext value>
      <DirectedText style={{ writingDirection: 'ltr' }}>.5</DirectedText>
    </TextAncestorContext>,
  );
  expect(screen.getByText('.5')).toBeOnTheScreen();
});

test('Android cuts no letter that reaches beyond a tight line, and hides the lines that a fitted text has too many', async () => {
  const overflowOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)?.overflow ?? 'hidden';
  await render(
    <>
      <DirectedText style={{ lineHeight: 15 }}>دقائق</DirectedText>
      <DirectedText adjustsFontSizeToFit numberOfLines={1} style={{ lineHeight: 15 }}>
        خطوات اليوم
      </DirectedText>
    </>,
  );
  expect(overflowOf('دقائق')).toBe(onAndroid('visible') || 'hidden');
  expect(overflowOf('خطوات اليوم')).toBe('hidden');
});

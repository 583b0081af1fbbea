/*
 * Checks the props that reach the native input: the autocorrection setting, and the text after
 * each change.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { setUpApp } from '@test/setUpApp';
import { PendrixTextInput } from './PendrixTextInput';

// React Native's Jest setup replaces the input with a mock; the real one is needed for its native
// `text` prop.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () =>
  jest.requireActual('react-native/Libraries/Components/TextInput/TextInput'),
);

test.each([
  ['name', false],
  [undefined, undefined],
] as const)('with autoComplete "%s", the keyboard’s corrections are %s', async (autoComplete, autoCorrect) => {
  setUpApp();
  await render(<PendrixTextInput testID="field" autoComplete={autoComplete} />);
  expect(screen.getByTestId('field').props.autoCorrect).toBe(autoCorrect);
});

test('whoever writes over a text in the other direction, or clears it, does not get the old one back', async () => {
  setUpApp();
  // Only a starting text is given, so the field itself has to remember what is typed.
  await render(<PendrixTextInput testID="name" defaultValue="Walkers" />);
  const field = screen.getByTestId('name');
  expect(field.props.text).toBe('Walkers');
  // Clearing comes first, then the Hebrew letter that turns the direction, then a whole word.
  for (const text of ['', 'ה', 'הולכים']) {
    await fireEvent(field, 'change', { nativeEvent: { text, eventCount: 1, target: 1 } });
    // Phones write this text into the field whenever its look changes, as it does with the direction.
    expect(screen.getByTestId('name').props.text).toBe(text);
  }
});

import { render, screen } from '@testing-library/react-native';
import { expectSecondTap, guardAnswers, noteTouch } from '@/navigation/secondTap';
import { SecondTapCatcher } from './SecondTapCatcher';

jest.useFakeTimers();
afterEach(() => jest.runAllTimers());

test.each([
  ['anywhere', expectSecondTap],
  ['beneath the finger', guardAnswers],
])('on a phone, a second tap %s presses nothing', async (_title, guard) => {
  noteTouch(100, 300);
  guard();
  await render(<SecondTapCatcher />);
  // Without this, React Native makes no native view of one that shows nothing and hears no event.
  const shields = screen.container.queryAll(({ type }) => type === 'View');
  expect(shields.map(({ props }) => props.collapsable)).toEqual([false]);
});

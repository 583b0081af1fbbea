import { act, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import type { TestInstance } from 'test-renderer';
import { forgetTouch, noteTouch } from '@/navigation/secondTap';
import { ConsentBox } from './ConsentBox';
import { openTerms } from './openTerms';

jest.useFakeTimers();
jest.mock('./openTerms', () => ({ openTerms: jest.fn() }));
afterEach(forgetTouch);

/** Without a tap of its own, VoiceOver touches the middle of the row. TalkBack clicks the row itself. */
const pressByReader = (box: TestInstance) =>
  act(async () =>
    box.props[Platform.OS === 'ios' ? 'onAccessibilityTap' : 'onClick']({ currentTarget: box, target: box }),
  );

test('a screen reader accepts the terms wherever their link lies in the row, and opens them too', async () => {
  const onToggle = jest.fn();
  await render(<ConsentBox text="I accept the" termsLink="terms" value={false} onToggle={onToggle} testID="consent" />);
  const box = screen.getByTestId('consent');
  await pressByReader(box);
  expect(onToggle).toHaveBeenCalledTimes(1);
  expect(openTerms).not.toHaveBeenCalled();

  expect(box.props.accessibilityActions).toEqual([{ name: 'terms', label: 'terms' }]);
  box.props.onAccessibilityAction({ nativeEvent: { actionName: 'terms' } });
  expect(openTerms).toHaveBeenCalledTimes(1);
});

test('a screen reader’s second tap on the button that led here accepts nothing', async () => {
  const onToggle = jest.fn();
  noteTouch(100, 420);
  await render(<ConsentBox text="I accept the terms" value={false} onToggle={onToggle} testID="consent" />);
  await pressByReader(screen.getByTestId('consent'));
  expect(onToggle).not.toHaveBeenCalled();

  await act(async () => jest.advanceTimersByTime(1000));
  await pressByReader(screen.getByTestId('consent'));
  expect(onToggle).toHaveBeenCalledTimes(1);
});

import { act, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { ConsentBox } from './ConsentBox';
import { openTerms } from './openTerms';

jest.mock('./openTerms', () => ({ openTerms: jest.fn() }));

test('a screen reader accepts the terms wherever their link lies in the row, and opens them too', async () => {
  const onToggle = jest.fn();
  await render(<ConsentBox text="I accept the" termsLink="terms" value={false} onToggle={onToggle} testID="consent" />);
  const box = screen.getByTestId('consent');
  // Without the first, VoiceOver touches the middle of the row. TalkBack clicks the row itself.
  await act(async () =>
    Platform.OS === 'ios' ? box.props.onAccessibilityTap() : box.props.onClick({ currentTarget: box, target: box }),
  );
  expect(onToggle).toHaveBeenCalledTimes(1);
  expect(openTerms).not.toHaveBeenCalled();

  expect(box.props.accessibilityActions).toEqual([{ name: 'terms', label: 'terms' }]);
  box.props.onAccessibilityAction({ nativeEvent: { actionName: 'terms' } });
  expect(openTerms).toHaveBeenCalledTimes(1);
});

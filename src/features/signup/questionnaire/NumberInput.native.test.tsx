/*
 * Renders the weight question with the screen reader on and then off, and checks which kind of
 * control answers it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { createRootStore } from '@/shell/RootStore';
import { NumberInput } from './NumberInput';
import { NUMBER_QUESTIONS } from './numberQuestions';

test.each([
  ['types it with a screen reader', true, 'TextInput'],
  ['turns a wheel without one', false, 'View'],
])('whoever is asked for their weight %s', async (_title, isOn, type) => {
  createRootStore();
  // This value serves a single call, so it has to be in place before the component is rendered.
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(isOn);
  const onChange = jest.fn();
  await render(<NumberInput question={NUMBER_QUESTIONS.weight} value="" testID="weight" onChange={onChange} />);
  const answer = await screen.findByTestId('weight');
  expect(answer.type).toBe(type);
  if (isOn) {
    // A decimal comma reaches the caller as a point.
    await fireEvent.changeText(answer, '71,2');
    expect(onChange).toHaveBeenCalledWith('71.2');
  }
});

import { render, screen } from '@testing-library/react-native';
import { PendrixButton } from './PendrixButton';

// React Native gives Android "busy" as the button's whole description, unless it has a label.
test('a screen reader hears which button is busy', async () => {
  await render(<PendrixButton isLoading text="Buy" />);
  expect(screen.getByLabelText('Buy')).toBeBusy();
});

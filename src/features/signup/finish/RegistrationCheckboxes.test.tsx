/*
 * Drops the Merova consent text request, then restores it, to check that the compact failure state
 * offers a retry which brings the consent box.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { setUpApp } from '@test/setUpApp';
import { RegistrationCheckboxes } from './RegistrationCheckboxes';
import { Register2StoreProvider } from './StoreRegister2';

const CONSENT = 'screens/loginMerova/getMerovaConfirmationInfoNewRegistration';

test('a consent whose text could not be loaded can be given after another try', async () => {
  const { server } = setUpApp({ edition: 'MEROVA', user: 'none' });
  // The request must be set to fail before rendering, since the store asks for the text as soon as
  // it mounts.
  server.fail(CONSENT, 'drop');
  await render(
    <Register2StoreProvider params={{ registrationWizardInfo: {} }}>
      <RegistrationCheckboxes />
    </Register2StoreProvider>,
  );
  const retry = await screen.findByRole('button', { name: 'Try again' });
  server.restore(CONSENT);
  await fireEvent.press(retry);
  expect(await screen.findByTestId('registerConfirmPassInfoChkBx')).toBeOnTheScreen();
});

import { screen } from '@testing-library/react-native';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { FitCreditButton } from './FitCreditButton';

test('the shekel sign stays on the left of the balance among Arabic words', async () => {
  setUpApp({ edition: 'SORVIK_LIFE', language: 'ar' }).rootStore.userInfoStore.fitCreditTotal = 120;
  await renderPopup(<FitCreditButton />);
  expect(screen.getByText('لديك \u2066₪120\u2069 للتمارين')).toBeOnTheScreen();
});

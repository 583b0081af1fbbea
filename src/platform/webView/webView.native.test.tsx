import { render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView } from '.';

jest.mock('react-native-webview', () => ({ WebView: 'SystemWebView' }));

test.each([
  ['https://a.example/terms', true, 0],
  ['mailto:help@a.example', false, 1],
  ['tel:*2700', false, 1],
  ['whatsapp://send?phone=1', false, 0],
  ['javascript:alert(1)', false, 0],
])('the link %s loads in the page: %p', async (url, loads, opened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue();
  await render(<WebView testID="page" title="Terms" source={{ html: 'Hello' }} />);
  const page = screen.getByLabelText('Terms');
  expect(page.props['onShouldStartLoadWithRequest']({ url })).toBe(loads);
  expect(openURL).toHaveBeenCalledTimes(opened);
});

import { render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { showToast } from '@/core/toast/showToast';
import { WebPage } from './WebPage';

jest.mock('react-native-webview', () => ({ WebView: 'SystemWebView' }));
jest.mock('@/core/toast/showToast');

test('a link in a page to an app that the phone lacks is told of', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app'));
  await render(<WebPage title="Help" source={{ html: 'Write to us' }} />);
  const { onShouldStartLoadWithRequest: press } = screen.getByLabelText('Help').props;
  expect(press({ url: 'whatsapp://send?phone=972500000025' })).toBe(false);
  await new Promise(setImmediate);
  expect(openURL).toHaveBeenCalledWith('whatsapp://send?phone=972500000025');
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining('WhatsApp'), 'error', true);
});

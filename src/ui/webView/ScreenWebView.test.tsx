import { render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { WebView } from '@/platform/webView';
import { setUpApp } from '@test/setUpApp';
import { ScreenWebView } from './ScreenWebView';

jest.mock('@/platform/webView', () => ({ WebView: jest.fn(() => null) }));

test.each([
  ['www.shop.example/terms', 'https://www.shop.example/terms'],
  ['javascript:alert(1)', undefined],
])('the page of %s is %s', async (webViewLink, uri) => {
  setUpApp();
  await render(<ScreenWebView {...({ params: { webViewLink } } as ComponentProps<typeof ScreenWebView>)} />);
  expect(jest.mocked(WebView).mock.lastCall?.[0].source).toEqual({ uri });
});

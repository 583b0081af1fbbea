import { render, screen } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { WebView } from '.';

jest.mock('react-native-webview', () => ({ WebView: 'SystemWebView' }));

const IGNORED = { onFailed() {}, onEnded() {} };

test.each([
  ['https://a.example/terms', true, []],
  ['mailto:help@a.example', false, ['mailto:help@a.example']],
  ['tel:*2700', false, ['tel:*2700']],
  ['whatsapp://send/?phone=972500000000&text=Hi', false, ['whatsapp://send/?phone=972500000000&text=Hi']],
  [
    'intent://send/?phone=%2B972500000000&text=Hi%20there#Intent;scheme=whatsapp;package=com.whatsapp;end',
    false,
    ['https://wa.me/972500000000?text=Hi%20there'],
  ],
  ['intent://send/972500000000#Intent;scheme=smsto;package=com.whatsapp;end', false, ['https://wa.me/972500000000']],
  ['intent://scan/#Intent;scheme=zxing;package=com.scanner;S.note=whatsapp;end', false, []],
  ['javascript:alert(1)', false, []],
  ['https://com.pendrix.app/#chapter-2', true, []],
  ['https://com.pendrix.app/terms', false, []],
  ['https://com.pendrix.app/', false, []],
])('the link %s loads in the page: %p, and opens outside: %j', async (url, loads, opened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue();
  await render(<WebView testID="page" title="Terms" source={{ html: 'Hello' }} {...IGNORED} />);
  const page = screen.getByLabelText('Terms');
  expect(page.props['onShouldStartLoadWithRequest']({ url })).toBe(loads);
  expect(openURL.mock.calls.flat()).toEqual(opened);
});

test('an article has an address, without which its YouTube films refuse to play', async () => {
  await render(<WebView title="Article" source={{ html: 'Hello' }} {...IGNORED} />);
  const { source, onShouldStartLoadWithRequest } = screen.getByLabelText('Article').props;
  expect(source).toEqual({ html: expect.stringContaining('Hello'), baseUrl: 'https://com.pendrix.app/' });
  // As an iPhone asks before it shows the page.
  expect(onShouldStartLoadWithRequest({ url: source.baseUrl, navigationType: 'other' })).toBe(true);
});

test('a page that did not load is the first one or a later one, and the site in view is told', async () => {
  const [told, onMove] = [jest.fn(), jest.fn()];
  const page = { title: 'Pay', source: { uri: 'https://pay.example/1' } };
  const onEnded = () => told('ended');
  await render(
    <WebView {...page} onLoadEnd={() => told('loaded')} onFailed={told} onEnded={onEnded} onMove={onMove} />,
  );
  const { props } = screen.getByLabelText('Pay');
  // As the library does it.
  const load = () => {
    props['onLoad']();
    props['onLoadEnd']?.();
  };
  const fail = () => {
    if (Platform.OS === 'android') load();
    props['onError']();
    props['onLoadEnd']?.();
  };

  fail();
  expect(told).toHaveBeenLastCalledWith(true);
  load();
  expect(told).toHaveBeenLastCalledWith('loaded');
  fail();
  expect(told).toHaveBeenLastCalledWith(false);
  props[Platform.OS === 'android' ? 'onRenderProcessGone' : 'onContentProcessDidTerminate']({ nativeEvent: {} });
  expect(told).toHaveBeenLastCalledWith('ended');

  for (const url of ['https://bank.example/check', '', 'about:blank'])
    props['onLoadProgress']({ nativeEvent: { url } });
  expect(onMove.mock.calls).toEqual([['https://bank.example/check']]);
  expect(props['geolocationEnabled']).toBe(false);
  expect(props['decelerationRate']).toBe(0.998);
});

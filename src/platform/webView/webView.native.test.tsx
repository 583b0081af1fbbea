import { render, screen } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { WebView } from '.';

jest.mock('react-native-webview', () => ({ WebView: 'SystemWebView' }));

const IGNORED = { onFailed() {}, onEnded() {} };

test.each([
  ['https://a.example/terms', true, 0],
  ['mailto:help@a.example', false, 1],
  ['tel:*2700', false, 1],
  ['whatsapp://send?phone=1', false, 0],
  ['javascript:alert(1)', false, 0],
])('the link %s loads in the page: %p', async (url, loads, opened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue();
  await render(<WebView testID="page" title="Terms" source={{ html: 'Hello' }} {...IGNORED} />);
  const page = screen.getByLabelText('Terms');
  expect(page.props['onShouldStartLoadWithRequest']({ url })).toBe(loads);
  expect(openURL).toHaveBeenCalledTimes(opened);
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

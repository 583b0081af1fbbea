/*
 * Checks what the phone's web view lets load, what it hands to other apps and what it tells its
 * parent. The system's view is replaced by a bare element, found by its label, and the tests call
 * its props in the order in which the library would. Some expectations depend on the platform,
 * since Android and an iPhone report failures and ended pages differently.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { WebView } from '.';

// A string in place of a component renders as a plain element that keeps its props, handlers
// included.
jest.mock('react-native-webview', () => ({ WebView: 'SystemWebView' }));

/**
 * Fills the required callbacks. It is spread before a test's own ones, which therefore win.
 */
const IGNORED = { onFailed() {}, onEnded() {}, onOutsideLink() {} };

// Each row holds a link, whether it loads in the page, and the links handed out. An `intent:` link
// that names a phone number becomes a web address: `phone=%2B972500000000` loses its encoded plus
// and gives `wa.me/972500000000`. Without a number the rest of the link is kept, under `https` or
// `whatsapp`.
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
  [
    'intent://send/?text=Meet%20at%20send/123#Intent;scheme=whatsapp;package=com.whatsapp;end',
    false,
    ['whatsapp://send/?text=Meet%20at%20send/123'],
  ],
  ['intent://chat/?code=A1b2#Intent;package=com.whatsapp;scheme=whatsapp;end', false, ['whatsapp://chat/?code=A1b2']],
  ['intent://message/5QK#Intent;scheme=whatsapp;end', false, ['whatsapp://message/5QK']],
  [
    'intent://chat.whatsapp.com/A1b2#Intent;scheme=https;package=com.whatsapp;end',
    false,
    ['https://chat.whatsapp.com/A1b2'],
  ],
  ['intent://scan/#Intent;scheme=zxing;package=com.scanner;S.note=whatsapp;end', false, []],
  ['javascript:alert(1)', false, []],
  ['https://com.pendrix.app/#chapter-2', true, []],
  ['https://com.pendrix.app/terms', false, []],
  ['https://com.pendrix.app/', false, []],
])('the link %s loads in the page: %p, and opens outside: %j', async (url, loads, opened) => {
  const open = jest.fn();
  await render(<WebView title="Terms" source={{ html: 'Hello' }} {...IGNORED} onOutsideLink={open} />);
  const page = screen.getByLabelText('Terms');
  // No `navigationType` is given, so the article's own address counts as a link here and is
  // refused, while a `#` place in it loads.
  expect(page.props['onShouldStartLoadWithRequest']({ url })).toBe(loads);
  // `mock.calls` holds a list of arguments per call; flattened, it is the list of links, empty if
  // none went out.
  expect(open.mock.calls.flat()).toEqual(opened);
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
    <WebView
      {...page}
      {...IGNORED}
      onLoadEnd={() => told('loaded')}
      onFailed={told}
      onEnded={onEnded}
      onMove={onMove}
    />,
  );
  const { props } = screen.getByLabelText('Pay');
  // As the library does it.
  const load = () => {
    // The component counts loads in `onLoad`. It passes no `onLoadEnd` to the system's view, since
    // that also follows an error.
    props['onLoad']();
    props['onLoadEnd']?.();
  };
  const fail = () => {
    // Android's extra load shifts the count by one. The first failure comes at a count of 1 there
    // and 0 on an iPhone, and both mean the first page. After one good load, the second comes at 3
    // or 1, which means a later page.
    if (Platform.OS === 'android') load();
    props['onError']();
    props['onLoadEnd']?.();
  };

  fail();
  // Being the last call matters: a load told after the failure would make the page look fine.
  expect(told).toHaveBeenLastCalledWith(true);
  load();
  expect(told).toHaveBeenLastCalledWith('loaded');
  fail();
  expect(told).toHaveBeenLastCalledWith(false);
  // Each platform has its own event for a page whose process has died, and both must end in
  // `onEnded`.
  props[Platform.OS === 'android' ? 'onRenderProcessGone' : 'onContentProcessDidTerminate']({ nativeEvent: {} });
  expect(told).toHaveBeenLastCalledWith('ended');

  // An empty address and `about:blank` have no origin, so only the first of the three is told.
  for (const url of ['https://bank.example/check', '', 'about:blank'])
    props['onLoadProgress']({ nativeEvent: { url } });
  expect(onMove.mock.calls).toEqual([['https://bank.example/check']]);
  expect(props['geolocationEnabled']).toBe(false);
  expect(props['decelerationRate']).toBe(0.998);
});

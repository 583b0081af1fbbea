import { useRef } from 'react';
import { View } from 'react-native';
import { WebView as SystemWebView, type WebViewMessageEvent } from 'react-native-webview';
import { device, isIos } from '../device';
import { getOutsideLink, originOf, toSafeSource } from './isolation';
import type { WebViewProps } from './types';

// The library hands an address outside its list to other apps, so everything is listed and judged here instead.
const EVERY_ORIGIN = ['*'];

/**
 * Where a page made of HTML stands: video sites play nothing in a page without an address, and know an app by this one. No
 * site is there, so that the page shares nobody's cookies.
 */
const HTML_ADDRESS = `https://${device.applicationId}/`;

/** Whether a link loads in its place. */
function isPage({ url, navigationType }: { url: string; navigationType?: string }): boolean {
  // Only an iPhone asks about the page itself. Links may lead to a place in it, and those without a site nowhere.
  if (url === HTML_ADDRESS) return navigationType === 'other';
  if (url.startsWith(HTML_ADDRESS)) return url.startsWith(`${HTML_ADDRESS}#`);
  return url.startsWith('about:') || originOf(url) !== undefined;
}

/** A page in the system's web view, which shares nothing with the app and opens no local file. */
export function WebView({
  source,
  title,
  onMessage,
  onLoadEnd,
  onFailed,
  onEnded,
  onOutsideLink,
  onMove,
  style,
  testID,
}: WebViewProps) {
  const page = toSafeSource(source);
  const loads = useRef(0);
  function judge(request: { url: string; navigationType?: string }): boolean {
    const outside = getOutsideLink(request.url);
    if (outside) onOutsideLink(outside);
    return isPage(request);
  }
  const receive = ({ nativeEvent }: WebViewMessageEvent) =>
    onMessage?.({ text: nativeEvent.data, origin: originOf(nativeEvent.url) ?? 'null' });
  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      {page && (
        <SystemWebView
          source={'html' in page ? { ...page, baseUrl: HTML_ADDRESS } : page}
          accessibilityLabel={title}
          originWhitelist={EVERY_ORIGIN}
          onShouldStartLoadWithRequest={judge}
          onMessage={onMessage && receive}
          // Not `onLoadEnd`, which also follows each `onError`: a page that failed would count as loaded after all.
          onLoad={() => {
            loads.current += 1;
            onLoadEnd?.();
          }}
          // Android tells of a page that failed as loaded first.
          onError={() => onFailed(loads.current <= (isIos() ? 0 : 1))}
          onContentProcessDidTerminate={onEnded}
          onRenderProcessGone={onEnded}
          onLoadProgress={({ nativeEvent: { url } }) => originOf(url) && onMove?.(url)}
          // A page would get the position without a question, once the app may have it.
          geolocationEnabled={false}
          mixedContentMode="compatibility"
          scalesPageToFit={'uri' in page}
          setSupportMultipleWindows={false}
          allowsInlineMediaPlayback
          // An iPhone's own rate, which the library would set to 0. By its name, "normal", Android would crash.
          decelerationRate={0.998}
          style={'html' in page && { backgroundColor: 'transparent' }}
        />
      )}
    </View>
  );
}

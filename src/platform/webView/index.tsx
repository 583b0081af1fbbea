import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { phoneEvents, readPhone } from '../simulator/state';
import { originOf, toSafeSource } from './isolation';
import type { WebViewProps } from './types';

const SANDBOX = 'allow-scripts allow-forms';
const OPAQUE_ORIGIN = 'null';
const FRAME_STYLE = { position: 'absolute', width: '100%', height: '100%', border: 0 } as const;

/** A page in a sandboxed frame, out of reach of the app's origin and storage. */
export function WebView({ source, title, onMessage, onLoadEnd, onFailed, onEnded, style, testID }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const loads = useRef(0);
  const [isEnded, setIsEnded] = useState(false);
  const page = toSafeSource(source);
  const uri = page && 'uri' in page ? page.uri : undefined;
  // Another site keeps its own cookies. An HTML text, or a page from the app's host, would get the app's instead.
  const isOtherSite = uri !== undefined && URL.parse(uri)?.origin !== location.origin;

  const receive = useEffectEvent(({ source: sender, origin, data }: MessageEvent<unknown>) => {
    if (sender !== frame.current?.contentWindow || typeof data !== 'string' || !readPhone().isOnline) return;
    // A page that was denied its origin cannot tell it, and goes by the address it was loaded from.
    const isNameless = origin === OPAQUE_ORIGIN && !isOtherSite;
    onMessage?.({ text: data, origin: (isNameless && originOf(uri)) || origin });
  });
  // The browser's frame does not go offline with the simulated phone: what it loads then is taken for an answer that was lost.
  function finishLoad() {
    const isFirstPage = loads.current++ === 0;
    onLoadEnd?.();
    if (!readPhone().isOnline && !(isFirstPage && uri === undefined)) onFailed(isFirstPage);
  }
  const end = useEffectEvent(() => {
    setIsEnded(true);
    onEnded();
  });
  useEffect(() => phoneEvents.on('pagesEnd', () => end()), []);
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      {page && !isEnded && (
        <iframe
          ref={frame}
          title={title}
          src={uri}
          srcDoc={'html' in page ? page.html : undefined}
          sandbox={isOtherSite ? `${SANDBOX} allow-same-origin` : SANDBOX}
          referrerPolicy="no-referrer"
          onLoad={finishLoad}
          style={FRAME_STYLE}
        />
      )}
    </View>
  );
}

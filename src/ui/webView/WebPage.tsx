import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWebLink, openLink } from '@/core/links/openLink';
import { HttpRequestError } from '@/core/server/httpErrors';
import { WebView } from '@/platform/webView';
import type { WebViewProps } from '@/platform/webView/types';
import { FailedState } from '../states/FailedState';
import { Spinner } from '../states/Spinner';

interface Props extends Omit<WebViewProps, 'onLoadEnd' | 'onFailed' | 'onEnded' | 'onOutsideLink' | 'style'> {
  /** Called when a later page fails, in place of starting again from the first: a form must not be sent twice. */
  onLaterPageFailed?: () => void;
}

/** A web page inside a screen, with its waiting and failed states. */
export function WebPage({ onLaterPageFailed, ...page }: Props) {
  const { source } = page;
  const address = 'uri' in source && isWebLink(source.uri) ? source.uri : undefined;
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed' | 'ended'>('loading');

  function fail(isFirstPage: boolean) {
    if (onLaterPageFailed && !isFirstPage) onLaterPageFailed();
    else setStatus('failed');
  }

  if (status === 'failed' || status === 'ended') {
    const error = status === 'failed' && new HttpRequestError('The page got no answer', { url: address ?? '' });
    return <FailedState error={error} onRetry={() => setStatus('loading')} />;
  }
  return (
    <View style={styles.page}>
      <WebView
        {...page}
        onLoadEnd={() => setStatus('ready')}
        onFailed={fail}
        onEnded={onLaterPageFailed ?? (() => setStatus('ended'))}
        onOutsideLink={openLink}
      />
      {address && status === 'loading' && <Spinner size="large" style={styles.spinner} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  spinner: { position: 'absolute', top: 48, alignSelf: 'center', pointerEvents: 'none' },
});

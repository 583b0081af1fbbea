import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWebLink } from '@/core/links/openLink';
import type { ScreenProps } from '@/navigation/params';
import { WebView } from '@/platform/webView';
import { Base } from '../layout/Base';
import { Spinner } from '../states/Spinner';
import { CrossPlatformStatusBar } from '../topBar/CrossPlatformStatusBar';
import { ScreenHeader } from '../topBar/ScreenHeader';

/** One web page under a header, for pages that open without leaving the app. */
export function ScreenWebView({ params: { title, webViewLink } }: ScreenProps<'WEB_VIEW_SCREEN'>) {
  const [loadedLink, setLoadedLink] = useState<string>();
  return (
    <Base>
      <CrossPlatformStatusBar />
      <ScreenHeader isShowBackButton title={title} />
      <View style={styles.page}>
        <WebView
          source={{ uri: webViewLink }}
          title={title ?? ''}
          onLoadEnd={() => setLoadedLink(webViewLink)}
          testID="webPage"
        />
        {isWebLink(webViewLink) && loadedLink !== webViewLink && <Spinner size="large" style={styles.spinner} />}
      </View>
    </Base>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  spinner: { position: 'absolute', top: 48, alignSelf: 'center', pointerEvents: 'none' },
});

import { useState } from 'react';
import { getWebAddress } from '@/core/links/openLink';
import type { ParamsOf, ScreenProps } from '@/navigation/params';
import { hostOf } from '@/platform/webView/isolation';
import { Base } from '../layout/Base';
import { CrossPlatformStatusBar } from '../topBar/CrossPlatformStatusBar';
import { ScreenHeader } from '../topBar/ScreenHeader';
import { WebPage } from './WebPage';

function Page({ title, webViewLink }: ParamsOf<'WEB_VIEW_SCREEN'>) {
  const [address, setAddress] = useState(webViewLink);
  const heading = title ?? hostOf(address);
  return (
    <Base>
      <CrossPlatformStatusBar />
      <ScreenHeader isShowBackButton title={heading} />
      <WebPage source={{ uri: webViewLink }} title={heading ?? ''} onMove={setAddress} testID="webPage" />
    </Base>
  );
}

/** One web page under a header, for pages that open without leaving the app. Without a title the header names its site. */
export const ScreenWebView = ({ params }: ScreenProps<'WEB_VIEW_SCREEN'>) => (
  <Page key={params.webViewLink} {...params} webViewLink={getWebAddress(params.webViewLink)} />
);

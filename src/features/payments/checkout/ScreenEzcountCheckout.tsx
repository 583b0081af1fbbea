import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { isWebLink } from '@/core/links/openLink';
import { useRootStore } from '@/core/rootStore';
import { goBack } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { holdNews } from '@/navigation/stayHere';
import { WebView } from '@/platform/webView';
import type { WebViewMessage } from '@/platform/webView/types';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { FailedState } from '@/ui/states/FailedState';
import { Spinner } from '@/ui/states/Spinner';
import { PaymentTopBar } from '../PaymentTopBar';
import { abandonCheckout, finishCheckout, readPaymentPageMessage } from './paymentPageMessage';

/** The hosted payment page. Card details are typed there; the app learns only the outcome. */
export function ScreenEzcountCheckout({ params }: ScreenProps<'EZCOUNT_CHECKOUT'>) {
  const rootStore = useRootStore();
  const isFinished = useRef(false);
  const [isLoading, setIsLoading] = useState(true);
  const uri = params.saveCreditUrl || params.paymentUrl;
  useEffect(holdNews, []);
  useEffect(
    () => () => {
      if (!isFinished.current) void abandonCheckout(rootStore);
    },
    [rootStore],
  );

  function onMessage(posted: WebViewMessage) {
    const message = readPaymentPageMessage(posted, uri);
    if (!message || isFinished.current) return;
    isFinished.current = true;
    finishCheckout(rootStore, message, params);
  }

  const title = t('EzcountCheckout.title');
  const topBar = <PaymentTopBar title={title} testID="payFormEzCountHeadLine" />;
  // The screen before this one asks the server for the page's address.
  if (!isWebLink(uri)) {
    return (
      <ScreenRoot>
        {topBar}
        <FailedState isManual onRetry={goBack} />
      </ScreenRoot>
    );
  }
  return (
    <ScreenRoot>
      {topBar}
      <WebView
        source={{ uri }}
        title={title}
        onMessage={onMessage}
        onLoadEnd={() => setIsLoading(false)}
        testID="paymentPage"
      />
      {isLoading && <Spinner size="large" style={styles.spinner} />}
    </ScreenRoot>
  );
}

const styles = StyleSheet.create({ spinner: { position: 'absolute', inset: 0, pointerEvents: 'none' } });

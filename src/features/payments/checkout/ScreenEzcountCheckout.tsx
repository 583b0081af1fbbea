import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { t } from '@/core/i18n/t';
import { isWebLink } from '@/core/links/openLink';
import { useRootStore } from '@/core/rootStore';
import { getServerTime } from '@/core/server/serverTime';
import { whenActive } from '@/core/state/whenActive';
import { showToast } from '@/core/toast/showToast';
import { goBack } from '@/navigation/actions';
import { closeScreen } from '@/navigation/closeScreen';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { holdNews } from '@/navigation/stayHere';
import type { WebViewMessage } from '@/platform/webView/types';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { FailedState } from '@/ui/states/FailedState';
import { WebPage } from '@/ui/webView/WebPage';
import { PaymentTopBar } from '../PaymentTopBar';
import { leavePage, notePage } from './leftPage';
import { finishCheckout, readPaymentPageMessage } from './paymentPageMessage';

/** The hosted payment page. Card details are typed there; the app learns only the outcome. */
export function ScreenEzcountCheckout({ params }: ScreenProps<'EZCOUNT_CHECKOUT'>) {
  const rootStore = useRootStore();
  const isFinished = useRef(false);
  const [openedAt] = useState(getServerTime);
  const uri = params.saveCreditUrl || params.paymentUrl;
  useEffect(holdNews, []);
  const open = useEffectEvent(() => notePage(rootStore, params, openedAt));
  const leave = useEffectEvent(() => {
    if (!isFinished.current) void leavePage(rootStore, params, openedAt);
  });
  useEffect(() => {
    open();
    return () => leave();
  }, []);

  function onMessage(posted: WebViewMessage) {
    const message = readPaymentPageMessage(posted, uri);
    if (!message || isFinished.current) return;
    isFinished.current = true;
    finishCheckout(rootStore, message, params);
  }

  /** What was typed may have been paid on, perhaps right now in the bank's app, and starting again could pay it twice. */
  function leaveUnanswered() {
    if (isFinished.current || !closeScreen(routes.EZCOUNT_CHECKOUT)) return;
    showToast(t('Common:failed.maybeDone'), 'error', true);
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
      <WebPage
        source={{ uri }}
        title={title}
        onMessage={onMessage}
        onLaterPageFailed={() => whenActive(leaveUnanswered)}
        testID="paymentPage"
      />
    </ScreenRoot>
  );
}

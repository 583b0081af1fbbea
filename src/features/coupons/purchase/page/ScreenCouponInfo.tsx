/*
 * Chooses between a notice and the real page by whether the parameters name a coupon. For a named
 * one it creates the coupon's store, and the page inside loads through it, draws the details,
 * purchase bar and modals once there is a coupon, and asks the store to catch up on return or when
 * outdated. The outcome of a basket payment arrives as route parameters, and is moved into the
 * store and then cleared from the route.
 */
import ticket from 'fluentui-emoji/icons/flat/ticket.svg';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { navigate } from '@/navigation/actions';
import { useOnChange, useOnReturn, useWhenOutdated } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadState } from '@/ui/states/LoadState';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import type { BasketOutcome } from '../screens';
import { CouponInfoStoreProvider, type StoreCouponInfo, useCouponInfoStore } from '../StoreCouponInfo';
import { CouponDetails } from './CouponDetails';
import { CouponLoader } from './CouponLoader';
import { CouponModals } from './CouponModals';
import { PurchaseRow } from './PurchaseRow';

/** One coupon's page, where the user reads the offer and buys it. */
export function ScreenCouponInfo({ params }: ScreenProps<'COUPON_INFO_NEW'>) {
  // The presence of the key is tested, not its value. The test also narrows the type, so that the
  // provider below gets parameters with a coupon.
  if (!('couponTypeId' in params)) return <NoCoupon />;
  // The key ties the store's life to the coupon and the challenge. Going from 12/3 to 12/4 mounts
  // a new provider and page, so choices, errors and open modals don't carry over, while a change
  // of the basket flags alone keeps the store.
  return (
    <CouponInfoStoreProvider key={`${params.couponTypeId}/${params.challengeId}`} params={params}>
      <Page {...params} />
    </CouponInfoStoreProvider>
  );
}

/** A link or a payment led here without naming a coupon. */
function NoCoupon() {
  return (
    <ScreenRoot>
      <ScreenTopBar isLight title={t('couponInfo:topBar.title')} />
      <EmptyState picture={ticket} title={t('couponInfo:notFound')} />
    </ScreenRoot>
  );
}

/**
 * Built once, when the module loads. Editions other than Pendrix pass null to LoadState.
 */
const placeholder = byEdition({ default: null, PENDRIX: <CouponLoader /> });

/**
 * Success is tested first and wins if both flags are set. The navigation names no coupon, so it
 * relies on the new parameters being merged into the current ones: if they replaced them, the
 * screen would fall back to NoCoupon.
 */
function showBasketOutcome(store: StoreCouponInfo, isSuccess: boolean | undefined) {
  if (isSuccess) store.isMultiPurchaseSuccess = true;
  else store.refusal = 'basketFailed';
  // Cleared, so that the next basket's outcome is a change again.
  navigate(routes.COUPON_INFO_NEW, { isMultiPurchaseSuccess: false, isMultiPurchaseFailed: false });
}

const Page = observer(function Page({ isMultiPurchaseSuccess, isMultiPurchaseFailed }: BasketOutcome) {
  const store = useCouponInfoStore();
  const { changes } = store.rootStore;
  // `catchUp` is handed over without its store, here and on the next line, so it has to work when
  // called on its own.
  useOnReturn(store.catchUp);
  useWhenOutdated(store.catchUp);
  // A heart whose answer was lost may have been taken.
  useOnChange(() => changes.isOneUnanswered && void store.load.refresh());
  // Clearing the flags runs this effect again, and the condition ends it there, as both are false
  // by then.
  useEffect(() => {
    if (isMultiPurchaseSuccess || isMultiPurchaseFailed) showBasketOutcome(store, isMultiPurchaseSuccess);
  }, [store, isMultiPurchaseSuccess, isMultiPurchaseFailed]);

  return (
    <ScreenRoot testID="couponInfoScreen">
      <ScreenTopBar isLight isWithCoins title={t('couponInfo:topBar.title')} />
      <LoadState load={store.load} placeholder={placeholder}>
        {(coupon) => (
          <>
            <CouponDetails coupon={coupon} />
            <PurchaseRow coupon={coupon} />
            <CouponModals coupon={coupon} />
          </>
        )}
      </LoadState>
    </ScreenRoot>
  );
});

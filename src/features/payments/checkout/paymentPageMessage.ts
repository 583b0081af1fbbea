import { t } from '@/core/i18n/t';
import { peformOnAppResumeOrStartedChecks } from '@/core/lifecycle/deviceReport';
import { isOnOurServer } from '@/core/server/baseUrl';
import { settleAnswer } from '@/core/server/settleAnswer';
import { showToast } from '@/core/toast/showToast';
import { navigate, pop } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { settings } from '@/platform/settings';
import { originOf } from '@/platform/webView/isolation';
import type { WebViewMessage } from '@/platform/webView/types';
import type { RootStore } from '@/shell/RootStore';
import type { PaymentPageMessage } from '../contract';
import type { CheckoutParams, PaidFor } from '../screens';

/** The card purchase, the health declaration and the group's page. */
const SCREENS_ABOVE_RUNNING_GROUPS = 3;
const SUCCESS_VALUES: unknown[] = [1, '1', true];

/** The outcome that a message tells; nothing when it is no JSON object, or comes from a site the page led away to. */
export function readPaymentPageMessage({ text, origin }: WebViewMessage, address: string | undefined) {
  const isTrusted = isOnOurServer(origin) || [address, settings.PAYMENT_HOST_URL].map(originOf).includes(origin);
  if (!isTrusted) return undefined;
  try {
    const message: PaymentPageMessage | null = settleAnswer(JSON.parse(text));
    return message && typeof message === 'object' && !Array.isArray(message) ? message : undefined;
  } catch {
    return undefined;
  }
}

/** The first coupon of a basket stands for all of it: they are paid together. */
export const couponOf = ({ couponTypeId, couponTypesBasket }: PaidFor) =>
  couponTypeId ?? couponTypesBasket?.[0]?.couponTypeId;

/** Leaves the checkout, or the screen beneath once that is closed, for the screen that the outcome belongs on. */
export function finishCheckout(
  rootStore: RootStore,
  message: PaymentPageMessage,
  params: CheckoutParams,
  isPageOpen = true,
) {
  // The page paid without a call of the app's, so no answer on its way knows the new balance.
  rootStore.changes.note();
  // What was being paid for tells as much as the message, which may say only that it was paid.
  const isPaid = SUCCESS_VALUES.includes(message.isSuccess);
  if (message.isPurchaseTrainingGroupsSuccess || (isPaid && params.groupId !== undefined)) {
    void rootStore.screens.storeRunningGroups?.getScreenData(null, true);
    return pop(SCREENS_ABOVE_RUNNING_GROUPS + Number(isPageOpen));
  }
  peformOnAppResumeOrStartedChecks(rootStore);
  if (!isPaid) {
    showToast(t('EzcountCheckout.failed'), 'error', true);
    return navigateToHomeNew();
  }

  // A page that was left before this one is looked for no more.
  const { couponTypeId, couponTypesBasket } = params;
  for (const coupon of couponTypesBasket ?? [{ couponTypeId }])
    rootStore.screens.storeMyCoupons.couponPurchases.noteAnswered(coupon.couponTypeId);
  const isMultiPurchaseSuccess = message.isMultiPurchaseSuccess ?? couponTypesBasket !== undefined;
  navigate(routes.COUPON_INFO_NEW, { isMultiPurchaseSuccess });
  params.onEzcountSuccess?.(message.resFromPurchase?.extra ?? undefined);
}

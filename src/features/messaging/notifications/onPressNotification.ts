import { getMailLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { getMailSender, getSupportMailBody } from '@/core/links/supportMail';
import { performanceMetricTypes } from '@/core/metrics/contract';
import { createPerformanceMetricObject } from '@/core/metrics/performanceMetrics';
import { getCurrentRoute, isHomeMounted, navigateToServerRoute, push } from '@/navigation/actions';
import { type Route, routes } from '@/navigation/routes';
import { isIos } from '@/platform/device';
import type { RootStore } from '@/shell/RootStore';
import type { NotificationDetails } from './contract';
import { getActivityType, getRouteAndParamsFromNotificationDetails } from './notificationRoutes';

/** What lies over another page of these may be a form that was filled in, or a payment. */
const LEADS_TO_PURCHASE: Route[] = [routes.COUPON_INFO_NEW, routes.AUCTION_INFO, routes.AUCTION_INFO_NEW];

function getMailToUrlForNotification({ mailInfo }: NotificationDetails): string | undefined {
  if (!mailInfo) return undefined;
  const link = getMailLink({
    to: mailInfo.mailTo ?? '',
    cc: mailInfo.cc ?? '',
    bcc: mailInfo.bcc ?? '',
    subject: mailInfo.subject ?? '',
    body: getSupportMailBody({ ...getMailSender(), body: mailInfo.body }),
  });
  // Android's mail apps read the text as HTML.
  return isIos() ? link : link.replaceAll('%0A', '<br>');
}

/** The two kinds that act outside the app. */
function handleInternalSpecialCases({ userInfoStore }: RootStore, activityType: string, details: NotificationDetails) {
  if (activityType === 'SEND_MAIL') void openLink(getMailToUrlForNotification(details));
  if (activityType !== 'OPEN_URL') return;
  if (details.businessId)
    userInfoStore.addPerformanceMetric(
      createPerformanceMetricObject(performanceMetricTypes.REDIRECT, details.businessId),
    );
  void openLink(details.url);
}

/** Opens what a notification is about. `isInternalPress` is for a tap in the feed. */
export function onPressNotification(details: NotificationDetails, rootStore: RootStore, isInternalPress = false): void {
  const activityType = getActivityType(details);
  const { route, routeParams } = getRouteAndParamsFromNotificationDetails(activityType, details, isInternalPress);
  if (isInternalPress) handleInternalSpecialCases(rootStore, activityType, details);
  // The feed may have been loaded before the push came.
  else void rootStore.screens.storeNotificationsFeed?.load.refresh();
  if (!route || !isHomeMounted()) return;
  if (LEADS_TO_PURCHASE.includes(route) && getCurrentRoute() !== route) push(route, routeParams);
  else navigateToServerRoute(route, routeParams);
}

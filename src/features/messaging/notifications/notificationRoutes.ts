import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { getWebAddress } from '@/core/links/openLink';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { getRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { toItemFlags } from '@/features/content/contentKinds';
import type { ParamsOf } from '@/navigation/params';
import { type Route, routes } from '@/navigation/routes';
import { type ActivityType, notificationActivityTypes, type NotificationDetails } from './contract';

interface RouteResult {
  route?: Route;
  routeParams?: object;
}

type Resolver = (details: NotificationDetails, isInternalPress: boolean) => RouteResult;

const NOWHERE: RouteResult = {};

const to = <R extends Route>(route: R, routeParams?: ParamsOf<R>): RouteResult => ({ route, routeParams });

const auctionRoute = () =>
  byEdition<typeof routes.AUCTION_INFO | typeof routes.AUCTION_INFO_NEW>({
    default: routes.AUCTION_INFO_NEW,
    HALVREN: routes.AUCTION_INFO,
    MEROVA: routes.AUCTION_INFO,
    TUSLAN: routes.AUCTION_INFO,
  });

const groupRoute = () =>
  byEdition<typeof routes.GROUPS | typeof routes.GROUP_LEADER_BOARD_MEROVA>({
    default: routes.GROUPS,
    MEROVA: routes.GROUP_LEADER_BOARD_MEROVA,
  });

// A screen that is already open keeps the parameters that are left out, so each target names those it must lose.
const resolvers: Record<ActivityType, Resolver> = {
  // A tap in the feed opens the link outside the app.
  OPEN_URL({ url }, isInternalPress) {
    const webViewLink = isInternalPress ? undefined : getWebAddress(url);
    return webViewLink ? to(routes.WEB_VIEW_SCREEN, { webViewLink, title: undefined }) : NOWHERE;
  },
  // Only a tap in the feed starts the mail, so a push leads there.
  SEND_MAIL: (_details, isInternalPress) => (isInternalPress ? NOWHERE : to(routes.ACTIVITIES)),
  COMPETITION: ({ competitionId }) =>
    competitionId
      ? to(routes.COMPETITIONS, { competitionId, isFromNotification: true, podiumImage: undefined })
      : NOWHERE,
  COMPETITION_DESCRIPTION: ({ competitionId }) =>
    competitionId ? to(routes.COMPETITION_DESCRIPTION, { competitionId, isFromNotification: true }) : NOWHERE,
  COUPON: ({ couponTypeId }) =>
    couponTypeId
      ? to(routes.COUPON_INFO_NEW, {
          couponTypeId,
          origin: performanceDataForBusinessOrigins.ACTIVITIES,
          challengeId: undefined,
          couponTypesCollectionId: undefined,
          screenType: undefined,
          isFromPostRaceCouponPopup: undefined,
        })
      : NOWHERE,
  AUCTION: ({ auctionId }) => (auctionId ? to(auctionRoute(), { auctionId }) : NOWHERE),
  GROUP: ({ groupId }) => (groupId ? to(groupRoute(), { groupId }) : NOWHERE),
  ARTICLE: ({ articleId }) => (articleId ? to(routes.ARTICLE, { articleId, ...toItemFlags({}) }) : NOWHERE),
  PUBLIC_EVENT: ({ publicEventId }) => (publicEventId ? to(routes.PUBLIC_EVENT_INFO, { publicEventId }) : NOWHERE),
  PUBLIC_EVENTS: () => to(getIsCorvenaOrg() ? routes.PUBLIC_EVENTS_CORVENA : routes.PUBLIC_EVENTS),
  CHALLENGE: ({ challengeId, challengeTypeId }) =>
    challengeId ? to(routes.CHALLENGE_MEROVA, { challengeId, challengeTypeId }) : NOWHERE,
  // Halvren's races start from the home's banner, which knows the member's next step.
  RACE() {
    if (getAppType() !== appTypes.HALVREN) return to(routes.ORGANIZATION_RACE);
    return to(getRootStore().duringRaceStore.isUnderWay ? routes.DURING_RACE : routes.HOME);
  },
};

/** The name of a notification's type, or the empty text. */
export function getActivityType({ type, activityName, activityType }: NotificationDetails): string {
  if (type) return type;
  if (activityName) return activityName.replace('ACTIVITY_TYPE_', '');
  return Object.entries(notificationActivityTypes).find(([, number]) => number === Number(activityType))?.[0] ?? '';
}

/** The screen that a notification is about. An unknown type, or a record without its id, has no `route`. */
export function getRouteAndParamsFromNotificationDetails(
  activityType: string,
  details: NotificationDetails,
  isInternalPress = false,
): RouteResult {
  const resolve = Object.entries(resolvers).find(([name]) => name === activityType)?.[1];
  return resolve?.(details, isInternalPress) ?? NOWHERE;
}

import type { PropsWithChildren } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getAppType } from '@/core/appTypes';
import { getWebAddress, openWebLink } from '@/core/links/openLink';
import { performanceDataForBusinessOrigins, performanceMetricTypes } from '@/core/metrics/contract';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { type StoreAuctionInfo, useStoreAuctionInfo } from './StoreAuctionInfo';

/** The places that report under a name of their own. The others report as the auction page. */
type Origin = 'AUCTION_INFO_LOGO' | 'AUCTION_INFO_TOP_IMAGE' | 'AUCTION_INFO_BUTTON' | 'AUCTION_INFO_WEBSITE_CONTACT';

/** Opens the business's site outside the app, and counts the visit. */
export function redirect({ auction, auctionId, rootStore }: StoreAuctionInfo, link?: string | null, origin?: Origin) {
  if (!auction) return;
  const { affilifateLink, siteUrl, businessId } = auction;
  const user = rootStore.userInfoStore;
  void openWebLink(link, () => {
    sendAnalyticsEvent(analyticsEvents.AUCTION_INFO_REDIRECT, { affilifateLink, siteUrl, auctionId });
    user.addPerformanceMetric({
      ...(origin && { appType: getAppType(), segmentId: user.segmentId, userId: user.userId, auctionId }),
      businessId,
      metricType: performanceMetricTypes.REDIRECT,
      createdAtClient: Date.now(),
      extra: { origin: origin ?? performanceDataForBusinessOrigins.AUCTION_INFO, redirectTo: 'SITE' },
    });
  });
}

interface Props extends PropsWithChildren {
  link: string | null | undefined;
  origin?: Origin;
  /** For content without words. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Makes its content lead to the auction's affiliate link. Without a web address there is nothing to press. */
export function AffiliateLink({ link, origin, label, ...box }: Props) {
  const store = useStoreAuctionInfo();
  if (!getWebAddress(link)) return <View {...box} />;
  return (
    <PlatformTouchable {...box} isFinal role="link" aria-label={label} onPress={() => redirect(store, link, origin)} />
  );
}

import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { isWebLink, openWebLink } from '@/core/links/openLink';
import { performanceDataForBusinessOrigins, performanceMetricTypes } from '@/core/metrics/contract';
import { getRootStore } from '@/core/rootStore';
import { ButtonFlat } from '../buttons/ButtonFlat';
import { ImageWithCache, type ImageWithCacheProps } from './ImageWithCache';

interface AuctionLink {
  affilifateLink?: string | null;
  siteUrl?: string | null;
  auctionId: number;
  businessId: number;
}

function redirect({ affilifateLink, siteUrl, auctionId, businessId }: AuctionLink) {
  sendAnalyticsEvent(analyticsEvents.AUCTION_INFO_REDIRECT, { affilifateLink, siteUrl, auctionId });
  getRootStore().userInfoStore.addPerformanceMetric({
    businessId,
    metricType: performanceMetricTypes.REDIRECT,
    createdAtClient: Date.now(),
    extra: { origin: performanceDataForBusinessOrigins.AUCTION_INFO, redirectTo: 'SITE' },
  });
  return openWebLink(affilifateLink);
}

/** The top picture of an auction. When the auction has a web link, a press reports the redirect and opens it. */
export function AuctionPicture({ auction, ...pictureProps }: ImageWithCacheProps & { auction: AuctionLink }) {
  const picture = <ImageWithCache {...pictureProps} />;
  if (!pictureProps.uri || !isWebLink(auction.affilifateLink)) return picture;
  return (
    <ButtonFlat role="link" aria-label={t('controls:businessSite')} onPress={() => redirect(auction)}>
      {picture}
    </ButtonFlat>
  );
}

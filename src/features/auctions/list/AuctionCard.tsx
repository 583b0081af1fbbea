/*
 * Draws one auction as a pressable row and reports on it: a press as an analytics event, coming
 * into sight as an impression for its business. The auction's state is worked out once per render
 * and decides the look. An ended row is grey, has no type badge and may name a winner, while
 * coming and running rows share the badge and the red time.
 */
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins, performanceMetricTypes } from '@/core/metrics/contract';
import { createPerformanceMetricObject } from '@/core/metrics/performanceMetrics';
import { useRootStore } from '@/core/rootStore';
import { ALRET_RED, GRAY10, GRAY6, YELLOW_SUN } from '@/editions/colors';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { EachTimeSeen } from '@/ui/lists/EachTimeSeen';
import { ruledRow } from '@/ui/lists/ruledRow';
import { Caption, Strong } from '@/ui/text/typography';
import { getAuctionState } from '../auctionState';
import type { Auction } from '../contract';
import { AuctionTimeLeft } from '../timers/AuctionTimeLeft';
import { TrophyRow } from './TrophyRow';

/** An auction as a row, which opens the older page. */
export function AuctionCard({ auction }: { auction: Auction }) {
  const { userInfoStore } = useRootStore();
  const { auctionId, businessId, couponTypeId } = auction;
  // Worked out while drawing, so the row turns grey only when it is drawn again after the end.
  const isEnded = getAuctionState(auction) === 'ended';

  function onPress() {
    navigate(routes.AUCTION_INFO, { auctionId });
    sendAnalyticsEvent(analyticsEvents.FIND_COUPONS_GO_TO_AUCTION, { auctionId });
  }

  function onViewportEnter() {
    // The impression is counted for a business, so an auction without one records nothing. The
    // loose comparison catches both null and undefined, while an id of 0 would pass.
    if (businessId == null) return;
    const extra = { origin: performanceDataForBusinessOrigins.AUCTION_LIST };
    // couponTypeId may be null or undefined and is handed on as it is. The origin is the one that
    // the list of picture cards gives for its impressions.
    const metric = createPerformanceMetricObject(performanceMetricTypes.IMPRESSION, businessId, couponTypeId, extra);
    // Forced, or rows that come into sight together would replace each other.
    userInfoStore.addPerformanceMetric(metric, true);
  }

  // The !! before the name keeps an empty one from reaching the View as a bare string, which React
  // Native allows only inside a Text.
  return (
    <EachTimeSeen onSeen={onViewportEnter}>
      <ButtonFlat testID={`auctionRow-${auctionId}`} onPress={onPress} style={[styles.row, isEnded && styles.ended]}>
        <ImageWithCache uri={auction.businessLogo} isPlaceKept style={styles.logo} />
        <View style={styles.inner}>
          <Strong numberOfLines={2}>{auction.auctionName}</Strong>
          {!isEnded && <AuctionTypeTitle isSprint={Boolean(auction.coinsEffectiveFrom)} />}
          {isEnded && !!auction.userName && (
            <TrophyRow text={t('auctions:auctionCard.underText', { name: auction.userName })} />
          )}
          <AuctionTimeLeft auction={auction} textColor={isEnded ? GRAY10 : ALRET_RED} />
        </View>
      </ButtonFlat>
    </EachTimeSeen>
  );
}

/**
 * The caller derives isSprint from coinsEffectiveFrom: a date gives the sprint title, null or
 * undefined the other one.
 */
function AuctionTypeTitle({ isSprint }: { isSprint: boolean }) {
  return (
    <View style={styles.badge}>
      <Caption color={YELLOW_SUN} fontSize={12}>
        {t(isSprint ? 'couponTypes:auctionType.sprint' : 'couponTypes:auctionType.longTimeWalkers')}
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...ruledRow, gap: 15, paddingHorizontal: 16, paddingVertical: 12 },
  ended: { backgroundColor: GRAY6 },
  logo: { width: 65, height: 65, borderRadius: 8 },
  inner: { flex: 1, alignItems: 'flex-start', gap: 3 },
  badge: {
    marginVertical: 3,
    paddingHorizontal: 6,
    borderWidth: 2,
    borderRadius: 5,
    borderColor: YELLOW_SUN,
    transform: [{ rotate: '-5deg' }],
  },
});

/*
 * Draws one featured coupon as a card that opens the coupon's page when pressed. The parent says
 * whether the card is the current one, and sight of it is tracked only then. Seeing it stores a
 * performance metric on the user, while a press navigates and sends an analytics event. The corner
 * switches by itself from a countdown to a ribbon when the time runs out.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getAppType } from '@/core/appTypes';
import { performanceDataForBusinessOrigins, performanceMetricTypes } from '@/core/metrics/contract';
import { createPerformanceMetricObject } from '@/core/metrics/performanceMetrics';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { getCustomizeComponents } from '@/features/coupons/cards/cardLook';
import { CoinsRow } from '@/features/coupons/cards/CoinsRow';
import { TextPatch } from '@/features/coupons/cards/TextPatch';
import { type CouponType, getCouponPhoto } from '@/features/coupons/catalogue/couponType';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { OnceSeen } from '@/ui/lists/OnceSeen';
import { createText } from '@/ui/text/createText';
import { BusinessLogo } from '@/ui/timers/BusinessLogo';
import { COUPON_ITEM_HEIGHT, IMAGE_HEIGHT_RATIO_IN_CARD, LOGO_SIZE } from '@/ui/timers/couponLayout';
import { Timer } from '@/ui/timers/Timer';
import { getTimeDifference } from '@/ui/timers/timing';

/**
 * Goes with both the impression and the route to the coupon's page, so the two are put down to the
 * same place.
 */
const origin = performanceDataForBusinessOrigins.COUPONS_AUTO_CHANGE;

const CouponTitle = createText({ fontFamily: theme.fonts.semi, fontSize: 18, isUnscaled: true, color: theme.text });

/** The countdown of an offer that is about to end, and otherwise its ribbon. */
function Corner({ displayAttributesCouponType: attributes }: CouponType) {
  const timerEndAt = attributes?.timer?.endAt;
  // The end time is read once, on mount. After that only the timer's callback changes the state: a
  // call with 1 keeps the countdown, and a call with 0 swaps in the ribbon. The swap unmounts the
  // timer, so nothing calls back after it and the ribbon stays.
  const [isTimerVisible, setIsTimerVisible] = useState(() => getTimeDifference({ timerEndAt }) > 0);
  return isTimerVisible ? (
    <Timer isCouponsAutoChange timerEndAt={timerEndAt} callback={(seconds) => setIsTimerVisible(seconds > 0)} />
  ) : (
    <TextPatch isCouponsAutoChange textPatch={attributes?.textPatch} />
  );
}

/** One card of the featured coupons. It counts one impression, when it has come into sight. */
export const CouponItem = observer(function CouponItem({ item, isCurrent }: { item: CouponType; isCurrent: boolean }) {
  const user = useRootStore().userInfoStore;
  const { couponTypeId, businessId } = item;

  // Called by `OnceSeen`, which is paused unless this card is the current one, so a neighbour the
  // pager has already drawn does not count.
  function countImpression() {
    const { IMPRESSION } = performanceMetricTypes;
    user.addPerformanceMetric(createPerformanceMetricObject(IMPRESSION, businessId, couponTypeId, { origin }), true);
  }

  // The route takes the performance origin, but the click event names the same place by its own
  // analytics constant. Keep the two apart when changing either.
  function openCoupon() {
    navigate(routes.COUPON_INFO_NEW, { couponTypeId, origin });
    sendAnalyticsEvent(analyticsEvents.EVENT_CLICK_COUPON, {
      segmentId: user.segmentId,
      couponTypeId,
      businessId,
      appType: getAppType(),
      origin: analyticsEvents.HOME_AUTO_CHANGE_COUPON,
    });
  }

  // The photo and the logo fall back with `||` and not `??`, so an empty string also moves on to
  // the second source.
  return (
    <OnceSeen isPaused={!isCurrent} onSeen={countImpression} style={styles.slide}>
      <PlatformTouchable testID={`couponItem-${couponTypeId}`} style={styles.card} onPress={openCoupon}>
        <View style={styles.photo}>
          <ImageWithCache uri={item.couponImage || getCouponPhoto(item)} style={StyleSheet.absoluteFill} />
          <CoinsRow coins={item.coins} priceInCurrency={item.priceInCurrency} />
        </View>
        <View style={styles.title}>
          <CouponTitle numberOfLines={2}>{item.couponTitle}</CouponTitle>
        </View>
        <Corner {...item} />
        <BusinessLogo
          logoUrl={item.businessLogo || item.bussinessImage}
          borderColor={getCustomizeComponents(user.segmentId).businessLogoBorderStyle}
        />
      </PlatformTouchable>
    </OnceSeen>
  );
});

/**
 * The slide's top padding follows the logo: half its size plus 8, so a logo of 60 would give 38.
 * The photo hides its overflow because the image fills it edge to edge and would otherwise cover
 * the rounded top corners.
 */
const styles = StyleSheet.create({
  slide: { paddingTop: LOGO_SIZE / 2 + 8, paddingBottom: 10, paddingHorizontal: 16 },
  card: {
    height: COUPON_ITEM_HEIGHT,
    borderRadius: theme.radius.card,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
  photo: {
    height: COUPON_ITEM_HEIGHT * IMAGE_HEIGHT_RATIO_IN_CARD,
    justifyContent: 'flex-end',
    borderTopStartRadius: theme.radius.card,
    borderTopEndRadius: theme.radius.card,
    overflow: 'hidden',
  },
  title: { flex: 1, justifyContent: 'center', paddingHorizontal: 14 },
});

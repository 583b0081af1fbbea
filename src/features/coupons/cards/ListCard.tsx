import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { useRootStore } from '@/core/rootStore';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { push } from '@/navigation/actions';
import type { CouponTypesScreen } from '@/navigation/couponTypesScreens';
import { routes } from '@/navigation/routes';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import type { AnalyticsOrigin } from '../catalogue/analyticsOrigins';
import type { CategoryId } from '../catalogue/contract';
import { LikeButton } from '../likes/LikeButton';
import { CouponCard, type CouponCardProps } from './CouponCard';
import { couponTypesListSizeParams as sizes } from './couponTypesListSizeParams';

export interface ListCardProps extends CouponCardProps {
  /** One of `performanceDataForBusinessOrigins`; the store unless given. */
  performanceOrigin?: number;
  /** The kind of the coupon-types screen that shows the card, and its collection. */
  type?: CouponTypesScreen;
  couponTypesCollectionId?: number;
  /** Sent by a press, with the card's place (`index`) and `categoryId`. */
  analyticsEventName?: string;
  index?: number;
  categoryId?: CategoryId;
  /** Names the carousel of the coupon page that shows the card. */
  couponsFromCouponInfo?: AnalyticsOrigin;
  isSmallBottomMargin?: boolean;
  /** Without it the card has no heart. */
  onPressLike?: (couponTypeId: number) => unknown;
  testID?: string;
}

export const getOrigin = ({ performanceOrigin }: ListCardProps) =>
  performanceOrigin ?? performanceDataForBusinessOrigins.STORE;

/** A coupon's tile that opens its page. It reports no impression: its list does, or `CouponCardList`. */
export const ListCard = observer(function ListCard(props: ListCardProps) {
  const user = useRootStore().userInfoStore;
  const { item, isCardBig, isHomeCarousel, isSmallBottomMargin, onPressLike, testID = 'couponCard' } = props;
  const { isForSelfService = user.isSelfServiceSegment } = props;
  const bigWidth = isHomeCarousel ? sizes.homeCarouselBigCardWidth : sizes.bigCardWidth;

  function openCoupon() {
    const { couponTypeId, businessId } = item;
    const { type, couponTypesCollectionId, analyticsEventName, index, categoryId, couponsFromCouponInfo } = props;
    const origin = getOrigin(props);
    // Pushed, so that one coupon's page can open another's.
    push(routes.COUPON_INFO_NEW, { couponTypeId, origin, couponTypesCollectionId, screenType: type });

    if (analyticsEventName) sendAnalyticsEvent(analyticsEventName, { couponTypeId, businessId, categoryId, index });
    if (couponsFromCouponInfo) {
      const parameters = {
        userId: user.userId,
        segmentId: user.segmentId,
        couponTypeId,
        origin: couponsFromCouponInfo,
      };
      sendAnalyticsEvent(analyticsEvents.COUPON_INFO_CAROUSEL_FROM_BUSINESS, parameters);
    }
  }

  return (
    <View
      style={{
        width: isCardBig ? bigWidth : sizes.cardWidth,
        marginBottom: isSmallBottomMargin ? sizes.cardMarginBottomSmall : sizes.cardMarginBottom,
      }}
    >
      <ButtonFlat testID={testID} onPress={openCoupon} style={styles.couponButton}>
        <CouponCard {...props} isForSelfService={isForSelfService} />
      </ButtonFlat>
      {onPressLike && (
        <LikeButton isLike={item.isLike} onPress={() => onPressLike(item.couponTypeId)} styleLikeButton={styles.like} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  // Below the ribbon or the countdown.
  like: { top: 26, start: 10 },
  couponButton: {
    borderRadius: sizes.borderRadius,
    backgroundColor: theme.surface,
    boxShadow: `0 2px 10px ${withOpacity(theme.text, 0.14)}`,
  },
});

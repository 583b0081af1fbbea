/*
 * Lists the store's coupons under a heading and opens the pressed one's information screen. Each
 * coupon goes to RewardItem or CouponItem by whether it has a challenge id, and both are given the
 * same props. The order is the store's own, since nothing is sorted here.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { FlatListWithImpressions } from '@/ui/lists/FlatListWithImpressions';
import { TitleMedMerova } from '@/ui/text/texts';
import { CouponItem } from './CouponItem';
import { RewardItem } from './RewardItem';

/**
 * Sent both with the impressions and with the navigation, so that a coupon seen here and one
 * opened from here name the same origin.
 */
const origin = performanceDataForBusinessOrigins.SEGMENT_CAROUSEL;

/** The rewards of won challenges, then the edition's coupons. It scrolls with the page. */
export const CouponsCarousel = observer(function CouponsCarousel() {
  const { coupons } = useHomeMerovaStore();
  // Leaves out the heading too, which the list would otherwise show above nothing.
  if (coupons.length === 0) return null;

  // The page does the scrolling, so the list's own is off. Each coupon is copied with its
  // position, counted from 1 for the impressions, while the test ids below count from 0. The key
  // joins both ids, so one coupon type can stand in the list as a reward and as an ordinary coupon
  // without a clash.
  return (
    <FlatListWithImpressions
      scrollEnabled={false}
      data={coupons.map((coupon, index) => ({ ...coupon, itemIndexInArray: index + 1 }))}
      keyExtractor={({ couponTypeId, challengeId }) => `${couponTypeId}-${challengeId}`}
      getExtraForImpressions={({ itemIndexInArray, categoryId, carouselIndex }) => ({
        itemIndexInArray,
        categoryId,
        carouselIndex,
        origin,
      })}
      renderItem={({ item, index }) => {
        const { couponTypeId, challengeId } = item;
        // An ordinary coupon has no challenge id. Both components take ItemProps, so a prop added
        // below has to suit either.
        const Item = challengeId ? RewardItem : CouponItem;
        return (
          <Item
            item={item}
            testID={`merovaPurchaseItem${index}`}
            testIDCoins={`couponItemCost${index}`}
            onPress={() => navigate(routes.COUPON_INFO_NEW, { couponTypeId, challengeId, origin })}
          />
        );
      }}
      ListHeaderComponent={
        <TitleMedMerova role="heading" textAlign="start">
          {t('HomeMerova:coupons.title')}
        </TitleMedMerova>
      }
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
});

// The list clips, so it reaches over the page's margins to leave room for the cards' shadows.
const styles = StyleSheet.create({
  list: { flexGrow: 0, marginHorizontal: -16, marginBottom: -12 },
  content: { gap: 14, paddingHorizontal: 16, paddingBottom: 12 },
});

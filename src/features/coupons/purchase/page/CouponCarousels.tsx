/*
 * Draws one horizontal list of coupon cards for each entry of a fixed table, so a carousel is
 * added or changed in the table and not in the markup. An entry ties a field of the loaded coupon
 * to its heading, its picture and the two origins that its cards are given. The component keeps no
 * state: the coupon comes from the page, the segment from the root store and the heading's style
 * from the purchase look.
 */
import convenienceStore from 'fluentui-emoji/icons/flat/convenience-store.svg';
import sparkles from 'fluentui-emoji/icons/flat/sparkles.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { CommonImage } from '@/ui/images/CommonImage';
import { List } from '@/ui/lists/List';
import { TitleReg } from '@/ui/text/texts';
import { CouponCardList } from '../../cards/CouponCardList';
import { couponTypesListSizeParams as sizes } from '../../cards/couponTypesListSizeParams';
import { analyticsOrigins } from '../../catalogue/analyticsOrigins';
import type { CouponInfo } from '../contract';
import { usePurchaseLook } from '../look/purchaseLook';
import { PADDING } from './layout';

/**
 * The literal types kept by `as const` let `coupon[field]` and `t(title)` be checked against real
 * field names and text keys. The order here is the order on the page, and `field` also serves as
 * React key and test ID.
 */
const carousels = [
  {
    field: 'couponsFromSameBusiness',
    title: 'couponInfo:carousel.sameBusiness',
    image: convenienceStore,
    origin: analyticsOrigins.CAROUSEL_SAME_BUSINESS,
    performanceOrigin: performanceDataForBusinessOrigins.CAROUSEL_FROM_BUSINESS,
  },
  {
    field: 'similarCoupons',
    title: 'couponInfo:carousel.similar',
    image: sparkles,
    origin: analyticsOrigins.CAROUSEL_SIMILAR_ITEMS,
    performanceOrigin: performanceDataForBusinessOrigins.CAROUSEL_SIMILAR,
  },
] as const;

/** More coupons of the same business, and similar ones of others. */
export const CouponCarousels = observer(function CouponCarousels({ coupon }: { coupon: CouponInfo }) {
  const { segmentId } = useRootStore().userInfoStore;
  const { headerStyle } = usePurchaseLook();
  // A field that is missing and one that holds an empty list are both dropped here, so no heading
  // is left standing over nothing. With neither list filled the result is an empty array, which
  // draws nothing.
  return carousels
    .filter(({ field }) => coupon[field]?.length)
    .map(({ field, title, image, origin, performanceOrigin }) => (
      <View key={field} testID={field}>
        <View style={styles.header}>
          {segmentId !== TUSLAN_APP_SEGMENT_ID && <CommonImage source={image} width={24} height={24} />}
          <TitleReg canShrink role="heading" style={headerStyle}>
            {t(title)}
          </TitleReg>
        </View>
        <List
          horizontal
          data={coupon[field]}
          keyExtractor={({ couponTypeId }) => String(couponTypeId)}
          contentContainerStyle={styles.cards}
          renderItem={({ item }) => (
            <CouponCardList
              isSmallBottomMargin
              item={item}
              couponsFromCouponInfo={origin}
              performanceOrigin={performanceOrigin}
            />
          )}
        />
      </View>
    ));
});

/**
 * The cards' top space follows the logo size but never falls below 24: a logo of 60 gives 30, and
 * one of 40 would give 20 and so gets 24.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: PADDING, paddingTop: 12 },
  // The space above is for the ribbons, countdowns and logos that stand out of the cards.
  cards: { gap: 14, paddingHorizontal: PADDING, paddingTop: Math.max(24, sizes.logoSize / 2) },
});

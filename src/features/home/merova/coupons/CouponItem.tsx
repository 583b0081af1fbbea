/*
 * Lays out one coupon as a pressable card, with its photo at the start and beside it the business,
 * the title, the price and the place. CouponsCarousel shows it directly for ordinary coupons, and
 * RewardItem sets it inside a gold frame, which is why both take the same props. It holds no state
 * and leaves the press to its caller.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { getCouponPlace } from '@/features/coupons/cards/locationLine';
import { getCouponPhoto } from '@/features/coupons/catalogue/couponType';
import { LocationLine } from '@/features/coupons/myCoupons/LocationLine';
import { Price } from '@/features/coupons/purchase/look/Price';
import type { MerovaCoupon } from '@/features/health/challenge/records';
import { Card } from '@/ui/cards/Card';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { TextSmallMerova, TitleMedMerova } from '@/ui/text/texts';

export interface ItemProps {
  item: MerovaCoupon;
  /**
   * Optional because RewardItem puts this id on its own frame and passes the card only the other
   * props, so that the id appears once per item.
   */
  testID?: string;
  /**
   * Goes on a view around the price, apart from the id of the whole card.
   */
  testIDCoins: string;
  onPress: () => void;
}

/** A coupon of the home's list. */
export function CouponItem({ item, testID, testIDCoins, onPress }: ItemProps) {
  const { couponTitle, businessName, coins, priceInCurrency } = item;
  return (
    <Card testID={testID} onPress={onPress} style={styles.card}>
      <View style={styles.photo}>
        <ImageWithCache uri={getCouponPhoto(item)} style={StyleSheet.absoluteFill} />
      </View>
      <View style={styles.details}>
        <TextSmallMerova numberOfLines={1} color={theme.accentText}>
          {businessName}
        </TextSmallMerova>
        <TitleMedMerova numberOfLines={2} fontSize={14} textAlign="start">
          {couponTitle}
        </TitleMedMerova>
        <View style={styles.footer}>
          <View testID={testIDCoins}>
            <Price coins={coins} priceInCurrency={priceInCurrency} fontSize={15} />
          </View>
          <LocationLine location={getCouponPlace(item)} />
        </View>
      </View>
    </Card>
  );
}

/**
 * The image is laid absolutely over the photo's box and adds no height, so the box needs its
 * minHeight and otherwise stretches with the row. Its overflow cuts the image to the round
 * corners. The footer's auto margin pushes it to the bottom when the photo is taller than the
 * texts, and wrapping moves the place under the price when they don't fit side by side.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 10, borderWidth: 1, borderColor: theme.border },
  photo: { width: '43%', minHeight: 92, borderRadius: 13, overflow: 'hidden', backgroundColor: theme.tint },
  details: { flex: 1, gap: 2 },
  footer: {
    marginTop: 'auto',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
});

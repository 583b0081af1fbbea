import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { LIGHT_GRAY_11 } from '@/editions/colors';
import { FONT_SEMI } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { runsOut } from '@/features/coupons/purchase/bought/runsOut';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/Icon';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { TextRegular } from '@/ui/text/texts';
import { formatExpiry } from '../../activeCoupons/formatExpiry';
import { SeenCoupon } from '../../activeCoupons/SeenCoupon';
import { BoldText, cardSizes } from '../../carousels/cards/cardStyle';
import { type CarouselCard, CouponsCarousel } from '../../carousels/CouponsCarousel';
import type { HomeActiveCoupon } from '../../contract';

interface Actions {
  onPressReveal: (coupon: HomeActiveCoupon) => void;
  onPressDeleteCoupon: (coupon: HomeActiveCoupon) => void;
}

function MiniCardCorvenaOrg({
  item,
  testID,
  onPressReveal,
  onPressDeleteCoupon,
}: CarouselCard<HomeActiveCoupon> & Actions) {
  const endAt = runsOut(item) ? (item.endAt ?? item.endAtISOstring) : undefined;
  return (
    <SeenCoupon coupon={item} style={styles.holder}>
      <Card testID={testID} style={styles.card} onPress={() => onPressReveal(item)}>
        <View style={styles.top}>
          <ImageWithCache uri={item.bussinessImage || item.businessLogo} style={styles.logo} />
          <BoldText numberOfLines={2} lineHeight={22} style={styles.title}>
            {item.couponTitle}
          </BoldText>
        </View>
        {!!endAt && (
          <View style={styles.expiry}>
            <TextRegular color={theme.danger}>
              {t('corvenaOrgHome:couponsUnusedCarouselExpiryText')} {formatExpiry(endAt)}
            </TextRegular>
          </View>
        )}
      </Card>
      <PlatformTouchable
        testID={`${testID}-delete`}
        accessibilityLabel={t('home:unusedCoupon.remove')}
        style={styles.close}
        onPress={() => onPressDeleteCoupon(item)}
      >
        <Icon name="close" size={16} color={theme.textMuted} />
      </PlatformTouchable>
    </SeenCoupon>
  );
}

/** Corvena's row of the coupons that the user has not used yet. */
export function UnusedCouponsCarousel({ coupons, ...actions }: { coupons: HomeActiveCoupon[] } & Actions) {
  return (
    <CouponsCarousel
      items={coupons}
      categoryId="unused"
      renderCard={(card) => <MiniCardCorvenaOrg {...card} {...actions} />}
    />
  );
}

const styles = StyleSheet.create({
  holder: { width: cardSizes.regular.width, marginTop: 8, marginBottom: 16 },
  card: { height: 112, padding: 0 },
  top: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingStart: 14, paddingEnd: 36 },
  logo: { width: 50, height: 50, borderRadius: 25 },
  title: { flex: 1, fontFamily: FONT_SEMI },
  expiry: {
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomStartRadius: theme.radius.card,
    borderBottomEndRadius: theme.radius.card,
    backgroundColor: LIGHT_GRAY_11,
  },
  close: { position: 'absolute', top: 0, end: 0, padding: 12 },
});

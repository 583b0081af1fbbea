/*
 * Draws one bought coupon as a pressable row: the business's logo, the title above the business
 * name, and at the end the expiry if there is one to show. It holds no state and leaves the press
 * to its parent. The whole row is a single target, since the handler sits on the card and not on
 * its parts.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { runsOut } from '@/features/coupons/purchase/bought/runsOut';
import { Card } from '@/ui/cards/Card';
import { CommonImage } from '@/ui/images/CommonImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { TextRegular, TitleReg } from '@/ui/text/texts';
import type { HomeActiveCoupon } from '../contract';
import { formatExpiry } from './formatExpiry';

/**
 * The expiry needs both an end date and a yes from runsOut, so a coupon can have a date and still
 * show none. The double negation matters: React Native cannot render a bare string outside a text
 * element, which an empty date would otherwise become.
 */
export function ActiveCouponCard({ coupon, onPress }: { coupon: HomeActiveCoupon; onPress: () => void }) {
  const { couponTitle, businessName, businessLogo, isFitCredit, endAtISOstring } = coupon;
  return (
    <Card testID="activeCouponCard" style={styles.card} onPress={onPress}>
      <ImageWithCache uri={businessLogo} isPlaceKept style={styles.logo} />
      <View style={styles.body}>
        <TitleReg isWithoutScale numberOfLines={2} color={theme.text}>
          {couponTitle}
        </TitleReg>
        <View style={styles.business}>
          <TextRegular isWithoutScale numberOfLines={1} color={theme.textMuted} style={styles.name}>
            {businessName}
          </TextRegular>
          {isFitCredit && (
            <CommonImage
              source={images.gymPassLogo}
              widthPercentage={20}
              ratio={4.81}
              accessibilityLabel={t('catalogue:fitCredit')}
            />
          )}
        </View>
      </View>
      {!!endAtISOstring && runsOut(coupon) && (
        <View style={styles.expiry}>
          <TextRegular isWithoutScale color={theme.textMuted}>
            {t('home:activeCouponCard.expireUntil')}
          </TextRegular>
          <TitleReg isWithoutScale color={theme.danger}>
            {formatExpiry(endAtISOstring)}
          </TitleReg>
        </View>
      )}
    </Card>
  );
}

/**
 * The body takes the width that the logo and the expiry leave. The name may shrink, so a long one
 * is cut to its line instead of pushing the logo beside it out. A radius of 22 is half of 44 and
 * makes the logo round. The expiry's padding and border are set at its start, so they follow the
 * writing direction.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  logo: { width: 44, height: 44, borderRadius: 22 },
  body: { flex: 1, gap: 2 },
  business: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  name: { flexShrink: 1 },
  expiry: { minWidth: 78, alignItems: 'center', paddingStart: 12, borderStartWidth: 1, borderColor: theme.border },
});

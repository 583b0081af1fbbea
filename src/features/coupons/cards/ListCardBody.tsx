/*
 * Stacks the text side of a coupon's row: business name with an optional badge, coupon title, then
 * price and place. All of it comes from the one `item`, apart from the app type, which can
 * suppress the badge.
 */
import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Badge } from '@/ui/cards/Badge';
import { Icon } from '@/ui/Icon';
import { TextRegular, TitleBig } from '@/ui/text/texts';
import type { CouponType } from '../catalogue/couponType';
import { Price } from '../purchase/look/Price';
import { formatKilometres, getCouponPlace } from './locationLine';

/** The texts of a coupon's row: business, title, price and place. */
export function ListCardBody({ item }: { item: CouponType }) {
  const { businessName, couponTitle, coins, priceInCurrency, distance, isFitCredit } = item;
  // A known distance replaces the place's name, whereas `getLocationLine` joins the two. A
  // distance of 500 metres gives "0.5 km" even if the branch has a location; 0 or a missing
  // distance falls back to the place. If that is empty too, the pin is left out with it.
  const place = distance ? formatKilometres(distance) : getCouponPlace(item);

  return (
    <View style={styles.body}>
      <View style={styles.heading}>
        <TitleBig isWithoutScale numberOfLines={1} color={theme.text} style={styles.shrinking}>
          {businessName}
        </TitleBig>
        {isFitCredit && getAppType() !== appTypes.TUSLAN && <Badge label={t('catalogue:fitCredit')} />}
      </View>
      <TextRegular numberOfLines={1} color={theme.text}>
        {couponTitle}
      </TextRegular>
      <View style={styles.facts}>
        <Price coins={coins} priceInCurrency={priceInCurrency} fontSize={14} />
        {!!place && (
          <View style={[styles.fact, styles.shrinking]}>
            <Icon name="location-sharp" size={14} color={theme.accentText} />
            <TextRegular isWithoutScale numberOfLines={1} color={theme.textMuted} style={styles.shrinking}>
              {place}
            </TextRegular>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * `shrinking` lets a long business name or place be cut to the width left over, so that it does
 * not push the badge or the pin aside. `facts` wraps, so the place can drop below a wide price.
 */
const styles = StyleSheet.create({
  body: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, marginTop: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinking: { flexShrink: 1 },
});

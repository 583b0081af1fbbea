import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { Badge } from '@/ui/cards/Badge';
import { Icon } from '@/ui/Icon';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextRegular, TitleBig, TitleSmall } from '@/ui/text/texts';
import type { CouponType } from '../catalogue/couponType';
import { formatShekels } from '../purchase/shekels';
import { getCouponPlace } from './locationLine';

/** The texts of a coupon's row: business, title, price and place. */
export function ListCardBody({ item }: { item: CouponType }) {
  const { businessName, couponTitle, coins, priceInCurrency, distance, isFitCredit } = item;
  const place = distance
    ? t('catalogue:metres', { distance: formatWithCommas(Math.round(distance)) })
    : getCouponPlace(item);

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
        {coins != null && (
          <View style={styles.fact}>
            <CoinImage size={16} />
            <TitleSmall color={theme.text}>{formatWithCommas(coins)}</TitleSmall>
          </View>
        )}
        {!!priceInCurrency?.ils && (
          <View style={styles.fact}>
            <CommonImage source={images.priceInCurrencyIcon} width={18} height={18} />
            <TitleSmall color={theme.text}>{`₪${formatShekels(priceInCurrency.ils)}`}</TitleSmall>
          </View>
        )}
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

const styles = StyleSheet.create({
  body: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinking: { flexShrink: 1 },
});

import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TEXT_BLACK } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { getCouponPlace } from '@/features/coupons/cards/locationLine';
import { PatchImage } from '@/features/coupons/cards/PatchImage';
import { type CouponType, getCouponPhoto, getIsOnline } from '@/features/coupons/catalogue/couponType';
import { Price } from '@/features/coupons/purchase/look/Price';
import { Badge } from '@/ui/cards/Badge';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/Icon';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { BoldText, cardSizes, RegularText } from './cardStyle';
import { formatDistance } from './formatDistance';

interface Props {
  item: CouponType;
  /** A mini card has only its picture and titles. */
  form: keyof typeof cardSizes;
  testID: string;
  onPress: () => void;
}

/** The wide card of the older carousels. */
export const Item = observer(function Item({ item, form, testID, onPress }: Props) {
  const { isAdmin, localeInfo } = useRootStore().userInfoStore;
  const { width, pictureHeight } = cardSizes[form];
  return (
    <Card testID={testID} style={[styles.card, { width }]} onPress={onPress}>
      <View style={[styles.picture, { height: pictureHeight }]}>
        <ImageWithCache
          uri={item.couponImage || getCouponPhoto(item) || item.bussinessImage}
          style={StyleSheet.absoluteFill}
        />
        <PatchImage attributes={item.displayAttributesCouponType} mode={form === 'mini' ? 'small' : 'medium'} />
        {item.isFitCredit && (
          <View style={styles.badge}>
            <Badge label={t('catalogue:fitCredit')} />
          </View>
        )}
        {isAdmin && <ScoreInfo item={item} />}
      </View>
      <View style={styles.words}>
        <BoldText numberOfLines={1}>{item.businessName}</BoldText>
        <RegularText numberOfLines={1}>{item.couponTitle}</RegularText>
        {form !== 'mini' && (
          <View style={styles.facts}>
            <Price coins={item.coins} priceInCurrency={item.priceInCurrency} fontSize={16} />
            <LocationRow item={item} unit={localeInfo?.lengthUnit} />
          </View>
        )}
      </View>
    </Card>
  );
});

function LocationRow({ item, unit }: { item: CouponType; unit?: string }) {
  const isOnline = getIsOnline(item);
  const line = isOnline
    ? t('findCouponsScreenNew:couponCard.online')
    : [formatDistance(item.distance, unit), getCouponPlace(item)].filter(Boolean).join(' · ');
  if (!line) return null;
  return (
    <View style={[styles.fact, styles.shrinking]}>
      <Icon name={isOnline ? 'globe-outline' : 'location-sharp'} size={15} color={theme.accentText} />
      <RegularText fontSize={14} numberOfLines={1} style={styles.shrinking}>
        {line}
      </RegularText>
    </View>
  );
}

/** Tells an administrator why the coupon ranks where it does. */
function ScoreInfo({ item }: { item: CouponType }) {
  const lines = [`score:${item.score ?? ''}`, getIsOnline(item) ? 'online' : '', `couponTypeId:${item.couponTypeId}`];
  return (
    <View testID="scoreInfo" style={styles.score}>
      <RegularText color={TEXT_BLACK}>{lines.join('\n')}</RegularText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, marginTop: 8, marginBottom: 16 },
  picture: {
    overflow: 'hidden',
    borderTopStartRadius: theme.radius.card,
    borderTopEndRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
  badge: { position: 'absolute', top: 10, end: 10 },
  score: { position: 'absolute', start: 0, bottom: 0, paddingHorizontal: 6, backgroundColor: 'orange' },
  words: { gap: 2, padding: 12 },
  facts: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, marginTop: 6 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  shrinking: { flexShrink: 1 },
});

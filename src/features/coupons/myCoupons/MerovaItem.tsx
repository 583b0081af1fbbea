import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Badge } from '@/ui/cards/Badge';
import { Card } from '@/ui/cards/Card';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Gradient } from '@/ui/layout/Gradient';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextMedMerova, TitleMedMerova } from '@/ui/text/texts';
import { Price } from '../purchase/look/Price';
import type { PurchasedCard } from './formatCouponsForCard';
import { LocationLine } from './LocationLine';

/** A bought coupon as a large card. The reward of a challenge stands on the challenges' own ground. */
export function MerovaItem({
  coupon,
  picture,
  isExpired,
  purchaseDate,
  onPress,
}: PurchasedCard & { onPress: () => void }) {
  const isChallengeReward = Boolean(coupon.challengeDetails?.availableToPurchaseDurationMin);
  return (
    <Card testID={isExpired ? 'expiredCoupon' : 'purchasedCoupon'} onPress={onPress} style={styles.card}>
      <View style={isExpired && styles.faded}>
        <View style={styles.picture}>
          {isChallengeReward ? (
            <DremwellCouponImage couponImage={coupon.couponImage} />
          ) : (
            <ImageWithCache uri={picture} style={StyleSheet.absoluteFill} />
          )}
        </View>
        <View style={styles.texts}>
          <TitleMedMerova numberOfLines={2} textAlign="start">
            {coupon.couponTitle}
          </TitleMedMerova>
          <View style={styles.row}>
            <Price coins={coupon.coins} fontSize={15} />
            {!!purchaseDate && (
              <TextMedMerova canShrink fontSize={13}>
                {t('MyCouponsMerova:purchaseAt', { date: purchaseDate })}
              </TextMedMerova>
            )}
          </View>
          <LocationLine location={coupon.businessLocation} />
        </View>
      </View>
      {isExpired && <Badge tone="danger" label={t('MyCoupons:card.expired')} style={styles.expired} />}
    </Card>
  );
}

function DremwellCouponImage({ couponImage }: { couponImage: string | null | undefined }) {
  return (
    <>
      <ServedPicture
        name="lockedCouponCard"
        standIn={<Gradient colorFrom={theme.text} colorTo={theme.accentText} style={StyleSheet.absoluteFill} />}
      />
      <ImageWithCache uri={couponImage} style={styles.reward} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  faded: { opacity: 0.5 },
  picture: {
    height: 150,
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderTopStartRadius: theme.radius.card,
    borderTopEndRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
  reward: { width: '70%', height: 128, borderTopStartRadius: 20, borderTopEndRadius: 20 },
  texts: { gap: 8, padding: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  expired: { position: 'absolute', top: 12, start: 12 },
});

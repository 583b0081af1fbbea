import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { TextSmall, TitleBig } from '@/ui/text/texts';
import type { PurchasedCard } from './formatCouponsForCard';
import { LocationLine } from './LocationLine';

/** A bought coupon as a ticket, whose stub tells the time it has left. */
export function PurchasedRow({
  coupon,
  picture,
  isExpired,
  daysLeft,
  onPress,
}: PurchasedCard & { onPress: () => void }) {
  return (
    <Card testID={isExpired ? 'expiredCoupon' : 'purchasedCoupon'} onPress={onPress} style={styles.card}>
      <View style={[styles.body, isExpired && styles.faded]}>
        <View style={styles.picture}>
          <ImageWithCache uri={picture} style={StyleSheet.absoluteFill} />
        </View>
        <View style={styles.texts}>
          <TitleBig numberOfLines={2} fontSize={15} color={theme.text}>
            {coupon.couponTitle}
          </TitleBig>
          <TextSmall numberOfLines={1} fontSize={13} color={theme.text}>
            {coupon.businessName}
          </TextSmall>
          <LocationLine location={coupon.businessLocation} />
        </View>
      </View>
      {isExpired && (
        <View style={styles.stub}>
          <StubLabel>{t('MyCoupons:card.expired')}</StubLabel>
        </View>
      )}
      {!isExpired && daysLeft !== undefined && (
        <View style={styles.stub}>
          {daysLeft > 0 ? (
            <>
              <TitleBig fontSize={22} color={theme.danger}>
                {daysLeft}
              </TitleBig>
              <StubLabel>
                {t(daysLeft === 1 ? 'MyCoupons:card.oneDay' : 'MyCoupons:card.days', { count: daysLeft })}
              </StubLabel>
            </>
          ) : (
            <TitleBig isCentered fontSize={14} color={theme.danger}>
              {t('MyCoupons:card.lastDay')}
            </TitleBig>
          )}
        </View>
      )}
    </Card>
  );
}

function StubLabel({ children }: { children: string }) {
  return (
    <TextSmall isCentered color={theme.textMuted}>
      {children}
    </TextSmall>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 10, padding: 10 },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  faded: { opacity: 0.45 },
  picture: { width: 100, height: 70, overflow: 'hidden', borderRadius: 10, backgroundColor: theme.tint },
  texts: { flex: 1, gap: 1 },
  stub: {
    width: 68,
    alignItems: 'center',
    justifyContent: 'center',
    paddingStart: 8,
    borderStartWidth: 1,
    borderColor: theme.border,
  },
});

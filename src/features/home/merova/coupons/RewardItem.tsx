/*
 * Frames a CouponItem in gold, with an unlocked padlock and a heading above it and a purchase
 * button below. The coupon and the button share the caller's onPress, so pressing either leads to
 * the same place.
 */
import unlocked from 'fluentui-emoji/icons/flat/unlocked.svg';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { MEROVA_GOLD_5, YELLOW_SAND } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CommonImage } from '@/ui/images/CommonImage';
import { Gradient } from '@/ui/layout/Gradient';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TitleMedMerova } from '@/ui/text/texts';
import { CouponItem, type ItemProps } from './CouponItem';

const BUTTON_GOLD = '#F3D782';

/** The coupon that a won challenge unlocked, set in gold. */
export function RewardItem({ testID, ...itemProps }: ItemProps) {
  // The testID is taken out of the props and set on the frame, so the inner CouponItem goes
  // without one. The served picture comes first among the children, so that whatever overlaps it
  // is drawn on top.
  return (
    <Gradient colorFrom={YELLOW_SAND} colorTo={theme.surface} testID={testID} style={styles.card}>
      <ServedPicture name="merovaCouponCard" standIn={null} />
      <View style={styles.heading}>
        <CommonImage source={unlocked} width={28} height={28} />
        <TitleMedMerova fontSize={16}>{t('HomeMerova:coupons.reward')}</TitleMedMerova>
      </View>
      <CouponItem {...itemProps} />
      <PendrixButton
        text={t('HomeMerova:DremwellChallengePurchaseCoupon.button')}
        backgroundColor={BUTTON_GOLD}
        testID="purchaseReward"
        onPress={itemProps.onPress}
      />
    </Gradient>
  );
}

/**
 * The hidden overflow keeps the picture from showing past the frame's rounded corners.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, overflow: 'hidden', borderRadius: 26, borderWidth: 2, borderColor: MEROVA_GOLD_5 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});

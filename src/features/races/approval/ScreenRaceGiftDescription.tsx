import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_LIGHT_MAUVE } from '@/editions/colors';
import { goOnToRace } from '@/features/coupons/delivery/purchaseCoupon';
import { navigate } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { useOwnBack } from '@/navigation/useOwnBack';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { backToHome } from '../banner/updateRaceBannerHome';
import { RaceButton } from '../look/RaceButton';
import { RaceBody, RaceScreen } from '../look/RaceScreen';
import { RaceText, RaceStrong } from '../look/texts';

/** The gift of an early registration, which stays on offer until it is ordered or refused. */
export function ScreenRaceGiftDescription({
  params: { coupon, preRegistrationLimit, raceId, isWithBackButton },
}: ScreenProps<'RACE_GIFT_DESCRIPTION'>) {
  const rootStore = useRootStore();
  useOwnBack(isWithBackButton ? backToHome : undefined);
  const { couponTypeId, title: couponTitle, activationType, activationTypeAttributes } = coupon;
  const orderGift = () =>
    navigate(routes.DELIVERY_FORM, {
      couponTypeId,
      couponTitle,
      activationTypeAttributes,
      activationType,
      isRaceJoiningGift: true,
      raceId,
    });

  return (
    <RaceScreen isBack={isWithBackButton} title={t('Halvren:Race:raceGiftDescription.topBar')}>
      <RaceBody
        style={styles.page}
        footer={
          <RaceButton
            testID="orderGift"
            text={t('Halvren:Race:raceGiftDescription.continueButton')}
            onPress={orderGift}
          />
        }
      >
        <ImageWithCache uri={coupon.imageUrl} style={styles.picture} />
        <View style={styles.band}>
          <RaceStrong role="heading" fontSize={17} textAlign="start">
            {t('Halvren:Race:raceGiftDescription.mainTitle', {
              couponTitle,
              preRegistrationLimit: formatWithCommas(preRegistrationLimit),
            })}
          </RaceStrong>
        </View>
        <RaceText fontSize={17} textAlign="start" style={styles.description}>
          {coupon.description}
        </RaceText>
        {/* Not at the foot, where the buttons that lead here mostly are: a second tap would refuse the gift unseen. */}
        <PendrixButton
          testID="raceWithoutGift"
          isFinal
          variant="plain"
          text={t('Halvren:Race:deliveryForm.withoutGift')}
          textStyle={styles.link}
          style={styles.refuse}
          onPress={() => goOnToRace(rootStore, raceId)}
        />
      </RaceBody>
    </RaceScreen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'stretch', gap: 0, padding: 0 },
  picture: { height: 221 },
  band: {
    minHeight: 75,
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 12,
    backgroundColor: HALVREN_LIGHT_MAUVE,
  },
  description: { padding: 20, paddingBottom: 6 },
  refuse: { marginBottom: 8 },
  link: { fontSize: 16, textDecorationLine: 'underline' },
});

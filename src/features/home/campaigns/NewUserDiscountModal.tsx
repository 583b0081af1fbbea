/*
 * Presents a discount code to a new user, with the percentage on a coupon, the code in a red box
 * and a ringing clock beside the note on limited time. Percentage and code are read from the home
 * store. The coupon, the box and the clock each have a built-in drawing that stands in for a
 * served one. The OK button closes the popup and goes on to `FIND_COUPONS`, while the other ways
 * out only close it.
 */
import alarmClock from 'fluentui-emoji/icons/flat/alarm-clock.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { t } from '@/core/i18n/t';
import { TEXT_WHITE } from '@/editions/colors';
import { FONT_EXTRA, FONT_SEMI } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Animation } from '@/platform/animation';
import coupon from '@/resources/pictures/home/discount-coupon.svg';
import { CommonImage } from '@/ui/images/CommonImage';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { useLoop } from '@/ui/motion/useLoop';
import { useServedAnimation } from '@/ui/served/servedAnimation';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { createText } from '@/ui/text/createText';
import { TextRegular } from '@/ui/text/texts';
import type { PopupProps } from '../popups/HomePopups';
import { useStoreHome } from '../store/useStoreHome';

const DISCOUNT_RED = '#B40808';
/**
 * Counted in characters: '10%' has 3 and is drawn at size 29, while '100%' has 4 and drops to 26
 * to fit the coupon.
 */
const LONGEST_SHORT_DISCOUNT = 3;

/**
 * The clock swings during the first 40% of a round, which is 640 of its 1600 ms, and rests for the
 * other 960. The step back to 0deg at 40% makes that rest: without it, the clock would drift
 * slowly from -14deg to upright until the round ends.
 */
const RINGING: CSSAnimationProperties = {
  animationName: {
    '10%': { transform: [{ rotate: '-14deg' }] },
    '20%': { transform: [{ rotate: '14deg' }] },
    '30%': { transform: [{ rotate: '-14deg' }] },
    '40%': { transform: [{ rotate: '0deg' }] },
  },
  animationDuration: 1600,
};

const DiscountText = createText({ fontFamily: FONT_EXTRA, fontSize: 18, color: DISCOUNT_RED, textAlign: 'center' });
const CodeText = createText({ fontFamily: FONT_SEMI, fontSize: 24, color: TEXT_WHITE, textAlign: 'center' });

/**
 * The picture's width and ratio repeat the 270 by 115 of `styles.coupon`. Change them together, or
 * the texts no longer sit in the middle of the drawing.
 */
function CouponDiscount({ discountPercentage }: { discountPercentage: string }) {
  return (
    <View style={styles.coupon}>
      <ServedPicture
        name="discountCoupon"
        width={270}
        ratio={270 / 115}
        standIn={coupon}
        style={StyleSheet.absoluteFill}
      />
      <DiscountText fontSize={discountPercentage.length > LONGEST_SHORT_DISCOUNT ? 26 : 29}>
        {t('PurchaseWithCreditCard:discountCode.text:discountIs', { discountText: discountPercentage })}
      </DiscountText>
      <DiscountText>{t('home:modal.NewUserDiscountModal.discount.text')}</DiscountText>
    </View>
  );
}

/**
 * Handed to `useServedAnimation` as the fallback and recognised by identity, so it has to be one
 * constant object. A fresh `{}` would not equal it and would be passed to `Animation` as if it
 * were a file.
 */
const NO_FILE = {};

function AnimatedClock() {
  const ringing = useLoop(RINGING);
  const file = useServedAnimation('newUserDiscount', NO_FILE);
  // The drawn clock rings as long as there is no real file, whether the hook gives nothing or the
  // fallback. Both hooks stand above this return because they must run on every render.
  if (file && file !== NO_FILE) return <Animation source={file} loop style={styles.clock} />;
  return (
    <Animated.View style={ringing}>
      <CommonImage source={alarmClock} width={28} height={28} />
    </Animated.View>
  );
}

/** Gives a new user a discount code, and leads to the store. */
export const NewUserDiscountModal = observer(function NewUserDiscountModal({ onClose }: PopupProps) {
  // The empty object keeps the destructuring from throwing when there are no params.
  const { discountPercentage, discountCode } = useStoreHome().newUserDiscountModalParams ?? {};
  return (
    <SimpleModal
      isVisible
      mainImage={discountPercentage && <CouponDiscount discountPercentage={discountPercentage} />}
      title={t('home:modal.NewUserDiscountModal.title')}
      description={t('home:modal.NewUserDiscountModal.description')}
      additionalTextLines={
        <>
          <ServedPicture
            isStandInSized
            name="discountCode"
            standIn={
              <View style={styles.code}>
                <CodeText numberOfLines={1}>{discountCode}</CodeText>
              </View>
            }
          >
            <CodeText numberOfLines={1}>{discountCode}</CodeText>
          </ServedPicture>
          <View style={styles.hurry}>
            <AnimatedClock />
            <TextRegular color={theme.textMuted}>{t('home:modal.NewUserDiscountModal.limitedTime')}</TextRegular>
          </View>
        </>
      }
      okText={t('home:modal.NewUserDiscountModal.button')}
      testIdOkBtn="newUserDiscountOkBtn"
      onOkPress={() => {
        // Closing comes first, so that the popup is cleared before the next screen opens.
        onClose();
        navigate(routes.FIND_COUPONS);
      }}
      cancelText={t('home:popups.notNow')}
      onCancelPress={onClose}
      onBackdropPress={onClose}
    />
  );
});

const styles = StyleSheet.create({
  clock: { width: 36, height: 36 },
  coupon: { width: 270, height: 115, justifyContent: 'center' },
  code: {
    width: '80%',
    marginVertical: 4,
    padding: 10,
    borderRadius: theme.radius.field,
    backgroundColor: DISCOUNT_RED,
  },
  hurry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});

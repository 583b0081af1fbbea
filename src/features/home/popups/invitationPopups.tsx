/*
 * Builds the popups that ask the user for something: a rating, consent to mailings, a look at the
 * gym offer or the BMI screen, or joining a city. Most entries give simplePopup a function from
 * the root store and close to the content. The city goes through sendingPopup instead, because its
 * confirm has to reach the server before the popup may close. Answers that must be remembered are
 * written to the user or home store and then persisted.
 */
import bell from 'fluentui-emoji/icons/flat/bell.svg';
import cityscape from 'fluentui-emoji/icons/flat/cityscape.svg';
import glowingStar from 'fluentui-emoji/icons/flat/glowing-star.svg';
import greenApple from 'fluentui-emoji/icons/flat/green-apple.svg';
import loveLetter from 'fluentui-emoji/icons/flat/love-letter.svg';
import mailbox from 'fluentui-emoji/icons/flat/open-mailbox-with-raised-flag.svg';
import weights from 'fluentui-emoji/icons/flat/person-lifting-weights-default.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { persistQuietly } from '@/core/user/persist';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import bathroomScale from '@/resources/pictures/health/bathroomScale.svg';
import { TextLink } from '@/ui/buttons/TextLink';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { rateApp, rateFeedback, setMailingListOptInAndDate } from '../afterDeposit/answers';
import { persistHome } from '../store/homeRecord';
import { onPressSetCity } from './confirmActions';
import type { PopupTable } from './HomePopups';
import { sendingPopup, simplePopup } from './simplePopup';

/**
 * Fixes the height of the city picture and is also the base from which its width is worked out.
 */
const CITY_PICTURE_HEIGHT = 130;

/** The popups that invite the user to something, now and then. */
export const invitationPopups: PopupTable = {
  modalRateIsVisible: simplePopup((rootStore, close) => ({
    mainImage: <Illustration pictures={[glowingStar, images.heart, images.star]} />,
    title: t('home:modalRate.title'),
    description: t('home:modalRate.description'),
    okText: t('home:modalRate.button'),
    testIdOkBtn: 'rateOkBtn',
    onOkPress: () => rateApp(rootStore),
    bottomText: (
      <>
        <TextLink
          text={t('home:modalRate.feedback')}
          testID="rateFeedbackBtn"
          onPress={() => rateFeedback(rootStore)}
        />
        <TextLink color={theme.textMuted} text={t('home:popups.notNow')} testID="rateCancelBtn" onPress={close} />
      </>
    ),
  })),

  modalPenPalIsVisible: simplePopup((rootStore) => ({
    mainImage: <Illustration pictures={[loveLetter, wrappedGift]} />,
    title: t('Groups:modalPenpal.title'),
    description: t('Groups:modalPenpal.description'),
    okText: t('Groups:modalPenpal.Onbtn'),
    testIdOkBtn: 'penPalOnBtn',
    // Both buttons give an answer through the same action, true for consent and false for refusal,
    // so declining is recorded too and does not merely dismiss the popup.
    onOkPress: () => setMailingListOptInAndDate(rootStore, true),
    cancelText: t('Groups:modalPenpal.Offbtn'),
    testID: 'penPalOffBtn',
    onCancelPress: () => setMailingListOptInAndDate(rootStore, false),
  })),

  isNotificationPermissionReminderModalVisible: simplePopup((rootStore) => ({
    mainImage: (
      <ServedPicture
        isStandInSized
        name="notificationsReminder"
        standIn={<Illustration pictures={[mailbox, bell]} />}
      />
    ),
    title: t('modalNotificationPermissionReminder:title'),
    description: t('modalNotificationPermissionReminder:description'),
    okText: t('modalNotificationPermissionReminder:button.okText'),
    testIdOkBtn: 'mailingReminderOkBtn',
    // Gives the same answer as the pen pal popup, so a change to setMailingListOptInAndDate
    // affects both.
    onOkPress: () => setMailingListOptInAndDate(rootStore, true),
    cancelText: t('modalNotificationPermissionReminder:button.cancelText'),
    testID: 'mailingReminderCancelBtn',
    onCancelPress: () => setMailingListOptInAndDate(rootStore, false),
    reverseButtons: true,
    isNotAllowdToCloseThePopUp: true,
  })),

  modalCheckGympassIsVisible: simplePopup(({ userInfoStore: user }, close) => ({
    mainImage: <Illustration pictures={[weights, images.CreditCardIcon]} />,
    title: t('home:modalCheckGympass.title'),
    description: t('home:modalCheckGympass.description'),
    additionalTextLines: <CommonImage source={images.gymPass} width={171} height={50} style={styles.gym} />,
    okText: t('home:modalCheckGympass.okBtn'),
    testIdOkBtn: 'checkGympassOkBtn',
    // Only this button marks the gym information as shown. The link below just closes the popup
    // and leaves the mark as it was. Saving is not awaited, so the next screen opens at once.
    onOkPress() {
      close();
      user.screenGympassInfoWasShownAtLeastOnce = true;
      void persistQuietly(user);
      navigate(routes.FIT_CREDIT);
    },
    bottomText: (
      <TextLink
        color={theme.textMuted}
        text={t('home:modalCheckGympass.cancelBtn')}
        testID="checkGympassCancelBtn"
        onPress={close}
      />
    ),
  })),

  modalCityIsVisible: sendingPopup('onPressSetCity', onPressSetCity, (rootStore, close) => {
    const { storeHome } = rootStore.screens;
    // Without image parameters all three values are undefined, and the illustration is drawn in
    // place of a picture.
    const { image, imageWidth, imageHeight } = storeHome.modalCitySegmentImageParams ?? {};
    // A picture of 300 by 200 gives 1.5, so it is drawn 195 wide at the height of 130. A missing
    // or zero size gives 1, a square of 130, and avoids dividing by zero.
    const aspectRatio = imageWidth && imageHeight ? imageWidth / imageHeight : 1;
    // Unlike the plain refusal, this sets a mark in the home store and saves it. The popup closes
    // first and does not wait for the saving.
    function stopOffering() {
      close();
      storeHome.isDontShowPressedForModalCity = true;
      return persistHome(storeHome);
    }
    // No handler for the OK button is given here, because onPressSetCity is passed to
    // sendingPopup. It clears the flag itself once the user has joined, so a failed call leaves
    // the offer open.
    return {
      mainImage: image ? (
        <ImageWithCache
          uri={image}
          resizeMode="contain"
          style={[styles.city, { width: CITY_PICTURE_HEIGHT * aspectRatio }]}
        />
      ) : (
        <Illustration pictures={[cityscape, wrappedGift]} />
      ),
      title: t('home:modalCity.title', { city: storeHome.modalCitySegmentName }),
      description: t('home:modalCity.description'),
      okText: t('home:modalCity.button'),
      testIdOkBtn: 'cityOkBtn',
      cancelText: t('home:popups.notNow'),
      bottomText: (
        <TextLink
          color={theme.textMuted}
          text={t('home:popups.dontShowAgain')}
          testID="cityDontShowBtn"
          onPress={stopOffering}
        />
      ),
    };
  }),

  isBmiPopupVisible: simplePopup((_rootStore, close) => ({
    mainImage: <Illustration pictures={[bathroomScale, greenApple, images.heart]} />,
    title: t('home:bmiPopup.title'),
    description: t('home:bmiPopup.description'),
    okText: t('home:bmiPopup.button'),
    testIdOkBtn: 'bmiPopupOkBtn',
    // Nothing is recorded here: the flag is cleared, and then the screen opens.
    onOkPress() {
      close();
      navigate(routes.BMI);
    },
    cancelText: t('home:popups.notNow'),
  })),
};

/**
 * A very wide city picture is held to the width of its parent: a ratio of 4 asks for 520. As it is
 * drawn with contain, it then shrinks inside the box and is not cropped.
 */
const styles = StyleSheet.create({
  gym: { marginTop: 8 },
  city: { height: CITY_PICTURE_HEIGHT, maxWidth: '100%', borderRadius: theme.radius.card },
});

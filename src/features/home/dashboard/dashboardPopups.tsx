/*
 * Holds the popups that explain the dashboard's figures, and the one shown when fit credit has no
 * period. Each key is the name of a flag that showPopup or a direct assignment turns on, so a
 * renamed key must change at its callers too. simplePopup passes the root store to a builder,
 * which returns the contents for the user's segment. Where steps and coins per day are both
 * needed, hasBonus guards them: if either is missing or 0, the weekly bonus has no description and
 * the fit credit popup takes its noBonus text.
 */
import bullseye from 'fluentui-emoji/icons/flat/bullseye.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { StyleSheet, View } from 'react-native';
import { formatSteps, formatWithCommas } from '@/core/format/numbers';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { openWebLink } from '@/core/links/openLink';
import { HALVREN_SEGMENT_ID, KESTRANE_SEGMENT_ID, type SegmentId } from '@/core/segmentIds';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { settings } from '@/platform/settings';
import garmin from '@/resources/pictures/watches/garmin.svg';
import { TextLink } from '@/ui/buttons/TextLink';
import { CommonImage } from '@/ui/images/CommonImage';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { Illustration } from '@/ui/images/Illustration';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextRegular } from '@/ui/text/texts';
import type { PopupTable } from '../popups/HomePopups';
import { type PopupContent, simplePopup } from '../popups/simplePopup';
import type { StoreHome } from '../store/StoreHome';

/**
 * The heart stands in a different place in each direction. Right to left, the row is text4, heart,
 * wish, and the heart falls between two texts; left to right it is wish, heart, and text4 is left
 * out.
 */
function HeartRow({ segmentId }: { segmentId: SegmentId | undefined }) {
  // Built once and placed in one of two spots below. The segment goes to t as the third argument,
  // after a null for the absent parameters, so an organisation can have its own wording.
  const wish = <TextRegular color={theme.textMuted}>{t('home:modalWeeklyBonus.text5', null, segmentId)}</TextRegular>;
  return (
    <View style={styles.heartRow}>
      {isRightToLeft() ? <TextRegular color={theme.textMuted}>{t('home:modalWeeklyBonus.text4')}</TextRegular> : wish}
      <CommonImage source={images.heart} width={14} height={15} />
      {isRightToLeft() && wish}
    </View>
  );
}

/**
 * A function and not a constant, so t runs when the popup is built and not when the module loads.
 * The link depends on a setting: without an address the double negation gives false, and React
 * draws nothing in its place.
 */
const getGarminModel = (): PopupContent => ({
  mainImage: <Illustration pictures={[garmin, runningShoe]} />,
  title: t('Home:modalGarminModel.title'),
  description: t('Home:modalGarminModel.body'),
  additionalTextLines: !!settings.KESTRANE_WATCH_OFFER_URL && (
    <TextLink
      text={t('Home:modalGarminModel.link')}
      testID="garminModelLink"
      onPress={() => openWebLink(settings.KESTRANE_WATCH_OFFER_URL)}
    />
  ),
});

/**
 * Returns the same shape as getGarminModel, so the popup can spread either one and add the shared
 * button text and test ID once.
 */
const getMoneySaved = (): PopupContent => ({
  mainImage: <EditionPicture name="modalTotalMoneySavedImg" />,
  title: t('Home:modalTotalMoneySaved.title'),
  description: t('Home:modalTotalMoneySaved.body'),
});

/** Neither figure is there before the home has loaded, and not every organisation pays for the daily goal. */
const hasBonus = ({ stepsPerDay, coinsPerDay }: StoreHome) => Boolean(stepsPerDay && coinsPerDay);

/** What each figure of the home's dashboard means. */
export const dashboardPopups: PopupTable = {
  modalWeeklyBonusIsVisible: simplePopup(({ userInfoStore: { segmentId }, screens: { storeHome } }) => ({
    mainImage: <EditionPicture name="modalWeeklyBonusImg" />,
    title: t('home:modalWeeklyBonus.title', null, segmentId),
    description:
      hasBonus(storeHome) &&
      t(
        'home:modalWeeklyBonus.text2.positiveEncouragement',
        { stepsPerDay: formatSteps(storeHome.stepsPerDay), coinsPerDay: storeHome.coinsPerDay },
        segmentId,
      ),
    additionalTextLines: <HeartRow segmentId={segmentId} />,
    okText: t('Home:dashboardModals.button'),
    testIdOkBtn: 'okButtonWeeklyBonus',
  })),

  isModalTotalCoinsVisible: simplePopup(() => ({
    mainImage: <EditionPicture name="modalTotalCoinsImg" />,
    title: t('Home:modalTotalCoins.title'),
    description: t('Home:modalTotalCoins.body'),
    okText: t('Home:dashboardModals.button'),
    testIdOkBtn: 'okButtonTotalCoins',
  })),

  isModalTotalMoneySavedVisible: simplePopup(({ userInfoStore: { segmentId } }) => ({
    ...(segmentId === KESTRANE_SEGMENT_ID ? getGarminModel() : getMoneySaved()),
    okText: t('Home:dashboardModals.button'),
    testIdOkBtn: 'okModalTotalMoneySaved',
  })),

  isModalDailyStepsGoalVisible: simplePopup(({ userInfoStore: { segmentId }, screens: { storeHome } }, close) => ({
    mainImage: (
      <ServedPicture
        isStandInSized
        name="dailyGoal"
        standIn={<Illustration pictures={[bullseye, runningShoe]} size={120} />}
      />
    ),
    title: segmentId === HALVREN_SEGMENT_ID ? t('Home:modalDailyStepsGoal.oldUser.title') : undefined,
    description:
      storeHome.isUserWithCalculatedStepsGoal && storeHome.stepsPerDay
        ? t('Home:modalDailyStepsGoal.oldUser.body', { stepsPerDay: formatWithCommas(storeHome.stepsPerDay) })
        : t('Home:modalDailyStepsGoal.newUser.body'),
    okText: t('Home:modalDailyStepsGoal.goActivityButton'),
    testIdOkBtn: 'goActivityBtn',
    // Of the popups here, only this one brings its own OK action, as its button leads to another
    // screen and the cancel button is the one that just dismisses.
    onOkPress() {
      // Closes first, so that the popup is not left open over the home when the user comes back
      // from the statistics.
      close();
      navigate(routes.STATISTICS, { isopenOnMe: true });
    },
    cancelText: t('Home:dashboardModals.button'),
    testID: 'cancelBtn',
  })),

  modalNoPeriodForFitCreditIsVisible: simplePopup(({ screens: { storeHome } }) => ({
    mainImage: <CommonImage source={images.creditCardLock} widthPercentage={36} ratio={1} />,
    title: t('Common:Ops'),
    description: hasBonus(storeHome)
      ? t('home:popup_fitCreditPeriod', { stepsPerDay: storeHome.stepsPerDay, coinsPerDay: storeHome.coinsPerDay })
      : t('home:popup_fitCreditPeriod.noBonus'),
    okText: t('Common:OK'),
    testIdOkBtn: 'noPeriodForFitCreditOkBtn',
  })),
};

/**
 * Wrapping lets a long translation run on to a second line instead of being squeezed beside the
 * heart.
 */
const styles = StyleSheet.create({
  heartRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 5 },
});

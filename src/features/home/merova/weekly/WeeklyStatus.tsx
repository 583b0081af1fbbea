/*
 * Shows the week's dates, a row for each weekly goal and the coins to be won, all read from the
 * store. It is also the zone that the tour's third step lights. The rows handle their own
 * popovers, while this component decides which rows appear and whether the activity row can be
 * pressed.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { MEROVA_BLUE, MEROVA_LIGHT_BLUE_2, MEROVA_LIGHT_GREY_1 } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { CardStrong, CardText } from '@/features/health/cards/cardTexts';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextMedMerova, TitleMedMerova } from '@/ui/text/texts';
import { TourZone } from '@/ui/tour/TourZone';
import { WeeklyGoalRow } from './WeeklyGoalRow';
import { getWeekDates, weeklyGoals } from './weeklyGoals';

/** How far the shown week has come towards its two goals. */
export const WeeklyStatus = observer(function WeeklyStatus() {
  const store = useHomeMerovaStore();
  // Undefined until the store has a day to show, and then the line of dates is left out while the
  // title stays.
  const dates = getWeekDates(store);
  // Kept as a number so that an amount of 0 hides the prize. The `!!` matters as well: a bare 0
  // would be rendered as a child, and React Native does not accept text outside a text component.
  const coins = store.steps?.weeklyGoalCoins;
  return (
    <TourZone name="step3" testID="weeklyStatus">
      <View style={[styles.shape, styles.tab]}>
        <TitleMedMerova role="heading">{t('HomeMerova:weeklyStatus.title')}</TitleMedMerova>
        {dates && (
          <TextMedMerova isCentered fontSize={13} color={MEROVA_BLUE} testID="weekDate">
            {`${t('HomeMerova:weeklyStatus.weekdate')} ${dates}`}
          </TextMedMerova>
        )}
      </View>
      <View style={[styles.shape, styles.box]}>
        {store.steps && <WeeklyGoalRow name="steps" />}
        <WeeklyGoalRow name="intenseActivity" isLocked={!store.featureFlags?.isVersion4Merova} />
        {store.featureFlags?.isShowCoinsForWeeklyGoalReached && !!coins && <Prize coins={formatSteps(coins)} />}
      </View>
    </TourZone>
  );
});

/**
 * A single line made of texts and icons. `accessible` turns it into one element for screen
 * readers, and the icons carry the goals' titles because they stand in for words of the sentence.
 */
function Prize({ coins }: { coins: string }) {
  // Takes either goal's entry; its `icon` is renamed to `source` because the helper already bears
  // that name.
  const icon = ({ icon: source, title }: (typeof weeklyGoals)[keyof typeof weeklyGoals]) => (
    <CommonImage source={source} accessibilityLabel={t(title)} width={20} height={20} />
  );
  // The last text has a label of its own, since on screen the word for coins is only a picture.
  return (
    <View accessible testID="weeklyPrize" style={styles.prize}>
      <CardText fontSize={13}>{t('HomeMerova:weeklyStatus.meet.status.text1')}</CardText>
      {icon(weeklyGoals.steps)}
      <CardStrong fontSize={13}>{t('HomeMerova:weeklyStatus.meet.status.text2')}</CardStrong>
      {icon(weeklyGoals.intenseActivity)}
      <CardStrong
        fontSize={13}
        aria-label={
          t('HomeMerova:weeklyStatus.meet.status.text3') + t('HomeMerova:accessibility.weeklyStatus.coins', { coins })
        }
      >
        {t('HomeMerova:weeklyStatus.meet.status.text3') + coins}
      </CardStrong>
      <CoinImage size={20} />
    </View>
  );
}

/**
 * Shared by the tab, the box and the prize, so their corners stay alike.
 */
const RADIUS = theme.radius.card;

/**
 * The tab's bottom margin of -1 equals the border's width: the box moves up by exactly that line,
 * and `zIndex` keeps the tab above it. A thicker border needs a matching margin.
 */
const styles = StyleSheet.create({
  shape: { borderWidth: 1, borderColor: MEROVA_LIGHT_GREY_1, backgroundColor: MEROVA_LIGHT_BLUE_2 },
  // It covers the box's top border, so that the two read as one shape.
  tab: {
    zIndex: 1,
    alignSelf: 'center',
    width: '65%',
    marginBottom: -1,
    paddingTop: 7,
    borderBottomWidth: 0,
    borderTopStartRadius: RADIUS,
    borderTopEndRadius: RADIUS,
  },
  box: { gap: 16, padding: 16, borderRadius: RADIUS },
  prize: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 5,
    paddingHorizontal: 14,
    borderRadius: RADIUS,
    backgroundColor: theme.surface,
  },
});

/*
 * Draws the user's figures as two or four cells, each a DashBoardElement that reads the root store
 * for itself. Every cell is its own observer, so a change in one figure redraws that cell and not
 * the whole card. Figures pass through formatFigure, except the coins, which count up in
 * CoinsTotal, and the watch offer, which is words. A press opens the matching entry of
 * dashboardPopups, by showPopup or, for the weekly bonus, by onPressWeeklyBonus.
 */
import bullseye from 'fluentui-emoji/icons/flat/bullseye.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { KESTRANE_SEGMENT_ID } from '@/core/segmentIds';
import { RED } from '@/editions/colors';
import { getCostumizeComponents } from '@/editions/sets/getCostumizeComponents';
import { theme } from '@/editions/theme';
import banknoteShekel from '@/resources/pictures/shared/banknote-shekel.svg';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage } from '@/ui/images/CommonImage';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { NO_FIGURE } from '../deposit/formatAvailableSteps';
import { useStoreHome } from '../store/useStoreHome';
import { CoinsTotal } from './CoinsTotal';
import { DashBoardElement } from './DashBoardElement';
import { formatFigure } from './formatFigure';
import { onPressWeeklyBonus } from './onPressWeeklyBonus';

/**
 * 28 points leave a margin of 7 on each side within the 42-point picture box of DashBoardElement.
 */
const picture = (source: number) => <CommonImage source={source} width={28} height={28} />;

/**
 * The smaller type starts at seven digits: 999,999 keeps the full size and 1,000,000 does not. The
 * test reads the final total, so the size does not change while the figure counts up to it.
 */
const TotalCoinsCell = observer(function TotalCoinsCell() {
  const { userInfoStore, screens } = useRootStore();
  return (
    <DashBoardElement
      testID="totalCoinsMiniDashboardBtn"
      image={<CoinImage size={28} />}
      figure={<CoinsTotal />}
      isLong={userInfoStore.coinsTotal >= 1_000_000}
      label={t('home:miniDashboard.coins')}
      onPress={() => screens.storeHome.showPopup('isModalTotalCoinsVisible')}
    />
  );
});

const WeeklyBonusCell = observer(function WeeklyBonusCell() {
  const rootStore = useRootStore();
  const { storeHome } = rootStore.screens;
  // The spinner shows only when there is no bonus yet, so an earlier figure stays in place during
  // a reload. If the load fails without one, formatFigure gives dashes; otherwise a missing bonus
  // reads as 0.
  const { weeklyBonusCoins, isAwaitingData } = storeHome;
  return (
    <DashBoardElement
      testID="weeklyBonusMiniDashboardBtn"
      image={picture(wrappedGift)}
      figure={formatFigure(storeHome, weeklyBonusCoins)}
      isLoading={isAwaitingData && weeklyBonusCoins === undefined}
      label={t('home:miniDashboard.weeklyBonus')}
      onPress={() => onPressWeeklyBonus(rootStore)}
    >
      {!rootStore.userInfoStore.isWeeklyBonusWasPressedAtLeastOnce && (
        <View testID="redDotWeeklyBonus" style={styles.redDot} />
      )}
    </DashBoardElement>
  );
});

/** Kestrane's members are offered a sports watch here, in place of the money they saved. */
const MoneySavedCell = observer(function MoneySavedCell() {
  const { userInfoStore, screens } = useRootStore();
  const { storeHome } = screens;
  const { totalMoneySaved, isAwaitingData, showPopup } = storeHome;
  // Kept apart from the money text so that it can be compared with NO_FIGURE: dashes then stand
  // alone, without a currency around them.
  const amount = formatFigure(storeHome, totalMoneySaved);
  // The watch branch leaves isLoading out because its words do not wait for the home's answer, and
  // fixes isLong because words take the smaller type.
  const content =
    userInfoStore.segmentId === KESTRANE_SEGMENT_ID
      ? {
          image: <EditionPicture name="bottomLeftImage" style={styles.watch} />,
          figure: t('home:miniDashboard.watch.title'),
          isLong: true,
          label: t('home:miniDashboard.watch.label'),
        }
      : {
          image: getCostumizeComponents(userInfoStore.segmentId).moneyBagImage ? (
            <EditionPicture name="moneyBagImage" style={styles.moneyBag} />
          ) : (
            picture(banknoteShekel)
          ),
          figure: amount === NO_FIGURE ? amount : t('home:miniDashboard.money', { amount }),
          isLong: (totalMoneySaved ?? 0) >= 1_000_000,
          isLoading: isAwaitingData && totalMoneySaved === undefined,
          label: t('home:miniDashboard.moneySaved'),
        };
  // Both forms open the same popup key. The popup chooses between watch and money by the same
  // segment test, so the two tests must change together.
  return (
    <DashBoardElement
      {...content}
      testID="moneySavedMiniDashboardBtn"
      onPress={() => showPopup('isModalTotalMoneySavedVisible')}
    />
  );
});

const DailyGoalCell = observer(function DailyGoalCell() {
  // showPopup is taken off the store and called on its own, here and in MoneySavedCell, so it must
  // work without the store as its receiver.
  const storeHome = useStoreHome();
  const { stepsPerDay, isAwaitingData, showPopup } = storeHome;
  return (
    <DashBoardElement
      testID="dailyStepsTargetBtn"
      image={picture(bullseye)}
      figure={formatFigure(storeHome, stepsPerDay)}
      isLoading={isAwaitingData && stepsPerDay === undefined}
      label={t('home:miniDashboard.donutsRow.dailySteps')}
      onPress={() => showPopup('isModalDailyStepsGoalVisible')}
    />
  );
});

/** The user's figures at the foot of the header. The compact form has the first row only. */
export function MiniDashboard({ isCompact }: { isCompact?: boolean }) {
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <TotalCoinsCell />
        <WeeklyBonusCell />
      </View>
      {!isCompact && (
        <View style={[styles.row, styles.secondRow]}>
          <MoneySavedCell />
          <DailyGoalCell />
        </View>
      )}
    </View>
  );
}

/**
 * The automatic top margin pushes the card to the bottom of a column with room to spare. The red
 * dot is placed by start, so it changes sides with the reading direction.
 */
const styles = StyleSheet.create({
  card: { marginTop: 'auto', marginHorizontal: 16, borderRadius: 18, backgroundColor: theme.surface },
  row: { flexDirection: 'row' },
  secondRow: { borderTopWidth: 1, borderTopColor: theme.border },
  watch: { width: 28, height: 32 },
  moneyBag: { width: 32, height: 28 },
  redDot: {
    position: 'absolute',
    top: -3,
    start: -3,
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: theme.surface,
    backgroundColor: RED,
  },
});

import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { formatCoins } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { BACKGROUND_WHITE_2, HALVREN_DARK_BLUE_2, HALVREN_THIRD_COLOR, HALVREN_YELLOW } from '@/editions/colors';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { CoinImage } from '@/ui/images/CoinImage';
import { useLoop } from '@/ui/motion/useLoop';
import { formatFigure } from '../dashboard/formatFigure';
import { onPressWeeklyBonus } from '../dashboard/onPressWeeklyBonus';
import type { StoreHome } from '../store/StoreHome';
import { Donut } from './Donut';
import { heartbeat } from './heartbeat';

const BOUNCE = heartbeat({ transform: [{ translateY: -2 }] }, { transform: [{ translateY: -14 }] });

function BouncingCoins() {
  return (
    <View style={styles.coins}>
      <CoinImage size={24} />
      <Animated.View style={[styles.upperCoin, useLoop(BOUNCE)]}>
        <CoinImage size={24} />
      </Animated.View>
    </View>
  );
}

/** A sync brings newer steps than the load that worked the percentage out. */
const getGoalPercentage = ({ dailySteps, stepsPerDay, stepsPercentage }: StoreHome) =>
  dailySteps === undefined || !stepsPerDay ? stepsPercentage : Math.min(100, (100 * dailySteps) / stepsPerDay);

/** Today's goal, the days of this month that met it, and the bonus that those days earned. */
export const DonutsRow = observer(function DonutsRow() {
  const rootStore = useRootStore();
  const { storeHome } = rootStore.screens;
  const { isAwaitingData, numDaysMetStepsGoalInCurrentMonth: goalDays, numDaysInCurrentMonth: days } = storeHome;
  const bonus = (goalDays ?? 0) * (storeHome.coinsPerDay ?? 0);
  const noGoalDays = formatFigure(storeHome, goalDays && 0);

  function openGoalsHistory() {
    if (isAwaitingData) return;
    navigate(routes.HISTORY_GOALS_HALVREN);
    sendAnalyticsEvent('goals_history_home_click', { userId: rootStore.userInfoStore.userId });
  }

  return (
    <View style={styles.row}>
      <Donut
        testID="dailyStepsTargetBtn"
        textNumber={formatFigure(storeHome, storeHome.stepsPerDay)}
        text={t('home:miniDashboard.donutsRow.dailySteps')}
        percentage={isAwaitingData ? 0 : getGoalPercentage(storeHome)}
        isFetching={isAwaitingData}
        color={[HALVREN_THIRD_COLOR, HALVREN_YELLOW]}
        onPress={() => storeHome.showPopup('isModalDailyStepsGoalVisible')}
      />
      <Donut
        testID="goalsHistoryBtn"
        textNumber={goalDays === undefined || days === undefined ? noGoalDays : `${goalDays}/${days}`}
        text={t('home:miniDashboard.donutsRow.monthlyPerformance')}
        percentage={storeHome.monthlyPerformancePercentage}
        isFetching={isAwaitingData}
        color={BACKGROUND_WHITE_2}
        innerColor={HALVREN_YELLOW}
        textColor={HALVREN_DARK_BLUE_2}
        onPress={openGoalsHistory}
      />
      <Donut
        testID="monthlyBonusMiniDashboardBtn"
        textNumber={bonus > 0 ? `+${formatCoins(bonus)}` : noGoalDays}
        text={t('home:miniDashboard.donutsRow.bonus')}
        percentage={isAwaitingData ? 0 : storeHome.monthlyBonusPercentage}
        isFetching={isAwaitingData}
        color={HALVREN_YELLOW}
        onPress={() => onPressWeeklyBonus(rootStore)}
      >
        <BouncingCoins />
      </Donut>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { width: '90%', alignSelf: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  coins: { position: 'absolute', top: 4, start: 0 },
  upperCoin: { position: 'absolute' },
});

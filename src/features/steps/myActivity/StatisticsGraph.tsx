import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatAverage } from '@/core/format/numbers';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { CommonImage } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextRegular, TitleBig } from '@/ui/text/texts';
import { hasMetGoal } from '../chart/dayEntry';
import { GoalReward } from '../chart/GoalReward';
import { StepsBarChart } from '../chart/StepsBarChart';
import type { StepData } from './contract';
import { useMyStatisticsStore } from './StoreMyStatistics';

/** The period's total and average over its chart. */
export const StatisticsGraph = observer(function StatisticsGraph({ stepData }: { stepData: StepData }) {
  const store = useMyStatisticsStore();
  const { chartGoal, coinsPerDay, isSelfServiceSegment } = store;
  const { stepsDataArr = [], totalSteps = 0, averageSteps = 0 } = stepData;
  const isMonth = store.timePeriodType === 'month';
  const reachedDailyGoalThisWeek = !isMonth && stepsDataArr.some((entry) => hasMetGoal(entry, chartGoal));

  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <StepsCounter steps={totalSteps} label={t('CorvenaOrg:Statistics.statistics.totalSteps')} />
        <StepsCounter steps={averageSteps} label={t('CorvenaOrg:Statistics.statistics.dailyAverageSteps')} />
      </View>
      {isSelfServiceSegment && reachedDailyGoalThisWeek && coinsPerDay > 0 && (
        <View style={styles.row}>
          <TextRegular canShrink color={theme.textMuted}>
            {t('CorvenaOrg:Statistics.statistics.reachedDailyGoal', { coinsPerDay })}
          </TextRegular>
          <ServedPicture isStandInSized name="coinsWithConfetti" standIn={<GoalReward />} />
        </View>
      )}
      <StepsBarChart
        data={stepsDataArr}
        goal={chartGoal}
        coinsPerDay={isRightToLeft() || !isSelfServiceSegment ? coinsPerDay : undefined}
        isMonth={isMonth}
        height={190}
        selectedIndex={store.selectedDayIndex}
        onSelect={store.selectDay}
      />
    </Card>
  );
});

function StepsCounter({ steps, label }: { steps: number; label: string }) {
  return (
    <View accessible style={styles.counter}>
      <View style={styles.row}>
        <TitleBig fontSize={22} color={theme.text}>
          {formatAverage(steps)}
        </TitleBig>
        <ServedPicture
          name="footprints"
          width={22}
          standIn={<CommonImage source={footprints} width={22} height={22} tintColor={theme.accentText} />}
        />
      </View>
      <TextRegular color={theme.textMuted}>{label}</TextRegular>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  counter: { flex: 1, alignItems: 'center' },
});

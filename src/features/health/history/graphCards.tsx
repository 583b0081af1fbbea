import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { Card } from '@/ui/cards/Card';
import { TitleMedMerova } from '@/ui/text/texts';
import { BarChartWithTargetArea } from '../graphs/BarChartWithTargetArea';
import { LineChartWithLevels } from '../graphs/LineChartWithLevels';
import { categoryLooks } from './categoryLooks';
import { categories } from './contract';
import { LegendGoals, Summary } from './graphNotes';
import { MedalsRow } from './MedalsRow';
import { useHistoryMerovaStore } from './StoreHistoryMerova';

function GraphCard({ title, testID, children }: PropsWithChildren<{ title: string; testID: string }>) {
  return (
    <Card testID={testID} style={styles.card}>
      <TitleMedMerova role="heading" fontSize={15}>
        {title}
      </TitleMedMerova>
      {children}
    </Card>
  );
}

export const MeasurementWeeklyGraphByDays = observer(function MeasurementWeeklyGraphByDays() {
  const { chosenMeasurementType: category, weekDaysArrayForGraph: days } = useHistoryMerovaStore();
  if (!days) return null;
  const isNutrition = category === categories.NUTRATION;
  const title = t(`MerovaHistory:weeklyGraphByDays.${isNutrition ? 'titleNutrition' : 'title'}`);
  return (
    <GraphCard title={title} testID="historyWeek">
      {isNutrition && (
        <Summary
          label={t('MerovaHistory:weeklyGraphByDays.mealsSubTitle')}
          figure={t('MerovaHistory:weeklyGraphByDays.meals')}
        />
      )}
      <BarChartWithTargetArea title={title} data={days} barColor={categoryLooks[category].graphColor} />
      {category !== categories.INTENSE_ACTIVITY && (
        <LegendGoals text={t('MerovaHistory:weeklyGraphByDays.legendGoal')} />
      )}
      <MedalsRow />
    </GraphCard>
  );
});

export const MeasurementMonthlyGraphByDays = observer(function MeasurementMonthlyGraphByDays() {
  const store = useHistoryMerovaStore();
  const {
    chosenMeasurementType: category,
    monthlyArrayByDaysForGraph: days,
    numberOfDaysTheUserMetTheGoalInMonth,
  } = store;
  if (!days) return null;
  const title = t('MerovaHistory:monthlyGraphByDays.title');
  return (
    <GraphCard title={title} testID="historyMonthByDays">
      <BarChartWithTargetArea title={title} data={days} barColor={categoryLooks[category].graphColor} />
      {category !== categories.INTENSE_ACTIVITY && (
        <Summary
          label={t('MerovaHistory:monthlyGraphByDays.summaryTitle')}
          figure={t('MerovaHistory:monthlyGraphByDays.summary', { numberOfDaysTheUserMetTheGoalInMonth })}
        />
      )}
    </GraphCard>
  );
});

export const MeasurementsMonthlyGraphByWeeks = observer(function MeasurementsMonthlyGraphByWeeks() {
  const store = useHistoryMerovaStore();
  const { chosenMeasurementType: category, monthlyArrayByWeeksForGraph: weeks, numberOfWeeksTheUserMetTheGoal } = store;
  if (!weeks) return null;
  const isArticles = category === categories.ARTICLES;
  const title = t(`MerovaHistory:monthlyGraphByWeeks.${isArticles ? 'titleArticles' : 'title'}`);
  return (
    <GraphCard title={title} testID="historyMonthByWeeks">
      <BarChartWithTargetArea title={title} data={weeks} barColor={categoryLooks[category].graphColor} />
      <LegendGoals text={t('MerovaHistory:monthlyGraphByWeeks.legendGoal')} />
      {category === categories.INTENSE_ACTIVITY && (
        <Summary
          label={t('MerovaHistory:monthlyGraphByDays.summaryTitle')}
          figure={t('MerovaHistory:monthlyGraphByWeeks.summary', { numberOfWeeksTheUserMetTheGoal })}
        />
      )}
      {isArticles && <MedalsRow />}
    </GraphCard>
  );
});

export const BmiGraph = observer(function BmiGraph() {
  const weeks = useHistoryMerovaStore().monthlyArrayByWeeksForGraph;
  if (!weeks) return null;
  const title = t('MerovaHistory:bmiGraph.title');
  return (
    <GraphCard title={title} testID="historyBmi">
      <LineChartWithLevels title={title} data={weeks} />
      <MedalsRow />
    </GraphCard>
  );
});

const styles = StyleSheet.create({ card: { gap: 12 } });

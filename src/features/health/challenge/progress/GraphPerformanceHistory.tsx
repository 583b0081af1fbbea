/*
 * Draws the history section of a challenge: a pager over one chart, both fed by the store's graph
 * load. The pager's buttons call the store, which fetches another window, and the observer draws
 * again once the graph's data changes. The label, the state of the buttons and the columns thus
 * come from the same loaded window. A failed status replaces the whole section, pager included,
 * with a retry.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatRange } from '@/core/format/range';
import { t } from '@/core/i18n/t';
import {
  MEROVA_CYAN_2,
  MEROVA_GREEN_6,
  MEROVA_LIGHT_BLUE_9,
  MEROVA_LIGHT_GREEN,
  MEROVA_PURPLE_4,
  MEROVA_TEXT_DARK_BLUE_3,
} from '@/editions/colors';
import { theme } from '@/editions/theme';
import { PeriodPager } from '@/ui/paging/PeriodPager';
import { FailedState } from '@/ui/states/FailedState';
import { TitleMedMerova } from '@/ui/text/texts';
import { BarChartWithTargetArea } from '../../graphs/BarChartWithTargetArea';
import { LineChartWithLevels } from '../../graphs/LineChartWithLevels';
import { goalTypes, timePeriodTypes } from '../goalTypes';
import { useChallengeMerovaStore } from './StoreChallengeMerova';

/**
 * BMI needs no entry because it takes the line chart below. A goal type without an entry gives the
 * bar chart an undefined colour.
 */
const BAR_COLORS: Record<number, string> = {
  [goalTypes.STEPS]: MEROVA_CYAN_2,
  [goalTypes.INTENSE_ACTIVITY]: MEROVA_GREEN_6,
  [goalTypes.WATER]: MEROVA_LIGHT_BLUE_9,
  [goalTypes.SLEEP]: MEROVA_PURPLE_4,
  [goalTypes.FOOD]: MEROVA_LIGHT_GREEN,
  [goalTypes.ARTICLES]: MEROVA_TEXT_DARK_BLUE_3,
};

function getTimeUnitText(unitOfTime: string | undefined): string {
  // Another unit, or none at all, gives an empty text, so the pager's label is then just the range
  // after a space.
  if (unitOfTime === timePeriodTypes.DAYS) return t('MerovaChallenge:history.period.days');
  return unitOfTime === timePeriodTypes.WEEKS ? t('MerovaChallenge:history.period.weeks') : '';
}

/** The user's result in each day or week of the challenge, a few at a time. */
export const GraphPerformanceHistory = observer(function GraphPerformanceHistory() {
  const store = useChallengeMerovaStore();
  const { graph, graphHistoryData: items } = store;
  if (graph.status === 'failed') return <FailedState isCompact error={graph.error} onRetry={graph.retry} />;
  // The list is empty until the first window has arrived, so neither the pager nor an empty chart
  // shows before that.
  if (items.length === 0) return null;

  const { goalType = 0, challengeUnitOfTime } = store.challengeDetails;
  const title = t('MerovaChallenge:historyGraph.title');
  // A BMI value of 0 becomes null, so the line chart gets a gap instead of a weight of zero, while
  // 24.5 passes unchanged. The items are copied for this, which leaves the store's own untouched.
  // Bars keep their 0, which is a real result there.
  return (
    <View testID="challengeHistory" style={styles.root}>
      <TitleMedMerova role="heading" fontSize={16}>
        {title}
      </TitleMedMerova>
      <PeriodPager
        testID="challengePager"
        label={`${getTimeUnitText(challengeUnitOfTime)} ${formatRange(store.periodStart, store.periodEnd, '-')}`}
        canGoBack={!store.isPressBackwardsDisabled}
        canGoForward={!store.isPressForwardDisabled}
        onBack={() => void store.periodGoBackwards()}
        onForward={() => void store.periodGoForwards()}
        backLabel={t('MerovaChallenge:timePaginator.accessibility.buttonPreviousPeriod')}
        forwardLabel={t('MerovaChallenge:timePaginator.accessibility.buttonNextPeriod')}
        labelStyle={styles.period}
      />
      {goalType === goalTypes.BMI ? (
        <LineChartWithLevels title={title} data={items.map((item) => ({ ...item, value: item.value || null }))} />
      ) : (
        <BarChartWithTargetArea title={title} data={items} barColor={BAR_COLORS[goalType]} isDremwell />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  root: { paddingTop: 18, borderTopWidth: 1, borderColor: theme.border },
  period: { fontSize: 16, fontFamily: theme.fonts.regular },
});

import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { MEROVA_GREEN_4 } from '@/editions/colors';
import { type Bar, BarChart } from '@/ui/charts/BarChart';
import { GoalMark } from './GoalMark';
import { DAYS_IN_WEEK, fillArrayWithEmptyItems, getBarLabel, type GraphItem } from './graphItems';

/** A whole month fits the screen by naming only some of its days. */
const NAME_EVERY = 4;

interface Props {
  /** Spoken as the chart's name. */
  title: string;
  data: readonly GraphItem[];
  barColor: string | undefined;
  /** The compact chart of a challenge. */
  isDremwell?: boolean;
}

/** A bar per period. Those whose goal was met are green, over a check mark. */
export function BarChartWithTargetArea({ title, data, barColor, isDremwell }: Props) {
  const items = isDremwell ? fillArrayWithEmptyItems(data) : data;
  const isCrowded = items.length > DAYS_IN_WEEK;

  const bars = items.map((item, index): Bar => {
    const { value, xAxis, isGoalReached } = item;
    const figure = getBarLabel(item);
    const color = isGoalReached ? MEROVA_GREEN_4 : undefined;
    const spoken = [xAxis, figure, isGoalReached && t('MerovaHistory:graph.goalReached')].filter(Boolean).join(', ');
    const bar = { value, color, accessibilityLabel: spoken };
    if (isCrowded) return { ...bar, label: index % NAME_EVERY === 0 ? xAxis : '' };
    return {
      ...bar,
      label: xAxis,
      valueLabel: figure,
      valueColor: color,
      below: <GoalMark isReached={isGoalReached} />,
    };
  });

  return (
    <BarChart
      bars={bars}
      color={barColor}
      height={isDremwell ? 120 : 170}
      barShare={isCrowded ? 0.6 : 0.45}
      labelStyle={styles.text}
      valueStyle={styles.text}
      accessibilityLabel={title}
    />
  );
}

// Seven figures of five characters must fit side by side on a narrow phone.
const styles = StyleSheet.create({ text: { fontSize: 11 } });

/*
 * Draws the chart and progress components from fixed sample data. The constants hold the raw
 * numbers, and ChartsPage maps them to bars and points on each render. Its only state is the
 * selected bar: pressing a bar passes through onPressBar to setSelected, and the next render moves
 * the bubble there.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { theme } from '@/editions/theme';
import { Badge } from '@/ui/cards/Badge';
import { BarChart } from '@/ui/charts/BarChart';
import { LineChart } from '@/ui/charts/LineChart';
import { PieChart } from '@/ui/charts/PieChart';
import { Icon } from '@/ui/Icon';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { ProgressRing } from '@/ui/progress/ProgressRing';
import { useCountUp } from '@/ui/progress/useCountUp';
import { TitleMed } from '@/ui/text/texts';
import { Page, Section } from '../Page';

const GOAL = 7500;
/**
 * Mixes days below, above and exactly at the goal with an empty day of 0. Three of them reach
 * 7500: 8100, 11250 and 7500 itself, as the test is >=.
 */
const STEPS = [5200, 8100, 0, 6400, 11250, 7500, 3100];
/**
 * The null stands for a week without a measurement, and 40 lies above the chart's maximum of 35,
 * so both cases get drawn.
 */
const BMI = [31.2, null, 27.8, 24.6, 40];
/**
 * Each band starts where the one before ends, and together they cover 15 to 35, the same range the
 * line chart is given. Change the two together.
 */
const BANDS = [
  { from: 15, to: 18.5, color: 'rgba(138, 222, 253, 0.57)' },
  { from: 18.5, to: 25, color: 'rgba(117, 230, 158, 0.57)' },
  { from: 25, to: 30, color: 'rgba(245, 164, 94, 0.57)' },
  { from: 30, to: 35, color: 'rgba(248, 105, 107, 0.57)' },
];

/**
 * A component of its own, so that state changes inside the hook re-render this text and not the
 * whole page of charts.
 */
function CountedSteps() {
  return <TitleMed>{formatWithCommas(useCountUp(5400, { from: 0 }))}</TitleMed>;
}

export function ChartsPage() {
  const [selected, setSelected] = useState(1);
  // Index 1 is selected at first, so the bubble opens above the 8100 bar. For bars that don't
  // qualify, above and below are false, which React renders as nothing.
  const bars = STEPS.map((value, day) => ({
    value,
    label: `${day + 1}/3`,
    color: value >= GOAL ? theme.success : undefined,
    above: day === selected && <Badge label={formatWithCommas(value)} style={styles.bubble} />,
    below: value >= GOAL && <Icon name="checkmark-circle" size={16} color={theme.success} />,
  }));
  // Points are a week apart: indexes 0 to 4 give 1/3, 8/3, 15/3, 22/3 and 29/3. The null week gets
  // an undefined valueLabel.
  const weeks = BMI.map((value, week) => ({ value, label: `${week * 7 + 1}/3`, valueLabel: value?.toString() }));

  return (
    <Page>
      <Section title="Bars with a goal">
        <BarChart
          bars={bars}
          goal={GOAL}
          height={130}
          headroom={30}
          onPressBar={setSelected}
          accessibilityLabel="Steps"
        />
      </Section>
      <Section title="Line over bands">
        <LineChart points={weeks} range={{ min: 15, max: 35 }} bands={BANDS} height={150} accessibilityLabel="BMI" />
      </Section>
      <Section title="Rings and pie">
        <View style={styles.row}>
          <ProgressRing percentage={72} size={96} color={theme.gradient} accessibilityLabel="Daily goal">
            <CountedSteps />
          </ProgressRing>
          <ProgressRing percentage={40} size={96} arcSweepAngle={270} rotation={225} accessibilityLabel="Race">
            <Icon name="walk" size={34} />
          </ProgressRing>
          <PieChart
            size={96}
            slices={[
              { value: 40, color: theme.success, label: '40%' },
              { value: 35, color: theme.highlight },
              { value: 25, color: theme.tint },
            ]}
            accessibilityLabel="Days at the goal: 40%"
          />
        </View>
      </Section>
      <Section title="Progress bar">
        <ProgressBar percentage={65} accessibilityLabel="Weekly goal" />
      </Section>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  bubble: { alignSelf: 'center', marginBottom: 4 },
});

import { toTenths } from '@/core/math';
import { MEROVA_BLUE_1 } from '@/editions/colors';
import { LineChart } from '@/ui/charts/LineChart';
import { GoalMark } from './GoalMark';
import type { GraphItem } from './graphItems';

const RANGE = { min: 15, max: 35 };
/** A higher BMI is drawn here, inside the top band, under its own figure. */
const HIGHEST_DRAWN = 34;
const GRID = [17.5, 20, 22.5, 25, 27.5, 30, 32.5];

const BANDS = [
  { from: RANGE.min, to: 18.5, color: 'rgba(138, 222, 253, 0.57)' },
  { from: 18.5, to: 25, color: 'rgba(117, 230, 158, 0.57)' },
  { from: 25, to: 30, color: 'rgba(245, 164, 94, 0.57)' },
  { from: 30, to: RANGE.max, color: 'rgba(248, 105, 107, 0.57)' },
];

/** The BMI week by week over its four bands, with a check mark for each week that has one. */
export function LineChartWithLevels({ title, data }: { title: string; data: readonly GraphItem[] }) {
  const points = data.map(({ value, xAxis }) => ({
    value: value === null ? null : Math.min(value, HIGHEST_DRAWN),
    valueLabel: value === null ? undefined : String(toTenths(value)),
    label: xAxis,
    below: <GoalMark isReached={Boolean(value)} />,
  }));
  return (
    <LineChart
      points={points}
      range={RANGE}
      bands={BANDS}
      grid={GRID}
      height={260}
      color={MEROVA_BLUE_1}
      accessibilityLabel={title}
      testID="bmiLevelsChart"
    />
  );
}

import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { YELLOW_3 } from '@/editions/colors';
import { areAlike, withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { type Bar, BarChart } from '@/ui/charts/BarChart';
import { CommonImage } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextSmall, TitleSmall } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import { type DayEntry, hasMetGoal, stepsOf } from './dayEntry';
import { GoalReward } from './GoalReward';

interface Props {
  /** From the period's first day. */
  data: DayEntry[];
  goal: number;
  /** Written over each day that met the goal; without it such a day gets only the picture. */
  coinsPerDay?: number;
  /** A month has no room for the goal and its rewards. */
  isMonth?: boolean;
  height: number;
  /** The day that shows its steps in a bubble. */
  selectedIndex?: number;
  onSelect?: (index: number) => void;
}

const REWARD_ROOM = 28;
const BUBBLE_ROOM = 36;
const SIDELINE_LENGTH = 60;
const SIDELINE_THICKNESS = 18;
/** The bubble of a month's first and last days would leave the screen. */
const EDGE_DAYS = 2;
const EDGE_SHIFT = 18;
const MONTH_LABEL_EVERY = 5;

function getStepsBarChartColor(entry: DayEntry, mainColor: string, targetSteps: number): string {
  if (hasMetGoal(entry, targetSteps)) return YELLOW_3;
  // An organisation's own yellow would pass for a goal that was met.
  const color = areAlike(mainColor, YELLOW_3) ? theme.accentText : mainColor;
  return withOpacity(color, entry.isToday ? 1 : 0.35);
}

function getLabel({ dayOfMonth, dayText = '' }: DayEntry): string {
  if (!dayOfMonth) return dayText;
  return dayOfMonth === 1 || dayOfMonth % MONTH_LABEL_EVERY === 0 ? String(dayOfMonth) : '';
}

function getBubbleShift(index: number, count: number): number {
  const towardsEnd = isRightToLeft() ? -EDGE_SHIFT : EDGE_SHIFT;
  if (index < EDGE_DAYS) return towardsEnd;
  return index >= count - EDGE_DAYS ? -towardsEnd : 0;
}

/** A bar for each day's steps, against the daily goal. */
export const StepsBarChart = observer(function StepsBarChart({
  data,
  goal,
  coinsPerDay,
  isMonth,
  height,
  selectedIndex,
  onSelect,
}: Props) {
  const mainColor = useMainColor();
  const headroom = (isMonth ? 0 : REWARD_ROOM) + (onSelect ? BUBBLE_ROOM : 0);
  const maxValue = Math.max(1, goal, ...data.map(stepsOf));
  const goalTop = height - (goal / maxValue) * (height - headroom);

  const bars = data.map((entry, index): Bar => {
    const steps = formatWithCommas(stepsOf(entry)) || '0';
    const isRewarded = !isMonth && hasMetGoal(entry, goal);
    const isSelected = index === selectedIndex;
    return {
      value: stepsOf(entry),
      label: getLabel(entry),
      accessibilityLabel: [entry.dayOfMonth ?? entry.dayText, steps].filter(Boolean).join(': '),
      color: getStepsBarChartColor(entry, mainColor, goal),
      above: (isSelected || isRewarded) && (
        <>
          {isSelected && <DailyStepsForChart steps={steps} shift={isMonth ? getBubbleShift(index, data.length) : 0} />}
          {isRewarded && <GoalReward coins={coinsPerDay} />}
        </>
      ),
    };
  });

  return (
    <View testID="stepsBarChart" style={styles.row}>
      <BarChart
        bars={bars}
        height={height}
        headroom={headroom}
        maxValue={maxValue}
        goal={isMonth ? undefined : goal}
        barShare={isMonth ? 0.6 : 0.45}
        onPressBar={onSelect}
        accessibilityLabel={t('CorvenaOrg:Statistics.chart')}
        labelStyle={[styles.day, isMonth && styles.dayOfMonth]}
        style={styles.chart}
      />
      {!isMonth && (
        <View style={styles.sideline}>
          <TextSmall
            isCentered
            color={theme.textMuted}
            style={[styles.goal, { top: goalTop - SIDELINE_THICKNESS / 2 }]}
          >
            {formatWithCommas(goal)}
          </TextSmall>
        </View>
      )}
    </View>
  );
});

function DailyStepsForChart({ steps, shift }: { steps: string; shift: number }) {
  return (
    <View style={styles.callout}>
      <View testID="dailyStepsBubble" style={[styles.bubble, { transform: [{ translateX: shift }] }]}>
        <ServedPicture
          name={shift ? 'chartBubbleAtEdge' : 'chartBubble'}
          standIn={
            <View style={[StyleSheet.absoluteFill, styles.bubbleFill]}>
              <View style={[styles.tail, { transform: [{ translateX: -shift }, { rotate: '45deg' }] }]} />
            </View>
          }
          style={styles.bubbleGround}
        />
        <CommonImage source={footprints} width={15} height={15} tintColor={theme.surface} />
        <TitleSmall isWithoutScale color={theme.surface}>
          {steps}
        </TitleSmall>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'stretch' },
  chart: { flex: 1 },
  day: { fontSize: 13, color: theme.text },
  dayOfMonth: { fontSize: 10 },
  sideline: { width: SIDELINE_THICKNESS, alignItems: 'center' },
  goal: { width: SIDELINE_LENGTH, lineHeight: SIDELINE_THICKNESS, transform: [{ rotate: '270deg' }] },
  callout: { alignItems: 'center', marginBottom: 7 },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    // Around "0" at a month's edge, too, the tail stands clear of the round corner.
    minWidth: 2 * (EDGE_SHIFT + 15),
    height: 26,
    paddingHorizontal: 9,
  },
  // In place of the picture's own size. On a phone 100% would be that of all that the bubble was offered.
  bubbleGround: { position: 'absolute', inset: 0, width: 'auto', height: 'auto' },
  bubbleFill: { alignItems: 'center', justifyContent: 'flex-end', borderRadius: 9, backgroundColor: theme.text },
  tail: { width: 8, height: 8, marginBottom: -4, backgroundColor: theme.text },
});

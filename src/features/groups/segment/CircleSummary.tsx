/*
 * Shows total steps, number of walkers and average for the circle selected in the segment store,
 * all worked out from the rows the board already holds. It asks for nothing itself: changing the
 * circle or period reloads the board, and the observer then draws the new figures.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { sumOf } from '@/core/math';
import { theme } from '@/editions/theme';
import { RowsSkeleton } from '@/ui/states/ListSkeletons';
import { LoadState } from '@/ui/states/LoadState';
import { Body, Figure } from '@/ui/text/typography';
import { JoinGroupCode } from '../JoinGroupCode';
import { useGroupsSegmentStore } from './StoreGroupsSegment';

/** What the selected circle's walkers did together in the period. */
export const CircleSummary = observer(function CircleSummary() {
  const { board, circleElementsListSelected } = useGroupsSegmentStore();
  const walkers = board.leaderboard.length;
  const total = sumOf(board.leaderboard, ({ steps }) => steps);
  // With 10000 steps over 3 walkers the average is 3333. With no walkers, the && yields 0 and
  // skips the division, which would give NaN. That case is met whenever the board is empty, as the
  // figures are computed before LoadState decides what to show.
  const figures = [
    ['GroupsSegment:summary.total', total],
    ['GroupsSegment:summary.walkers', walkers],
    ['GroupsSegment:summary.average', walkers && Math.round(total / walkers)],
  ] as const;

  // The code block appears for a circle that carries a password, which competition circles may.
  return (
    <LoadState load={board.load} placeholder={<RowsSkeleton count={3} />}>
      <View testID="circleSummary" style={styles.root}>
        {figures.map(([label, figure]) => (
          <View key={label} style={styles.line}>
            <Body>{t(label)}</Body>
            <Figure color={theme.accentText} style={styles.figure}>
              {formatSteps(figure)}
            </Figure>
          </View>
        ))}
        {!!circleElementsListSelected?.password && <JoinGroupCode code={circleElementsListSelected.password} />}
      </View>
    </LoadState>
  );
});

const styles = StyleSheet.create({
  root: { gap: 8, paddingHorizontal: 16, paddingBottom: 24 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: theme.radius.field,
    backgroundColor: theme.background,
  },
  figure: { fontSize: 20 },
});

/*
 * Lets the user choose a day, week or month and page through the periods of one LeaderboardStore.
 * A tab goes to `selectPeriodType` and an arrow to `periodBackward` or `periodForward`; the store
 * moves its `Period` first and then asks for the rows, and both components redraw from that
 * period. The hooks that keep the ranking current sit in the pager, so a screen with tabs of its
 * own gets them by using the pager alone.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatRange } from '@/core/format/range';
import { t } from '@/core/i18n/t';
import { getCurrentPeriodName } from '@/features/steps/statistics/periods';
import { useOnChange, useOnReturn, useWhenOutdated } from '@/navigation/focus';
import { PeriodPager } from '@/ui/paging/PeriodPager';
import { SegmentedTabs } from '@/ui/paging/SegmentedTabs';
import { periodTypes } from './contract';
import type { LeaderboardStore } from './LeaderboardStore';

const TABS = [
  { value: periodTypes.DAILY, text: 'Groups:timeFilterTabs.day', testID: 'period-day' },
  { value: periodTypes.WEEKLY, text: 'Groups:timeFilterTabs.week', testID: 'period-week' },
  { value: periodTypes.MONTHLY, text: 'Groups:timeFilterTabs.month', testID: 'period-month' },
] as const;

interface Props {
  board: LeaderboardStore;
  /** Writes "Today", "This week" or "This month" in place of their dates. */
  namesCurrentPeriod?: boolean;
}

/** Day, week or month, and the pager under them. */
export const TimeFilterTabs = observer(function TimeFilterTabs({ board, namesCurrentPeriod }: Props) {
  const { periodType, periodFrom, periodTo } = board.period.params;
  // A day has a null `periodTo` and shows its single date; a week or month shows a range from its
  // first day to its last.
  const dates = periodTo ? formatRange(periodFrom, periodTo) : periodFrom;
  // `isCanGoForward` is false while the present period is chosen. On DAILY the label is today's
  // name; one step back makes the flag true, and the date takes its place.
  const isNamed = namesCurrentPeriod && !board.period.isCanGoForward;
  return (
    <View style={styles.root}>
      <SegmentedTabs
        tabs={TABS.map(({ text, ...tab }) => ({ ...tab, label: t(text) }))}
        selected={periodType}
        onSelect={(type) => void board.selectPeriodType(type)}
      />
      <TimePaginator board={board} label={isNamed ? getCurrentPeriodName(periodType) : dates} />
    </View>
  );
});

export const TimePaginator = observer(function TimePaginator(props: { board: LeaderboardStore; label: string }) {
  const { board, label } = props;
  // `comeBack` can be passed without its object because the store is made with `autoBind`.
  useOnReturn(board.comeBack);
  useWhenOutdated(board.comeBack);
  // A walk counts in the ranking on show as soon as it is uploaded.
  useOnChange(() => board.load.refresh());
  return (
    <PeriodPager
      label={label}
      canGoBack={board.period.isCanGoBackwards}
      canGoForward={board.period.isCanGoForward}
      onBack={() => void board.periodBackward()}
      onForward={() => void board.periodForward()}
      labelStyle={styles.dates}
    />
  );
});

const styles = StyleSheet.create({
  root: { gap: 4, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 4 },
  dates: { fontSize: 16 },
});

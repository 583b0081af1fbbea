/*
 * Lets the user choose the kind of period, page through its past and act on the selected circle.
 * It keeps no state: the open flag, the period and the place in the past live in the statistics
 * store, and presses call the store's methods. A new period or page makes the store load again.
 * The row of actions stays in view, while the tabs appear only when the filter is open.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatRange } from '@/core/format/range';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { TouchContainer } from '@/ui/buttons/TouchContainer';
import { Icon, type IconName } from '@/ui/Icon';
import { PeriodPager } from '@/ui/paging/PeriodPager';
import { SegmentedTabs } from '@/ui/paging/SegmentedTabs';
import { TitleReg } from '@/ui/text/texts';
import { type Period, PERIOD_DAILY, PERIOD_MONTHLY, PERIOD_WEEKLY } from './contract';
import { getCurrentPeriodName, periods } from './periods';
import { useStatisticsStore } from './useStatisticsStore';

/**
 * The order here is the order of the tabs.
 */
const OPTIONS: Period[] = [PERIOD_DAILY, PERIOD_WEEKLY, PERIOD_MONTHLY];

/**
 * The period's unit serves as the translation key here and as part of the tab's test id below.
 */
const nameOf = (period: Period) => t(`statistics:filterOptions.${periods[period].unit}`);

/** The choice of period with its pager, and the actions on the selected circle. */
export const Filter = observer(function Filter({ isopenOnMe }: { isopenOnMe: boolean }) {
  const store = useStatisticsStore();
  const { periodStart, periodEnd } = store.getPeriodTexts();
  // Only a week is shown as a range. A day has an empty end text, and a month is told by its start
  // alone.
  const dates = store.filterPeriod === PERIOD_WEEKLY ? formatRange(periodStart, periodEnd) : periodStart;
  // When there is no way forward the period on show is the current one, and the pager gives its
  // name instead of dates. One step back, `isCanGoForward` turns true and the dates appear.
  return (
    <View style={styles.filter}>
      <FilterRow isopenOnMe={isopenOnMe} />
      {store.isFilterOpen && (
        <SegmentedTabs
          tabs={OPTIONS.map((value) => ({
            value,
            label: nameOf(value),
            testID: `filterOption-${periods[value].unit}`,
          }))}
          selected={store.filterPeriod}
          onSelect={(period) => void store.onFilterChanged(period)}
        />
      )}
      <PeriodPager
        label={store.isCanGoForward ? dates : getCurrentPeriodName(store.filterPeriod)}
        canGoBack={store.isCanGoBackwards}
        canGoForward={store.isCanGoForward}
        onBack={() => void store.periodGoBackwards()}
        onForward={() => void store.periodGoFarwards()}
      />
    </View>
  );
});

const FilterRow = observer(function FilterRow({ isopenOnMe }: { isopenOnMe: boolean }) {
  const store = useStatisticsStore();
  // Which actions appear depends on the store. Invite and information need a selected group that
  // is among the user's groups, and share needs a loaded position without an error. During a new
  // load share can stay in view, but `shareMyPosition` then returns without doing anything. The
  // store's methods can be passed bare because it binds them itself.
  return (
    <View style={styles.row}>
      <PlatformTouchable
        aria-expanded={store.isFilterOpen}
        onPress={store.onFilterPress}
        testID="statisticsFilter"
        style={styles.opener}
      >
        <Icon name="calendar-outline" size={18} color={theme.accentText} />
        <TitleReg color={theme.text}>{nameOf(store.filterPeriod)}</TitleReg>
        <Icon name={store.isFilterOpen ? 'chevron-up' : 'chevron-down'} size={16} />
      </PlatformTouchable>
      {store.selectedGroup && (
        <>
          <ActionButton icon="person-add-outline" name="invite" onPress={store.inviteFriend} />
          <ActionButton icon="information-circle-outline" name="information" onPress={store.onPressGoToInformation} />
        </>
      )}
      {store.load.data?.currUserPosition && !store.load.error && (
        <ActionButton icon="logo-whatsapp" name="share" onPress={store.shareMyPosition} />
      )}
      <ActionButton icon="list-outline" name="events" onPress={() => store.onPressGoToAllEvents(isopenOnMe)} />
    </View>
  );
});

interface ActionProps {
  icon: IconName;
  /**
   * Used for both the spoken label and the test id, so a new action also needs a text under
   * `statistics:actions`.
   */
  name: 'invite' | 'information' | 'share' | 'events';
  onPress: () => unknown;
}

/**
 * The button shows just an icon, so the translated label is what a screen reader has to go by.
 */
function ActionButton({ icon, name, onPress }: ActionProps) {
  return (
    <TouchContainer
      accessibilityLabel={t(`statistics:actions.${name}`)}
      onPress={onPress}
      testID={`statistics-${name}`}
      style={styles.action}
    >
      <Icon name={icon} size={22} color={theme.accentText} />
    </TouchContainer>
  );
}

/**
 * The opener's automatic end margin takes up the free space and pushes the actions to the far end
 * of the row.
 */
const styles = StyleSheet.create({
  filter: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  opener: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    marginEnd: 'auto',
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
  action: { width: 42, height: 44, alignItems: 'center', justifyContent: 'center' },
});

import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { useOnChange, useOnFocus, useWhenOutdated } from '@/navigation/focus';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { ScreenRootScroll } from '@/ui/layout/ScreenRootScroll';
import { PeriodPager } from '@/ui/paging/PeriodPager';
import { SegmentedTabs } from '@/ui/paging/SegmentedTabs';
import { LoadState } from '@/ui/states/LoadState';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import type { TimePeriodType } from './contract';
import { DataSummary } from './DataSummary';
import { StatisticsComparison } from './StatisticsComparison';
import { StatisticsGraph } from './StatisticsGraph';
import { MyStatisticsStoreProvider, useMyStatisticsStore } from './StoreMyStatistics';

const TYPES: TimePeriodType[] = ['week', 'month'];

/** The Corvena edition's "My activity": the user's steps by week or month. */
export function ScreenStatistics() {
  return (
    <MyStatisticsStoreProvider>
      <ScreenRoot>
        <CrossPlatformStatusBar />
        <CorvenaOrgCommonTopBar
          isBack
          BodyText={t('CorvenaOrg:myActivity.topHeader')}
          testID="corvenaMyActivityNewTitleText"
        />
        <ScreenRootScroll color={theme.background} contentContainerStyle={styles.page}>
          <PeriodInViewSelector />
          <TimePaginator />
          <Period />
        </ScreenRootScroll>
      </ScreenRoot>
    </MyStatisticsStoreProvider>
  );
}

const PeriodInViewSelector = observer(function PeriodInViewSelector() {
  const store = useMyStatisticsStore();
  const { secondaryColor } = useRootStore().userInfoStore;
  return (
    <SegmentedTabs
      tabs={TYPES.map((value) => ({ value, label: t(`statistics:filterOptions.${value}`), testID: `period-${value}` }))}
      selected={store.timePeriodType}
      onSelect={(type) => type !== store.timePeriodType && void store.showCurrent(type)}
      style={secondaryColor ? { backgroundColor: withOpacity(secondaryColor, 0.3) } : undefined}
    />
  );
});

const TimePaginator = observer(function TimePaginator() {
  const store = useMyStatisticsStore();
  return (
    <PeriodPager
      label={store.timePaginatorText}
      canGoBack={store.canGoBack}
      canGoForward={store.timePeriodsBack > 0}
      onBack={() => void store.page(1)}
      onForward={() => void store.page(-1)}
    />
  );
});

function Period() {
  const store = useMyStatisticsStore();
  useOnFocus(store.comeBack);
  useOnChange(store.comeBack);
  useWhenOutdated(store.comeBack);
  return (
    <LoadState load={store.load}>
      {({ currentStepData = {}, prevStepData }) => (
        <>
          <StatisticsGraph stepData={currentStepData} />
          <StatisticsComparison currentStepData={currentStepData} prevStepData={prevStepData} />
          <DataSummary stepData={currentStepData} />
        </>
      )}
    </LoadState>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 12, padding: 16, paddingBottom: 24 },
});

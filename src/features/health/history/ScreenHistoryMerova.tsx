import barChart from 'fluentui-emoji/icons/flat/bar-chart.svg';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { formatDate } from '@/core/format/dates';
import { formatRange } from '@/core/format/range';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { useOnChange, useOnReturn, useWhenOutdated } from '@/navigation/focus';
import { Card } from '@/ui/cards/Card';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { PeriodPager } from '@/ui/paging/PeriodPager';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedState } from '@/ui/states/FailedState';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { isJudgedByMonth } from './categoryLooks';
import { categories } from './contract';
import {
  BmiGraph,
  MeasurementMonthlyGraphByDays,
  MeasurementsMonthlyGraphByWeeks,
  MeasurementWeeklyGraphByDays,
} from './graphCards';
import { MeasurmentsCategoriesRow } from './MeasurmentsCategoriesRow';
import { HistoryMerovaStoreProvider, useHistoryMerovaStore } from './StoreHistoryMerova';

/** One measurement at a time, by week and by month. */
export function ScreenHistoryMerova() {
  return (
    <HistoryMerovaStoreProvider>
      <ScreenRoot testID="historyScreen" style={styles.root}>
        <TopBar
          isMerova
          isBack
          center={<HeadLine isMerova>{t('MerovaHistory:title')}</HeadLine>}
          right={<TopBarCoins />}
        />
        <MeasurmentsCategoriesRow />
        <Periods />
      </ScreenRoot>
    </HistoryMerovaStoreProvider>
  );
}

const Periods = observer(function Periods() {
  const { chosenMeasurementType: category, comeBack } = useHistoryMerovaStore();
  // The tab stays mounted while the user measures on the home.
  useOnReturn(comeBack);
  useOnChange(comeBack);
  useWhenOutdated(comeBack);
  return (
    <ScrollView key={category} showsVerticalScrollIndicator={false} contentContainerStyle={styles.periods}>
      {!isJudgedByMonth(category) && <Week />}
      <Month />
    </ScrollView>
  );
});

const getPagerProps = (step: (direction: -1 | 1) => Promise<void>) => ({
  hidesDisabledArrows: true,
  onBack: () => void step(-1),
  onForward: () => void step(1),
});

const Week = observer(function Week() {
  const store = useHistoryMerovaStore();
  return (
    <>
      <PeriodPager
        {...getPagerProps(store.stepWeek)}
        testID="historyWeekPager"
        label={formatRange(store.periodStart, store.periodEnd, '-')}
        canGoBack={!store.isPressBackwardsDisabled}
        canGoForward={!store.isPressForwardDisabled}
      />
      {store.weekDaysArrayForGraph ? <MeasurementWeeklyGraphByDays /> : <NoGraph isAnswered={!!store.weekHistory} />}
    </>
  );
});

const Month = observer(function Month() {
  const store = useHistoryMerovaStore();
  const hasGraph = store.monthlyArrayByDaysForGraph || store.monthlyArrayByWeeksForGraph;
  return (
    <>
      <PeriodPager
        {...getPagerProps(store.stepMonth)}
        testID="historyMonthPager"
        label={formatDate(store.currentDate, 'MMMM YYYY')}
        canGoBack={!store.isPressBackwardDisabledMonthly}
        canGoForward={!store.isPressForwardDisabledMonthly}
      />
      {!hasGraph && <NoGraph isAnswered={!!store.monthHistory} />}
      {store.chosenMeasurementType === categories.BMI ? (
        <BmiGraph />
      ) : (
        <>
          <MeasurementMonthlyGraphByDays />
          <MeasurementsMonthlyGraphByWeeks />
        </>
      )}
    </>
  );
});

/** Holds a period's place while it loads, when it failed, or when it has nothing. */
const NoGraph = observer(function NoGraph({ isAnswered }: { isAnswered: boolean }) {
  const { load, getHistoryByMeasurement } = useHistoryMerovaStore();
  return (
    <Card style={styles.placeholder}>
      {isAnswered ? (
        <EmptyState picture={barChart} title={t('MerovaHistory:empty')} />
      ) : (
        <LoadingSpinner isFetching={!load.error}>
          <FailedState error={load.error} onRetry={() => void getHistoryByMeasurement()} />
        </LoadingSpinner>
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  root: { backgroundColor: theme.background },
  periods: { gap: 10, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 },
  placeholder: { height: 420 },
});

import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_DARK_BLUE_2, TEXT_WHITE_2 } from '@/editions/colors';
import { useOnChange, useWhenOutdated } from '@/navigation/focus';
import { Card } from '@/ui/cards/Card';
import { BarChart } from '@/ui/charts/BarChart';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { ScreenRootScroll } from '@/ui/layout/ScreenRootScroll';
import { FailedState } from '@/ui/states/FailedState';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { TitleBig } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { PieChartCard } from './PieChartCard';
import { HistoryGoalsHalvrenProvider, useHistoryGoalsHalvrenStore } from './StoreHistoryGoalsHalvren';

const BAR_GRADIENT = ['rgb(80, 93, 195)', 'rgb(41, 49, 116)'] as const;

/** The Halvren edition's half year of daily goals. */
export const ScreenHistoryGoalsHalvren = observer(function ScreenHistoryGoalsHalvren() {
  const { coinsTotal } = useRootStore().userInfoStore;
  return (
    <HistoryGoalsHalvrenProvider>
      <ScreenRoot>
        <CrossPlatformStatusBar />
        <TopBar
          isBack
          center={<HeadLine testID="historyPageTitle">{t('HalvrenHistory:topbar.headline')}</HeadLine>}
          right={<TopBarCoins look="row" coins={Math.floor(coinsTotal)} />}
        />
        <Content />
      </ScreenRoot>
    </HistoryGoalsHalvrenProvider>
  );
});

const Content = observer(function Content() {
  const { load } = useHistoryGoalsHalvrenStore();
  useOnChange(load.refresh);
  useWhenOutdated(load.refresh);
  return (
    <LoadingSpinner isFetching={load.status === 'loading'}>
      <ScreenRootScroll color={TEXT_WHITE_2} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <PieChartCard />
        <BarChartCard />
      </ScreenRootScroll>
    </LoadingSpinner>
  );
});

const BarChartCard = observer(function BarChartCard() {
  const { load, months } = useHistoryGoalsHalvrenStore();
  const title = t('HalvrenHistory:barChart.title');
  const bars = months.map(({ numDaysMetStepsGoal: value = 0, monthName = '' }) => ({
    value,
    label: monthName,
    valueLabel: value > 0 ? String(value) : undefined,
  }));
  return (
    <Card testID="goalsBarCard" style={styles.card}>
      <TitleBig isCentered role="heading" color={HALVREN_DARK_BLUE_2}>
        {title}
      </TitleBig>
      {load.status === 'failed' ? (
        <FailedState isCompact error={load.error} onRetry={load.retry} />
      ) : (
        <BarChart
          bars={bars}
          color={BAR_GRADIENT}
          barShare={0.5}
          headroom={30}
          accessibilityLabel={title}
          labelStyle={styles.month}
          valueStyle={styles.days}
        />
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  page: { gap: 20, padding: 16, paddingVertical: 24 },
  card: { minHeight: 220, gap: 10, paddingVertical: 20 },
  month: { fontSize: 15, color: HALVREN_DARK_BLUE_2 },
  days: { fontSize: 18, color: HALVREN_DARK_BLUE_2 },
});

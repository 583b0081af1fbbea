/*
 * Puts the circles, the filter and the figures on one page and tells the store when to load.
 * Mounting, or a change of `isopenOnMe`, calls `resetData`, which starts over at today. Focus, a
 * change and outdated data call `comeBack`, which keeps the selection as long as that circle still
 * exists and returns at once while the load's status is 'loading'. The strip and the filter then
 * work on the same store, and `LoadState` draws `Figures` from its answer.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { BACKGROUND_LIGHT_GRAY, TEXT_WHITE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { useOnChange, useOnFocus, useWhenOutdated } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { ScreenRootScroll } from '@/ui/layout/ScreenRootScroll';
import { FailedState } from '@/ui/states/FailedState';
import { LoadState } from '@/ui/states/LoadState';
import { Spinner } from '@/ui/states/Spinner';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { CircleStrip } from './CircleStrip';
import { Figures } from './Figures';
import { Filter } from './Filter';
import { useStatisticsStore } from './useStatisticsStore';

/** The steps of the user, of everybody, of the segment or of a group, by day, week or month. */
export const StatisticsScreen = observer(function StatisticsScreen({ params }: ScreenProps<'STATISTICS'>) {
  // Without the parameter the screen opens on the user's segment, or on all users when there is
  // none.
  const { isopenOnMe = false } = params;
  const { segmentId } = useRootStore().userInfoStore;
  const store = useStatisticsStore();
  const { load } = store;
  // `void` keeps the promise from being returned, since React takes an effect's return value for
  // its cleanup function.
  useEffect(() => void store.resetData(isopenOnMe), [store, isopenOnMe]);
  useOnFocus(() => store.comeBack(isopenOnMe));
  useOnChange(() => store.comeBack(isopenOnMe));
  useWhenOutdated(() => store.comeBack(isopenOnMe));

  // A load that failed while its old figures still fit the choice stays 'ready', so the compact
  // error stands above them. The period handed to `Figures` comes from the answer's own request
  // and not from the filter, which may have moved on.
  return (
    <ScreenRoot testID="statisticsScreen">
      <TopBar isBack center={<HeadLine>{t('statistics:title')}</HeadLine>} right={<TopBarCoins />} />
      <ScreenRootScroll color={theme.background} contentContainerStyle={styles.page}>
        <CircleStrip />
        {segmentId === TUSLAN_APP_SEGMENT_ID && <View style={styles.separator} />}
        <View style={styles.body}>
          <Filter isopenOnMe={isopenOnMe} />
          {load.status === 'ready' && !!load.error && (
            <FailedState isCompact error={load.error} onRetry={() => void store.fetchStatistics()} />
          )}
          <LoadState load={load}>{({ request, ...data }) => <Figures {...data} period={request.period} />}</LoadState>
        </View>
      </ScreenRootScroll>
      {load.isRefreshing && <SpinnerWithBackground />}
    </ScreenRoot>
  );
});

/**
 * The layer covers the page but lets touches through, so another circle or period can be chosen
 * during a refresh.
 */
function SpinnerWithBackground() {
  return (
    <View style={styles.spinnerLayer}>
      <Spinner color={TEXT_WHITE} style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 0 },
  separator: { height: 4, backgroundColor: BACKGROUND_LIGHT_GRAY },
  body: { flexGrow: 1, gap: 12, padding: 16, paddingTop: 12 },
  spinnerLayer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  spinner: { width: 50, height: 50, borderRadius: 10, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});

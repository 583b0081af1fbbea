import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_DARK_BLUE_2, HALVREN_DARK_BLUE_4 } from '@/editions/colors';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { useOnChange, useOnReturn, useWhenOutdated } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { Illustration } from '@/ui/images/Illustration';
import { Gradient } from '@/ui/layout/Gradient';
import { LoadState } from '@/ui/states/LoadState';
import type { OfRace, RaceSummaryData } from '../contract';
import { raceScenes } from '../look/raceAssets';
import { RaceButton } from '../look/RaceButton';
import { RaceBody, RaceScreen } from '../look/RaceScreen';
import { RaceStrong } from '../look/texts';
import { getStatusView } from '../raceStatuses';
import { ShareHeatButton } from '../sharing/ShareHeatButton';
import { takeNextStep } from '../takeNextStep';
import { HeatSummary } from './HeatSummary';
import { RaceSummaryProvider, useRaceSummaryStore } from './StoreRaceSummary';

const COUNTS = {
  members: { unit: 'Halvren:Race:summary.membersCount', line: 'Halvren:Race:summary.membersCountsSecondery' },
  membersSteps: { unit: 'Halvren:Race:summary.stepsCount', line: 'Halvren:Race:summary.stepsCountSecondery' },
} as const;

const BUTTON_TEXTS = {
  register: 'Halvren:Race:summary.navigationButton.registration',
  start: 'Halvren:Race:summary.navigationButton.startup',
} as const;

const LiveCount = observer(function LiveCount({ of }: { of: keyof typeof COUNTS }) {
  const count = useRaceSummaryStore().live.data?.[of];
  return (
    <View accessible>
      <View style={styles.count}>
        <RaceStrong testID={of} fontSize={35} color={theme.highlight}>
          {formatWithCommas(count) || '–'}
        </RaceStrong>
        <RaceStrong fontSize={22} color={theme.onAccent}>
          {t(COUNTS[of].unit, { count })}
        </RaceStrong>
      </View>
      <RaceStrong color={theme.onAccent}>{t(COUNTS[of].line, { count })}</RaceStrong>
    </View>
  );
});

const Summary = observer(function Summary({ raceId, summary }: OfRace & { summary: RaceSummaryData }) {
  const { isUnderWay } = useRootStore().duringRaceStore;
  const { nextStep } = getStatusView(summary.raceStatus?.status);
  const button =
    nextStep === 'share' ? (
      <ShareHeatButton isFromSummaryScreen raceId={raceId} result={summary} />
    ) : (
      nextStep && (
        <RaceButton
          testID="summaryNavigate"
          text={t(isUnderWay ? 'Halvren:Race:banner.button.backToRun' : BUTTON_TEXTS[nextStep])}
          onPress={() => takeNextStep(nextStep, raceId, 'isFromSummaryScreen')}
        />
      )
    );

  return (
    <Gradient flex={1} colorFrom={HALVREN_DARK_BLUE_4} colorTo={HALVREN_DARK_BLUE_2}>
      <RaceBody isFestive isSpread footer={button}>
        <LiveCount of="members" />
        <LiveCount of="membersSteps" />
        {summary.finishedAt ? (
          <HeatSummary {...summary} />
        ) : (
          <Illustration pictures={raceScenes.race} size={scale(190)} />
        )}
      </RaceBody>
    </Gradient>
  );
});

function Content() {
  const { load, live, raceId, show } = useRaceSummaryStore();
  useOnReturn(load.refresh);
  useOnChange(load.refresh);
  useWhenOutdated(() => Promise.all([load.refresh(), live.refresh()]));
  useFocusEffect(show);
  return <LoadState load={load}>{(summary) => <Summary raceId={raceId} summary={summary} />}</LoadState>;
}

/** The race as a whole, and the user's part in it. */
export function ScreenRaceSummary({ params }: ScreenProps<'RACE_SUMMARY'>) {
  return (
    <RaceSummaryProvider raceId={params.raceId}>
      <RaceScreen isBack title={t('Halvren:Race:summary.topBar')}>
        <Content />
      </RaceScreen>
    </RaceSummaryProvider>
  );
}

const styles = StyleSheet.create({
  count: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'center', columnGap: 8 },
});

/*
 * Shows the run in progress and gives way to the summary once it has ended. Opening the screen
 * enters the run's store and closing it leaves the store; in between, what is drawn comes from
 * there. The store's load hands the run's fixed facts to the body, while the clock and the steps
 * are read by small observers of their own. The stop button only raises the question in the modal,
 * and the stop itself starts from there.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { readableOnWhite } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { replace } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { useOwnBack } from '@/navigation/useOwnBack';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Popups } from '@/ui/overlay/Popups';
import { LoadState } from '@/ui/states/LoadState';
import { ClearOfToasts } from '@/ui/toast/ClearOfToasts';
import { backToHome } from '../banner/updateRaceBannerHome';
import type { Run } from '../contract';
import { Figures, RaceSummaryItem } from '../look/Figures';
import { raceAssets } from '../look/raceAssets';
import { RaceBody, RaceScreen } from '../look/RaceScreen';
import { RaceText, MainTitle } from '../look/texts';
import { StopRaceModal } from './StopRaceModal';
import { UserProgressCircle } from './UserProgressCircle';

// The clock and the steps change all the time, so each redraws by itself.
const TimeLeft = observer(function TimeLeft() {
  const { formatted } = useRootStore().duringRaceStore.timeLeft;
  return (
    <RaceSummaryItem
      testID="raceTimeLeft"
      source={raceAssets.hourglass}
      bigText={formatted}
      smallText={t('Halvren:Race:duringRaceRaceScreen.timeLeft')}
    />
  );
});

const Progress = observer(function Progress({ heatGoal, heatColor }: Run) {
  return <UserProgressCircle steps={useRootStore().duringRaceStore.steps} heatGoal={heatGoal} heatColor={heatColor} />;
});

/** The way out of a run, or the word that its result is on the way. */
const RunEnd = observer(function RunEnd() {
  const { isResultWaiting, isGoalReached, finishRace, askToStop } = useRootStore().duringRaceStore;
  if (isResultWaiting) {
    // The goal is asked about first, so a run that reached it and has also used up its time still
    // says that the goal was reached.
    const reason = isGoalReached ? 'goalReached' : 'timeUp';
    return (
      <View testID="resultWaiting" collapsable={false} aria-live="polite">
        <RaceText fontSize={16}>{t(`Halvren:Race:duringRaceRaceScreen.${reason}`)}</RaceText>
      </View>
    );
  }
  return (
    <PendrixButton
      testID="stopRace"
      text={t('Halvren:Race:duringRaceRaceScreen.stopRace')}
      backgroundColor={theme.surface}
      textColor={theme.text}
      iconName="stop"
      iconSize={16}
      iconColor={theme.danger}
      isLoading={finishRace.isRunning}
      style={styles.stop}
      onPress={askToStop}
    />
  );
});

export const ScreenDuringRace = observer(function ScreenDuringRace() {
  const store = useRootStore().duringRaceStore;
  const { status, data } = store.load;
  const { finishedRaceId } = store;

  useEffect(() => {
    store.enter();
    // Handed over uncalled, as the effect's cleanup. The store binds its methods, so leave keeps
    // its `this`. It must run on closing: it clears the finished race, which would otherwise send
    // the next visit straight to an old summary.
    return store.leave;
  }, [store]);

  // Runs when the id appears while the screen has the focus, or when the focus comes back. A run
  // that ends beneath another screen therefore waits with its summary until the user returns here.
  useFocusEffect(
    useCallback(() => {
      if (finishedRaceId !== undefined) replace(routes.RACE_HEAT_SUMMARY, { raceId: finishedRaceId });
    }, [finishedRaceId]),
  );

  // A stop that takes long holds nobody either, and is not asked about twice: its result follows to the home.
  const mayLeave = store.isResultWaiting || store.hasStopFailed || store.finishRace.isRunning;
  // Back asks about stopping only in a loaded run that still needs the user. While the run loads,
  // after a failed load, or once leaving is allowed, it goes home without a question.
  useOwnBack(status === 'ready' && !mayLeave ? store.askToStop : backToHome);

  return (
    <RaceScreen
      testID="duringRace"
      title={t('Halvren:Race:heat')}
      heatSteps={status === 'ready' ? data?.heatGoal : undefined}
      isBack={status === 'failed' || (status === 'ready' && mayLeave)}
      onBackPressed={backToHome}
    >
      <LoadState load={store.load}>
        {(run) => (
          <RaceBody isSpread>
            <MainTitle fontSize={25} color={readableOnWhite(run.heatColor, theme.text)}>
              {run.heatName}
            </MainTitle>
            <Progress {...run} />
            <Figures>
              <TimeLeft />
              <RaceSummaryItem
                source={raceAssets.coinIcon}
                bigText={run.coinsReward}
                smallText={t('Halvren:Race:duringRaceRaceScreen.reward', { count: run.coinsReward })}
              />
            </Figures>
            <ClearOfToasts>
              <RunEnd />
            </ClearOfToasts>
          </RaceBody>
        )}
      </LoadState>
      <Popups>
        <StopRaceModal />
      </Popups>
    </RaceScreen>
  );
});

const styles = StyleSheet.create({
  stop: { height: 44, paddingHorizontal: 24, borderWidth: 1, borderColor: theme.border, boxShadow: theme.shadow.card },
});

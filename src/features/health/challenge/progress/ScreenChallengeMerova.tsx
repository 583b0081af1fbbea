/*
 * Puts a challenge store around the page and switches between a spinner, a failure with a retry,
 * and the content. The sections read that store from context, so one load feeds them all. The
 * history graph has a load and a failure state of its own, so its failure leaves the rest of the
 * page in place.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { useOnChange, useOnReturn, useWhenOutdated } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { Card } from '@/ui/cards/Card';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { FailedState } from '@/ui/states/FailedState';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { BackIcon } from '@/ui/topBar/BackIcon';
import { Sentence } from '../Sentence';
import { GoldCard } from './GoldCard';
import { GraphChallengePercentage } from './GraphChallengePercentage';
import { GraphPerformanceHistory } from './GraphPerformanceHistory';
import { HorizontalProgressBars } from './HorizontalProgressBars';
import { ChallengeMerovaStoreProvider, useChallengeMerovaStore } from './StoreChallengeMerova';

/** The reward of the user's challenge, and how far they have come towards it. */
export function ScreenChallengeMerova({ params }: ScreenProps<'CHALLENGE_MEROVA'>) {
  // The store receives its ids only when it is constructed. The key remounts the provider for
  // another challenge, which then gets a new store instead of the earlier one's data and window.
  return (
    <ChallengeMerovaStoreProvider key={params.challengeId} ids={params}>
      <ChallengePage />
    </ChallengeMerovaStoreProvider>
  );
}

const ChallengePage = observer(function ChallengePage() {
  // The details are an empty object until the load has data, so the values handed to the sentence
  // can be undefined.
  const { isFetching, load, challengeDetails: details } = useChallengeMerovaStore();
  const hasFailed = load.status === 'failed';
  // Coming back reloads only when the data is old, while the other two hooks receive the refresh
  // without that condition. A successful reload also fetches the graph again, at the window that
  // the user has open.
  useOnChange(load.refresh);
  useOnReturn(() => load.isOld() && load.refresh());
  useWhenOutdated(load.refresh);
  return (
    <ScreenRoot testID="challengeScreen" style={styles.root}>
      <LoadingSpinner isFetching={isFetching}>
        {hasFailed ? (
          <FailedState error={load.error} onRetry={load.retry} />
        ) : (
          <ScrollView showsVerticalScrollIndicator={false}>
            <GoldCard />
            <View style={styles.sections}>
              <Sentence
                goalType={details.goalType}
                level={details.level}
                challengeGoal={details.challengeGoal}
                period={details.challengePeriod}
                unitOfTime={details.challengeUnitOfTime}
                fontSize={17}
              />
              <HorizontalProgressBars />
              <Card style={styles.graphs}>
                <GraphChallengePercentage />
                <GraphPerformanceHistory />
              </Card>
            </View>
          </ScrollView>
        )}
      </LoadingSpinner>
      {/* The gold card holds the way back, and is drawn only after the load. */}
      {(isFetching || hasFailed) && (
        <View style={styles.back}>
          <BackIcon isMerova buttonColor={theme.surface} testID="challengeBack" />
        </View>
      )}
    </ScreenRoot>
  );
});

/**
 * The back button is positioned absolutely and comes last in the tree, so it lies over the spinner
 * or the failure without shifting them. Its start offset follows the reading direction, which puts
 * it on the right in a right-to-left layout.
 */
const styles = StyleSheet.create({
  root: { backgroundColor: theme.background },
  back: {
    position: 'absolute',
    top: 12,
    start: 12,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
  },
  sections: { gap: 16, padding: 16, paddingBottom: 28 },
  graphs: { gap: 20 },
});

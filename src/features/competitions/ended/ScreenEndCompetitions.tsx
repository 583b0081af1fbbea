/*
 * Shows a finished competition by combining two sources: the competition that `CompetitionFrame`
 * hands to its child function, and the leaderboard and leaders read from the store. The provider
 * must therefore wrap both the frame and `Results`. The ranking is the outer component, and the
 * title, reward, prize picture and podium are passed to it as its header.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/params';
import { Confetti } from '../Confetti';
import type { CompetitionData } from '../contract';
import { PrizeImage } from '../description/prizes';
import { CompetitionFrame } from '../live/CompetitionFrame';
import { CompetitionsStoreProvider, useCompetitionsStore } from '../live/StoreCompetitions';
import { Podium } from '../podium/Podium';
import { CompetitionRanking } from '../ranking/CompetitionRanking';
import { getTypeText } from '../typeTexts';
import { VersusHeader } from '../versus/VersusHeader';
import { getCompetitionStatusText } from '../versus/versusTexts';
import { RewardDetails } from './RewardDetails';

/** A finished competition: the prize, the final podium and the ranking. */
export function ScreenEndCompetitions({ params }: ScreenProps<'END_COMPETITIONS'>) {
  // `isFromEndCompetition` sets the store up for this screen. The podium picture from the route
  // travels beside the competition, as a fallback for one that has none of its own.
  return (
    <CompetitionsStoreProvider isFromEndCompetition>
      <CompetitionFrame params={params}>
        {(competition) => <Results competition={competition} cardPodium={params.podiumImage} />}
      </CompetitionFrame>
    </CompetitionsStoreProvider>
  );
}

const Results = observer(function Results({
  competition,
  cardPodium,
}: {
  competition: CompetitionData;
  cardPodium?: string;
}) {
  // The hook finds the store of the provider rendered above, so this component cannot be used
  // outside it.
  const { leaderboardData, competitionLeaders } = useCompetitionsStore();
  // True for exactly one winner; a missing list gives undefined, which is not 1, and so counts
  // like several. The result drives both the title key and the podium, keeping the two in
  // agreement.
  const showOneWinner = competition.competitionWinners?.length === 1;

  // `??` falls back to the route's picture for null or undefined, but keeps an empty string. The
  // prize picture depends on `couponImageUrl` alone, not on the segment flag that `RewardDetails`
  // reads.
  return (
    <CompetitionRanking
      rows={leaderboardData}
      header={
        <>
          <VersusHeader
            competition={competition}
            title={getTypeText(competition.type, showOneWinner ? 'endTitleOneWinner' : 'endTitle')}
            status={getCompetitionStatusText(competition.daysLeftInCompetition)}
          />
          <RewardDetails competition={competition} />
          <View style={styles.celebration}>
            <Confetti />
            <PrizeImage uri={competition.couponImageUrl} />
            <Podium
              competitionType={competition.type}
              competitionLeaders={competitionLeaders}
              podiumImage={competition.podiumBigImage ?? cardPodium}
              showOneWinner={showOneWinner}
              showCrown
            />
          </View>
        </>
      }
    />
  );
});

const styles = StyleSheet.create({
  celebration: { gap: 12 },
});

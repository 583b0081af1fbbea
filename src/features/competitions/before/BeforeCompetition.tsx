import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { Timer } from '@/features/auctions/timers/Timer';
import { LoadState } from '@/ui/states/LoadState';
import { Heading } from '@/ui/text/typography';
import { Prize } from '../description/prizes';
import {
  CompetitionStoreDescriptionProvider,
  useCompetitionStoreDescription,
} from '../description/StoreCompetitionDescription';
import { UserWithTheMustStepPeriod } from '../description/UserWithTheMustStepPeriod';
import { OpenPodium } from '../podium/OpenPodium';
import { defaultStands, getPodiumImg } from '../podium/stands';
import { getTypeText } from '../typeTexts';
import { VersusHeader } from '../versus/VersusHeader';
import { getDaysToCompetitionText } from '../versus/versusTexts';
import { useOpenAtStart } from './useOpenAtStart';

/** A competition that has been announced: when it starts, how to win it, and what it pays. */
export function BeforeCompetition({ competitionId }: { competitionId: number }) {
  return (
    <CompetitionStoreDescriptionProvider competitionId={competitionId} isFromBeforeCompetition>
      <Announcement />
    </CompetitionStoreDescriptionProvider>
  );
}

function Announcement() {
  const { load } = useCompetitionStoreDescription();
  return (
    <LoadState load={load}>
      {(competition) => (
        <ScrollView testID="beforeCompetition" contentContainerStyle={styles.page}>
          <VersusHeader
            competition={competition}
            title={getTypeText(competition.type, 'versusTitle')}
            status={competition.startDate && getDaysToCompetitionText(competition.startDate)}
          />
          {competition.startDate ? <CountdownRow startDate={competition.startDate} /> : null}
          <Row title={t('corvenaOrg:CompetitionDescription:howToWin')}>
            <UserWithTheMustStepPeriod competition={competition} isInLines={isRightToLeft()} />
          </Row>
          <Row title={t('competitions:before.prize')}>
            <Prize {...competition} />
          </Row>
          <OpenPodium
            source={getPodiumImg(competition.relationParticipantsType, defaultStands.circle)}
            width={300}
            picture={images.trophy}
          />
        </ScrollView>
      )}
    </LoadState>
  );
}

function CountdownRow({ startDate }: { startDate: string }) {
  useOpenAtStart(startDate);
  return (
    <Row title={t('competitions:before.startsIn')}>
      <Timer
        isCampaignTimerFromHomeScreen
        isFromBeforeCompetition
        auctionEndAt={startDate}
        styleSmallTimer={styles.timer}
      />
    </Row>
  );
}

function Row({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={styles.row}>
      <Heading role="heading" isCentered>
        {title}
      </Heading>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 28 },
  timer: { alignSelf: 'center' },
  row: { gap: 8, marginHorizontal: 20, marginBottom: 22 },
});

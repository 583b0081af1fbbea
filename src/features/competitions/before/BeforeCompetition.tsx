import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { scale } from '@/editions/scale';
import type { ServedPictureName } from '@/editions/served/all';
import { Timer } from '@/features/auctions/timers/Timer';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { LoadState } from '@/ui/states/LoadState';
import { Body, Heading } from '@/ui/text/typography';
import type { CompetitionDescriptionData } from '../contract';
import { PrizeImage } from '../description/prizes';
import {
  CompetitionStoreDescriptionProvider,
  useCompetitionStoreDescription,
} from '../description/StoreCompetitionDescription';
import { UserWithTheMustStepPeriod } from '../description/UserWithTheMustStepPeriod';
import { ServedPodium } from '../podium/OpenPodium';
import { getPodiumImg } from '../podium/stands';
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
          <Row picture="howToCompeteTitle" title={t('corvenaOrg:CompetitionDescription:howToWin')}>
            <UserWithTheMustStepPeriod competition={competition} isInLines={isRightToLeft()} />
          </Row>
          <Row picture="prizeTitle" title={t('competitions:before.prize')}>
            <RewardInfo {...competition} />
          </Row>
          <AnnouncedPodium {...competition} />
        </ScrollView>
      )}
    </LoadState>
  );
}

function CountdownRow({ startDate }: { startDate: string }) {
  useOpenAtStart(startDate);
  return (
    <Row picture="countdownTitle" title={t('competitions:before.startsIn')}>
      <Timer
        isCampaignTimerFromHomeScreen
        isFromBeforeCompetition
        auctionEndAt={startDate}
        styleSmallTimer={styles.timer}
      />
    </Row>
  );
}

/** The prize's picture, also where an organisation gives coins. */
const RewardInfo = observer(function RewardInfo({ couponTitle, couponImageUrl }: CompetitionDescriptionData) {
  const { isSelfServiceSegment } = useRootStore().userInfoStore;
  return (
    <>
      <Body isCentered style={isSelfServiceSegment && styles.narrow}>
        {couponTitle}
      </Body>
      <PrizeImage uri={couponImageUrl} />
    </>
  );
});

function AnnouncedPodium({ relationParticipantsType }: CompetitionDescriptionData) {
  const { announced, standIn } = getPodiumImg(relationParticipantsType, 'USER_VS_GROUP');
  return <ServedPodium name={announced} source={standIn} width={scale(320)} picture={images.trophy} />;
}

interface RowProps extends PropsWithChildren {
  title: string;
  /** The operator's own lettering. */
  picture: ServedPictureName;
}

function Row({ title, picture, children }: RowProps) {
  return (
    <View style={styles.row}>
      <ServedPicture name={picture} standIn={null} accessibilityLabel={title} style={styles.title}>
        <Heading role="heading" isCentered>
          {title}
        </Heading>
      </ServedPicture>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 28 },
  title: { width: '100%', height: 32 },
  timer: { alignSelf: 'center' },
  narrow: { alignSelf: 'center', width: '70%' },
  row: { gap: 8, marginHorizontal: 20, marginBottom: 22 },
});

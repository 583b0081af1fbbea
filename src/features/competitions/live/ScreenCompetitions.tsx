import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { t } from '@/core/i18n/t';
import { LOG_LEVEL_INFO, sendLog } from '@/core/logging/log';
import type { ScreenProps } from '@/navigation/params';
import { Popups } from '@/ui/overlay/Popups';
import { EmptyState } from '@/ui/states/EmptyState';
import { BeforeCompetition } from '../before/BeforeCompetition';
import type { CompetitionData } from '../contract';
import { MyGroupModal } from '../myStatus/MyGroupModal';
import { MyPersonalStatusModal } from '../myStatus/MyPersonalStatusModal';
import { Podium } from '../podium/Podium';
import { CompetitionRanking } from '../ranking/CompetitionRanking';
import { getTypeText } from '../typeTexts';
import { VersusHeader } from '../versus/VersusHeader';
import { getCompetitionStatusText } from '../versus/versusTexts';
import { CompetitionFrame } from './CompetitionFrame';
import { CompetitionsStoreProvider, useCompetitionsStore } from './StoreCompetitions';

/** A competition until its winners are known: the countdown to its start, then the podium and the ranking. */
export function ScreenCompetitions({ params }: ScreenProps<'COMPETITIONS'>) {
  return (
    <CompetitionsStoreProvider>
      <CompetitionFrame params={params}>
        {(competition) =>
          competition.isBeforeCompetition ? (
            <BeforeCompetition key={competition.competitionId} competitionId={competition.competitionId} />
          ) : (
            <LiveCompetition competition={competition} cardPodium={params.podiumImage} />
          )
        }
      </CompetitionFrame>
    </CompetitionsStoreProvider>
  );
}

const LiveCompetition = observer(function LiveCompetition(props: {
  competition: CompetitionData;
  cardPodium?: string;
}) {
  const { competition, cardPodium } = props;
  const store = useCompetitionsStore();
  return (
    <>
      <CompetitionRanking
        rows={store.leaderboardDataWithZeroSteps}
        onPressOwnCard={store.hasOwnStatus ? store.openOwnStatus : undefined}
        header={
          <>
            <VersusHeader
              competition={competition}
              title={getTypeText(competition.type, 'versusTitle')}
              status={getCompetitionStatusText(competition.daysLeftInCompetition)}
            />
            <LivePodium podiumImage={competition.podiumBigImage ?? cardPodium} />
          </>
        }
      />
      <Popups>
        <MyGroupModal />
        <MyPersonalStatusModal />
      </Popups>
    </>
  );
});

const LivePodium = observer(function LivePodium({ podiumImage }: { podiumImage: string | undefined }) {
  const { competitionType, competitionLeaders, userGroupImage } = useCompetitionsStore();
  useEffect(() => {
    const message = 'Competition Screen podium trigger reload on image change';
    sendLog({
      message,
      extra: { competitionLeaders, userGroupImage },
      level: LOG_LEVEL_INFO,
      tags: 'competition screen podium',
    });
  }, [competitionLeaders, userGroupImage]);

  if (competitionLeaders.length === 0) {
    return (
      <EmptyState
        picture={footprints}
        title={t('competitions:nobodyRanked.title')}
        description={t('competitions:nobodyRanked.description')}
        testID="nobodyRanked"
      />
    );
  }
  return <Podium competitionType={competitionType} competitionLeaders={competitionLeaders} podiumImage={podiumImage} />;
});

import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { LeaderboardList } from '@/features/groups/leaderboard/LeaderboardList';
import type { LeaderboardRowItem } from '@/features/groups/leaderboard/LeaderboardStore';
import { TimeFilterTabs } from '@/features/groups/leaderboard/TimeFilterTabs';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { Siblings } from '@/ui/states/Boundary';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { ScreenHeader } from '@/ui/topBar/ScreenHeader';
import { PLACE_LOOKS } from '../podium/places';
import { FLOATING_CARD_ROOM, FloatingCard } from '../ranking/FloatingCard';
import { LeaderBoardCard } from '../ranking/LeaderBoardCard';
import { LeaderboardStoreProvider, useLeaderboardStore } from './Leaderboard';
import { LeaderItem } from './LeaderItem';

const PICTURE_SIZES = [
  [1, 80],
  [2, 68],
  [3, 58],
] as const;

/** The organisation's leaders, under the bar of the CORVENA_ORG edition. */
export function ScreenLeaderboard() {
  return <Page topBar={<CorvenaOrgCommonTopBar isBack BodyText={t('leaderboard:leaderboardContainer.header')} />} />;
}

/** The same board under the plain header of the other editions. */
export function LeaderboardContainer() {
  return <Page topBar={<ScreenHeader isShowBackButton title={t('leaderboard:leaderboardContainer.header')} />} />;
}

function Page({ topBar }: { topBar: ReactNode }) {
  return (
    <LeaderboardStoreProvider>
      <ScreenRoot>
        {topBar}
        <LeaderboardContent />
      </ScreenRoot>
    </LeaderboardStoreProvider>
  );
}

const LeaderboardContent = observer(function LeaderboardContent() {
  const { board } = useLeaderboardStore();
  const { userImageUrl, gender } = useRootStore().userInfoStore;
  const own = board.currentUserPosition;

  return (
    <>
      <TimeFilterTabs board={board} namesCurrentPeriod />
      <LeaderboardList
        board={board}
        header={<LeadersImagesView />}
        footer={<View style={styles.end} />}
        Row={LeaderboardRow}
      />
      {own && (
        <FloatingCard
          rank={own.position}
          steps={own.steps}
          title={t('CorvenaOrg:leaderBoardCard.me')}
          imageUrl={userImageUrl}
          gender={gender}
        />
      )}
    </>
  );
});

const LeadersImagesView = observer(function LeadersImagesView() {
  const { load } = useLeaderboardStore().board;
  const leaders = load.status === 'ready' ? load.data?.leaderboard : undefined;
  if (!leaders?.length) return null;

  return (
    <View style={[styles.podium, getLtrRow(), leaders.length === 2 && styles.narrow]}>
      <Siblings subject={leaders}>
        {PICTURE_SIZES.slice(0, leaders.length).map(([place, size]) => (
          <LeaderItem
            key={place}
            leader={leaders[place - 1]}
            position={place}
            look={PLACE_LOOKS[place]}
            size={size}
            hidesZero={place === 1}
            isLarge
          />
        ))}
      </Siblings>
    </View>
  );
});

function LeaderboardRow({ item }: { item: LeaderboardRowItem }) {
  return <LeaderBoardCard rank={item.place} title={item.userName} steps={item.steps} imageUrl={item.userImageUrl} />;
}

const styles = StyleSheet.create({
  podium: { alignSelf: 'center', alignItems: 'flex-end', width: '90%', marginVertical: 8 },
  narrow: { width: '60%' },
  end: { height: FLOATING_CARD_ROOM },
});

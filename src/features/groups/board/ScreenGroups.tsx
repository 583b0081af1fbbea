/*
 * Sets up the groups screen around a store of its own, which the provider hands to everything
 * below it. Content turns the route's parameters into loads and waits for the first answer; Board
 * then draws the circles with either the ranking or an invitation to make a group. The selection
 * and the period are kept in the store, so the parts of the screen work together through it and
 * not through each other.
 */
import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useFreshLoad } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadState } from '@/ui/states/LoadState';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { CirclesStrip } from '../leaderboard/CirclesStrip';
import { CurrentUserPosition } from '../leaderboard/CurrentUserPosition';
import { LeaderboardList } from '../leaderboard/LeaderboardList';
import { TimeFilterTabs } from '../leaderboard/TimeFilterTabs';
import { ActionsStrip } from './ActionsStrip';
import { GroupsStoreProvider, useGroupsStore } from './StoreGroups';

export function ScreenGroups({ params }: ScreenProps<'GROUPS'>) {
  return (
    <GroupsStoreProvider>
      <ScreenRoot testID="screenGroups">
        <ScreenTopBar isWithCoins={!getIsCorvenaOrg()} title={t('Groups:topBar.title')} />
        <Content params={params} />
      </ScreenRoot>
    </GroupsStoreProvider>
  );
}

/**
 * Separate from ScreenGroups because the store can be read only beneath the provider, which
 * ScreenGroups itself renders.
 */
function Content({ params }: ScreenProps<'GROUPS'>) {
  const store = useGroupsStore();
  // A join link can bring new parameters to the screen while it is open.
  useEffect(() => void store.getScreenData(params.groupId), [store, params]);
  // Later parameters are added to these, and must not open the form again.
  const { isFromCommunityAddGroup } = params;
  // Stands after the loading effect, and effects run in order, so the board is already being
  // loaded behind the form.
  useEffect(() => {
    if (isFromCommunityAddGroup) store.onPressNewGroup();
  }, [store, isFromCommunityAddGroup]);
  // Later reloads go through refresh and not getScreenData, which would put the selection and the
  // period back to their defaults.
  useFreshLoad(store.load, store.refresh);
  return (
    <LoadState load={store.load}>
      <Board />
    </LoadState>
  );
}

/**
 * An observer of its own, so a new selection or list redraws the board without rendering Content
 * again.
 */
const Board = observer(function Board() {
  const store = useGroupsStore();
  // Used in both branches: someone without a group still needs the circles for making and finding
  // one.
  const strip = (
    <CirclesStrip circles={store.circleElementsList} isSelected={store.isSelected} onPress={store.onPressCircle} />
  );

  if (store.isEmptyScreen) {
    return (
      <>
        {strip}
        <EmptyState
          picture={handshake}
          title={t('Groups:emptyScreen.title')}
          description={t('Groups:emptyScreen.description')}
          action={{ text: t('Groups:emptyScreen.button'), onPress: store.onPressNewGroup }}
          testID="noGroups"
        />
      </>
    );
  }
  return (
    <>
      <LeaderboardList
        board={store.board}
        header={
          <>
            {strip}
            <ActionsStrip />
            <TimeFilterTabs board={store.board} />
          </>
        }
      />
      <CurrentUserPosition board={store.board} groupName={store.selectedGroup?.title} />
    </>
  );
});

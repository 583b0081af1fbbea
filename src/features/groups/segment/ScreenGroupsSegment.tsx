/*
 * Puts together the organisation's leaderboard screen: a provider holds the store, Content loads
 * it from the route's params, and Board draws the circles with either the ranking or the summary
 * below them. Both tabs and the user's own position read the same store.board, so a new circle or
 * period reaches them all. The chosen tab is the one piece of state kept in the component.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { type SegmentId, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { BLACK, LIGHT_BLACK, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { FONT_SEMI } from '@/editions/fonts';
import type { ScreenProps } from '@/navigation/params';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { SegmentedTabs } from '@/ui/paging/SegmentedTabs';
import { LoadState } from '@/ui/states/LoadState';
import { Caption } from '@/ui/text/typography';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { CirclesStrip } from '../leaderboard/CirclesStrip';
import { CurrentUserPosition } from '../leaderboard/CurrentUserPosition';
import { LeaderboardList } from '../leaderboard/LeaderboardList';
import { TimeFilterTabs } from '../leaderboard/TimeFilterTabs';
import { CircleSummary } from './CircleSummary';
import { GroupsSegmentStoreProvider, useGroupsSegmentStore } from './StoreGroupsSegment';

const tabKeys = { FIRST_TAB: 'first', SECOND_TAB: 'second' };

/**
 * Content is a component of its own because the store hook works below the provider, not in the
 * component that renders it.
 */
export function ScreenGroupsSegment({ params }: ScreenProps<'GROUPS_SEGMENT'>) {
  return (
    <GroupsSegmentStoreProvider>
      <ScreenRoot testID="screenGroupsSegment">
        <ScreenTopBar isWithCoins={!getIsCorvenaOrg()} title={t('GroupsSegment:topBar.title')} />
        <Content params={params} />
      </ScreenRoot>
    </GroupsSegmentStoreProvider>
  );
}

/**
 * The effect loads again when the params object changes, so a new entry into a mounted screen
 * resets circle and period. Load errors are kept on store.load, which LoadState receives.
 */
function Content({ params }: ScreenProps<'GROUPS_SEGMENT'>) {
  const store = useGroupsSegmentStore();
  useEffect(() => void store.getScreenData(params), [store, params]);
  return (
    <LoadState load={store.load}>
      <Board />
    </LoadState>
  );
}

const Board = observer(function Board() {
  const store = useGroupsSegmentStore();
  const [tab, setTab] = useState(tabKeys.FIRST_TAB);
  // The selected circle can be missing from the list, so the empty object lets title and dates
  // fall back to undefined.
  const { title, startAt, endAt } = store.circleElementsListSelected ?? {};

  // One header serves both tabs and scrolls with their content. Switching tabs changes its parent,
  // so React mounts it afresh; the selected tab survives because it is held in Board. The store's
  // isSelected and onPressCircle can be handed over bare because the store binds its methods.
  const header = (
    <>
      <CirclesStrip circles={store.circleElementsList} isSelected={store.isSelected} onPress={store.onPressCircle} />
      {!!startAt && <Caption isCentered>{t('GroupsSegment:competitionDates', { startAt, endAt })}</Caption>}
      <SegmentedTabs
        look="underline"
        tabs={[
          { value: tabKeys.FIRST_TAB, label: t('GroupsSegment:tabs.leaders') },
          { value: tabKeys.SECOND_TAB, label: t('GroupsSegment:tabs.summary'), testID: 'summaryTab' },
        ]}
        selected={tab}
        onSelect={setTab}
        labelStyle={getLabelStyles(store.rootStore.userInfoStore.segmentId)}
      />
      <TimeFilterTabs board={store.board} />
    </>
  );

  return (
    <>
      {tab === tabKeys.FIRST_TAB ? (
        <LeaderboardList board={store.board} header={header} />
      ) : (
        <ScrollView>
          {header}
          <CircleSummary />
        </ScrollView>
      )}
      <CurrentUserPosition board={store.board} groupName={title} />
    </>
  );
});

/**
 * The segment is checked first, so its style wins even where getIsCorvenaOrg() is true.
 */
function getLabelStyles(segmentId: SegmentId) {
  if (segmentId === TUSLAN_APP_SEGMENT_ID) return styles.tabBarLabelTuslan;
  return getIsCorvenaOrg() ? styles.tabBarLabelCorvena : styles.tabBarLabel;
}

const styles = StyleSheet.create({
  tabBarLabel: { fontSize: 16, color: BLACK },
  tabBarLabelTuslan: { fontSize: 20, fontFamily: FONT_SEMI, color: TUSLAN_DARK_BLUE },
  tabBarLabelCorvena: { fontSize: 16, color: LIGHT_BLACK },
});

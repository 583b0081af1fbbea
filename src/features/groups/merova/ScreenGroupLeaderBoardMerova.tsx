/*
 * Shows one group's ranking, with the group's header above it and the way out below it. The
 * provider's store carries two loads: `load` for the screen and `board.load` for the rows of the
 * chosen period. The tabs and the pager change the board's period, which asks for new rows, while
 * the header and footer follow `group`. If either load reports that the user was removed, the
 * whole content gives way to the empty state.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { RemovedFromGroupError } from '@/core/groups/askAboutGroup';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { useFreshLoad, useOnChange } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { SegmentedTabs } from '@/ui/paging/SegmentedTabs';
import { LoadState } from '@/ui/states/LoadState';
import { Heading, Strong } from '@/ui/text/typography';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { JoinGroupCode } from '../JoinGroupCode';
import { periodTypes } from '../leaderboard/contract';
import { LeaderboardList } from '../leaderboard/LeaderboardList';
import { TimePaginator } from '../leaderboard/TimeFilterTabs';
import { LeaveGroupButton } from '../leave/LeaveGroupButton';
import { LeaderBoardRowMerova } from './LeaderBoardRowMerova';
import { NoGroupChosen } from './NoGroupChosen';
import { SquareButton } from './SquareButton';
import { GroupLeaderBoardMerovaStoreProvider, useGroupLeaderBoardMerovaStore } from './StoreGroupLeaderBoardMerova';

/**
 * The `key` remounts the provider and all below it when the route names another group, so
 * component state from the previous group is not carried over. The test is for `undefined` alone,
 * so an id of 0 would still open a group.
 */
export function ScreenGroupLeaderBoardMerova({ params: { groupId } }: ScreenProps<'GROUP_LEADER_BOARD_MEROVA'>) {
  return (
    <ScreenRoot>
      <ScreenTopBar isWithCoins title={t('groupsMerova:topBar.title')} />
      {groupId === undefined ? (
        <NoGroupChosen />
      ) : (
        <GroupLeaderBoardMerovaStoreProvider key={groupId} groupId={groupId}>
          <Content />
        </GroupLeaderBoardMerovaStoreProvider>
      )}
    </ScreenRoot>
  );
}

/**
 * Watches both loads, because a removal can come to light in either: on opening the screen, or
 * later when the user picks another period and only the rows are asked for.
 */
const Content = observer(function Content() {
  const { load, board, group, leaving } = useGroupLeaderBoardMerovaStore();
  // Covers the screen's own load only. The rows are kept current by the hooks in `TimePaginator`,
  // further down in the list's header.
  useFreshLoad(load);
  // The ranking is asked for more often than the group, and may be the first to tell.
  const isRemoved = [load, board.load].some(({ error }) => error instanceof RemovedFromGroupError);
  // An invitation may let the user in again.
  useOnChange(() => (isRemoved || load.error) && load.refresh());
  // This return has to stay below the hooks, which React needs in the same order on each render.
  // It also takes the pager and its hooks off the screen, so the `useOnChange` above is what can
  // bring the ranking back.
  if (isRemoved) return <NoGroupChosen isRemoved />;
  // The leave button needs the group's id, so the footer stays out until `group` is there; a group
  // without a name passes an empty string.
  return (
    <LoadState load={load}>
      <LeaderboardList
        board={board}
        Row={LeaderBoardRowMerova}
        header={
          <View style={styles.header}>
            <GroupHeader />
            <TimeFilterButtons />
          </View>
        }
        footer={group && <LeaveGroupButton leaving={leaving} groupId={group.group_id} groupName={group.name ?? ''} />}
      />
    </LoadState>
  );
});

/**
 * Reads the group from the store by itself, and draws nothing while there is none.
 */
const GroupHeader = observer(function GroupHeader() {
  const { group, onPressSettings, onPressAddFriends } = useGroupLeaderBoardMerovaStore();
  if (!group) return null;
  // `ends` pushes its children apart. With a single child the invite button would move to the
  // start of the line, so an empty `View` holds the place of a missing join code.
  return (
    <View style={styles.group}>
      <View style={styles.ends}>
        <Heading writtenAs="name" role="heading" style={styles.name}>
          {group.name}
        </Heading>
        <PlatformTouchable
          aria-label={t('groupLeaderBoardMerova:settings')}
          onPress={onPressSettings}
          style={styles.settings}
          testID="groupSettings"
        >
          <Icon name="settings-outline" color={theme.accentText} />
        </PlatformTouchable>
      </View>
      <View style={styles.ends}>
        {group.password ? <JoinGroupCode code={group.password} /> : <View />}
        <SquareButton
          icon="person-add-outline"
          caption={t('groupLeaderBoardMerova:addFriends')}
          onPress={onPressAddFriends}
          testID="groupInvite"
        />
      </View>
    </View>
  );
});

/**
 * Choosing a tab returns to the present period, even after paging. Paging leaves the tab as it is:
 * on MONTHLY, one step back keeps `selectedPeriodType` at 2 and moves only `periodFrom`, so the
 * label under the tabs is what tells the user which month is on show.
 */
const TimeFilterButtons = observer(function TimeFilterButtons() {
  const { board, dateText } = useGroupLeaderBoardMerovaStore();
  return (
    <>
      <View style={styles.leaders}>
        <CommonImage source={images.trophy} width={26} height={26} />
        <Strong role="heading">{t('groupLeaderBoardMerova:leadersTitle')}</Strong>
      </View>
      <SegmentedTabs
        tabs={[
          { value: periodTypes.DAILY, label: t('groupLeaderBoardMerova:todayPeriod') },
          { value: periodTypes.WEEKLY, label: t('groupLeaderBoardMerova:thisWeekPeriod'), testID: 'period-week' },
          { value: periodTypes.MONTHLY, label: t('groupLeaderBoardMerova:thisMonthPeriod'), testID: 'period-month' },
        ]}
        selected={board.period.selectedPeriodType}
        onSelect={(type) => void board.selectPeriodType(type)}
        indicatorColor={theme.accent}
      />
      <TimePaginator board={board} label={dateText} />
    </>
  );
});

/**
 * In `group`, `paddingEnd` outranks `padding`: three sides get 14 and the end gets 4, where the
 * settings button brings its own space, 84 wide around a centred icon.
 */
const styles = StyleSheet.create({
  header: { gap: 6, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 4 },
  group: { gap: 6, padding: 14, paddingEnd: 4, borderRadius: theme.radius.card, backgroundColor: theme.background },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { flex: 1 },
  settings: { width: 84, height: 44, alignItems: 'center', justifyContent: 'center' },
  leaders: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 10, paddingBottom: 4 },
});

import { makeAutoObservable, reaction } from 'mobx';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { whatsAppInviteToGroup } from '@/core/groups/whatsAppInviteToGroup';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { whyFailed } from '@/core/server/whyFailed';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { showToast } from '@/core/toast/showToast';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import type { GroupId, UserGroup } from '../contract';
import { getGroupPictures } from '../groupPictures';
import { type CircleElement, circlesStripElementTypes, toGroupCircle } from '../leaderboard/circles';
import { type GroupsBoardParams, periodTypes, type Standings } from '../leaderboard/contract';
import { LeaderboardStore } from '../leaderboard/LeaderboardStore';

const { ALL_APP_USERS, CREATE_NEW_GROUP, SEARCH_GROUP, USER_GROUP } = circlesStripElementTypes;

/** The user's groups, and the leaderboard of the one that is selected or of all users. */
export class StoreGroups {
  circleElementsListSelectedId: GroupId = ALL_APP_USERS;
  /** Until the load behind a new selection has been answered. */
  private isEntering = false;
  /** The groups whose board has refused the user. Each is left once, or one that stays listed would be left forever. */
  private readonly closedGroups = new Set<GroupId>();

  readonly board: LeaderboardStore = new LeaderboardStore('getLeaderboard - screenGroups', () =>
    httpCall('screens/groups/getLeaderboard', this.request),
  );

  readonly load = new Load(
    'getScreenData - screenGroups',
    () => httpCall('screens/groups/getData', this.request),
    (answer) => this.showFirstBoard(answer),
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'closedGroups'>(this, { rootStore: false, closedGroups: false }, { autoBind: true });
    // The tabs, the pager and "Try again" ask for the board by themselves.
    reaction(() => this.board.load.error, this.leaveClosedBoard);
  }

  get userGroups(): UserGroup[] {
    return this.load.data?.userGroups ?? [];
  }

  /** CORVENA_ORG has no circle for all users, so without a group it has nothing to rank. */
  get isEmptyScreen(): boolean {
    return getIsCorvenaOrg() && this.userGroups.length === 0;
  }

  get circleElementsList(): CircleElement[] {
    const { segmentId, isShowSubSegmentOnly, subSegmentId, subSegmentName } = this.rootStore.userInfoStore;
    const { allUsersGroupImgSrc, userGroupImgSrc } = getGroupPictures(segmentId);
    const ownSubSegment = isShowSubSegmentOnly && subSegmentId ? subSegmentName : undefined;
    const allUsers: CircleElement = {
      id: ALL_APP_USERS,
      type: ALL_APP_USERS,
      title: ownSubSegment ?? t('Groups:circlesStrip.allUsers.title', null, segmentId),
      emblem: allUsersGroupImgSrc,
      served: 'allMembersIcon',
    };
    return [
      { id: CREATE_NEW_GROUP, type: CREATE_NEW_GROUP, title: t('Groups:circlesStrip.newGroup.title') },
      { id: SEARCH_GROUP, type: SEARCH_GROUP, title: t('Groups:circlesStrip.searchGroup.title') },
      ...(getIsCorvenaOrg() ? [] : [allUsers]),
      ...this.userGroups.map((group) => toGroupCircle(group, userGroupImgSrc)),
    ];
  }

  /** Absent while all users are selected. */
  get selectedGroup(): CircleElement | undefined {
    return this.circleElementsList.find((circle) => circle.type === USER_GROUP && this.isSelected(circle));
  }

  isSelected({ id }: Pick<CircleElement, 'id'>): boolean {
    return isSameId(id, this.circleElementsListSelectedId);
  }

  private get request(): GroupsBoardParams {
    const groupId = this.circleElementsListSelectedId;
    return { groupId, isAllAppUsers: groupId === ALL_APP_USERS, ...this.board.period.params };
  }

  async getScreenData(groupId?: GroupId) {
    this.board.load.cancel();
    this.circleElementsListSelectedId = groupId ?? ALL_APP_USERS;
    this.isEntering = true;
    this.board.period.resetPeriod(periodTypes.DAILY);
    await this.load.run();
    await this.leaveClosedGroup(this.load);
  }

  async refresh() {
    await this.load.refresh();
    if (await this.leaveClosedGroup(this.load)) return;
    const isGone = this.circleElementsListSelectedId !== ALL_APP_USERS && !this.selectedGroup;
    if (isGone) await this.getScreenData();
  }

  async onPressCircle({ id, type }: Pick<CircleElement, 'id' | 'type'>) {
    if (type === CREATE_NEW_GROUP) return this.onPressNewGroup();
    if (type === SEARCH_GROUP) return navigate(routes.SEARCH_GROUPS, { storeGroups: this });
    this.circleElementsListSelectedId = id;
    await this.board.getLeaderboard();
  }

  onPressNewGroup() {
    navigate(routes.GROUP_NEW, { storeGroups: this });
  }

  onPressGroupDetails() {
    navigate(routes.GROUP_DETAILS, { groupId: this.circleElementsListSelectedId, storeGroups: this });
  }

  async onPressInviteFriend() {
    const group = this.selectedGroup;
    if (!group) return;
    const { segmentId } = this.rootStore.userInfoStore;
    await whatsAppInviteToGroup(group.id, group.password, group.title, segmentId, rememberScreen());
  }

  onPressGoToAllEvents() {
    const groupId = this.selectedGroup ? Number(this.selectedGroup.id) : null;
    const segmentId = groupId === null ? this.rootStore.userInfoStore.segmentId : null;
    navigate(routes.EVENTS_LIST, { groupId, segmentId, isAllPendrix: groupId === null && segmentId === null });
  }

  private leaveClosedBoard(error: unknown) {
    const groupId = this.circleElementsListSelectedId;
    if (this.closedGroups.has(groupId) || whyFailed(error) !== 'refused') return;
    this.closedGroups.add(groupId);
    void this.leaveClosedGroup({ error });
  }

  /** Someone who was removed from the selected group is told, and finds the others. */
  private async leaveClosedGroup({ error }: { error: unknown }): Promise<boolean> {
    const isClosed = this.circleElementsListSelectedId !== ALL_APP_USERS && whyFailed(error) === 'refused';
    if (!isClosed) return false;
    showToast(t('Groups:noLongerMember'), 'error', true);
    await this.getScreenData();
    return true;
  }

  private showFirstBoard(standings: Standings) {
    const [firstGroup] = this.userGroups;
    const isSelectionKept = !getIsCorvenaOrg() || (!this.isEntering && this.selectedGroup);
    this.isEntering = false;
    if (isSelectionKept || !firstGroup) return void this.board.show(standings);
    this.circleElementsListSelectedId = firstGroup.group_id;
    void this.board.getLeaderboard();
  }
}

export const [GroupsStoreProvider, useGroupsStore] = createStoreContext((rootStore) => new StoreGroups(rootStore));

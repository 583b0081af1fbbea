/*
 * Keeps the selected circle and loads the user's groups together with a first ranking, while a
 * LeaderboardStore loads the rankings that follow. Both loads read the selection and the period
 * when they start, so these must be set before a load is run. An answer carries the choice it was
 * asked for, and its rows are dropped if the user has chosen otherwise since. Errors of both loads
 * are watched in one place, where a removal from the selected group leads back to the default
 * selection. Other screens get the store itself as storeGroups and call it back after a change.
 */
import { compareStructural, makeAutoObservable, reaction } from 'mobx';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { askAboutGroup, RemovedFromGroupError } from '@/core/groups/askAboutGroup';
import { whatsAppInviteToGroup } from '@/core/groups/whatsAppInviteToGroup';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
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
import { isBeingLeft } from '../leave/LeaveGroup';

const { ALL_APP_USERS, CREATE_NEW_GROUP, SEARCH_GROUP, USER_GROUP } = circlesStripElementTypes;

/** The user's groups, and the leaderboard of the one that is selected or of all users. */
export class StoreGroups {
  /**
   * Holds a group's id or ALL_APP_USERS. The id may come as text from a link, so compare it
   * through isSelected.
   */
  circleElementsListSelectedId: GroupId = ALL_APP_USERS;
  /** The groups that were left because the user is out of them. One that stays listed would be left forever. */
  private readonly leftGroups = new Set<GroupId>();

  readonly board: LeaderboardStore = new LeaderboardStore('getLeaderboard - screenGroups', () =>
    this.ask((request) => httpCall('screens/groups/getLeaderboard', request)),
  );

  readonly load = new Load(
    'getScreenData - screenGroups',
    () => {
      // Read before the request goes out, so that it describes what was asked for and not what is
      // selected when the answer comes.
      const { choice } = this;
      return this.ask(async (request) => ({ ...(await httpCall('screens/groups/getData', request)), choice }));
    },
    (answer) => this.showFirstBoard(answer),
  );

  constructor(readonly rootStore: RootStore) {
    // Has to run before the reactions are made, because autoBind is what ties leaveIfRemoved to
    // this store. It also lets the screens pass methods such as onPressNewGroup as bare handlers.
    makeAutoObservable<this, 'leftGroups'>(this, { rootStore: false, leftGroups: false }, { autoBind: true });
    // The tabs, the pager and "Try again" load by themselves.
    for (const { load } of [this, this.board]) reaction(() => load.error, this.leaveIfRemoved);
  }

  get userGroups(): UserGroup[] {
    return this.load.data?.userGroups ?? [];
  }

  /** CORVENA_ORG has no circle for all users, so without a group it has nothing to rank. */
  get isEmptyScreen(): boolean {
    return getIsCorvenaOrg() && this.userGroups.length === 0;
  }

  /**
   * The circles for making and finding a group come first and stay even when the user has no
   * groups or the list is not loaded yet.
   */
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
    // The check of the type keeps the other circles out, so with all users selected, or a group
    // that is not in the loaded list, this is undefined.
    return this.circleElementsList.find((circle) => circle.type === USER_GROUP && this.isSelected(circle));
  }

  isSelected({ id }: Pick<CircleElement, 'id'>): boolean {
    return isSameId(id, this.circleElementsListSelectedId);
  }

  private get request(): GroupsBoardParams {
    const groupId = this.circleElementsListSelectedId;
    return { groupId, isAllAppUsers: groupId === ALL_APP_USERS, ...this.board.period.params };
  }

  /** Whose steps are ranked, and when. The request writes its dates in a format that the home may change meanwhile. */
  private get choice() {
    const { selectedPeriodType, periodFrom } = this.board.period;
    return { groupId: this.circleElementsListSelectedId, selectedPeriodType, from: periodFrom.toMillis() };
  }

  /**
   * Opens the screen afresh on a group or on all users. The selection and the period are set
   * before the load is run, since the request is built from them.
   */
  async getScreenData(groupId?: GroupId) {
    // A ranking still on its way belongs to the earlier selection and could otherwise land on the
    // new one.
    this.board.load.cancel();
    this.select(groupId ?? ALL_APP_USERS);
    this.board.period.resetPeriod(periodTypes.DAILY);
    await this.load.run();
  }

  /**
   * Reloads without touching the selection, unless its group has gone. A group that the user has
   * just left is given up at once, without first asking for its ranking.
   */
  async refresh(leftGroupId?: GroupId) {
    if (leftGroupId !== undefined && this.isSelected({ id: leftGroupId })) return this.getScreenData();
    const isLoaded = await this.load.refresh();
    // A failed reload says nothing about membership, so the selection stays. All users are left
    // out of the check because they never have a selected group.
    const isGone = isLoaded && this.circleElementsListSelectedId !== ALL_APP_USERS && !this.selectedGroup;
    if (isGone) await this.getScreenData();
  }

  async onPressCircle({ id, type }: Pick<CircleElement, 'id' | 'type'>) {
    if (type === CREATE_NEW_GROUP) return this.onPressNewGroup();
    if (type === SEARCH_GROUP) return navigate(routes.SEARCH_GROUPS, { storeGroups: this });
    // The period is kept and the list of groups is not asked for again; just the ranking is new.
    this.select(id);
    await this.board.getLeaderboard();
  }

  onPressNewGroup() {
    navigate(routes.GROUP_NEW, { storeGroups: this });
  }

  onPressGroupDetails() {
    navigate(routes.GROUP_DETAILS, { groupId: this.circleElementsListSelectedId, storeGroups: this });
  }

  /**
   * Does nothing while all users are selected. The screen is remembered before the link is asked
   * for, so an answer that comes late can tell whether the user is still there.
   */
  async onPressInviteFriend() {
    const group = this.selectedGroup;
    if (!group) return;
    const { segmentId } = this.rootStore.userInfoStore;
    await whatsAppInviteToGroup(group.id, group.password, group.title, segmentId, rememberScreen());
  }

  onPressGoToAllEvents() {
    // The feed is narrowed by the group, or else by the segment, or else not at all. Group '11'
    // gives groupId 11, segmentId null and isAllPendrix false; all users in segment 5 give null, 5
    // and false; without a segment they give null, null and true.
    const groupId = this.selectedGroup ? Number(this.selectedGroup.id) : null;
    const segmentId = groupId === null ? this.rootStore.userInfoStore.segmentId : null;
    navigate(routes.EVENTS_LIST, { groupId, segmentId, isAllPendrix: groupId === null && segmentId === null });
  }

  private select(groupId: GroupId) {
    // Choosing a group anew forgets that it was left, so another removal from it is announced
    // again.
    this.leftGroups.delete(groupId);
    this.circleElementsListSelectedId = groupId;
  }

  private ask<Answer>(call: (request: GroupsBoardParams) => Promise<Answer>): Promise<Answer> {
    // Read once, so the group that is asked about is the one in the request even if the selection
    // changes meanwhile. All users skip the question, as nobody can be removed from them.
    const { request } = this;
    return request.isAllAppUsers ? call(request) : askAboutGroup(request.groupId, () => call(request));
  }

  /** Someone who was removed from the selected group is told, and finds the others. */
  private leaveIfRemoved(error: unknown) {
    if (!(error instanceof RemovedFromGroupError)) return;
    const { groupId } = error;
    // A late error about a group that is no longer selected is ignored, and so is a second one
    // about a group already left.
    if (!this.isSelected({ id: groupId }) || this.leftGroups.has(groupId)) return;
    // Marked before the reload, which in CORVENA_ORG may select the same group again as the first
    // of the list. The next refusal then stops here instead of starting another reload.
    this.leftGroups.add(groupId);
    // Someone who is leaving by their own choice needs no message, but is still taken to the
    // default selection.
    if (!isBeingLeft(groupId)) showToast(t('Groups:noLongerMember'), 'error', true);
    void this.getScreenData();
  }

  /** The rows that came with the groups are shown, unless the user has turned to others since they were asked for. */
  private showFirstBoard({ choice, ...standings }: Standings & { choice: object }) {
    const [firstGroup] = this.userGroups;
    // In CORVENA_ORG the default of all users matches no circle, so the first group takes its
    // place. The rows that came were not asked for that group, so its own ranking is requested.
    if (getIsCorvenaOrg() && firstGroup && !this.selectedGroup) {
      // Set directly and not through select, which would clear the mark in leftGroups and let a
      // refused first group be left over and over.
      this.circleElementsListSelectedId = firstGroup.group_id;
      void this.board.getLeaderboard();
    } else if (compareStructural(choice, this.choice)) {
      void this.board.show(standings);
    }
  }
}

export const [GroupsStoreProvider, useGroupsStore] = createStoreContext((rootStore) => new StoreGroups(rootStore));

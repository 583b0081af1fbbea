/*
 * Loads a group and its leaderboard from one server answer. On mount, load asks for the board's
 * current period, hands the answer to the board if that period still stands, and picks this group
 * out of the user's list. The group's creation day then becomes the earliest day of the board's
 * period. Later changes of period go through the board's own loader, which calls the same getData,
 * so both paths depend on board.period being set before the request is built.
 */
import { compareStructural, makeAutoObservable, observableRef } from 'mobx';
import { DATE_FORMAT } from '@/core/format/datePatterns';
import { formatDate, inUserZone } from '@/core/format/dates';
import { formatRange } from '@/core/format/range';
import { askAboutGroup } from '@/core/groups/askAboutGroup';
import { whatsAppInviteToGroup } from '@/core/groups/whatsAppInviteToGroup';
import { getLanguage } from '@/core/i18n/locale';
import { isSameId } from '@/core/isSameId';
import { logException } from '@/core/logging/log';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { GroupId, UserGroup } from '../contract';
import { periodTypes } from '../leaderboard/contract';
import { LeaderboardStore } from '../leaderboard/LeaderboardStore';
import { LeaveGroup } from '../leave/LeaveGroup';

const LOAD_TAG = 'getScreenData - groupLeaderBoardMerova';

/** One Merova group and its leaderboard, which pages back no further than the group's creation. */
export class StoreGroupLeaderBoardMerova {
  /** Absent when the server no longer lists the group among the user's. */
  group: UserGroup | undefined = undefined;

  readonly board: LeaderboardStore = new LeaderboardStore(
    'getLeaderBoardData - groupLeaderBoardMerova',
    () => this.getData(),
    DATE_FORMAT,
  );

  readonly load = new Load(
    LOAD_TAG,
    async () => {
      // The params are read in the same step in which getData builds its request, so they name the
      // period that the answer belongs to.
      const { params } = this.board.period;
      return { ...(await this.getData()), params };
    },
    ({ params, ...answer }) => {
      // The user may have turned to another period since.
      if (compareStructural(params, this.board.period.params)) void this.board.show(answer);
      // The group does not depend on the period, so it is taken even from a late answer. An answer
      // without userGroups leaves the group and the paging limit as they were.
      if (answer.userGroups) this.setGroup(answer.userGroups.find(({ group_id }) => isSameId(group_id, this.groupId)));
    },
  );

  readonly leaving = new LeaveGroup((isStillHere) => {
    if (!isStillHere) return;
    // On its way out, the screen must not say that the user was removed.
    this.board.load.cancel();
    navigate(routes.GROUPS_MEROVA);
  });

  constructor(readonly groupId: GroupId) {
    // The group is replaced whole, so a change inside it would not be noticed. With autoBind,
    // methods can be handed over as press handlers and keep their this.
    makeAutoObservable(this, { group: observableRef }, { autoBind: true });
  }

  /**
   * For the week of 16 to 22 February this gives "16.02 - 22.02", and for that month "February
   * 2025".
   */
  get dateText(): string {
    const { selectedPeriodType, periodFrom, periodTo } = this.board.period;
    if (selectedPeriodType === periodTypes.DAILY) return formatDate(periodFrom);
    if (selectedPeriodType === periodTypes.WEEKLY) {
      return formatRange(formatDate(periodFrom, 'DD.MM'), formatDate(periodTo, 'DD.MM'));
    }
    // Taking the last word leaves a month name without spaces whole.
    const month = formatDate(periodFrom, 'MMMM');
    // Some Arabic locales give a month two names.
    return `${getLanguage() === 'ar' ? month.split(' ').pop() : month} ${periodFrom.year}`;
  }

  onMount() {
    return this.load.run();
  }

  /**
   * Does nothing until the group has loaded, or once it was found missing, since the invitation
   * needs its name and password.
   */
  async onPressAddFriends() {
    const { group } = this;
    if (!group) return;
    const { group_id, password, name } = group;
    await whatsAppInviteToGroup(group_id, password, name, MEROVA_SEGMENT_ID, rememberScreen());
  }

  /**
   * Works without a loaded group too: the id is known from the start, and name and password then
   * go along as undefined.
   */
  onPressSettings() {
    const { groupId, group } = this;
    navigate(routes.GROUP_SETTINGS_MEROVA, { groupId, groupName: group?.name, groupPassword: group?.password });
  }

  /**
   * The request is complete before askAboutGroup is called, so a later turn of the period cannot
   * change it.
   */
  private getData() {
    const { groupId, board } = this;
    const request = { groupId, isAllAppUsers: false, ...board.period.params };
    return askAboutGroup(groupId, () => httpCall('screens/groups/getData', request));
  }

  /**
   * A missing group is logged rather than thrown, and it also lifts the paging limit. The creation
   * time is moved to the user's zone first: 20:00 UTC is already the next day in Tokyo.
   */
  private setGroup(group: UserGroup | undefined) {
    if (!group) logException(new Error(`The group ${this.groupId} is not among the user's groups`), LOAD_TAG);
    this.group = group;
    this.board.period.earliestDay = group?.created_at ? inUserZone(group.created_at) : undefined;
  }
}

export const [GroupLeaderBoardMerovaStoreProvider, useGroupLeaderBoardMerovaStore] = createStoreContext(
  (_rootStore, { groupId }: { groupId: GroupId }) => new StoreGroupLeaderBoardMerova(groupId),
);

/*
 * Keeps the selected circle and loads its leaderboard. Entering the screen selects a circle,
 * resets the period and fetches circles and first standings in one request; later presses on a
 * circle fetch the board alone. The selection is shared state that the board's loader reads when
 * it runs, so it has to be set before the board is asked for. The circles themselves are derived
 * from the loaded data.
 */
import { makeAutoObservable } from 'mobx';
import { askAboutGroup, RemovedFromGroupError } from '@/core/groups/askAboutGroup';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { showToast } from '@/core/toast/showToast';
import type { RootStore } from '@/shell/RootStore';
import type { GroupId } from '../contract';
import { type CircleElement, circlesStripElementTypes, type CircleType } from '../leaderboard/circles';
import {
  type PeriodParams,
  periodTypes,
  type SegmentScope,
  type Standings,
  type SumScope,
} from '../leaderboard/contract';
import { LeaderboardStore } from '../leaderboard/LeaderboardStore';
import { getCircleElementsList } from './segmentCircles';

const { SEGMENT_CIRCLE, USER_GROUP, COMPETITON_GROUP, COMPETITION_SUM_ALL } = circlesStripElementTypes;

export interface SegmentEntryParams {
  groupId?: GroupId | null;
  competitionId?: number | null;
  isMonthly?: boolean;
  isSumCompetitionDefault?: boolean | number | null;
}

/**
 * The order is the precedence: sum, then competition, then group, and otherwise the whole
 * organisation. Null and 0 count as not given. Number turns a group id of '21' into 21.
 */
function getEntryScope({
  groupId,
  competitionId,
  isSumCompetitionDefault,
}: SegmentEntryParams): SegmentScope | SumScope {
  if (isSumCompetitionDefault) return { competitionId: isSumCompetitionDefault, isSumCompetition: true };
  if (competitionId) return { competitionId };
  return groupId ? { groupId: Number(groupId) } : { isSegment: true };
}

/**
 * Without a circle, or for the organisation's own, id is NaN; the default case does not use it.
 */
function getLeaderboardOf(circle: CircleElement | undefined, period: PeriodParams): Promise<Standings> {
  const id = Number(circle?.id);
  const ask = (scope: SegmentScope) => httpCall('screens/groupsSegment/getLeaderboard', { ...scope, ...period });
  switch (circle?.type) {
    case COMPETITION_SUM_ALL:
      // Sum circles have negative ids, so -(-301) asks for competition 301.
      return httpCall('screens/groupsSegment/getSumLeaderboard', { competitionId: -id, ...period });
    case COMPETITON_GROUP:
      return ask({ competitionId: id });
    case USER_GROUP:
      return ask({ groupId: id });
    default:
      return ask({ isSegment: true });
  }
}

/** The leaderboards of the user's organisation, of their groups in it and of their competitions. */
export class StoreGroupsSegment {
  circleElementsListSelectedId: GroupId = SEGMENT_CIRCLE;
  /** A group and a competition may have the same number. */
  circleElementsListSelectedType: CircleType = SEGMENT_CIRCLE;

  readonly board: LeaderboardStore = new LeaderboardStore('getLeaderboard - screenGroupsSegment', (period) =>
    getLeaderboardOf(this.circleElementsListSelected, period),
  );

  /**
   * The entry is returned along with the answer, so that showFirstBoard judges the standings by
   * the params they were requested with.
   */
  readonly load = new Load(
    'getScreenData - screenGroupsSegment',
    async (entry: SegmentEntryParams) => {
      const request = { ...getEntryScope(entry), ...this.board.period.params };
      const ask = () => httpCall('screens/groupsSegment/getData', request);
      return { ...(await (entry.groupId ? askAboutGroup(entry.groupId, ask) : ask())), entry };
    },
    ({ entry, ...standings }) => this.showFirstBoard(standings, entry),
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /**
   * Until the first load succeeds there is no data, and the list holds just the organisation's
   * circle.
   */
  get circleElementsList(): CircleElement[] {
    const { userCompetitions, userSegmentGroups } = this.load.data ?? {};
    return getCircleElementsList(this.rootStore.userInfoStore, userCompetitions, userSegmentGroups);
  }

  get circleElementsListSelected(): CircleElement | undefined {
    return this.circleElementsList.find(this.isSelected);
  }

  isSelected({ id, type }: Pick<CircleElement, 'id' | 'type'>): boolean {
    return type === this.circleElementsListSelectedType && isSameId(id, this.circleElementsListSelectedId);
  }

  /**
   * The order matters. Cancelling first keeps a late board of the previous circle from landing on
   * the new one, and the period is reset before the run because the request copies its params.
   */
  async getScreenData(entry: SegmentEntryParams) {
    this.board.load.cancel();
    const { competitionId, groupId } = entry;
    if (competitionId) this.select({ id: competitionId, type: COMPETITON_GROUP });
    else if (groupId) this.select({ id: groupId, type: USER_GROUP });
    else this.select({ id: SEGMENT_CIRCLE, type: SEGMENT_CIRCLE });
    this.board.period.resetPeriod(entry.isMonthly ? periodTypes.MONTHLY : periodTypes.DAILY);
    await this.load.run(entry);
    // A failed run leaves its error on load instead of throwing. For a group the user was removed
    // from, the screen falls back to the organisation; that second call has no groupId, so it
    // stops here and cannot recurse further.
    if (!groupId || !(this.load.error instanceof RemovedFromGroupError)) return;
    showToast(t('Groups:noLongerMember'), 'error', true);
    await this.getScreenData({});
  }

  async onPressCircle(circle: Pick<CircleElement, 'id' | 'type'>) {
    this.select(circle);
    await this.board.getLeaderboard();
  }

  /**
   * Id and type change together, as isSelected needs both to match.
   */
  private select({ id, type }: Pick<CircleElement, 'id' | 'type'>) {
    this.circleElementsListSelectedId = id;
    this.circleElementsListSelectedType = type;
  }

  private showFirstBoard(standings: Standings, { isSumCompetitionDefault }: SegmentEntryParams) {
    const firstSum = this.circleElementsList.find(({ type }) => type === COMPETITION_SUM_ALL);
    // Entering with { groupId: 21 } keeps that group's board. With the sum flag as well, the first
    // sum may still take over.
    const isChosenByRoute = this.circleElementsListSelectedId !== SEGMENT_CIRCLE && !isSumCompetitionDefault;
    const isSumFirst = this.rootStore.userInfoStore.segmentFeatures?.isShowSumCompetitionsCircleDefault;
    if (!firstSum || !isSumFirst || isChosenByRoute) return void this.board.show(standings);

    this.select(firstSum);
    // The rows that came with the screen are the sum's only when the route asked for them.
    void (isSumCompetitionDefault ? this.board.show(standings) : this.board.getLeaderboard());
  }
}

export const [GroupsSegmentStoreProvider, useGroupsSegmentStore] = createStoreContext(
  (rootStore) => new StoreGroupsSegment(rootStore),
);

import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { getIsVersionWithChat } from '@/core/versions/getIsVersionWithChat';
import { replace } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import type { RootStore } from '@/shell/RootStore';
import { type CompetitionType, isGroupCompetition, isImprovementCompetition } from '../competitionTypes';
import type {
  CompetitionData,
  CompetitionLeader,
  CompetitionLeaderboardRow,
  CompetitionScreenData,
  FloatingCardData,
} from '../contract';
import { createTop3Leaders } from '../podium/leaders';

export interface CompetitionParams {
  competitionId?: number;
  isFromNotification?: boolean;
  /** The home card's picture of the podium, for a record that names none. */
  podiumImage?: string;
}

interface Entry {
  competitionId: number;
  isFromNotification?: boolean;
}

/** The competition's record, or why the user sees another screen: its description comes first, or it is not for them. */
type Answer = { record: CompetitionScreenData } | { unreadId: number } | { isRefused: true };

/** The competition last opened: its record, its ranking, and the sheets that tell where the user stands in it. */
export class StoreCompetitions {
  competitionId: number | undefined = undefined;
  competitionData: CompetitionData | undefined = undefined;
  floatingCardData: FloatingCardData | undefined = undefined;
  leaderboardData: CompetitionLeaderboardRow[] = [];
  leaderboardDataWithZeroSteps: CompetitionLeaderboardRow[] = [];
  competitionLeaders: CompetitionLeader[] = [];
  userGroupImage: string | undefined = undefined;
  isShowMyGroupModalVisible = false;
  isPersonalStatusModalVisible = false;

  readonly load = new Load(
    'StoreCompetitions-getScreenData',
    async (entry: Entry) => {
      const isStillHere = rememberScreen();
      const answer = await this.request(entry);
      if (!('record' in answer) && !isStillHere()) throw new Error('Another screen has covered the competition.');
      return answer;
    },
    (answer) => this.show(answer),
  );

  readonly myGroup = new Load('StoreCompetitions-getMyGroupData', ({ competitionId, myGroupId }: CompetitionData) =>
    httpCall('screens/getMyGroupData', { competitionId, groupId: myGroupId }).then(extraOf),
  );

  readonly personalStatus = new Load(
    'StoreCompetitions-getMyPersonalCompetitionModal',
    ({ competitionId, myGroupId }: CompetitionData) =>
      httpCall('screens/getMyPersonalCompetitionModalData', { competitionId, groupId: myGroupId }).then(extraOf),
  );

  constructor(
    readonly rootStore: RootStore,
    private readonly isFromEndCompetition?: true,
  ) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get competitionType(): CompetitionType {
    return this.competitionData?.type;
  }

  /** A competition that spans the organisation needs a switch of its own to have a chat. */
  get isChatOn(): boolean {
    const { segmentFeatures, chatToken } = this.rootStore.userInfoStore;
    const fitsChat = !this.competitionData?.isFullSegment || segmentFeatures?.isSmallFullSegemntCompetition;
    return Boolean(segmentFeatures?.groupCompetitonChat && fitsChat && chatToken) && getIsVersionWithChat();
  }

  /** Whether the user's own card has a sheet to open. */
  get hasOwnStatus(): boolean {
    return isGroupCompetition(this.competitionType) || isImprovementCompetition(this.competitionType);
  }

  async getScreenData({ competitionId, isFromNotification }: CompetitionParams) {
    if (!competitionId) return navigateToHomeNew();
    if (!isSameId(competitionId, this.competitionId)) {
      this.competitionId = competitionId;
      this.setRecord(undefined);
      this.closeModals();
    }
    const start = this.competitionData && !isFromNotification ? this.load.refresh : this.load.run;
    await start({ competitionId, isFromNotification });
  }

  /** The user is back: others have walked on meanwhile. */
  async comeBack() {
    if (this.load.isOld() || this.load.isOutdated()) await this.getScreenData({ competitionId: this.competitionId });
  }

  async openOwnStatus() {
    const competition = this.competitionData;
    if (!competition) return;
    if (isGroupCompetition(competition.type)) {
      const { segmentId } = this.rootStore.userInfoStore;
      sendAnalyticsEvent(analyticsEvents.COMPETITIONS_PRESSED_FLOATING_LEADERBOARD_CARD, { segmentId });
      this.isShowMyGroupModalVisible = true;
      await this.myGroup.run(competition);
    } else {
      this.isPersonalStatusModalVisible = true;
      await this.personalStatus.run(competition);
    }
  }

  closeModals() {
    this.isShowMyGroupModalVisible = false;
    this.isPersonalStatusModalVisible = false;
  }

  dispose() {
    this.closeModals();
  }

  private async request({ competitionId, isFromNotification }: Entry): Promise<Answer> {
    if (isFromNotification && !(await httpCall('screens/competitions/getIsSeenDescription', { competitionId })))
      return { unreadId: competitionId };
    const { isFromEndCompetition } = this;
    const answer = await httpCall('screens/competitions/getCompetitionScreenData', {
      competitionId,
      isFromEndCompetition,
    });
    return answer.isSuccess ? { record: answer.extra } : { isRefused: true };
  }

  private show(answer: Answer) {
    if ('record' in answer) {
      this.setRecord(answer.record);
      this.refreshOwnStatus();
    } else if ('unreadId' in answer)
      replace(routes.COMPETITION_DESCRIPTION, { competitionId: answer.unreadId, isFromNotification: true });
    else navigateToHomeNew();
  }

  /** An open sheet shows the record's figures beside its own, which must be as new. */
  private refreshOwnStatus() {
    const competition = this.competitionData;
    if (!competition) return;
    if (this.isShowMyGroupModalVisible) void this.myGroup.refresh(competition);
    if (this.isPersonalStatusModalVisible) void this.personalStatus.refresh(competition);
  }

  private setRecord(record: CompetitionScreenData | undefined) {
    const ranked = record?.leaderboard ?? [];
    this.competitionData = record?.competitionData;
    this.floatingCardData = record?.floatingCardData;
    this.userGroupImage = record?.floatingCardData?.imageUrl;
    this.leaderboardData = ranked;
    this.leaderboardDataWithZeroSteps = [...ranked, ...(record?.zeroStepsLeaderboard ?? [])];
    this.competitionLeaders = createTop3Leaders(ranked, this.competitionType);
  }
}

/** The live screen shares the root's store, where a new group picture can reach it; the end screen has its own. */
export const [CompetitionsStoreProvider, useCompetitionsStore] = createStoreContext(
  (rootStore, { isFromEndCompetition }: { isFromEndCompetition?: true }) =>
    isFromEndCompetition ? new StoreCompetitions(rootStore, true) : rootStore.screens.storeCompetitions,
);

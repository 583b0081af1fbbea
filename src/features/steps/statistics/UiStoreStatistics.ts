import type { DateTime } from 'luxon';
import { compareShallow, makeAutoObservable, runInAction } from 'mobx';
import { DATE_FORMAT } from '@/core/format/datePatterns';
import { endOf, formatDate, startOf } from '@/core/format/dates';
import { askAboutGroup, RemovedFromGroupError } from '@/core/groups/askAboutGroup';
import type { MyGroup } from '@/core/groups/contract';
import { whatsAppInviteToGroup } from '@/core/groups/whatsAppInviteToGroup';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { Load } from '@/core/state/Load';
import { showToast } from '@/core/toast/showToast';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { navigateToGroupSettings } from '@/navigation/shortcuts';
import type { RootStore } from '@/shell/RootStore';
import { type Period, PERIOD_DAILY, PERIOD_MONTHLY, type StatisticsRequest } from './contract';
import { periods } from './periods';
import {
  buildStripElements,
  getSegmentElement,
  soleElement,
  STRIP_ELEMENT_ALL_USERS_IN_PENDRIX,
  STRIP_ELEMENT_GROUP,
  STRIP_ELEMENT_ME,
  STRIP_ELEMENT_NEW_GROUP_BUTTON,
  STRIP_ELEMENT_SEGMENT,
  keyOf,
  type StripElement,
  type StripElementType,
} from './stripElements';
import { whatsAppShareMyPosition } from './whatsAppShareMyPosition';

/** The day of a date pattern, with its separator. */
const DAY_TOKEN = /D+\W|\WD+$/;

/** Whose steps the statistics screen shows and for which period, and the figures of that choice. */
export class UiStoreStatistics {
  selected = soleElement(STRIP_ELEMENT_ME);
  filterPeriod: Period = PERIOD_DAILY;
  isFilterOpen = false;
  /** Each kind of period keeps its own place. */
  private periodsBack: Partial<Record<Period, number>> = {};

  /** The answer, with whom and what period it is about: the choice may have moved on since. */
  readonly load = new Load(
    'UiStoreStatistics-fetchStatistics',
    async (about: StripElement, request: StatisticsRequest) => {
      const ask = () => httpCall('getStatistics', request);
      const answer = await (request.groupId === null ? ask() : askAboutGroup(request.groupId, ask));
      return { ...answer, about, request };
    },
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get stripElements(): StripElement[] {
    return buildStripElements(this.rootStore.userInfoStore, this.rootStore.groupsStore.groups);
  }

  get selectedGroup(): MyGroup | undefined {
    const groupId = this.selectedIdOf(STRIP_ELEMENT_GROUP);
    return this.rootStore.groupsStore.groups.find(({ group_id }) => isSameId(group_id, groupId));
  }

  get isStripElementsSelectedTypeIsSegmentRelated(): boolean {
    return this.selected.type === STRIP_ELEMENT_SEGMENT || Boolean(this.selectedGroup?.segment_id);
  }

  get isCanGoBackwards(): boolean {
    return this.shownPeriodsBack < periods[this.filterPeriod].backLimit;
  }

  get isCanGoForward(): boolean {
    return this.shownPeriodsBack > 0;
  }

  /** Only a place that was loaded for the present choice can be shared. */
  get currUserPosition() {
    const { data, error, isFetching } = this.load;
    return error || isFetching ? undefined : data?.currUserPosition;
  }

  private get shownPeriodsBack(): number {
    return this.periodsBack[this.filterPeriod] ?? 0;
  }

  private get dateFormat(): string {
    return this.rootStore.userInfoStore.dateFormat ?? DATE_FORMAT;
  }

  /** The shown period in the user's date pattern. A day has no end, and a month starts without its day. */
  getPeriodTexts() {
    const start = this.getPeriodStart();
    const { filterPeriod, dateFormat } = this;
    return {
      periodStart: formatDate(start, filterPeriod === PERIOD_MONTHLY ? dateFormat.replace(DAY_TOKEN, '') : dateFormat),
      periodEnd: filterPeriod === PERIOD_DAILY ? '' : formatDate(endOf(periods[filterPeriod].unit, start), dateFormat),
    };
  }

  /** The screen's entry: back to today, on the user alone or else on the widest circle that is theirs. */
  async resetData(isopenOnMe: boolean) {
    this.periodsBack = {};
    this.filterPeriod = PERIOD_DAILY;
    this.isFilterOpen = false;
    this.selected = this.getFirstElement(isopenOnMe);
    // The last visit's figures must not be shown, or shared, under this visit's circle.
    this.load.reset();
    await this.rootStore.groupsStore.fetchMyGroups();
    await this.fetchStatistics();
  }

  /** The screen is back in view. Meanwhile the user may have walked, joined a group, or renamed or left the one on show. */
  async comeBack(isopenOnMe: boolean) {
    // The entry brings the groups itself.
    if (this.load.status === 'loading') return;
    await this.rootStore.groupsStore.fetchMyGroups();
    const isSelected = (element: StripElement) => keyOf(element) === keyOf(this.selected);
    this.selected = this.stripElements.find(isSelected) ?? this.getFirstElement(isopenOnMe);
    await this.fetchStatistics();
  }

  async selectStripElement(element: StripElement) {
    if (element.type === STRIP_ELEMENT_NEW_GROUP_BUTTON) {
      return navigate(routes.GROUPS, { isFromCommunityAddGroup: true });
    }
    this.selected = element;
    await this.fetchStatistics();
  }

  onFilterPress() {
    this.isFilterOpen = !this.isFilterOpen;
  }

  onFilterChanged(period: Period) {
    this.filterPeriod = period;
    return this.fetchStatistics();
  }

  periodGoBackwards() {
    return this.page(1);
  }

  periodGoFarwards() {
    return this.page(-1);
  }

  async fetchStatistics() {
    const request = this.getRequest();
    await this.load.refresh(this.selected, request);
    const { data, error } = this.load;
    if (error instanceof RemovedFromGroupError) return this.leaveClosedGroup();
    if (!error || compareShallow(data?.request, request)) return;
    // The last figures are those of another circle or period.
    runInAction(() => (this.load.status = 'failed'));
  }

  onPressGoToAllEvents(isopenOnMe: boolean) {
    navigate(routes.EVENTS_LIST, {
      groupId: this.selectedIdOf(STRIP_ELEMENT_GROUP),
      segmentId: this.selectedIdOf(STRIP_ELEMENT_SEGMENT),
      isAllPendrix: this.selected.type === STRIP_ELEMENT_ALL_USERS_IN_PENDRIX,
      isopenOnMe,
    });
  }

  onPressGoToInformation() {
    if (this.selectedGroup) navigateToGroupSettings(this.selectedGroup.group_id);
  }

  async shareMyPosition() {
    if (!this.currUserPosition) return;
    await whatsAppShareMyPosition({
      ...this.getPeriodTexts(),
      position: this.currUserPosition,
      among: this.selected,
      period: this.filterPeriod,
      isCurrentPeriod: !this.isCanGoForward,
      segmentId: this.rootStore.userInfoStore.segmentId,
    });
  }

  async inviteFriend() {
    if (!this.selectedGroup) return;
    const { group_id, password, name } = this.selectedGroup;
    await whatsAppInviteToGroup(group_id, password, name, this.rootStore.userInfoStore.segmentId, rememberScreen());
  }

  /** Someone who was removed from the selected group is told, and finds the other circles. */
  private async leaveClosedGroup() {
    showToast(t('Groups:noLongerMember'), 'error', true);
    this.selected = this.getFirstElement(false);
    await this.rootStore.groupsStore.fetchMyGroups();
    await this.fetchStatistics();
  }

  private getRequest(): StatisticsRequest {
    return {
      groupId: this.selectedIdOf(STRIP_ELEMENT_GROUP),
      segmentId: this.selectedIdOf(STRIP_ELEMENT_SEGMENT),
      period: this.filterPeriod,
      startOfPeriod: formatDate(this.getPeriodStart(), this.dateFormat),
      isFilterByUserId: this.selected.type === STRIP_ELEMENT_ME,
    };
  }

  private getFirstElement(isopenOnMe: boolean): StripElement {
    if (isopenOnMe) return soleElement(STRIP_ELEMENT_ME);
    return getSegmentElement(this.rootStore.userInfoStore) ?? soleElement(STRIP_ELEMENT_ALL_USERS_IN_PENDRIX);
  }

  private page(periodsBack: number) {
    this.periodsBack[this.filterPeriod] = this.shownPeriodsBack + periodsBack;
    return this.fetchStatistics();
  }

  private getPeriodStart(): DateTime {
    const { unit } = periods[this.filterPeriod];
    return startOf(unit).minus({ [unit]: this.shownPeriodsBack });
  }

  private selectedIdOf(type: StripElementType): number | null {
    return this.selected.type === type ? Number(this.selected.id) : null;
  }
}

import { makeAutoObservable, observableRef } from 'mobx';
import { getNow, inJerusalem, isDate1AfterDate2 } from '@/core/format/dates';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';
import { RUNNING_GROUPS_PAGE_SIZE, type RunningGroup } from './contract';

const getPage = (lastGroupId: number | null) =>
  httpCall('screens/runningGroups/getScreenData', { lastGroupId }).then(extraOf);

/** The running groups on offer, and the user's own. */
export class StoreRunningGroups {
  groupsList: RunningGroup[] = [];
  isInformationButtonOpen = false;
  /** The modal also waits for the user's group to arrive, so it outlasts a failed load. */
  isVisibleModalAfterRegisterGroup = false;
  private hasMore = false;

  readonly load = new Load(
    'getScreenData runningGroups',
    () => getPage(null),
    ({ groups }) => {
      this.addPage([], groups);
      if (!this.nextPage.isFetching) return;
      // It was asked for while the list was longer, and would leave a gap.
      this.nextPage.reset();
      void this.getScreenData();
    },
  );

  readonly nextPage = new Load('getNextPage runningGroups', getPage, ({ groups }) =>
    this.addPage(this.groupsList, groups),
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, groupsList: observableRef }, { autoBind: true });
  }

  get mainRunningGroupInfo(): RunningGroup | undefined {
    return this.load.status === 'ready' ? this.load.data?.mainRunningGroupInfo : undefined;
  }

  /** The checkout reloads the list through the root store. */
  onMount() {
    this.rootStore.screens.storeRunningGroups = this;
  }

  /**
   * Loads the first page, or without arguments the next one. A purchase always starts over. After a failure the next page waits
   * for a retry: the list, whose end moves with the spinner and the failure under it, would ask without end.
   */
  async getScreenData(isFirstPage?: boolean | null, isFromPurchase?: boolean) {
    if (isFirstPage || isFromPurchase) {
      this.nextPage.reset();
      if (isFromPurchase) this.isVisibleModalAfterRegisterGroup = true;
      await this.load.run();
    } else if (this.hasMore && !this.nextPage.isFetching && this.nextPage.status !== 'failed') {
      await this.nextPage.run(this.groupsList.at(-1)?.groupId ?? null);
    }
  }

  /** The training that is shown as the next one ends while the list stays open, and the connection comes and goes. */
  async comeBack() {
    const { userRunningGroupNextEventDate: start, userRunningGroupNextEventDuration: minutes = 0 } =
      this.load.data ?? {};
    const hasTrainingEnded = isDate1AfterDate2(getNow(), inJerusalem(start).plus({ minutes }));
    if (hasTrainingEnded || this.load.isOutdated()) {
      this.nextPage.reset();
      await this.load.refresh();
    } else if (this.nextPage.status === 'failed') {
      this.nextPage.retry();
    }
  }

  toggleInformationButton() {
    this.isInformationButtonOpen = !this.isInformationButtonOpen;
  }

  closeModalAfterRegisterGroup() {
    this.isVisibleModalAfterRegisterGroup = false;
  }

  private addPage(earlier: RunningGroup[], groups: RunningGroup[]) {
    this.groupsList = [...earlier, ...groups];
    this.hasMore = groups.length >= RUNNING_GROUPS_PAGE_SIZE;
  }
}

export const [RunningGroupsStoreProvider, useRunningGroupsStore] = createStoreContext(
  (rootStore) => new StoreRunningGroups(rootStore),
);

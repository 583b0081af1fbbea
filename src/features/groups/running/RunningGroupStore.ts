/*
 * Loads one running group and checks with the server whether the user may join it before the way
 * to payment opens. While mounted, the store is registered on the root store, and dispose takes it
 * off again. A press runs join with the price: a refusal ends in errorText or in the popup flag,
 * and a pass leads to the permissions screen with price and group id.
 */
import { makeAutoObservable } from 'mobx';
import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import { t, type TextKey } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import { runningGroupPurchaseErrorCodes as errorCodes } from './contract';

/**
 * Codes not listed here get the general text in handleErrorCode. HALVREN_NOT_ELIGIBLE is absent
 * because it opens a popup instead of showing a text.
 */
const ERROR_TEXTS: Record<number, TextKey> = {
  [errorCodes.USER_ALREADY_IN_GROUP]: 'RunningGroup:errorCode.alreadyInGroup',
  [errorCodes.USER_ALREADY_IN_DIFFERENT_GROUP]: 'RunningGroup:errorCode.alreadyInADifferentGroup',
  [errorCodes.THE_GROUP_IS_ALREADY_FULL]: 'RunningGroup:errorCode.groupIsFull',
};

/** One running group, and the check that comes before paying for it. */
export class RunningGroupStore {
  errorText = '';
  isModalNotEligibleUserHalvrenVisible = false;

  readonly load = new Load(
    'getScreenData runningGroup',
    () => httpCall('screens/runningGroup/getScreenData', { groupId: this.groupId }).then(extraOf),
    ({ isUserRegisteredToGroup }) => {
      // The shared home state is only ever set here, not cleared: an answer that says the user is
      // not registered leaves it as it was.
      if (isUserRegisteredToGroup) this.rootStore.sharedHome.userRunningGroup = { groupId: this.groupId };
    },
  );

  readonly join = new OneAtATime('validateIsCanJoinGroup', (price: number) => this.validateIsCanJoinGroup(price));

  constructor(
    readonly rootStore: RootStore,
    readonly groupId: number,
  ) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /** While the root store holds it, every return to the app reloads it. */
  onMount() {
    this.rootStore.screens.runningGroupStore = this;
    return this.getScreenData();
  }

  /**
   * Another group's store may already have taken the place. If group 7 is mounted before group 3
   * is disposed, clearing without the comparison would remove 7 and end its reloads.
   */
  dispose() {
    const { screens } = this.rootStore;
    if (screens.runningGroupStore === this) screens.runningGroupStore = undefined;
  }

  async getScreenData() {
    await this.load.refresh();
  }

  setIsModalNotEligibleUserHalvrenVisible(isVisible: boolean) {
    this.isModalNotEligibleUserHalvrenVisible = isVisible;
  }

  /**
   * The old error is cleared first, so that it does not stay in view during the new check. The
   * press is logged before the request and so counts whatever the answer.
   */
  private async validateIsCanJoinGroup(runningGroupSubscriptionPrice: number) {
    const { groupId } = this;
    this.errorText = '';
    logAnalyticEvent(analyticEventNumbers.PRESS_RUNNING_GROUP_PURCHASE_BUTTON);
    // Must be taken before the wait, since it remembers the screen on which the user pressed.
    const isStillHere = rememberScreen();
    const { errorCode } = await httpCall('screens/runningGroup/validateIsCanJoinGroup', { groupId });
    // A code of zero, or none, counts as permission. A refusal is handled even if the user has
    // left, since it changes only this store, whereas navigating then would pull the user away
    // from another screen.
    if (errorCode) this.handleErrorCode(errorCode);
    else if (isStillHere()) navigate(routes.RUNNING_GROUP_PERMISSIONS, { runningGroupSubscriptionPrice, groupId });
  }

  private handleErrorCode(errorCode: number) {
    if (errorCode === errorCodes.HALVREN_NOT_ELIGIBLE) this.setIsModalNotEligibleUserHalvrenVisible(true);
    else this.errorText = t(ERROR_TEXTS[errorCode] ?? 'RunningGroup:errorCode.notActive');
  }
}

export const [RunningGroupStoreProvider, useRunningGroupStore] = createStoreContext(
  (rootStore, { groupId }: { groupId: number }) => new RunningGroupStore(rootStore, groupId),
);

import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { EncourageStepsPopupsParams } from './sync/contract';

/** What syncs and deposits read and write on the home. */
export interface StepsHome {
  availableStepsForDeposit: number | undefined;
  numDaysMetStepsGoalInCurrentMonth: number | undefined;
  isDepositInProgress: boolean;
  isSyncingStepsBuckets: boolean;
  readonly isHomeShowingModal: boolean;
  setAvailableStepsForDeposit(steps: number): void;
  setRemainingStepsForDeposit(steps: number): void;
  setDailySteps(steps: number): void;
  setIsRemovedIllegalStepsByAlgorithm(isRemoved: boolean): void;
  setModalNotEnoughStepsIsVisible(isVisible: boolean): void;
  setModalDepositIsOpen(isOpen: boolean): void;
  setModalDepositCoins(coins: number): void;
  setModalDepositSteps(steps: number): void;
  setModalDepositSuccessMsg(message: string): void;
  checkShouldShowEncourageStepsPopup(params: EncourageStepsPopupsParams[]): unknown;
}

/** The share of the root store that syncs and deposits work on. */
export interface StepsRoot {
  userInfoStore: UserInfoStore;
  screens: { storeHome: StepsHome };
}

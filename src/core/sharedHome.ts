import type { StoreHomeCorvenaOrg } from '@/features/home/corvenaOrg/StoreHomeCorvenaOrg';
import type { StoreHome } from '@/features/home/store/StoreHome';

type Figure = 'coinsPerDay' | 'stepsPerDay' | 'numDaysInCurrentMonth' | 'isRacePromoVideo';
type Answers = 'answerCount' | 'isFetching' | 'load';

type Steps = 'dailySteps' | 'availableStepsForDeposit' | 'numDaysMetStepsGoalInCurrentMonth';
type StepsWriter =
  | 'setDailySteps'
  | 'setAvailableStepsForDeposit'
  | 'setRemainingStepsForDeposit'
  | 'setIsRemovedIllegalStepsByAlgorithm'
  | 'checkShouldShowEncourageStepsPopup';

type Deposit = 'isDepositInProgress' | 'isSyncingStepsBuckets';
type DepositModal =
  | 'setModalDepositIsOpen'
  | 'setModalDepositCoins'
  | 'setModalDepositSteps'
  | 'setModalDepositSuccessMsg'
  | 'setModalNotEnoughStepsIsVisible';

type ContactModal = 'isModalOrganizationContactInfoVisible' | 'setModalOrganizationContactInfoVisible';
type Card = 'hasBoughtSinceLoad' | 'race' | 'userRunningGroup' | 'activeCouponsArray' | 'setActiveCouponsArray';

/** All that the features beneath the home may read and write on it. They reach it as `rootStore.sharedHome`. */
export interface SharedHome
  extends
    Readonly<Pick<StoreHome, Figure | Answers>>,
    Pick<StoreHome, Steps | StepsWriter | Deposit | DepositModal | ContactModal | Card | 'getScreenData'> {}

/** The same for what only the Corvena home has. */
export interface SharedHomeCorvenaOrg extends Pick<
  StoreHomeCorvenaOrg,
  'setUserGroupImage' | 'getScreenData' | 'win'
> {}

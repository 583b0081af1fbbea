import { isToday } from '@/core/format/dates';
import { peformOnAppResumeOrStartedChecks } from '@/core/lifecycle/deviceReport';
import { logException } from '@/core/logging/log';
import { checkIsMandatoryVersionExists } from '@/core/versions/storeUpdate';
import type { WinnerNews } from '@/features/competitions/contract';
import type { HomeScreenData } from '../contract';
import { getCurrentLocationNew } from '../location/checks';
import { checkCityProximity } from '../location/cityProximity';
import type { PopupFlag } from '../store/fields/popups';
import type { StoreHome } from '../store/StoreHome';
import {
  checkShouldShowChangeDevice,
  checkShouldShowConfirmPassInfo,
  checkShouldShowFreeInitialCoinsPopup,
  checkShouldShowModalFillPersonalInfo,
  checkShouldShowModalOperationVorrick,
  checkShouldShowNewUserDiscountModal,
  checkShouldShowNotificationsApprovalModal,
  checkShouldShowOnOpenModalPopup,
  checkShouldShowPendrixEventPopup,
  checkShouldShowPermissionReminder,
  checkShouldShowRegistrationGiftPopup,
  checkShouldShowUsersAmountGiftPopup,
  HELD_BACK,
} from './checks';
import { openActiveCouponModal } from './openActiveCouponModal';
import { checkShouldShowBmiPopup } from './scheduledPopups';

type HomeNews = HomeScreenData & WinnerNews;

/** `located` ends once the position has been read. The check may resolve to `HELD_BACK`. */
type StartCheck = (storeHome: StoreHome, answer: HomeNews, located: Promise<void>) => unknown;

/** Something that a load of the home may open. */
export interface StartStep {
  /**
   * - `load`: with every load, also one at midnight or after a purchase.
   * - `visit`: whenever the user comes to the home or back to the app. Its check, or the server, spaces it out further.
   * - `day`: the same, but not again on the day on which the user has closed it, though the server may go on asking.
   */
  every: 'load' | 'visit' | 'day';
  check: StartCheck;
  /** What it opens. A home that draws none of them skips the step. */
  popups?: PopupFlag[];
  /** It opens even beside another popup. The others wait for their turn. */
  isBeside?: true;
}

/** What a load brings to any home, and how often, in order of precedence. */
const START_STEPS: StartStep[] = [
  // Each kind of praise comes once a day.
  { every: 'load', check: praiseSteps, isBeside: true },
  { every: 'load', check: openTappedCoupon, popups: ['modalAfterPurchaseCouponIsVisible'] },
  // Until the prize is settled.
  { every: 'load', check: announceWin, popups: ['isCompetitionWinnerPopupVisible'], isBeside: true },
  // Every few days. It was due before the load already, but gives way there to the referral competition.
  { every: 'visit', check: checkShouldShowBmiPopup, popups: ['isBmiPopupVisible'] },
  { every: 'day', check: checkShouldShowModalFillPersonalInfo, popups: ['isModalFillPersonalInfoVisible'] },
  { every: 'day', check: checkShouldShowModalOperationVorrick, popups: ['isModalOperationVorrickVisible'] },
  { every: 'day', check: checkShouldShowOnOpenModalPopup, popups: ['isOnOpenModalVisible'] },
  {
    every: 'day',
    check: checkShouldShowRegistrationGiftPopup,
    popups: ['isRegistrationGiftModalVisible', 'isRegistrationGiftOutOfStockModalVisible'],
    isBeside: true,
  },
  { every: 'day', check: checkShouldShowConfirmPassInfo, popups: ['isModalConfirmPassInfoVisible'], isBeside: true },
  { every: 'day', check: checkShouldShowUsersAmountGiftPopup, popups: ['isUsersAmountGiftModalVisible'] },
  // Once ever.
  { every: 'visit', check: offerCityNearby, popups: ['modalCityIsVisible'], isBeside: true },
  // Once a week.
  { every: 'visit', check: checkShouldShowNotificationsApprovalModal, popups: ['isApproveNotificationModalVisible'] },
  // Once ever.
  { every: 'visit', check: checkShouldShowFreeInitialCoinsPopup, popups: ['isFreeInitialCoinsModalVisible'] },
  {
    every: 'day',
    check: checkShouldShowPendrixEventPopup,
    popups: ['isModalDunmaroVisible', 'modalWalkingDayIsVisible'],
    isBeside: true,
  },
  { every: 'day', check: checkShouldShowNewUserDiscountModal, popups: ['isNewUserDiscountModalVisible'] },
  { every: 'day', check: checkShouldShowChangeDevice, popups: ['isModalChangeDeviceVisible'] },
  { every: 'day', check: checkShouldShowPermissionReminder, popups: ['isNotificationPermissionReminderModalVisible'] },
];

function praiseSteps(storeHome: StoreHome, { home }: HomeScreenData): void {
  // A Garmin's sync that is still under way counts more steps, and praises by itself.
  if (storeHome.isAwaitingGarmin) return;
  storeHome.checkShouldShowEncourageStepsPopup(home.encourageStepsPopupsParams);
}

function openTappedCoupon(storeHome: StoreHome): void {
  openActiveCouponModal(storeHome, storeHome.couponIdToOpen);
}

function announceWin({ rootStore }: StoreHome, answer: HomeNews): void {
  rootStore.homeCorvenaOrgStore.win.announce(answer);
}

async function offerCityNearby(storeHome: StoreHome, _answer: HomeNews, located: Promise<void>): Promise<void> {
  await located;
  await checkCityProximity(storeHome, storeHome.rootStore.userInfoStore.locationCoord, true);
}

/** Starts the steps in order, waiting for none. One that fails is logged and stops no other. */
function runSteps(steps: StartStep[], storeHome: StoreHome, ...news: [HomeNews, Promise<void>]): void {
  const { mountedHome, heldBack, popupsClosedAt } = storeHome;
  async function start(step: StartStep) {
    if ((await step.check(storeHome, ...news)) === HELD_BACK) heldBack.add(step);
  }
  for (const step of steps) {
    const { every, popups, isBeside } = step;
    const isDrawn = !mountedHome || !popups || popups.some((popup) => mountedHome.popups.includes(popup));
    const hadItsDay = every === 'day' && popups?.some((popup) => isToday(popupsClosedAt[popup] ?? 0));
    if (!isDrawn || hadItsDay) continue;
    if (isBeside || !storeHome.isHomeShowingModal) {
      start(step).catch((error: unknown) => logException(error, 'startChecks'));
    } else heldBack.add(step);
  }
}

/** What follows the answer to a load, in every home. */
export async function runStartChecks(
  answer: HomeNews,
  storeHome: StoreHome,
  isSelfServiceSegment?: boolean,
): Promise<void> {
  const { rootStore, heldBack } = storeHome;
  const isVisit = storeHome.takeGreeting();
  // Reading the position may take half a minute, so nothing here waits for it. If it has to be asked for, that comes at once.
  const located = getCurrentLocationNew({ rootStore, isSelfServiceSegment, canOffer: isVisit });
  void located.then(() => peformOnAppResumeOrStartedChecks(rootStore));
  const run = (isDue: (step: StartStep) => boolean) => runSteps(START_STEPS.filter(isDue), storeHome, answer, located);

  // By the latest answer: what the server has withdrawn by then does not open.
  storeHome.goOnGreeting = () => run((step) => heldBack.delete(step));
  run(({ every }) => every === 'load');
  // A demanded update goes before the popups that come by themselves.
  await checkIsMandatoryVersionExists(storeHome);
  if (isVisit) run(({ every }) => every !== 'load');
}

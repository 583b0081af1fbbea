import { isSameId } from '@/core/isSameId';
import { persistQuietly } from '@/core/user/persist';
import { byEdition } from '@/editions/byEdition';
import { isIos } from '@/platform/device';
import type { RootStore } from '@/shell/RootStore';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { activationTypeCodes } from '../catalogue/activationTypes';
import type { ChallengeId, PurchaseResult } from './contract';
import type { FoundPurchase } from './CouponPurchases';
import { isShipped } from './deliveryMethods';
import type { StoreCouponInfo } from './StoreCouponInfo';

/** Writes the balances and the active coupons. What the result lacks stays as it was. */
export function keepPurchaseResult({ userInfoStore, sharedHome, screens }: RootStore, result: PurchaseResult = {}) {
  const { coinsTotal, fitCreditTotal, activeCouponsArray } = result;
  screens.storeMyCoupons.couponPurchases.noteTold(result);
  userInfoStore.setCoinsTotal(coinsTotal);
  if (fitCreditTotal != null) userInfoStore.setFitCreditTotal(fitCreditTotal);
  if (activeCouponsArray) sharedHome.setActiveCouponsArray(activeCouponsArray);
  sharedHome.hasBoughtSinceLoad = true;
  void persistQuietly(userInfoStore);
  // The code has to be there at the till, perhaps without reception. Other editions load their list as a page closes.
  if (byEdition({ default: false, TUSLAN: true, CORVENA_ORG: true })) void screens.storeMyActiveCoupons.getScreenData();
}

interface Occasion {
  /** The challenge whose reward was bought. */
  challengeId?: ChallengeId;
  isRaceJoiningGift?: boolean;
}

/** What follows every purchase, wherever it was made. */
export function afterPurchaseLogic(
  rootStore: RootStore,
  result?: PurchaseResult,
  { challengeId, isRaceJoiningGift }: Occasion = {},
) {
  keepPurchaseResult(rootStore, result);
  if (challengeId) removeChallengeCouponFromCarousel(rootStore, challengeId);
  SoundPlayer.PlayPurchase(isRaceJoiningGift || rootStore.userInfoStore.isSoundOff);
}

/** Ends a purchase that began on a coupon's page, and opens the modal that fits the coupon there. */
export function afterPurchasePopupsAndLogic(store: StoreCouponInfo, result: FoundPurchase = {}) {
  const { userInfoStore } = store.rootStore;
  if (result.isAdmin ?? userInfoStore.isAdmin) userInfoStore.setIsRedCircleHome(true);
  else userInfoStore.setIsRedCircleMyCoupons(true);

  store.result = result;
  afterPurchaseLogic(store.rootStore, result, { challengeId: store.dremwellChallengeId });

  if (result.isSent ?? isShipped(store.roadType)) store.isModalCouponPurchaseSuccessVisible = true;
  else if (result.criterionInfo?.isMeetsCriterion) checkCretirionIsMet(store, result);
  else if (isIos()) store.openModalSoon(() => openAfterPurchaseModal(store));
  else openAfterPurchaseModal(store);
}

function removeChallengeCouponFromCarousel({ homeMerovaStore }: RootStore, boughtId: ChallengeId) {
  homeMerovaStore.coupons = homeMerovaStore.coupons.filter(({ challengeId }) => !isSameId(challengeId, boughtId));
}

function checkCretirionIsMet(store: StoreCouponInfo, { criterionInfo }: PurchaseResult) {
  store.criterionInfo = { ...store.criterionInfo, ...criterionInfo };
  store.isModalCriterionMetVisible = true;
}

/** Shows what was bought: the loaded credit, the thanks for a donation, or the coupon itself. */
export function openAfterPurchaseModal(store: StoreCouponInfo) {
  if (store.roadType === activationTypeCodes.FIT_CREDIT_COINS)
    store.isModalAfterPurchaseFitCreditByHealthCoinsVisible = true;
  else if (store.roadType === activationTypeCodes.DONATION) store.isModalAfterPurchaseDonationMerovaVisible = true;
  else store.isModalAfterPurchaseCouponVisible = true;
}

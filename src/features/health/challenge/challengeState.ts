/*
 * Keeps the challenge's share of the home store: the starting fields, and the functions that
 * change them. The functions take the store as an argument instead of being its methods. An answer
 * for the home overwrites the challenge through writeChallenge, while winning and joining change
 * the same fields locally, ahead of the next answer. The home's components watch these fields,
 * above all the status, to choose what they show.
 */
import { runInAction } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { optional } from '@/core/user/fields/optional';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { MerovaHomeData } from '../contract';
import type { HomeMerovaStore } from '../store/HomeMerovaStore';
import { initially } from '../store/initially';
import { tellServer } from '../store/tellServer';
import {
  type ChallengeData,
  type ChallengeDefinition,
  type ChallengeStatus,
  challengeStatuses,
  type ChallengeTip,
  type HomeChallenge,
  type JoinChallengeParams,
  type MerovaCoupon,
} from './records';

export const challengeFields = {
  challenge: optional<HomeChallenge['challenge']>(),
  challengeId: optional<number>(),
  challengeTypeId: optional<number>(),
  challengeStatus: optional<ChallengeStatus>(),
  challengeDefinition: optional<Partial<ChallengeDefinition>>(),
  couponDetails: optional<HomeChallenge['couponDetails']>(),
  challengeTip: optional<ChallengeTip>(),
  coupons: initially<MerovaCoupon[]>([]),
  challengeCouponName: optional<string>(),
  challengeLastDateToPurchaseCoupon: optional<string>(),
  challengePercentage: optional<number>(),
  isShowChallengeSuccessPopup: false,
  isShowChallengeFailurePopup: false,
  isShowOpenLockChallenge: false,
  isShowWelcomeToChallengePopUp: false,
  /** The top of the challenge's card in the window. */
  challengeItemPositionY: optional<number>(),
};

/**
 * Coupons won through challenges come before the carousel's own. A list that is undefined counts
 * as empty, so two missing lists give an empty array.
 */
const getCouponsInMerovaCarousel = ({ challengeCouponTypes = [], merovaCarousel = [] }: MerovaHomeData) => [
  ...challengeCouponTypes,
  ...merovaCarousel,
];

/**
 * Every field is overwritten, also with undefined, so a challenge that the answer no longer
 * carries disappears from the home. The coupon list is replaced too, including one that
 * rewardChallenge had put in front.
 */
export function writeChallenge(store: HomeMerovaStore, homeData: MerovaHomeData): void {
  store.challenge = homeData.challenge;
  store.challengeId = homeData.challengeId;
  store.challengeTypeId = homeData.challengeTypeId;
  store.challengeStatus = homeData.challengeStatus;
  store.challengeDefinition = homeData.challengeDefinition;
  store.couponDetails = homeData.couponDetails;
  store.coupons = getCouponsInMerovaCarousel(homeData);
}

export function showChallengeSuccess(store: HomeMerovaStore, challengeData: ChallengeData): void {
  store.challengeCouponName = challengeData.couponName;
  store.challengeLastDateToPurchaseCoupon = challengeData.lastDateToPurchaseCoupon;
  store.isShowChallengeSuccessPopup = true;
}

export const markChallengeEndSeen = ({ challengeId }: ChallengeData) =>
  tellServer(
    'updateLastSeenEndPopupChallenge',
    httpCall('screens/homeMerova/updateLastSeenEndPopupChallenge', { challengeId }),
  );

/** A measurement has just won the challenge: its coupon unlocks at the top of the list. */
export async function rewardChallenge(store: HomeMerovaStore, challengeData: ChallengeData = {}): Promise<void> {
  const { couponType, challengeId } = challengeData;
  // One action makes observers see the win as a whole. The new status hides the challenge's card
  // and brings up the banner for the next one, and ChallengeIcon shows the open lock only with
  // both this status and the flag. The server is told afterwards, so the user does not wait for
  // it.
  runInAction(() => {
    // The list is replaced by a new one rather than changed in place. The challenge's ID is
    // written after the spread, so it wins over one that the coupon may carry itself.
    if (couponType) store.coupons = [{ ...couponType, challengeId }, ...store.coupons];
    showChallengeSuccess(store, challengeData);
    store.isShowOpenLockChallenge = true;
    store.challengeTip = undefined;
    store.challengeStatus = challengeStatuses.NO_AVAILABLE_SUGGESTION;
  });
  await markChallengeEndSeen(challengeData);
}

/** Rejects when it fails, for whoever calls it to tell. */
export async function joinChallenge(store: HomeMerovaStore, params: JoinChallengeParams): Promise<void> {
  // This has to be taken before the request, since it stands for the screen from which the user
  // joined.
  const isStillHere = rememberScreen();
  try {
    // Unwrapping the answer lies inside the try as well, so an answer that makes extraOf throw
    // takes the same path as a failed request.
    extraOf(await httpCall('screens/homeMerova/joinDremwellChallenge', params));
  } catch (error) {
    // A failed call does not settle whether the challenge was joined, so the loader gets the error
    // and a test for the running status. If this rejects, nothing below runs and the caller gets
    // the rejection; if it resolves, the join counts as done.
    await store.loader.lookFor(error, () => store.challengeStatus === challengeStatuses.PROGRESS);
  }
  // The status changes even when the user has moved on; only the navigation depends on still being
  // on the same screen.
  store.challengeStatus = challengeStatuses.PROGRESS;
  if (isStillHere())
    navigate(routes.CHALLENGE_MEROVA, { challengeId: params.challengeId, challengeTypeId: params.challengeTypeId });
}

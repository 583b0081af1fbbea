import { auctionScreens } from '@/features/auctions/screens';
import { competitionScreens } from '@/features/competitions/screens';
import { contentScreens } from '@/features/content/screens';
import { catalogueScreens } from '@/features/coupons/catalogue/screens';
import { deliveryScreens } from '@/features/coupons/delivery/screens';
import { giftCodeScreens } from '@/features/coupons/giftCode/screens';
import { myCouponsScreens } from '@/features/coupons/myCoupons/screens';
import { purchaseScreens } from '@/features/coupons/purchase/screens';
import { referralScreens } from '@/features/coupons/referral/screens';
import { groupScreens } from '@/features/groups/screens';
import { healthScreens } from '@/features/health/screens';
import { helpScreens } from '@/features/help/screens';
import { homeScreens } from '@/features/home/screens';
import { loginScreens } from '@/features/login/screens';
import { messagingScreens } from '@/features/messaging/screens';
import { onboardingScreens } from '@/features/onboarding/screens';
import { paymentScreens } from '@/features/payments/screens';
import { changeSegmentScreens } from '@/features/profile/changeSegment/screens';
import { profileScreens } from '@/features/profile/screens';
import { raceScreens } from '@/features/races/screens';
import { signupScreens } from '@/features/signup/screens';
import { stepsScreens } from '@/features/steps/screens';
import { trainingScreens } from '@/features/trainings/screens';
import { watchScreens } from '@/features/watches/screens';
import type { Screens } from '@/navigation/registry';
import { startupScreens } from './startup/screens';

export const featureScreens: Screens[] = [
  // One feature per line.
  stepsScreens,
  homeScreens,
  loginScreens,
  signupScreens,
  catalogueScreens,
  auctionScreens,
  groupScreens,
  competitionScreens,
  changeSegmentScreens,
  profileScreens,
  purchaseScreens,
  paymentScreens,
  raceScreens,
  deliveryScreens,
  myCouponsScreens,
  referralScreens,
  giftCodeScreens,
  startupScreens,
  onboardingScreens,
  healthScreens,
  helpScreens,
  watchScreens,
  messagingScreens,
  contentScreens,
  trainingScreens,
];

import { auctionPageTexts } from './auctions/auctionPage';
import { auctionTexts } from './auctions/auctions';
import { competitionCardsTexts } from './competitions/competitionCards';
import { competitionDescriptionTexts } from './competitions/competitionDescription';
import { competitionPagesTexts } from './competitions/competitionPages';
import { competitionScreenTexts } from './competitions/competitionScreen';
import { competitionStatusTexts } from './competitions/competitionStatus';
import { competitionWinnerTexts } from './competitions/competitionWinner';
import { articleTexts } from './content/articles';
import { leadTexts } from './content/leads';
import { quizTexts } from './content/quiz';
import { tuslanCommunityTexts } from './content/tuslanCommunities';
import { boughtCouponTexts } from './coupons/boughtCoupon';
import { challengeCouponTexts } from './coupons/challengeCoupons';
import { couponBusinessTexts } from './coupons/couponBusiness';
import { couponCardsTexts } from './coupons/couponCards';
import { couponPageTexts } from './coupons/couponPage';
import { couponSearchTexts } from './coupons/couponSearch';
import { couponStoreTexts } from './coupons/couponStore';
import { deliveryFormTexts } from './coupons/deliveryForm';
import { giftCodeTexts } from './coupons/giftCode';
import { myCouponsTexts } from './coupons/myCoupons';
import { purchaseRefusalTexts } from './coupons/purchaseRefusals';
import { referralTexts } from './coupons/referral';
import { communityTexts } from './groups/community';
import { groupBoardTexts } from './groups/groupBoards';
import { groupInvitationTexts } from './groups/groupInvitations';
import { groupMembershipTexts } from './groups/groupMembership';
import { runningGroupTexts } from './groups/runningGroups';
import { bmiTexts } from './health/bmi';
import { challengeTexts } from './health/challenges';
import { healthHistoryTexts } from './health/healthHistory';
import { measurementCardsTexts } from './health/measurementCards';
import { merovaGoalTexts } from './health/merovaGoals';
import { nutritionTexts } from './health/nutrition';
import { helpTexts } from './help/help';
import { helpContactTexts } from './help/helpContact';
import { helpCorvenaOrgTexts } from './help/helpCorvenaOrg';
import { helpMerovaTexts } from './help/helpMerova';
import { notEligibleTexts } from './help/notEligible';
import { homeTexts } from './home/home';
import { homeCarouselTexts } from './home/homeCarousels';
import { homeInvitationTexts } from './home/homeInvitations';
import { homeNoticeTexts } from './home/homeNotices';
import { homePopupTexts } from './home/homePopups';
import { merovaHomeTexts } from './home/merovaHome';
import { merovaPopupTexts } from './home/merovaPopups';
import { orgHomeTexts } from './home/orgHome';
import { orgHomeTourTexts } from './home/orgHomeTour';
import { loginTexts } from './login/login';
import { loginLandingTexts } from './login/loginLanding';
import { loginMerovaTexts } from './login/loginMerova';
import { loginNoCodeTexts } from './login/loginNoCode';
import { loginOrganizationTexts } from './login/loginOrganization';
import { messagingTexts } from './messaging/messaging';
import { publicEventTexts } from './messaging/publicEvents';
import { locationTexts } from './onboarding/location';
import { permissionTexts } from './onboarding/permissions';
import { cardPaymentTexts } from './payments/cardPayments';
import { donationTexts } from './payments/donations';
import { fitCreditTexts } from './payments/fitCredit';
import { changeSegmentTexts } from './profile/changeSegment';
import { interestTexts } from './profile/interests';
import { merovaDetailsTexts } from './profile/merovaDetails';
import { personalDetailsTexts } from './profile/personalDetails';
import { settingsTexts } from './profile/settings';
import { verifyEmailTexts } from './profile/verifyEmail';
import { raceBannerTexts } from './races/raceBanner';
import { raceRegistrationTexts } from './races/raceRegistration';
import { raceRunTexts } from './races/raceRun';
import { raceSummaryTexts } from './races/raceSummary';
import { commonTexts } from './shared/common';
import { controlsTexts } from './shared/controls';
import { dateTexts } from './shared/dates';
import { displaysTexts } from './shared/displays';
import { editionsTexts } from './shared/editions';
import { modalTexts } from './shared/modals';
import { phoneFieldTexts } from './shared/phoneFields';
import { topBarTexts } from './shared/topBar';
import { drawerTexts } from './shell/drawer';
import { navigationTexts } from './shell/navigation';
import { startupTexts } from './shell/startup';
import { workerTexts } from './shell/workers';
import { signupTexts } from './signup/signup';
import { signupPhoneTexts } from './signup/signupPhone';
import { signupQuestionnaireTexts } from './signup/signupQuestionnaire';
import { signupWizardTexts } from './signup/signupWizard';
import { myActivityTexts } from './steps/myActivity';
import { scanAndEarnTexts } from './steps/scanAndEarn';
import { statisticsTexts } from './steps/statistics';
import { mindfulnessTexts } from './trainings/mindfulness';
import { selfRecordTexts } from './trainings/selfRecord';
import { trainingApprovalTexts } from './trainings/trainingApproval';
import { externalWatchTexts } from './watches/externalWatches';
import { smartScaleTexts } from './watches/smartScale';
import { watchTexts } from './watches/watches';

/**
 * A text is looked for in this order, and a table runs when the search comes to it: those of the first screens lead, with
 * that of the coupon page, which most taps on a home open.
 */
export const textTables = [
  () => startupTexts,
  () => drawerTexts,
  () => navigationTexts,
  () => topBarTexts,
  () => verifyEmailTexts,
  () => controlsTexts,
  () => homeCarouselTexts,
  () => loginTexts,
  () => couponCardsTexts,
  () => homeTexts,
  () => loginLandingTexts,
  () => displaysTexts,
  () => editionsTexts,
  () => notEligibleTexts,
  () => dateTexts,
  () => homeNoticeTexts,
  () => raceBannerTexts,
  () => couponPageTexts,
  () => competitionCardsTexts,
  () => myActivityTexts,
  () => orgHomeTexts,
  () => signupWizardTexts,
  () => loginOrganizationTexts,
  () => challengeTexts,
  () => measurementCardsTexts,
  () => merovaHomeTexts,
  () => nutritionTexts,
  () => loginMerovaTexts,
  () => permissionTexts,
  () => homePopupTexts,
  () => couponBusinessTexts,
  () => couponSearchTexts,
  () => couponStoreTexts,
  () => scanAndEarnTexts,
  () => statisticsTexts,
  () => commonTexts,
  () => changeSegmentTexts,
  () => interestTexts,
  () => settingsTexts,
  () => merovaDetailsTexts,
  () => personalDetailsTexts,
  () => groupInvitationTexts,
  () => signupQuestionnaireTexts,
  () => signupPhoneTexts,
  () => signupTexts,
  () => loginNoCodeTexts,
  () => runningGroupTexts,
  () => communityTexts,
  () => groupMembershipTexts,
  () => groupBoardTexts,
  () => competitionPagesTexts,
  () => competitionWinnerTexts,
  () => competitionStatusTexts,
  () => competitionDescriptionTexts,
  () => competitionScreenTexts,
  () => modalTexts,
  () => workerTexts,
  () => locationTexts,
  () => homeInvitationTexts,
  () => bmiTexts,
  () => healthHistoryTexts,
  () => merovaPopupTexts,
  () => merovaGoalTexts,
  () => boughtCouponTexts,
  () => purchaseRefusalTexts,
  () => challengeCouponTexts,
  () => helpTexts,
  () => helpContactTexts,
  () => helpMerovaTexts,
  () => helpCorvenaOrgTexts,
  () => auctionTexts,
  () => auctionPageTexts,
  () => phoneFieldTexts,
  () => deliveryFormTexts,
  () => myCouponsTexts,
  () => orgHomeTourTexts,
  () => articleTexts,
  () => quizTexts,
  () => leadTexts,
  () => tuslanCommunityTexts,
  () => referralTexts,
  () => giftCodeTexts,
  () => donationTexts,
  () => fitCreditTexts,
  () => cardPaymentTexts,
  () => messagingTexts,
  () => publicEventTexts,
  () => watchTexts,
  () => externalWatchTexts,
  () => smartScaleTexts,
  () => selfRecordTexts,
  () => trainingApprovalTexts,
  () => mindfulnessTexts,
  () => raceRegistrationTexts,
  () => raceRunTexts,
  () => raceSummaryTexts,
] as const;

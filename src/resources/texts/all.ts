import { articleTexts } from './articles';
import { auctionPageTexts } from './auctionPage';
import { auctionTexts } from './auctions';
import { bmiTexts } from './bmi';
import { boughtCouponTexts } from './boughtCoupon';
import { cardPaymentTexts } from './cardPayments';
import { challengeCouponTexts } from './challengeCoupons';
import { challengeTexts } from './challenges';
import { changeSegmentTexts } from './changeSegment';
import { commonTexts } from './common';
import { communityTexts } from './community';
import { competitionCardsTexts } from './competitionCards';
import { competitionDescriptionTexts } from './competitionDescription';
import { competitionPagesTexts } from './competitionPages';
import { competitionScreenTexts } from './competitionScreen';
import { competitionStatusTexts } from './competitionStatus';
import { competitionWinnerTexts } from './competitionWinner';
import { controlsTexts } from './controls';
import { couponBusinessTexts } from './couponBusiness';
import { couponCardsTexts } from './couponCards';
import { couponPageTexts } from './couponPage';
import { couponSearchTexts } from './couponSearch';
import { couponStoreTexts } from './couponStore';
import { dateTexts } from './dates';
import { deliveryFormTexts } from './deliveryForm';
import { displaysTexts } from './displays';
import { donationTexts } from './donations';
import { drawerTexts } from './drawer';
import { editionsTexts } from './editions';
import { externalWatchTexts } from './externalWatches';
import { fitCreditTexts } from './fitCredit';
import { giftCodeTexts } from './giftCode';
import { groupBoardTexts } from './groupBoards';
import { groupInvitationTexts } from './groupInvitations';
import { groupMembershipTexts } from './groupMembership';
import { healthHistoryTexts } from './healthHistory';
import { helpTexts } from './help';
import { helpContactTexts } from './helpContact';
import { helpCorvenaOrgTexts } from './helpCorvenaOrg';
import { helpMerovaTexts } from './helpMerova';
import { homeTexts } from './home';
import { homeCarouselTexts } from './homeCarousels';
import { homeInvitationTexts } from './homeInvitations';
import { homeNoticeTexts } from './homeNotices';
import { homePopupTexts } from './homePopups';
import { interestTexts } from './interests';
import { leadTexts } from './leads';
import { locationTexts } from './location';
import { loginTexts } from './login';
import { loginLandingTexts } from './loginLanding';
import { loginMerovaTexts } from './loginMerova';
import { loginNoCodeTexts } from './loginNoCode';
import { loginOrganizationTexts } from './loginOrganization';
import { measurementCardsTexts } from './measurementCards';
import { merovaDetailsTexts } from './merovaDetails';
import { merovaGoalTexts } from './merovaGoals';
import { merovaHomeTexts } from './merovaHome';
import { merovaPopupTexts } from './merovaPopups';
import { messagingTexts } from './messaging';
import { mindfulnessTexts } from './mindfulness';
import { modalTexts } from './modals';
import { myActivityTexts } from './myActivity';
import { myCouponsTexts } from './myCoupons';
import { navigationTexts } from './navigation';
import { notEligibleTexts } from './notEligible';
import { nutritionTexts } from './nutrition';
import { orgHomeTexts } from './orgHome';
import { orgHomeTourTexts } from './orgHomeTour';
import { permissionTexts } from './permissions';
import { personalDetailsTexts } from './personalDetails';
import { phoneFieldTexts } from './phoneFields';
import { publicEventTexts } from './publicEvents';
import { purchaseRefusalTexts } from './purchaseRefusals';
import { quizTexts } from './quiz';
import { raceBannerTexts } from './raceBanner';
import { raceRegistrationTexts } from './raceRegistration';
import { raceRunTexts } from './raceRun';
import { raceSummaryTexts } from './raceSummary';
import { referralTexts } from './referral';
import { runningGroupTexts } from './runningGroups';
import { scanAndEarnTexts } from './scanAndEarn';
import { selfRecordTexts } from './selfRecord';
import { settingsTexts } from './settings';
import { signupTexts } from './signup';
import { signupPhoneTexts } from './signupPhone';
import { signupQuestionnaireTexts } from './signupQuestionnaire';
import { signupWizardTexts } from './signupWizard';
import { smartScaleTexts } from './smartScale';
import { startupTexts } from './startup';
import { statisticsTexts } from './statistics';
import { topBarTexts } from './topBar';
import { trainingApprovalTexts } from './trainingApproval';
import { tuslanCommunityTexts } from './tuslanCommunities';
import { verifyEmailTexts } from './verifyEmail';
import { watchTexts } from './watches';
import { workerTexts } from './workers';

export const textTables = [
  // One table per line.
  couponBusinessTexts,
  couponSearchTexts,
  couponStoreTexts,
  couponCardsTexts,
  myActivityTexts,
  scanAndEarnTexts,
  statisticsTexts,
  commonTexts,
  navigationTexts,
  drawerTexts,
  verifyEmailTexts,
  controlsTexts,
  dateTexts,
  displaysTexts,
  editionsTexts,
  changeSegmentTexts,
  interestTexts,
  settingsTexts,
  merovaDetailsTexts,
  personalDetailsTexts,
  groupInvitationTexts,
  loginTexts,
  signupWizardTexts,
  signupQuestionnaireTexts,
  signupPhoneTexts,
  signupTexts,
  loginLandingTexts,
  loginMerovaTexts,
  loginOrganizationTexts,
  loginNoCodeTexts,
  notEligibleTexts,
  runningGroupTexts,
  communityTexts,
  groupMembershipTexts,
  groupBoardTexts,
  competitionPagesTexts,
  competitionWinnerTexts,
  competitionCardsTexts,
  competitionStatusTexts,
  competitionDescriptionTexts,
  competitionScreenTexts,
  modalTexts,
  topBarTexts,
  workerTexts,
  startupTexts,
  locationTexts,
  permissionTexts,
  homeTexts,
  homePopupTexts,
  homeCarouselTexts,
  homeInvitationTexts,
  homeNoticeTexts,
  bmiTexts,
  healthHistoryTexts,
  challengeTexts,
  measurementCardsTexts,
  nutritionTexts,
  merovaPopupTexts,
  merovaHomeTexts,
  merovaGoalTexts,
  couponPageTexts,
  boughtCouponTexts,
  purchaseRefusalTexts,
  challengeCouponTexts,
  helpTexts,
  helpContactTexts,
  helpMerovaTexts,
  helpCorvenaOrgTexts,
  auctionTexts,
  auctionPageTexts,
  phoneFieldTexts,
  deliveryFormTexts,
  myCouponsTexts,
  orgHomeTexts,
  orgHomeTourTexts,
  articleTexts,
  quizTexts,
  leadTexts,
  tuslanCommunityTexts,
  referralTexts,
  giftCodeTexts,
  donationTexts,
  fitCreditTexts,
  cardPaymentTexts,
  messagingTexts,
  publicEventTexts,
  watchTexts,
  externalWatchTexts,
  smartScaleTexts,
  selfRecordTexts,
  trainingApprovalTexts,
  mindfulnessTexts,
  raceBannerTexts,
  raceRegistrationTexts,
  raceRunTexts,
  raceSummaryTexts,
] as const;

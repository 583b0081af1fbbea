/*
 * Describes the pictures of the home screen and of the popups that open around it: converting
 * steps, goals reached, campaigns, coupons and won challenges. `findServedPicture` lays the
 * variants over an entry in a fixed order, first language, then client, then edition, so a later
 * one wins where two name the same field. A variant with an undefined path takes the file away,
 * which differs from leaving the path out: that keeps the entry's own file.
 */
import { ground, picture } from './types';

/**
 * The plus signs belong to the path as it is requested. Nothing encodes a path on its way to the
 * address, so it must be written here in its final form.
 */
const TUSLAN_FOLDER = 'segment/36+-+tuslan+app';
/**
 * The nine goal pictures differ in number, ratio and width and share their description, so the
 * number in the file name is what tells them apart. The number 9 with 3.41 and 80 gives a file
 * ending in `_9.png`, which on a window 360 wide is 288 wide and about 84 high.
 */
const goalPicture = (number: number, ratio: number, widthPercentage: number) =>
  picture('Merova: a goal was reached', `Merova/goal_reached_popup_common_img_${number}.png`, ratio, widthPercentage);

/**
 * `depositDone` shows both uses of a variant. KESTRANE, HALVREN and MEROVA set the path to
 * undefined and so get no address, while TUSLAN brings its own file with 120 / 140 and 33.3, which
 * is about 120 by 140 on a window 360 wide. `likeUsAgain` needs a ratio of 2.35 in English, since
 * it borrows the wider file of `likeUs`, but keeps its width of 60. `weeklyGoalShare` has the
 * `arb` file as its own, so each language except Hebrew gets that one. An undefined width is
 * written out where variants follow, because the arguments go by position.
 */
export const homePictures = {
  convertGround: ground('Home: behind the steps to convert', 'assets/convert_background.png', 1.6),
  coinButton: picture('Pendrix: the button that converts steps', undefined, 1, undefined, {
    hasWords: true,
    languages: { en: { path: 'assets/english/convert_steps_btn_eng.png' } },
  }),
  kestraneCoinButton: picture(
    'Kestrane: the button that converts steps',
    'assets/kestrane/kestrane_deposit_logo.png',
    1,
  ),
  depositDone: picture('After converting steps', 'coin_chest_new_pendrix_deposit.png', 1.145, 40, {
    clients: {
      KESTRANE: { path: undefined },
      HALVREN: { path: undefined },
      MEROVA: { path: undefined },
      TUSLAN: {
        path: `${TUSLAN_FOLDER}/homescreen/tuslanRunningCouple+(2).png`,
        ratio: 120 / 140,
        widthPercentage: 33.3,
      },
    },
  }),
  notEnoughSteps: picture('Tuslan: too few steps to convert', undefined, 120 / 148, 33.3, {
    clients: { TUSLAN: { path: `${TUSLAN_FOLDER}/homescreen/tuslanNotEnoughSteps.png` } },
  }),
  likeUs: picture('Like us: the first popup', undefined, 2.35, 60, {
    languages: { en: { path: 'assets/english/facebook_friends_eng.png' } },
  }),
  likeUsAgain: picture('Like us: the second popup', 'assets/fb_like_modal2.png', 1.71, 60, {
    languages: { en: { path: 'assets/english/facebook_friends_eng.png', ratio: 2.35 } },
  }),
  moneySaved: picture('Money saved so far', 'assets/steps_wallet.png', 1.75, 50, {
    languages: { en: { path: undefined } },
  }),

  trainingsHomeButton: picture('Pendrix: the home’s button to the trainings', 'pendrix/trainings-home-button.png', 1),
  qrShortcut: picture('Home: the button to scan and earn', 'qr_icon.png', 1, 15),
  campaignTimer: ground('Home: behind the countdown to a campaign', 'auction/Rectangle+23.png', 180 / 64),
  aboveWeeklyGoal: picture(
    'Home: the banner above the weekly goal',
    'assets/encourage_steps_above_weekly_goal.png',
    1.41,
    27,
  ),
  nearWeeklyGoal: picture(
    'Home: the banner near the weekly goal',
    'assets/encourage_steps_above_weekly_goal_percentage.png',
    1.41,
    27,
  ),
  manyStepsToday: picture(
    'Home: the banner after many steps in a day',
    'assets/encourage_steps_above_daily_steps_amount.png',
    1.41,
    27,
  ),

  vorrickPoster: ground('Halvren: the Vorrick campaign', 'segment/17+-+Halvren/popups/vorrick.png', 303 / 505, {
    hasWords: true,
  }),
  dunmaroCampaign: picture('The Dunmaro day', 'popup-icons/dunmaro_popup.png', 2.5, 85),
  dailyGoal: picture('The daily steps goal', 'halvren_goal_popup.png', 1, 25),
  racePromoSign: picture(
    'Halvren: the home’s sign for race videos',
    'halvren/race/racePromoSign.png',
    130 / 80,
    undefined,
    {
      hasWords: true,
    },
  ),
  notificationsReminder: picture(
    'A reminder to agree to messages',
    'notificationPermissionReminderModalImage.png',
    2.1008,
    75,
  ),
  discountCoupon: picture(
    'New user’s discount: the coupon',
    'pendrix/newUserDiscountModal/discount_modal_coupon.png',
    225 / 96,
    62.5,
  ),
  discountCode: picture('New user’s discount: behind the code', 'free+initial+coins+popup/codeButton2.png', 3.4, 60),

  tuslanCircles: picture(
    'Tuslan: the home’s circles',
    `${TUSLAN_FOLDER}/homescreen/homescreen_stacked_circles_4_for_logo.png`,
    0.660753,
    84,
  ),

  corvenaAuctionStage: ground('Corvena: the home’s auction card, under the prize', 'corvena_org/stage_auction.png', 2),
  corvenaAuctionHammer: picture(
    'Corvena: the home’s auction card, beside the last bid',
    'corvena_org/auction_card_button.png',
    1,
    4.5,
  ),
  corvenaMagnifier: ground(
    'Corvena: the home’s cards, over a picture that opens',
    'corvena_org/transparent_image_with_magnify.png',
    1.6,
  ),

  fennickLogo: picture('Merova: the logo of the supplementary plan', 'logos/fennick_logo.png', 3, 25),
  merovaCouponCard: ground('Merova: the home’s coupon card', 'merovaChallenge/coupon_card_background.png', 360 / 320),
  goalReached1: goalPicture(1, 1.14, 22),
  goalReached2: goalPicture(2, 0.72, 16),
  goalReached3: goalPicture(3, 1.04, 25),
  goalReached4: goalPicture(4, 0.96, 25),
  goalReached5: goalPicture(5, 0.93, 25),
  goalReached6: goalPicture(6, 0.98, 25),
  goalReached7: goalPicture(7, 0.99, 22),
  goalReached8: goalPicture(8, 1.02, 25),
  goalReached9: goalPicture(9, 3.41, 80),
  nutritionGoalReached: picture(
    'Merova: the nutrition goal was reached',
    'segment/24+-+Merova/goal_reached_nutrition_img.png',
    1,
    45,
  ),
  weeklyGoalReached: picture('The weekly steps goal was reached', 'corvena_org/trophy.png', 0.85, 50),
  weeklyGoalReachedGround: picture(
    'Merova: the weekly steps goal was reached, behind the popup',
    'Merova/goal_reached_steps_weekly_background_03.png',
    0.534,
    90,
  ),
  turningEighteen: picture('Merova: a member turns eighteen', 'Merova/underage/turning+eighteen.png', 1.85, 40),
  challengeWonGround: picture(
    'Merova: a challenge was won, behind the popup',
    'merovaChallenge/challenge_success_background_popup.png',
    1.58,
    100,
  ),
  challengeLockClosed: picture('Merova: a challenge was won, the lock', 'merovaChallenge/big_lock_close.png', 0.79, 21),
  challengeLockOpen: picture(
    'Merova: a challenge was won, the open lock',
    'merovaChallenge/big_lock_open.png',
    0.79,
    21,
  ),
  weeklyGoalShare: ground('Merova: sharing the weekly goal', 'Merova/weekly_goal_share_arb.png', 0.55, {
    hasWords: true,
    languages: { he: { path: 'Merova/weekly_goal_share_heb.png' } },
  }),
  weeklyGoalShareWithCoins: ground(
    'Merova: sharing the weekly goal and its coins',
    'Merova/weekly_goal_share_arb_1500.png',
    0.55,
    { hasWords: true, languages: { he: { path: 'Merova/weekly_goal_share_heb_1500.png' } } },
  ),
};

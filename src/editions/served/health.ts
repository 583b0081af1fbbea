/*
 * Describes the pictures of nutrition, the BMI screens and the challenge with its locked coupon.
 * Entries made with `picture` carry a share of the window's width, from which the ratio gives the
 * height; those made with `ground` have no width here, as the screen decides the area they cover.
 * The keys are the names that `findServedPicture` takes.
 */
import { ground, picture } from './types';

/**
 * A folder without slashes at its ends: the server address brings the first and each path adds the
 * second. The home pictures write the same folder out in full, so a change here does not move
 * them.
 */
const CHALLENGE = 'merovaChallenge';

/**
 * On a window 360 wide, `balancedPlate` takes 50 percent, so 180, and is 180 / 1.356, about 133,
 * high. Its Arabic variant changes the file alone, so that file must have the same proportions;
 * any language but Arabic gets the entry's own file. `bmiCalculator` replaces all three values for
 * HALVREN, because that picture has another shape. The grounds of 360 / 300 come to 1.2, an area
 * 300 high across a phone 360 wide.
 */
export const healthPictures = {
  balancedPlate: picture(
    'Merova: the balanced plate, in the nutrition explanations',
    'Merova/balance-plate-heb.png',
    1.356,
    50,
    {
      hasWords: true,
      languages: { ar: { path: 'Merova/balance-plate-arb-1.png' } },
    },
  ),
  mealPlate: picture('Merova: the plate behind a meal’s portions', 'assets/merova/pie_chart_plate.png', 1.467, 79),
  bmiCalculator: picture('BMI calculator: the scale', 'assets/bmi_scale.png', 0.95, 35, {
    clients: { HALVREN: { path: 'assets/halvren/halvren_bmi.png', ratio: 0.964, widthPercentage: 30 } },
  }),
  bmiWithoutResults: picture('BMI results: the chart, while there are none', 'bmi_chart_empty_state.png', 1.39, 85, {
    hasWords: true,
    languages: { en: { path: 'bmi_chart_empty_state_en.png' } },
  }),

  challengeBlur: picture('Challenge: over the locked coupon', `${CHALLENGE}/blur.png`, 1.6, 70),
  challengeSmallLock: picture('Challenge: the coupon’s lock', `${CHALLENGE}/small_lock.png`, 0.8, 11),
  challengeLockAndKey: picture(
    'Challenge: the home’s lock, and its question in the help',
    `${CHALLENGE}/lock_and_key.png`,
    32 / 35,
    14,
  ),
  challengeLockOpened: picture(
    'Challenge: the home’s lock after a success',
    `${CHALLENGE}/lock_icon_opened.png`,
    32 / 35,
    12.5,
  ),
  challengeCard: ground(
    'Challenge: the gold card',
    `${CHALLENGE}/gold_card_background_short_coupon_name.png`,
    360 / 300,
  ),
  challengeCardLongName: ground(
    'Challenge: the gold card of a coupon with a long name',
    `${CHALLENGE}/gold_card_background_long_coupon_name.png`,
    360 / 300,
  ),
  challengeQuestionMark: picture('Challenge: the way to its help', `${CHALLENGE}/question_mark.png`, 1, 13),
  challengeTime: picture('Challenge: beside the time that is left', `${CHALLENGE}/sand_clock.png`, 0.83333, 4),
  challengeProgress: picture('Challenge: beside the progress', `${CHALLENGE}/progress_open_lock.png`, 0.77142, 4),
  challengeTip: picture('Challenge: beside a tip', `${CHALLENGE}/key_tip_vertical.png`, 0.52631, 5),
  challengeItem: ground('Home’s challenge: behind the card', `${CHALLENGE}/challenge_item_gold_background.png`, 0.9),
  challengeItemCoupon: ground('Home’s challenge: behind the coupon', `${CHALLENGE}/coupon_card_small.png`, 2.2),
  challengeFriends: picture('Home’s challenge: beside the number of members', `${CHALLENGE}/friends_icon.png`, 1.4, 6),
  nextChallenge: ground(
    'Home’s challenge: while the next one is prepared',
    `${CHALLENGE}/loading_coupons_background.png`,
    1.8,
  ),
};

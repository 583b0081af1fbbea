import { auctionsEventNumbers, auctionsEvents } from './events/auctions';
import { challengesEvents } from './events/challenges';
import { competitionsEventNumbers, competitionsEvents } from './events/competitions';
import { contentEventNumbers, contentEvents } from './events/content';
import { couponsEventNumbers, couponsEvents } from './events/coupons';
import { groupsEventNumbers, groupsEvents } from './events/groups';
import { homeEventNumbers, homeEvents } from './events/home';
import { loginEvents } from './events/login';
import { messagingEvents } from './events/messaging';
import { navigationEvents } from './events/navigation';
import { paymentsEvents } from './events/payments';
import { profileEventNumbers } from './events/profile';
import { racesEvents } from './events/races';
import { stepsEvents } from './events/steps';
import { trainingsEventNumbers, trainingsEvents } from './events/trainings';

/**
 * The names of the named events. Add a new one to its area's file under `events/`.
 * @provisional the name texts
 */
export const analyticsEvents = {
  ...auctionsEvents,
  ...challengesEvents,
  ...competitionsEvents,
  ...contentEvents,
  ...couponsEvents,
  ...groupsEvents,
  ...homeEvents,
  ...loginEvents,
  ...messagingEvents,
  ...navigationEvents,
  ...paymentsEvents,
  ...racesEvents,
  ...stepsEvents,
  ...trainingsEvents,
};

/**
 * The numbered events, for `logAnalyticEvent`. Each area counts in a hundred of its own.
 * @provisional the numbers and name texts
 */
export const analyticEventNumbers = {
  ...auctionsEventNumbers,
  ...competitionsEventNumbers,
  ...contentEventNumbers,
  ...couponsEventNumbers,
  ...groupsEventNumbers,
  ...homeEventNumbers,
  ...profileEventNumbers,
  ...trainingsEventNumbers,
};

/** The share events, for `logAnalytic`. */
export const analyticEventsClient = {
  SHARE_WEEKLY_GOAL_REACHED: 'share_weekly_goal_reached',
  SHARE_COUPON: 'share_coupon',
  SHARE_APP_REFERRAL: 'share_app_referral',
  SHARE_CHALLENGE_SUCCESS: 'share_challenge_success',
} as const;

/*
 * Assembles the health home from the day's summary, the challenge, the tip, the prompts and a
 * coupon carousel, and takes the small updates that the home sends back. Prompts, reminders, the
 * tip's reading day and the challenge are kept per member and changed in place, so an update shows
 * in the next home answer. Joining a challenge and marking its end as seen are the member's two
 * steps in its life; the rest happens while the home loads.
 */
import { challengeStatuses } from '@/features/health/challenge/records';
import type { HomePrompts } from '@/features/health/contract';
import { type Call, defineFeature, refuse, succeed } from '../../api/feature';
import type { Member } from '../../people/members';
import { userInfoOf } from '../../people/userInfo';
import { slice } from '../../world';
import { categoryIds } from '../coupons/catalogue/categories';
import { couponTypeRecord } from '../coupons/catalogue/couponTypes';
import { offersIn } from '../coupons/catalogue/selection';
import { challengeOf, homeChallengeOf, NO_SUCH_CHALLENGE } from './challenge';
import { challengeTipOf, tipReadingOf } from './challengeTip';
import { dayOf, summaryOf } from './summary';
import { sleepSyncDatesOf } from './uploads';

const COUPONS_ON_HOME = 6;

/** The popups and the tour that the member's next home load asks for. None at first. */
export const promptsOf = slice((_member: Member): HomePrompts => ({ supportPhoneNumber: '030000000' }));

const remindersOf = slice((_member: Member) => ({ water: true, sleep: false, steps: true }));

function carouselOf(call: Call) {
  // Health offers come before sport offers, and the Set below drops an offer that is in both
  // categories while keeping its first position.
  const offers = [categoryIds.HEALTH, categoryIds.SPORT].flatMap((categoryId) => offersIn(call.world, categoryId));
  // The challenge's own coupon is left out of the carousel. The filter runs before the cut to six,
  // so another offer takes its place.
  const rewardId = challengeOf(call.member).couponTypeId;
  return [...new Set(offers)]
    .filter(({ couponTypeId }) => couponTypeId !== rewardId)
    .slice(0, COUPONS_ON_HOME)
    .map((offer) => couponTypeRecord(offer, call));
}

/** What is announced once is gone from the next answer. */
function takePrompts(member: Member): HomePrompts {
  const prompts = promptsOf(member);
  // Copied before the deletes, or this answer would lose the very prompts it has to announce. The
  // other prompts stay until their own handler removes them.
  const taken = { ...prompts };
  delete prompts.welcomeBack;
  delete prompts.isShowTurningEighteenPopup;
  return taken;
}

/**
 * In the home answer, homeChallengeOf has to run before challengeTipOf and carouselOf: it may
 * date, end or replace the challenge that both of them read.
 */
export const merovaHome = defineFeature({
  settings: () => ({
    APP_STORE_MI_FIT: 'https://apps.example/il/mi-fit',
    PLAY_STORE_MI_FIT: 'https://play.example/mi-fit',
    APP_STORE_POLAR_FLOW: 'https://apps.example/il/polar-flow',
    PLAY_STORE_POLAR_FLOW: 'https://play.example/polar-flow',
  }),

  signedIn: {
    'screens/homeMerova/getData': (_params, call) =>
      succeed({
        ...summaryOf(call),
        ...homeChallengeOf(call),
        challengeTip: challengeTipOf(call),
        ...takePrompts(call.member),
        userInfo: userInfoOf(call.world, call.member, call.language),
        merovaCarousel: carouselOf(call),
        reminders: remindersOf(call.member),
        sleepSyncDates: sleepSyncDatesOf(call.member),
      }),

    'screens/homeMerova/getIsUnderage': (_params, { world, member }) => ({
      isUnderage: Boolean(userInfoOf(world, member).isUnderage),
    }),

    'screens/homeMerova/getMeasurementsSummaryForDate': ({ date }, call) => summaryOf(call, dayOf(call, date)),

    'screens/homeMerova/joinDremwellChallenge'({ challengeId }, call) {
      const challenge = challengeOf(call.member);
      // Only an offer that is still open can be joined, so a repeated request is refused and
      // cannot move joinedOn.
      if (challenge.challengeId !== challengeId || challenge.status !== challengeStatuses.PENDING) {
        return refuse(NO_SUCH_CHALLENGE);
      }
      challenge.status = challengeStatuses.PROGRESS;
      // Makes today period 1 of the challenge, so what is measured today already counts.
      challenge.joinedOn = dayOf(call);
      return succeed();
    },

    'screens/homeMerova/updateLastSeenEndPopupChallenge'(_params, { member }) {
      // renewChallenge waits for this flag; until it is set, no next challenge is offered. It also
      // ends the success and failure flags on the home.
      challengeOf(member).isEndSeen = true;
      return null;
    },

    'screens/homeMerova/updateShowChallengeTipBannerDate'(_params, call) {
      // Starts the week in which challengeTipOf gives no tip.
      tipReadingOf(call.member).readOn = dayOf(call);
      return null;
    },

    'screens/homeMerova/updateNutritionScreenShowDate'(_params, { member }) {
      // Deleting the prompt is what stops it: the home repeats it on each load until then.
      delete promptsOf(member).nutritionScreenParams;
      return null;
    },

    'screens/homeMerova/updateGetReminderNotification'({ reminderType, isGetReminder }, { member }) {
      remindersOf(member)[reminderType] = isGetReminder;
      return null;
    },

    'screens/homeMerova/saveExternalWatchPopupParams'(_params, { member }) {
      delete promptsOf(member).showModalSyncExternalWatchApp;
      return null;
    },

    'screens/homeMerova/updateRatingModalCounter'(_params, { member }) {
      const prompts = promptsOf(member);
      // A missing count is taken as 0, so the first call stores 1.
      prompts.ratingPopupShownCount = (prompts.ratingPopupShownCount ?? 0) + 1;
      return null;
    },

    'screens/homeMerova/setAppTourShowDate'(_params, { member }) {
      delete promptsOf(member).shouldShowAppTour;
      return null;
    },
  },
});

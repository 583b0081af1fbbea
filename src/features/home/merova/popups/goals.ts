/*
 * A table from each goal flag of the store to what its popup needs: when it may show, what it
 * says, which coin field it empties and what follows its closing. The wording is built from the
 * store by `getContent`, mostly out of translation keys whose number is drawn by `drawOne`. The
 * two weekly popups share one content builder and differ in button, condition and follow-up.
 * Nothing here opens or closes a goal popup itself; the entries only read the store, and the
 * follow-ups set its flags for the next popup.
 */
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import sparkles from 'fluentui-emoji/icons/flat/sparkles.svg';
import { drawOne } from '@/core/drawOne';
import { getIsMakeE2eTestCompatible } from '@/core/environment';
import { DAY_FULL_DATE_SLASH } from '@/core/format/datePatterns';
import { formatDate, isToday } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { images } from '@/editions/pictures/images';
import { cardIcons } from '@/features/health/cards/cardIcons';
import { describeCoins, type GoalReachedProps } from '@/features/health/goals/GoalReachedPopup';
import type { HomeMerovaFields } from '@/features/health/store/fields';
import type { HomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { tellServer } from '@/features/health/store/tellServer';
import { checkIsShowRatingPopup, offerShareOptions } from './followUps';

/**
 * Picks the store's fields whose names begin with `isShowGoalReached`. As `goals` is a `Record`
 * over this type, a new field with that beginning does not compile until it has an entry there.
 */
export type GoalFlag = Extract<keyof HomeMerovaFields, `isShowGoalReached${string}`>;

/**
 * Only `getContent` is required. An entry without `canShow` sets no condition beyond its flag, and
 * one without the two `after` functions has no follow-up.
 */
export interface Goal {
  /** What the popup needs besides its flag. */
  canShow?: (store: HomeMerovaStore) => boolean;
  /** Called once per opening, so that neither the drawn wording nor the coins change while it is read. */
  getContent: (store: HomeMerovaStore) => GoalReachedProps;
  /** The description, where it must stay true of the home behind the popup. */
  describe?: (store: HomeMerovaStore) => string;
  /** Cleared when the popup closes. */
  coinsField?: Extract<keyof HomeMerovaFields, `gainCoinsDelta${string}`>;
  hasClapsButton?: boolean;
  afterOk?: (store: HomeMerovaStore) => void;
  afterDismiss?: (store: HomeMerovaStore) => void;
}

/** The popups that a sync can raise at any moment would get in an automated test's way. */
const unlessAutomated = () => !getIsMakeE2eTestCompatible();

/**
 * Serves as both `afterOk` and `afterDismiss` of the sleep popup, so it is recorded as seen
 * whichever way the user closes it.
 */
function saveSleepPopupSeen(): void {
  const call = httpCall('screens/home/saveUserSeenPopup', { type: 'SLEEP_GOAL_REACHED', isMerova: true });
  // Not awaited, so the closing of the popup does not wait for the server.
  void tellServer('saveUserSeenPopup', call);
}

/** A week that has ended may be completed late, by a phone that was away, or the popup may have stayed open since. */
function describeWeek({ isShowingTodayData, steps: { weeklySteps = Infinity, weeklyGoal = 0 } = {} }: HomeMerovaStore) {
  // The plain wording is used for any day but today, and for today once the goal is met. With
  // today shown, 12,000 steps of 45,000 give the `.earlierWeek` wording, while 45,000 of 45,000
  // give the plain one. The defaults make a missing record compare as Infinity >= 0, which also
  // ends in the plain wording.
  const isThisWeek = !isShowingTodayData || weeklySteps >= weeklyGoal;
  return t(`HomeMerova:GoalReachedPopupStepsWeekly.description${isThisWeek ? '' : '.earlierWeek'}`);
}

/**
 * What both weekly popups have in common; each adds its own `okText`. The coins are left out
 * altogether while their feature flag is off, even if some were gained.
 */
const getWeeklyContent = (store: HomeMerovaStore): GoalReachedProps => ({
  title: t('HomeMerova:GoalReachedPopupStepsWeekly.title.1'),
  description: describeWeek(store),
  coinsText: store.featureFlags?.isShowCoinsForWeeklyGoalReached
    ? describeCoins(store.gainCoinsDeltaStepsWeekly)
    : undefined,
  picture: cardIcons.stepsCard,
  fixedPictures: [images.trophy, cardIcons.stepsCard, partyPopper],
  served: 'weeklyGoalReached',
  servedGround: 'weeklyGoalReachedGround',
  testIdOkBtn: 'weeklyGoalModalBtn',
});

/** The popup of each goal under the flag that raises it. Of two that open together, the later lies on top. */
export const goals: Record<GoalFlag, Goal> = {
  isShowGoalReachedPopupSleep: {
    // A sleep goal is not celebrated while the home does not show the sleep card.
    canShow: (store) => store.isSleepCardVisible,
    getContent: ({ sleep, gainCoinsDeltaSleep }) => ({
      title: t(`HomeMerova:GoalReachedPopupSleep.title.${drawOne([1, 2])}`),
      description: t('HomeMerova:GoalReachedPopupSleep.description', { dailyGoal: sleep.dailyGoal }),
      coinsText: describeCoins(gainCoinsDeltaSleep),
      picture: cardIcons.sleepCard,
      okText: t('HomeMerova:GoalReachedPopupSleep.button'),
      testIdOkBtn: 'merovaSleepGoalModal',
    }),
    coinsField: 'gainCoinsDeltaSleep',
    afterOk: saveSleepPopupSeen,
    afterDismiss: saveSleepPopupSeen,
  },

  isShowGoalReachedPopupIntenseActivity: {
    canShow: unlessAutomated,
    getContent() {
      // Drawn once and used for both texts, because title and description belong together: a 2
      // gives `title.2` with `description.2`. Two separate draws could mix the pairs.
      const variant = drawOne([1, 2, 3]);
      return {
        title: t(`HomeMerova:GoalReachedPopupIntenseActivity.title.${variant}`),
        description: t(`HomeMerova:GoalReachedPopupIntenseActivity.description.${variant}`),
        picture: cardIcons.intenseActivityCard,
        okText: t('HomeMerova:GoalReachedPopupIntenseActivity.button'),
      };
    },
  },

  isShowGoalReachedPopupWater: {
    // There is no `canShow` here, so unlike the activity and daily steps popups this one is not
    // held back in automated tests.
    getContent: ({ water, gainCoinsDeltaWater }) => ({
      title: t(`HomeMerova:GoalReachedPopupWater.title.${drawOne([1, 2])}`),
      description: t('HomeMerova:GoalReachedPopupWater.description', { dailyGoal: water.dailyGoal }),
      coinsText: describeCoins(gainCoinsDeltaWater),
      picture: cardIcons.waterCard,
      okText: t('HomeMerova:GoalReachedPopupWater.button'),
      testIdOkBtn: 'merovaWaterGoalModalBtn',
    }),
    coinsField: 'gainCoinsDeltaWater',
  },

  isShowGoalReachedPopupBmi: {
    getContent: ({ gainCoinsDeltaBmi }) => ({
      title: t(`HomeMerova:GoalReachedPopupBmi.title.${drawOne([1, 2])}`),
      description: t('HomeMerova:GoalReachedPopupBmi.description'),
      coinsText: describeCoins(gainCoinsDeltaBmi),
      picture: cardIcons.bmiCard,
      okText: t('HomeMerova:GoalReachedPopupBmi.button'),
      testIdOkBtn: 'goalReachedPopupBmiBtn',
    }),
    coinsField: 'gainCoinsDeltaBmi',
  },

  isShowGoalReachedNutrition: {
    // This popup words its coins itself instead of through `describeCoins`. With 5 coins the two
    // texts are joined by a space, and only the second takes the number; with 0 or no coins the
    // line is left out.
    getContent: ({ gainCoinsDeltaNutrition: coins }) => ({
      title: t(`HomeMerova:GoalReachedPopupNutrition.title.${drawOne([1, 2, 3])}`),
      description: t('HomeMerova:GoalReachedPopupNutrition.description'),
      coinsText: coins
        ? [
            t('HomeMerova:GoalReachedPopupNutrition.coinsEarned.1'),
            t('HomeMerova:GoalReachedPopupNutrition.coinsEarned.2', { coins }),
          ].join(' ')
        : undefined,
      picture: cardIcons.nutritionCard,
      fixedPictures: [cardIcons.nutritionCard, sparkles],
      served: 'nutritionGoalReached',
      okText: t('HomeMerova:GoalReachedPopupNutrition.button'),
    }),
    coinsField: 'gainCoinsDeltaNutrition',
  },

  isShowGoalReachedPopupStepsDaily: {
    canShow: unlessAutomated,
    getContent({ dayReachedGoalSteps, gainCoinsDeltaStepsDaily }) {
      // The day on which the steps goal was reached, which may lie before today when the steps
      // arrive late.
      const day = dayReachedGoalSteps?.dayDate;
      // Selects the description and the button together, so they cannot disagree. A goal reached
      // yesterday gives `inDate`; one reached today, or without a known day, gives `today`.
      const when = day && !isToday(day) ? 'inDate' : 'today';
      return {
        title: t(`HomeMerova:GoalReachedPopupSteps.title.${drawOne([1, 2, 3, 4])}`),
        description: t(`HomeMerova:GoalReachedPopupSteps.description.${when}`, {
          date: formatDate(day, DAY_FULL_DATE_SLASH),
        }),
        coinsText: describeCoins(gainCoinsDeltaStepsDaily),
        picture: cardIcons.stepsCard,
        okText: t(`HomeMerova:GoalReachedPopupSteps.button.${when}`),
      };
    },
    coinsField: 'gainCoinsDeltaStepsDaily',
  },

  isShowGoalReachedPopupStepsWeekly: {
    // The description is computed here for the opening, and `describe` offers the same function
    // for later, since the week can end while the popup is open.
    getContent: (store) => ({
      ...getWeeklyContent(store),
      okText: t('HomeMerova:GoalReachedPopupStepsWeekly.closeButton'),
    }),
    describe: describeWeek,
    coinsField: 'gainCoinsDeltaStepsWeekly',
    hasClapsButton: true,
  },

  isShowGoalReachedPopupStepsWeeklyNew: {
    canShow: unlessAutomated,
    // It clears the same coin field as the other weekly popup, so closing either one empties the
    // amount for both. OK leads on to the share options, and dismissing leads to the rating
    // question, which `checkIsShowRatingPopup` still raises at a count of 3 but not at 4.
    getContent: (store) => ({
      ...getWeeklyContent(store),
      okText: t('HomeMerova:GoalReachedPopupStepsWeekly.button'),
      btnStyle: { width: 300 },
    }),
    describe: describeWeek,
    coinsField: 'gainCoinsDeltaStepsWeekly',
    hasClapsButton: true,
    afterOk: offerShareOptions,
    afterDismiss: checkIsShowRatingPopup,
  },
};

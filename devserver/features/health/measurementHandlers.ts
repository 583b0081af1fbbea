import * as limits from '@/core/validation/measurementLimits';
import {
  userBmiCardErrorCodes as weightErrors,
  userIntenseActivityCardErrorCodes as activityErrors,
  userSleepCardErrorCodes as sleepErrors,
} from '@/features/health/contract';
import { type Call, defineFeature, refuse, succeed } from '../../api/feature';
import { ledgerOf as stepsLedgerOf, stepsInWeek } from '../steps/ledger';
import { unpackDataPoints } from '../steps/upload';
import { settleChallenge } from './challenge';
import { COINS, countMeals, GOALS, isActivityGoalMet, measurementsOn, payOnce } from './ledger';
import { dayOf, summaryOf } from './summary';
import { bookSleep, bookWeighing, sleepSyncDatesOf } from './uploads';

const INVALID_INPUT = 1;

const entryOf = (call: Call, day = dayOf(call)) => measurementsOn(call.world, call.member, day);

const earned = ({ member }: Call, gainCoinsDelta: number) => ({ gainCoinsDelta, coinsTotal: member.coinsTotal });

export const measurements = defineFeature({
  signedIn: {
    'screens/homeMerova/updateHoursOfSleep'({ hoursOfSleep }, call) {
      if (hoursOfSleep > limits.MAX_HOURS_OF_SLEEP) return refuse(sleepErrors.ERROR_TYPE_USER_HOURS_OF_SLEEP_EXCEED);
      if (hoursOfSleep < limits.MIN_HOURS_OF_SLEEP)
        return refuse(sleepErrors.ERROR_TYPE_USER_HOURS_OF_SLEEP_NOT_ENOUGH);
      const entry = entryOf(call);
      entry.sleepHours = hoursOfSleep;
      sleepSyncDatesOf(call.member).lastUpdateSleepManual = call.world.now().toMillis();
      const coins = hoursOfSleep >= GOALS.sleepHours ? payOnce(call.member, entry, 'sleep', COINS.sleep) : 0;
      const summary = summaryOf(call);
      return succeed({
        calculatedScorePercentage: summary.calculatedPercentage,
        sleep: summary.sleep,
        ...earned(call, coins),
        ...settleChallenge(call),
        isShouldSeePopUpForReachingSleepGoal: coins > 0,
      });
    },

    'screens/homeMerova/syncSleep'({ encodedSleepData }, call) {
      bookSleep(unpackDataPoints(encodedSleepData), call);
      return null;
    },

    'screens/homeMerova/updateCupsOfWater'({ cupsOfWater }, call) {
      const entry = entryOf(call);
      entry.cups = cupsOfWater;
      const coins = cupsOfWater >= GOALS.cups ? payOnce(call.member, entry, 'water', COINS.water) : 0;
      const summary = summaryOf(call);
      return {
        extra: {
          calculatedScorePercentage: summary.calculatedPercentage,
          water: summary.water,
          ...earned(call, coins),
          ...settleChallenge(call),
          isShowGoalReachedPopupWater: coins > 0,
        },
      };
    },

    'screens/homeMerova/updateUserBmi'({ userWeight }, call) {
      if (!userWeight) return refuse(weightErrors.ERROR_TYPE_USER_WEIGHT_EMPTY);
      if (!limits.validateWeight(Number(userWeight))) return refuse(weightErrors.ERROR_TYPE_USER_WEIGHT_INVALID);
      const coins = bookWeighing(call, Number(userWeight), COINS.weight);
      const lastManualWeightInputDate = call.world.now().toMillis();
      Object.assign(call.member.info, { lastManualWeightInputDate });
      const summary = summaryOf(call);
      return succeed({
        calculatedScorePercentage: summary.calculatedPercentage,
        bmi: summary.bmi,
        ...earned(call, coins),
        ...settleChallenge(call),
        lastManualWeightInputDate,
      });
    },

    'screens/homeMerova/updateIntenseActivity'({ intenseActivityDuration }, call) {
      const minutes = Number(intenseActivityDuration) || 0;
      const entry = entryOf(call);
      if (minutes > limits.MAX_MINUTES_INTENSE_ACTIVITY_DURATION) {
        return refuse(activityErrors.ERROR_TYPE_INTENSE_ACTIVITY_DURATION_EXCEEDED);
      }
      if (minutes < limits.MIN_MINUTES_INTENSE_ACTIVITY_DURATION) {
        return refuse(activityErrors.ERROR_TYPE_INTENSE_ACTIVITY_DURATION_NOT_ENOUGH);
      }
      if (entry.activityMinutes + minutes > limits.MAX_USER_INTENSE_ACTIVITY_DURATION_TOTAL_PER_DAY) {
        return refuse(activityErrors.ERROR_TYPE_INTENSE_ACTIVITY_DURATION_DAILY_MAX_TOTAL_EXCEEDED);
      }
      const { world, member } = call;
      const wasGoalMet = isActivityGoalMet(world, member, dayOf(call));
      entry.activityMinutes += minutes;
      const isGoalReached = !wasGoalMet && isActivityGoalMet(world, member, dayOf(call));
      // The week pays once, for whichever of its two goals is met first.
      const steps = stepsLedgerOf(member, world);
      if (isGoalReached && stepsInWeek(world, member) < steps.weeklyGoal) member.coinsTotal += steps.coinsPerWeek;
      const summary = summaryOf(call);
      return succeed({
        calculatedScorePercentage: summary.calculatedPercentage,
        intenseActivity: summary.intenseActivity,
        isShowSuccessPopup: isGoalReached,
      });
    },

    'screens/homeMerova/updateNutrition'({ mealType, dailyNutritionData, isYesterdayData }, call) {
      if (!dailyNutritionData) return refuse(INVALID_INPUT);
      const day = dayOf(call).minus({ days: isYesterdayData ? 1 : 0 });
      entryOf(call, day).nutrition[mealType] = dailyNutritionData[mealType];
      const summary = summaryOf(call, day);
      return {
        extra: {
          calculatedScorePercentage: summary.calculatedPercentage,
          nutrition: summary.nutrition,
          ...settleChallenge(call),
        },
      };
    },

    'screens/homeMerova/updateSatisfactionFeedback'({ satisfactionFeedback, paginatorDate }, call) {
      const day = dayOf(call, paginatorDate);
      const entry = entryOf(call, day);
      if (countMeals(entry.nutrition) < GOALS.meals) return refuse(INVALID_INPUT);
      entry.nutrition.satisfactionFeedback = satisfactionFeedback;
      const coins = payOnce(call.member, entry, 'nutrition', COINS.nutrition);
      return succeed({ ...earned(call, coins), isShowGoalReachedNutrition: coins > 0 });
    },
  },
});

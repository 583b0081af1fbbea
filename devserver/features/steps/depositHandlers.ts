/*
 * Turns a member's waiting steps into coins. The steps come from the ledger, not from the request,
 * which only asks for the first-time gift and carries race times. A successful deposit updates the
 * member's coins, the waiting steps, the list of deposits and the race times together; a refused
 * one changes none of them.
 */
import { toHundredths } from '@/core/math';
import type { DepositRequest, DepositResult } from '@/features/steps/deposit/contract';
import { MIN_STEPS_FOR_DEPOSIT, STEP_DEPOSIT_FIRST_TIME_GIFT } from '@/features/steps/deposit/limits';
import { type Call, defineFeature } from '../../api/feature';
import type { Localized } from '../../localized';
import type { Member } from '../../people/members';
import { userInfoOf } from '../../people/userInfo';
import type { World } from '../../world';
import { goalDaysInMonth, ledgerOf } from './ledger';

const WELL_DONE: Localized = {
  he: 'כל הכבוד! כל צעד מקרב אותך להטבה הבאה.',
  en: 'Well done! Every step brings your next offer closer.',
  ar: 'أحسنت! كل خطوة تقرّبك من عرضك التالي.',
};

export const stepsPerCoinOf = (world: World, member: Member) => userInfoOf(world, member).stepsPerCoin ?? 100;

function deposit(request: DepositRequest | undefined, { world, member, language }: Call): DepositResult {
  const ledger = ledgerOf(member, world);
  // The gift needs an empty ledger with no earlier deposit. The deposit is then recorded, so
  // asking again doesn't bring a second one.
  const isGift = request?.isFirstDeposit && ledger.availableSteps === 0 && ledger.deposits.length === 0;
  const totalSteps = isGift ? STEP_DEPOSIT_FIRST_TIME_GIFT : ledger.availableSteps;
  // This return comes before any change, so too few steps stay waiting for a later deposit.
  if (totalSteps < MIN_STEPS_FOR_DEPOSIT) return { isSuccess: false };

  // At the fallback rate of 100 steps per coin, 3420 steps give 34.2 coins.
  const coinsDelta = toHundredths(totalSteps / stepsPerCoinOf(world, member));
  member.coinsTotal = toHundredths(member.coinsTotal + coinsDelta);
  ledger.availableSteps = 0;
  ledger.deposits.push({ at: world.now().toMillis(), steps: totalSteps, coins: coinsDelta });
  // Only the fields that were sent are replaced, so an end can arrive later without losing the
  // start. A request without race data changes nothing.
  Object.assign(ledger.raceTimes, request?.raceDataObj);
  return {
    isSuccess: true,
    coinsDelta,
    coinsTotal: member.coinsTotal,
    totalSteps,
    successMsg: WELL_DONE[language],
    isRemovedIllegalStepsByAlgorithm: false,
    dailyStepsGoalInCurrentMonthParams: { numDaysMetStepsGoal: goalDaysInMonth(world, member) },
  };
}

export const stepsDeposit = defineFeature({
  signedIn: {
    'screens/home/deposit': deposit,
    'screens/home/depositFitnessData/v2': deposit,
    'screens/organizationRace/setZeroStepsStartRaceData'({ raceDataObj }, { world, member }) {
      Object.assign(ledgerOf(member, world).raceTimes, raceDataObj);
      return null;
    },
  },
});

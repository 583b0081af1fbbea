import { sumOf } from '@/core/math';
import type { HomeActiveCoupon, HomeScreenData } from '@/features/home/contract';
import type { Call } from '../../api/feature';
import type { Member } from '../../people/members';
import { slice, type World } from '../../world';
import { activeAuctionIdsOf } from '../auctions/demoAuctions';
import { activeCouponsOf, purchasesOf } from '../coupons/myCoupons/purchases';
import { locationRecordOf } from '../onboarding/locationRecord';
import { goalDaysInMonth, ledgerOf, stepsOnDay, weekStartOf } from '../steps/ledger';
import { trainingSettingsOf } from '../trainings/videos';
import { carouselsOf } from './carousels';

type Home = HomeScreenData['home'];

/** What a coupon saves its buyer, by its price. */
const SHEKELS_PER_COIN = 0.5;

/** Laid over a member's home record. No popup is due until a test, or another handler, asks for one here. */
export const homeOverridesOf = slice((_member: Member): Home => ({}));

const percentage = (part: number, whole: number) => Math.min(100, Math.round((part / whole) * 100));

function stepsAndGoalsOf(world: World, member: Member): Home {
  const now = world.now();
  const { dailyGoal, coinsPerDay, availableSteps } = ledgerOf(member, world);
  const dailySteps = stepsOnDay(world, member);
  const goalDays = goalDaysInMonth(world, member);
  const week = Array.from({ length: 7 }, (_, days) => weekStartOf(now).plus({ days }));
  return {
    dailySteps,
    availableStepsForDeposit: availableSteps,
    stepsPerDay: dailyGoal,
    coinsPerDay,
    isUserWithCalculatedStepsGoal: true,
    stepsPercentage: percentage(dailySteps, dailyGoal),
    numDaysInCurrentMonth: now.daysInMonth,
    numDaysMetStepsGoalInCurrentMonth: goalDays,
    monthlyPerformancePercentage: percentage(goalDays, now.daysInMonth),
    monthlyBonusPercentage: percentage(goalDays, now.daysInMonth),
    weeklyBonusCoins: coinsPerDay * week.filter((day) => stepsOnDay(world, member, day) >= dailyGoal).length,
  };
}

const moneySavedBy = (member: Member, world: World) =>
  Math.round(SHEKELS_PER_COIN * sumOf(purchasesOf(member, world), ({ offer }) => offer.coins));

/** Corvena's home gets the picture and the end under names of its own, and the warning ready to show. */
function homeCouponsOf(call: Call): HomeActiveCoupon[] {
  const coupons = activeCouponsOf(call);
  if (call.member.edition !== 'CORVENA_ORG') return coupons;
  return coupons.map(({ couponWarnings, ...coupon }) => ({
    ...coupon,
    bussinessImage: coupon.businessImage,
    endAt: coupon.endAtISOstring,
    couponWarning: couponWarnings?.find(({ isShowAfterPurchase }) => isShowAfterPurchase)?.text,
  }));
}

/** A member's home record, as of now. */
export function homeOf(call: Call): Home {
  const { world, member } = call;
  return {
    // One source per line.
    ...stepsAndGoalsOf(world, member),
    ...carouselsOf(call),
    activeCouponsArray: homeCouponsOf(call),
    activeAuctionIds: activeAuctionIdsOf(call),
    totalMoneySaved: moneySavedBy(member, world),
    isRacePromoVideo: member.edition === 'HALVREN',
    isShowHomeRunningGroups: member.edition === 'HALVREN',
    isAllowedTrainings: trainingSettingsOf(call) !== undefined,
    ...locationRecordOf(member),
    ...homeOverridesOf(member),
  };
}

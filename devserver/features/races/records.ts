import type { GiftOffer, Heat, HeatResult, RaceBannerData } from '@/features/races/contract';
import { type BannerRaceStatus, bannerRaceStatuses as statuses } from '@/features/races/raceStatuses';
import type { Call } from '../../api/feature';
import { couponTypeRecord } from '../coupons/catalogue/couponTypes';
import { couponUsageRecord } from '../coupons/purchase/couponUsage';
import { getOffer } from '../coupons/purchase/handlers';
import { termsOf } from '../coupons/purchase/terms';
import {
  type DemoHeat,
  type Entry,
  entryOf,
  hasEnded,
  hasLaunched,
  hasReachedGoal,
  POST_RACE_COUPON,
  raceOf,
  spanOf,
} from './race';

const GIFT_DESCRIPTION = {
  he: 'חולצת המרוץ הרשמית, מבד קל ומנדף זיעה. בוחרים צבע ומידה, ואנחנו שולחים אותה עד הבית בלי תשלום.',
  en: 'The official race shirt, in a light, breathable fabric. Pick a colour and a size, and we’ll send it to your door for free.',
  ar: 'قميص السباق الرسمي، من قماش خفيف يسمح بالتهوية. نختار اللون والمقاس، ويصل القميص إلى باب البيت مجانًا.',
};

const toKilometres = (steps: number) => Math.round(steps * 0.0075) / 10;

function offerRecord(couponTypeId: number, call: Call) {
  const offer = getOffer(call.world, couponTypeId);
  return { title: offer.title[call.language], imageUrl: couponTypeRecord(offer, call).image ?? '' };
}

export function heatRecord({ name, goal, hasCoupon, ...heat }: DemoHeat, call: Call): Heat {
  const { couponTypeId, purchaseLimit } = POST_RACE_COUPON;
  return {
    ...heat,
    name: name[call.language],
    formattedSteps: goal.toLocaleString('en-US'),
    distanceInkms: toKilometres(goal),
    ...(hasCoupon && {
      postRaceCouponType: offerRecord(couponTypeId, call),
      postRaceCouponTypeId: couponTypeId,
      postRaceCouponStock: termsOf(call.world, POST_RACE_COUPON).stock,
      postRacePurchaseLimit: purchaseLimit,
    }),
  };
}

export function giftRecord(call: Call): GiftOffer {
  const { gift } = raceOf(call.world);
  if (!gift) return { isPreRegistrationGift: false };
  const { couponTypeId } = gift;
  const { activationType, activationTypeAttributes } = couponUsageRecord(getOffer(call.world, couponTypeId), call);
  const description = GIFT_DESCRIPTION[call.language];
  return {
    isPreRegistrationGift: true,
    preRegistrationLimit: gift.limit,
    coupon: { ...offerRecord(couponTypeId, call), couponTypeId, description, activationType, activationTypeAttributes },
  };
}

export function statusOf({ world, member }: Call): BannerRaceStatus {
  const { heat, finishedAt } = entryOf(member);
  if (hasEnded(world))
    return statuses[finishedAt ? 'THE_USER_FINISHED_THE_RACE_AND_RACE_ENDED' : 'THE_USER_NOT_REGISTER_OR_START'];
  if (finishedAt) return statuses.THE_USER_FINISHED_THE_RACE;
  if (hasLaunched(world)) return statuses[heat ? 'THE_USER_REGISTERD_AND_ALLOWED_TO_START' : 'RACE_OPEN_TO_REGISTER'];
  return statuses[heat ? 'THE_USER_REGISTERD_AND_WAIT_FOR_START' : 'RACE_OPEN_TO_REGISTER_AND_NOT_TO_START'];
}

/** The launch, for as long as there is something to count down to. */
export const comingLaunchOf = ({ world }: Call) => (hasLaunched(world) ? undefined : raceOf(world).launch.toISO());

export function bannerRecord(call: Call): RaceBannerData {
  const { raceId, end } = raceOf(call.world);
  const entry = entryOf(call.member);
  return {
    raceId,
    status: statusOf(call),
    launchAllowBegin: comingLaunchOf(call),
    registrationEnd: end.toISO(),
    isShowPostRaceCoupon: entry.heat?.hasCoupon && hasReachedGoal(entry),
    isShowPostRaceCouponAnimation: !entry.isCouponClicked,
    postRaceCouponClicked: entry.isCouponClicked,
    postRaceCouponTypeId: POST_RACE_COUPON.couponTypeId,
    postRacePurchaseLimit: POST_RACE_COUPON.purchaseLimit,
  };
}

export function secondsOf(entry: Entry): number {
  const span = spanOf(entry);
  return span && entry.finishedAt
    ? Math.max(1, Math.round((Math.min(entry.finishedAt, span.end) - span.start) / 1000))
    : 0;
}

export function resultRecord({ world, member }: Call): HeatResult {
  const entry = entryOf(member);
  const { heat, steps, finishedAt } = entry;
  const isRaceEnd = hasEnded(world);
  if (!heat || !finishedAt) return { isRaceEnd };
  return {
    isRaceEnd,
    steps,
    status: hasReachedGoal(entry) ? 'success' : 'failed',
    isSuccessfullyFinishedRace: hasReachedGoal(entry),
    heatGoal: heat.goal,
    heatColor: heat.color,
    distanceKm: toKilometres(steps),
    speed: Math.round(steps / Math.max(1, secondsOf(entry) / 60)),
    calories: Math.round(steps * 0.045),
    finishedAt: new Date(finishedAt).toISOString(),
  };
}

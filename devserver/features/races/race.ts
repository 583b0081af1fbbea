import type { DateTime } from 'luxon';
import { MINUTE_MS } from '@/core/time';
import type { Localized } from '../../localized';
import type { Member } from '../../people/members';
import { slice, type World } from '../../world';
import { termsOf } from '../coupons/purchase/terms';

export interface DemoHeat {
  type: string;
  name: Localized;
  color: string;
  goal: number;
  durationMinutes: number;
  coinsReward: number;
  hasCoupon?: boolean;
}

// oxfmt-ignore
export const HEATS = [
  { type: 'stroll', name: { he: 'בקטנה', en: 'Stroll', ar: 'نزهة' }, color: '#0F7B8F', goal: 2000, durationMinutes: 30, coinsReward: 60 },
  { type: 'stride', name: { he: 'בקצב', en: 'Stride', ar: 'خطوة واثقة' }, color: '#5433B8', goal: 5000, durationMinutes: 60, coinsReward: 150, hasCoupon: true },
  { type: 'power', name: { he: 'בכל הכוח', en: 'Power', ar: 'بكل قوة' }, color: '#C2500F', goal: 8000, durationMinutes: 90, coinsReward: 250, hasCoupon: true },
  { type: 'champion', name: { he: 'אלופים', en: 'Champion', ar: 'الأبطال' }, color: '#C81E48', goal: 12_000, durationMinutes: 120, coinsReward: 400, hasCoupon: true },
] as const satisfies DemoHeat[];

export const POST_RACE_COUPON = { couponTypeId: 112, purchaseLimit: 2 };

interface Race {
  raceId: number;
  name: Localized;
  launch: DateTime<true>;
  /** Registration and starting both close then. */
  end: DateTime<true>;
  admissionPriceCoins: number;
  gift?: { couponTypeId: number; limit: number };
}

/** Halvren's current race. It opened two days ago, so that it can be joined and run at once. */
export const raceOf = slice((world: World): Race => {
  const raceId = 7;
  const today = world.now().startOf('day');
  termsOf(world, POST_RACE_COUPON).raceId = raceId;
  return {
    raceId,
    name: { he: 'מרוץ הצעדים הגדול', en: 'the Big Step Race', ar: 'سباق الخطوات الكبير' },
    launch: today.minus({ days: 2 }).set({ hour: 6 }),
    end: today.plus({ days: 10 }).set({ hour: 22 }),
    admissionPriceCoins: 50,
    gift: { couponTypeId: 106, limit: 5000 },
  };
});

/** A member's part in the race. Times are epoch milliseconds. */
export interface Entry {
  heat?: DemoHeat;
  /** When the start button was pressed. */
  startedAt?: number;
  /** When the app's count-in ended. */
  launchedAt?: number;
  finishedAt?: number;
  steps: number;
  isStoppedManually?: boolean;
  isCouponClicked?: boolean;
}

export const entryOf = slice((_member: Member): Entry => ({ steps: 0 }));

/** From when to when a member's steps count; nothing before the app has told when the run began. */
export function spanOf({ heat, launchedAt: start }: Entry) {
  return heat && start ? { start, end: start + heat.durationMinutes * MINUTE_MS } : undefined;
}

export const hasReachedGoal = ({ heat, steps }: Entry) => heat !== undefined && steps >= heat.goal;

export const isRunning = ({ startedAt, finishedAt }: Entry) => startedAt !== undefined && !finishedAt;

export const hasLaunched = (world: World) => world.now() >= raceOf(world).launch;

export const hasEnded = (world: World) => world.now() >= raceOf(world).end;

import type { DateTime } from 'luxon';
import { challengeStatuses, type ChallengeTip } from '@/features/health/challenge/records';
import type { Call } from '../../api/feature';
import type { Localized } from '../../localized';
import type { Member } from '../../people/members';
import { slice } from '../../world';
import { challengeOf, WATER_GOAL_TYPE } from './challenge';
import { dayOf } from './summary';

const WATER_TIP: Localized = {
  he: 'בקבוק מלא על השולחן הוא התזכורת הכי טובה לשתות.',
  en: 'A full bottle on your desk is the best reminder to drink.',
  ar: 'زجاجة ممتلئة على مكتبك هي أفضل تذكير بالشرب.',
};

export const tipReadingOf = slice((_member: Member): { readOn?: DateTime } => ({}));

/** A running challenge has a tip, which returns a week after it was read. */
export function challengeTipOf(call: Call): ChallengeTip | undefined {
  const { status, joinedOn } = challengeOf(call.member);
  const { readOn } = tipReadingOf(call.member);
  const today = dayOf(call);
  if (status !== challengeStatuses.PROGRESS || !joinedOn) return undefined;
  if (readOn && today < readOn.plus({ weeks: 1 })) return undefined;
  const timeInChallenge = Math.floor(today.diff(joinedOn, 'days').days) + 1;
  return { goalType: WATER_GOAL_TYPE, timeInChallenge, text: WATER_TIP[call.language] };
}

import type { TextKey } from '@/core/i18n/t';
import { getTimeLeft, type TimeField } from '@/ui/timers/timeUnits';

const DAYS_FROM_SECONDS = 100 * 3600;

/** Each unit's word, and its forms for particular counts. */
const UNIT_WORDS: Record<TimeField['timeUnit'], { other: TextKey } & Record<number, TextKey>> = {
  DAY: { other: 'auctionTimer.time.days' },
  HOUR: { 1: 'auctionTimer.time.hour', 2: 'auctionTimer.time.twoHours', other: 'auctionTimer.time.hours' },
  MIN: { 1: 'auctionTimer.time.minute', other: 'auctionTimer.time.minutes' },
  SEC: { 1: 'auctionTimer.time.second', other: 'auctionTimer.time.seconds' },
};

/** Hours, minutes and seconds below 100 hours; days, hours and minutes from there. */
export const getPeriodUntilAuctionEnded = (seconds: number) => getTimeLeft(seconds, DAYS_FROM_SECONDS).slice(0, 3);

export const getUnitWord = ({ timeUnit, digits }: TimeField) =>
  UNIT_WORDS[timeUnit][Number(digits)] ?? UNIT_WORDS[timeUnit].other;

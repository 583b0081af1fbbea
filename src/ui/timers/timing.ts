import { DateTime } from 'luxon';

/** An ISO text or epoch milliseconds. */
type Moment = string | number | null;

/** What a timer counts: down to `timerEndAt`, or with `isUp` up from `timerStartAt`. */
export interface Timing {
  timerEndAt?: Moment;
  /** The zone of a time that has no offset; the phone's unless given. */
  timeZone?: string;
  isUp?: boolean;
  timerStartAt?: Moment;
  /** Counting up stops at this many seconds, or once `raceEnded` is set. */
  durationInSeconds?: number;
  raceEnded?: boolean;
}

function toMillis(moment: Moment | undefined, zone: string | undefined) {
  if (typeof moment === 'number') return moment;
  return DateTime.fromISO(moment?.replace(' ', 'T') ?? '', { zone }).toMillis();
}

/** Whole seconds until the end (negative once past) or since the start; 0 for a time that cannot be read. */
export function getTimeDifference({ isUp, timerEndAt, timerStartAt, timeZone }: Timing) {
  const millis = isUp ? Date.now() - toMillis(timerStartAt, timeZone) : toMillis(timerEndAt, timeZone) - Date.now();
  return Math.trunc(millis / 1000) || 0;
}

/** Whether a timer that shows `until` has nothing more to count. */
export function getIsFinished({ isUp, durationInSeconds = Infinity, raceEnded = false }: Timing, until: number) {
  return isUp ? raceEnded || until >= durationInSeconds : until === 0;
}

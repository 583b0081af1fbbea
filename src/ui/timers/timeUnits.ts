import { twoDigits } from '@/core/format/numbers';

/** The text key of each unit's label. */
export const timerLabels = {
  DAY: 'Halvren:Race:registerToRaceScreen.countdown.stamp:days',
  HOUR: 'Halvren:Race:registerToRaceScreen.countdown.stamp:hours',
  MIN: 'Halvren:Race:registerToRaceScreen.countdown.stamp:mins',
  SEC: 'Halvren:Race:registerToRaceScreen.countdown.stamp:secs',
} as const;

/** One box of a timer. */
export interface TimeField {
  timeUnit: keyof typeof timerLabels;
  digits: string;
}

export const SECONDS_IN_DAY = 86_400;

/** Splits seconds into fields of at least two digits, largest first. Below `daysFrom` seconds, days are told as hours. */
export function getTimeLeft(seconds: number, daysFrom = SECONDS_IN_DAY): TimeField[] {
  const days = seconds >= daysFrom ? Math.floor(seconds / SECONDS_IN_DAY) : 0;
  return [
    ...(days ? [field('DAY', days)] : []),
    field('HOUR', seconds / 3600 - days * 24),
    field('MIN', (seconds / 60) % 60),
    field('SEC', seconds % 60),
  ];
}

const field = (timeUnit: TimeField['timeUnit'], value: number) => ({
  timeUnit,
  digits: twoDigits(Math.floor(value)),
});

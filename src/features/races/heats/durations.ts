import { t, type TextKey } from '@/core/i18n/t';
import type { Heat } from '../contract';

type Timed = Pick<Heat, 'durationMinutes'>;

/** A heat's time limit in hours, to one decimal. */
export const getFormattedTime = ({ durationMinutes }: Timed) => Math.round(durationMinutes / 6) / 10;

/** Nobody says "0.5 hours". */
const IN_WORDS: Partial<Record<number, TextKey>> = {
  0.5: 'Halvren:Race:registerToRaceChooseHeat.duration.half',
  1.5: 'Halvren:Race:registerToRaceChooseHeat.duration.oneAndHalf',
};

/** The label under a hexagon, which goes by the rounded hours. */
export function getTimeLimitText(heat: Timed): string {
  const time = getFormattedTime(heat);
  if (time === 1) return t('Halvren:Race:registerToRaceChooseHeat.duration.hour');
  const key = time < 1 ? 'Halvren:Race:registerToRaceChooseHeat.hour' : 'Halvren:Race:registerToRaceChooseHeat.hours';
  return t(IN_WORDS[time] ?? key, { time });
}

/** The duration inside a sentence, which goes by the exact minutes, but for two hours: Arabic has a form of its own there. */
export function getDurationText(heat: Timed): string {
  if (heat.durationMinutes === 60) return t('Halvren:Race:registerToRaceChooseHeat.duration.hour');
  const time = getFormattedTime(heat);
  if (time === 2) return t('Halvren:Race:registerToRaceChooseHeat.duration.two.hours');
  const isShort = heat.durationMinutes < 60;
  const key = isShort ? 'Halvren:Race:registerToRaceChooseHeat.hour' : 'Halvren:Race:registerToRaceChooseHeat.hours';
  return t(IN_WORDS[time] ?? key, { time });
}

/** The word under a number of hours. */
export const getTimeText = ({ time }: { time: number }) =>
  t('Halvren:Race:registerToRaceFinalScreen.duration.hours', { count: time });

import { formatDate, formatDateToLocalTime, getNow, inJerusalem, startOfWeek } from '@/core/format/dates';
import { formatRange } from '@/core/format/range';
import { t } from '@/core/i18n/t';
import type { TrainingSchedule } from './contract';

/** One text for each training, from Sunday on: a day phrase of two words, then the hours. */
export function getTrainingHours(schedule?: TrainingSchedule | null): string[] {
  const sunday = startOfWeek(getNow(), false);
  // A record lists its whole-number keys in ascending order.
  return Object.entries(schedule ?? {}).flatMap(([weekday, ranges]) => {
    const day = formatDate(sunday.plus({ days: Number(weekday) - 1 }), 'dddd');
    return ranges.map(({ start, end }) =>
      t('RunningGroups:trainingHours.time', { day, hour: formatRange(start, end, '-') }),
    );
  });
}

export function getFirstTraining(schedule?: TrainingSchedule): { day: string; time: string } {
  const words = getTrainingHours(schedule)[0]?.split(' ') ?? [];
  return { day: words.slice(0, 2).join(' '), time: words[2] ?? '' };
}

/** The next training in Israel time, wherever the phone is. */
export function getNextEventText(date: string, minutes = 0): string {
  const start = inJerusalem(date);
  return t('RunningGroups:mainGroup.nextEvent', {
    day: formatDate(start, 'dddd'),
    startTime: formatDateToLocalTime(start),
    endTime: formatDateToLocalTime(start.plus({ minutes })),
  });
}

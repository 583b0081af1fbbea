import { HOUR_MS } from '@/core/time';
import { chance } from '../../world';

/** Israel in summer. Nobody walks near midnight, so winter's hour of difference moves no step to another day. */
const UTC_OFFSET_HOURS = 3;

/** The share of a day's steps that is walked before each hour, in percent. */
const WALKED_BY_HOUR = [0, 0, 0, 0, 0, 0, 0, 4, 16, 30, 38, 44, 48, 55, 60, 63, 67, 74, 83, 92, 97, 99, 100, 100, 100];

const hourOf = (time: number) => Math.floor(time / HOUR_MS) + UTC_OFFSET_HOURS;

function stepsOnDay(userId: number, day: number): number {
  const habit = userId % 1000 === 0 ? 7600 : 4500 + chance('habit', userId) * 6500;
  return habit * (0.55 + chance('walk', userId, day) * 0.9);
}

/** The steps of a made-up life between two times. They come in by the whole hour, and are the same on every run. */
export function demoStepsBetween(userId: number, from: number, to: number): number {
  const [first, last] = [hourOf(from), hourOf(to)];
  let steps = 0;
  for (let day = Math.floor(first / 24); day * 24 < last && first < last; day++) {
    const total = stepsOnDay(userId, day);
    const walkedBy = (hour: number) =>
      Math.round((total * (WALKED_BY_HOUR[Math.max(0, hour - day * 24)] ?? 100)) / 100);
    steps += walkedBy(last) - walkedBy(first);
  }
  return steps;
}

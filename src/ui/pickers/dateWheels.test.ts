import { DateTime } from 'luxon';
import { getWheelNumbers, type DateUnit } from './dateWheels';

const limits = { minimumDate: DateTime.utc(2020, 11, 20), maximumDate: DateTime.utc(2026, 3, 5) };

test.each<[string, DateUnit, number, number]>([
  ['2024-02-10', 'day', 1, 29],
  ['2020-11-25', 'day', 20, 30],
  ['2026-03-01', 'day', 1, 5],
  ['2020-12-01', 'month', 11, 12],
  ['2026-01-01', 'month', 1, 3],
  ['2024-02-10', 'year', 2020, 2026],
])('beside %s the %s wheel runs from %i to %i', (date, unit, first, last) => {
  const numbers = getWheelNumbers(DateTime.fromISO(date, { zone: 'utc' }), unit, limits);
  expect([numbers[0], numbers.at(-1)]).toEqual([first, last]);
});

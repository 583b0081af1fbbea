import { categories, type Category } from './contract';

type Range = readonly [min: number, max: number];

const WEEKLY: Range[] = [
  [2, 2],
  [3, 3],
  [4, Infinity],
];
const MOST_DAYS: Range[] = [
  [2, 3],
  [4, 5],
  [6, Infinity],
];

/** What earns one, two and three gold medals: days or weeks, and for intense activity a share of the goal. */
const boundaries: Record<Category, Range[]> = {
  [categories.STEPS]: [
    [1, 2],
    [3, 4],
    [5, Infinity],
  ],
  [categories.WATER]: MOST_DAYS,
  [categories.NUTRATION]: MOST_DAYS,
  [categories.SLEEP]: [
    [3, 3],
    [4, 5],
    [6, Infinity],
  ],
  [categories.INTENSE_ACTIVITY]: [
    [0.2, 0.4],
    [0.4, 0.8],
    [0.8, Infinity],
  ],
  [categories.ARTICLES]: WEEKLY,
  [categories.BMI]: WEEKLY,
};

export function getCountOfGoldMedalsToShow(category: Category, performance: number, goal: number): number {
  const share = performance / goal;
  const holds = ([min, max]: Range) =>
    category === categories.INTENSE_ACTIVITY ? share >= min && share < max : performance >= min && performance <= max;
  return boundaries[category].findIndex(holds) + 1;
}

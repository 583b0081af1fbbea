import type { DateTime } from 'luxon';
import { sumOf, toTenths } from '@/core/math';
import type { DailyNutritionData, Meal } from '@/features/health/records';
import { hasDemoPast, type Member } from '../../people/members';
import { chance, slice, type World } from '../../world';

/** How far back the demo history goes. */
export const HISTORY_DAYS = 200;

const DEMO_HEIGHT = 168;

export const GOALS = {
  sleepHours: 7,
  cups: 8,
  meals: 3,
  weeklyActivityMinutes: 150,
  weeklyArticles: 1,
  weeklyWeighings: 1,
};

export const COINS = { sleep: 10, water: 5, nutrition: 20, weight: 50, smartScale: 100, articles: 30 };

/** What a member measured on one day. Change it in place. */
export interface DayEntry {
  sleepHours?: number;
  cups: number;
  weighing?: { weight: number; bmi: number };
  activityMinutes: number;
  articlesRead: number;
  nutrition: DailyNutritionData;
  /** The goals whose coins were paid. A weekly goal is noted on its week's first day. */
  paid: Set<string>;
}

/** Centimetres, and the kilograms that the member gave last, on whichever screen. */
export const bodyOf = slice((_member: Member): { height?: number; weight?: number } => ({ height: DEMO_HEIGHT }));

export const bmiOf = (member: Member, weight: number) => weight / ((bodyOf(member).height ?? DEMO_HEIGHT) / 100) ** 2;

const emptyMeal = (): Meal => ({ proteins: 0, vegetables: 0, carbs: 0, fruits: 0 });

const emptyDay = (): DayEntry => ({
  cups: 0,
  activityMinutes: 0,
  articlesRead: 0,
  nutrition: { breakfast: emptyMeal(), lunch: emptyMeal(), dinner: emptyMeal() },
  paid: new Set(),
});

function demoDay(member: Member, day: DateTime, daysAgo: number): DayEntry {
  const roll = (topic: string) => chance(member.userId, daysAgo, topic);
  const meal = (name: string): Meal => ({
    proteins: 1 + Math.floor(roll(`${name} proteins`) * 2),
    vegetables: 1 + Math.floor(roll(`${name} vegetables`) * 3),
    carbs: 1 + Math.floor(roll(`${name} carbs`) * 2),
    fruits: Math.floor(roll(`${name} fruits`) * 1.5),
  });
  // Yesterday's dinner is left open, so that the day's question can be reached at any hour.
  const hasDinner = daysAgo > 1 && roll('dinner') < 0.75;
  // A slow loss of weight, measured on Saturdays: each week starts without a weighing.
  const weight = toTenths(71 + daysAgo * 0.025 + roll('weight') * 0.8);
  return {
    sleepHours: 6 + roll('sleep') * 2.8,
    cups: 5 + Math.floor(roll('water') * 6),
    weighing: day.weekday === 6 ? { weight, bmi: bmiOf(member, weight) } : undefined,
    activityMinutes: day.weekday % 2 === 1 ? 20 + 5 * Math.floor(roll('activity') * 7) : 0,
    articlesRead: day.weekday === 4 && roll('articles') < 0.8 ? 1 : 0,
    nutrition: {
      breakfast: meal('breakfast'),
      lunch: meal('lunch'),
      dinner: hasDinner ? meal('dinner') : emptyMeal(),
      satisfactionFeedback: hasDinner ? (roll('feedback') < 0.7 ? 1 : 2) : undefined,
    },
    paid: new Set(),
  };
}

/** A member's days by their ISO date. */
export const ledgerOf = slice((member: Member, world: World) => {
  const today = world.now().startOf('day');
  const ledger = new Map<string, DayEntry>();
  const days = hasDemoPast(member, world) ? HISTORY_DAYS : 0;
  for (let daysAgo = days; daysAgo > 0; daysAgo--) {
    const day = today.minus({ days: daysAgo });
    ledger.set(day.toISODate(), demoDay(member, day, daysAgo));
  }
  if (days > 0) ledger.set(today.toISODate(), { ...emptyDay(), cups: 3 });
  return ledger;
});

export function measurementsOn(world: World, member: Member, day: DateTime): DayEntry {
  const ledger = ledgerOf(member, world);
  const date = day.toFormat('yyyy-MM-dd');
  const entry = ledger.get(date) ?? emptyDay();
  ledger.set(date, entry);
  return entry;
}

/** Books a weight under its day. */
export function weigh(world: World, member: Member, day: DateTime, weight: number): void {
  bodyOf(member).weight = weight;
  measurementsOn(world, member, day).weighing = { weight, bmi: bmiOf(member, weight) };
}

/** A figure summed over a day's week, up to that day. */
export function weekTotal(world: World, member: Member, day: DateTime, field: 'activityMinutes' | 'articlesRead') {
  const days = Array.from({ length: (day.weekday % 7) + 1 }, (_, back) => day.minus({ days: back }));
  return sumOf(days, (other) => measurementsOn(world, member, other)[field]);
}

export const isActivityGoalMet = (world: World, member: Member, day: DateTime) =>
  weekTotal(world, member, day, 'activityMinutes') >= GOALS.weeklyActivityMinutes;

/** Every weighing up to a day, oldest first. */
export function weighingsUntil(world: World, member: Member, day: DateTime) {
  const last = day.toFormat('yyyy-MM-dd');
  return [...ledgerOf(member, world)]
    .flatMap(([date, { weighing }]) => (weighing && date <= last ? [{ date, ...weighing }] : []))
    .sort((first, second) => first.date.localeCompare(second.date));
}

export const countMeals = ({ breakfast, lunch, dinner }: DailyNutritionData) =>
  [breakfast, lunch, dinner].filter((meal) => Object.values(meal).some((portions) => portions > 0)).length;

/** Pays a goal's coins unless the entry says that it was done; gives the coins paid. */
export function payOnce(member: Member, entry: DayEntry, goal: string, coins: number): number {
  if (entry.paid.has(goal)) return 0;
  entry.paid.add(goal);
  member.coinsTotal += coins;
  return coins;
}

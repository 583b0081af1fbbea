/*
 * Describes the questions that are answered by a number: texts, wheel range, starting point and
 * validity check. The wheel reads the range and the start, while the store calls `isValid` on
 * submitting and picks one of the two error texts. The answers are texts throughout, so a typed
 * decimal keeps the form it was entered in.
 */
import { getNow } from '@/core/format/dates';
import type { TextKey } from '@/core/i18n/t';
import {
  isBetween,
  MAX_HEIGHT,
  MAX_WEIGHT,
  MIN_HEIGHT,
  validateHeight,
  validateWeight,
} from '@/core/validation/measurementLimits';

const MIN_AGE_FOR_MEROVA = 16;
const MAX_AGE = 100;

export interface NumberQuestion {
  text: TextKey;
  accessibilityLabel: TextKey;
  unit?: TextKey;
  /** The wheel's first and last item. */
  getRange(): [min: number, max: number];
  /** Where the wheel stands before there is an answer. */
  start: number;
  /**
   * The store handles an empty answer first, with `emptyText`, so this gets a non-empty text.
   */
  isValid(value: string): boolean;
  emptyText: TextKey;
  notValidText: TextKey;
}

/**
 * Worked out at each call, so that it follows the turn of the year. In 2024 it gives 1924 to 2008.
 * Months play no part: whoever turns 16 later in the year is already within the range.
 */
function getBirthYearRange(): [number, number] {
  const { year } = getNow();
  return [year - MAX_AGE, year - MIN_AGE_FOR_MEROVA];
}

export type NumberName = 'weight' | 'height' | 'birthYear';

export const NUMBER_QUESTIONS: Record<NumberName, NumberQuestion> = {
  weight: {
    text: 'RegisterMerovaStep2:weightQuestion.text',
    accessibilityLabel: 'RegisterMerovaStep2:accessibility.weight.label',
    unit: 'RegisterMerovaStep2:weightQuestion.unit',
    // The wheel starts at 0, which `isValid` refuses, so saving it unturned leads to the error
    // text on submitting.
    getRange: () => [0, MAX_WEIGHT],
    start: 0,
    isValid: validateWeight,
    emptyText: 'RegisterMerovaStep2:weightQuestion.errorText',
    notValidText: 'RegisterMerovaStep2:weightQuestion.notValid.errorText',
  },
  height: {
    text: 'RegisterMerovaStep2:heightQuestion.text',
    accessibilityLabel: 'RegisterMerovaStep2:accessibility.height.label',
    unit: 'RegisterMerovaStep2:heightQuestion.unit',
    getRange: () => [MIN_HEIGHT, MAX_HEIGHT],
    start: 100,
    isValid: validateHeight,
    emptyText: 'RegisterMerovaStep2:heightQuestion.errorText',
    notValidText: 'RegisterMerovaStep2:heightQuestion.notValid.errorText',
  },
  birthYear: {
    text: 'RegisterMerovaStep1:birthYearQuestion.text',
    accessibilityLabel: 'RegisterMerovaStep3:accessibility.birthYear.label',
    getRange: getBirthYearRange,
    start: 1970,
    // The pattern admits digits alone, so '1970.5' is refused although it lies within the range.
    isValid: (year) => /^\d+$/.test(year) && isBetween(year, ...getBirthYearRange()),
    emptyText: 'RegisterMerovaStep3:birthYearQuestion.errorText',
    notValidText: 'RegisterMerovaStep3:birthYearQuestion.notValid.errorText',
  },
};

/**
 * Narrows the name, so that callers can index `NUMBER_QUESTIONS` and get a text as the answer.
 */
export const isNumberQuestion = (name: string): name is NumberName => name in NUMBER_QUESTIONS;

/** The whole numbers from `from` to `to`, both included, as texts. */
export const getArrayInRange = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => String(from + index));

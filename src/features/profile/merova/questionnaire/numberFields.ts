/*
 * Describes the three number questions in one table: texts, wheel, check, tidying and test ids.
 * The question component draws from it and the store validates with it, so a field shows an error
 * by the same rule that blocks its saving. The wheels are built on the sign-up questions.
 */
import { getNow } from '@/core/format/dates';
import { t, type TextKey } from '@/core/i18n/t';
import { isBetween, MAX_WEIGHT, MIN_WEIGHT, validateHeight, validateWeight } from '@/core/validation/measurementLimits';
import { tidyDecimal } from '@/core/validation/tidyText';
import {
  NUMBER_QUESTIONS,
  type NumberName,
  type NumberQuestion,
} from '@/features/signup/questionnaire/numberQuestions';

interface NumberField {
  heading: TextKey;
  /** In the single-field editor. */
  label: TextKey;
  /**
   * The wheel's question also supplies the unit that is shown beside the value when it is typed in
   * the editor.
   */
  wheel: NumberQuestion;
  /** The text of the first rule that the value breaks, or nothing. */
  getErrorCode: (value: string) => string | undefined;
  removeSpecialCharacters?: (text: string) => string;
  testID: string;
  wheelTestID: string;
}

/**
 * The order of the checks decides the text. With a range that ends in 2008 and a clock in 2024,
 * 2030 is invalid, while 2010 passes as a real year and is then told apart as under age.
 */
function getErrorCodeBirthYear(year: string): string | undefined {
  if (!year) return t('MerovaPersonalDetails:birthYear.inputError.empty');
  const [minYear, maxYear] = NUMBER_QUESTIONS.birthYear.getRange();
  if (!/^\d{4}$/.test(year) || !isBetween(year, minYear, getNow().year)) {
    return t('MerovaPersonalDetails:birthYear.inputError.invalid');
  }
  return Number(year) > maxYear ? t('MerovaPersonalDetails:birthYear.inputError.underAge') : undefined;
}

/**
 * The validator runs first, so the text for an empty value appears only because the validator
 * refuses the empty string.
 */
const checkWith = (isValid: (value: string) => boolean, empty: TextKey, invalid: TextKey) => (value: string) =>
  isValid(value) ? undefined : t(value ? invalid : empty);

/**
 * This is the order on the screen and the order in which leave looks for an error: if weight and
 * height are both wrong, the weight's text is shown.
 */
export const NUMBER_NAMES: NumberName[] = ['birthYear', 'weight', 'height'];

/**
 * The spreads make new objects, so the start values and the weight range set here do not reach
 * sign-up's questions.
 */
export const NUMBER_FIELDS: Record<NumberName, NumberField> = {
  birthYear: {
    heading: 'MerovaPersonalDetails:birthYear',
    label: 'PersonalDetails:label.year',
    wheel: NUMBER_QUESTIONS.birthYear,
    getErrorCode: getErrorCodeBirthYear,
    testID: 'merovaDetailsBirthYearOutput',
    wheelTestID: 'merovaDetailsBirthYear',
  },
  weight: {
    heading: 'MerovaPersonalDetails:weight.question',
    label: 'MerovaPersonalDetails:weight',
    wheel: { ...NUMBER_QUESTIONS.weight, getRange: () => [MIN_WEIGHT, MAX_WEIGHT], start: 70 },
    getErrorCode: checkWith(
      validateWeight,
      'MerovaPersonalDetails:weight.inputError.empty',
      'MerovaPersonalDetails:weight.inputError.invalid',
    ),
    removeSpecialCharacters: tidyDecimal,
    testID: 'merovaDetailsWeightOutput',
    wheelTestID: 'weightKilograms',
  },
  height: {
    heading: 'MerovaPersonalDetails:height.question',
    label: 'MerovaPersonalDetails:height',
    wheel: { ...NUMBER_QUESTIONS.height, start: 170 },
    getErrorCode: checkWith(
      validateHeight,
      'MerovaPersonalDetails:height.inputError.empty',
      'MerovaPersonalDetails:height.inputError.invalid',
    ),
    // Whole centimetres only.
    removeSpecialCharacters: (text) => text.replace(/[.,]/, ''),
    testID: 'merovaDetailsHeightOutput',
    wheelTestID: 'heightCentimeters',
  },
};

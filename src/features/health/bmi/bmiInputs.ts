/*
 * Computes the BMI and checks the calculator's typed inputs. Each check gives a translated error
 * text or undefined, and validateInputs chains them so that the first failure wins and later
 * checks do not run.
 */
import { getNow } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { clamp } from '@/core/math';
import type { Gender } from '@/core/user/gender';
import { isBetween, validateHeight } from '@/core/validation/measurementLimits';
import { getErrorCodeWeight } from '../weight/weightErrors';

/**
 * These limit the recorded figure and are narrower than the drawn scale in BMI_SCALE.
 */
const LOWEST_BMI = 15.5;
const HIGHEST_BMI = 33;
const OLDEST_AGE = 100;

/** As typed. */
export interface BmiInputs {
  height: string;
  weight: string;
  gender: Gender | undefined;
  birthYear: string;
}

export const getBmiScore = (value: number | string) => clamp(Number.parseFloat(String(value)), LOWEST_BMI, HIGHEST_BMI);

/**
 * Height comes in centimetres and is squared in metres: 170 cm and 70 kg give 70 / 1.7², about
 * 24.2. Nothing is rounded or limited here.
 */
export const getExactBmi = (height: number, weight: number) => weight / (height / 100) ** 2;

/** The BMI as it is recorded, within the ends of the scale. */
export const calculateBMI = (height: number, weight: number) => getBmiScore(getExactBmi(height, weight)).toFixed(1);

function getErrorCodeHeight(height: string): string | undefined {
  if (!height) return t('BMICalculator:inputScreen:errorMessageHeight');
  return validateHeight(height) ? undefined : t('BMICalculator:inputScreen:errorMessageHeightWrong');
}

const getErrorCodeGender = (gender: Gender | undefined) =>
  gender ? undefined : t('BMICalculator:inputScreen:errorMessageGender');

/**
 * An empty field gets its own text, apart from a year out of range. In 2026, 1926 still passes and
 * 1925 does not.
 */
function getErrorCodeBirthYear(birthYear: string): string | undefined {
  if (!birthYear) return t('BMICalculator:inputScreen:errorMessageBirthYear');
  const { year } = getNow();
  const isValid = isBetween(birthYear, year - OLDEST_AGE, year);
  return isValid ? undefined : t('BMICalculator:inputScreen:errorMessageBirthYearWrong');
}

/** What is wrong with the first input that fails its check. */
export const validateInputs = ({ height, weight, gender, birthYear }: BmiInputs) =>
  getErrorCodeHeight(height) ??
  getErrorCodeWeight(weight) ??
  getErrorCodeGender(gender) ??
  getErrorCodeBirthYear(birthYear);

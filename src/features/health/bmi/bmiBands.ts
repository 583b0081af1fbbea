/*
 * Splits the drawn BMI scale into coloured, labelled bands that join without gaps, and finds the
 * band of a figure.
 */
import { MEROVA_GREEN_3, MEROVA_LIGHT_BLUE_9, MEROVA_RED, MEROVA_YELLOW } from '@/editions/colors';

/** The ends of the drawn scale. */
export const BMI_SCALE = { min: 14, max: 34 };

const OBESE = { from: 30, to: BMI_SCALE.max, color: MEROVA_RED, labelKey: 'bmi:band.obese' } as const;

export const BMI_BANDS = [
  { from: BMI_SCALE.min, to: 18.5, color: MEROVA_LIGHT_BLUE_9, labelKey: 'bmi:band.under' },
  { from: 18.5, to: 25, color: MEROVA_GREEN_3, labelKey: 'bmi:band.healthy' },
  { from: 25, to: 30, color: MEROVA_YELLOW, labelKey: 'bmi:band.over' },
  OBESE,
] as const;

/**
 * The upper end is exclusive, so 25 is already in the third band; 34 and above fall back to the
 * last.
 */
export const getBmiBand = (bmi: number) => BMI_BANDS.find(({ to }) => bmi < to) ?? OBESE;

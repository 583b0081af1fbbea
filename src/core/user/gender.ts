import type { GenderText } from '@/resources/texts/types';

export const GENDER_FEMALE = 1;
export const GENDER_MALE = 2;
export const GENDER_DOESNT_IDENTIFY = 3;

/** 1 is female, 2 is male, and 3 is neither. */
export type Gender = typeof GENDER_FEMALE | typeof GENDER_MALE | typeof GENDER_DOESNT_IDENTIFY;

/**
 * The `genderText` that the server sends with each gender.
 * @provisional
 */
export const genderTexts: Record<Gender, GenderText> = {
  [GENDER_FEMALE]: 'female',
  [GENDER_MALE]: 'male',
  [GENDER_DOESNT_IDENTIFY]: 'other',
};

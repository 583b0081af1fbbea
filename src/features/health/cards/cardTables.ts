export const cardSteps = { STEP_ONE: 1, STEP_TWO: 2, STEP_THREE: 3 } as const;

export type CardStep = (typeof cardSteps)[keyof typeof cardSteps];

/** The cards' places in the home's circles menu. */
export const menuCardIndexes = {
  intenseActivityCard: 0,
  sleepCard: 1,
  articlesCard: 2,
  bmiCard: 3,
  waterCard: 4,
  stepsCard: 5,
  nutritionCard: 6,
} as const;

export type CardName = keyof typeof menuCardIndexes;

/** The steps credited on a first deposit when the user has none yet. */
export const STEP_DEPOSIT_FIRST_TIME_GIFT = 150;

export const MIN_STEPS_FOR_DEPOSIT = 10;

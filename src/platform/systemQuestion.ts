/** Sooner than anyone closes a system question: by then a phone that asks no more has answered in the user's place. */
export const UNSEEN_QUESTION_MS = 1500;

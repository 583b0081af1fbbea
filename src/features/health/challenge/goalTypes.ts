export const goalTypes = { STEPS: 1, INTENSE_ACTIVITY: 2, WATER: 3, SLEEP: 4, FOOD: 5, BMI: 6, ARTICLES: 7 } as const;

/** @provisional The server's codes for the unit in which a challenge counts. */
export const timePeriodTypes = { DAYS: 'days', WEEKS: 'weeks' } as const;

/** Each goal's name on the server, and the measurement that it counts. */
export const CHALLENGE_GOALS = [
  { goalType: goalTypes.STEPS, name: 'steps', card: 'stepsCard' },
  { goalType: goalTypes.INTENSE_ACTIVITY, name: 'intenseActivity', card: 'intenseActivityCard' },
  { goalType: goalTypes.WATER, name: 'water', card: 'waterCard' },
  { goalType: goalTypes.SLEEP, name: 'sleep', card: 'sleepCard' },
  { goalType: goalTypes.FOOD, name: 'food', card: 'nutritionCard' },
  { goalType: goalTypes.BMI, name: 'bmi', card: 'bmiCard' },
  { goalType: goalTypes.ARTICLES, name: 'articles', card: 'articlesCard' },
] as const;

export type GoalName = (typeof CHALLENGE_GOALS)[number]['name'];

export const findGoal = (goalType: number | undefined) => CHALLENGE_GOALS.find((goal) => goal.goalType === goalType);

export const getGoalTypeNameById = (goalType: number | undefined) => findGoal(goalType)?.name;

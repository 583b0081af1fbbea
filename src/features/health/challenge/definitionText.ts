/*
 * Turns a challenge's definition into one translated sentence. The goal's type leads to its name,
 * the name to a set of text keys, and the level to one key of that set. The unit of time is
 * translated first, because it is filled into the sentence as a finished word.
 */
import { t, type TextKey } from '@/core/i18n/t';
import { getGoalTypeNameById, type GoalName, timePeriodTypes } from './goalTypes';
import type { ChallengeDefinition } from './records';

/**
 * These levels serve as keys in the table below. A level without an entry of its own falls back to
 * the goal's "other" text, so it needs no constant.
 */
const EASY = 1;
const MEDIUM = 2;

/** A goal's sentence, and the levels that have one of their own. */
const DEFINITION_KEYS: Record<GoalName, { other: TextKey; [level: number]: TextKey }> = {
  steps: {
    [EASY]: 'MerovaChallenge:steps.definitionText.easy',
    other: 'MerovaChallenge:steps.definitionText.medium.and.difficult',
  },
  intenseActivity: {
    [EASY]: 'MerovaChallenge:intense.definitionText.easy',
    other: 'MerovaChallenge:intense.definitionText.medium.and.difficult',
  },
  water: {
    [MEDIUM]: 'MerovaChallenge:water.definitionText.medium',
    other: 'MerovaChallenge:water.definitionText.easy.and.difficult',
  },
  sleep: {
    [EASY]: 'MerovaChallenge:sleep.definitionText.easy',
    other: 'MerovaChallenge:sleep.definitionText.medium.and.difficult',
  },
  food: { other: 'MerovaChallenge:food.definitionText.easy.medium.difficult' },
  bmi: {
    [EASY]: 'MerovaChallenge:bmi.definitionText.easy',
    other: 'MerovaChallenge:bmi.definitionText.medium.and.difficult',
  },
  articles: {
    [EASY]: 'MerovaChallenge:articles.definitionText.easy',
    other: 'MerovaChallenge:articles.definitionText.medium.and.difficult',
  },
};

/**
 * Everything is optional because the store may hold a partial definition or none. The goal's type
 * and level are added here since the home takes them from the challenge's extra data and not from
 * the definition.
 */
export interface Definition extends Partial<ChallengeDefinition> {
  goalType?: number;
  level?: number;
}

/**
 * A goal of 1, or a missing one that counts as 0, takes the singular; from 2 on it is the plural,
 * so 3 with "days" reads the key unitOfTime.days. An unknown unit gives undefined, and the
 * sentence gets no unit.
 */
function translateUnitOfTime(unitOfTime: string | undefined, challengeGoal = 0): string | undefined {
  const isPlural = challengeGoal > 1;
  const count = { count: challengeGoal };
  if (unitOfTime === timePeriodTypes.DAYS) return t(`MerovaChallenge:unitOfTime.${isPlural ? 'days' : 'day'}`, count);
  if (unitOfTime === timePeriodTypes.WEEKS)
    return t(`MerovaChallenge:unitOfTime.${isPlural ? 'weeks' : 'week'}`, count);
  return undefined;
}

/** What a challenge asks, in one sentence. Nothing for an unknown goal. */
export function getChallengeDefinitionText({ goalType, level = 0, challengeGoal, period, unitOfTime }: Definition) {
  const name = getGoalTypeNameById(goalType);
  if (!name) return undefined;
  const keys = DEFINITION_KEYS[name];
  const timeUnit = translateUnitOfTime(unitOfTime, challengeGoal);
  // Water at level 2 finds its own medium text, while water at level 1 falls back to "other". A
  // missing level counts as 0, which has no entry in the table, and so falls back as well.
  return t(keys[level] ?? keys.other, { challengeGoal, period, timeUnit });
}

import { t } from '@/core/i18n/t';
import { cardIcons } from '../cards/cardIcons';
import { findGoal } from './goalTypes';
import type { ChallengeTip } from './records';

const TEXT_NAMES = {
  stepsCard: 'Steps',
  intenseActivityCard: 'IntenseActivity',
  waterCard: 'Water',
  sleepCard: 'Sleep',
  nutritionCard: 'Nutrition',
  bmiCard: 'BMI',
  articlesCard: 'Article',
} as const;

/** The line that says how far into a challenge the user is, and its picture. */
export function getTimeInChallengeDetailsByGoalType({ goalType, timeInChallenge }: ChallengeTip) {
  const card = findGoal(goalType)?.card ?? 'articlesCard';
  const key = `HomeMerova:BannerWeeklyTipChallenge.timeInChallenge${TEXT_NAMES[card]}Text` as const;
  return { goalImg: cardIcons[card], timeInChallengeText: t(key, { timeInChallenge }) };
}

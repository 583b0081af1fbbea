import { t } from '@/core/i18n/t';
import { cardIcons } from '../cards/cardIcons';
import type { ChallengeTip } from './records';

const ARTICLES = { card: 'articlesCard', name: 'Article' } as const;

/** The measurement of each goal type, by the type's id. */
const goals = [
  { goalType: 1, card: 'stepsCard', name: 'Steps' },
  { goalType: 2, card: 'intenseActivityCard', name: 'IntenseActivity' },
  { goalType: 3, card: 'waterCard', name: 'Water' },
  { goalType: 4, card: 'sleepCard', name: 'Sleep' },
  { goalType: 5, card: 'nutritionCard', name: 'Nutrition' },
  { goalType: 6, card: 'bmiCard', name: 'BMI' },
] as const;

/** The line that says how far into a challenge the user is, and its picture. */
export function getTimeInChallengeDetailsByGoalType({ goalType, timeInChallenge }: ChallengeTip) {
  const { card, name } = goals.find((goal) => goal.goalType === goalType) ?? ARTICLES;
  return {
    goalImg: cardIcons[card],
    timeInChallengeText: t(`HomeMerova:BannerWeeklyTipChallenge.timeInChallenge${name}Text`, { timeInChallenge }),
  };
}

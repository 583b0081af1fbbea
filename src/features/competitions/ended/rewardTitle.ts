/*
 * Chooses the translated wording over a prize from the number of winners, in bands of 1, 2 to 3
 * and 4 to 10, and from whether the type ranks group averages.
 */
import { t } from '@/core/i18n/t';
import { type CompetitionType, isOfType } from '../competitionTypes';

/** The lines over the prize; none for a number of winners that has no wording. */
export function getRewardTitle(numberOfWinners: number, type: CompetitionType): { lead?: string; title?: string } {
  const whose = isOfType(type, 'AVG_STEPS_BETWEEN_GROUPS') ? 'avg' : 'personal';
  // This comes first so that the final return is left with 4 to 10; 0 and 11 both end here.
  if (numberOfWinners < 1 || numberOfWinners > 10) return {};
  if (numberOfWinners === 1) return { title: t(`CorvenaOrg:endCompetitions.reward.title.1winner.${whose}`) };
  if (numberOfWinners <= 3) return { title: t(`CorvenaOrg:endCompetitions.reward.title.2or3winners.${whose}`) };
  // The one band whose text takes the number: 5 winners pass 5 into the title.
  return {
    lead: t('CorvenaOrg:endCompetitions.reward.title.4to10winners.part1'),
    title: t(`CorvenaOrg:endCompetitions.reward.title.4to10winners.part2.${whose}`, { numberOfWinners }),
  };
}

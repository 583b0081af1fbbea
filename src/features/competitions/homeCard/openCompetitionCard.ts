import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { CompetitionCardData } from '../contract';

/** A press on the home's competition card: the description the first time, and the results once there are winners. */
export function openCompetitionCard(cardData: CompetitionCardData): void {
  const { competitionId, podiumImage } = cardData;
  if (cardData.competitionWinners) return navigate(routes.END_COMPETITIONS, { competitionId, podiumImage });
  if (cardData.isSeenCompetitonDescriptionScreen) return navigate(routes.COMPETITIONS, { competitionId, podiumImage });
  cardData.isSeenCompetitonDescriptionScreen = true;
  navigate(routes.COMPETITION_DESCRIPTION, { competitionId });
}

import { openCompetitionCard } from '@/features/competitions/homeCard/openCompetitionCard';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { type CardData, cardTypes } from './contract';

/** The press on a card. */
export function navigateToScreenByCardType(card: CardData): void {
  switch (card.cardType) {
    case cardTypes.WEEKLY_BONUS:
      return navigate(routes.MY_STATISTICS);
    case cardTypes.AUCTION:
      return navigate(routes.AUCTIONS_NEW_PENDRIX);
    case cardTypes.LEADERS:
      return navigate(routes.LEADERBOARD);
    case cardTypes.ARTICLES:
      return navigate(routes.ARTICLES);
    case cardTypes.VIDEOS:
      return navigate(routes.ARTICLES, { isTrainings: true });
    case cardTypes.COMPETITIONS:
      return openCompetitionCard(card);
    case cardTypes.EVENTS:
      return navigate(routes.PUBLIC_EVENTS_CORVENA);
  }
}

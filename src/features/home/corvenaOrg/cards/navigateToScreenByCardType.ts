import { openCompetitionCard } from '@/features/competitions/homeCard/openCompetitionCard';
import { getRouteAndParamsFromNotificationDetails } from '@/features/messaging/notifications/notificationRoutes';
import { navigate, navigateToServerRoute } from '@/navigation/actions';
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
    case cardTypes.UPDATES: {
      const { redirectTo = {} } = card;
      const { route, routeParams } = getRouteAndParamsFromNotificationDetails(
        redirectTo?.notificationName ?? '',
        redirectTo,
      );
      return route && navigateToServerRoute(route, routeParams);
    }
    case cardTypes.EVENTS:
      return navigate(routes.PUBLIC_EVENTS_CORVENA);
  }
}

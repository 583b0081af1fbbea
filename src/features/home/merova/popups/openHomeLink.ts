import { openLink } from '@/core/links/openLink';
import type { WhatsNewModalParams } from '@/features/health/contract';
import { navigateToServerRoute } from '@/navigation/actions';
import { type Route, routes } from '@/navigation/routes';

const WEB = 'WEB';

/** The kinds of link whose name is not their route's. */
const navigationOptions = new Map<string, Route>([
  ['SPECIFIC_ARTICLE', routes.ARTICLE],
  ['COUPON', routes.COUPON_INFO_NEW],
  ['GROUPS', routes.GROUPS_MEROVA],
  ['REFER_FRIEND', routes.Referral],
]);

/** Opens what a link of the home leads to: its outside address, or else its screen. */
export function openHomeLink(link: Pick<WhatsNewModalParams, 'externalUrl' | 'route' | 'routeParams'>): void {
  const { externalUrl, route, routeParams } = link;
  if (externalUrl) void openLink(externalUrl);
  else if (route && route !== WEB) navigateToServerRoute(navigationOptions.get(route) ?? route, routeParams);
}

import type { Route, routes } from './routes';

/**
 * The parameters of each route. A feature declares its own in its `screens.ts`:
 *
 *     declare module '@/navigation/params' {
 *       interface RouteParams {
 *         [routes.AUCTION_INFO]: { auctionId: number };
 *       }
 *     }
 */
export interface RouteParams {
  [routes.BOTTOM_TAB_HOME]: Record<string, never>;
}

/** The parameters of a route; any record for a route that declares none. */
export type ParamsOf<R extends Route> = R extends keyof RouteParams ? RouteParams[R] : object;

/** The parameters as an argument, which may be left out when none of them is required. */
export type ParamsArgument<R extends Route> = {} extends ParamsOf<R> ? [params?: ParamsOf<R>] : [params: ParamsOf<R>];

/** The props of a screen: `function ScreenAuctionInfo({ params }: ScreenProps<'AUCTION_INFO'>)`. */
export interface ScreenProps<Key extends keyof typeof routes> {
  params: ParamsOf<(typeof routes)[Key]>;
}

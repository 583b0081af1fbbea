import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';

declare module '@/navigation/params' {
  interface RouteParams {
    [routes.AUCTION_INFO]: { auctionId: number };
    [routes.AUCTION_INFO_NEW]: { auctionId: number };
  }
}

export const auctionScreens: Screens = {
  [routes.AUCTIONS]: async () => (await import('./list/ScreenAuctions')).ScreenAuctions,
  [routes.AUCTIONS_NEW_PENDRIX]: async () => (await import('./list/ScreenAuctions')).ScreenAuctionsNewPendrix,
  [routes.AUCTION_INFO]: async () => (await import('./page/ScreenAuctionInfo')).ScreenAuctionInfo,
  [routes.AUCTION_INFO_NEW]: async () => (await import('./page/ScreenAuctionInfo')).ScreenAuctionInfoNew,
};

import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';

/** Opens the one open auction, or the list when there are several. Halvren has screens of its own for both. */
export function openAuctions(auctionIds: number[], isHalvren = false): void {
  const [auctionId] = auctionIds;
  if (auctionId !== undefined && auctionIds.length === 1) {
    navigate(isHalvren ? routes.AUCTION_INFO : routes.AUCTION_INFO_NEW, { auctionId });
  } else if (isHalvren) {
    navigate(routes.FIND_COUPONS, { categoryId: 'auctions' });
  } else {
    navigate(routes.AUCTIONS_NEW_PENDRIX, {});
  }
}

/*
 * Builds both versions of the auctions screen from one page. isFromNew picks the bold top bar
 * together with the picture cards; leaving it out gives the plain bar and the rows.
 */
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { AuctionsTopBar } from '../topBar/AuctionsTopBar';
import { AuctionsList, AuctionsListNewPendrix } from './AuctionsList';

function AuctionsPage({ isFromNew }: { isFromNew?: boolean }) {
  return (
    <ScreenRoot testID="auctions">
      <CrossPlatformStatusBar />
      <AuctionsTopBar isBold={isFromNew} />
      {isFromNew ? <AuctionsListNewPendrix /> : <AuctionsList />}
    </ScreenRoot>
  );
}

export const ScreenAuctions = () => <AuctionsPage />;

export const ScreenAuctionsNewPendrix = () => <AuctionsPage isFromNew />;

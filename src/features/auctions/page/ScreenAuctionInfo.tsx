/*
 * Builds the auction page for two routes that differ in one flag, isFromNew. Each page gets its
 * own store from the provider, and the top bar, content and modals share it. Content hands the
 * store's load to LoadState, which passes the auction on to the details above the bid list.
 */
import { observer } from 'mobx-react-lite';
import { useFreshLoad } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { LoadState } from '@/ui/states/LoadState';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { useMainColor } from '@/ui/useMainColor';
import { BidFooter } from '../bidding/BidFooter';
import { AuctionModals } from '../modals/AuctionModals';
import { AuctionInfoTopBar } from '../topBar/AuctionInfoTopBar';
import { AuctionInfoScreenData } from './AuctionInfoScreenData';
import { BidList } from './BidList';
import { OlderDetails } from './OlderDetails';
import { StoreAuctionInfoProvider, useStoreAuctionInfo } from './StoreAuctionInfo';

export const ScreenAuctionInfo = ({ params }: ScreenProps<'AUCTION_INFO'>) => (
  <AuctionPage auctionId={params.auctionId} isFromNew={false} />
);

export const ScreenAuctionInfoNew = ({ params }: ScreenProps<'AUCTION_INFO_NEW'>) => (
  <AuctionPage auctionId={params.auctionId} isFromNew />
);

/**
 * The key gives another auction a new store. Without it, a changed auctionId would keep the old
 * one, which takes its id only when it is built.
 */
function AuctionPage({ auctionId, isFromNew }: { auctionId: number; isFromNew: boolean }) {
  return (
    <StoreAuctionInfoProvider key={auctionId} auctionId={auctionId}>
      <ScreenRoot testID="auctionPage">
        <CrossPlatformStatusBar />
        <AuctionInfoTopBar isFromNew={isFromNew} />
        <Content isFromNew={isFromNew} />
        <AuctionModals />
      </ScreenRoot>
    </StoreAuctionInfoProvider>
  );
}

const Content = observer(function Content({ isFromNew }: { isFromNew: boolean }) {
  const { load, isFetching, catchUp } = useStoreAuctionInfo();
  // Both can be taken off the store and passed on because it binds its methods. catchUp loads with
  // the small spinner, which leaves isFetching false, and skips the load while a bid is being
  // sent.
  useFreshLoad(load, catchUp);
  // Only the new layout needs BidFooter, since OlderDetails has a bid button of its own inside
  // Winner.
  const Details = isFromNew ? AuctionInfoScreenData : OlderDetails;
  return (
    <LoadingSpinner isFetching={isFetching} incomingColor={useMainColor()}>
      <LoadState load={load}>
        {(auction) => (
          <>
            <BidList header={<Details auction={auction} />} isFromNew={isFromNew} />
            {isFromNew && <BidFooter />}
          </>
        )}
      </LoadState>
    </LoadingSpinner>
  );
});

import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { useOnReturn, useWhenOutdated } from '@/navigation/focus';
import { FlatListWithImpressions } from '@/ui/lists/FlatListWithImpressions';
import { List } from '@/ui/lists/List';
import { CardsSkeleton, RowsSkeleton } from '@/ui/states/ListSkeletons';
import type { Auction } from '../contract';
import { AuctionCard } from './AuctionCard';
import { AuctionCardNewPendrix } from './AuctionCardNewPendrix';
import { LoadingAuctions, NoAuctions } from './NoAuctions';
import { sortAuctionsByTime } from './sortAuctionsByTime';

/** Loads the auctions whenever the user comes to a list of them, and gives what both lists pass on. */
function useAuctionsList() {
  const { auctionsStore } = useRootStore();
  const [, setReturnedAt] = useState(0);
  // A list that stays open for hours would offer auctions that are over. Without a connection, drawing it again sorts them out.
  useOnReturn(() => {
    setReturnedAt(Date.now());
    auctionsStore.fetchAuctions();
  });
  useWhenOutdated(() => auctionsStore.fetchAuctions());
  return {
    load: auctionsStore.load,
    data: sortAuctionsByTime(auctionsStore.auctions),
    keyExtractor: ({ auctionId }: Auction) => String(auctionId),
    ListEmptyComponent: <NoAuctions />,
  };
}

/** The auctions as rows: the body of the older screen, and of the store's auctions tab. */
export const AuctionsList = observer(function AuctionsList() {
  return (
    <List
      {...useAuctionsList()}
      placeholder={<LoadingAuctions skeleton={<RowsSkeleton />} />}
      renderItem={({ item }) => <AuctionCard auction={item} />}
    />
  );
});

/** The auctions as picture cards. */
export const AuctionsListNewPendrix = observer(function AuctionsListNewPendrix() {
  return (
    <FlatListWithImpressions
      {...useAuctionsList()}
      placeholder={<LoadingAuctions skeleton={<CardsSkeleton />} />}
      renderItem={({ item }) => <AuctionCardNewPendrix auction={item} />}
      getExtraForImpressions={() => ({ origin: performanceDataForBusinessOrigins.AUCTION_LIST })}
      initialNumToRender={4}
      style={styles.ground}
      contentContainerStyle={styles.cards}
    />
  );
});

const styles = StyleSheet.create({
  ground: { backgroundColor: theme.background },
  cards: { gap: 16, paddingTop: 16 },
});

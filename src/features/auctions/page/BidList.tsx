/*
 * Lets the whole auction page scroll as one list: the caller's header and the bids' title form the
 * list's header, and the rows follow. Bids and state come from the page's store, so new bids
 * appear without the parent's help. Each row compares its bidder with the current user to mark the
 * user's own bids.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatServerTime } from '@/core/format/relativeTime';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { List } from '@/ui/lists/List';
import { Body, Caption } from '@/ui/text/typography';
import type { AuctionBid } from '../contract';
import { useAuctionLook } from '../look/auctionLook';
import { Coins } from '../look/Coins';
import { editionPictures } from '../look/pictures';
import { PADDING } from './layout';
import { useStoreAuctionInfo } from './StoreAuctionInfo';

/** The page's scrolling body: `header`, then the bids from the leading one down. */
export const BidList = observer(function BidList({ header, isFromNew }: { header: ReactNode; isFromNew: boolean }) {
  const { bidListArray, state } = useStoreAuctionInfo();
  // Hides the bids only in the newer layout before the start. The title, the rows and the "no
  // bids" text all follow this one value, so that nothing but the header remains. The older layout
  // shows the title and "no bids" even then.
  const isShown = !(isFromNew && state === 'coming');
  return (
    <List
      data={isShown ? bidListArray : []}
      keyExtractor={({ bidId }) => String(bidId)}
      renderItem={({ item, index }) => <BidRow bid={item} hasCrown={isFromNew && index === 0} />}
      ListHeaderComponent={
        <>
          {header}
          {isShown && (
            <View style={[styles.line, styles.title]}>
              <Body role="heading" color={theme.textMuted}>
                {t('AuctionInfo:winner.previousBids')}
              </Body>
            </View>
          )}
        </>
      }
      ListEmptyComponent={
        isShown ? (
          <Caption isCentered marginTop={20}>
            {t('AuctionInfo:noBids')}
          </Caption>
        ) : undefined
      }
      contentContainerStyle={styles.content}
    />
  );
});

/**
 * The crown goes to index 0 in the newer layout. Nothing is sorted here, so `bidListArray` must
 * already have the leading bid first.
 */
const BidRow = observer(function BidRow({ bid, hasCrown }: { bid: AuctionBid; hasCrown: boolean }) {
  // Background for the user's own bids, applied to each of them and not just to the leading one.
  const { ownRow } = useAuctionLook();
  // The server sends the bidder's id as a number or as its text.
  const isSameUser = isSameId(bid.userId, useRootStore().userInfoStore.userId);
  // `accessible` joins name, time and amount into one element for screen readers.
  return (
    <View accessible testID="bidRow" style={[styles.line, styles.row, isSameUser && { backgroundColor: ownRow }]}>
      {hasCrown && <CommonImage source={editionPictures.crown} width={24} height={24} />}
      <Body writtenAs="name" numberOfLines={1} style={styles.name}>
        {bid.userName}
      </Body>
      <Caption>{formatServerTime(bid.bidTime, 'hour')}</Caption>
      <View style={styles.value}>
        <Coins amount={bid.bidValue} fontSize={16} />
      </View>
    </View>
  );
});

/**
 * In `line`, the margin and the padding add up to `PADDING`: at 16 they would be 6 and 10. The
 * text thus lines up with the rest of the page, while a row's background and border reach 10
 * further out on both sides.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  line: { marginHorizontal: PADDING - 10, paddingHorizontal: 10, borderBottomWidth: 1, borderColor: theme.border },
  title: { paddingTop: 20, paddingBottom: 8 },
  row: { height: 50, flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
  value: { minWidth: 70, alignItems: 'flex-end' },
});

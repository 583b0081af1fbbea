/*
 * Shows who leads the auction and with how many coins, or who won it. Winner reads the page's
 * store, shortens the name and picks one of two blocks by state, handing both the same props. The
 * running block ends with the bid button, and the ended one has a larger amount and a row of
 * stars.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { Body, Heading, Strong } from '@/ui/text/typography';
import { AddBidButton } from '../bidding/BidButton';
import { useAuctionLook } from '../look/auctionLook';
import { Coins } from '../look/Coins';
import { useStoreAuctionInfo } from './StoreAuctionInfo';

interface Props {
  name: string;
  highestBid: number;
}

/** The older page's leader with the button that outbids them, or its winner. */
export const Winner = observer(function Winner() {
  const { state, highestBid, bidListArray } = useStoreAuctionInfo();
  // An auction that ended without bids has no winner to show. While it runs, 0 coins are shown
  // with the bid button, so that someone can make the first bid.
  if (state === 'ended' && !highestBid) return null;
  // The leading bid comes first in the list. At most two words of the name are kept, so 'A B C'
  // becomes 'A B'. Without a bid or a name the whole chain gives '', and the blocks leave the name
  // out.
  const name = bidListArray[0]?.userName?.split(' ').slice(0, 2).join(' ') ?? '';
  const Block = state === 'ended' ? WinnerAuctionEnd : WinnerAuctionOngoing;
  return (
    <View testID="leadingBid" style={styles.panel}>
      <Block name={name} highestBid={highestBid} />
    </View>
  );
});

/**
 * Needs no observer of its own for the name and amount, as they come in as props from Winner,
 * which observes the store.
 */
function WinnerAuctionOngoing({ name, highestBid }: Props) {
  return (
    <>
      <View style={styles.row}>
        <Body color={theme.textMuted}>{t('AuctionInfo:winner.leadingBid')}</Body>
        <Coins amount={highestBid} fontSize={20} />
      </View>
      {!!name && (
        <View style={styles.row}>
          <CommonImage source={images.auctionWinnerCrown} width={22} height={22} />
          <Strong writtenAs="name" canShrink>
            {name}
          </Strong>
        </View>
      )}
      <AddBidButton />
    </>
  );
}

const WinnerAuctionEnd = observer(function WinnerAuctionEnd({ name, highestBid }: Props) {
  const { winnerName } = useAuctionLook();
  // Crown, name and stars depend on the name together, so a winner without one gets just the title
  // and the amount. The stars are keyed by index because the size 18 occurs twice.
  return (
    <>
      <Body color={theme.textMuted}>{t('AuctionInfo:winner.title')}</Body>
      <Coins amount={highestBid} fontSize={30} />
      {!!name && (
        <>
          <View style={styles.row}>
            <CommonImage source={images.auctionWinnerCrown} width={30} height={30} />
            <Heading writtenAs="name" canShrink color={winnerName}>
              {name}
            </Heading>
          </View>
          <View style={styles.row}>
            {[18, 26, 18].map((size, index) => (
              <CommonImage key={index} source={images.star} width={size} height={size} />
            ))}
          </View>
        </>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: theme.radius.card,
    backgroundColor: theme.background,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});

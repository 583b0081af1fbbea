/*
 * Lays a dark veil with a message over an auction's picture. A running auction gets nothing, and
 * one sold gets the banner on its own page. The other cases share a plate with a hammer and a
 * text: the time until the start, the price, or that the auction is over.
 */
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { getFromNow } from '@/core/format/relativeTime';
import { t } from '@/core/i18n/t';
import { TEXT_WHITE } from '@/editions/colors';
import { CommonImage } from '@/ui/images/CommonImage';
import { Heading } from '@/ui/text/typography';
import type { AuctionState } from '../auctionState';
import type { Auction } from '../contract';
import { AuctionCoin } from './Coins';
import { editionPictures } from './pictures';

interface Props extends Pick<Auction, 'startAt' | 'bidValue'> {
  state: AuctionState;
  /** The page stamps an ended auction as sold, and names the price under the picture. */
  isOnPage?: boolean;
}

/** Darkens the picture of an auction that takes no bids, and says why. */
export function AuctionNotActiveCardTopPart({ state, startAt, bidValue, isOnPage }: Props) {
  if (state === 'running') return null;
  const isEnded = state === 'ended';
  // A missing bid and a bid of 0 both count as not sold.
  const isSold = isEnded && Boolean(bidValue);
  // An ended auction with a bid of 40 gets the banner on its page and a plate with the price in a
  // list. With no bid it passes this line and gets the finish text in both places.
  if (isSold && isOnPage) return <AuctionEndedSoldRectangle />;

  // Also worked out for a coming auction, which doesn't use it.
  const endText = isSold
    ? t('couponTypes:auctionType.SoldPrice', { soldPrice: formatWithCommas(bidValue) })
    : t('AuctionInfo:finish.text');
  return (
    <View style={styles.veil}>
      <View style={styles.plate}>
        <CommonImage source={editionPictures[isEnded ? 'endedHammer' : 'comingHammer']} width={30} height={30} />
        <Heading isCentered color={TEXT_WHITE} style={styles.plateText}>
          {isEnded ? endText : t('couponTypes:auctionTimeTillStart.timeLeft', { daysLeft: getFromNow(startAt) })}
        </Heading>
        {isSold && <AuctionCoin size={22} />}
      </View>
    </View>
  );
}

/**
 * The banner's picture comes before the heading, so the letters are drawn on top of it.
 */
function AuctionEndedSoldRectangle() {
  return (
    <View style={styles.veil}>
      <View style={styles.banner}>
        <CommonImage source={editionPictures.soldBanner} style={StyleSheet.absoluteFill} />
        <Heading color={TEXT_WHITE} fontSize={36}>
          {t('AuctionInfo:sold')}
        </Heading>
      </View>
    </View>
  );
}

/**
 * In the plate, the automatic top margin overrides the general 10 and takes up the free height,
 * which moves the plate to the bottom of the picture.
 */
const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  // The veil alone is too light for white letters, and the middle of the picture belongs to the prize.
  plate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 'auto',
    margin: 10,
    paddingHorizontal: 18,
    paddingVertical: 6,
    borderRadius: 24,
    backgroundColor: 'rgba(12, 18, 28, 0.8)',
  },
  plateText: { flexShrink: 1 },
  banner: { width: 230, height: 90, alignItems: 'center', justifyContent: 'center', transform: [{ rotate: '-8deg' }] },
});

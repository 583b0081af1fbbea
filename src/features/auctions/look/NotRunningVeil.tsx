/*
 * Covers an auction's picture with a dark veil and a centred message. The state picks the path:
 * nothing while running, the banner for an ended auction on its page, and otherwise a large hammer
 * above one line of text.
 */
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { getFromNow } from '@/core/format/relativeTime';
import { t } from '@/core/i18n/t';
import { TEXT_WHITE } from '@/editions/colors';
import { CommonImage } from '@/ui/images/CommonImage';
import type { AuctionState } from '../auctionState';
import type { Auction } from '../contract';
import { AuctionCoin } from './Coins';
import { editionPictures } from './pictures';
import { Heading } from './texts';

interface Props extends Pick<Auction, 'startAt' | 'bidValue'> {
  state: AuctionState;
  /** The page stamps an ended auction as sold, and names the price under the picture. */
  isOnPage?: boolean;
}

/** Darkens the picture of an auction that takes no bids, and says why. */
export function NotRunningVeil({ state, startAt, bidValue, isOnPage }: Props) {
  // Past this line the state is either coming or ended, so a single isEnded flag is enough for the
  // rest.
  if (state === 'running') return null;
  // isOnPage makes no difference to a coming auction, which shows the time until its start in both
  // places.
  if (state === 'ended' && isOnPage) return <SoldBanner />;

  const isEnded = state === 'ended';
  // Hammer, text and coin all follow isEnded and have to change together: the coin belongs to the
  // price and would make no sense after a time.
  return (
    <View style={styles.veil}>
      <CommonImage source={editionPictures[isEnded ? 'endedHammer' : 'comingHammer']} width={46} height={46} />
      <View style={styles.line}>
        <Heading isCentered color={TEXT_WHITE} fontSize={22}>
          {isEnded
            ? t('couponTypes:auctionType.SoldPrice', { soldPrice: formatWithCommas(bidValue ?? 0) })
            : t('couponTypes:auctionTimeTillStart.timeLeft', { daysLeft: getFromNow(startAt) })}
        </Heading>
        {isEnded && <AuctionCoin size={26} />}
      </View>
    </View>
  );
}

function SoldBanner() {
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
 * The veil is stretched over its parent, which therefore has to be the box of the picture. Its gap
 * parts the hammer from the line and does nothing for the banner, a single child.
 */
const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: 'rgba(0, 0, 0, 0.58)',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  banner: { width: 230, height: 90, alignItems: 'center', justifyContent: 'center', transform: [{ rotate: '-8deg' }] },
});

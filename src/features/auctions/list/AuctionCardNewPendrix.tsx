/*
 * Draws one auction as a card: the picture on top, then the logo with the names, then a part that
 * depends on the auction's state. The state is worked out once and handed to both the veil over
 * the picture and the choice of the bottom part, so the two can't disagree. Impressions are left
 * to the list around the cards.
 */
import { StyleSheet, View } from 'react-native';
import { formatServerTime } from '@/core/format/relativeTime';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Card } from '@/ui/cards/Card';
import { BusinessLogo } from '@/ui/images/BusinessLogo';
import { CommonImage } from '@/ui/images/CommonImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Body, Caption, Strong } from '@/ui/text/typography';
import { getAuctionState } from '../auctionState';
import type { Auction } from '../contract';
import { AuctionNotActiveCardTopPart } from '../look/AuctionNotActiveCardTopPart';
import { AuctionCoin, Coins } from '../look/Coins';
import { editionPictures } from '../look/pictures';
import { getSprintAuctionPeriodText } from '../sprintPeriodText';
import { AuctionTimeLeft } from '../timers/AuctionTimeLeft';
import { TrophyRow } from './TrophyRow';

interface Props {
  auction: Auction;
}

/**
 * The keys are the states that getAuctionState answers, and the parts take the same props, so the
 * card can draw whichever it finds. The functions stand further down, but their declarations are
 * hoisted.
 */
const BOTTOM_PARTS = {
  coming: AuctionFutureCardBottomPart,
  running: AuctionActiveCardBottomPart,
  ended: AuctionEndedCardBottomPart,
};

/** An auction as a picture card, which opens the newer page. */
export function AuctionCardNewPendrix({ auction }: Props) {
  const { auctionId, businessName } = auction;
  const state = getAuctionState(auction);
  // The capital letter matters: JSX would take a lowercase tag for a built-in element.
  const BottomPart = BOTTOM_PARTS[state];
  // The logo stands in for a missing topImage. The veil comes after the image so that it is drawn
  // over it, and without isOnPage it names the price of a sold auction.
  return (
    <Card
      testID={`auctionCard-${auctionId}`}
      onPress={() => navigate(routes.AUCTION_INFO_NEW, { auctionId })}
      style={styles.card}
    >
      <View style={styles.picture}>
        <ImageWithCache uri={auction.topImage ?? auction.businessLogo} style={StyleSheet.absoluteFill} />
        <AuctionNotActiveCardTopPart state={state} startAt={auction.startAt} bidValue={auction.bidValue} />
      </View>
      <View style={[styles.row, styles.heading]}>
        <BusinessLogo uri={auction.businessLogo} size={42} />
        <View style={styles.wide}>
          <Strong numberOfLines={2}>{auction.auctionName}</Strong>
          {!!businessName && <Caption numberOfLines={1}>{businessName}</Caption>}
        </View>
      </View>
      <View style={styles.bottom}>
        <BottomPart auction={auction} />
      </View>
    </Card>
  );
}

/**
 * The veil tells how far off the start is, and this line adds the date.
 */
function AuctionFutureCardBottomPart({ auction }: Props) {
  return (
    <Caption>{t('couponTypes:auction.willStartsAt', { startDate: formatServerTime(auction.startAt, 'date') })}</Caption>
  );
}

/**
 * Before the first bid bidValue may be missing, and Coins then shows 0. A sprint auction tells its
 * period, another one a fixed text.
 */
function AuctionActiveCardBottomPart({ auction: { bidValue, coinsEffectiveFrom } }: Props) {
  // The smaller coin sits in a box as wide as the hammer, 22, so that both texts start at the same
  // place.
  return (
    <>
      <View style={styles.row}>
        <CommonImage source={editionPictures.hammer} width={22} height={22} />
        <Body style={styles.wide}>{t('AuctionInfo:winner.leadingBid')}</Body>
        <Coins amount={bidValue} />
      </View>
      <View style={styles.row}>
        <View style={styles.icon}>
          <AuctionCoin size={16} />
        </View>
        <Caption style={styles.wide}>
          {coinsEffectiveFrom
            ? getSprintAuctionPeriodText(coinsEffectiveFrom)
            : t('couponTypes:auctionType.longTimeWalkersNew')}
        </Caption>
      </View>
    </>
  );
}

/**
 * Without a winner the time is the only child, and space-between then puts it at the start of the
 * row.
 */
function AuctionEndedCardBottomPart({ auction }: Props) {
  return (
    <View style={[styles.row, styles.apart]}>
      {!!auction.userName && <TrophyRow text={t('auctions:auctionCard.underTextNew', { name: auction.userName })} />}
      <AuctionTimeLeft auction={auction} textColor={theme.textMuted} />
    </View>
  );
}

/**
 * The card has no padding, so the picture reaches its edges, and the parts below bring their own
 * 14 at the sides. Hiding the overflow cuts the picture and its veil to the round top corners.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, padding: 0 },
  picture: {
    height: 160,
    overflow: 'hidden',
    borderTopStartRadius: theme.radius.card,
    borderTopEndRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  apart: { justifyContent: 'space-between' },
  wide: { flex: 1 },
  icon: { width: 22, alignItems: 'center' },
  heading: { paddingHorizontal: 14, paddingVertical: 10 },
  bottom: { gap: 6, marginHorizontal: 14, paddingVertical: 12, borderTopWidth: 1, borderColor: theme.border },
});

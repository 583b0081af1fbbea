/*
 * Stacks the newer page's top part: the picture with its timer, the band with the leading bid,
 * then the business and the prize. The auction's fixed details travel down as a prop, while its
 * state and highest bid are read from the store. The outer component is no observer; the inner
 * pieces that read the store are, so a new bid redraws those and not the whole stack.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { readableOn } from '@/editions/contrast';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { BusinessLogo } from '@/ui/images/BusinessLogo';
import { CommonImage } from '@/ui/images/CommonImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Gradient } from '@/ui/layout/Gradient';
import { Body, Strong } from '@/ui/text/typography';
import type { AuctionInfo } from '../contract';
import { useAuctionLook } from '../look/auctionLook';
import { AuctionNotActiveCardTopPart } from '../look/AuctionNotActiveCardTopPart';
import { Coins } from '../look/Coins';
import { editionPictures } from '../look/pictures';
import { Timer } from '../timers/Timer';
import { AffiliateLink } from './AffiliateLink';
import { AuctionNameAndDesc } from './AuctionNameAndDesc';
import { BusinessCoupons } from './BusinessCoupons';
import { PADDING } from './layout';
import { useStoreAuctionInfo } from './StoreAuctionInfo';

const IMAGE_HEIGHT = 200;

/** What the newer page shows above the bids. */
export function AuctionInfoScreenData({ auction }: { auction: AuctionInfo }) {
  return (
    <>
      <TopImageNew auction={auction} />
      <LeadingBid />
      <View style={styles.details}>
        <View style={styles.business}>
          <AffiliateLink link={auction.affilifateLink} origin="AUCTION_INFO_LOGO" label={t('controls:businessSite')}>
            <BusinessLogo uri={auction.businessLogo} size={52} />
          </AffiliateLink>
          <Body numberOfLines={3} fontSize={17} style={styles.businessName}>
            {auction.businessName}
          </Body>
        </View>
        <AuctionNameAndDesc isFromNew auction={auction} />
        <BusinessCoupons
          text="AuctionInfo:showMeMoreFromBusinessNew"
          origin={performanceDataForBusinessOrigins.AUCTION_INFO}
        />
      </View>
    </>
  );
}

/**
 * The timer is a sibling of the link and not its child, so a press on its refresh control does not
 * also open the business's site.
 */
const TopImageNew = observer(function TopImageNew({ auction }: { auction: AuctionInfo }) {
  const store = useStoreAuctionInfo();
  // While the auction runs, the link gets no origin and the visit counts for the auction page; in
  // other states it reports as the top image.
  const isRunning = store.state === 'running';
  return (
    <View>
      <AffiliateLink
        link={auction.affilifateLink}
        origin={isRunning ? undefined : 'AUCTION_INFO_TOP_IMAGE'}
        label={isRunning ? t('controls:businessSite') : undefined}
        style={styles.picture}
      >
        <ImageWithCache uri={auction.topImage} style={StyleSheet.absoluteFill} />
        {store.state && (
          <AuctionNotActiveCardTopPart
            isOnPage
            state={store.state}
            startAt={auction.startAt}
            bidValue={store.highestBid}
          />
        )}
      </AffiliateLink>
      {isRunning && (
        <View style={styles.timer}>
          <Timer
            auctionEndAt={auction.endAt}
            onRefresh={() => store.getScreenData(true)}
            isRefreshing={store.isFetchingSmallSpinner}
          />
        </View>
      )}
    </View>
  );
});

/** The band under the picture: the leading bid, or the price that the prize went for. */
const LeadingBid = observer(function LeadingBid() {
  const { state, highestBid } = useStoreAuctionInfo();
  // The two ends of the band's gradient, in drawing order.
  const [colorFrom, colorTo] = useAuctionLook().strip;
  // An auction that has not begun has no leading bid, and one that ended at 0 has no sale price,
  // so both go without the band. A running auction keeps it even at 0.
  if (state === 'coming' || (state === 'ended' && !highestBid)) return null;

  // Words and coins take the colour that is readable on the gradient's end colour.
  const color = readableOn(colorTo);
  // The check compares the picture itself, not the edition. TUSLAN's own gavel is a different
  // file, so it gets no tint and keeps its colours.
  const { stripHammer } = editionPictures;
  // A white hammer would be lost on a light strip.
  const hammerTint = stripHammer === images.auctionWhiteHummer ? color : undefined;
  // Outside a running auction the hammer is left out and the wording changes to the sold price.
  // That text is filled with an empty price and trimmed, because `Coins` draws the amount beside
  // it: a pattern like "Sold for {price}" would give "Sold for".
  const isActive = state === 'running';
  return (
    <Gradient colorFrom={colorFrom} colorTo={colorTo} height={44} testID="leadingBid" style={styles.strip}>
      {isActive && <CommonImage source={stripHammer} tintColor={hammerTint} width={24} height={24} />}
      <Strong color={color}>
        {isActive
          ? t('AuctionInfo:winner.leadingBid')
          : t('couponTypes:auctionType.SoldPrice', { soldPrice: '' }).trim()}
      </Strong>
      <Coins amount={highestBid} fontSize={19} color={color} />
    </Gradient>
  );
});

/**
 * The picture is 200 high and the timer's top margin is -32, so the timer starts 168 below the
 * picture's top edge. Changing the timer's height calls for a new margin to keep the overlap even.
 */
const styles = StyleSheet.create({
  picture: { height: IMAGE_HEIGHT, backgroundColor: theme.tint },
  // Half of it lies over the picture.
  timer: { alignSelf: 'center', marginTop: -32, marginBottom: 10 },
  strip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  details: { gap: 12, paddingHorizontal: PADDING, paddingTop: 14 },
  business: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  businessName: { flex: 1, fontFamily: theme.fonts.semi },
});

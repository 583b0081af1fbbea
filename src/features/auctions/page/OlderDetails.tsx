/*
 * Lays out the upper part of the older auction page: picture and logo, name and description,
 * leader or winner, countdown, and a link to the business's coupons. The auction comes in as a
 * prop, while the state that changes with time is read from the page's store. The countdown is
 * left out when the auction has no end time.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { theme } from '@/editions/theme';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import type { AuctionInfo } from '../contract';
import { AffiliateLink } from './AffiliateLink';
import { AuctionNameAndDesc } from './AuctionNameAndDesc';
import { BusinessCoupons } from './BusinessCoupons';
import { EndAtLabel } from './EndAtLabel';
import { PADDING } from './layout';
import { useStoreAuctionInfo } from './StoreAuctionInfo';
import { Winner } from './Winner';

const IMAGE_HEIGHT = 168;
/**
 * The logo is pulled up by 75 - 20 = 55, so 20 of it hangs below the picture. With the bottom
 * margin of -12 it adds only 20 - 12 = 8 to the height above the details.
 */
const LOGO_SIZE = 75;

/** What the older page shows above the bids. */
export const OlderDetails = observer(function OlderDetails({ auction }: { auction: AuctionInfo }) {
  // Read from the store because its clock can end the auction while the `auction` prop stays the
  // same object.
  const { state } = useStoreAuctionInfo();
  return (
    <>
      <TopImage auction={auction} />
      <View style={styles.details}>
        <AuctionNameAndDesc auction={auction} />
        <Winner />
        {!!auction.endAt && <EndAtLabel endAt={auction.endAt} />}
        <BusinessCoupons
          text="AuctionInfo:showMeMoreFromBusiness"
          origin={performanceDataForBusinessOrigins.AUCTION_INFO}
          color={state === 'ended' ? theme.text : theme.textMuted}
        />
      </View>
    </>
  );
});

/**
 * Picture and logo lead to the same place under the same label. The logo has its border unless
 * displayAttributes says to hide it, so an auction without displayAttributes gets one.
 */
function TopImage({
  auction: { topImage, businessLogo, displayAttributes, affilifateLink },
}: {
  auction: AuctionInfo;
}) {
  const link = { link: affilifateLink, label: t('controls:businessSite') };
  return (
    <View>
      <AffiliateLink {...link} style={styles.picture}>
        <ImageWithCache uri={topImage} style={StyleSheet.absoluteFill} />
      </AffiliateLink>
      {!!businessLogo && (
        <AffiliateLink {...link} style={[styles.logo, !displayAttributes?.isHideLogoBorder && styles.logoBorder]}>
          <ImageWithCache uri={businessLogo} style={styles.logoPicture} />
        </AffiliateLink>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { height: IMAGE_HEIGHT, backgroundColor: theme.tint },
  logo: {
    alignSelf: 'flex-end',
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    marginTop: -LOGO_SIZE + 20,
    marginBottom: -12,
    marginEnd: 16,
    borderRadius: LOGO_SIZE / 2,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
  logoBorder: { padding: 2 },
  logoPicture: { flex: 1, borderRadius: LOGO_SIZE / 2 },
  details: { gap: 16, paddingHorizontal: PADDING, paddingTop: 14 },
});

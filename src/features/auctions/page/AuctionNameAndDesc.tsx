/*
 * Draws the prize's text block for both page layouts, chosen by `isFromNew`. The older layout
 * makes the title a link and hides a closed description entirely; the newer one has a plain title
 * and keeps the description's first line in view. One flag in the store opens the description and
 * the contacts together, and the affiliate button closes the block in either case.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { getWebAddress } from '@/core/links/openLink';
import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Body, Heading } from '@/ui/text/typography';
import type { AuctionInfo } from '../contract';
import { useAuctionLook } from '../look/auctionLook';
import { AffiliateLink, redirect } from './AffiliateLink';
import { BusinessContacts } from './BusinessContacts';
import { useStoreAuctionInfo } from './StoreAuctionInfo';

interface Props {
  auction: AuctionInfo;
  /**
   * Left out, it means the older layout.
   */
  isFromNew?: boolean;
}

/** The prize's name, its description that opens along with the business's contacts, and the affiliate button. */
export const AuctionNameAndDesc = observer(function AuctionNameAndDesc({ auction, isFromNew }: Props) {
  const store = useStoreAuctionInfo();
  // The toggle is drawn along with the description. For an auction without one, the contacts
  // appear only if the store's flag is raised by other means.
  const isOpen = store.isDescriptionOpen;
  // A description of nothing but spaces becomes an empty text and counts as missing. The `!!` at
  // its use turns that into `false`, since React Native does not accept a bare string outside a
  // text element.
  const description = auction.auctionDescription?.trim();
  const title = <Heading role="heading">{auction.auctionTitle}</Heading>;
  // With the word "More", the older layout reads "More" and the newer one "More +".
  const openLabel = `${t('AuctionInfo:closeButton.open')}${isFromNew ? ' +' : ''}`;

  return (
    <View style={styles.block}>
      {isFromNew ? title : <AffiliateLink link={auction.affilifateLink}>{title}</AffiliateLink>}
      {!!description && (
        <View style={isFromNew && !isOpen ? styles.firstLine : styles.block}>
          {(isOpen || isFromNew) && (
            <Body numberOfLines={isOpen ? undefined : 1} style={!isOpen && styles.cut}>
              {description}
            </Body>
          )}
          <PlatformTouchable
            testID="toggleDescription"
            aria-expanded={isOpen}
            hitSlop={10}
            onPress={() => store.toggletDescription()}
            style={isFromNew ? styles.atEnd : styles.atStart}
          >
            <Body style={styles.toggle}>{isOpen ? t('CouponInfo:closeButton.close') : openLabel}</Body>
          </PlatformTouchable>
        </View>
      )}
      {isOpen && <BusinessContacts auction={auction} />}
      <AffiliateButton auction={auction} isFromNew={isFromNew} />
    </View>
  );
});

const AffiliateButton = observer(function AffiliateButton({ auction, isFromNew }: Props) {
  const store = useStoreAuctionInfo();
  // A look without a `border` gets the button's own fill colour for it, so the outline blends in.
  const { older, newer, border = newer } = useAuctionLook().affiliateButton;
  const { affilifateLink, affiliateButtonText } = auction;
  // The button calls `redirect` itself and does not go through `AffiliateLink`, so it needs its
  // own check for a web address. Without that, or without a text, it is not drawn.
  if (!affiliateButtonText || !getWebAddress(affilifateLink)) return null;

  return (
    <PendrixButton
      isFinal
      role="link"
      text={affiliateButtonText}
      backgroundColor={isFromNew ? newer : older}
      onPress={() => redirect(store, affilifateLink, 'AUCTION_INFO_BUTTON')}
      textStyle={styles.affiliateText}
      style={[styles.affiliate, isFromNew && [styles.pill, { borderColor: border }]]}
    />
  );
});

/**
 * `pill` comes after `affiliate` in the style list, so its radius of 19 replaces the 6. That is
 * half the height of 38 and makes the ends fully round; a new height needs a new radius.
 */
const styles = StyleSheet.create({
  block: { gap: 6 },
  firstLine: { flexDirection: 'row', gap: 10 },
  cut: { flex: 1 },
  atStart: { alignSelf: 'flex-start' },
  atEnd: { alignSelf: 'flex-end' },
  toggle: {
    fontFamily: theme.fonts.semi,
    textDecorationLine: byEdition({ default: 'underline', CORVENA_ORG: 'none', TUSLAN: 'none' }),
  },
  affiliate: { alignSelf: 'center', minWidth: '62%', height: 38, marginTop: 8, borderRadius: 6 },
  pill: { borderWidth: 1, borderRadius: 19 },
  affiliateText: { fontSize: 16 },
});

/*
 * Draws a business's website and phone number as links side by side, each only when the auction
 * has it. A website press goes through redirect with the page's store and an origin name, while a
 * phone press goes straight to openLink and so records no redirect.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { formatExternalLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon, type IconName } from '@/ui/Icon';
import { Body } from '@/ui/text/typography';
import type { AuctionInfo } from '../contract';
import { redirect } from './AffiliateLink';
import { useStoreAuctionInfo } from './StoreAuctionInfo';

/**
 * The flag given to formatExternalLink tells a phone number from a site: with true, '031234567'
 * becomes 'tel:031234567'. The `!!` matters because React Native cannot draw an empty string
 * outside a text element.
 */
export function BusinessContacts({ auction: { siteUrl, businessPhone } }: { auction: AuctionInfo }) {
  const store = useStoreAuctionInfo();
  return (
    <View style={styles.contacts}>
      {!!siteUrl && (
        <Contact
          iconName="globe-outline"
          label={t('couponInfo:contact.website')}
          onPress={() => redirect(store, formatExternalLink(siteUrl, false), 'AUCTION_INFO_WEBSITE_CONTACT')}
        />
      )}
      {!!businessPhone && (
        <Contact
          iconName="call-outline"
          label={businessPhone}
          onPress={() => openLink(formatExternalLink(businessPhone, true))}
        />
      )}
    </View>
  );
}

function Contact({ iconName, label, onPress }: { iconName: IconName; label: string; onPress: () => unknown }) {
  return (
    <PlatformTouchable role="link" onPress={onPress} style={styles.contact}>
      <Icon name={iconName} size={20} />
      <Body canShrink numberOfLines={1}>
        {label}
      </Body>
    </PlatformTouchable>
  );
}

/**
 * Half the width each lets two contacts fill the row, and a lone one keeps to its half.
 */
const styles = StyleSheet.create({
  contacts: { flexDirection: 'row' },
  contact: { width: '50%', height: 40, flexDirection: 'row', alignItems: 'center', gap: 8 },
});

import { StyleSheet, View } from 'react-native';
import { openLink } from '@/core/links/openLink';
import { theme } from '@/editions/theme';
import { AuctionTimeLeft } from '@/features/auctions/timers/AuctionTimeLeft';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Badge } from '@/ui/cards/Badge';
import { TextRegular, TitleReg } from '@/ui/text/texts';
import type { Business } from '../catalogue/contract';

interface Props extends Pick<Business, 'name' | 'description' | 'location'> {
  auction?: {
    endAt?: string;
    is_affiliate?: boolean;
    affilifate_link?: string | null;
    affiliate_marketing_text?: string | null;
    affiliate_button_text?: string | null;
  };
}

/** The band that names a business, or advertises the partner of an affiliate auction. */
export function BusinessNameRow({ name, description, location, auction }: Props) {
  const timeLeft = <AuctionTimeLeft auction={auction} textColor={theme.danger} />;
  if (auction?.is_affiliate) {
    return (
      <PlatformTouchable role="link" onPress={() => openLink(auction.affilifate_link)} style={styles.band}>
        {timeLeft}
        <Name text={auction.affiliate_marketing_text} />
        <Badge tone="accent" label={auction.affiliate_button_text ?? ''} style={styles.button} />
      </PlatformTouchable>
    );
  }
  return (
    <View style={styles.band}>
      {timeLeft}
      <Name text={[name, description].filter(Boolean).join(' - ')} />
      {!!location && (
        <TextRegular isCentered isWithoutScale numberOfLines={1} color={theme.textMuted}>
          {location.replace('\n', ' | ')}
        </TextRegular>
      )}
    </View>
  );
}

function Name({ text }: { text?: string | null }) {
  return (
    <TitleReg isCentered isWithoutScale numberOfLines={1} color={theme.accentText}>
      {text}
    </TitleReg>
  );
}

const styles = StyleSheet.create({
  band: { gap: 2, paddingHorizontal: 16, paddingBottom: 14, backgroundColor: theme.surface },
  button: { alignSelf: 'center', justifyContent: 'center', minWidth: 102, height: 31, marginTop: 5, borderRadius: 6 },
});

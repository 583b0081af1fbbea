/*
 * Supplies what the auction lists show in place of auctions: LoadingAuctions as their placeholder,
 * and NoAuctions when the list is empty. The edition decides which component NoAuctions is: a
 * short notice with a picture, or a fuller page with a button to the home screen.
 */
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { Illustration } from '@/ui/images/Illustration';
import { Body, Caption, Heading, Strong } from '@/ui/text/typography';
import { editionPictures } from '../look/pictures';
import { SegmentPicture } from '../look/SegmentPicture';

/**
 * Each list passes a skeleton in the shape of its own items, rows or cards.
 */
export function LoadingAuctions({ skeleton }: { skeleton: ReactNode }) {
  return (
    <View>
      <Caption isCentered marginTop={12}>
        {t('auctions:noAuctions')}
      </Caption>
      {skeleton}
    </View>
  );
}

function ComingSoon() {
  return (
    <View testID="noAuctions" style={styles.container}>
      <Strong isCentered color={theme.textMuted}>
        {t('auctions:noAuctions.soon')}
      </Strong>
      <SegmentPicture name="auctionsListEmptyStateImg" size={180} />
    </View>
  );
}

/**
 * Carries the same testID as ComingSoon, so the empty state can be found by one name in every
 * edition.
 */
function NoAuctionsCorvenaOrg() {
  return (
    <View testID="noAuctions" style={styles.container}>
      <Illustration pictures={[wrappedGift, editionPictures.hammer]} size={170} />
      <Heading isCentered>{t('auctions:noAuctions.corvenaOrg.title')}</Heading>
      <View>
        <Body isCentered>{t('auctions:noAuctions.corvenaOrg.1')}</Body>
        <Body isCentered>{t('auctions:noAuctions.corvenaOrg.2')}</Body>
      </View>
      <ButtonFlat
        text={t('auctions:noAuctions.corvenaOrg.goToHome')}
        onPress={navigateToHomeNew}
        style={styles.button}
      />
    </View>
  );
}

/**
 * Chosen once, when the module loads, and used as an ordinary component from then on.
 */
export const NoAuctions = byEdition({
  default: ComingSoon,
  CORVENA_ORG: NoAuctionsCorvenaOrg,
  TUSLAN: NoAuctionsCorvenaOrg,
});

/**
 * Growing into the free height is what gives justifyContent room to centre the content.
 */
const styles = StyleSheet.create({
  container: { flexGrow: 1, justifyContent: 'center', gap: 20, padding: 32 },
  button: { height: 50, borderRadius: 50 },
});

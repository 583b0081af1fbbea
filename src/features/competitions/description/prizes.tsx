/*
 * Draws the prize of a competition, either as a framed picture or as an amount of coins. `Prize`
 * reads the segment flag from the user's store and chooses between the two. Both pieces return
 * null when their value is missing, so callers can pass optional data straight in, and the screens
 * of ended competitions use them without the card.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { directionStyles } from '@/ui/text/direction';
import { Caption, Heading, Strong } from '@/ui/text/typography';
import type { CompetitionPrize } from '../contract';

/** The picture of a prize, in a white frame. */
export function PrizeImage({ uri }: { uri: string | undefined }) {
  // Undefined and an empty string both stop here, so an empty frame is not drawn.
  if (!uri) return null;
  return (
    <ServedPicture
      name="descriptionPrizeFrame"
      standIn={<View style={styles.frame} />}
      width={186}
      style={styles.place}
    >
      <ImageWithCache uri={uri} style={styles.picture} />
    </ServedPicture>
  );
}

/** The coins that a self-service organisation gives in place of a prize. */
export function PrizeImageSelfService({ healthCoinsRewardAmount }: Pick<CompetitionPrize, 'healthCoinsRewardAmount'>) {
  // The loose comparison catches null and undefined but lets 0 through, so a reward of zero is
  // still drawn with its plus sign.
  if (healthCoinsRewardAmount == null) return null;
  // The amount is held left to right so that the plus stays in front of the digits in a
  // right-to-left language.
  return (
    <View style={styles.coins}>
      <Heading style={[styles.amount, directionStyles.ltr]}>{`+${formatWithCommas(healthCoinsRewardAmount)}`}</Heading>
      <ServedPicture name="descriptionCoins" standIn={images.coinsImage} width={72} />
    </View>
  );
}

/** A prize under its title, as the user's organisation gives it. */
export const Prize = observer(function Prize(prize: CompetitionPrize & { couponTitle?: string }) {
  // The flag decides two things that must agree: coins or picture, and whether the notice about
  // the picture appears. When it is set, `couponImageUrl` is ignored even if present.
  const { isSelfServiceSegment } = useRootStore().userInfoStore;
  return (
    <View style={styles.prize}>
      <Strong isCentered>{prize.couponTitle}</Strong>
      <View style={styles.light}>
        <ServedPicture name="descriptionPrizeGround" standIn={null} />
        {isSelfServiceSegment ? (
          <PrizeImageSelfService healthCoinsRewardAmount={prize.healthCoinsRewardAmount} />
        ) : (
          <PrizeImage uri={prize.couponImageUrl} />
        )}
      </View>
      {!isSelfServiceSegment && (
        <Caption isCentered style={styles.notice}>
          {t('corvenaOrg:CompetitionDescription:noticeImg')}
        </Caption>
      )}
    </View>
  );
});

/**
 * Used twice: as the card's padding and, negated, as the side margin of `light`. The -14 cancels
 * the 14, so the band behind the prize reaches the card's edges; the two must change together.
 */
const PADDING = 14;

/**
 * The height of `light` follows from its width: 237 wide gives 237 / 2.37 = 100 high. `frame` is
 * absolute with no inset, so it fills its parent, and the 176 wide picture leaves 10 of the 186
 * given to the frame.
 */
const styles = StyleSheet.create({
  prize: {
    gap: 8,
    padding: PADDING,
    paddingBottom: 10,
    borderRadius: theme.radius.card,
    backgroundColor: theme.tint,
    overflow: 'hidden',
  },
  light: { marginHorizontal: -PADDING, aspectRatio: 2.37, justifyContent: 'center' },
  place: { alignSelf: 'center' },
  frame: {
    position: 'absolute',
    inset: 0,
    borderRadius: 16,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
  picture: { width: 176, height: 123, borderRadius: 12 },
  notice: { fontSize: 12 },
  coins: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  amount: { fontSize: 50 },
});

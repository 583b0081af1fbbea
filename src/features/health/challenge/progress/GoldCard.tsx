/*
 * Draws the top of the progress screen: the locked coupon between the back and help buttons, with
 * its name and price below. The card and nameFit work in a loop: the name is laid out, its lines
 * are counted and handed to nameFit, and its new values render the card again until the name has
 * settled. A name of one line stays beside the price, and one that needed more moves onto a plaque
 * above it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { withOpacity } from '@/editions/contrast';
import { scaleText } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { TextMedMerova } from '@/ui/text/texts';
import { BackIcon } from '@/ui/topBar/BackIcon';
import { GoldBackground } from '../GoldBackground';
import { CouponCost, CouponImageAndLock } from '../LockedCoupon';
import { Question } from '../Question';
import { useChallengeMerovaStore } from './StoreChallengeMerova';

/**
 * As a multiple of the font size, this sets the line height by which the name's lines are counted
 * below.
 */
const LINE_SPACING = 1.4;

/** The shares of the card's least height that the picture and the caption take. */
const SHARES = { short: { picture: 0.65, caption: 0.1 }, long: { picture: 0.58, caption: 0.3 } };

/** The locked reward between the screen's two buttons, over its name and price. */
export const GoldCard = observer(function GoldCard() {
  const { couponDetails, nameFit } = useChallengeMerovaStore();
  const { isLongName, minHeightGoldCouponCard: minHeight } = nameFit;
  // The heights follow from these shares. A short name has a minimum of 260, so 169 for the
  // picture and 26 for the caption. A long name of two lines has 240, so about 139 and 72.
  const shares = isLongName ? SHARES.long : SHARES.short;
  // The shown size is 2 below the one that nameFit counts with: it starts at 16 and shrinks to 11
  // at the least.
  const fontSize = nameFit.textFontSize - 2;
  // The line height is set explicitly and in whole points because onLayout divides the measured
  // height by it. If scaling leaves 16 as it is, 22.4 becomes 22, and a name 44 high counts as two
  // lines. A height that differed from the rendered one would give wrong counts.
  const lineHeight = Math.round(scaleText(fontSize) * LINE_SPACING);

  // Say a name takes two lines beside the price: isLongName turns true and the plaque replaces the
  // row. If it then fits on one line there, it still counts as long, as nameFit remembers the
  // earlier try; otherwise it would jump back and forth between the two layouts.
  return (
    <GoldBackground
      served={isLongName ? 'challengeCardLongName' : 'challengeCard'}
      testID="goldCard"
      style={[styles.card, { minHeight }]}
    >
      <View style={styles.top}>
        <View style={styles.corner}>
          <BackIcon isMerova buttonColor={theme.surface} testID="challengeBack" />
        </View>
        <View style={[styles.picture, !isLongName && styles.centredPicture]}>
          <CouponImageAndLock uri={couponDetails.couponImage} height={shares.picture * minHeight} />
        </View>
        <View style={styles.corner}>
          <Question from="challengeScreen" />
        </View>
      </View>
      <View style={[isLongName ? styles.plaque : styles.row, { minHeight: shares.caption * minHeight }]}>
        <TextMedMerova
          testID="goldCardName"
          fontSize={fontSize}
          lineHeight={lineHeight}
          numberOfLines={nameFit.numberOfLines}
          // Browsers do not report a text's lines, so they are counted by its height.
          onLayout={({ nativeEvent }) => nameFit.onNameLayout(Math.round(nativeEvent.layout.height / lineHeight))}
          style={isLongName ? styles.longName : styles.shortName}
        >
          {couponDetails.couponName}
        </TextMedMerova>
        <CouponCost coins={couponDetails.coins} fontSize={fontSize} />
      </View>
    </GoldBackground>
  );
});

/**
 * The name has about 67.5% of the card's width in the row (75% of 90%) and about 72% on the plaque
 * (80% less two paddings of 4%). That is why its line count can change when it moves, and why it
 * is measured again.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingTop: 12,
    paddingBottom: 18,
    borderBottomStartRadius: 28,
    borderBottomEndRadius: 28,
  },
  top: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'flex-start', gap: 4, paddingHorizontal: 12 },
  corner: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  picture: { flex: 1 },
  centredPicture: { marginTop: 8 },
  row: { width: '90%', flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  shortName: { width: '75%', flexShrink: 1 },
  plaque: {
    width: '80%',
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 10,
    paddingHorizontal: '4%',
    borderRadius: 16,
    backgroundColor: withOpacity(theme.surface, 0.55),
  },
  longName: { alignSelf: 'stretch' },
});

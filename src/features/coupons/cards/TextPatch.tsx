/*
 * Draws a ribbon from three pieces: a band with the text, a notched end and, except on the coupon
 * page, a small darkened fold below its start. Colours and words come from the server's
 * attributes, while the `Place` flags set the width and font size. The pieces are positioned by
 * `HEIGHT` and `OVERHANG`.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { isRightToLeft } from '@/core/i18n/locale';
import { readableOn } from '@/editions/contrast';
import { FONT_BOLD, FONT_REGULAR } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { TextRegular } from '@/ui/text/texts';
import type { TextPatchAttributes } from '../catalogue/couponType';

interface Place {
  isCardBig?: boolean;
  isHomeCarousel?: boolean;
  isCouponInfoScreen?: boolean;
  isCouponsAutoChange?: boolean;
}

/**
 * The notched end's view box and path are written for 30, so they have to change along with this.
 * Half of it, 15, rises above the parent's top edge.
 */
const HEIGHT = 30;
/**
 * How far the ribbon sticks out past the parent's start edge. The fold is a square of this size
 * and fills exactly that strip.
 */
const OVERHANG = 6;

const hasNumber = (text: string) => /\d/.test(text);

/**
 * The first matching flag wins: a big card gets 67% or 70% even if `isCouponInfoScreen` is set as
 * well, and `isCouponsAutoChange` counts only when neither applies.
 */
function getSizes({ isCardBig, isHomeCarousel, isCouponInfoScreen, isCouponsAutoChange }: Place) {
  if (isCardBig) return { width: isHomeCarousel ? '70%' : '67%', fontSize: 17 } as const;
  if (isCouponInfoScreen) return { width: '42%', fontSize: 17 } as const;
  return isCouponsAutoChange ? ({ width: '46%', fontSize: 17 } as const) : ({ width: '71%', fontSize: 15 } as const);
}

/** The ribbon across the top corner of its parent; nothing unless the server displays it. */
export function TextPatch({ textPatch, ...place }: Place & { textPatch?: TextPatchAttributes }) {
  if (!textPatch?.isDisplayed) return null;

  // The order matters, as the default text colour is computed from the `patchColor` already
  // settled before it. Defaults replace only undefined, not null.
  const { patchColor = theme.accent, textColor = readableOn(patchColor), text } = textPatch;
  const { width, fontSize } = getSizes(place);
  // Words are split so that those with a digit can be bold: in "50% off" only "50%" is. If the
  // text for the current direction is missing, the ribbon is drawn empty.
  const words = (isRightToLeft() ? text?.hebrewText : text?.englishText)?.split(' ') ?? [];
  const look = { color: textColor, fontSize };
  // `start` and `end` follow the reading direction by themselves, but SVG paths have fixed
  // coordinates, so the notch and the fold are flipped by hand.
  const mirrored = isRightToLeft() && styles.mirrored;

  return (
    <View testID="textPatch" style={[styles.ribbon, place.isCouponInfoScreen && styles.onPage, { width }]}>
      <View style={[styles.band, !place.isCouponInfoScreen && styles.rounded, { backgroundColor: patchColor }]}>
        <TextRegular numberOfLines={1} adjustsFontSizeToFit style={look}>
          {words.map((word, index) => (
            <TextRegular key={index} style={[look, { fontFamily: hasNumber(word) ? FONT_BOLD : FONT_REGULAR }]}>
              {`${word} `}
            </TextRegular>
          ))}
        </TextRegular>
      </View>
      <Svg width={10} height={HEIGHT} viewBox="0 0 10 30" style={mirrored}>
        <Path d="M0 0H10L2 15L10 30H0Z" fill={patchColor} />
      </Svg>
      {!place.isCouponInfoScreen && (
        <View style={styles.fold}>
          <Svg width={OVERHANG} height={OVERHANG} viewBox="0 0 6 6" style={mirrored}>
            <Path d="M0 0H6V6Z" fill={patchColor} />
            <Path d="M0 0H6V6Z" fill="black" opacity={0.4} />
          </Svg>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: { position: 'absolute', top: -HEIGHT / 2, start: -OVERHANG, zIndex: 100, flexDirection: 'row' },
  onPage: { start: 0 },
  // Reaches under the notched end, so that no seam shows between them.
  band: { flex: 1, height: HEIGHT, alignItems: 'center', justifyContent: 'center', paddingStart: 6, marginEnd: -1 },
  rounded: { borderTopStartRadius: 10 },
  fold: { position: 'absolute', top: HEIGHT, start: 0 },
  mirrored: { transform: [{ scaleX: -1 }] },
});

import { TEXT_BLACK } from '@/editions/colors';
import { FONT_EXTRA, FONT_SEMI } from '@/editions/fonts';
import { getScreenDimensions } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { createText } from '@/ui/text/createText';

const { width } = getScreenDimensions();

/** In a row a card is narrower than its column form, so that the next one peeks in. */
const ROW_SHARE = 0.85;

export const cardSizes = {
  regular: { width: ROW_SHARE * (width - 50), pictureHeight: 145 },
  vertical: { width: width - 50, pictureHeight: 145 },
  mini: { width: ROW_SHARE * (width - 170), pictureHeight: 120 },
};

export const BoldText = createText({ fontFamily: FONT_EXTRA, fontSize: 17, isUnscaled: true, color: TEXT_BLACK });
export const RegularText = createText({
  fontFamily: FONT_SEMI,
  fontSize: 16,
  isUnscaled: true,
  color: theme.textMuted,
});

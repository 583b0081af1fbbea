import { byEdition } from '@/editions/byEdition';
import {
  BLACK_TEXT,
  MEROVA_TEXT_BLACK,
  MEROVA_TEXT_DARK_BLUE,
  MEROVA_TEXT_DARK_BLUE_2,
  TEXT_LIGHT_BLACK,
  TUSLAN_DARK_BLUE,
} from '@/editions/colors';
import { FONT_BOLD, FONT_REGULAR, FONT_SANS_BOLD, FONT_SANS_REGULAR, FONT_SEMI } from '@/editions/fonts';
import { createText, type TextLook } from './createText';

const BASE_GRAY = '#545454';

const centered = { textAlign: 'center' } as const;
const body = { fontFamily: FONT_REGULAR, color: '#717171' };
const title = { fontFamily: FONT_BOLD, color: '#313131' };
const merovaBody = { fontFamily: FONT_SANS_REGULAR, color: MEROVA_TEXT_DARK_BLUE_2 };
const merovaTitle = { ...merovaBody, ...centered, fontFamily: FONT_SANS_BOLD };
const tuslan = { fontFamily: FONT_REGULAR, fontSize: 18, color: TUSLAN_DARK_BLUE };
const editionTitle = byEdition<TextLook>({
  default: { fontSize: 18 },
  MEROVA: { fontFamily: FONT_SANS_REGULAR, fontSize: 18 },
  TUSLAN: { ...tuslan, fontSize: 20 },
  CORVENA_ORG: { fontFamily: FONT_SEMI, fontSize: 20 },
});

/** Plain grey text in the platform's font. */
export const TextBase = createText({ fontSize: 14, color: BASE_GRAY });
/** Body text, 14. */
export const TextRegular = createText({ ...body, fontSize: 14 });
/** Body text, 18. */
export const TextBig = createText({ ...body, fontSize: 18 });
/** Body text, 16, in the edition's font. */
export const TextMed = createText({
  ...body,
  fontSize: 16,
  fontFamily: byEdition({ default: FONT_REGULAR, MEROVA: FONT_SANS_REGULAR }),
});
/** Centred body text, 16. */
export const TextMedCentered = createText({ ...body, ...centered, fontSize: 16 });
/** Small print, 12. */
export const TextSmall = createText({ ...body, fontSize: 12 });
/** Black text at the line's end, 14 unscaled. */
export const TextDefault = createText({
  fontFamily: FONT_REGULAR,
  fontSize: 14,
  isUnscaled: true,
  color: BLACK_TEXT,
  textAlign: 'end',
});
/** Dark title, 18. */
export const TitleBig = createText({ ...title, fontSize: 18 });
/** Dark title, 14. */
export const TitleSmall = createText({ ...title, fontSize: 14 });
/** Grey title, 16. */
export const TitleReg = createText({ ...title, fontSize: 16, color: BASE_GRAY });
/** Grey title, 14. */
export const TitleRegular = createText({ ...title, fontSize: 14, color: BASE_GRAY });
/** Centred title in the edition's font, size and colour. */
export const TitleMed = createText({ ...title, ...centered, isUnscaled: true, ...editionTitle });
/** Centred Merova title, 24. */
export const TitleBigMerova = createText({ ...merovaTitle, fontSize: 24 });
/** Centred Merova title, 18. */
export const TitleMedMerova = createText({ ...merovaTitle, fontSize: 18 });
/** Black Merova headline, 26 unscaled. */
export const MerovaTitle = createText({ ...merovaTitle, fontSize: 26, isUnscaled: true, color: MEROVA_TEXT_BLACK });
/** Merova body text, 18. */
export const TextBigMerova = createText({ ...merovaBody, fontSize: 18, color: MEROVA_TEXT_DARK_BLUE });
/** Merova body text, 16. */
export const TextMedMerova = createText({ ...merovaBody, fontSize: 16 });
/** Merova small print, 12. */
export const TextSmallMerova = createText({ ...merovaBody, fontSize: 12 });
/** Centred Tuslan title, 18. */
export const TitleBigTuslan = createText({ ...tuslan, ...centered });
/** Centred bold Tuslan title, 18. */
export const TitleMedTuslan = createText({ ...tuslan, ...centered, fontFamily: FONT_BOLD });
/** Tuslan body text, 18. */
export const TextMedTuslan = createText(tuslan);
/** Centred bold Corvena text, 18. */
export const CorvenaText = createText({ ...title, ...centered, fontSize: 18, color: TEXT_LIGHT_BLACK });

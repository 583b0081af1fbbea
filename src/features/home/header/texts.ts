import { TEXT_WHITE } from '@/editions/colors';
import { FONT_BOLD, FONT_REGULAR, FONT_RUBIK_MED } from '@/editions/fonts';
import { createText } from '@/ui/text/createText';

const onHeader = { color: TEXT_WHITE, isUnscaled: true };

export const RegularText = createText({ ...onHeader, fontFamily: FONT_REGULAR, fontSize: 13, lineHeight: 16 });
export const SentenceText = createText({ ...onHeader, fontFamily: FONT_REGULAR, fontSize: 17, textAlign: 'center' });
export const GreetingText = createText({ ...onHeader, fontFamily: FONT_BOLD, fontSize: 20, textAlign: 'center' });
export const FigureText = createText({ ...onHeader, fontFamily: FONT_RUBIK_MED, fontSize: 17 });
export const BigFigureText = createText({ ...onHeader, fontFamily: FONT_RUBIK_MED, fontSize: 26, lineHeight: 30 });

// Each weight is a family of its own: set `fontFamily`, never `fontWeight`.
export const FONT_LIGHT = 'Assistant-Light';
export const FONT_REGULAR = 'Assistant-Regular';
export const FONT_SEMI = 'Assistant-SemiBold';
export const FONT_BOLD = 'Assistant-Bold';
export const FONT_EXTRA = 'Assistant-ExtraBold';
export const FONT_ROUND = 'VarelaRound-Regular';
export const FONT_RUBIK_REGULAR = 'Rubik-Regular';
export const FONT_RUBIK_MED = 'Rubik-Medium';
export const FONT_RUBIK_BOLD = 'Rubik-Bold';
export const FONT_SANS_LIGHT = 'OpenSansHebrew-Light';
export const FONT_SANS_REGULAR = 'OpenSansHebrew-Regular';
export const FONT_SANS_BOLD = 'OpenSansHebrew-Bold';
export const FONT_ANTONIO = 'Antonio-Regular';
export const FONT_ANTONIO_BOLD = 'Antonio-Bold';

import type { TextStyle, ViewStyle } from 'react-native';
import { byEdition } from '@/editions/byEdition';
import { MEROVA_LIGHT_BLUE_6, MEROVA_TEXT_BLACK, TUSLAN_ORANGE } from '@/editions/colors';
import { FONT_SANS_REGULAR, FONT_SEMI } from '@/editions/fonts';
import { theme } from '@/editions/theme';

interface ButtonLook {
  box: ViewStyle;
  label: TextStyle;
  /** The edition's fixed colour, in place of the caller's or the user's. */
  color?: string;
}

/** The MEROVA edition's main button. */
export const merovaButtonLook = {
  box: {
    width: 200,
    height: 64,
    flexShrink: 1,
    paddingHorizontal: 8,
    borderRadius: 11,
    backgroundColor: MEROVA_LIGHT_BLUE_6,
  },
  label: { fontFamily: FONT_SANS_REGULAR, fontSize: 20, color: MEROVA_TEXT_BLACK },
} satisfies ButtonLook;

/** The width of a MEROVA button that shares its row. */
export const MEROVA_ROW_WIDTH = 150;

const box = { flex: 1, height: 44, paddingHorizontal: 6, borderRadius: theme.radius.button };
const label = { fontFamily: FONT_SEMI, fontSize: 18, lineHeight: 20 };

/** What a modal's ok and cancel buttons share in the build's edition. */
export const buttonLook = byEdition<ButtonLook>({
  default: { box, label },
  TUSLAN: { box: { ...box, height: 50 }, label, color: TUSLAN_ORANGE },
  CORVENA_ORG: { box, label: { ...label, fontSize: 20, lineHeight: 22 } },
});

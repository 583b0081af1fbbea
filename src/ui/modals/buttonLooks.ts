import type { TextStyle, ViewStyle } from 'react-native';
import { byEdition } from '@/editions/byEdition';
import { TUSLAN_ORANGE } from '@/editions/colors';
import { FONT_SEMI } from '@/editions/fonts';
import { getScreenDimensions } from '@/editions/scale';
import { theme } from '@/editions/theme';

interface ButtonLook {
  box: ViewStyle;
  label: TextStyle;
  /** The edition's fixed colour, in place of the caller's or the user's. */
  color?: string;
}

const box = { flex: 1, height: 44, paddingHorizontal: 6, borderRadius: theme.radius.button };
const label = { fontFamily: FONT_SEMI, fontSize: 18, lineHeight: 20 };

// Two buttons side by side leave little room for a label on a small phone.
const isNarrow = getScreenDimensions().width < 360;

/** What a modal's ok and cancel buttons share in the build's edition. */
export const buttonLook = byEdition<ButtonLook>({
  default: { box, label },
  TUSLAN: { box: { ...box, height: 50 }, label, color: TUSLAN_ORANGE },
  CORVENA_ORG: { box, label: isNarrow ? label : { ...label, fontSize: 20, lineHeight: 22 } },
});

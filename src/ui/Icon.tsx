import FontAwesome from '@expo/vector-icons/FontAwesome';
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ColorValue, StyleProp, TextStyle } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { theme } from '@/editions/theme';

type IoniconName = keyof typeof Ionicons.glyphMap;

/** A glyph of Ionicons ("close", "chevron-down") or, where that set has none of the name, of FontAwesome ("envelope"). */
export type IconName = IoniconName | keyof typeof FontAwesome.glyphMap;

interface Props {
  name: IconName;
  size?: number;
  color?: ColorValue;
  /** Flips the glyph in right-to-left layout: for arrows that point forward or back. */
  isMirrored?: boolean;
  style?: StyleProp<TextStyle>;
}

const isIonicon = (name: string): name is IoniconName => name in Ionicons.glyphMap;
const FLIPPED: TextStyle = { transform: [{ scaleX: -1 }] };

/** A font icon. Screen readers skip it: the control around it carries the label. */
export function Icon({ name, size = 24, color = theme.text, isMirrored, style }: Props) {
  const props = {
    size,
    'aria-hidden': true,
    style: [{ color }, isMirrored && isRightToLeft() && FLIPPED, style],
  };
  return isIonicon(name) ? <Ionicons name={name} {...props} /> : <FontAwesome name={name} {...props} />;
}

import { StyleSheet } from 'react-native';
import { YELLOW_2 } from '@/editions/colors';
import { FONT_EXTRA } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { PlatformTouchable, type TouchableProps } from '@/ui/buttons/PlatformTouchable';
import { createText } from '@/ui/text/createText';

const DIAMETER = 68;

const Label = createText({ fontFamily: FONT_EXTRA, fontSize: 18, isUnscaled: true, color: theme.onAccent });

/** The tour's round yellow button. */
export function CircleButton({ text, style, ...touchable }: TouchableProps & { text: string }) {
  return (
    <PlatformTouchable {...touchable} style={[styles.circle, touchable.disabled && styles.waiting, style]}>
      <Label numberOfLines={1}>{text}</Label>
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: DIAMETER,
    height: DIAMETER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIAMETER / 2,
    backgroundColor: YELLOW_2,
    boxShadow: theme.shadow.card,
  },
  waiting: { opacity: 0.5 },
});

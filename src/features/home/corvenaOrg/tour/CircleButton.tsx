import { StyleSheet } from 'react-native';
import { YELLOW_2 } from '@/editions/colors';
import { FONT_EXTRA } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { PlatformTouchable, type TouchableProps } from '@/ui/buttons/PlatformTouchable';
import { createText } from '@/ui/text/createText';

const LARGEST = 68;

const Label = createText({ fontFamily: FONT_EXTRA, fontSize: 18, isUnscaled: true, color: theme.onAccent });

interface Props extends TouchableProps {
  text: string;
  /** Where the bubble leaves room for a smaller one only. */
  diameter?: number;
}

/** The tour's round yellow button. */
export function CircleButton({ text, diameter = LARGEST, style, ...touchable }: Props) {
  const size = Math.min(diameter, LARGEST);
  return (
    <PlatformTouchable
      {...touchable}
      style={[styles.circle, { width: size, height: size }, touchable.disabled && styles.waiting, style]}
    >
      <Label numberOfLines={1}>{text}</Label>
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: LARGEST / 2,
    backgroundColor: YELLOW_2,
    boxShadow: theme.shadow.card,
  },
  waiting: { opacity: 0.5 },
});

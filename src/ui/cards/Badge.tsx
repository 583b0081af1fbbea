import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/editions/theme';
import { directionStyles } from '../text/direction';
import { TextBase } from '../text/texts';

const tones = {
  soft: { backgroundColor: theme.tint, color: theme.accentText },
  accent: { backgroundColor: theme.accent, color: theme.onAccent },
  success: { backgroundColor: theme.success, color: theme.surface },
  danger: { backgroundColor: theme.danger, color: theme.surface },
};

interface Props {
  label: string;
  tone?: keyof typeof tones;
  /** Stands before the label: a coin, a glyph. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A small pill with a status, a count or a reward. */
export function Badge({ label, tone = 'soft', icon, style, testID }: Props) {
  const { backgroundColor, color } = tones[tone];
  // Right to left, "+30" would be drawn as "30+".
  const isFigure = !/\p{L}/u.test(label);
  return (
    <View testID={testID} style={[styles.badge, { backgroundColor }, style]}>
      {icon}
      <TextBase canShrink numberOfLines={1} style={[styles.label, { color }, isFigure && directionStyles.ltr]}>
        {label}
      </TextBase>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 24,
    paddingHorizontal: 9,
    borderRadius: 12,
  },
  label: { fontSize: 13, fontFamily: theme.fonts.bold },
});

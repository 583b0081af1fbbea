import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '@/editions/theme';
import { Chevron } from '../Chevron';
import { TextDefault } from '@/ui/text/texts';

interface Props {
  title: string;
  subtitle?: string;
  /** Before the texts: an avatar, a picture. */
  leading?: ReactNode;
  /** After the texts: a figure, a badge, a switch. */
  trailing?: ReactNode;
  /** Makes the row a button that ends in a chevron. */
  onPress?: () => void;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One line of a list or menu. */
export function ListRow({ title, subtitle, leading, trailing, onPress, titleStyle, style, testID }: Props) {
  const content = (
    <>
      {leading}
      <View style={styles.texts}>
        <TextDefault style={[styles.title, titleStyle]}>{title}</TextDefault>
        {!!subtitle && <TextDefault style={styles.subtitle}>{subtitle}</TextDefault>}
      </View>
      {trailing != null && <View>{trailing}</View>}
    </>
  );

  return onPress ? (
    <Pressable
      role="button"
      onPress={() => onPress()}
      testID={testID}
      style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
    >
      {content}
      <Chevron direction="forward" />
    </Pressable>
  ) : (
    <View testID={testID} style={[styles.row, style]}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 16, paddingVertical: 8 },
  pressed: { backgroundColor: theme.tint },
  texts: { flex: 1 },
  title: { fontSize: 17, fontFamily: theme.fonts.semi, color: theme.text },
  subtitle: { fontSize: 14, fontFamily: theme.fonts.regular, color: theme.textMuted },
});

import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable, type TouchableProps } from '../buttons/PlatformTouchable';
import { Icon } from '../Icon';
import type { KitTextProps } from '../text/createText';
import { TextBase } from '../text/texts';

interface Props extends Pick<TouchableProps, 'isFinal'> {
  title: string;
  subtitle?: string;
  /** Before the texts: an avatar, a picture. */
  leading?: ReactNode;
  /** After the texts: a figure, a badge, a switch. */
  trailing?: ReactNode;
  /** Makes the row a button that ends in a chevron. */
  onPress?: () => void;
  titleStyle?: StyleProp<TextStyle>;
  /** For a title that people wrote. */
  writtenAs?: KitTextProps['writtenAs'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One line of a list or menu. */
export function ListRow({
  title,
  subtitle,
  leading,
  trailing,
  onPress,
  isFinal,
  titleStyle,
  writtenAs,
  style,
  testID,
}: Props) {
  const content = (
    <>
      {leading}
      <View style={styles.texts}>
        <TextBase writtenAs={writtenAs} style={[styles.title, titleStyle]}>
          {title}
        </TextBase>
        {!!subtitle && <TextBase style={styles.subtitle}>{subtitle}</TextBase>}
      </View>
      {trailing != null && <View>{trailing}</View>}
    </>
  );

  return onPress ? (
    <PlatformTouchable isFinal={isFinal} onPress={onPress} testID={testID} style={[styles.row, style]}>
      {content}
      <Icon name="chevron-forward" isMirrored size={18} color={theme.textMuted} />
    </PlatformTouchable>
  ) : (
    <View testID={testID} style={[styles.row, style]}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  texts: { flex: 1 },
  title: { fontSize: 17, fontFamily: theme.fonts.semi, color: theme.text },
  subtitle: { fontSize: 14, fontFamily: theme.fonts.regular, color: theme.textMuted },
});

import { StyleSheet, type ColorValue } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { Icon } from '../Icon';
import { TextMed } from '../text/texts';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';

interface Props extends FieldFrameProps {
  textColor?: ColorValue;
  fontFamily?: string;
  fontSize?: number;
  value: string | null | undefined;
  /** Smaller, after the value. */
  unit?: string | false;
  placeholder: string;
  /** The placeholder unless given. The value is spoken after it. */
  accessibilityLabel?: string;
  /** Its picker is open. */
  isFocused?: boolean;
  onPress: () => unknown;
  testID?: string;
}

/** A field that shows a choice, and opens the picker or the search that makes it. */
export function SelectField({
  value,
  unit,
  placeholder,
  accessibilityLabel = placeholder,
  isFocused = false,
  textColor = theme.text,
  fontFamily,
  fontSize,
  onPress,
  testID,
  ...frame
}: Props) {
  const isFigure = frame.variant === 'ruled';
  return (
    <FieldFrame {...frame} isFocused={isFocused}>
      <PlatformTouchable
        testID={testID}
        aria-label={[accessibilityLabel, value && [value, unit].filter(Boolean).join(' ')].filter(Boolean).join(', ')}
        disabled={frame.disabled}
        onPress={onPress}
        style={styles.button}
      >
        <TextMed
          numberOfLines={2}
          writtenAs="name"
          color={value ? textColor : (frame.placeholderColor ?? theme.textMuted)}
          style={[
            styles.value,
            fontFamily !== undefined && { fontFamily },
            fontSize !== undefined && { fontSize },
            isFigure && styles.centered,
            isFigure && value && styles.figure,
          ]}
        >
          {value || placeholder}
          {!!value && !!unit && <TextMed fontSize={15}>{` ${unit}`}</TextMed>}
        </TextMed>
        {!isFigure && <Icon name="chevron-down" size={18} color={theme.textMuted} />}
      </PlatformTouchable>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 6 },
  // Without padding of its own, in which a browser would show the line after the last.
  value: { flex: 1, fontSize: 17 },
  centered: { textAlign: 'center' },
  figure: { fontFamily: theme.fonts.bold, fontSize: 26 },
});

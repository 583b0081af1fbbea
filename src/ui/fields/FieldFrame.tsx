import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/editions/theme';
import { Icon, type IconName } from '../Icon';
import { CommonImage, type PictureSource } from '../images/CommonImage';
import { TextMed } from '../text/texts';
import { FieldError } from './FieldError';

export interface FieldFrameProps {
  label?: ReactNode;
  errorText?: string | null;
  errorTestID?: string;
  /**
   * "outlined" is a white box, "dashed" one to fill in a code; "underlined" is a bare line, for coloured backgrounds;
   * "ruled" holds one large number.
   */
  variant?: 'outlined' | 'dashed' | 'underlined' | 'ruled';
  /** Colour of the border and label while the field has focus. */
  onFocusColor?: ColorValue;
  /** Colour of the label, icon and placeholder. */
  placeholderColor?: ColorValue;
  placeholderFont?: string;
  /** The parent's width unless given. */
  width?: DimensionValue;
  container?: StyleProp<ViewStyle>;
  iconName?: IconName;
  imageSource?: PictureSource;
  imageWidthPercentage?: number;
  imageRatio?: number;
  disabled?: boolean;
}

const borderColors = { outlined: theme.border, dashed: theme.accentText, underlined: undefined, ruled: undefined };

/** What every field shares: its label above, the box with a leading icon, and the error below. */
export function FieldFrame({
  label,
  errorText,
  errorTestID,
  variant = 'outlined',
  onFocusColor = theme.accentText,
  placeholderColor = theme.textMuted,
  placeholderFont = theme.fonts.semi,
  width = '100%',
  container,
  iconName,
  imageSource,
  imageWidthPercentage = 5,
  imageRatio = 1,
  disabled,
  isFocused,
  isCentered,
  children,
}: PropsWithChildren<FieldFrameProps & { isFocused: boolean; isCentered?: boolean }>) {
  const focusColor = isFocused ? onFocusColor : undefined;
  const stateColor = errorText ? theme.danger : focusColor;
  const borderColor = stateColor ?? borderColors[variant] ?? placeholderColor;

  return (
    <View style={[styles.field, { width }, disabled && styles.disabled, container]}>
      {label ? (
        <TextMed fontSize={13} color={stateColor ?? placeholderColor} style={{ fontFamily: placeholderFont }}>
          {label}
        </TextMed>
      ) : null}
      <View style={[styles.box, styles[variant], { borderColor }]}>
        {iconName && <Icon name={iconName} size={20} color={stateColor ?? placeholderColor} />}
        {imageSource ? (
          <CommonImage source={imageSource} widthPercentage={imageWidthPercentage} ratio={imageRatio} />
        ) : null}
        {children}
      </View>
      <FieldError text={errorText} testID={errorTestID} isCentered={isCentered} />
    </View>
  );
}

const box = {
  minHeight: 50,
  paddingHorizontal: 14,
  borderWidth: 1.5,
  borderRadius: theme.radius.field,
  backgroundColor: theme.surface,
};

const styles = StyleSheet.create({
  field: { gap: 4 },
  disabled: { opacity: 0.5 },
  box: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  outlined: box,
  dashed: { ...box, borderWidth: 2, borderStyle: 'dashed' },
  underlined: { minHeight: 42, borderBottomWidth: 1.5 },
  ruled: {
    width: '55%',
    minHeight: 56,
    alignSelf: 'center',
    marginVertical: 6,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
});

import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { readableOnWhite } from '@/editions/contrast';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { PendrixButton } from '../buttons/PendrixButton';

/** The share of a card's width that its button takes. */
const BTN_WIDTH_MULTIPLIER = 0.42;

/** The button is narrower on a small phone, and so are its words. */
const narrowed = (size: number) => Math.min(size, scale(size));

const TEXT_SIZE = { button: narrowed(17), event: narrowed(15) };

interface Props {
  /** Stands before the button. */
  rightComponent?: ReactNode;
  buttonText: string;
  /** Of the button's text, where it reads on white. */
  color: string;
  onPress: () => unknown;
  widthShare?: number;
  /** An event's button has a longer text, in smaller type. */
  isEvent?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The last row of a card of the Corvena home. */
export function BottomRowButtonAndText({
  rightComponent,
  buttonText,
  color,
  onPress,
  widthShare = BTN_WIDTH_MULTIPLIER,
  isEvent,
  containerStyle,
}: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      <View style={styles.beside}>{rightComponent}</View>
      <PendrixButton
        text={buttonText}
        onPress={onPress}
        hitSlop={6}
        backgroundColor={theme.surface}
        textColor={readableOnWhite(color, theme.accentText)}
        textStyle={{ fontSize: isEvent ? TEXT_SIZE.event : TEXT_SIZE.button }}
        style={[styles.button, { width: `${widthShare * 100}%` }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 8 },
  beside: { flex: 1 },
  button: { height: 34, paddingHorizontal: 6, borderRadius: 20, boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)' },
});

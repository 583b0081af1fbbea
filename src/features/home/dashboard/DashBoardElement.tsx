/*
 * Lays out one pressable cell of the dashboard: a picture on the left or right by reading
 * direction, and beside it a figure over its label. The caller supplies the contents and the
 * press; this component settles sizes and swaps the figure for a spinner while isLoading is set.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FONT_RUBIK_MED } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { createText } from '@/ui/text/createText';

interface Props extends PropsWithChildren {
  image: ReactNode;
  /**
   * Rendered inside a text, so it must be a string or a component that returns one, as CoinsTotal
   * does.
   */
  figure: ReactNode;
  /** A figure of seven digits is set smaller, and so are words. */
  isLong?: boolean;
  label: string;
  /** A spinner stands in for the figure. */
  isLoading?: boolean;
  onPress: () => unknown;
  testID: string;
}

/**
 * The line height of 22 matches the spinner's height in the styles, so the label does not jump
 * when the figure arrives.
 */
const Figure = createText({ fontFamily: FONT_RUBIK_MED, fontSize: 18, lineHeight: 22, isUnscaled: true });
const Label = createText({ fontFamily: theme.fonts.regular, fontSize: 13, isUnscaled: true, color: theme.textMuted });

/** One figure of the dashboard, whose press explains it. `children` lie over its picture. */
export function DashBoardElement({ image, figure, label, isLong, isLoading, children, ...touch }: Props) {
  // The rest props in touch carry onPress and testID to the touchable.
  return (
    <PlatformTouchable {...touch} style={styles.cell}>
      <View style={styles.picture}>
        {image}
        {children}
      </View>
      <View style={styles.words}>
        {isLoading ? (
          <ActivityIndicator aria-hidden color={theme.accentText} style={styles.spinner} />
        ) : (
          <Figure numberOfLines={1} adjustsFontSizeToFit color={theme.text} style={isLong && styles.long}>
            {figure}
          </Figure>
        )}
        <Label numberOfLines={1} adjustsFontSizeToFit>
          {label}
        </Label>
      </View>
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, height: 62, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12 },
  picture: {
    width: 42,
    height: 42,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.tint,
  },
  words: { flex: 1 },
  long: { fontSize: 15 },
  spinner: { height: 22, alignSelf: 'flex-start' },
});

/*
 * Draws a fixed-size tappable tile. The icon and caption are rendered here, while the press
 * handler and test id pass straight to PlatformTouchable through the rest props.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon, type IconName } from '@/ui/Icon';
import { Body } from '@/ui/text/typography';

interface Props {
  icon: IconName;
  caption: string;
  onPress: () => unknown;
  testID: string;
}

/** A glyph on a filled square, with its caption under it. */
export function SquareButton({ icon, caption, ...touchProps }: Props) {
  return (
    <PlatformTouchable {...touchProps} style={styles.button}>
      <View style={styles.square}>
        <Icon name={icon} size={24} color={theme.onAccent} />
      </View>
      <Body isCentered style={styles.caption}>
        {caption}
      </Body>
    </PlatformTouchable>
  );
}

/**
 * The button is 84 wide around a 44-wide square, so the caption has 20 more on either side of the
 * square before it must wrap.
 */
const styles = StyleSheet.create({
  button: { width: 84, alignItems: 'center', gap: 4 },
  square: {
    width: 44,
    height: 44,
    borderRadius: theme.radius.button,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.accent,
  },
  caption: { fontSize: 12 },
});

/*
 * Draws an icon centred in a round disc, in the theme's accent and tint, or in its danger colour
 * over a faint wash of the same.
 */
import { StyleSheet, View } from 'react-native';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Icon, type IconName } from '@/ui/Icon';

/** The picture at the start of a row. */
export function IconDisc({ name, isDestructive }: { name: IconName; isDestructive?: boolean }) {
  return (
    <View style={[styles.disc, isDestructive && styles.destructive]}>
      <Icon name={name} size={20} color={isDestructive ? theme.danger : theme.accentText} />
    </View>
  );
}

/**
 * The radius is half the side, which makes the square a circle; a new size must change all three
 * numbers.
 */
const styles = StyleSheet.create({
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.tint,
  },
  destructive: { backgroundColor: withOpacity(theme.danger, 0.1) },
});

import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from '@/editions/theme';

/** A raised, padded surface in the edition's shape. With `onPress` the whole card is a button. */
export function Card({ onPress, style, ...props }: ViewProps & { onPress?: () => void }) {
  return onPress ? (
    <Pressable
      role="button"
      {...props}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
    />
  ) : (
    <View {...props} style={[styles.card, style]} />
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: theme.radius.card, backgroundColor: theme.surface, boxShadow: theme.shadow.card },
  pressed: { opacity: 0.85 },
});

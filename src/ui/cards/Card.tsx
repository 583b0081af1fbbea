import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '../buttons/PlatformTouchable';

/** A raised, padded surface in the edition's shape. With `onPress` the whole card is a button. */
export function Card({ onPress, style, ...props }: ViewProps & { onPress?: () => void }) {
  return onPress ? (
    <PlatformTouchable {...props} onPress={onPress} style={[styles.card, style]} />
  ) : (
    <View {...props} style={[styles.card, style]} />
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: theme.radius.card, backgroundColor: theme.surface, boxShadow: theme.shadow.card },
});

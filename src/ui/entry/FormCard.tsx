import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';

/** A white card for fields, buttons and errors, which keeps them readable on any ground. */
export function FormCard({ children }: PropsWithChildren) {
  return <View style={styles.card}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    gap: 14,
    padding: 20,
    borderRadius: theme.radius.card + 4,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { GroundContext, WHITE_GROUND } from './ground';
import { entryLook } from './look';

/** The column of fields, buttons and errors: on a white card, or open on the screen's own ground. */
export function FormCard({ isOpen = entryLook.isOpen, children }: PropsWithChildren<{ isOpen?: boolean }>) {
  if (isOpen) return <View style={styles.open}>{children}</View>;
  return (
    <GroundContext value={WHITE_GROUND}>
      <View style={styles.card}>{children}</View>
    </GroundContext>
  );
}

const styles = StyleSheet.create({
  open: { gap: 14, paddingHorizontal: 20 },
  card: {
    gap: 14,
    padding: 20,
    borderRadius: theme.radius.card + 4,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { PADDING } from '../page/layout';

/** The raised foot of a screen, which holds the button that buys. */
export function PurchaseBar({ children }: PropsWithChildren) {
  return <View style={styles.bar}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: PADDING,
    paddingVertical: 12,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { ClearOfToasts } from '@/ui/toast/ClearOfToasts';
import { PADDING } from '../page/layout';

/** The raised foot of a screen, which holds the button that buys. */
export function PurchaseBar({ children }: PropsWithChildren) {
  return <ClearOfToasts style={styles.bar}>{children}</ClearOfToasts>;
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: PADDING,
    paddingVertical: 12,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
});

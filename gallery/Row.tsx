/*
 * Lines children up horizontally, 10 apart, and wraps them onto further lines when the width runs
 * out.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Small examples side by side. */
export function Row({ children }: PropsWithChildren) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
});

/*
 * Gives gallery demos a common layout: a Page scrolls and keeps its sections 16 apart, and a
 * Section stacks a caption over its examples.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

/** A scrolling gallery page. */
export function Page({ children }: PropsWithChildren) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.sections}>
      {children}
    </ScrollView>
  );
}

type SectionProps = PropsWithChildren<{ title: string; isFullWidth?: boolean }>;

/** A captioned group of examples. */
export function Section({ title, isFullWidth, children }: SectionProps) {
  // The title doubles as the testID, so rewording a caption also changes how tests find the group.
  // The caption keeps its side inset even when isFullWidth lets the children reach the edges.
  return (
    <View testID={title} style={styles.section}>
      <Text style={[styles.caption, styles.inset]}>{title}</Text>
      <View style={[styles.section, !isFullWidth && styles.inset]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  sections: { paddingVertical: 12, gap: 16 },
  section: { gap: 6 },
  inset: { paddingHorizontal: 16 },
  caption: { fontSize: 12, color: '#5F6672' },
});

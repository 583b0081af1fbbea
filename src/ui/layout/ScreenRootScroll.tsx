import { ScrollView, StyleSheet, View, type ColorValue, type ScrollViewProps } from 'react-native';
import { DREXMOR_GLOBAL_SEGMENT_ID } from '@/core/segmentIds';

interface Props extends ScrollViewProps {
  color?: ColorValue;
  marginBottom?: number;
  /** The Drexmor segment's screens scroll by themselves, so for it this root does not. */
  segmentId?: number | null;
}

/** The scrolling body of a screen. */
export function ScreenRootScroll({
  color = 'white',
  marginBottom,
  segmentId,
  style,
  contentContainerStyle,
  ...scrollProps
}: Props) {
  if (segmentId === DREXMOR_GLOBAL_SEGMENT_ID) {
    return (
      <View testID={scrollProps.testID} style={styles.root}>
        {scrollProps.children}
      </View>
    );
  }
  return (
    <ScrollView
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      {...scrollProps}
      style={[styles.root, { backgroundColor: color, marginBottom }, style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  content: { paddingBottom: 61 },
});

import { StyleSheet, View, type ViewProps } from 'react-native';

/** A white body that fills the screen. */
export function ScreenRoot({ style, ...viewProps }: ViewProps) {
  return <View {...viewProps} style={[styles.root, style]} />;
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: 'white' },
});

import { StyleSheet, View, type ViewProps } from 'react-native';

/** The row that holds a modal's `OkButton` and `CancelButton`. */
export function ModalButtonRow({ style, ...viewProps }: ViewProps) {
  return <View {...viewProps} style={[styles.row, style]} />;
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center', gap: 10, marginTop: 20 },
});

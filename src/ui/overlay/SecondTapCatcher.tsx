import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { guardedHeight, isSecondTapExpected, REACH } from '@/navigation/secondTap';

/** Takes the second of two quick taps, which was meant for what the first has closed or covered. */
export const SecondTapCatcher = observer(function SecondTapCatcher() {
  const height = guardedHeight.get();
  if (isSecondTapExpected.get()) return <View style={[styles.catcher, styles.everywhere]} />;
  return height === undefined ? null : <View style={[styles.catcher, { top: height - REACH, height: 2 * REACH }]} />;
});

// In a browser, a double click selects the texts of whatever may be selected.
const styles = StyleSheet.create({
  catcher: { position: 'absolute', start: 0, end: 0, userSelect: 'none' },
  everywhere: { top: 0, bottom: 0 },
});

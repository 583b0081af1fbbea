import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { isSecondTapExpected } from '@/navigation/secondTap';

/** Takes the second of two quick taps, which was meant for what the first has closed or covered. */
export const SecondTapCatcher = observer(function SecondTapCatcher() {
  return isSecondTapExpected.get() ? <View style={styles.catcher} /> : null;
});

// In a browser, a double click selects the texts of whatever may be selected.
const styles = StyleSheet.create({ catcher: { position: 'absolute', inset: 0, userSelect: 'none' } });

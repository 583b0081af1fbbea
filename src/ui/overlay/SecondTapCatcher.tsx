import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { guardedPlace, isSecondTapExpected, REACH } from '@/navigation/secondTap';
import { layoutDirection } from '@/platform/layoutDirection';

/**
 * Takes the second of two quick taps, which was meant for what the first has closed or covered. A phone draws no view that
 * shows nothing, unless it may not be collapsed.
 */
export const SecondTapCatcher = observer(function SecondTapCatcher() {
  const { width } = useWindowDimensions();
  const place = guardedPlace.get();
  if (isSecondTapExpected.get()) return <View collapsable={false} style={[styles.catcher, styles.everywhere]} />;
  if (!place) return null;
  const start = layoutDirection.isRtl ? width - place.x : place.x;
  return (
    <View
      collapsable={false}
      style={[styles.catcher, styles.aroundFinger, { top: place.y - REACH, start: start - REACH }]}
    />
  );
});

// In a browser, a double click selects the texts of whatever may be selected.
const styles = StyleSheet.create({
  catcher: { position: 'absolute', userSelect: 'none' },
  everywhere: { inset: 0 },
  aroundFinger: { width: 2 * REACH, height: 2 * REACH },
});

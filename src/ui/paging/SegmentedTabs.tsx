import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { TextBase } from '../text/texts';

interface Props<Value> {
  tabs: readonly { value: Value; label: string; testID?: string }[];
  selected: Value;
  /** Also called for the tab that is already selected. */
  onSelect: (value: Value) => void;
  /** A thumb that slides in a rounded track, or a line that slides under the labels. */
  look?: keyof typeof looks;
  /** Of the thumb or the line. */
  indicatorColor?: string;
  labelStyle?: StyleProp<TextStyle>;
  selectedLabelStyle?: StyleProp<TextStyle>;
  /** The track: its colour, width and margins. */
  style?: StyleProp<ViewStyle>;
}

/** A row of equal tabs of which one is selected: day, week and month, or the views of a screen. */
export function SegmentedTabs<Value extends string | number>({
  tabs,
  selected,
  onSelect,
  look = 'pill',
  indicatorColor,
  labelStyle,
  selectedLabelStyle,
  style,
}: Props<Value>) {
  const selectedIndex = tabs.findIndex((tab) => tab.value === selected);
  const tabsAfter = tabs.length - 1 - selectedIndex;
  // Two growing spacers place the indicator, so it mirrors with the row and needs no measuring.
  const before = useAnimatedStyle(() => ({ flexGrow: withTiming(selectedIndex, SLIDE) }));
  const after = useAnimatedStyle(() => ({ flexGrow: withTiming(tabsAfter, SLIDE) }));

  return (
    <View style={[styles.track, looks[look].track, style]}>
      <View role="tablist" style={styles.row}>
        {selectedIndex >= 0 && (
          <View style={[StyleSheet.absoluteFill, styles.row]}>
            <Animated.View style={before} />
            <View style={[looks[look].indicator, !!indicatorColor && { backgroundColor: indicatorColor }]} />
            <Animated.View style={after} />
          </View>
        )}
        {tabs.map(({ value, label, testID }) => (
          <PlatformTouchable
            key={value}
            role="tab"
            aria-selected={value === selected}
            onPress={() => onSelect(value)}
            hitSlop={{ top: 4, bottom: 4 }}
            testID={testID}
            style={styles.tab}
          >
            <TextBase
              numberOfLines={1}
              style={[styles.label, labelStyle, value === selected && [styles.selectedLabel, selectedLabelStyle]]}
            >
              {label}
            </TextBase>
          </PlatformTouchable>
        ))}
      </View>
    </View>
  );
}

const SLIDE = { duration: 200 };

const looks = {
  pill: StyleSheet.create({
    track: { height: 44, padding: 4, borderRadius: 22, backgroundColor: theme.tint },
    indicator: { flex: 1, borderRadius: 18, backgroundColor: theme.surface, boxShadow: theme.shadow.card },
  }),
  underline: StyleSheet.create({
    track: { height: 48, borderBottomWidth: 1, borderColor: theme.border },
    indicator: { flex: 1, alignSelf: 'flex-end', height: 4, borderRadius: 5, backgroundColor: theme.accent },
  }),
};

const styles = StyleSheet.create({
  track: { alignSelf: 'stretch' },
  row: { flex: 1, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { paddingHorizontal: 4, fontSize: 15, fontFamily: theme.fonts.regular, color: theme.text },
  selectedLabel: { fontFamily: theme.fonts.bold },
});

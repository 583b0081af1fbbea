import { useLayoutEffect, useRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type ColorValue,
  type NativeScrollEvent,
  type ScrollViewInstance,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { clamp } from '@/core/math';
import { byEdition } from '@/editions/byEdition';
import { MEROVA_TEXT_DARK_BLUE_2, TEXT_GRAY_DARK } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { isIos } from '@/platform/device';
import { screenReader } from '@/platform/screenReader';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { createText } from '../text/createText';

interface Props {
  data: readonly string[];
  /** An index into `data`. */
  selectedItem: number;
  onItemSelected: (index: number) => void;
  /** The first item follows the last. */
  isCyclic?: boolean;
  selectedItemTextColor?: ColorValue;
  accessibilityLabel?: string;
  /** The wheel is 100 wide unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const ROW_HEIGHT = 38;
const ROWS_ABOVE = 2;
const CYCLIC_LAPS = 3;
/** A longer label, such as an address, takes two smaller lines. */
const LONGEST_LINE = 20;
const SELECTED_COLOR = byEdition({ default: theme.text, MEROVA: MEROVA_TEXT_DARK_BLUE_2 });
const RowText = createText({
  fontFamily: theme.fonts.regular,
  fontSize: 18,
  isUnscaled: true,
  color: TEXT_GRAY_DARK,
  textAlign: 'center',
});

/** A wheel of texts, turned by dragging, the mouse wheel, the arrow keys or a tap on a row. */
export function WheelPicker({
  data,
  selectedItem,
  onItemSelected,
  isCyclic,
  selectedItemTextColor = SELECTED_COLOR,
  accessibilityLabel,
  style,
  testID,
}: Props) {
  const scroller = useRef<ScrollViewInstance>(null);
  const centredItem = useRef(selectedItem);
  // A cyclic wheel holds its items several times over, and keeps returning to the middle lap.
  const rowCount = data.length * (isCyclic ? CYCLIC_LAPS : 1);
  const homeRow = isCyclic ? data.length : 0;

  const turnTo = (item: number) => {
    centredItem.current = item;
    scroller.current?.scrollTo({ y: (homeRow + item) * ROW_HEIGHT, animated: false });
  };

  useLayoutEffect(() => {
    if (centredItem.current !== selectedItem) turnTo(selectedItem);
  });

  const followScroll = ({ contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    // The browser sends a last event, at offset 0, for a wheel that was just hidden or removed.
    if (layoutMeasurement.height === 0) return;
    const row = clamp(Math.round(contentOffset.y / ROW_HEIGHT), 0, rowCount - 1);
    const item = row % data.length;
    if (rowCount === 0 || item === centredItem.current) return;
    centredItem.current = item;
    if (isCyclic && (row <= ROWS_ABOVE || row >= rowCount - 1 - ROWS_ABOVE)) turnTo(item);
    onItemSelected(item);
  };

  // The wheel may have moved on without its event having come: it would then take this row for the centred one.
  const choose = (item: number) => {
    turnTo(item);
    onItemSelected(item);
  };

  // A phone's reader would turn the wheel by merely passing over its rows, and TalkBack finds only those in view.
  const spokenAsOne: ViewProps = {
    accessible: true,
    // iOS does not know it by `role`.
    accessibilityRole: 'adjustable',
    accessibilityLabel,
    accessibilityValue: { text: data[selectedItem] },
    // VoiceOver has these without being told, and would offer them a second time, by their names here.
    accessibilityActions: isIos() ? undefined : [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction({ nativeEvent: { actionName } }) {
      const next = centredItem.current + (actionName === 'increment' ? 1 : -1);
      const item = isCyclic ? (next + data.length) % data.length : next;
      if (data[item] !== undefined) choose(item);
    },
  };

  return (
    <View testID={testID} style={[styles.wheel, style]} {...(!screenReader.followsKeyboard && spokenAsOne)}>
      <View style={styles.band} />
      <ScrollView
        ref={scroller}
        importantForAccessibility={screenReader.followsKeyboard ? undefined : 'no-hide-descendants'}
        role="radiogroup"
        aria-label={accessibilityLabel}
        tabIndex={0}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        // Phones snap to the offsets: Android cuts an interval to whole pixels, and each row would be further off. The
        // browser snaps to each child of a paging view.
        snapToOffsets={Array.from({ length: rowCount }, (_, row) => row * ROW_HEIGHT)}
        pagingEnabled
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => followScroll(nativeEvent)}
        onContentSizeChange={() => turnTo(selectedItem)}
      >
        {Array.from({ length: rowCount + 2 * ROWS_ABOVE }, (_, position) => {
          const row = position - ROWS_ABOVE;
          if (row < 0 || row >= rowCount) return <View key={position} style={styles.row} />;
          const item = row % data.length;
          const isSelected = item === selectedItem;
          const isLong = Number(data[item]?.length) > LONGEST_LINE;
          return (
            <PlatformTouchable
              key={position}
              role="radio"
              aria-checked={isSelected}
              aria-hidden={row !== homeRow + item}
              tabIndex={-1}
              onPress={() => choose(item)}
              style={styles.row}
            >
              <RowText
                numberOfLines={isLong ? 2 : 1}
                style={[isSelected && [styles.selected, { color: selectedItemTextColor }], isLong && styles.long]}
              >
                {data[item]}
              </RowText>
            </PlatformTouchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { width: 100, height: (2 * ROWS_ABOVE + 1) * ROW_HEIGHT },
  band: {
    position: 'absolute',
    top: ROWS_ABOVE * ROW_HEIGHT,
    width: '100%',
    height: ROW_HEIGHT,
    borderRadius: 10,
    backgroundColor: theme.tint,
  },
  row: { height: ROW_HEIGHT, justifyContent: 'center' },
  selected: { fontFamily: theme.fonts.bold, fontSize: 22 },
  long: { fontSize: 15, lineHeight: 18 },
});

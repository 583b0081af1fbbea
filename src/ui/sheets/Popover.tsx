/*
 * Draws a bubble with an arrow beside an anchor view, over a dimmed screen. While visible, it
 * measures the anchor in the window, and `placePopover` turns that box and the safe area frame
 * into the bubble's position, its side and the arrow's centre. Nothing is drawn until the
 * measurement has arrived. Closing is left to the owner, through `onClose` and `isVisible`.
 */
import { useLayoutEffect, useState, type PropsWithChildren, type RefObject } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewInstance, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { theme } from '@/editions/theme';
import { layoutDirection } from '@/platform/layoutDirection';
import { entrances } from '../overlay/entrances';
import { Backdrop, Overlay } from '../overlay/Overlay';
import { useIsScreenInView } from '../overlay/screenInView';
import { placePopover, type Box, type PopoverLayout } from './placePopover';

interface Props extends PropsWithChildren, Partial<PopoverLayout> {
  isVisible: boolean;
  /** The view that it points at. */
  anchor: RefObject<ViewInstance | null>;
  /** Called by a tap outside and by the back key. */
  onClose: () => unknown;
  arrowSize?: { width: number; height: number };
  /** The bubble's style. */
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

const ARROW_SIZE = { width: 20, height: 10 };

/** A bubble that points at a view, from above or below. */
export function Popover(props: Props) {
  return props.isVisible ? <OpenPopover {...props} /> : null;
}

function OpenPopover({
  anchor,
  onClose,
  width = 280,
  arrowSize = ARROW_SIZE,
  style,
  accessibilityLabel,
  testID,
  children,
  ...layout
}: Props) {
  const frame = useSafeAreaFrame();
  const anchorBox = useAnchorBox(anchor, frame.width);
  // Also the case while the anchor's ref is empty: without a box there is nothing to point at.
  if (!anchorBox) return null;

  // `width` was taken out of `layout` to get its default, so it has to be put back here.
  const { box, isBelow, arrowCenter } = placePopover(anchorBox, frame, { ...layout, width });
  // The arrow comes first in the tree, above the bubble; `styles.above` reverses the column to put
  // it underneath. Its margin runs to its edge, not its centre: with a centre of 140 and a width
  // of 20 it is 130.
  return (
    <Overlay onDismiss={onClose} dimColor="rgba(12, 18, 28, 0.25)">
      <Backdrop onPress={onClose} />
      <Animated.View
        role="dialog"
        aria-modal
        aria-label={accessibilityLabel}
        testID={testID}
        style={[styles.popover, box, !isBelow && styles.above, entrances.grow]}
      >
        <View style={[arrowSize, { marginStart: arrowCenter - arrowSize.width / 2 }]}>
          <Svg {...arrowSize} viewBox="0 0 2 1" preserveAspectRatio="none">
            <Path d={isBelow ? 'M0 1L1 0L2 1Z' : 'M0 0L1 1L2 0Z'} fill={theme.surface} />
          </Svg>
        </View>
        <View style={[styles.bubble, style]}>
          <ScrollView bounces={false}>{children}</ScrollView>
        </View>
      </Animated.View>
    </Overlay>
  );
}

function useAnchorBox(anchor: Props['anchor'], frameWidth: number) {
  const [box, setBox] = useState<Box>();
  // The screen may have loaded anew when it comes back, and is not laid out before.
  const isInView = useIsScreenInView();
  useLayoutEffect(() => {
    if (!isInView) return;
    // `x` counts from the left, but `start` from the right in a right-to-left layout. In a frame
    // 400 wide, an anchor at 300 with a width of 60 has a `start` of 400 - 300 - 60 = 40.
    anchor.current?.measureInWindow((x, top, width, height) =>
      setBox({ start: layoutDirection.isRtl ? frameWidth - x - width : x, top, width, height }),
    );
  }, [anchor, frameWidth, isInView]);
  return box;
}

const styles = StyleSheet.create({
  popover: { position: 'absolute' },
  above: { flexDirection: 'column-reverse' },
  bubble: { flexShrink: 1, padding: 16, borderRadius: theme.radius.card, backgroundColor: theme.surface },
});

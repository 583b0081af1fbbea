import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useReducedMotion, type SharedValue } from 'react-native-reanimated';
import { useLatest } from '@/navigation/focus';
import { layoutDirection } from '@/platform/layoutDirection';
import { screenReader } from '@/platform/screenReader';
import { Boundary } from '../states/Boundary';
import { PageDots } from './PageDots';
import { clampIndex } from './swipeMath';
import { useSwipePosition } from './useSwipePosition';

interface Props<Item> {
  /** In reading order, on every platform: never reverse them. */
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** The slide on show, from 0. */
  index: number;
  onIndexChange: (index: number) => void;
  /** For a browser. On phones a name would make a stop of its own around the slides, which speak for themselves. */
  accessibilityLabel: string;
  /** Makes a carousel: the current slide is centred and its neighbours peek in. By default a slide fills the width. */
  itemWidth?: number;
  gap?: number;
  inactiveOpacity?: number;
  hasDots?: boolean;
  dotSize?: number;
  /** Moves on by itself after this many milliseconds in view, and starts over after the last slide. Not while it is read out or focused. */
  autoAdvanceAfter?: number;
  /** Added to that wait once the user has chosen a slide. */
  pauseAfterSwipe?: number;
  isSwipeEnabled?: boolean;
  /** As high as the tallest slide, unless given a height or `flex`. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Slides that settle one at a time, moved by a swipe, the dots or the arrow keys. */
export function SwipePager<Item>({
  items,
  renderItem,
  index: wantedIndex,
  onIndexChange,
  accessibilityLabel,
  itemWidth,
  gap = 0,
  inactiveOpacity = 1,
  hasDots = true,
  dotSize,
  autoAdvanceAfter,
  pauseAfterSwipe = 0,
  isSwipeEnabled = true,
  style,
  testID,
}: Props<Item>) {
  const count = items.length;
  const index = clampIndex(wantedIndex, count);
  // The window's width stands in until the first measurement, so that the slides take their room from the first frame.
  const [width, setWidth] = useState(useWindowDimensions().width);
  const [wasMovedByHand, setWasMovedByHand] = useState(false);
  /** By a keyboard. A slide that went away would take the focus with it. */
  const [isFocused, setIsFocused] = useState(false);
  const slideWidth = itemWidth ?? width;
  const travel = (slideWidth + gap) * (layoutDirection.isRtl ? 1 : -1);

  const goTo = (target: number) => {
    setWasMovedByHand(true);
    if (target !== index && target === clampIndex(target, count)) onIndexChange(target);
  };
  const { position, gesture, isDragging } = useSwipePosition({
    index,
    count,
    travel,
    isEnabled: isSwipeEnabled,
    onSwipe: goTo,
  });
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * travel }] }));

  function advance() {
    setWasMovedByHand(false);
    onIndexChange((index + 1) % count);
  }
  const isReadOut = screenReader.useIsOn();
  const isStill = useReducedMotion() || isReadOut || isFocused || isDragging || count < 2;

  const onKeyDown: ViewProps['onKeyDown'] = ({ nativeEvent: { key }, target, currentTarget }) => {
    const step = ARROW_STEPS[key];
    // Arrow keys pressed inside a slide belong to its own controls.
    if (step && isSwipeEnabled && target === currentTarget) goTo(index + (layoutDirection.isRtl ? -step : step));
  };

  return (
    <View testID={testID} style={[styles.pager, style]}>
      {autoAdvanceAfter !== undefined && !isStill && (
        <Advance key={index} after={autoAdvanceAfter + (wasMovedByHand ? pauseAfterSwipe : 0)} onAdvance={advance} />
      )}
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View
          role="group"
          {...(screenReader.followsKeyboard && { tabIndex: 0, 'aria-label': accessibilityLabel })}
          onKeyDown={onKeyDown}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          // In a browser a covered screen measures 0, and must look the same when the user is back.
          onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
          style={styles.window}
        >
          <Animated.View
            style={[
              styles.track,
              { gap, width: count * (slideWidth + gap) - gap, marginStart: (width - slideWidth) / 2 },
              shift,
            ]}
          >
            {items.map((item, slide) => (
              <Slide key={slide} {...{ slide, position, inactiveOpacity }} isCurrent={slide === index}>
                <Boundary tag="drawSlide" subject={item}>
                  <Drawn draw={() => renderItem(item, slide)} />
                </Boundary>
              </Slide>
            ))}
          </Animated.View>
        </View>
      </GestureDetector>
      {hasDots && <PageDots count={count} index={index} onSelect={isSwipeEnabled ? goTo : undefined} size={dotSize} />}
    </View>
  );
}

/** A component of its own, so that the slides are not drawn again when another screen covers them. */
function Advance({ after, onAdvance }: { after: number; onAdvance: () => void }) {
  const latest = useLatest(onAdvance);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => latest.current(), after);
      return () => clearTimeout(timer);
    }, [after, latest]),
  );
  return null;
}

const ARROW_STEPS: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };

// `inert` keeps the browser's focus out, which would otherwise scroll the clipped window.
const OUT_OF_REACH = { 'aria-hidden': true, inert: true };

/** Calls `renderItem` inside the slide's boundary. */
const Drawn = observer(function Drawn({ draw }: { draw: () => ReactNode }) {
  return draw();
});

interface SlideProps extends PropsWithChildren {
  slide: number;
  position: SharedValue<number>;
  inactiveOpacity: number;
  isCurrent: boolean;
}

function Slide({ slide, position, inactiveOpacity, isCurrent, children }: SlideProps) {
  const fade = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(1, Math.abs(position.get() - slide)) * (1 - inactiveOpacity),
  }));
  return (
    <Animated.View {...(!isCurrent && OUT_OF_REACH)} style={[styles.slide, !isCurrent && styles.untouchable, fade]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pager: { alignSelf: 'stretch' },
  window: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  track: { flexGrow: 1, flexShrink: 1, flexDirection: 'row' },
  slide: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
});

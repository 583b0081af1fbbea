import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ImageWithCache } from '@/ui/images/ImageWithCache';

const MIN_ZOOM = 0.75;
const MAX_ZOOM = 3.5;
const ZOOM_STEP = 0.5;

interface Props {
  uri: string;
  accessibilityLabel: string;
  /** While it is zoomed in, a drag moves the picture, so a pager around it must keep still. */
  onZoomedChange?: (isZoomed: boolean) => void;
}

/** Keeps a shift within what a zoomed side has beyond its frame. */
function keepInside(shift: number, side: number, zoom: number) {
  'worklet';
  const slack = Math.max(0, (side * (zoom - 1)) / 2);
  return clamp(shift, -slack, slack);
}

/** A whole picture that fills its parent, and zooms by a pinch or a double tap. */
export function ZoomableImage({ uri, accessibilityLabel, onZoomedChange }: Props) {
  const [{ width, height }, setFrame] = useState({ width: 0, height: 0 });
  const [isZoomed, setIsZoomed] = useState(false);
  const zoom = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const settle = (newZoom: number) => {
    setIsZoomed(newZoom > 1);
    onZoomedChange?.(newZoom > 1);
    if (newZoom > 1) return;
    // The next zoom begins in the middle.
    x.set(withTiming(0));
    y.set(withTiming(0));
  };

  const pinch = usePinchGesture({
    onUpdate: ({ scaleChange }) => {
      'worklet';
      zoom.set(clamp(zoom.get() * scaleChange, MIN_ZOOM, MAX_ZOOM));
    },
    onDeactivate: () => {
      'worklet';
      scheduleOnRN(settle, zoom.get());
    },
  });
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    maxDistance: 12,
    onActivate: () => {
      'worklet';
      const next = zoom.get() >= MAX_ZOOM ? 1 : Math.min(zoom.get() + ZOOM_STEP, MAX_ZOOM);
      zoom.set(withTiming(next));
      scheduleOnRN(settle, next);
    },
  });
  const pan = usePanGesture({
    enabled: isZoomed,
    onUpdate: ({ changeX, changeY }) => {
      'worklet';
      x.set(keepInside(x.get() + changeX, width, zoom.get()));
      y.set(keepInside(y.get() + changeY, height, zoom.get()));
    },
  });

  const transform = useAnimatedStyle(() => ({
    transform: [
      { translateX: keepInside(x.get(), width, zoom.get()) },
      { translateY: keepInside(y.get(), height, zoom.get()) },
      { scale: zoom.get() },
    ],
  }));

  return (
    <GestureDetector gesture={useSimultaneousGestures(pinch, doubleTap, pan)}>
      <View collapsable={false} onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)} style={styles.frame}>
        <Animated.View testID="zoomableImage" style={[styles.picture, transform]}>
          <ImageWithCache
            uri={uri}
            accessibilityLabel={accessibilityLabel}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
          />
          {isZoomed && (
            <View style={styles.sharp}>
              <ImageWithCache uri={uri} resizeMode="contain" style={StyleSheet.absoluteFill} />
            </View>
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  picture: { flex: 1, pointerEvents: 'none' },
  // Phones keep no more of a picture than its box can show. So a zoomed one lies under another, drawn for the largest zoom.
  sharp: { position: 'absolute', inset: `${(-100 * (MAX_ZOOM - 1)) / 2}%`, transform: [{ scale: 1 / MAX_ZOOM }] },
});

import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { currentToast, type Toast } from '@/core/toast/showToast';
import { byEdition } from '@/editions/byEdition';
import { HALVREN_COLOR, TEXT_WHITE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { Boundary } from '../states/Boundary';
import { TextMed } from '../text/texts';
import { useAnnouncement } from '../text/useAnnouncement';
import { feet } from './ClearOfToasts';
import { cards } from './useLowToasts';

const FADE = { duration: 200 };
const ABOVE_TAB_BAR = 80;
const GAP = 12;
/** A toast of three lines, with its gaps. */
const TALLEST = 100;
/** With less room below a card, a toast of three lines would reach the card's buttons. */
const ROOM_BELOW_CARD = 62;
const kindColors = { success: 'green', error: 'grey' };

/** Draws the toast of `showToast`. It stands last in the app, so that it covers modals too. */
export const ToastHost = observer(function ToastHost() {
  const toast = currentToast.get();
  const [height, setHeight] = useState(0);
  return (
    <KeyboardAvoidingView
      behavior="padding"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.host}
    >
      {toast && (
        <Boundary key={toast.id} tag="drawToast">
          <Bubble {...toast} windowHeight={height} />
        </Boundary>
      )}
    </KeyboardAvoidingView>
  );
});

/** The usual place, unless a foot is in the way: then under it if there is room, or else above it. */
function getMarginBottom(windowHeight: number, edge: number): number {
  const usual = edge + ABOVE_TAB_BAR;
  const inTheWay = [...feet].filter(({ bottom }) => windowHeight - bottom < usual + TALLEST);
  if (inTheWay.length === 0) return usual;
  if (inTheWay.every(({ bottom }) => windowHeight - bottom > edge + TALLEST)) return edge + GAP;
  return Math.max(usual, ...inTheWay.map(({ top }) => windowHeight - top + GAP));
}

const Bubble = observer(function Bubble({ text, kind, duration, windowHeight }: Toast & { windowHeight: number }) {
  const color = byEdition({ default: kind ? kindColors[kind] : theme.text, HALVREN: HALVREN_COLOR });
  const { top: topEdge, bottom: edge } = useSafeAreaInsets();
  const marginBottom = cards.size > 0 ? edge + GAP : getMarginBottom(windowHeight, edge);
  const isCovered = [...cards].some(({ height }) => (windowHeight - height) / 2 < ROOM_BELOW_CARD);
  const place = isCovered ? { marginTop: topEdge + GAP, marginBottom: 'auto' as const } : { marginBottom };
  const shown = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({
    // Android tells TalkBack of the toast once, as it appears, and calls a view without any opacity invisible.
    opacity: Math.max(0.01, shown.get()),
    transform: [{ translateY: 12 * (1 - shown.get()) }],
  }));

  useAnnouncement(text);
  useEffect(() => {
    shown.set(withTiming(1, FADE));
    const fadeOut = setTimeout(() => shown.set(withTiming(0, FADE)), duration - FADE.duration);
    return () => clearTimeout(fadeOut);
  }, [shown, duration]);

  return (
    <Animated.View
      role="alert"
      aria-live="polite"
      testID="toast"
      style={[styles.bubble, place, { backgroundColor: color, boxShadow: `0 3px 10px -3px ${color}` }, fading]}
    >
      <TextMed isCentered fontSize={15} color={TEXT_WHITE}>
        {text}
      </TextMed>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  host: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'flex-end', pointerEvents: 'none' },
  // The edge sets it off from a button of its own colour.
  bubble: {
    maxWidth: '88%',
    paddingVertical: 11,
    paddingHorizontal: 20,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: TEXT_WHITE,
  },
});

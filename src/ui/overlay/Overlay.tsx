import { use, useEffect, useEffectEvent, useLayoutEffect, useState, type PropsWithChildren } from 'react';
import { Keyboard, KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { logException } from '@/core/logging/log';
import { openPopups } from '@/navigation/openPopups';
import { expectSecondTap, forgetTouch, isChangeRepeated, isImpatientPress } from '@/navigation/secondTap';
import { backKey } from '@/platform/backKey';
import { useOpenKeyboard } from '../layout/useOpenKeyboard';
import { entrances } from './entrances';
import { PopupFailure } from './PopupBoundary';
import { Portal } from './Portal';
import { useIsScreenInView, useWasScreenInView } from './screenInView';

interface Props extends PropsWithChildren {
  /** Called by the back key. Without it the key does nothing while the overlay is on top. */
  onDismiss?: () => unknown;
  dimColor?: string;
}

/**
 * A dimmed layer over the whole app, for as long as it is mounted: the ground of modals, sheets and popovers.
 * It stays with its screen: while another is in view it is hidden, with all that was typed into it, and one that opens
 * meanwhile waits. `ShownAnywhere` exempts what concerns the whole app.
 * One that cannot be drawn is dismissed, and stays away until its owner opens it anew.
 */
export function Overlay(props: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  const clearFlag = use(PopupFailure);
  const isDue = useWasScreenInView();

  function close() {
    setHasFailed(true);
    try {
      props.onDismiss?.();
    } catch (error) {
      // What could not be drawn may not be there to be dismissed either.
      logException(error, 'dismissFailedPopup');
    }
    clearFlag?.();
  }
  return hasFailed || !isDue ? null : <OpenOverlay {...props} onFailed={close} />;
}

function OpenOverlay({
  onDismiss,
  dimColor = 'rgba(12, 18, 28, 0.6)',
  onFailed,
  children,
}: Props & { onFailed: () => void }) {
  const isInView = useIsScreenInView();
  useEffect(() => {
    if (!isInView) return undefined;
    const popup = {};
    openPopups.add(popup);
    return () => void openPopups.delete(popup);
  }, [isInView]);
  // A double tap on a button must neither dismiss nor answer the popup that it opens, nor press what a popup covered. The second
  // tap may come before other effects run.
  useLayoutEffect(() => {
    expectSecondTap();
    return expectSecondTap;
  }, [isInView]);
  // The keyboard of the screen underneath would cover the overlay, and a hidden overlay's the screen.
  useEffect(() => {
    if (Keyboard.isVisible()) Keyboard.dismiss();
  }, [isInView]);
  useOpenKeyboard();

  return (
    <Portal isInView={isInView} onFailed={onFailed}>
      {isInView && <BackKey onPress={onDismiss} />}
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: dimColor }, entrances.fade]} />
      <KeyboardAvoidingView
        // Collapsed on a phone, it would not hear VoiceOver's gesture.
        collapsable={false}
        behavior="padding"
        style={styles.content}
        onAccessibilityEscape={() => onDismiss?.()}
      >
        {children}
      </KeyboardAvoidingView>
    </Portal>
  );
}

/** Drawn in the overlay's layer: when several come back into view, the top one is then the last to ask for the key. */
function BackKey({ onPress }: { onPress?: () => unknown }) {
  const press = useEffectEvent(() => onPress?.());
  useEffect(
    () =>
      backKey.subscribe(() => {
        // Whoever wanted to leave during a purchase would otherwise close its result unread, and might buy again.
        if (!isImpatientPress()) {
          forgetTouch();
          press();
        }
        return true;
      }),
    [],
  );
  return null;
}

/**
 * The area around an overlay's card. Screen readers and keyboards skip it: they have the back key. An impatient tap where the
 * first has just opened it does not close it.
 */
export function Backdrop({ onPress }: { onPress?: () => unknown }) {
  return (
    <Pressable
      testID="backdrop"
      aria-hidden
      tabIndex={-1}
      style={styles.backdrop}
      onPress={() => !isChangeRepeated() && onPress?.()}
    />
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  backdrop: { position: 'absolute', inset: 0, cursor: 'auto', outlineWidth: 0 },
});

import { use, useEffect, useEffectEvent, useState, type PropsWithChildren } from 'react';
import { Keyboard, KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { logException } from '@/core/logging/log';
import { openPopups } from '@/navigation/openPopups';
import { expectSecondTap } from '@/navigation/secondTap';
import { backKey } from '@/platform/backKey';
import { entrances } from './entrances';
import { PopupFailure } from './PopupBoundary';
import { Portal } from './Portal';

interface Props extends PropsWithChildren {
  /** Called by the back key. Without it the key does nothing while the overlay is on top. */
  onDismiss?: () => unknown;
  dimColor?: string;
}

/**
 * A dimmed layer over the whole app, for as long as it is mounted: the ground of modals, sheets and popovers.
 * One that cannot be drawn is dismissed, and stays away until its owner opens it anew.
 */
export function Overlay(props: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  const clearFlag = use(PopupFailure);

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
  return hasFailed ? null : <OpenOverlay {...props} onFailed={close} />;
}

function OpenOverlay({
  onDismiss,
  dimColor = 'rgba(12, 18, 28, 0.6)',
  onFailed,
  children,
}: Props & { onFailed: () => void }) {
  const dismiss = useEffectEvent(() => onDismiss?.());
  useEffect(
    () =>
      backKey.subscribe(() => {
        dismiss();
        return true;
      }),
    [],
  );
  useEffect(() => {
    const popup = {};
    openPopups.add(popup);
    return () => void openPopups.delete(popup);
  }, []);
  // A double tap on a button must neither dismiss nor answer the popup that it opens, nor press what a popup covered.
  useEffect(() => {
    expectSecondTap();
    return expectSecondTap;
  }, []);
  // The keyboard of the screen underneath would cover the overlay.
  useEffect(() => {
    if (Keyboard.isVisible()) Keyboard.dismiss();
  }, []);

  return (
    <Portal onFailed={onFailed}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: dimColor }, entrances.fade]} />
      <KeyboardAvoidingView behavior="padding" style={styles.content} onAccessibilityEscape={() => onDismiss?.()}>
        {children}
      </KeyboardAvoidingView>
    </Portal>
  );
}

/** The area around an overlay's card. Screen readers and keyboards skip it: they have the back key. */
export function Backdrop({ onPress }: { onPress?: () => unknown }) {
  return <Pressable testID="backdrop" aria-hidden tabIndex={-1} style={styles.backdrop} onPress={() => onPress?.()} />;
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  backdrop: { position: 'absolute', inset: 0, cursor: 'auto', outlineWidth: 0 },
});

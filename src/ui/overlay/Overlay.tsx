import { useEffect, useEffectEvent, type PropsWithChildren } from 'react';
import { Keyboard, KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { backKey } from '@/platform/backKey';
import { entrances } from './entrances';
import { Portal } from './Portal';

interface Props extends PropsWithChildren {
  /** Called by the back key. Without it the key does nothing while the overlay is on top. */
  onDismiss?: () => unknown;
  dimColor?: string;
}

/** A dimmed layer over the whole app, for as long as it is mounted: the ground of modals, sheets and popovers. */
export function Overlay({ onDismiss, dimColor = 'rgba(12, 18, 28, 0.6)', children }: Props) {
  const dismiss = useEffectEvent(() => onDismiss?.());
  useEffect(
    () =>
      backKey.subscribe(() => {
        dismiss();
        return true;
      }),
    [],
  );
  // The keyboard of the screen underneath would cover the overlay.
  useEffect(() => {
    if (Keyboard.isVisible()) Keyboard.dismiss();
  }, []);

  return (
    <Portal>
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

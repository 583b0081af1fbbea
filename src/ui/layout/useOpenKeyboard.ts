import { useEffect } from 'react';
import { DeviceEventEmitter, Keyboard } from 'react-native';

/** By then a keyboard that was told to close is gone. */
const CLOSED_WITHIN_MS = 400;

/**
 * For the owner of a `KeyboardAvoidingView`, which only hears of a keyboard that opens after it. Where a new field takes over one
 * that was open, Android has nothing to tell. So it is told again.
 */
export function useOpenKeyboard() {
  useEffect(() => {
    if (!Keyboard.isVisible()) return undefined;
    const timer = setTimeout(() => {
      const endCoordinates = Keyboard.metrics();
      if (endCoordinates) DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates });
    }, CLOSED_WITHIN_MS);
    return () => clearTimeout(timer);
  }, []);
}

import { AccessibilityInfo, type HostInstance } from 'react-native';
import type { ReaderFocus } from './types';

let pressed: HostInstance | null = null;
const left = new WeakMap<object, HostInstance>();

export const readerFocus: ReaderFocus = {
  notePress(control) {
    if (typeof control === 'object') pressed = control;
  },
  leave(owner) {
    if (pressed && !left.has(owner)) left.set(owner, pressed);
    // A popup that opens by itself later on was not opened by this press.
    pressed = null;
  },
  moveInto: (popup) => AccessibilityInfo.sendAccessibilityEvent(popup, 'focus'),
  restore(owner) {
    const place = left.get(owner);
    if (place) AccessibilityInfo.sendAccessibilityEvent(place, 'focus');
    left.delete(owner);
  },
};

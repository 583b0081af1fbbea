import { AccessibilityInfo, type HostInstance } from 'react-native';
import type { ReaderFocus } from './types';

let pressed: HostInstance | null = null;
let left: HostInstance | null = null;

export const readerFocus: ReaderFocus = {
  notePress(control) {
    if (typeof control === 'object') pressed = control;
  },
  leave() {
    // A popup that opens by itself later on was not opened by this press.
    left ??= pressed;
    pressed = null;
  },
  moveInto: (popup) => AccessibilityInfo.sendAccessibilityEvent(popup, 'focus'),
  restore() {
    if (left) AccessibilityInfo.sendAccessibilityEvent(left, 'focus');
    left = null;
  },
};

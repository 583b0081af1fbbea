import { hasDocument } from '../simulator/setup';
import type { ReaderFocus } from './types';

const left = new WeakMap<object, Element>();

/** In the browser the reader follows the keyboard's focus. */
export const readerFocus: ReaderFocus = {
  notePress() {},
  leave(owner) {
    if (hasDocument && document.activeElement && !left.has(owner)) left.set(owner, document.activeElement);
  },
  moveInto(popup) {
    // A field that takes the focus by itself keeps it.
    if (!hasDocument || !(popup instanceof HTMLElement) || popup.contains(document.activeElement)) return;
    const dialog = popup.querySelector<HTMLElement>('[role="dialog"]') ?? popup;
    dialog.tabIndex = -1;
    dialog.style.outline = 'none';
    dialog.focus({ preventScroll: true });
  },
  restore(owner) {
    const place = left.get(owner);
    if (hasDocument && place instanceof HTMLElement && place.isConnected) place.focus({ preventScroll: true });
    left.delete(owner);
  },
};

import { hasDocument } from '../simulator/setup';
import type { ReaderFocus } from './types';

let left: Element | null = null;

/** In the browser the reader follows the keyboard's focus. */
export const readerFocus: ReaderFocus = {
  notePress() {},
  leave() {
    if (hasDocument) left ??= document.activeElement;
  },
  moveInto(popup) {
    // A field that takes the focus by itself keeps it.
    if (!hasDocument || !(popup instanceof HTMLElement) || popup.contains(document.activeElement)) return;
    const dialog = popup.querySelector<HTMLElement>('[role="dialog"]') ?? popup;
    dialog.tabIndex = -1;
    dialog.style.outline = 'none';
    dialog.focus({ preventScroll: true });
  },
  restore() {
    if (hasDocument && left instanceof HTMLElement && left.isConnected) left.focus({ preventScroll: true });
    left = null;
  },
};

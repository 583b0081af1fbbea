import { observable, runInAction } from 'mobx';
import { whenActive } from '../state/whenActive';

export type ToastKind = 'success' | 'error';

export interface Toast {
  id: number;
  text: string;
  kind: ToastKind | undefined;
  duration: number;
}

const SHORT_MS = 2500;
const LONG_MS = 4500;

/** The toast on screen, which `ToastHost` draws. */
export const currentToast = observable.box<Toast | null>(null, { deep: false });

let lastToast: Toast | undefined;
let hideTimer: ReturnType<typeof setTimeout> | undefined;

/** Shows a short message at the bottom of the screen, in place of any that is showing. In the background it waits for the user. */
export function showToast(text: string, kind?: ToastKind, isLong = false) {
  const toast = { id: (lastToast?.id ?? 0) + 1, text, kind, duration: isLong ? LONG_MS : SHORT_MS };
  lastToast = toast;
  whenActive(() => {
    if (toast !== lastToast) return;
    runInAction(() => currentToast.set(toast));
    clearTimeout(hideTimer);
    hideTimer = setTimeout(hideToast, toast.duration);
  });
}

const hideToast = () => runInAction(() => currentToast.set(null));

/** For a new attempt: the words of the last failure are no longer true. */
export function hideErrorToast() {
  if (currentToast.get()?.kind === 'error') hideToast();
}

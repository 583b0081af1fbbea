import { observable, runInAction } from 'mobx';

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

let lastId = 0;
let hideTimer: ReturnType<typeof setTimeout> | undefined;

/** Shows a short message at the bottom of the screen, in place of any that is showing. */
export function showToast(text: string, kind?: ToastKind, isLong = false) {
  const duration = isLong ? LONG_MS : SHORT_MS;
  runInAction(() => currentToast.set({ id: ++lastId, text, kind, duration }));
  clearTimeout(hideTimer);
  hideTimer = setTimeout(hideToast, duration);
}

const hideToast = () => runInAction(() => currentToast.set(null));

/** For a new attempt: the words of the last failure are no longer true. */
export function hideErrorToast() {
  if (currentToast.get()?.kind === 'error') hideToast();
}

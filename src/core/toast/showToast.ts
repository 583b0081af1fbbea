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

let lastId = 0;
/** What came in the background: the user has seen none of it yet. */
let waiting: Toast[] = [];
let hideTimer: ReturnType<typeof setTimeout> | undefined;

/** All in one, as the next would take the place of the last. */
function join(toasts: Toast[], latest: Toast): Toast {
  if (toasts.length === 1) return latest;
  const texts = new Set(toasts.map(({ text }) => text));
  const kind = toasts.some((toast) => toast.kind === 'error') ? 'error' : latest.kind;
  return { id: latest.id, text: [...texts].join('\n'), kind, duration: LONG_MS };
}

/** Shows a short message at the bottom of the screen, in place of any that is showing. In the background it waits for the user. */
export function showToast(text: string, kind?: ToastKind, isLong = false) {
  const latest = { id: ++lastId, text, kind, duration: isLong ? LONG_MS : SHORT_MS };
  waiting.push(latest);
  whenActive(() => {
    if (latest !== waiting.at(-1)) return;
    const toast = join(waiting, latest);
    waiting = [];
    runInAction(() => currentToast.set(toast));
    clearTimeout(hideTimer);
    hideTimer = setTimeout(hideToast, toast.duration);
  });
}

const hideToast = () => runInAction(() => currentToast.set(null));

/** For a new attempt: the words of the last failure are no longer true. What still waits for the user may be about another. */
export function hideErrorToast() {
  if (currentToast.get()?.kind === 'error') hideToast();
}

/** For words that are no longer true, also if the user has yet to see them. */
export function takeBackToast(text: string) {
  waiting = waiting.filter((toast) => toast.text !== text);
  if (currentToast.get()?.text === text) hideToast();
}

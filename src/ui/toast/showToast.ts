import { observable, runInAction } from 'mobx';
import { byEdition } from '@/editions/byEdition';
import { HALVREN_COLOR } from '@/editions/colors';
import { theme } from '@/editions/theme';

export interface Toast {
  id: number;
  text: string;
  color: string;
  duration: number;
}

const SHORT_MS = 2500;
const LONG_MS = 4500;
const kindColors = { success: 'green', error: 'grey' };

/** The toast on screen, which `ToastHost` draws. */
export const currentToast = observable.box<Toast | null>(null, { deep: false });

let lastId = 0;
let hideTimer: ReturnType<typeof setTimeout> | undefined;

/** Shows a short message at the bottom of the screen, in place of any that is showing. */
export function showToast(text: string, kind?: keyof typeof kindColors, isLong = false) {
  const color = byEdition({ default: kind ? kindColors[kind] : theme.text, HALVREN: HALVREN_COLOR });
  const duration = isLong ? LONG_MS : SHORT_MS;
  runInAction(() => currentToast.set({ id: ++lastId, text, color, duration }));
  clearTimeout(hideTimer);
  hideTimer = setTimeout(() => runInAction(() => currentToast.set(null)), duration);
}

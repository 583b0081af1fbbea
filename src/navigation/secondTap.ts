import { observable } from 'mobx';

const SECOND_TAP_MS = 300;

/** Whether a tap now is likely the second of a quick pair, whose first opened or closed a screen or a popup. */
export const isSecondTapExpected = observable.box(false);

let timer: ReturnType<typeof setTimeout> | undefined;

/** Keeps the second of two quick taps from what the first has brought to light. */
export function expectSecondTap() {
  clearTimeout(timer);
  isSecondTapExpected.set(true);
  timer = setTimeout(() => isSecondTapExpected.set(false), SECOND_TAP_MS);
}

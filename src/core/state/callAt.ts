import { appState } from '@/platform/appState';
import type { Unsubscribe } from '@/platform/emitter';

/**
 * Calls back once at `time`, or at the first return to the app after it. Use it for whatever is more than a minute away: while
 * an Android phone sleeps its timers stand still, and a plain one would be late by as long as that.
 */
export function callAt(time: number, callback: () => void): Unsubscribe {
  let timer = setTimeout(look, time - Date.now());
  const stopWatchingReturns = appState.subscribe((state) => state === 'active' && look());

  function stop() {
    stopWatchingReturns();
    clearTimeout(timer);
  }
  function look() {
    clearTimeout(timer);
    const remaining = time - Date.now();
    if (remaining > 0) {
      timer = setTimeout(look, remaining);
      return;
    }
    stop();
    callback();
  }
  return stop;
}

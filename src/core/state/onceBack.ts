import { appState } from '@/platform/appState';
import type { Unsubscribe } from '@/platform/emitter';
import { onReconnected } from '../server/connection';

/** For what broke off: calls back once, when the phone has its connection back or the user is back in the app. */
export function onceBack(listener: () => void): Unsubscribe {
  const comeBack = () => {
    stop();
    listener();
  };
  const waits = [onReconnected(comeBack), appState.subscribe((state) => state === 'active' && comeBack())];
  const stop = () => {
    for (const stopWaiting of waits) stopWaiting();
  };
  return stop;
}

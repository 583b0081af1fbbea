import { endOf, getNow } from '@/core/format/dates';
import type { Unsubscribe } from '@/platform/emitter';
import { callAt } from './callAt';

/** Calls back at each midnight, in the phone's zone, or at the first return to the app after it. */
export function onDayEnd(listener: () => void): Unsubscribe {
  let stop: Unsubscribe;
  const wait = () => {
    stop = callAt(endOf('day', getNow()).toMillis() + 1, () => {
      wait();
      listener();
    });
  };
  wait();
  return () => stop();
}

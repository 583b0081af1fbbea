import { endOf, getNow } from '@/core/format/dates';
import type { Unsubscribe } from '@/platform/emitter';

/** Calls back at each midnight, in the phone's zone. A phone that slept through one is late, but its app then resumes. */
export function onDayEnd(listener: () => void): Unsubscribe {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    const now = getNow();
    timer = setTimeout(
      () => {
        wait();
        listener();
      },
      endOf('day', now).diff(now).toMillis() + 1,
    );
  };
  wait();
  return () => clearTimeout(timer);
}

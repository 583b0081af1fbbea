import { useEffect, useRef, useState } from 'react';

const TICK_MILLISEC = 30;

interface Options {
  /** Where the first count starts. By default the first target shows at once, and only changes are counted. */
  from?: number;
  duration?: number;
}

/** A number that runs to `target` in whole steps and ends on it exactly. Keep the component that draws it small. */
export function useCountUp(target: number, { from = target, duration = 900 }: Options = {}): number {
  const [shown, setShown] = useState(from);
  const reached = useRef(from);

  useEffect(() => {
    const start = reached.current;
    if (Object.is(start, target)) return undefined;
    const startedAt = performance.now();
    const timer = setInterval(() => {
      // By the clock: a busy phone skips ticks, and the count must not drag on for that.
      const elapsed = performance.now() - startedAt;
      const isDone = elapsed >= duration || Number.isNaN(target - start);
      const eased = 1 - (1 - elapsed / duration) ** 2;
      reached.current = isDone ? target : start + Math.trunc((target - start) * eased);
      setShown(reached.current);
      if (isDone) clearInterval(timer);
    }, TICK_MILLISEC);
    return () => clearInterval(timer);
  }, [target, duration]);

  return shown;
}

/** Runs in the page: long timers that are set from now on wait for `release` once they are due. Short ones animate. */
export function holdTimers() {
  const SHORTEST_HELD_MS = 600;
  const { setTimeout: setTimer } = window;
  const { promise: released, resolve } = Promise.withResolvers<void>();

  const setHeldTimer = (run: (...args: unknown[]) => void, delay = 0, ...args: unknown[]) =>
    setTimer(() => (delay < SHORTEST_HELD_MS ? run(...args) : void released.then(() => run(...args))), delay);
  Object.assign(window, { setTimeout: setHeldTimer });

  return {
    release: () => {
      Object.assign(window, { setTimeout: setTimer });
      resolve();
    },
  };
}

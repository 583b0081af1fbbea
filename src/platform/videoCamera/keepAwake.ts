/** Keeps the screen from locking while the component is mounted. The simulated phone's never does. */
export const useKeepAwake = (): void => undefined;

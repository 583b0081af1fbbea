/** For a home whose data a test does not need. */
export const quietHome = { load: { isOutdated: () => false }, reload: () => undefined, onResume: () => undefined };

/** Turns the screen and holds it there. The app starts in portrait. */
export type LockOrientation = (orientation: 'portrait' | 'landscape') => void;

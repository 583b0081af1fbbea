/** Plays a bundled sound once. Resolves when it has ended, or could not be played. */
export type PlaySound = (asset: number) => Promise<void>;

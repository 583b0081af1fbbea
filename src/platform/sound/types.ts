/** Plays a bundled sound once, at a volume from 0 to 1. Resolves when it has ended, or could not be played. */
export type PlaySound = (asset: number, volume?: number) => Promise<void>;

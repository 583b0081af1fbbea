/** A bundled sound that repeats without end, at full volume. Positions are seconds into the loop. */
export interface SoundLoop {
  readonly position: number;
  /** Plays from the position, or without one from where it stands. */
  play(position?: number): void;
  pause(): void;
  /** Pauses, and returns to the beginning. */
  stop(): void;
}

export interface SoundLoopListeners {
  onLoadError(error: unknown): void;
  onPlayError(): void;
}

export type CreateSoundLoop = (asset: number, listeners: SoundLoopListeners) => SoundLoop;

/** A bundled sound that repeats without end, at full volume. Positions are seconds into the loop. */
export interface SoundLoop {
  readonly position: number;
  /** Plays from the position, or without one from where it stands. */
  play(position?: number): void;
  pause(): void;
  /** Pauses, and returns to the beginning. */
  stop(): void;
  /** On Android pulled-out headphones and their button stop it alone, and it does not go on by itself. */
  onInterrupt?: () => void;
}

export interface SoundLoopListeners {
  onLoadError(error: unknown): void;
  onPlayError(): void;
}

export type CreateSoundLoop = (asset: number, listeners: SoundLoopListeners) => SoundLoop;

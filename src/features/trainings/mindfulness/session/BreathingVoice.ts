import { makeAutoObservable } from 'mobx';
import { SoundManager } from './SoundManager';

const LOOP_SECONDS = 10;

/** The voice of one session. Muted or not, it keeps its place in the loop, in step with the animation. */
export class BreathingVoice {
  isAudioStarted = false;
  isMutedBreathing = false;
  private isRunning = false;
  /** While muted: where the voice would have stood at `stopTime`. */
  private pausedAudioPosition = 0;
  private stopTime = 0;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isPlayBreathing() {
    return this.isAudioStarted && !this.isMutedBreathing;
  }

  /** Follows the animation as it starts, stands still and goes on. */
  setRunning(isRunning: boolean) {
    if (this.isMutedBreathing) this.keepPlace(this.getMutedPosition());
    else if (isRunning) SoundManager.play(this.isAudioStarted ? undefined : 0);
    else SoundManager.pause();
    this.isRunning = isRunning;
    this.isAudioStarted ||= isRunning;
  }

  /** For an animation that will start over. */
  rewind() {
    SoundManager.stop();
    this.keepPlace(0);
  }

  toggle() {
    if (this.isMutedBreathing) this.unmute();
    else this.mute();
  }

  mute() {
    if (!this.isPlayBreathing) return;
    this.keepPlace(SoundManager.position);
    SoundManager.pause();
    this.isMutedBreathing = true;
  }

  private unmute() {
    SoundManager.play(this.getMutedPosition());
    this.isMutedBreathing = false;
  }

  private keepPlace(position: number) {
    this.pausedAudioPosition = position;
    this.stopTime = Date.now();
  }

  private getMutedPosition() {
    const secondsMissed = this.isRunning ? (Date.now() - this.stopTime) / 1000 : 0;
    return (this.pausedAudioPosition + secondsMissed) % LOOP_SECONDS;
  }
}

/*
 * Maps named effects to bundled sounds and puts them all through one gate. Each entry leads to
 * `play`, which takes a flag shared by the whole module, starts the sound, and gives the flag back
 * once the playback promise settles. Callers get no answer, so they cannot tell a dropped request
 * from a played one.
 */
import { playSound } from '@/platform/sound';
import longApplause from '@/resources/sounds/applause_long.wav';
import claps from '@/resources/sounds/claps.wav';
import coins from '@/resources/sounds/coins.wav';
import coinsFlying from '@/resources/sounds/coins_deposit_long.wav';
import coinsFlyingShort from '@/resources/sounds/coins_deposit_short.wav';
import confetti from '@/resources/sounds/conffetis.wav';
import countdown from '@/resources/sounds/countdown_sound.wav';
import lastRaceSeconds from '@/resources/sounds/last_three_seconds_of_race.wav';
import lockOpening from '@/resources/sounds/lock_open.wav';
import purchase from '@/resources/sounds/purchase.wav';
import swipe from '@/resources/sounds/swipe.wav';

let isPlaying = false;

/**
 * Takes the flag as well as testing it, so whoever gets true must see to its release.
 */
function allowedToPlay() {
  if (isPlaying) return false;
  isPlaying = true;
  return true;
}

function play(sound: number, volume?: number) {
  if (!allowedToPlay()) return;
  const release = () => {
    isPlaying = false;
  };
  // A failed playback releases the flag too; otherwise one error would silence every later sound.
  playSound(sound, volume).then(release, release);
}

/**
 * The mute is tested before `play`, so a muted request never takes the flag.
 */
const mutable = (sound: number) => (isMuted?: boolean) => {
  if (!isMuted) play(sound);
};

/** The app's sound effects. One plays at a time; a request made meanwhile is dropped. */
export const SoundPlayer = {
  PlayClaps: mutable(claps),
  PlayLongClaps: mutable(longApplause),
  PlayLastRaceSeconds: mutable(lastRaceSeconds),
  PlayPurchase: mutable(purchase),
  PlayCoins: mutable(coins),
  PlayOpenlock: () => play(lockOpening),
  PlayConffeti: () => play(confetti),
  PlayCoinsFlying: () => play(coinsFlying),
  PlayCoinsFlyingShort: () => play(coinsFlyingShort),
  PlaySwipe: () => play(swipe, 0.4),
  PlaySoundStratupRace: () => play(countdown),
};

// Synthesises the app's sound effects as small mono WAV files.
import { mkdirSync, writeFileSync } from 'node:fs';
import { seededRandom, times } from './sequence';

const FOLDER = 'src/resources/sounds';
const SAMPLE_RATE = 16_000;
const NOTES = { C5: 523, E5: 659, G5: 784, C6: 1047, E6: 1319, G6: 1568, B5: 988 };

/** One sound in a mix: when it starts, how long it lasts, and its sample at a time since its start. */
interface Voice {
  start: number;
  seconds: number;
  sample: (time: number) => number;
}

/**
 * Every sound draws from this one generator, some draws while the table is built and the noise
 * while it is mixed, so adding or moving a random voice also changes sounds mixed after it.
 */
const random = seededRandom(7);
const sine = (hertz: number, time: number) => Math.sin(2 * Math.PI * hertz * time);
/**
 * Rises over 3 ms to avoid a click, then fades to e^-6, about 0.25% of full level, by the end of
 * the voice, so its cut-off is not heard.
 */
const pluck = (time: number, seconds: number) => Math.min(1, time / 0.003) * Math.exp((-6 * time) / seconds);

const chime = (start: number, hertz: number, seconds = 0.4): Voice => ({
  start,
  seconds,
  sample: (time) => (sine(hertz, time) + 0.3 * sine(hertz * 2.76, time)) * pluck(time, seconds),
});

const beep = (start: number, hertz: number, seconds: number): Voice => ({
  start,
  seconds,
  // The lowest of three limits wins: a 0.18 s beep rises for 10 ms, holds until 0.14 s and falls
  // to zero over its last 40 ms.
  sample: (time) => sine(hertz, time) * Math.min(1, time / 0.01, (seconds - time) / 0.04),
});

/** Noise through a low-pass filter; `brightness` runs from 0 (dull) to 1 (hiss). */
function noise(start: number, seconds: number, brightness: number, envelope = pluck): Voice {
  // The filter's memory between calls: `sample` has to be called once per sample, in order of
  // time, as `mix` does.
  let level = 0;
  const sample = (time: number) => {
    level += (random() * 2 - 1 - level) * brightness;
    return level * envelope(time, seconds);
  };
  return { start, seconds, sample };
}

/**
 * Multiplying the start by 0.5 to 1 crowds the claps towards the beginning, so the applause thins
 * out.
 */
const applause = (seconds: number) =>
  times(seconds * 70, () => noise(seconds * random() * (0.5 + random() / 2), 0.06, 0.25 + random() / 2));
/**
 * `times` rounds the count: 0.8 seconds give 11.2, so 11 coins.
 */
const coinShower = (seconds: number) =>
  times(seconds * 14, (index) => chime(index / 14 + random() / 25, 1700 + random() * 1000, 0.22));
const arpeggio = (start: number, notes: number[]) =>
  notes.map((hertz, index) => chime(start + index * 0.09, hertz, 0.6));
/**
 * Beeps at 0, 1 and 2 seconds, then a longer one an octave higher at 3.
 */
const countdown = (hertz: number) => [...times(3, (second) => beep(second, hertz, 0.18)), beep(3, hertz * 2, 0.6)];

/**
 * Each key becomes the name of a WAV file.
 */
const sounds: Record<string, Voice[]> = {
  claps: applause(2),
  applause_long: applause(4),
  last_three_seconds_of_race: countdown(NOTES.G5),
  countdown_sound: countdown(NOTES.C5),
  purchase: arpeggio(0, [NOTES.C5, NOTES.E5, NOTES.G5, NOTES.C6]),
  coins: [chime(0, NOTES.B5), chime(0.08, NOTES.E6, 0.7)],
  lock_open: [noise(0, 0.04, 0.9), noise(0.12, 0.08, 0.5), chime(0.22, NOTES.G6)],
  conffetis: [noise(0, 0.2, 0.4), ...arpeggio(0.1, [NOTES.G5, NOTES.C6, NOTES.E6, NOTES.G6])],
  coins_deposit_long: coinShower(2),
  coins_deposit_short: coinShower(0.8),
  swipe: [noise(0, 0.35, 0.2, (time, seconds) => Math.sin((Math.PI * time) / seconds) ** 2)],
};

function mix(voices: Voice[]) {
  const end = Math.max(...voices.map(({ start, seconds }) => start + seconds));
  const samples = times(end * SAMPLE_RATE, (index) => {
    const time = index / SAMPLE_RATE;
    // The end is excluded, so a voice is never asked for a time at or past its length, where the
    // fall of `beep` would turn negative.
    const sounding = voices.filter(({ start, seconds }) => time >= start && time < start + seconds);
    return sounding.reduce((sum, voice) => sum + voice.sample(time - voice.start), 0);
  });
  const peak = samples.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
  // Scaling by the peak lets any number of voices overlap without clipping: the loudest sample
  // lands at 70% of the 16-bit range, about 22,936.
  return Int16Array.from(samples, (sample) => (sample / peak) * 0.7 * 0x7fff);
}

function toWav(samples: Int16Array) {
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  // The size counts what follows this field: the other 36 bytes of the header and the samples.
  header.writeUInt32LE(36 + samples.byteLength, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16); // length of the format block
  header.writeUInt16LE(1, 20); // PCM
  header.writeUInt16LE(1, 22); // channels
  header.writeUInt32LE(SAMPLE_RATE, 24);
  header.writeUInt32LE(SAMPLE_RATE * 2, 28); // bytes per second
  header.writeUInt16LE(2, 32); // bytes per sample
  header.writeUInt16LE(16, 34); // bits per sample
  header.write('data', 36);
  header.writeUInt32LE(samples.byteLength, 40);
  // Takes the whole buffer behind the array, so `samples` must own its buffer and not be a view of
  // part of a larger one.
  return Buffer.concat([header, Buffer.from(samples.buffer)]);
}

export function writeSounds() {
  mkdirSync(FOLDER, { recursive: true });
  for (const [name, voices] of Object.entries(sounds)) writeFileSync(`${FOLDER}/${name}.wav`, toWav(mix(voices)));
}

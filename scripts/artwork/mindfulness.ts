// Makes the mindfulness voice, animation and demo videos. It needs ffmpeg, so it runs apart from the other artwork:
// npx tsx scripts/artwork/mindfulness.ts
import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { animation, caption, CAPTION_FONTS, circle, fill, group, keyframes } from './lottie';

const FOLDER = 'devserver/content/files/segment/halvren/mindfulness';
const LOOP_SECONDS = 10;
const FRAMES = LOOP_SECONDS * 30;

const ffmpeg = (...args: string[]) => execFileSync('ffmpeg', ['-y', '-v', 'error', ...args]);

/** A breath over a hummed note: a higher one for five seconds in, a lower one for five seconds out. */
function writeVoice() {
  const hum = (hertz: number) => `sin(2*PI*${hertz}*t)+0.4*sin(4*PI*${hertz}*t)+0.15*sin(6*PI*${hertz}*t)`;
  const sample = `pow(sin(PI*t/5),2)*(0.16*if(lt(t,5),${hum(294)},${hum(220)})+0.3*(random(0)-0.5))`;
  const source = `aevalsrc='${sample}':d=${LOOP_SECONDS}:s=22050,lowpass=1400`;
  ffmpeg('-f', 'lavfi', '-i', source, '-b:a', '32k', 'src/resources/sounds/breathing_female.mp3');
}

function writeAnimation() {
  const half = FRAMES / 2;
  const ring = (size: number, smallest: number, color: string, opacity: number) =>
    group([circle(size), fill(color)], {
      opacity,
      position: [0, 140],
      scale: keyframes([0, [smallest, smallest]], [half, [100, 100]], [FRAMES, [smallest, smallest]]),
    });
  const file = animation([360, 620], FRAMES, [
    ring(190, 74, '#35278A', 100),
    ring(250, 62, '#FFFFFF', 30),
    ring(310, 54, '#FFFFFF', 16),
  ]);
  // The app finds the captions by their places: exhale first, then inhale.
  const captions = [
    caption('נשיפה\rExhale', [180, 449], [half, FRAMES]),
    caption('שאיפה\rInhale', [180, 449], [0, half]),
  ];
  const layers = [...captions, ...file.layers].map((layer, index) => ({ ...layer, ind: index + 1 }));
  writeFileSync('src/resources/animations/breathing.json', JSON.stringify({ ...file, fonts: CAPTION_FONTS, layers }));
}

/** The lake, its colours turning slowly from `hue` degrees on. */
function writeVideo(name: string, minutes: number, hue: number) {
  const seconds = minutes * 60;
  const input = ['-loop', '1', '-framerate', '1', '-i', 'src/resources/pictures/mindfulness/lake.svg'];
  const filter = `format=yuv420p,hue=h=${hue}+20*t/${seconds}`;
  ffmpeg(...input, '-t', `${seconds}`, '-vf', filter, '-crf', '24', '-movflags', '+faststart', `${FOLDER}/${name}.mp4`);
}

mkdirSync(FOLDER, { recursive: true });
writeVoice();
writeAnimation();
writeVideo('day', 1, -50);
writeVideo('night', 2, -10);

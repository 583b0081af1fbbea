// Writes the app's animations.
import { writeFileSync } from 'node:fs';
import { animation, box, circle, fill, group, keyframes, line, stroke } from './lottie';
import { seededRandom, times } from './sequence';

const FOLDER = 'src/resources/animations';
const GOLD = '#FFCB38';
const DARK_GOLD = '#E89B0C';
const GREEN = '#12A87A';
const NAVY = '#12305A';
const WHITE = '#FFFFFF';
const PARTY_COLORS = [GOLD, GREEN, '#F0506E', '#47B2F0', '#8570E6'];

/**
 * One seeded sequence feeds every animation, in the order the code draws from it. Adding, removing
 * or moving a call to `between` changes all the values after it, and with them the files of later
 * animations.
 */
const random = seededRandom(11);
const between = (low: number, high: number) => low + random() * (high - low);

/**
 * Each piece bursts from [0, 120] to its peak in 18 frames, then falls to y 340, below the bottom
 * edge at 320. The burst ends by frame 32 and the fall at 70 or later, so the stops stay in order.
 */
const confettiPiece = (color: string) => {
  const [start, x, top] = [between(0, 14), between(-175, 175), between(-310, -20)];
  return group([random() < 0.3 ? circle(9) : box([7, 14], 2), fill(color)], {
    position: keyframes([start, [0, 120], 'out'], [start + 18, [x, top], 'in'], [between(70, 89), [x * 1.2, 340]]),
    rotation: keyframes([0, 0, 'linear'], [90, between(-900, 900)]),
    opacity: keyframes([start, 0], [start + 2, 100], [72, 100], [88, 0]),
  });
};

/**
 * Coins leave 2.5 frames apart. The last, index 11, starts at 27.5 and has shrunk to nothing 29
 * frames later, at 56.5, inside the file's 60. The pale ring comes first in the group because
 * earlier items draw on top.
 */
const flyingCoin = (index: number) => {
  const start = index * 2.5;
  return group([group([circle(24), stroke('#FFF1B8', 2.5)]), group([circle(38), stroke(DARK_GOLD, 3), fill(GOLD)])], {
    position: keyframes(
      [start, [0, 160], 'out'],
      [start + 12, [between(-130, 130), between(-20, 120)], 'in'],
      [start + 28, [0, -300]],
    ),
    scale: keyframes([start, [0, 0], 'out'], [start + 8, [100, 100]], [start + 24, [80, 80]], [start + 29, [0, 0]]),
  });
};

/**
 * `size` is a percentage of the 190 circle: the hand's 45 ends about 86 wide. Starting at 14, that
 * ripple is gone by frame 36 of 45.
 */
const ripple = (start: number, color: string, position = [0, 0], size = 100) =>
  group([circle(190), stroke(color, 5)], {
    position,
    scale: keyframes([start, [10, 10], 'out'], [start + 22, [size, size]]),
    opacity: keyframes([start, 0], [start + 2, 80], [start + 22, 0]),
  });

const handShapes = [
  box([20, 76], 10, [-12, -12]),
  box([19, 44], 9, [6, 14]),
  box([19, 44], 9, [23, 19]),
  box([17, 44], 8, [38, 25]),
  box([69, 56], 24, [12, 44]),
];
const thumb = line([
  [-36, 24],
  [-10, 54],
]);
/**
 * White shapes precede the navy strokes and so cover the seams where the boxes overlap, leaving
 * one outline. The thumb's 27 under 19 shows 4 on each side, matching the outer half of the 8
 * stroke. The ripple starts at 14, as the hand arrives, and the hand is back at its first position
 * by 44, so a loop doesn't jump.
 */
const pointingHand = [
  group(
    [
      group([...handShapes, fill(WHITE)]),
      group([thumb, stroke(WHITE, 19)]),
      group([...handShapes, stroke(NAVY, 8)]),
      group([thumb, stroke(NAVY, 27)]),
    ],
    { position: keyframes([0, [8, 16]], [14, [0, 0]], [24, [0, 0]], [44, [8, 16]]) },
  ),
  ripple(14, GOLD, [-12, -46], 45),
];

/**
 * Ten corners alternate between radius 14 and 6, starting at the top with [0, -14] and then [4,
 * -5]. The eleventh repeats the first, because `line` doesn't close its path.
 */
const starOutline = times(11, (index): [number, number] => {
  const [angle, radius] = [(index * Math.PI) / 5, index % 2 ? 6 : 14];
  return [Math.round(radius * Math.sin(angle)), Math.round(-radius * Math.cos(angle))];
});

/**
 * Even stars go left and odd ones right, at least 90 from the centre, which keeps the middle free.
 * The last starts at frame 150 and ends at 200, within 210.
 */
const twinklingStar = (index: number) => {
  const start = index * 10;
  return group([line(starOutline), stroke(GOLD, 3), fill(GOLD)], {
    position: [(index % 2 ? 1 : -1) * Math.round(between(90, 165)), Math.round(between(-230, 40))],
    scale: keyframes([start, [0, 0], 'out'], [start + 15, [120, 120]], [start + 50, [0, 0]]),
    rotation: keyframes([start, -40, 'linear'], [start + 50, 40]),
  });
};

const animations = {
  confetti: animation(
    [360, 640],
    90,
    PARTY_COLORS.flatMap((color) => times(9, () => confettiPiece(color))),
  ),
  flyingCoins: animation([360, 640], 60, times(12, flyingCoin)),
  pointingHand: animation([200, 200], 45, pointingHand),
  stars: animation([360, 640], 210, times(16, twinklingStar)),
};

/**
 * Each key becomes a file name. The shapes were already built when the module loaded, so calling
 * this again writes the same content.
 */
export function writeAnimations() {
  for (const [name, file] of Object.entries(animations)) writeFileSync(`${FOLDER}/${name}.json`, JSON.stringify(file));
}

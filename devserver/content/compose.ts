/*
 * Composes an SVG picture from one to three icon files, on a toned background or a transparent
 * one. The height is fixed and the width follows from the ratio; positions and sizes are then
 * scaled from the shorter side, so that the same layout serves wide and tall pictures.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { TONES } from './pictures';

const ICONS = path.resolve('node_modules/fluentui-emoji/icons/flat');
const HEIGHT = 400;

interface Place {
  x: number;
  y: number;
  size: number;
  turn: number;
}

// Offsets from the centre and sizes, as parts of the picture's shorter side: the subject, then its two companions.
const PLACES: Place[] = [
  { x: 0, y: 0, size: 0.56, turn: 0 },
  { x: 0.33, y: 0.22, size: 0.28, turn: 10 },
  { x: -0.33, y: -0.22, size: 0.24, turn: -12 },
];
const ALONE: Place = { x: 0, y: 0, size: 0.96, turn: 0 };

async function drawIcon(name: string, { x, y, size, turn }: Place, width: number): Promise<string> {
  const svg = await readFile(path.join(ICONS, `${name}.svg`), 'utf8');
  // Drops the icon's own `<svg>` tag and keeps what is inside, so that the shapes can sit in a
  // group of the composed picture.
  const shapes = svg.slice(svg.indexOf('>', svg.indexOf('<svg')) + 1, svg.lastIndexOf('</svg>'));
  const side = Math.min(width, HEIGHT);
  // Wide pictures push the companions further out, up to a limit. At ratio 2 the width is 800 and
  // the side 400, so the spread is 1.6 rather than 2, and an `x` of 0.33 lands at 400 + 211.2 =
  // 611.2.
  const spread = Math.min(width / side, 1.6);
  const centre = `${width / 2 + x * side * spread} ${HEIGHT / 2 + y * side}`;
  // The transforms apply from right to left: the icon's centre moves to the origin first, so that
  // it is scaled and turned about its own middle, and only then goes to its place.
  return `<g fill="none" transform="translate(${centre}) rotate(${turn}) scale(${(size * side) / 32}) translate(-16 -16)">${shapes}</g>`;
}

function drawBackground([from, to]: readonly [string, string], width: number): string {
  const side = Math.min(width, HEIGHT);
  return `<linearGradient id="tone" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="${width}" height="${HEIGHT}" fill="url(#tone)"/>
    <g fill="#fff">
      <circle cx="${width / 2}" cy="${HEIGHT / 2}" r="${side * 0.4}" opacity=".3"/>
      <circle cx="${width * 0.06}" cy="${HEIGHT}" r="${side * 0.32}" opacity=".16"/>
      <circle cx="${width * 0.95}" cy="${HEIGHT * 0.06}" r="${side * 0.22}" opacity=".16"/>
    </g>`;
}

/** Rejects when a name is not among the icons. */
export async function composePicture(names: string[], tone: string, ratio: number): Promise<string> {
  const width = Math.round(HEIGHT * ratio);
  // A tone that is not in the table, such as the `clear` of `pictureUrl`, finds no stops and
  // leaves the background out.
  const stops = Object.entries(TONES).find(([name]) => name === tone)?.[1];
  const places = !stops && names.length === 1 ? [ALONE] : PLACES;
  // Places without a name are skipped, and names after the third are not drawn.
  const icons = await Promise.all(
    places.flatMap((place, index) => (names[index] ? drawIcon(names[index], place, width) : [])),
  );
  const background = stops ? drawBackground(stops, width) : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${HEIGHT}" viewBox="0 0 ${width} ${HEIGHT}">${background}${icons.join('')}</svg>`;
}

import { listServedAnimations, listServedPictures } from '@/editions/served/listFiles';
import { animation, box, caption, CAPTION_FONTS, fill, group } from '../../scripts/artwork/lottie';

const HEIGHT = 400;

const asAsked = (path: string) => new URL(path, 'http://content/').pathname.slice(1);

/** The file's path in lines, as large as they fit, in a frame whose missing edges show where the picture is cut. */
function drawPicture(path: string, ratio: number): string {
  const width = HEIGHT * ratio;
  const lines = decodeURIComponent(path).split(/(?<=[/_])/);
  const longest = Math.max(...lines.map(({ length }) => length));
  const size = Math.min((HEIGHT * 0.8) / lines.length / 1.2, (width * 0.88) / longest / 0.6);
  const edge = Math.min(width, HEIGHT) * 0.04;
  const top = (HEIGHT - lines.length * size * 1.2) / 2;
  const rows = lines.map(
    (line, index) => `<tspan x="${width / 2}" y="${top + (index + 0.9) * size * 1.2}">${line}</tspan>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${HEIGHT}" viewBox="0 0 ${width} ${HEIGHT}">
    <rect x="${edge / 2}" y="${edge / 2}" width="${width - edge}" height="${HEIGHT - edge}" fill="#ffe9d9" stroke="#d6336c" stroke-width="${edge}"/>
    <text font-family="monospace" font-size="${size}" text-anchor="middle" fill="#1c2333" direction="ltr">${rows.join('')}</text>
  </svg>`;
}

function drawAnimation(path: string): object {
  const file = animation([360, 640], 90, [group([box([340, 120], 12, [0, 0]), fill('#d6336c')], { opacity: 70 })]);
  const captions = path.split(/\/(?=[^/]*$)/).map((text, line) => caption(text, [180, 310 + line * 30], [0, 90]));
  const layers = [...captions, ...file.layers].map((layer, index) => ({ ...layer, ind: index + 1 }));
  return { ...file, fonts: CAPTION_FONTS, layers };
}

/** A file of the right form with its own path written on it; nothing for a path that is in none of the app's tables. */
export function drawPlate(path: string): string | object | undefined {
  const picture = listServedPictures().find((file) => asAsked(file.path) === path);
  if (picture) return drawPicture(picture.path, picture.ratio);
  const file = listServedAnimations().find((other) => asAsked(other.path) === path);
  return file && drawAnimation(file.path);
}

import { TEXT_BLACK, TEXT_WHITE } from './colors';

/** The red, green and blue (0 to 255) of "#rgb" or "#rrggbb"; undefined for any other notation. */
function channelsOf(color: string) {
  const digits = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(color)?.[1];
  const pairs = digits?.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  return pairs?.match(/../g)?.map((pair) => parseInt(pair, 16));
}

function luminance(color: string) {
  const [red = 0, green = 0, blue = 0] = (channelsOf(color) ?? [])
    .map((channel) => channel / 255)
    .map((share) => (share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** The WCAG contrast of two hexadecimal colours, from 1 to 21. */
export function contrastRatio(first: string, second: string) {
  const ratio = (luminance(first) + 0.05) / (luminance(second) + 0.05);
  return Math.max(ratio, 1 / ratio);
}

/** Whether two hexadecimal colours could be taken for one, side by side. */
export function areAlike(first: string, second: string) {
  const others = channelsOf(second) ?? [];
  const differences = (channelsOf(first) ?? []).map((channel, index) => channel - (others[index] ?? 0));
  return differences.length > 0 && Math.hypot(...differences) < 90;
}

/** White or black text, whichever reads better on a colour that the server chose. */
export const readableOn = (background: string) =>
  contrastRatio(TEXT_WHITE, background) >= contrastRatio(TEXT_BLACK, background) ? TEXT_WHITE : TEXT_BLACK;

/** A colour that the server chose, if text in it reads on white; else `fallback`. */
export const readableOnWhite = (color: string, fallback: string) =>
  contrastRatio(color, TEXT_WHITE) >= 4.5 ? color : fallback;

/** A hexadecimal colour with an opacity from 0 to 1; other notations are returned as they are. */
export function withOpacity(color: string, opacity: number) {
  const channels = channelsOf(color);
  return channels ? `rgba(${channels.join(', ')}, ${opacity})` : color;
}

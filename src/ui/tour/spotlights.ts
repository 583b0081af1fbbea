import type { ZoneBox } from './TourZone';

/** A part of the screen that stays lit. A radius of half its size makes it a circle. */
export interface Spotlight extends ZoneBox {
  radius: number;
}

/** A light that reaches `margin` beyond a box on every side. */
export const lightAround = ({ x, y, width, height }: ZoneBox, margin: number, radius: number): Spotlight => ({
  x: x - margin,
  y: y - margin,
  width: width + 2 * margin,
  height: height + 2 * margin,
  radius,
});

/** A round light over the longer side of a box. */
export function circleAround({ x, y, width, height }: ZoneBox): Spotlight {
  const side = Math.max(width, height);
  return lightAround({ x: x + (width - side) / 2, y: y + (height - side) / 2, width: side, height: side }, 6, Infinity);
}

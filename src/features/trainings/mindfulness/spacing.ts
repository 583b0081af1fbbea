import { getScreenDimensions } from '@/editions/scale';

const BANDS = [
  { below: 600, buttonHeight: 36, start: [27, 25, 20], end: [10, 16, 10, 10] },
  { below: 700, buttonHeight: 49, start: [35, 35, 40], end: [20, 25, 20, 10] },
  { below: 800, buttonHeight: 49, start: [36, 40, 60], end: [20, 30, 20, 20] },
] as const;

const TALLEST = { buttonHeight: 49, start: [46, 55, 80], end: [20, 50, 20, 40] } as const;

/** The gaps of the start and end screens, from the top, for this phone's height. */
export const spacing = BANDS.find(({ below }) => getScreenDimensions().height < below) ?? TALLEST;

import type { Lab } from './lab/Lab';

/** One line of the printed table. */
export interface Row {
  name: string;
  app: string;
  floor: string;
  /** What is held against the target: a ratio or a share. */
  result: string;
  /** Nothing for a row that only shows a trend. */
  target?: string;
  isMet?: boolean;
}

export type Figure = (lab: Lab) => Promise<Row[]>;

export function median(values: number[]): number {
  const sorted = values.toSorted((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  return ((sorted[Math.floor(middle)] ?? NaN) + (sorted[Math.ceil(middle)] ?? NaN)) / 2;
}

export const inMilliseconds = (time: number) => `${Math.round(time).toLocaleString('en')} ms`;

/** Holds the median of the app's times against that of the floor's, and both against the limit, if there is one. */
export function compareTimes(name: string, appTimes: number[], floorTimes: number[], limit?: number): Row {
  const [app, floor] = [median(appTimes), median(floorTimes)];
  return {
    name,
    app: inMilliseconds(app),
    floor: inMilliseconds(floor),
    result: floor > 0 ? `${(app / floor).toFixed(2)} x` : '',
    ...(limit !== undefined && { target: `at most ${limit} x`, isMet: app <= limit * floor }),
  };
}

const inWords = (isMet: boolean) => (isMet ? 'yes' : '**no**');

export function toMarkdown(rows: Row[]): string {
  const lines = [
    ['figure', 'app', 'floor', 'result', 'target', 'met'],
    Array.from({ length: 6 }, () => '---'),
    ...rows.map(({ name, app, floor, result, target = '', isMet }) => [
      name,
      app,
      floor,
      result,
      target,
      isMet === undefined ? '' : inWords(isMet),
    ]),
  ];
  return lines.map((cells) => `| ${cells.join(' | ')} |`).join('\n');
}

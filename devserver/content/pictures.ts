import type { World } from '../world';

/** Two stops of a picture's background. */
export const TONES = {
  sky: ['#dff1ff', '#8cc8fa'],
  mint: ['#dcf9ec', '#7fdcb4'],
  lime: ['#f1fad6', '#b5e06a'],
  sun: ['#fff5cf', '#ffd166'],
  peach: ['#ffe9d9', '#ffab80'],
  rose: ['#ffe4ec', '#f99bb7'],
  lilac: ['#eee7ff', '#b7a1f7'],
  sand: ['#faf1e4', '#e0c39a'],
  night: ['#3b4a8c', '#171d3f'],
  forest: ['#2f8f6f', '#12483c'],
} as const;

export type Tone = keyof typeof TONES;

interface Picture {
  /** One to three file names of `fluentui-emoji/icons/flat`, without the ending; the first is the subject. */
  of: string | string[];
  /** Without one, the background is transparent. */
  tone?: Tone;
  /** Width over height. */
  ratio?: number;
}

/** The address of a picture that the content host composes on request. */
export function pictureUrl(world: World, { of, tone, ratio = 1 }: Picture): string {
  return `${world.origin}/content/composed/${tone ?? 'clear'}/${ratio.toFixed(2)}/${[of].flat().join('+')}.svg`;
}

/** The address of a file in `devserver/content/files`. */
export function contentUrl(world: World, path: string): string {
  return `${world.origin}/content/${path}`;
}

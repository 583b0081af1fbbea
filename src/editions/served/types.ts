import type { Language } from '@/core/i18n/languages';
import type { Edition } from '@/platform/settings/types';
import type { Client } from '../segments';

interface ServedFile {
  /** Below the content server's address, encoded as it is asked for. Without one, the stand-in shows. */
  path?: string;
  /** Width over height. */
  ratio: number;
  /** Its share of the window's width, where the screen gives no width of its own. */
  widthPercentage?: number;
  /** It carries its own words, so ours are not drawn over it. */
  hasWords?: boolean;
  /** It covers an area of the screen's choice, and may be cut at the edges. */
  isGround?: boolean;
}

/** A picture that the operator may supply. What differs for an edition, a client or a language is laid over the rest. */
export interface ServedPicture extends ServedFile {
  /** Where it shows, for the operator. */
  shows: string;
  languages?: Partial<Record<Language, Partial<ServedFile>>>;
  clients?: Partial<Record<Client, Partial<ServedFile>>>;
  editions?: Partial<Record<Edition, Partial<ServedFile>>>;
}

type More = Omit<Partial<ServedPicture>, 'shows' | 'path' | 'ratio' | 'widthPercentage'>;

export const picture = (
  shows: string,
  path: string | undefined,
  ratio: number,
  widthPercentage?: number,
  more?: More,
): ServedPicture => ({ shows, path, ratio, widthPercentage, ...more });

/** `ratio` is that of the area on a phone of 360 x 740. */
export const ground = (shows: string, path: string, ratio: number, more?: More): ServedPicture => ({
  shows,
  path,
  ratio,
  isGround: true,
  ...more,
});

import { servedAreas } from './all';
import { servedAnimations } from './animations';
import type { ServedPicture } from './types';

export interface ListedFile extends Omit<ServedPicture, 'path' | 'languages' | 'clients' | 'editions'> {
  path: string;
  name: string;
  area: string;
  /** The one edition, client or language that it is for. */
  only?: string;
}

function variantsOf(area: string, name: string, { languages, clients, editions, ...picture }: ServedPicture) {
  const variants = [languages, clients, editions].flatMap((table) => Object.entries(table ?? {}));
  const own = variants.flatMap(([only, file]) => (file.path ? { ...picture, ...file, only } : []));
  return [picture, ...own].flatMap((file): ListedFile[] =>
    file.path ? [{ ...file, path: file.path, name, area }] : [],
  );
}

/** Every picture that the app may ask the content server for, in the order of the tables. */
export const listServedPictures = (): ListedFile[] =>
  Object.entries(servedAreas).flatMap(([area, pictures]) =>
    Object.entries(pictures).flatMap(([name, entry]) => variantsOf(area, name, entry)),
  );

export const listServedAnimations = () => Object.entries(servedAnimations).map(([name, file]) => ({ name, ...file }));

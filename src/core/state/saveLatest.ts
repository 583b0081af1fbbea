import { compareStructural } from 'mobx';

/** Saves what `read` gives, and again what the user has changed meanwhile: a form never drops what it shows. */
export async function saveLatest<Draft>(read: () => Draft, save: (draft: Draft) => Promise<void>): Promise<void> {
  let saved: Draft;
  do {
    saved = read();
    await save(saved);
  } while (!compareStructural(saved, read()));
}

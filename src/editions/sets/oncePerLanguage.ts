import type { Language } from '@/core/i18n/languages';
import { getLanguage } from '@/core/i18n/locale';
import type { EditionComponents } from './types';

/** Builds a client's set when it is first asked for in a language, since every coin on the screen asks for it. */
export function oncePerLanguage(build: () => EditionComponents): () => EditionComponents {
  const sets: Partial<Record<Language, EditionComponents>> = {};
  return () => (sets[getLanguage()] ??= build());
}

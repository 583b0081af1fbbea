import { findRootStore } from '@/core/rootStore';

/** The entry of the user's language. Every language but English, and any entry English lacks, takes the Hebrew one. */
export function translateImage<Pictures, Key extends keyof Pictures>(
  key: Key,
  hebrewSet: () => Pictures,
  englishSet: () => Partial<Pictures>,
) {
  const isEnglish = findRootStore()?.userInfoStore.language === 'en';
  return (isEnglish && englishSet()[key]) || hebrewSet()[key] || null;
}

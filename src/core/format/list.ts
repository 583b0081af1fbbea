import { languages } from '@/core/i18n/languages';
import { getLanguage } from '@/core/i18n/locale';

/** Parts of an address or a list, with the comma of the user's language between them. */
export const formatList = (parts: readonly string[]) => parts.join(getLanguage() === languages.ARABIC ? '، ' : ', ');

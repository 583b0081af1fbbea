import { LOG_LEVEL_ERROR, sendLog } from '@/core/logging/log';
import { findRootStore } from '@/core/rootStore';
import { textTables } from '@/resources/texts/all';
import type { GenderText, SegmentText, TextEntry, TextTable, Wording } from '@/resources/texts/types';
import { languages, toLanguage } from './languages';
import { fillPlaceholders, findParameter, type TextParameters } from './placeholders';
import { getPluralForm, pickForm } from './plurals';
import { getKeyBySegmentId } from './segmentTextKeys';

type KeysOf<Table> = Table extends unknown ? keyof Table : never;

/** Every key that has a text. */
export type TextKey = KeysOf<ReturnType<(typeof textTables)[number]>>;

const resources: Partial<TextTable> = {};
let searchedTables = 0;

/** Runs only the tables up to the one that holds the text. */
function findTranslations(key: TextKey): TextTable[string] | undefined {
  while (!(key in resources)) {
    const getTable = textTables[searchedTables];
    if (!getTable) return undefined;
    searchedTables += 1;
    Object.assign(resources, getTable());
  }
  return resources[key];
}

function tryGetTextForGender(genderText: GenderText | undefined, entry?: TextEntry): SegmentText | undefined {
  return typeof entry === 'object' && 'male' in entry ? entry[genderText || 'male'] : entry;
}

function tryGetTextForSegment(segmentId: number | null | undefined, entry?: SegmentText): Wording | undefined {
  return typeof entry === 'object' && 'default' in entry ? entry[getKeyBySegmentId(segmentId)] || entry.default : entry;
}

/** After an Arabic letter the sign would go to the right of its sum. A mark that leads a line, or a name, would turn that. */
const keepShekelSigns = (text: string) => text.replace(/(?<!^|[\n\u2068])₪/g, '\u200E₪');

/**
 * The text of `key` for the user's language and gender, in the wording of `segmentId` when the text has one.
 * Call it while drawing, not when a module loads. A missing text is logged and shows as nothing.
 */
export function t(
  key: TextKey,
  parameters?: TextParameters | null,
  segmentId?: number | null,
  language?: string | null,
): string {
  const user = findRootStore()?.userInfoStore;
  const chosenLanguage = language || user?.language;
  const translations = findTranslations(key);
  const textLanguage = translations?.[toLanguage(chosenLanguage)] ? toLanguage(chosenLanguage) : languages.HEBREW;
  const wording = tryGetTextForSegment(segmentId, tryGetTextForGender(user?.genderText, translations?.[textLanguage]));
  const text =
    typeof wording === 'object'
      ? pickForm(wording, getPluralForm(findParameter(parameters ?? {}, wording.by), textLanguage))
      : wording;

  if (!text) {
    const extra = { key, language: chosenLanguage, segmentId, parameters };
    sendLog('translation missing', null, extra, LOG_LEVEL_ERROR, false, 'translation');
    return '';
  }
  const filled = parameters ? fillPlaceholders(text, parameters, textLanguage) : text;
  return textLanguage === languages.ARABIC ? keepShekelSigns(filled) : filled;
}

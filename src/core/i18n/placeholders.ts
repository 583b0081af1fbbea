import { formatWithCommas } from '@/core/format/numbers';
import { countedNouns } from '@/resources/texts/countedNouns';
import type { Language } from './languages';
import { getPluralForm, pickForm } from './plurals';

export type TextParameters = Record<string, string | number | null | undefined>;

/** Stands in a text for a value that is not known. */
export const NO_VALUE = '---';

function getValidatedParam(value: unknown): string {
  const isUsable = typeof value === 'string' || (typeof value === 'number' && !Number.isNaN(value));
  return isUsable ? String(value) : NO_VALUE;
}

/** The value for a placeholder's name, in any letter case. */
export function findParameter(parameters: TextParameters, wanted: string): string | undefined {
  const name = Object.keys(parameters).find((candidate) => candidate.toLowerCase() === wanted.toLowerCase());
  return name === undefined ? undefined : getValidatedParam(parameters[name]);
}

interface CountedNounPlaceholder {
  name: string;
  noun: string;
  /** Leaves the number to the screen, which draws it apart. */
  isNounAlone: boolean;
  /** After a verb or a preposition. Arabic's dual is the one form that changes there. */
  isOblique: boolean;
}

/** Reads "days:days", "days:of days" and "days by count". */
export function parseCountedNoun(placeholder: string): CountedNounPlaceholder | undefined {
  const { name, of, noun, bareNoun, count } =
    /^(?:(?<name>\w+):(?<of>of )?(?<noun>\w+)|(?<bareNoun>\w+) by (?<count>\w+))$/.exec(placeholder)?.groups ?? {};
  if (name && noun) return { name, noun, isNounAlone: false, isOblique: Boolean(of) };
  return count && bareNoun ? { name: count, noun: bareNoun, isNounAlone: true, isOblique: false } : undefined;
}

function fillCountedNoun(placeholder: CountedNounPlaceholder, count: string, language: Language): string | undefined {
  const noun = countedNouns[placeholder.noun]?.[language];
  if (!noun) return undefined;
  const form = getPluralForm(count, language);
  const word = pickForm(noun, form);
  if (placeholder.isNounAlone) return word;
  const isInWords = (form === 'one' || form === 'two') && !count.startsWith('0');
  const inWords = isInWords ? noun.inWords?.[form] : undefined;
  // A count that is not known leaves its noun: "for walking steps".
  return (
    (placeholder.isOblique ? inWords?.replace(/ان$/, 'ين') : inWords) ?? (count && `${formatWithCommas(count)} `) + word
  );
}

// Only scripts that run from left to right have capital letters.
const TURNED = { he: /[\p{Lu}\p{Ll}]/u, ar: /[\p{Lu}\p{Ll}]/u, en: /[\u0590-\u08FF]/ } satisfies Record<
  Language,
  RegExp
>;

const HOLDS_NAME = /name|title|business|organization$/i;

/** A name that runs against the sentence would take the digits and points beside it along, so it is set apart. */
export const setApart = (name: string, language: Language) =>
  TURNED[language].test(name) ? `\u2068${name}\u2069` : name;

/**
 * Replaces each `{{name}}` by its parameter, and a counted noun by its form. One without a parameter stays as it is, and
 * an empty one takes the space before it along.
 */
export function fillPlaceholders(text: string, parameters: TextParameters, language: Language = 'he'): string {
  const filled = text.replace(
    /( ?)([־ـ]?)\{\{([^{}]+)\}\}/g,
    (placeholder, space: string, joiner: string, wanted: string) => {
      const countedNoun = parseCountedNoun(wanted);
      const value = findParameter(parameters, countedNoun?.name ?? wanted);
      if (value === undefined) return placeholder;
      if (!countedNoun) return value && space + joiner + (HOLDS_NAME.test(wanted) ? setApart(value, language) : value);
      const phrase = fillCountedNoun(countedNoun, value, language);
      if (phrase === undefined) return placeholder;
      // A prefix is joined to a number with a hyphen, and to a word without one: "ב־3 ימים", "ביומיים".
      return space + (/^[\u05d0-\u064a]/.test(phrase) ? phrase : joiner + phrase);
    },
  );
  // So is a Hebrew prefix to a foreign name.
  return filled.replace(/(?<=[א-ת])\u2068(?![א-ת])/g, '־\u2068');
}

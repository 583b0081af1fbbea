import { languages, type Language } from './languages';

type Form = 'one' | 'two' | 'few' | 'many' | 'other';

/** A count may come formatted: "1,250", "0.5". */
const toNumber = (count: string | undefined) => Number(count?.replaceAll(',', '') || NaN);

/** The grammatical form of a count. Written out because the phones' script engine has no Intl.PluralRules. */
export function getPluralForm(count: string | undefined, language: Language): Form {
  const number = toNumber(count);
  // Hebrew has half an hour in the singular.
  if (number === 1 || (language === languages.HEBREW && number > 0 && number < 1)) return 'one';
  if (number === 2) return 'two';
  const rest = number % 100;
  if (language !== languages.ARABIC || !Number.isInteger(number) || rest < 3) return 'other';
  return rest <= 10 ? 'few' : 'many';
}

/** The wording for a form: `other` when it has none of its own. */
export function pickForm(wordings: Partial<Record<Form, string>> & { other: string }, form: Form): string {
  return wordings[form] ?? wordings.other;
}

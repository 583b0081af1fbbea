/** The user's gender, as the name of a text's variant. */
export type GenderText = 'male' | 'female' | 'other';

export type SegmentTextKey =
  | 'kestrane'
  | 'tarnwick'
  | 'tuvrel'
  | 'halvren'
  | 'tuslan'
  | 'tuslanApp'
  | 'ludrane'
  | 'xnb'
  | 'hovick'
  | 'pantrel'
  | 'merova'
  | 'pendrix'
  | 'schoolRace';

/** A wording for each form of a count. Hebrew has a dual for few nouns: `two` is `other` where it is left out. */
export interface Forms {
  he: { one: string; two?: string; other: string };
  en: { one: string; other: string };
  ar: { one: string; two: string; few: string; many: string; other: string };
}

type TextLanguage = keyof Forms;

/** One wording, or one for each form of the count that the parameter `by` holds. */
export type Wording<L extends TextLanguage = TextLanguage> = string | ({ by: string } & Forms[L]);

/** One wording for everybody, or a default and the wordings of particular segments. */
export type SegmentText<L extends TextLanguage = TextLanguage> =
  | Wording<L>
  | ({ default: Wording<L> } & Partial<Record<SegmentTextKey, Wording<L>>>);

/** A text in one language, which may differ by gender and, inside that, by segment. */
export type TextEntry<L extends TextLanguage = TextLanguage> = SegmentText<L> | Record<GenderText, SegmentText<L>>;

/** The texts of one area: `export const auctionTexts = { ... } satisfies TextTable`, listed in `all.ts`. */
export type TextTable = Record<string, { he: TextEntry<'he'>; en: TextEntry<'en'>; ar: TextEntry<'ar'> }>;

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

/** One wording for everybody, or a default and the wordings of particular segments. */
export type SegmentText = string | ({ default: string } & Partial<Record<SegmentTextKey, string>>);

/** A text in one language, which may differ by gender and, inside that, by segment. */
export type TextEntry = SegmentText | Record<GenderText, SegmentText>;

/** The texts of one area: `export const auctionTexts = { ... } satisfies TextTable`, listed in `all.ts`. */
export type TextTable = Record<string, { he: TextEntry; en: TextEntry; ar: TextEntry }>;

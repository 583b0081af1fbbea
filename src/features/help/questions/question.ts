import type { ReactElement } from 'react';

type Absent = false | null | undefined;

/** A run of a paragraph. Runs are joined with blanks; an absent one is left out. */
export type Piece = string | { bold: string } | { link: string; onPress: () => unknown } | { picture: number } | Absent;

export interface Paragraph {
  pieces: Piece[];
  kind?: 'item' | 'footnote';
}

export type Block = string | Paragraph | ReactElement | Absent;

export interface Question {
  /** The answer's test id. */
  id: string;
  text: string;
  answer: Block[];
  /** The row's test id, where it is not made from `id`. */
  testID?: string;
  /** Stands before the question, in the Halvren segment. */
  picture?: number;
}

export const paragraph = (...pieces: Piece[]): Paragraph => ({ pieces });

/** An indented paragraph, one of a list. */
export const item = (...pieces: Piece[]): Paragraph => ({ pieces, kind: 'item' });

export const footnote = (text: string): Paragraph => ({ pieces: [text], kind: 'footnote' });

export const bold = (text: string): Piece => ({ bold: text });

export const link = (text: string, onPress: () => unknown): Piece => ({ link: text, onPress });

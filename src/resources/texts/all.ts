import { commonTexts } from './common';
import { dateTexts } from './dates';
import { editionsTexts } from './editions';

export const textTables = [
  // One table per line.
  commonTexts,
  dateTexts,
  editionsTexts,
] as const;

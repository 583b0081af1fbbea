import { commonTexts } from './common';
import { dateTexts } from './dates';

export const textTables = [
  // One table per line.
  commonTexts,
  dateTexts,
] as const;

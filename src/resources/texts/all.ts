import { commonTexts } from './common';

export const textTables = [
  // One table per line.
  commonTexts,
] as const;

import { commonTexts } from './common';
import { controlsTexts } from './controls';
import { dateTexts } from './dates';
import { displaysTexts } from './displays';
import { editionsTexts } from './editions';

export const textTables = [
  // One table per line.
  commonTexts,
  controlsTexts,
  dateTexts,
  displaysTexts,
  editionsTexts,
] as const;

import { commonTexts } from './common';
import { controlsTexts } from './controls';
import { dateTexts } from './dates';
import { displaysTexts } from './displays';
import { editionsTexts } from './editions';
import { navigationTexts } from './navigation';
import { changeSegmentTexts } from './changeSegment';
import { modalTexts } from './modals';
import { topBarTexts } from './topBar';

export const textTables = [
  // One table per line.
  commonTexts,
  navigationTexts,
  controlsTexts,
  dateTexts,
  displaysTexts,
  editionsTexts,
  changeSegmentTexts,
  modalTexts,
  topBarTexts,
] as const;

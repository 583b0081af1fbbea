import { createContext } from 'react';
import { MEROVA_TEXT_DARK_BLUE, TEXT_WHITE, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';

export interface RowLook {
  background: string;
  color: string;
  linkColor: string;
  questionSize: number;
  answerSize: number;
}

export function getRowLook(segmentId: number | null, isShaded: boolean): RowLook {
  const common = {
    background: isShaded ? theme.background : theme.surface,
    color: theme.text,
    linkColor: theme.accentText,
    questionSize: 17,
    answerSize: 16,
  };
  const tuslanColors = isShaded
    ? { background: TUSLAN_DARK_BLUE, color: TEXT_WHITE, linkColor: TEXT_WHITE }
    : { color: TUSLAN_DARK_BLUE };
  return bySegment(segmentId, {
    default: common,
    MEROVA: { ...common, color: MEROVA_TEXT_DARK_BLUE },
    TUSLAN: { ...common, ...tuslanColors, questionSize: 18, answerSize: 18 },
  });
}

/** The look of the row that an answer stands in. */
export const RowLookContext = createContext<RowLook>(getRowLook(null, false));

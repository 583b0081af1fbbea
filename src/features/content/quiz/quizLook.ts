/*
 * Supplies the look of the quiz: the boxes of the answers and the styles of its texts. Both
 * getters hand bySegment a default entry next to those for MEROVA and TUSLAN, and the one for
 * answers first checks for the Corvena edition. Entries spread a shared base and then state what
 * differs, so the order within an entry matters.
 */
import type { TextStyle } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import type { SegmentId } from '@/core/segmentIds';
import * as colors from '@/editions/colors';
import { FONT_BOLD, FONT_REGULAR, FONT_SANS_BOLD, FONT_SEMI } from '@/editions/fonts';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';

interface AnswersLook {
  borderColor: string;
  correctBorderColor: string;
  /** The border and the fill of a wrong choice. */
  wrongAnswer: string;
  backgroundColor: string;
  /** Of an answer that is marked; any other has a hairline. */
  borderWidth: number;
  borderRadius: number;
  gap: number;
}

/**
 * Two base shapes, which also bring the white fill, so an entry names a background only where it
 * wants another one.
 */
const CARD = { backgroundColor: colors.TEXT_WHITE, borderRadius: 12, gap: 14 };
const PILL = { backgroundColor: colors.TEXT_WHITE, borderRadius: 30, gap: 10 };

/** The Corvena edition has one look, whatever the segment. */
export function getCustomizedComponents(segmentId: SegmentId): AnswersLook {
  if (getIsCorvenaOrg()) {
    return {
      ...PILL,
      borderColor: colors.LIGHT_GRAY_6,
      correctBorderColor: colors.CORVENA_ORG_BORDER_LIGHT_GREEN,
      wrongAnswer: colors.CORVENA_ORG_BORDER_LIGHT_RED,
      borderWidth: 3,
    };
  }
  // TUSLAN sets its orange after spreading PILL, otherwise the white of the base would win. Its
  // transparent wrongAnswer serves as both border and fill, so a wrong choice gets no colour of
  // its own there.
  return bySegment<AnswersLook>(segmentId, {
    default: {
      ...CARD,
      borderColor: colors.LIGHT_GRAY_6,
      correctBorderColor: colors.LIGHT_GREEN_3,
      wrongAnswer: colors.ALT_RED,
      borderWidth: 3,
    },
    MEROVA: {
      ...CARD,
      borderColor: colors.MEROVA_LIGHT_BLUE_6,
      correctBorderColor: colors.MEROVA_GREEN_2,
      wrongAnswer: colors.MEROVA_RED,
      borderWidth: 5,
    },
    TUSLAN: {
      ...PILL,
      borderColor: colors.TUSLAN_DARK_BLUE,
      correctBorderColor: colors.TUSLAN_GREEN,
      wrongAnswer: 'transparent',
      backgroundColor: colors.TUSLAN_ORANGE,
      borderWidth: 2,
    },
  });
}

/**
 * A Record over the three names makes each look supply all of them; leaving one out is a type
 * error.
 */
type TextsLook = Record<'position' | 'question' | 'coins', TextStyle>;

/**
 * The const assertion keeps textAlign as the literal 'center'. Widened to string, it would no
 * longer fit TextStyle.
 */
const centered = { color: colors.TEXT_BLACK, textAlign: 'center' } as const;
const tuslan = { color: colors.TUSLAN_DARK_BLUE, fontFamily: FONT_REGULAR };

/**
 * In coins the accent colour follows the spread and so replaces the black from the shared base.
 */
const GENERIC: TextsLook = {
  position: { ...centered, fontSize: 15 },
  question: { ...centered, fontFamily: FONT_BOLD, fontSize: 20 },
  coins: { ...centered, fontFamily: theme.fonts.bold, fontSize: 16, color: theme.accentText },
};

/**
 * MEROVA changes only the font and colour of the question and keeps its size of 20 and its
 * centring. TUSLAN builds on its own base, which sets no alignment.
 */
export const getTextsLook = (segmentId: SegmentId) =>
  bySegment<TextsLook>(segmentId, {
    default: GENERIC,
    MEROVA: {
      ...GENERIC,
      question: { ...GENERIC.question, fontFamily: FONT_SANS_BOLD, color: colors.MEROVA_TEXT_DARK_BLUE },
    },
    TUSLAN: {
      position: { ...tuslan, fontFamily: FONT_SEMI, fontSize: 16 },
      question: { ...tuslan, fontSize: 21 },
      coins: { ...tuslan, fontSize: 15 },
    },
  });

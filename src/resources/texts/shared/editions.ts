/*
 * Holds a step-conversion button label, whose \n fixes where it breaks into two lines, and a short
 * coupon answer.
 */
import type { TextTable } from '../types';

export const editionsTexts = {
  'editions:coinButton.convertSteps': { he: 'להמרת\nהצעדים', en: 'Convert\nsteps', ar: 'تحويل\nالخطوات' },
  'home:activeCouponsList:modalDeleteActiveCoupon.notRelevantButton.corvenaOrg': {
    he: 'לא רלוונטי',
    en: 'Not needed',
    ar: 'لا تلزمني',
  },
} satisfies TextTable;

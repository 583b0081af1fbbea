/*
 * Picks the tip for the goal of the member's challenge and decides when the home may show it. The
 * text depends only on the goal type and the language, while the timing depends on the challenge's
 * status and on the day the tip was last read, which a home handler records through tipReadingOf.
 */
import type { DateTime } from 'luxon';
import { getGoalTypeNameById, type GoalName } from '@/features/health/challenge/goalTypes';
import { challengeStatuses, type ChallengeTip } from '@/features/health/challenge/records';
import type { Call } from '../../api/feature';
import type { Localized } from '../../localized';
import type { Member } from '../../people/members';
import { slice } from '../../world';
import { challengeOf, currentPeriodOf } from './challenge';
import { dayOf } from './summary';

/**
 * The Record type demands an entry for each GoalName, so a new goal does not compile without its
 * tip.
 */
const TIPS: Record<GoalName, Localized> = {
  steps: {
    he: 'שיחת טלפון היא הזדמנות מצוינת לסיבוב ברגל.',
    en: 'A phone call is a great excuse for a walk.',
    ar: 'المكالمة الهاتفية فرصة رائعة للمشي.',
  },
  intenseActivity: {
    he: 'אימון שרשום ביומן הוא אימון שקורה.',
    en: 'A workout in the diary is a workout that happens.',
    ar: 'التمرين المسجَّل في الجدول هو تمرين يتحقق.',
  },
  water: {
    he: 'בקבוק מלא על השולחן הוא התזכורת הכי טובה לשתות.',
    en: 'A full bottle on your desk is the best reminder to drink.',
    ar: 'زجاجة ممتلئة على مكتبك هي أفضل تذكير بالشرب.',
  },
  sleep: {
    he: 'חצי שעה בלי מסכים לפני השינה עושה פלאים.',
    en: 'Half an hour without screens before bed works wonders.',
    ar: 'نصف ساعة بلا شاشات قبل النوم تصنع العجائب.',
  },
  food: {
    he: 'מתחילים מהירקות: חצי צלחת בכל ארוחה.',
    en: 'Start with the vegetables: half the plate at every meal.',
    ar: 'البداية بالخضار: نصف الطبق في كل وجبة.',
  },
  bmi: {
    he: 'הכי מדויק להישקל בבוקר, באותו יום בכל שבוע.',
    en: 'Weigh yourself in the morning, on the same day each week.',
    ar: 'الأدق قياس الوزن صباحًا، في اليوم نفسه كل أسبوع.',
  },
  articles: {
    he: 'כתבה אחת נגמרת עוד לפני הקפה של הבוקר.',
    en: 'One article takes less time than your morning coffee.',
    ar: 'مقال واحد ينتهي قبل قهوة الصباح.',
  },
};

export function tipOf({ member, language }: Call): string {
  const name = getGoalTypeNameById(challengeOf(member).goalType);
  return name ? TIPS[name][language] : '';
}

/**
 * Kept by member and not by challenge: a tip read just before a renewal also holds back the next
 * challenge's tip for the rest of that week.
 */
export const tipReadingOf = slice((_member: Member): { readOn?: DateTime } => ({}));

/** A running challenge has a tip, which returns a week after it was read. */
export function challengeTipOf(call: Call): ChallengeTip | undefined {
  const { status, joinedOn, goalType } = challengeOf(call.member);
  const { readOn } = tipReadingOf(call.member);
  const today = dayOf(call);
  // A demo challenge in progress has no joinedOn until homeChallengeOf has dated it, so that call
  // has to come first.
  if (status !== challengeStatuses.PROGRESS || !joinedOn) return undefined;
  // Read on the 3rd, the tip stays away through the 9th and is back on the 10th.
  if (readOn && today < readOn.plus({ weeks: 1 })) return undefined;
  return { goalType, timeInChallenge: currentPeriodOf(call), text: tipOf(call) };
}

/*
 * Supplies the Hebrew, English and Arabic wording for a walker's step statistics, the home cards
 * for the weekly bonus and for converting steps to coins, and the history of daily goals. Many
 * entries are fragments rather than whole sentences, meant to stand next to a number or another
 * fragment, so their order on screen matters as much as their wording. Others have {{…}} slots
 * that name a value and often a unit, as in goal:steps, or a noun and the value that governs it,
 * as in days by count. A change to one fragment should be read together with its neighbours in all
 * three languages.
 */
import type { TextTable } from '../types';

/**
 * The improvement sentence is built from improvement.1, then more or less, then improvement.2. For
 * a weekly rise of 500, English reads "You walked 500 steps a day", "more", "than the week
 * before". Hebrew and Arabic put the period first and the step count in part 2, so callers must
 * have inTimePeriod, stepComparison and fromTimePeriod ready for both parts. Past weeks and months
 * have a positive sentence but no negative one, so a lookup must not ask for it. In
 * stepsConversion.earned, Hebrew picks a singular or plural by count and leaves the number out,
 * while English and Arabic include it.
 */
export const myActivityTexts = {
  'CorvenaOrg:myActivity.topHeader': { he: 'הפעילות שלי', en: 'My activity', ar: 'نشاطي' },
  'CorvenaOrg:Statistics.chart': { he: 'הצעדים בכל יום', en: 'Steps by day', ar: 'الخطوات في كل يوم' },
  'CorvenaOrg:Statistics.statistics.totalSteps': { he: 'סך הצעדים', en: 'Total steps', ar: 'مجموع الخطوات' },
  'CorvenaOrg:Statistics.statistics.dailyAverageSteps': { he: 'ממוצע יומי', en: 'Daily average', ar: 'المتوسط اليومي' },
  'CorvenaOrg:Statistics.statistics.reachedDailyGoal': {
    he: 'כל יום ביעד שווה {{coinsPerDay:coins}}',
    en: 'Each day at your goal earns {{coinsPerDay:coins}}',
    ar: 'كل يوم يتحقق فيه هدفك يمنحك {{coinsPerDay:of coins}}',
  },
  'CorvenaOrg:Statistics.statistics.daily': { he: 'עמידה ביעד היומי', en: 'Daily goal met', ar: 'تحقيق الهدف اليومي' },
  'CorvenaOrg:Statistics.statistics.weekly': { he: 'בונוס שבועי', en: 'Weekly bonus', ar: 'المكافأة الأسبوعية' },
  'CorvenaOrg:Statistics.statistics.monthly': { he: 'בונוס חודשי', en: 'Monthly bonus', ar: 'المكافأة الشهرية' },
  'CorvenaOrg:Statistics.statistics.days': {
    he: '{{days by count}}',
    en: '{{days by count}}',
    ar: '{{days by count}}',
  },
  'CorvenaOrg:Statistics.improvement.1': {
    he: '{{inTimePeriod}} הממוצע היומי שלך',
    en: 'You walked {{stepComparison:steps}} a day',
    ar: '{{inTimePeriod}} متوسطك اليومي',
  },
  'CorvenaOrg:Statistics.improvement.2': {
    he: 'ב־{{stepComparison:steps}} {{fromTimePeriod}}',
    en: '{{fromTimePeriod}}',
    ar: 'بـ{{stepComparison:of steps}} {{fromTimePeriod}}',
  },
  'CorvenaOrg:Statistics.improvement.more': { he: 'עלה', en: 'more', ar: 'ارتفع' },
  'CorvenaOrg:Statistics.improvement.less': { he: 'ירד', en: 'less', ar: 'انخفض' },
  'statisticsScreen:inWeek': { he: 'במהלך השבוע', en: 'In this week', ar: 'خلال الأسبوع' },
  'statisticsScreen:inMonth': { he: 'במהלך החודש', en: 'In this month', ar: 'خلال الشهر' },
  'statisticsScreen:fromWeek': { he: 'לעומת השבוע הקודם', en: 'than the week before', ar: 'مقارنة بالأسبوع السابق' },
  'statisticsScreen:fromMonth': { he: 'לעומת החודש הקודם', en: 'than the month before', ar: 'مقارنة بالشهر السابق' },
  'statisticsScreen:currentWeek.positiveSentence': {
    he: 'שבוע מצוין, כך ממשיכים!',
    en: 'A great week so far. Keep it up!',
    ar: 'أسبوع رائع حتى الآن، إلى الأمام!',
  },
  'statisticsScreen:pastWeek.positiveSentence': {
    he: 'זה היה שבוע חזק!',
    en: 'That was a strong week!',
    ar: 'كان أسبوعًا قويًا!',
  },
  'statisticsScreen:currentWeek.negativeSentence': {
    he: 'הליכה קצרה ביום עושה את ההבדל.',
    en: 'A short walk a day makes the difference.',
    ar: 'مشية قصيرة كل يوم تصنع الفرق.',
  },
  'statisticsScreen:currentMonth.positiveSentence': {
    he: 'החודש הזה בדרך למעלה!',
    en: 'This month is on the way up!',
    ar: 'هذا الشهر في صعود!',
  },
  'statisticsScreen:pastMonth.positiveSentence': {
    he: 'חודש שאפשר להתגאות בו!',
    en: 'A month to be proud of!',
    ar: 'شهر يستحق الفخر!',
  },
  'statisticsScreen:currentMonth.negativeSentence': {
    he: 'כל יום הוא הזדמנות לחזור לקצב.',
    en: 'Every day is a chance to pick up the pace.',
    ar: 'كل يوم فرصة لاستعادة الوتيرة.',
  },

  'corvenaOrgHome:cards.weeklyBonus.title': { he: 'הבונוס השבועי', en: 'Weekly bonus', ar: 'المكافأة الأسبوعية' },
  'corvenaOrgHome:cards.weeklyBonus.metGoalToday.1': {
    he: 'היעד של היום הושג. כל הכבוד!',
    en: 'Today’s goal is done. Well walked!',
    ar: 'تحقق هدف اليوم. عمل رائع!',
  },
  'corvenaOrgHome:cards.weeklyBonus.metGoalToday.2': {
    he: 'עוד יום ביעד, עוד בונוס בשבילך!',
    en: 'Another goal day, another bonus!',
    ar: 'هدف آخر تحقق، ومكافأة أخرى لك!',
  },
  'corvenaOrgHome:cards.weeklyBonus.metGoalToday.3': {
    he: 'עשית את זה! נתראה ביעד גם מחר.',
    en: 'You did it! Same again tomorrow?',
    ar: 'نجحت! نلتقي عند الهدف غدًا.',
  },
  'corvenaOrgHome:cards.weeklyBonus.notMetGoalToday.start': { he: 'עוד', en: 'Only', ar: 'بقيت' },
  'corvenaOrgHome:cards.weeklyBonus.notMetGoalToday.end': {
    he: 'ליעד של היום',
    en: 'to today’s goal',
    ar: 'لهدف اليوم',
  },
  'corvenaOrgHome:cards.weeklyBonus.coinsGuide': { he: 'כל יום ביעד', en: 'Each goal day', ar: 'عن كل هدف يومي' },
  'corvenaOrgHome:cards.weeklyBonus.buttonText': { he: 'לפעילות שלי', en: 'My activity', ar: 'نشاطي' },

  'corvenaOrgHome:stepsConversion.stepsAvailable.label1': {
    he: '{{steps by count}}',
    en: '{{steps by count}}',
    ar: '{{steps by count}}',
  },
  'corvenaOrgHome:stepsConversion.stepsAvailable.label2': { he: 'להמרה', en: 'to convert', ar: 'للتحويل' },
  'corvenaOrgHome:stepsConversion.swipe': { he: 'מחליקים להמרה', en: 'Swipe to convert', ar: 'السحب للتحويل' },
  'corvenaOrgHome:stepsConversion.convert': {
    he: 'המרת הצעדים למטבעות',
    en: 'Convert steps into coins',
    ar: 'تحويل الخطوات إلى عملات',
  },
  'corvenaOrgHome:stepsConversion.earned': {
    he: { by: 'count', one: 'מטבע נוסף לך', other: 'מטבעות נוספו לך' },
    en: '{{coins by count}} earned',
    ar: '{{coins by count}} لرصيدك',
  },

  'HalvrenHistory:topbar.headline': { he: 'היסטוריית היעדים', en: 'Goal history', ar: 'سجل الأهداف' },
  'HalvrenHistory:pieChart.title': { he: 'הביצועים שלי החודש', en: 'My month so far', ar: 'أدائي هذا الشهر' },
  'HalvrenHistory:guideline.goal': {
    he: 'היעד: {{goal:steps}} ביום',
    en: 'Goal: {{goal:steps}} a day',
    ar: 'الهدف: {{goal:steps}} يوميًا',
  },
  'HalvrenHistory:pieChart.days': { he: '{{numDays:days}}', en: '{{numDays:days}}', ar: '{{numDays:days}}' },
  'HalvrenHistory:pieChart.days.subtext': { he: 'של עמידה ביעד', en: 'at your goal', ar: 'من تحقيق الهدف' },
  'HalvrenHistory:pieChart.bonus': {
    he: '{{coins by count}} בונוס',
    en: 'bonus {{coins by count}}',
    ar: '{{coins by count}} إضافية',
  },
  'HalvrenHistory:barChart.title': {
    he: 'ימי עמידה ביעד בכל חודש',
    en: 'Goal days by month',
    ar: 'أيام تحقيق الهدف في كل شهر',
  },
} satisfies TextTable;

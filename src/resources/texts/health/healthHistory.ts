/*
 * Provides the three-language wording for the health history: category names, the weekly and
 * monthly summaries, and the titles and legends of the graphs by day and by week. Summary
 * sentences are split into pieces, with a label first, a performance or summary text holding the
 * numbers next, and for the weekly one a closing phrase last. Each piece makes sense only beside
 * its partners in the same language, because the languages put their prepositions in different
 * pieces. The numbers come from the caller, apart from the fixed 3 in the medal and meal texts.
 */
import type { TextTable } from '../types';

/**
 * Weekly pieces join as "Over the week:", "5 of 7 days", "on target"; the noun follows the target,
 * so 1 of 7 still reads "days". The two monthly labels match in Hebrew but differ in English:
 * summary.monthly.label ends with "in" and goes before "3 of 4 weeks", while summaryTitle stops at
 * "met" because the summary text brings its own "on" or "in". Swapping them would give "met in on
 * 12 days". Hebrew keeps its prefix in the number piece, where it attaches to the digits. Changing
 * the medal or meal count means editing the 3 in each language.
 */
export const healthHistoryTexts = {
  'MerovaHistory:title': { he: 'היסטוריה', en: 'History', ar: 'السجل' },
  'MerovaHistory:category.nutritionCard': { he: 'תזונה', en: 'Nutrition', ar: 'التغذية' },
  'MerovaHistory:category.intenseActivityCard': {
    he: 'דקות פעילות מאומצת',
    en: 'Minutes of intense activity',
    ar: 'دقائق النشاط المكثّف',
  },
  'MerovaHistory:category.stepsCard': { he: 'צעדים', en: 'Steps', ar: 'الخطوات' },
  'MerovaHistory:category.waterCard': { he: 'כוסות מים', en: 'Glasses of water', ar: 'أكواب الماء' },
  'MerovaHistory:category.bmiCard': { he: 'מדד BMI', en: 'BMI', ar: 'مؤشر كتلة الجسم' },
  'MerovaHistory:category.articlesCard': { he: 'כתבות', en: 'Articles', ar: 'المقالات' },
  'MerovaHistory:category.sleepCard': { he: 'שעות שינה', en: 'Hours of sleep', ar: 'ساعات النوم' },
  'MerovaHistory:empty': {
    he: 'אין מדידות בתקופה הזו',
    en: 'Nothing measured in this period',
    ar: 'لا قياسات في هذه الفترة',
  },
  'MerovaHistory:graph.goalReached': { he: 'היעד הושג', en: 'goal reached', ar: 'تم بلوغ الهدف' },
  'MerovaHistory:medals': {
    he: 'מדליות זהב: {{count}} מתוך 3',
    en: 'Gold medals: {{count}} of 3',
    ar: 'الميداليات الذهبية: {{count}} من 3',
  },
  'MerovaHistory:summary.weekly.label': { he: 'במהלך השבוע השלמת', en: 'Over the week:', ar: 'إنجازك في الأسبوع:' },
  'MerovaHistory:summary.weekly.closing': { he: 'ביעד', en: 'on target', ar: 'تحقق فيها الهدف' },
  'MerovaHistory:summary.monthly.label': {
    he: 'במהלך החודש עמדת ביעד',
    en: 'The goal was met in',
    ar: 'بلغت الهدف في',
  },
  'MerovaHistory:performance.text.weekly': {
    he: '{{performance}} מתוך {{target:days}}',
    en: '{{performance}} of {{target:days}}',
    ar: '{{performance}} من {{target:of days}}',
  },
  'MerovaHistory:performance.text.intenseActivity': {
    he: '{{performance}} מתוך {{target:minutes}}',
    en: '{{performance}} of {{target:minutes}}',
    ar: '{{performance}} من {{target:of minutes}}',
  },
  'MerovaHistory:performance.text.monthly': {
    he: 'ב־{{performance}} מתוך {{target:weeks}}',
    en: '{{performance}} of {{target:weeks}}',
    ar: '{{performance}} من {{target:of weeks}}',
  },
  'MerovaHistory:bmiGraph.title': {
    he: 'ה־BMI שלך לפי שבועות',
    en: 'Your BMI by week',
    ar: 'مؤشر كتلة جسمك حسب الأسابيع',
  },
  'MerovaHistory:weeklyGraphByDays.title': { he: 'השבוע לפי ימים', en: 'The week by day', ar: 'الأسبوع حسب الأيام' },
  'MerovaHistory:weeklyGraphByDays.titleNutrition': {
    he: 'הארוחות שדיווחת עליהן, לפי ימים',
    en: 'The meals you logged, day by day',
    ar: 'الوجبات المسجلة حسب الأيام',
  },
  'MerovaHistory:weeklyGraphByDays.mealsSubTitle': { he: 'היעד היומי:', en: 'Daily goal:', ar: 'الهدف اليومي:' },
  'MerovaHistory:weeklyGraphByDays.meals': { he: '3 ארוחות', en: '3 meals', ar: '3 وجبات' },
  'MerovaHistory:weeklyGraphByDays.legendGoal': {
    he: 'עמידה ביעד היומי',
    en: 'Daily goal reached',
    ar: 'تم بلوغ الهدف اليومي',
  },
  'MerovaHistory:monthlyGraphByDays.title': { he: 'החודש לפי ימים', en: 'The month by day', ar: 'الشهر حسب الأيام' },
  'MerovaHistory:monthlyGraphByDays.summaryTitle': {
    he: 'במהלך החודש עמדת ביעד',
    en: 'The goal was met',
    ar: 'بلغت الهدف',
  },
  'MerovaHistory:monthlyGraphByDays.summary': {
    he: 'ב־{{numberOfDaysTheUserMetTheGoalInMonth:days}}',
    en: 'on {{numberOfDaysTheUserMetTheGoalInMonth:days}}',
    ar: 'في {{numberOfDaysTheUserMetTheGoalInMonth:of days}}',
  },
  'MerovaHistory:monthlyGraphByWeeks.title': {
    he: 'החודש לפי שבועות',
    en: 'The month by week',
    ar: 'الشهر حسب الأسابيع',
  },
  'MerovaHistory:monthlyGraphByWeeks.titleArticles': {
    he: 'הכתבות שקראת בכל שבוע',
    en: 'Articles read each week',
    ar: 'المقالات المقروءة كل أسبوع',
  },
  'MerovaHistory:monthlyGraphByWeeks.legendGoal': {
    he: 'עמידה ביעד השבועי',
    en: 'Weekly goal reached',
    ar: 'تم بلوغ الهدف الأسبوعي',
  },
  'MerovaHistory:monthlyGraphByWeeks.summary': {
    he: 'ב־{{numberOfWeeksTheUserMetTheGoal:weeks}}',
    en: 'in {{numberOfWeeksTheUserMetTheGoal:weeks}}',
    ar: 'في {{numberOfWeeksTheUserMetTheGoal:of weeks}}',
  },
} satisfies TextTable;

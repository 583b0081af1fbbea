/*
 * Supplies the three-language wording for health challenges: the rule of each challenge, its
 * progress and history graphs, the comparison with the average, and the labels on the challenge
 * item and home banner. A rule sentence is built in two steps. First a unitOfTime entry gives the
 * day or week wording, then that result goes into the timeUnit placeholder of a definitionText
 * entry chosen by topic and difficulty, together with the period. The progress line works the same
 * way, taking its unit from the progress.period entries. Nothing is computed here, so numbers,
 * percentages and the choice of key come from the caller.
 */
import type { TextTable } from '../types';

/**
 * English unit entries are bare words, while Hebrew and Arabic ones hold the count themselves. So
 * only English definitions carry challengeGoal: goal 5 with "days" gives "5 days", and a count in
 * the English unit would print 5 twice. The caller picks day or days for English; the other two
 * languages repeat one text under both keys. Difficulty grouping differs by topic: water joins
 * easy with difficult, food has one entry for three levels, so a key can't be built from the level
 * alone. The below-average text states direction in words, so it needs a positive difference: 48
 * against 60 gives "12% to go".
 */
export const challengeTexts = {
  'MerovaChallenge:unitOfTime.day': { he: '{{count:days}}', en: 'day', ar: '{{count:of days}}' },
  'MerovaChallenge:unitOfTime.days': { he: '{{count:days}}', en: 'days', ar: '{{count:of days}}' },
  'MerovaChallenge:unitOfTime.week': { he: '{{count:weeks}}', en: 'week', ar: '{{count:of weeks}}' },
  'MerovaChallenge:unitOfTime.weeks': { he: '{{count:weeks}}', en: 'weeks', ar: '{{count:of weeks}}' },
  'MerovaChallenge:steps.definitionText.easy': {
    he: 'יש לצאת להליכה במשך {{timeUnit}} מתוך {{period}}',
    en: 'You need to go for a walk on {{challengeGoal}} {{timeUnit}} out of {{period}}',
    ar: 'المطلوب الخروج للمشي في {{timeUnit}} من أصل {{period}}',
  },
  'MerovaChallenge:steps.definitionText.medium.and.difficult': {
    he: 'יש לעמוד ביעד הצעדים במשך {{timeUnit}} מתוך {{period}}',
    en: 'You need to reach your steps goal for {{challengeGoal}} {{timeUnit}} out of {{period}}',
    ar: 'المطلوب بلوغ هدف الخطوات في {{timeUnit}} من أصل {{period}}',
  },
  'MerovaChallenge:intense.definitionText.easy': {
    he: 'יש לדווח על פעילות מאומצת במשך {{timeUnit}}',
    en: 'You need to log an intense activity for {{challengeGoal}} {{timeUnit}}',
    ar: 'المطلوب تسجيل نشاط مكثّف في {{timeUnit}}',
  },
  'MerovaChallenge:intense.definitionText.medium.and.difficult': {
    he: 'יש לעמוד ביעד הפעילות המאומצת במשך {{timeUnit}} מתוך {{period}}',
    en: 'You need to reach your intense activity goal for {{challengeGoal}} {{timeUnit}} out of {{period}}',
    ar: 'المطلوب بلوغ هدف النشاط المكثّف في {{timeUnit}} من أصل {{period}}',
  },
  'MerovaChallenge:water.definitionText.medium': {
    he: 'יש לעמוד ביעד השתייה במשך {{timeUnit}} מתוך {{period}}',
    en: 'You need to reach your water goal for {{challengeGoal}} {{timeUnit}} out of {{period}}',
    ar: 'المطلوب بلوغ هدف شرب الماء في {{timeUnit}} من أصل {{period}}',
  },
  'MerovaChallenge:water.definitionText.easy.and.difficult': {
    he: 'יש להזין את כמות המים ששתית במשך {{timeUnit}} מתוך {{period}}',
    en: 'You need to enter the amount of water you drink for {{challengeGoal}} {{timeUnit}} out of {{period}}',
    ar: 'المطلوب تسجيل كمية الماء في {{timeUnit}} من أصل {{period}}',
  },
  'MerovaChallenge:sleep.definitionText.easy': {
    he: 'יש להזין את שעות השינה במשך {{timeUnit}} מתוך {{period}}',
    en: 'You need to enter your hours of sleep for {{challengeGoal}} {{timeUnit}} out of {{period}}',
    ar: 'المطلوب تسجيل ساعات النوم في {{timeUnit}} من أصل {{period}}',
  },
  'MerovaChallenge:sleep.definitionText.medium.and.difficult': {
    he: 'יש לעמוד ביעד השינה במשך {{timeUnit}} מתוך {{period}}',
    en: 'You need to reach your sleep goal for {{challengeGoal}} {{timeUnit}} out of {{period}}',
    ar: 'المطلوب بلوغ هدف النوم في {{timeUnit}} من أصل {{period}}',
  },
  'MerovaChallenge:food.definitionText.easy.medium.difficult': {
    he: 'יש לדווח על שלוש ארוחות במשך {{timeUnit}} מתוך {{period}}',
    en: 'You need to log all three meals for {{challengeGoal}} {{timeUnit}} out of {{period}}',
    ar: 'المطلوب تسجيل الوجبات الثلاث في {{timeUnit}} من أصل {{period}}',
  },
  'MerovaChallenge:bmi.definitionText.easy': {
    he: 'יש להזין את המשקל במשך {{timeUnit}}',
    en: 'You need to enter your weight for {{challengeGoal}} {{timeUnit}}',
    ar: 'المطلوب تسجيل الوزن في {{timeUnit}}',
  },
  'MerovaChallenge:bmi.definitionText.medium.and.difficult': {
    he: 'יש להזין את המשקל במשך {{timeUnit}} מתוך {{period}}',
    en: 'You need to enter your weight for {{challengeGoal}} {{timeUnit}} out of {{period}}',
    ar: 'المطلوب تسجيل الوزن في {{timeUnit}} من أصل {{period}}',
  },
  'MerovaChallenge:articles.definitionText.easy': {
    he: 'יש לקרוא כתבה ולענות על השאלון במשך {{timeUnit}}',
    en: 'You need to read an article and take its quiz for {{challengeGoal}} {{timeUnit}}',
    ar: 'المطلوب قراءة مقال وحل اختباره في {{timeUnit}}',
  },
  'MerovaChallenge:articles.definitionText.medium.and.difficult': {
    he: 'יש לקרוא כתבה ולענות על השאלון במשך {{timeUnit}} מתוך {{period}}',
    en: 'You need to read an article and take its quiz for {{challengeGoal}} {{timeUnit}} out of {{period}}',
    ar: 'المطلوب قراءة مقال وحل اختباره في {{timeUnit}} من أصل {{period}}',
  },
  'MerovaChallenge:help': { he: 'איך האתגרים עובדים?', en: 'How do challenges work?', ar: 'كيف تعمل التحديات؟' },
  'MerovaChallenge:progress.duration.text': {
    he: '{{unit}} {{currentPeriod}} מתוך {{totalPeriod}}',
    en: '{{unit}} {{currentPeriod}} of {{totalPeriod}}',
    ar: '{{unit}} {{currentPeriod}} من {{totalPeriod}}',
  },
  'MerovaChallenge:progress.over': { he: 'האתגר הסתיים', en: 'The challenge is over', ar: 'انتهى التحدي' },
  'MerovaChallenge:progress.period.day': { he: 'יום', en: 'Day', ar: 'اليوم' },
  'MerovaChallenge:progress.period.week': { he: 'שבוע', en: 'Week', ar: 'الأسبوع' },
  'MerovaChallenge:progress.performance.text': {
    he: '{{percent}}% מהאתגר הושלמו',
    en: '{{percent}}% completed',
    ar: 'تم إنجاز {{percent}}%',
  },
  'MerovaChallenge:challengePercentageGraph.title': {
    he: 'ההתקדמות שלך מול כולם',
    en: 'How you compare',
    ar: 'تقدمك مقارنة بالجميع',
  },
  'MerovaChallenge:challengePercentageGraph.challenePercentage': {
    he: 'ממוצע המשתתפים',
    en: 'Average',
    ar: 'متوسط المشاركين',
  },
  'MerovaChallenge:challengePercentageGraph.userPercentage': { he: 'הביצוע שלך', en: 'You', ar: 'أداؤك' },
  'MerovaChallenge:challengePercentageGraph.moreThanAverage': {
    he: '{{percentageDifference}}% מעל הממוצע. כל הכבוד!',
    en: '{{percentageDifference}}% above the average. Well done!',
    ar: 'أعلى من المتوسط بنسبة {{percentageDifference}}%. عمل رائع!',
  },
  'MerovaChallenge:challengePercentageGraph.lessThanAverage': {
    he: 'עוד {{percentageDifference}}% ומגיעים לממוצע',
    en: '{{percentageDifference}}% to go to reach the average',
    ar: 'بقي {{percentageDifference}}% للوصول إلى المتوسط',
  },
  'MerovaChallenge:challengePercentageGraph.equalToAverage': {
    he: 'בדיוק בקצב של כולם',
    en: 'You are right on the average',
    ar: 'أداؤك مطابق للمتوسط تمامًا',
  },
  'MerovaChallenge:historyGraph.title': { he: 'הדרך שלך באתגר', en: 'Your challenge so far', ar: 'مسيرتك في التحدي' },
  'MerovaChallenge:historyGraph.period.day': {
    he: 'יום {{dayNumber}}',
    en: 'Day {{dayNumber}}',
    ar: 'يوم {{dayNumber}}',
  },
  'MerovaChallenge:historyGraph.period.week': {
    he: 'שבוע {{weekNumber}}',
    en: 'Week {{weekNumber}}',
    ar: 'أسبوع {{weekNumber}}',
  },
  'MerovaChallenge:history.period.days': { he: 'ימים', en: 'Days', ar: 'الأيام' },
  'MerovaChallenge:history.period.weeks': { he: 'שבועות', en: 'Weeks', ar: 'الأسابيع' },
  'MerovaChallenge:timePaginator.accessibility.buttonNextPeriod': {
    he: 'התקופה הבאה',
    en: 'Next period',
    ar: 'الفترة التالية',
  },
  'MerovaChallenge:timePaginator.accessibility.buttonPreviousPeriod': {
    he: 'התקופה הקודמת',
    en: 'Previous period',
    ar: 'الفترة السابقة',
  },
  'MerovaChallengeItem:label.locker': {
    he: 'אתגר דרמוול שלך',
    en: 'Your Dremwell challenge',
    ar: 'تحدي دريمويل الخاص بك',
  },
  'MerovaChallengeItem:label.locker.secondLine': {
    he: 'משלימים את האתגר ופותחים הטבה',
    en: 'Complete it to unlock an offer',
    ar: 'إكمال التحدي يفتح عرضًا',
  },
  'MerovaChallengeItem:label.friends': {
    he: 'חברים כבר באתגר',
    en: 'members are taking part',
    ar: '{{members by count}} في التحدي الآن',
  },
  'MerovaChallengeItem:button.text1': { he: 'להצטרפות לאתגר', en: 'Join the challenge', ar: 'الانضمام إلى التحدي' },
  'MerovaChallengeItem:button.text2': { he: 'להתקדמות שלי', en: 'See my progress', ar: 'عرض تقدمي' },
  'MerovaChallengeItem:coupon.accessibility': {
    he: 'איך פותחים את ההטבה?',
    en: 'How do I unlock this offer?',
    ar: 'كيف أفتح هذا العرض؟',
  },
  'MerovaChallengeItem:lock.pending': {
    he: 'אתגר חדש מחכה לך',
    en: 'A new challenge is waiting',
    ar: 'تحدٍّ جديد بانتظارك',
  },
  'MerovaChallengeItem:lock.progress': { he: 'האתגר שלי', en: 'My challenge', ar: 'التحدي الخاص بي' },
  'MerovaChallengeItem:lock.opened': { he: 'ההטבה שלך נפתחה', en: 'Your offer is unlocked', ar: 'تم فتح العرض' },
  'HomeMerova:Dremwell.banner.workingOnNextChallenge1': {
    he: 'האתגר הבא שלך כבר בהכנה',
    en: 'Your next challenge is on its way',
    ar: 'تحديك التالي في الطريق',
  },
  'HomeMerova:Dremwell.banner.workingOnNextChallenge2': {
    he: 'שווה לחזור בקרוב!',
    en: 'Check back soon!',
    ar: 'نراك قريبًا!',
  },
} satisfies TextTable;

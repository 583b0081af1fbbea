import type { TextTable } from '../types';

export const challengeCouponTexts = {
  'couponInfo:uiStoreCouponInfo.todayText': {
    he: 'היום כבר צעדת {{steps}} צעדים. התחלה מצוינת!',
    en: 'You walked {{steps}} steps today. A great start!',
    ar: 'خطواتك اليوم: {{steps}}. بداية ممتازة!',
  },
  'couponInfo:uiStoreCouponInfo.yesterdayText': {
    he: 'אתמול צעדת {{steps}} צעדים. ממשיכים גם היום!',
    en: 'You walked {{steps}} steps yesterday. Keep it up today!',
    ar: 'خطواتك أمس: {{steps}}. واصل اليوم أيضًا!',
  },
  'couponInfo:uiStoreCouponInfo.total': {
    he: 'עד עכשיו צברת {{daysSuccessionCount}} ימים של {{criterionSteps}} צעדים.',
    en: 'So far you have {{daysSuccessionCount}} days of {{criterionSteps}} steps.',
    ar: 'الأيام التي بلغت فيها خطواتك {{criterionSteps}} حتى الآن: {{daysSuccessionCount}}.',
  },
  'couponInfo:modalCriterionNotMet.title': {
    he: 'האתגר עוד לפניך',
    en: 'The challenge is still ahead',
    ar: 'التحدي ما زال أمامك',
  },
  'couponInfo:modalCriterionNotMet.needMoreDays.title': {
    he: 'עוד קצת וזה שלך',
    en: 'Nearly there',
    ar: 'اقتربت من الهدف',
  },
  'couponInfo:modalCriterionNotMet.description': {
    he: 'ההטבה תיפתח כשהאתגר יושלם.',
    en: 'This offer opens once you finish the challenge.',
    ar: 'يُفتح العرض عند إتمام التحدي.',
  },
  'couponInfo:modalCriterionNotMet.dailyGoal.description': {
    he: 'ימים שבהם עמדת ביעד עד עכשיו: {{days}}',
    en: 'Days on goal so far: {{days}}',
    ar: 'أيام تحقيق الهدف حتى الآن: {{days}}',
  },
  'couponInfo:modalCriterionNotMet.sumStepsInDays.description': {
    he: 'עד עכשיו צעדת {{steps}} צעדים.',
    en: 'You have walked {{steps}} steps so far.',
    ar: 'خطواتك حتى الآن: {{steps}}.',
  },
  'couponInfo:modalCriterionNotMet.percentageDailyGoal.description': {
    he: 'האתגר: להגיע ל-{{percentage}}% מהיעד.',
    en: 'The challenge: reach {{percentage}}% of your goal.',
    ar: 'التحدي: بلوغ {{percentage}}% من الهدف.',
  },
  'couponInfo:modalCriterionNotMet.okButton': { he: 'יוצאים לדרך', en: 'Let’s walk', ar: 'هيا نمشي' },
  'CorvenaOrg:CouponInfo:modalCriterionNotMet.okButton': { he: 'קדימה', en: 'I’m on it', ar: 'إلى الأمام' },
  'CorvenaOrg:CouponInfo:modalCriterionNotMet.smallText': {
    he: 'המשיכו לעמוד ביעד היומי כדי לפתוח את הפרס.',
    en: 'Keep meeting your daily goal to unlock this reward.',
    ar: 'واصل تحقيق الهدف اليومي لفتح المكافأة.',
  },
  'couponInfo:modalCriterionNotMet.smallText': {
    he: 'כדי לקבל את ההטבה יש לצעוד {{steps}} צעדים ביום, {{days}} ימים ברצף.',
    en: 'To get it, walk {{steps}} steps a day for {{days}} days in a row.',
    ar: 'للحصول على العرض امشِ {{steps}} من الخطوات يوميًا، في {{days}} من الأيام المتتالية.',
  },
  'couponInfo:modalCriterionNotMet.dailyGoal.smallText': {
    he: 'כדי לקבל את ההטבה יש לעמוד ביעד היומי {{days}} ימים ברצף.',
    en: 'To get it, meet your daily goal {{days}} days in a row.',
    ar: 'للحصول على العرض حقّق الهدف اليومي في {{days}} من الأيام المتتالية.',
  },
  'couponInfo:modalCriterionNotMet.dailyGoalNotInARow.smallText': {
    he: 'כדי לקבל את ההטבה יש לעמוד ביעד היומי ב-{{days}} ימים, לא בהכרח ברצף.',
    en: 'To get it, meet your daily goal on any {{days}} days.',
    ar: 'للحصول على العرض حقّق الهدف اليومي في {{days}} من الأيام، ولو غير متتالية.',
  },
  'couponInfo:modalCriterionNotMet.percentageDailyGoal.smallText': {
    he: 'כדי לקבל את ההטבה יש להשלים את החלק הנדרש מיעד הצעדים.',
    en: 'To get it, complete the required share of your step goal.',
    ar: 'للحصول على العرض أكمل النسبة المطلوبة من هدف الخطوات.',
  },
  'couponInfo:modalCriterionNotMet.sumStepsInDays.smallText': {
    he: 'כדי לקבל את ההטבה יש לצבור {{steps}} צעדים בתוך {{days}} ימים.',
    en: 'To get it, walk {{steps}} steps within {{days}} days.',
    ar: 'للحصول على العرض اجمع {{steps}} من الخطوات خلال {{days}} من الأيام.',
  },
  'couponInfo:modalCriterionNotMet.recordChallenge.gender.female': {
    he: 'השיא שלך הוא {{steps}} צעדים. שברי אותו וההטבה שלך!',
    en: 'Your record is {{steps}} steps. Beat it and the offer is yours!',
    ar: 'رقمكِ القياسي في الخطوات: {{steps}}. حطّميه والعرض لكِ!',
  },
  'couponInfo:modalCriterionNotMet.recordChallenge.gender.male': {
    he: 'השיא שלך הוא {{steps}} צעדים. שבור אותו וההטבה שלך!',
    en: 'Your record is {{steps}} steps. Beat it and the offer is yours!',
    ar: 'رقمكَ القياسي في الخطوات: {{steps}}. حطّمه والعرض لكَ!',
  },
  'couponInfo:modalCriterionNotMet.recordChallenge.gender.other': {
    he: 'השיא שלך הוא {{steps}} צעדים. שוברים אותו וההטבה שלך!',
    en: 'Your record is {{steps}} steps. Beat it and the offer is yours!',
    ar: 'رقمكم القياسي في الخطوات: {{steps}}. حطّموه والعرض لكم!',
  },
  'couponInfo:modalCriterionNotMet.improvementSequenceInPeriod.smallText': {
    he: 'עוד {{steps}} צעדים היום, ורצף השיפור מתחיל.',
    en: 'Walk {{steps}} more steps today to start your streak.',
    ar: 'امشِ {{steps}} من الخطوات الإضافية اليوم لتبدأ سلسلة التحسن.',
  },
  'couponInfo:modalCriterionNotMet.improvementSequenceInPeriod.notEnoughImprovement.oneDay.smallText': {
    he: 'השתפרת יום אחד מתוך {{days}}. עוד {{steps}} צעדים היום כדי להמשיך.',
    en: 'You improved on one day of {{days}}. Walk {{steps}} more steps today to go on.',
    ar: 'تحسنت يومًا واحدًا من {{days}}. الخطوات المتبقية اليوم: {{steps}}.',
  },
  'couponInfo:modalCriterionNotMet.improvementSequenceInPeriod.notEnoughImprovement.smallText': {
    he: 'השתפרת {{improvedDays}} ימים מתוך {{days}}. עוד {{steps}} צעדים היום כדי להמשיך.',
    en: 'You improved on {{improvedDays}} days of {{days}}. Walk {{steps}} more steps today to go on.',
    ar: 'أيام التحسن: {{improvedDays}} من {{days}}. الخطوات المتبقية اليوم: {{steps}}.',
  },
  'couponInfo:modalCriterionNotMet.improvementSequenceInPeriod.richedDailyImprovement.oneDay.smallText': {
    he: 'השיפור של היום הושג! יום ראשון מתוך {{days}}.',
    en: 'Today’s improvement is done! That’s the first day of {{days}}.',
    ar: 'تحقق تحسن اليوم! اليوم الأول من {{days}}.',
  },
  'couponInfo:modalCriterionNotMet.improvementSequenceInPeriod.richedDailyImprovement.smallText': {
    he: 'השיפור של היום הושג! {{improvedDays}} ימים מתוך {{days}}.',
    en: 'Today’s improvement is done! That’s {{improvedDays}} days of {{days}}.',
    ar: 'تحقق تحسن اليوم! أيام التحسن: {{improvedDays}} من {{days}}.',
  },
  'couponInfo:modalCriterionMet.totalStepsInPeriodChallenge.smallText': {
    he: 'נותרו עוד {{steps}} צעדים כדי לעבור את התקופה הקודמת.',
    en: '{{steps}} more steps will beat your last period.',
    ar: 'الخطوات المتبقية لتجاوز الفترة السابقة: {{steps}}.',
  },
  'couponInfo:modalCriterionMet.averageStepsInPeriodChallenge.smallText': {
    he: 'הממוצע שלך ב-{{days}} הימים האחרונים הוא {{steps}} צעדים.',
    en: 'Your average over the last {{days}} days is {{steps}} steps.',
    ar: 'معدل خطواتك في آخر {{days}} من الأيام: {{steps}}.',
  },
  'couponInfo:modalCriterionMet.title': { he: 'עמדת באתגר!', en: 'Challenge complete!', ar: 'أتممت التحدي!' },
  'couponInfo:modalCriterionMet.description': {
    he: 'המאמץ השתלם, וההטבה שלך.',
    en: 'The effort paid off, and the offer is yours.',
    ar: 'أثمر الجهد، والعرض لك.',
  },
  'couponInfo:modalCriterionMet.amountSteps': {
    he: 'צעדת {{steps}} צעדים ביום, {{days}} ימים ברצף.',
    en: 'You walked {{steps}} steps a day, {{days}} days in a row.',
    ar: 'مشيت {{steps}} من الخطوات يوميًا، في {{days}} من الأيام المتتالية.',
  },
  'couponInfo:modalCriterionMet.sumStepsInDays': {
    he: 'צברת {{steps}} צעדים בתוך {{days}} ימים.',
    en: 'You walked {{steps}} steps within {{days}} days.',
    ar: 'جمعت {{steps}} من الخطوات خلال {{days}} من الأيام.',
  },
  'couponInfo:modalCriterionMet.okButton': { he: 'להטבה שלי', en: 'See my coupon', ar: 'إلى قسيمتي' },
  'couponInfo:modalAlreadyPurchased.boldText': {
    he: 'ההטבה הזו כבר אצלך',
    en: 'You already have this one',
    ar: 'هذا العرض لديك بالفعل',
  },
  'couponInfo:modalAlreadyPurchased.description': {
    he: 'כבר קיבלת את הפרס של האתגר הזה.',
    en: 'You have collected this challenge’s reward.',
    ar: 'حصلت على مكافأة هذا التحدي.',
  },
  'couponInfo:modalAlreadyPurchased.smallText': {
    he: 'הקופון מחכה לך עם שאר הקופונים שלך.',
    en: 'You’ll find it with your other coupons.',
    ar: 'تجدها مع باقي قسائمك.',
  },
  'couponInfo:modalAlreadyPurchased.additionalText': {
    he: 'שיפור נוסף ביום אחר יזכה אותך בהטבה שוב.',
    en: 'Improve again on another day to earn it once more.',
    ar: 'تحسّن جديد في يوم آخر يمنحك العرض مجددًا.',
  },
  'couponInfo:modalAlreadyPurchased.okButton': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
  'CorvenaOrg:CouponInfo:ModalAlreadyPurchased.okButton': { he: 'סגירה', en: 'Close', ar: 'إغلاق' },
} satisfies TextTable;

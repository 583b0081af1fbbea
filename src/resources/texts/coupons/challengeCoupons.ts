/*
 * Words the step challenges that unlock a coupon: progress so far, what is still required,
 * success, and an offer already received. Most variation comes from the count. A placeholder
 * inflects one noun, while an object with `by: 'days'` picks a whole sentence by the value of
 * `days`. With 500 steps, 1 day gives "walk 500 steps in one day" and 3 days give "walk 500 steps
 * a day for 3 days in a row". The separate sentence is needed because "in a row" makes no sense
 * for a single day. Arabic keeps one sentence and lets the nouns carry the count.
 */
import type { TextTable } from '../types';

/**
 * The order inside a placeholder flips: `{{criterionSteps:steps}}` has parameter then noun,
 * `{{steps by steps}}` noun then parameter. The second prints the noun alone, so English can put
 * "more" in between: 300 gives "300 more steps", 1 gives "1 more step". Arabic writes `of` where
 * the count follows a verb or preposition that changes the dual ending. The `oneDay` texts spell
 * out the one improved day and fit no other count. `{{percentage}}` needs 80, not 0.8, as the text
 * adds the percent sign. Some `CorvenaOrg:` keys differ from their base key in capitals, so adding
 * the prefix does not produce them.
 */
export const challengeCouponTexts = {
  'couponInfo:uiStoreCouponInfo.todayText': {
    he: 'היום כבר צעדת {{steps:steps}}. התחלה מצוינת!',
    en: 'You walked {{steps:steps}} today. A great start!',
    ar: 'مشيت اليوم {{steps:of steps}}. بداية ممتازة!',
  },
  'couponInfo:uiStoreCouponInfo.yesterdayText': {
    he: 'אתמול צעדת {{steps:steps}}. ממשיכים גם היום!',
    en: 'You walked {{steps:steps}} yesterday. Keep it up today!',
    ar: 'مشيت أمس {{steps:of steps}}. لنواصل اليوم أيضًا!',
  },
  'couponInfo:uiStoreCouponInfo.total': {
    he: 'עד עכשיו צברת {{daysSuccessionCount:days}} של {{criterionSteps:steps}}.',
    en: 'So far you have {{daysSuccessionCount:days}} of {{criterionSteps:steps}}.',
    ar: 'لديك حتى الآن {{daysSuccessionCount:days}} من {{criterionSteps:of steps}}.',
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
  'couponInfo:modalCriterionNotMet.unexplained.title': {
    he: 'ההטבה הזו סגורה כרגע',
    en: 'This offer is closed right now',
    ar: 'هذا العرض مغلق حاليًا',
  },
  'couponInfo:modalCriterionNotMet.unexplained.description': {
    he: 'היא נפתחת כשהאתגר שלה מושלם, ולפעמים רק לזמן מוגבל.',
    en: 'It opens when its challenge is finished, sometimes for a limited time only.',
    ar: 'يُفتح عند إتمام التحدي الخاص به، وأحيانًا لفترة محدودة فقط.',
  },
  'couponInfo:modalCriterionNotMet.dailyGoal.description': {
    he: 'ימים שבהם עמדת ביעד עד עכשיו: {{days}}',
    en: 'Days on goal so far: {{days}}',
    ar: 'أيام تحقيق الهدف حتى الآن: {{days}}',
  },
  'couponInfo:modalCriterionNotMet.sumStepsInDays.description': {
    he: 'עד עכשיו צעדת {{steps:steps}}.',
    en: 'You have walked {{steps:steps}} so far.',
    ar: 'مشيت حتى الآن {{steps:of steps}}.',
  },
  'couponInfo:modalCriterionNotMet.percentageDailyGoal.description': {
    he: 'האתגר: להגיע ל־{{percentage}}% מהיעד.',
    en: 'The challenge: reach {{percentage}}% of your goal.',
    ar: 'التحدي: بلوغ {{percentage}}% من الهدف.',
  },
  'couponInfo:modalCriterionNotMet.okButton': { he: 'יוצאים לדרך', en: 'Let’s walk', ar: 'هيا نمشي' },
  'CorvenaOrg:CouponInfo:modalCriterionNotMet.okButton': { he: 'קדימה', en: 'I’m on it', ar: 'إلى الأمام' },
  'CorvenaOrg:CouponInfo:modalCriterionNotMet.smallText': {
    he: 'ממשיכים לעמוד ביעד היומי, וההטבה תיפתח.',
    en: 'Keep meeting your daily goal to unlock this offer.',
    ar: 'مواصلة تحقيق الهدف اليومي تفتح العرض.',
  },
  'couponInfo:modalCriterionNotMet.smallText': {
    he: {
      by: 'days',
      one: 'כדי לקבל את ההטבה יש לצעוד {{steps:steps}} ביום אחד.',
      other: 'כדי לקבל את ההטבה יש לצעוד {{steps:steps}} ביום, {{days:days}} ברצף.',
    },
    en: {
      by: 'days',
      one: 'To get it, walk {{steps:steps}} in one day.',
      other: 'To get it, walk {{steps:steps}} a day for {{days:days}} in a row.',
    },
    ar: 'للحصول على العرض: {{steps:steps}} يوميًا، لمدة {{days:of days}} دون انقطاع.',
  },
  'couponInfo:modalCriterionNotMet.dailyGoal.smallText': {
    he: {
      by: 'days',
      one: 'כדי לקבל את ההטבה יש לעמוד ביעד היומי פעם אחת.',
      other: 'כדי לקבל את ההטבה יש לעמוד ביעד היומי {{days:days}} ברצף.',
    },
    en: {
      by: 'days',
      one: 'To get it, meet your daily goal once.',
      other: 'To get it, meet your daily goal {{days:days}} in a row.',
    },
    ar: 'للحصول على العرض: بلوغ الهدف اليومي لمدة {{days:of days}} دون انقطاع.',
  },
  'couponInfo:modalCriterionNotMet.dailyGoalNotInARow.smallText': {
    he: {
      by: 'days',
      one: 'כדי לקבל את ההטבה יש לעמוד ביעד היומי פעם אחת.',
      other: 'כדי לקבל את ההטבה יש לעמוד ביעד היומי ב־{{days:days}}, לא בהכרח ברצף.',
    },
    en: 'To get it, meet your daily goal on any {{days:days}}.',
    ar: 'للحصول على العرض: بلوغ الهدف اليومي في أي {{days:of days}}.',
  },
  'couponInfo:modalCriterionNotMet.percentageDailyGoal.smallText': {
    he: 'כדי לקבל את ההטבה יש להשלים את החלק הנדרש מיעד הצעדים.',
    en: 'To get it, complete the required share of your step goal.',
    ar: 'للحصول على العرض: إكمال النسبة المطلوبة من هدف الخطوات.',
  },
  'couponInfo:modalCriterionNotMet.sumStepsInDays.smallText': {
    he: 'כדי לקבל את ההטבה יש לצבור {{steps:steps}} בתוך {{days:days}}.',
    en: 'To get it, walk {{steps:steps}} within {{days:days}}.',
    ar: 'للحصول على العرض: جمع {{steps:of steps}} خلال {{days:of days}}.',
  },
  'couponInfo:modalCriterionNotMet.recordChallenge.gender.female': {
    he: 'השיא שלך הוא {{steps:steps}}. שברי אותו וההטבה שלך!',
    en: 'Your record is {{steps:steps}}. Beat it and the offer is yours!',
    ar: 'رقمكِ القياسي {{steps:steps}}. حطّميه والعرض لكِ!',
  },
  'couponInfo:modalCriterionNotMet.recordChallenge.gender.male': {
    he: 'השיא שלך הוא {{steps:steps}}. שבור אותו וההטבה שלך!',
    en: 'Your record is {{steps:steps}}. Beat it and the offer is yours!',
    ar: 'رقمكَ القياسي {{steps:steps}}. حطّمه والعرض لكَ!',
  },
  'couponInfo:modalCriterionNotMet.recordChallenge.gender.other': {
    he: 'השיא שלך הוא {{steps:steps}}. שוברים אותו וההטבה שלך!',
    en: 'Your record is {{steps:steps}}. Beat it and the offer is yours!',
    ar: 'رقمك القياسي {{steps:steps}}. تحطيمه يمنحك العرض!',
  },
  'couponInfo:modalCriterionNotMet.improvementSequenceInPeriod.smallText': {
    he: 'עוד {{steps:steps}} היום, ורצף השיפור מתחיל.',
    en: '{{steps}} more {{steps by steps}} today will start your streak.',
    ar: 'بقيت {{steps:steps}} اليوم لتبدأ سلسلة التحسن.',
  },
  'couponInfo:modalCriterionNotMet.improvementSequenceInPeriod.notEnoughImprovement.oneDay.smallText': {
    he: 'השתפרת יום אחד מתוך {{days}}. עוד {{steps:steps}} היום כדי להמשיך.',
    en: 'You improved on one day of {{days}}. {{steps}} more {{steps by steps}} today will keep you going.',
    ar: 'تحسنت يومًا واحدًا من {{days}}. بقيت {{steps:steps}} اليوم للمواصلة.',
  },
  'couponInfo:modalCriterionNotMet.improvementSequenceInPeriod.notEnoughImprovement.smallText': {
    he: 'השתפרת {{improvedDays:days}} מתוך {{days}}. עוד {{steps:steps}} היום כדי להמשיך.',
    en: 'You improved on {{improvedDays}} of {{days:days}}. {{steps}} more {{steps by steps}} today will keep you going.',
    ar: 'تحسنت {{improvedDays:of days}} من {{days}}. بقيت {{steps:steps}} اليوم للمواصلة.',
  },
  'couponInfo:modalCriterionNotMet.improvementSequenceInPeriod.richedDailyImprovement.oneDay.smallText': {
    he: 'השיפור של היום הושג! זה היום הראשון מתוך {{days}}.',
    en: 'Today’s improvement is done! That’s the first day of {{days}}.',
    ar: 'تحقق تحسن اليوم! اليوم الأول من {{days}}.',
  },
  'couponInfo:modalCriterionNotMet.improvementSequenceInPeriod.richedDailyImprovement.smallText': {
    he: 'השיפור של היום הושג! {{improvedDays:days}} מתוך {{days}}.',
    en: 'Today’s improvement is done! That’s {{improvedDays}} of {{days:days}}.',
    ar: 'تحقق تحسن اليوم! {{improvedDays:days}} من {{days}}.',
  },
  'couponInfo:modalCriterionMet.totalStepsInPeriodChallenge.smallText': {
    he: 'עוד {{steps:steps}} כדי לעבור את התקופה הקודמת.',
    en: '{{steps}} more {{steps by steps}} will beat your last period.',
    ar: 'بقيت {{steps:steps}} لتجاوز الفترة السابقة.',
  },
  'couponInfo:modalCriterionMet.averageStepsInPeriodChallenge.smallText': {
    he: {
      by: 'days',
      one: 'הממוצע שלך ביום האחרון הוא {{steps:steps}}.',
      two: 'הממוצע שלך ביומיים האחרונים הוא {{steps:steps}}.',
      other: 'הממוצע שלך ב־{{days}} הימים האחרונים הוא {{steps:steps}}.',
    },
    en: {
      by: 'days',
      one: 'Your average over the last day is {{steps:steps}}.',
      other: 'Your average over the last {{days}} days is {{steps:steps}}.',
    },
    ar: 'متوسطك خلال آخر {{days:of days}} هو {{steps:steps}}.',
  },
  'couponInfo:modalCriterionMet.title': { he: 'עמדת באתגר!', en: 'Challenge complete!', ar: 'أتممت التحدي!' },
  'couponInfo:modalCriterionMet.description': {
    he: 'המאמץ השתלם, וההטבה שלך.',
    en: 'The effort paid off, and the offer is yours.',
    ar: 'أثمر الجهد، والعرض لك.',
  },
  'couponInfo:modalCriterionMet.amountSteps': {
    he: {
      by: 'days',
      one: 'צעדת {{steps:steps}} ביום אחד.',
      other: 'צעדת {{steps:steps}} ביום, {{days:days}} ברצף.',
    },
    en: {
      by: 'days',
      one: 'You walked {{steps:steps}} in one day.',
      other: 'You walked {{steps:steps}} a day, {{days:days}} in a row.',
    },
    ar: 'مشيت {{steps:of steps}} يوميًا، لمدة {{days:of days}} دون انقطاع.',
  },
  'couponInfo:modalCriterionMet.sumStepsInDays': {
    he: 'צברת {{steps:steps}} בתוך {{days:days}}.',
    en: 'You walked {{steps:steps}} within {{days:days}}.',
    ar: 'جمعت {{steps:of steps}} خلال {{days:of days}}.',
  },
  'couponInfo:modalCriterionMet.okButton': { he: 'לקופון שלי', en: 'See my coupon', ar: 'إلى قسيمتي' },
  'couponInfo:modalAlreadyPurchased.boldText': {
    he: 'הקופון הזה כבר אצלך',
    en: 'You already have this one',
    ar: 'هذه القسيمة لديك بالفعل',
  },
  'couponInfo:modalAlreadyPurchased.description': {
    he: 'כבר קיבלת את ההטבה של האתגר הזה.',
    en: 'You have already had this challenge’s offer.',
    ar: 'حصلت على عرض هذا التحدي.',
  },
  'couponInfo:modalAlreadyPurchased.smallText': {
    he: 'הקופון מחכה לך עם שאר הקופונים שלך.',
    en: 'You’ll find it with your other coupons.',
    ar: 'وهي مع باقي قسائمك.',
  },
  'couponInfo:modalAlreadyPurchased.additionalText': {
    he: 'שיפור נוסף ביום אחר יזכה אותך בהטבה שוב.',
    en: 'Improve again on another day to earn it once more.',
    ar: 'تحسّن جديد في يوم آخر يمنحك العرض مجددًا.',
  },
  'couponInfo:modalAlreadyPurchased.okButton': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
  'CorvenaOrg:CouponInfo:ModalAlreadyPurchased.okButton': { he: 'סגירה', en: 'Close', ar: 'إغلاق' },
} satisfies TextTable;

/*
 * Supplies the three-language wording for home screen notices that explain a state or call for a
 * step: bonus, balance and daily goal, required updates and new terms, a change of phone, and
 * steps that are not being counted. Entries map he, en and ar to a string, except two weekly bonus
 * entries whose languages each hold a default and a halvren wording. Numbers enter through
 * double-brace slots, some with a word after the colon such as steps or coins. That word may
 * differ between languages while the name before the colon stays the same, so one set of values
 * serves all three.
 */
import type { TextTable } from '../types';

/**
 * The halvren wording speaks of a month where default speaks of a week, so title and text2 have to
 * switch together. Arabic takes {{stepsPerDay:of steps}} after من but {{stepsPerDay:steps}} after
 * the colon in the daily goal text, so choose the form by the sentence around it.
 * popup_fitCreditPeriod needs both stepsPerDay and coinsPerDay; its noBonus entry drops the
 * earning sentence and needs neither. In the deficit banner stepsNeeded is the remainder, not the
 * goal: 6,000 walked towards 8,000 leaves 2,000. The newline in both banner texts keeps the second
 * sentence on its own line.
 */
export const homeNoticeTexts = {
  'Home:dashboardModals.button': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
  'home:modalWeeklyBonus.title': {
    he: { default: 'הבונוס השבועי שלך', halvren: 'הבונוס החודשי שלך' },
    en: { default: 'Your weekly bonus', halvren: 'Your monthly bonus' },
    ar: { default: 'مكافأتك الأسبوعية', halvren: 'مكافأتك الشهرية' },
  },
  'home:modalWeeklyBonus.text2.positiveEncouragement': {
    he: {
      default: 'כל יום של {{stepsPerDay:steps}} מוסיף {{coinsPerDay:coins}} לבונוס של השבוע.',
      halvren: 'כל יום של {{stepsPerDay:steps}} מוסיף {{coinsPerDay:coins}} לבונוס של החודש.',
    },
    en: {
      default: 'Every day on which you walk {{stepsPerDay:steps}} adds {{coinsPerDay:coins}} to this week’s bonus.',
      halvren: 'Every day on which you walk {{stepsPerDay:steps}} adds {{coinsPerDay:coins}} to this month’s bonus.',
    },
    ar: {
      default: 'كل يوم من {{stepsPerDay:of steps}} يضيف {{coinsPerDay:of coins}} إلى مكافأة الأسبوع.',
      halvren: 'كل يوم من {{stepsPerDay:of steps}} يضيف {{coinsPerDay:of coins}} إلى مكافأة الشهر.',
    },
  },
  'home:modalWeeklyBonus.text4': { he: 'ממשיכים ללכת', en: 'Keep going', ar: 'نواصل المشي' },
  'home:modalWeeklyBonus.text5': { he: 'כל צעד נחשב', en: 'Every step counts', ar: 'كل خطوة مهمة' },
  'Home:modalTotalCoins.title': { he: 'המטבעות שלך', en: 'Your coins', ar: 'عملاتك' },
  'Home:modalTotalCoins.body': {
    he: 'זה מה שהצעדים שלך הרוויחו. אפשר לקנות הטבות, להשתתף במכרז או לתרום למטרה טובה.',
    en: 'This is what your steps have earned. Spend it on offers, bid in an auction or give it to a good cause.',
    ar: 'هذا ما كسبته خطواتك. يمكن شراء العروض أو المشاركة في مزاد أو التبرع لهدف نبيل.',
  },
  'Home:modalTotalMoneySaved.title': { he: 'ללכת זה משתלם', en: 'Walking pays', ar: 'المشي مربح' },
  'Home:modalTotalMoneySaved.body': {
    he: 'זה הסכום שחסכת עד היום בזכות הקופונים שקנית במטבעות.',
    en: 'This is how much you have saved so far with the coupons you bought with coins.',
    ar: 'هذا ما وفّرته حتى اليوم بفضل القسائم التي اشتريتها بالعملات.',
  },
  'Home:modalGarminModel.title': {
    he: 'שעון שסופר כל צעד',
    en: 'A watch that counts every step',
    ar: 'ساعة تحصي كل خطوة',
  },
  /** @provisional Prizes and offers */
  'Home:modalGarminModel.body': {
    he: 'עם שעון Garmin הצעדים נספרים גם כשהטלפון נשאר בבית. לחברי קסטריין מחיר מיוחד.',
    en: 'With a Garmin watch your steps count even when the phone stays at home. Kestrane members get a special price.',
    ar: 'مع ساعة Garmin تُحتسب خطواتك حتى لو بقي الهاتف في البيت. لأعضاء كسترين سعر خاص.',
  },
  'Home:modalGarminModel.link': { he: 'לפרטי ההטבה', en: 'See the offer', ar: 'تفاصيل العرض' },
  'Home:modalDailyStepsGoal.oldUser.title': { he: 'היעד היומי שלך', en: 'Your daily goal', ar: 'هدفك اليومي' },
  'Home:modalDailyStepsGoal.oldUser.body': {
    he: 'לפי הפעילות האחרונה שלך קבענו יעד של {{stepsPerDay:steps}} ביום. כל יום של עמידה ביעד מזכה בבונוס.',
    en: 'Going by your recent activity, we set your goal at {{stepsPerDay:steps}} a day. Every day you reach it earns a bonus.',
    ar: 'بحسب نشاطك الأخير حدّدنا هدفك: {{stepsPerDay:steps}} يوميًا. كل يوم يتحقق فيه الهدف يمنحك مكافأة.',
  },
  'Home:modalDailyStepsGoal.newUser.body': {
    he: 'בינתיים יש לך יעד התחלתי. אחרי שנכיר את הקצב שלך, נתאים אותו אליך.',
    en: 'For now you have a starting goal. Once we know your pace, we will fit it to you.',
    ar: 'لديك الآن هدف مبدئي. بعد أن نتعرّف على وتيرتك سنلائمه لك.',
  },
  'Home:modalDailyStepsGoal.goActivityButton': { he: 'לפעילות שלי', en: 'My activity', ar: 'نشاطي' },
  'home:popup_fitCreditPeriod': {
    he: 'קרדיט הכושר לא פתוח עבורך כרגע. בינתיים, כל יום של {{stepsPerDay:steps}} ממשיך לזכות ב־{{coinsPerDay:coins}}.',
    en: 'Fit credit is not open to you right now. Meanwhile, every day of {{stepsPerDay:steps}} still earns {{coinsPerDay:coins}}.',
    ar: 'رصيد اللياقة غير متاح لك حاليًا. في هذه الأثناء، كل يوم من {{stepsPerDay:of steps}} يمنحك {{coinsPerDay:of coins}}.',
  },
  'home:popup_fitCreditPeriod.noBonus': {
    he: 'קרדיט הכושר לא פתוח עבורך כרגע.',
    en: 'Fit credit is not open to you right now.',
    ar: 'رصيد اللياقة غير متاح لك حاليًا.',
  },

  'home:bannerActualSteps.target.description': {
    he: 'הגעת ליעד הצעדים של היום.\nכל הכבוד!',
    en: 'You reached today’s steps goal.\nWell done!',
    ar: 'بلغت هدف الخطوات لهذا اليوم.\nأحسنت!',
  },
  'home:bannerActualSteps.deficit.description': {
    he: 'צעדת היום {{actualSteps:steps}}.\nעוד {{stepsNeeded}} והיעד שלך!',
    en: '{{actualSteps:steps}} so far today.\nOnly {{stepsNeeded}} more to your goal!',
    ar: 'مشيت اليوم {{actualSteps:of steps}}.\nبقيت {{stepsNeeded}} فقط حتى هدفك!',
  },
  'home:bannerActualSteps.close.button': { he: 'סגירה', en: 'Close', ar: 'إغلاق' },

  'Home:modalForceNative.title': { he: 'גרסה חדשה מחכה לך', en: 'A new version is ready', ar: 'إصدار جديد بانتظارك' },
  'Home:modalForceNative.body': {
    he: 'כדי להמשיך צריך לעדכן את האפליקציה. הצעדים והמטבעות שלך שמורים.',
    en: 'Update the app to carry on. Your steps and coins are safe.',
    ar: 'للمتابعة يجب تحديث التطبيق. خطواتك وعملاتك محفوظة.',
  },
  'Home:modalForceNative.button': { he: 'לעדכון', en: 'Update now', ar: 'التحديث الآن' },
  'Home:modalTerms.title': { he: 'עדכנו את תנאי השימוש', en: 'We’ve updated our terms', ar: 'حدّثنا شروط الاستخدام' },
  'Home:modalTerms.body': {
    he: 'כדי להמשיך צריך לקרוא ולאשר אותם.',
    en: 'Please read and accept them to carry on.',
    ar: 'للمتابعة يُرجى قراءتها والموافقة عليها.',
  },
  'Home:modalTerms.link': { he: 'לקריאת התנאים', en: 'Read the terms', ar: 'قراءة الشروط' },
  'Home:modalTerms.button': { he: 'אישור התנאים', en: 'Accept the terms', ar: 'أوافق على الشروط' },
  'Home:modalMandatoryJs.title': { he: 'מעדכנים את האפליקציה', en: 'Updating the app', ar: 'نحدّث التطبيق' },
  'Home:modalMandatoryJs.body': {
    he: 'זה ייקח רק רגע, ואז האפליקציה תיפתח מחדש לבד.',
    en: 'It only takes a moment, and then the app opens again by itself.',
    ar: 'لن يستغرق الأمر سوى لحظة، ثم يُفتح التطبيق من جديد تلقائيًا.',
  },
  'Home:modalMandatoryJs.error': {
    he: 'העדכון נתקע? נשמח לעזור',
    en: 'Is it stuck? We can help',
    ar: 'توقّف التحديث؟ يسعدنا أن نساعد',
  },
  'Home:modalMandatoryJs.subject': { he: 'העדכון לא מסתיים', en: 'The update does not finish', ar: 'التحديث لا يكتمل' },

  'home:changeDevice.warning.title': { he: 'טלפון אחד בכל פעם', en: 'One phone at a time', ar: 'هاتف واحد في كل مرة' },
  'home:changeDevice.warning.description': {
    he: 'צעדים מהטלפון הקודם לא ייספרו יותר.',
    en: 'Steps from your previous phone will no longer be counted.',
    ar: 'لن تُحتسب خطوات الهاتف السابق بعد الآن.',
  },

  'stepsNotice:text': {
    he: 'הצעדים שלך לא נספרים כרגע.',
    en: 'Your steps aren’t being counted.',
    ar: 'خطواتك لا تُحتسب حاليًا.',
  },
  'stepsNotice:allow': { he: 'אישור', en: 'Allow', ar: 'السماح' },
  'stepsNotice:settings': { he: 'להגדרות', en: 'Settings', ar: 'الإعدادات' },
  'stepsNotice:watch': { he: 'חיבור שעון', en: 'Connect', ar: 'ربط ساعة' },
  'stepsNotice:noSensor': {
    he: 'אין בטלפון הזה מד צעדים. שעון חכם יכול לספור במקומו.',
    en: 'This phone has no step counter. A smart watch can count for it.',
    ar: 'لا يوجد في هذا الهاتف عدّاد خطوات. يمكن لساعة ذكية أن تعدّ بدلًا منه.',
  },
  'stepsNotice:update': { he: 'עדכון', en: 'Update', ar: 'تحديث' },
} satisfies TextTable;

import type { TextTable } from '../types';

export const fitCreditTexts = {
  'LoadFitCredit:TopBar.title': { he: 'קרדיט כושר', en: 'Fit credit', ar: 'رصيد اللياقة' },
  'LoadFitCredit:Levels.headerLeft': { he: 'משלמים', en: 'You pay', ar: 'الدفع' },
  'LoadFitCredit:Levels.headerRight': { he: 'מקבלים', en: 'You get', ar: 'الرصيد' },
  'LoadFitCredit:Body.offerDescription': {
    he: 'משלמים ₪{{userSum}} ומקבלים ₪{{givenCredit}} לאימונים',
    en: 'Pay ₪{{userSum}} and get ₪{{givenCredit}} to train with',
    ar: 'بدفع ₪{{userSum}} يصبح لك ₪{{givenCredit}} للتمارين',
  },
  'LoadFitCredit:Body.offerDescription.noLevelsLeft': {
    he: 'טענת את כל המדרגות. כל הכבוד!',
    en: 'You’ve loaded every level. Well done!',
    ar: 'شحنت كل المستويات. أحسنت!',
  },
  'LoadFitCredit:purchaseRow.priceInCurrencyCoins': {
    he: '₪{{givenCredit}} קרדיט',
    en: '₪{{givenCredit}} credit',
    ar: 'رصيد ₪{{givenCredit}}',
  },
  'LoadFitCredit:Body.buyDiscountButton': { he: 'לטעינה', en: 'Load credit', ar: 'شحن الرصيد' },
  'LoadFitCredit:Body.information.title': { he: 'איך זה עובד?', en: 'How does it work?', ar: 'كيف يعمل؟' },
  /** @provisional Money */
  'LoadFitCredit:Body.information.body': {
    he: 'טוענים קרדיט בהנחה ומשלמים בו על אימונים במועדונים השותפים. כשהיתרה נגמרת, אפשר לטעון את המדרגה הבאה.',
    en: 'Load credit at a discount and spend it on workouts at partner clubs. When it runs out, load the next level.',
    ar: 'نشحن رصيدًا بخصم ونستخدمه للتمارين في النوادي الشريكة. وعندما ينفد، نشحن المستوى التالي.',
  },
  'LoadFitCredit:Body.registeredClubs.title': {
    he: 'איפה אפשר להתאמן?',
    en: 'Where can I train?',
    ar: 'أين يمكنني التمرّن؟',
  },
  'LoadFitCredit:Body.registeredClubs.link': {
    he: 'לרשימת המועדונים השותפים',
    en: 'See all partner clubs',
    ar: 'عرض كل النوادي الشريكة',
  },
  'FitCredit:ModalOverloadFitCredit.title1': {
    he: 'אי אפשר לטעון כרגע',
    en: 'We can’t load credit right now',
    ar: 'لا يمكن الشحن الآن',
  },
  'FitCredit:ModalOverloadFitCredit.buttonconfirm': { he: 'הבנתי', en: 'Got it', ar: 'حسنًا' },
  'FitCredit:failure.limitation_amount': {
    he: 'הגעת לסכום הטעינה המרבי.',
    en: 'You’ve reached the most you can load.',
    ar: 'وصلت إلى الحد الأقصى لمبلغ الشحن.',
  },
  'FitCredit:failure.limitation_loads_count': {
    he: 'הגעת למספר הטעינות המרבי.',
    en: 'You’ve reached the number of loads allowed.',
    ar: 'وصلت إلى الحد الأقصى لعدد مرات الشحن.',
  },
  'FitCredit:failure.not_in_period': {
    he: 'תקופת הטעינה סגורה כרגע.',
    en: 'Loading is closed at the moment.',
    ar: 'فترة الشحن مغلقة حاليًا.',
  },
  'FitCredit:failure.no_more_loads': {
    he: 'כל המדרגות שלך כבר נטענו.',
    en: 'All your levels are already loaded.',
    ar: 'شُحنت كل مستوياتك بالفعل.',
  },
  /** @provisional Money */
  'FitCredit:failure.general': {
    he: 'משהו השתבש, ולא בוצע חיוב. כדאי לנסות שוב בעוד רגע.',
    en: 'Something went wrong, and you weren’t charged. Try again in a moment.',
    ar: 'حدث خطأ ولم يُخصم أي مبلغ. يُرجى المحاولة بعد قليل.',
  },
  'FitCredit:failure.limit': { he: 'המגבלה: {{limit}}.', en: 'The limit is {{limit}}.', ar: 'الحد هو {{limit}}.' },
  'FitCredit:alreadyHaveCredit.title': { he: 'עוד יש לך קרדיט', en: 'You still have credit', ar: 'ما زال لديك رصيد' },
  'FitCredit:alreadyHaveCredit.description': {
    he: 'אחרי שהיתרה תנוצל, אפשר יהיה לטעון את המדרגה הבאה.',
    en: 'Use up your balance, then load the next level.',
    ar: 'بعد استخدام رصيدك يمكن شحن المستوى التالي.',
  },
  'FitCredit:noCredit.title': { he: 'אין לך קרדיט כרגע', en: 'No credit right now', ar: 'لا يوجد رصيد حاليًا' },
  'FitCredit:noCredit.description': {
    he: 'טוענים מדרגה ומתחילים להתאמן במועדונים השותפים.',
    en: 'Load a level to start training at partner clubs.',
    ar: 'بعد شحن مستوى يبدأ التمرّن في النوادي الشريكة.',
  },
  'FitCredit:loadLevels.title': { he: 'על מדרגות הטעינה', en: 'About the levels', ar: 'عن مستويات الشحن' },
  'FitCredit:loadLevels.description': {
    he: 'טוענים כל מדרגה פעם אחת, לפי הסדר. מדרגה שכבר נטענה מסומנת בקו.',
    en: 'Each level is loaded once, in order. Those you have loaded are crossed out.',
    ar: 'يُشحن كل مستوى مرة واحدة بالترتيب. المستويات المشحونة مشطوبة.',
  },
} satisfies TextTable;

/*
 * Supplies the Hebrew, English and Arabic wording for topping up fit credit: the offer and its
 * price levels, the reasons a top-up can be refused, and the notices about the current balance. It
 * is plain data built once when the module loads, with no functions and no state that changes. A
 * caller picks an entry by its full key, takes the string for one language, and fills in the names
 * inside double braces. Those names are identical across the three languages of an entry, so one
 * set of values serves whichever language is chosen.
 */
import type { TextTable } from '../types';

/**
 * The satisfies check tests the entries against TextTable yet keeps the exact keys in the exported
 * type, which an annotation would widen. Keys are flat strings: Body.offerDescription is an entry
 * and also the prefix of Body.offerDescription.noLevelsLeft, so splitting on dots into nested
 * objects would make them collide. The shekel sign is part of the text, so values go in as bare
 * amounts: userSum 80 and givenCredit 100 give "Pay ₪80 and get ₪100 to train with".
 * failure.general tells the user no charge was made, so it suits only failures where that holds.
 * failure.limit is a full sentence and can follow another reason.
 */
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
    he: 'ניצלת את כל רמות הטעינה. כל הכבוד!',
    en: 'You’ve used every top-up level. Well done!',
    ar: 'استخدمت كل مستويات الشحن. أحسنت!',
  },
  'LoadFitCredit:purchaseRow.priceInCurrencyCoins': {
    he: '₪{{givenCredit}} קרדיט',
    en: '₪{{givenCredit}} credit',
    ar: 'رصيد ₪{{givenCredit}}',
  },
  'LoadFitCredit:Body.buyDiscountButton': { he: 'לטעינה', en: 'Top up', ar: 'شحن الرصيد' },
  'LoadFitCredit:Body.information.title': { he: 'איך זה עובד?', en: 'How does it work?', ar: 'كيف يعمل؟' },
  /** @provisional Money */
  'LoadFitCredit:Body.information.body': {
    he: 'טוענים קרדיט בהנחה ומשלמים בו על אימונים במועדונים השותפים. כשהיתרה נגמרת, עוברים לרמת הטעינה הבאה.',
    en: 'Top up credit at a discount and spend it on workouts at partner clubs. When it runs out, move on to the next level.',
    ar: 'نشحن رصيدًا بخصم ونستخدمه للتمارين في النوادي الشريكة. وعندما ينفد، ننتقل إلى المستوى التالي.',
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
    en: 'We can’t top up your credit right now',
    ar: 'لا يمكن الشحن الآن',
  },
  'FitCredit:ModalOverloadFitCredit.buttonconfirm': { he: 'הבנתי', en: 'Got it', ar: 'حسنًا' },
  'FitCredit:failure.limitation_amount': {
    he: 'הגעת לסכום הטעינה המרבי.',
    en: 'You’ve reached the most you can top up.',
    ar: 'وصلت إلى الحد الأقصى لمبلغ الشحن.',
  },
  'FitCredit:failure.limitation_loads_count': {
    he: 'הגעת למספר הטעינות המרבי.',
    en: 'You’ve reached the number of top-ups allowed.',
    ar: 'وصلت إلى الحد الأقصى لعدد مرات الشحن.',
  },
  'FitCredit:failure.not_in_period': {
    he: 'תקופת הטעינה סגורה כרגע.',
    en: 'Top-ups are closed at the moment.',
    ar: 'فترة الشحن مغلقة حاليًا.',
  },
  'FitCredit:failure.no_more_loads': {
    he: 'כבר ניצלת את כל רמות הטעינה.',
    en: 'You’ve already used every top-up level.',
    ar: 'استخدمت كل مستويات الشحن.',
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
    he: 'אחרי שהיתרה תנוצל, אפשר יהיה לעבור לרמת הטעינה הבאה.',
    en: 'Use up your balance, then move on to the next level.',
    ar: 'بعد استخدام رصيدك يمكن الانتقال إلى المستوى التالي.',
  },
  'FitCredit:noCredit.title': { he: 'אין לך קרדיט כרגע', en: 'No credit right now', ar: 'لا يوجد رصيد حاليًا' },
  'FitCredit:noCredit.description': {
    he: 'טוענים קרדיט ומתחילים להתאמן במועדונים השותפים.',
    en: 'Top up to start training at partner clubs.',
    ar: 'بعد شحن الرصيد يبدأ التمرّن في النوادي الشريكة.',
  },
  'FitCredit:loadLevels.title': { he: 'על רמות הטעינה', en: 'About the top-up levels', ar: 'عن مستويات الشحن' },
  'FitCredit:loadLevels.description': {
    he: 'כל רמה נטענת פעם אחת, לפי הסדר. רמה שכבר נוצלה מסומנת בקו.',
    en: 'You can use each level once, in order. Those you have used are crossed out.',
    ar: 'يُستخدم كل مستوى مرة واحدة بالترتيب. المستويات المستخدمة مشطوبة.',
  },
} satisfies TextTable;

/*
 * Wording for content that failed to load, for coin amounts, and for moving between pages and
 * periods. The failure texts share one title and one retry label, and the description varies with
 * the cause: connection, a fault on the app's side, a refusal or an expired login.
 */
import type { TextTable } from '../types';

/**
 * Here as const makes the entries read-only to the compiler and keeps their exact strings in the
 * type, while satisfies still checks the shape. In displays:page the current page comes before the
 * total, so page 2 with count 5 reads "2 of 5".
 */
export const displaysTexts = {
  'displays:failed.title': { he: 'לא הצלחנו לטעון', en: 'We couldn’t load this', ar: 'تعذّر التحميل' },
  'displays:failed.description': {
    he: 'כדאי לבדוק את החיבור לאינטרנט ולנסות שוב.',
    en: 'Check your connection and try again.',
    ar: 'يُرجى التحقق من الاتصال بالإنترنت والمحاولة مجددًا.',
  },
  'displays:failed.ourFault': {
    he: 'משהו השתבש אצלנו. אפשר לנסות שוב עכשיו או קצת יותר מאוחר.',
    en: 'Something went wrong on our side. Try again now or a little later.',
    ar: 'حدث خطأ من جهتنا. يمكن المحاولة مجددًا الآن أو بعد قليل.',
  },
  'displays:failed.refused': {
    he: 'ייתכן שזה כבר לא זמין לך. אפשר לנסות שוב מאוחר יותר.',
    en: 'It may no longer be available to you. You can try again later.',
    ar: 'ربما لم يعد هذا متاحًا لك. يمكن المحاولة مجددًا لاحقًا.',
  },
  'displays:failed.loggedOut': {
    he: 'תוקף ההתחברות שלך פג. כדאי להתנתק ולהתחבר מחדש.',
    en: 'Your login has expired. Log out and back in to go on.',
    ar: 'انتهت صلاحية تسجيل دخولك. يُرجى تسجيل الخروج ثم الدخول من جديد.',
  },
  'displays:failed.retry': { he: 'לנסות שוב', en: 'Try again', ar: 'إعادة المحاولة' },
  /** Spoken where a coin is drawn beside the figure. */
  'displays:coins': { he: '{{coins:coins}}', en: '{{coins:coins}}', ar: '{{coins:coins}}' },
  'displays:page': { he: '{{page}} מתוך {{count}}', en: '{{page}} of {{count}}', ar: '{{page}} من {{count}}' },
  'displays:period.previous': { he: 'לתקופה הקודמת', en: 'Previous period', ar: 'الفترة السابقة' },
  'displays:period.next': { he: 'לתקופה הבאה', en: 'Next period', ar: 'الفترة التالية' },
} as const satisfies TextTable;

/*
 * Covers the moments when the normal app isn't on screen: loading, a failed connection, an expired
 * login, a crash, maintenance and the end of an organisation's programme. Most of these states
 * pair a title with an explanation and a button label, so a screen should take its texts from one
 * group and not mix them.
 */
import type { TextTable } from '../types';

/**
 * Button labels name what the press does, so they must change together with the action: retry
 * after a failed connection, restart after a crash, close the app during maintenance, log out once
 * the programme has ended. Two texts make promises to the user, that steps and coins are safe and
 * that steps still count during maintenance; whoever changes how steps are stored or counted
 * should check that they remain true. The expired state has a title of its own but no text or
 * button.
 */
export const startupTexts = {
  'startup:loading': { he: 'האפליקציה נטענת', en: 'The app is loading', ar: 'جارٍ تحميل التطبيق' },
  'startup:failed.title': { he: 'לא הצלחנו להתחבר', en: 'We couldn’t connect', ar: 'تعذّر الاتصال' },
  'startup:expired.title': { he: 'צריך להתחבר מחדש', en: 'Please log in again', ar: 'يلزم تسجيل الدخول مجددًا' },
  'startup:failed.text': {
    he: 'כדאי לבדוק את החיבור לאינטרנט ולנסות שוב. הצעדים והמטבעות שלך שמורים.',
    en: 'Check your internet connection and try again. Your steps and coins are safe.',
    ar: 'يُرجى التحقق من الاتصال بالإنترنت والمحاولة مجددًا. خطواتك وعملاتك محفوظة.',
  },
  'startup:failed.button': { he: 'לנסות שוב', en: 'Try again', ar: 'إعادة المحاولة' },
  'startup:crashed.title': { he: 'אופס, מעדנו', en: 'Oops, we stumbled', ar: 'عذرًا، لقد تعثّرنا' },
  'startup:crashed.text': {
    he: 'משהו השתבש אצלנו. הפעלה מחדש בדרך כלל פותרת את זה.',
    en: 'Something went wrong on our side. A restart usually sorts it out.',
    ar: 'حدث خطأ من جهتنا. إعادة التشغيل تحلّ المشكلة عادةً.',
  },
  'startup:crashed.button': { he: 'הפעלה מחדש', en: 'Restart the app', ar: 'إعادة تشغيل التطبيق' },
  'loginScreens:Accessibility.icon': { he: 'הלוגו של האפליקציה', en: 'App logo', ar: 'شعار التطبيق' },

  'maintenanceMode:title': { he: 'יצאנו להפסקה קצרה', en: 'We’re taking a short break', ar: 'نأخذ استراحة قصيرة' },
  'maintenanceMode:description': {
    he: 'אנחנו משפרים את האפליקציה ונחזור ממש בקרוב. בינתיים אפשר להמשיך ללכת, כל צעד נספר.',
    en: 'We’re improving the app and will be back very soon. Keep walking: every step still counts.',
    ar: 'نعمل على تحسين التطبيق وسنعود قريبًا جدًا. حتى ذلك الحين، كل خطوة تُحتسب.',
  },
  'maintenanceMode:buttonText2': { he: 'סגירת האפליקציה', en: 'Close the app', ar: 'إغلاق التطبيق' },
  'maintenanceMode:contactSupportText': { he: 'פנייה לתמיכה', en: 'Contact support', ar: 'التواصل مع الدعم' },

  'programFinished:title': { he: 'הגענו לקו הסיום', en: 'We’ve reached the finish line', ar: 'وصلنا إلى خط النهاية' },
  'programFinished:body': {
    he: 'התוכנית של הארגון שלך הסתיימה. תודה שצעדת איתנו, ונשמח להיפגש במסלול הבא.',
    en: 'Your organisation’s programme has ended. Thank you for walking with us, and see you on the next trail.',
    ar: 'انتهى برنامج مؤسستك. شكرًا على المشي معنا، ونلقاك في المسار القادم.',
  },
  'programFinished:buttonText': { he: 'התנתקות', en: 'Log out', ar: 'تسجيل الخروج' },
} satisfies TextTable;

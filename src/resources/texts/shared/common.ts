/*
 * Collects wording that isn't tied to one screen: general errors, failed links, support messages,
 * distance units, share texts, alerts and spoken labels, in Hebrew, English and Arabic. Entries
 * are looked up by exact key, and case counts, so a key starting with Common: and one starting
 * with common: are different even if the rest matches. Slots such as {{address}} keep the same
 * variable name in the three languages, which lets one set of values fill whichever language is
 * chosen. The typographic apostrophe in the English texts also keeps the single-quoted strings
 * from ending early.
 */
import type { TextTable } from '../types';

/**
 * failed.noAnswer invites a retry, but failed.maybeDone asks the user to look first, because the
 * action may have gone through and a repeat could do it twice. The km and m entries are bare
 * units, so the caller adds the figure; mi already contains {{distance}}, and adding it again
 * would show it twice. The share texts use "of coins" and "of steps" in Arabic because the amount
 * there follows a preposition or is an object, which changes the noun's ending. In
 * contactBoundary.body, four \n leave three empty lines between the user's words and the support
 * details.
 */
export const commonTexts = {
  'Common:OK': { he: 'אישור', en: 'OK', ar: 'حسنًا' },
  'Common:Ops': { he: 'אופס…', en: 'Oops…', ar: 'عذرًا…' },
  'Common:Error': {
    he: 'משהו השתבש. כדאי לנסות שוב בעוד רגע.',
    en: 'Something went wrong. Please try again in a moment.',
    ar: 'حدث خطأ ما. يُرجى المحاولة مجددًا بعد قليل.',
  },
  'Common:failed.offline': {
    he: 'אין חיבור לאינטרנט. כדאי לבדוק את החיבור ולנסות שוב.',
    en: 'You’re offline. Check your connection and try again.',
    ar: 'لا يوجد اتصال بالإنترنت. يُرجى التحقق منه والمحاولة مجددًا.',
  },
  'Common:tapAgain': {
    he: 'הלחיצה הייתה בכוונה? אפשר ללחוץ שוב',
    en: 'Was that tap on purpose? Just tap again',
    ar: 'هل كانت الضغطة مقصودة؟ يمكن الضغط مرة أخرى',
  },
  'Common:newsOf': { he: '{{name}}: {{news}}', en: '{{name}}: {{news}}', ar: '{{name}}: {{news}}' },
  'Common:failed.noAnswer': {
    he: 'לא הגיעה תשובה. כדאי לבדוק את החיבור ולנסות שוב.',
    en: 'No answer came. Check your connection and try again.',
    ar: 'لم يصل أي رد. يُرجى التحقق من الاتصال والمحاولة مجددًا.',
  },
  'Common:failed.maybeDone': {
    he: 'לא הגיעה תשובה, וייתכן שזה בכל זאת הצליח. כדאי לבדוק לפני שמנסים שוב.',
    en: 'No answer came, but it may have worked all the same. Take a look before you try again.',
    ar: 'لم يصل أي رد، وربما نجح الأمر رغم ذلك. يُرجى التحقق قبل المحاولة مجددًا.',
  },
  'common:link.noMailApp': {
    he: 'לא מצאנו בטלפון אפליקציית מייל. אפשר לכתוב אל {{address}}',
    en: 'We found no email app on your phone. You can write to {{address}}',
    ar: 'لم نجد تطبيق بريد إلكتروني على الهاتف. يمكن المراسلة على {{address}}',
  },
  'common:link.noCalls': {
    he: 'אי אפשר להתקשר מהמכשיר הזה. המספר הוא {{number}}',
    en: 'This device can’t make calls. The number is {{number}}',
    ar: 'لا يمكن الاتصال من هذا الجهاز. الرقم هو {{number}}',
  },
  'common:link.noWhatsApp': {
    he: 'לא מצאנו את WhatsApp בטלפון.',
    en: 'We couldn’t find WhatsApp on your phone.',
    ar: 'لم نجد تطبيق WhatsApp على الهاتف.',
  },
  'common:link.failed': {
    he: 'לא הצלחנו לפתוח את הדף.',
    en: 'We couldn’t open the page.',
    ar: 'تعذّر فتح الصفحة.',
  },
  'Common:confused': {
    he: 'הסתבכת? אנחנו כאן כדי לעזור',
    en: 'Stuck? We’re here to help',
    ar: 'هل من مشكلة؟ نحن هنا للمساعدة',
  },
  'common:button.okButton': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
  'common:noConnection.NoConnectionText': {
    he: 'אין חיבור לאינטרנט',
    en: 'No internet connection',
    ar: 'لا يوجد اتصال بالإنترنت',
  },

  'common:contactBoundary.contactMsg': { he: 'פנייה לתמיכה', en: 'Support request', ar: 'طلب دعم' },
  'common:contactBoundary.contactMsgPromotion': {
    he: 'פנייה בנושא קידום העסק שלי',
    en: 'Promoting my business',
    ar: 'استفسار عن الترويج لمصلحتي التجارية',
  },
  'common:contactBoundary.contactMsg.body': {
    he: 'שלום, אשמח לעזרה בנושא הבא:',
    en: 'Hi, I could use some help with this:',
    ar: 'مرحبًا، أحتاج إلى مساعدة في الموضوع التالي:',
  },
  'common:contactBoundary.body': {
    he: '{{body}}\n\n\n\nפרטים לצוות התמיכה, נא לא למחוק:\n{{ticket}} {{idNum}}',
    en: '{{body}}\n\n\n\nDetails for the support team, please keep them:\n{{ticket}} {{idNum}}',
    ar: '{{body}}\n\n\n\nتفاصيل لفريق الدعم، يُرجى عدم حذفها:\n{{ticket}} {{idNum}}',
  },

  'common:formatDistance.km': { he: 'ק״מ', en: 'km', ar: 'كم' },
  'common:formatDistance.m': { he: 'מ׳', en: 'm', ar: 'م' },
  'common:formatDistance.mi': { he: '{{distance}} מייל', en: '{{distance}} mi', ar: '{{distance}} ميل' },

  'common:shareWhatsApp': { he: 'שיתוף', en: 'Share', ar: 'مشاركة' },
  'common:shareWhatsAppButton.shareUrl1': {
    he: 'תרמתי עכשיו {{coins:coins}} לטובת {{orgName}}, רק מללכת! גם הצעדים שלך יכולים לעשות טוב.',
    en: 'I just gave {{coins:coins}} to {{orgName}}, simply by walking! Your steps can do good too.',
    ar: 'تبرعت الآن بـ{{coins:of coins}} لصالح {{orgName}}، بمجرد المشي! خطواتك أيضًا تصنع الخير.',
  },
  'common:shareWhatsAppButton.shareUrl2': {
    he: 'הלכתי {{steps:steps}} והרווחתי {{coins:coins}}! גם הצעדים שלך שווים.',
    en: 'I walked {{steps:steps}} and earned {{coins:coins}}! Your steps are worth something too.',
    ar: 'مشيت {{steps:of steps}} وربحت {{coins:of coins}}! لخطواتك قيمة أيضًا.',
  },
  'services:whatsapp.text7': {
    he: 'הצעדים שלי הופכים למטבעות, וגם שלך יכולים! מצטרפים עם הקוד שלי: {{code}}',
    en: 'My steps earn me coins, and yours can too! Join with my code: {{code}}',
    ar: 'خطواتي تكسبني عملات، وخطواتك أيضًا يمكنها ذلك! للانضمام برمزي: {{code}}',
  },

  'appAlert:error': { he: 'שגיאה', en: 'Error', ar: 'خطأ' },
  'appAlert:update': { he: 'עדכון', en: 'Update', ar: 'تحديث' },
  'appAlert:openSettings': { he: 'פתיחת ההגדרות', en: 'Open settings', ar: 'فتح الإعدادات' },
  'appAlert:close': { he: 'סגירה', en: 'Close', ar: 'إغلاق' },
  'appAlert:versionUpdateRequest': {
    he: 'כדי שנוכל לספור את הצעדים שלך, צריך לעדכן את שירותי Google Play.',
    en: 'Please update Google Play services so that we can count your steps.',
    ar: 'يُرجى تحديث خدمات Google Play حتى نتمكن من عدّ خطواتك.',
  },

  'logger:sagas.alert': { he: 'הודעה', en: 'Notice', ar: 'تنبيه' },
  'logger:sagas.oops': {
    he: 'אופס, משהו השתבש. כדאי לנסות שוב.',
    en: 'Oops, something went wrong. Please try again.',
    ar: 'عذرًا، حدث خطأ ما. يُرجى المحاولة مجددًا.',
  },
  'logger:sagas.close': { he: 'סגירה', en: 'Close', ar: 'إغلاق' },

  'accessibility.modals.exit': { he: 'סגירת החלון', en: 'Close dialog', ar: 'إغلاق النافذة' },
  'accessibility:personalDetails.selected': { he: '{{value}}, נבחר', en: '{{value}}, selected', ar: '{{value}}، محدَّد' },
  'accessibility:personalDetails.NotSelected': {
    he: '{{value}}, לא נבחר',
    en: '{{value}}, not selected',
    ar: '{{value}}، غير محدَّد',
  },

  'Donatios:companyIdentity': { he: 'פנדריקס', en: 'Pendrix', ar: 'بندريكس' },
} satisfies TextTable;

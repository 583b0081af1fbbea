/*
 * Carries the settings wording in three languages: switches with a title and an explanation, links
 * to legal pages, language choice, and account deletion. Deletion has its own small sequence of
 * strings, from the link through the question and its two answers to the failure message. The last
 * two entries are headers for the pages that the accessibility and terms links name.
 */
import type { TextTable } from '../types';

/**
 * The terms and accessibility wording appears twice, once as a link and once as a page header,
 * with identical text; change both together so the page opened matches the link tapped. The
 * accessibility header key contains two colons, so code that splits a key at a colon must not
 * expect just two parts. deleteAccount.description promises permanent loss of coins, coupons and
 * step history, which makes it a statement about what deletion does and not mere styling.
 */
export const settingsTexts = {
  'privacy:privacy.title': { he: 'הגדרות', en: 'Settings', ar: 'الإعدادات' },
  'privacy:privacy.mailingList': { he: 'עדכונים במייל', en: 'Email updates', ar: 'تحديثات بالبريد' },
  'privacy:privacy.mailingList.text': {
    he: 'חדשות, טיפים והטבות, ישר לתיבה שלך',
    en: 'News, tips and offers, straight to your inbox',
    ar: 'أخبار ونصائح وعروض تصل إلى بريدك',
  },
  'privacy:privacy.privateAccount': { he: 'חשבון פרטי', en: 'Private account', ar: 'حساب خاص' },
  /** @provisional Consent and privacy */
  'privacy:privacy.privateAccount.text': {
    he: 'הפעילות שלך לא תוצג למשתמשים אחרים',
    en: 'Other members won’t see your activity',
    ar: 'لن يرى المستخدمون الآخرون نشاطك',
  },
  'privacy:privacy.sound': { he: 'צלילים', en: 'Sounds', ar: 'الأصوات' },
  'privacy:privacy.sound.text': {
    he: 'צליל בכל פעם שמרוויחים מטבעות או משלמים בהם',
    en: 'Play a sound when you earn or spend coins',
    ar: 'تشغيل صوت عند كسب العملات أو صرفها',
  },
  'privacy:privacy.language': { he: 'שפה', en: 'Language', ar: 'اللغة' },
  'privacy:privacy.language.failed': {
    he: 'לא הצלחנו להחליף שפה. כדאי לנסות שוב.',
    en: 'We couldn’t change the language. Please try again.',
    ar: 'تعذّر تغيير اللغة. يُرجى المحاولة مجددًا.',
  },
  'privacy:privacy.termsAndConditions': {
    he: 'תנאי שימוש ופרטיות',
    en: 'Terms and privacy',
    ar: 'شروط الاستخدام والخصوصية',
  },
  'privacy:privacy.raceTermsAndConditions': { he: 'תקנון המרוץ', en: 'Race terms', ar: 'شروط السباق' },
  'privacy:privacy.accessibility': { he: 'הצהרת נגישות', en: 'Accessibility statement', ar: 'بيان إمكانية الوصول' },
  'privacy:privacy.saveButton': { he: 'שמירה', en: 'Save', ar: 'حفظ' },
  'privacy:deleteAccount.link': { he: 'מחיקת החשבון', en: 'Delete account', ar: 'حذف الحساب' },
  'privacy:deleteAccount.title': { he: 'למחוק את החשבון?', en: 'Delete your account?', ar: 'حذف حسابك؟' },
  /** @provisional Consent and privacy */
  'privacy:deleteAccount.description': {
    he: 'המטבעות, הקופונים והיסטוריית הצעדים שלך יימחקו לתמיד. אי אפשר לבטל את הפעולה.',
    en: 'Your coins, coupons and step history will be gone for good. This can’t be undone.',
    ar: 'ستُحذف عملاتك وقسائمك وسجل خطواتك نهائيًا. لا يمكن التراجع عن ذلك.',
  },
  'privacy:deleteAccount.confirm': { he: 'מחיקה', en: 'Delete', ar: 'حذف' },
  'privacy:deleteAccount.cancel': { he: 'ביטול', en: 'Cancel', ar: 'إلغاء' },
  'privacy:deleteAccount.failed': {
    he: 'לא הצלחנו למחוק את החשבון. כדאי לנסות שוב.',
    en: 'We couldn’t delete your account. Please try again.',
    ar: 'تعذّر حذف الحساب. يُرجى المحاولة مجددًا.',
  },
  'webViewScreen:accessibility.header:Merova': {
    he: 'הצהרת נגישות',
    en: 'Accessibility statement',
    ar: 'بيان إمكانية الوصول',
  },
  'termsAndCond:termsAndCondContainer.header': {
    he: 'תנאי שימוש ופרטיות',
    en: 'Terms and privacy',
    ar: 'شروط الاستخدام والخصوصية',
  },
} satisfies TextTable;

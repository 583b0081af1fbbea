/*
 * Words two separate notices, in three languages, that a verification email has been sent and its
 * link must be tapped. Each notice has its own key prefix, and the strings need no values filled
 * in.
 */
import type { TextTable } from '../types';

/**
 * The numbers in text5 to text7 do not follow reading order: text6 is the heading, text7 the
 * explanation and text5 the acknowledgement. In the other notice, modal.text says "it" for the
 * email named in the title, so the two must be shown together.
 */
export const verifyEmailTexts = {
  'more:modalVerifyEmail.text5': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
  'more:modalVerifyEmail.text6': { he: 'שלחנו לך מייל', en: 'Check your inbox', ar: 'أرسلنا إليك رسالة' },
  'more:modalVerifyEmail.text7': {
    he: 'לחיצה על הקישור שבמייל תאמת את הכתובת. לא הגיע? כדאי לבדוק בתיקיית הספאם.',
    en: 'Tap the link we sent to verify your address. Can’t find it? Look in your spam folder.',
    ar: 'يكفي الضغط على الرابط الذي أرسلناه لتأكيد عنوانك. لم يصل؟ ربما هو في البريد غير المرغوب فيه.',
  },
  'PersonalDetailsCorvenaOrg:modal.verifyMail.title': {
    he: 'מייל האימות בדרך',
    en: 'Your verification email is on its way',
    ar: 'رسالة التأكيد في طريقها إليك',
  },
  'PersonalDetailsCorvenaOrg:modal.text': {
    he: 'נשאר רק לפתוח אותו וללחוץ על הקישור.',
    en: 'Open it and tap the link, and you’re done.',
    ar: 'يكفي فتحها والضغط على الرابط، وهذا كل شيء.',
  },
} satisfies TextTable;

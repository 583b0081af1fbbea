/*
 * Supplies the wording, in Hebrew, English and Arabic, for the part of the help that tells people
 * how to get in touch: link and button labels, an email subject, and the answers about reaching
 * support. Nothing runs here; a caller picks an entry by its key and then a language. An answer
 * comes in two pieces, a first line ending in a colon that leads into the contact options and a
 * second line that closes it. The forPopup keys hold separate wording for the same answers, and in
 * two of them the closing line also depends on who gives the support.
 */
import type { TextTable } from '../types';

/**
 * Most entries map a language straight to a string, but extraHelpAnswer2.forPopup and
 * contactUsAnswer2.forPopup map it to an object with default and merova, so a reader has to handle
 * both shapes. For contactUsAnswer2.forPopup in English, merova gives “Merova’s service centre
 * will get back to you.” and default names the organisation’s support team instead. Keep both
 * variants in each language. Keys are lookup strings, so an odd spelling such as
 * ContectInfoPendrix has to stay the same as in its callers. Labels that match in English can
 * differ elsewhere: the two “Email” buttons have different Arabic words, so don’t merge them.
 */
export const helpContactTexts = {
  'help:title': { he: 'שאלות ותשובות', en: 'Questions and answers', ar: 'أسئلة وأجوبة' },
  'help:title.dremwell': { he: 'על תוכנית דרמוול', en: 'About Dremwell', ar: 'عن برنامج دريمويل' },
  'help:title.syncWatch': { he: 'סנכרון השעון', en: 'Syncing your watch', ar: 'مزامنة الساعة' },
  'help:common.or': { he: 'או', en: 'or', ar: 'أو' },
  'help:common.throughOrganization': { he: 'דרך הארגון שלך.', en: 'through your organisation.', ar: 'عبر مؤسستك.' },
  'help:common.phone': { he: 'שיחת טלפון', en: 'call us', ar: 'اتصال هاتفي' },
  'help:common.contactOptions': { he: 'דרכי יצירת הקשר', en: 'see our contact options', ar: 'طرق التواصل معنا' },
  'help:common.contact.tuslan.phoneBtn': { he: 'טלפון', en: 'Call', ar: 'اتصال' },
  'help:common.contact.tuslan.emailBtn': { he: 'מייל', en: 'Email', ar: 'مراسلة' },
  'ModalOrganizationContectInfoPendrix:okButton': { he: 'סגירה', en: 'Close', ar: 'إغلاق' },
  'ModalOrganizationContactInfo:supportPhoneCall.buttonText': { he: 'טלפון', en: 'Call', ar: 'اتصال' },
  'ModalOrganizationContactInfo:supportEmailLink.buttonText': { he: 'מייל', en: 'Email', ar: 'بريد إلكتروني' },
  'ModalOrganizationContactInfo:supportWhatsApp.buttonText': { he: 'וואטסאפ', en: 'WhatsApp', ar: 'واتساب' },
  'MerovaSideDrawer:modal.email': { he: 'שליחת מייל', en: 'Send an email', ar: 'إرسال بريد إلكتروني' },
  'MerovaSideDrawer:accessibility.modal.phone': { he: 'חיוג לתמיכה', en: 'Call support', ar: 'الاتصال بالدعم' },
  'MerovaSideDrawer:accessibility.modal.emailLink': {
    he: 'שליחת מייל לתמיכה',
    en: 'Email support',
    ar: 'مراسلة الدعم',
  },
  'Drawer:mailTo.subject.otpScreen': {
    he: 'עזרה עם קוד האימות',
    en: 'Help with my verification code',
    ar: 'مساعدة بشأن رمز التحقق',
  },
  'help:question.notListed': { he: 'השאלה שלי לא מופיעה כאן', en: 'My question isn’t here', ar: 'سؤالي غير موجود هنا' },
  'help:help.extraHelpAnswer1': {
    he: 'נשמח לעזור. כך מגיעים אלינו:',
    en: 'We’re glad to help. Here’s how to reach us:',
    ar: 'يسعدنا أن نساعد. للتواصل معنا:',
  },
  'help:help.extraHelpAnswer1.forPopup': {
    he: 'נשמח לעזור, בדרך שנוחה לך:',
    en: 'We’re glad to help. Pick the way that suits you:',
    ar: 'يسعدنا أن نساعد، بالطريقة التي تناسبك:',
  },
  'help:help.extraHelpAnswer2': {
    he: 'צילום מסך יעזור לנו לענות מהר יותר.',
    en: 'A screenshot helps us answer faster.',
    ar: 'لقطة الشاشة تساعدنا على الرد بسرعة أكبر.',
  },
  /** @provisional Service */
  'help:help.extraHelpAnswer2.forPopup': {
    he: {
      default: 'צוות התמיכה של הארגון ילווה אותך עד לפתרון.',
      merova: 'מרכז השירות של מרובה ילווה אותך עד לפתרון.',
    },
    en: {
      default: 'Your organisation’s support team will see it through with you.',
      merova: 'Merova’s service centre will see it through with you.',
    },
    ar: { default: 'سيرافقك فريق الدعم في مؤسستك حتى الحل.', merova: 'سيرافقك مركز خدمة ميروفا حتى الحل.' },
  },
  'help:question.contactUs': { he: 'איך יוצרים קשר?', en: 'How do I contact you?', ar: 'كيف أتواصل معكم؟' },
  'help:help.contactUsAnswer1': {
    he: 'שאלה, רעיון או מילה טובה? נשמח לשמוע:',
    en: 'A question, an idea or a kind word? We’d love to hear it:',
    ar: 'سؤال، فكرة أو كلمة طيبة؟ يسعدنا أن نسمع:',
  },
  'help:help.contactUsAnswer1.forPopup': {
    he: 'שאלה, רעיון או מילה טובה? אנחנו כאן:',
    en: 'A question, an idea or a kind word? We’re here:',
    ar: 'سؤال، فكرة أو كلمة طيبة؟ نحن هنا:',
  },
  /** @provisional Service */
  'help:help.contactUsAnswer2': {
    he: 'אנחנו קוראים כל פנייה.',
    en: 'We read every message.',
    ar: 'نقرأ كل رسالة.',
  },
  /** @provisional Service */
  'help:help.contactUsAnswer2.forPopup': {
    he: { default: 'צוות התמיכה של הארגון יחזור אליך.', merova: 'מרכז השירות של מרובה יחזור אליך.' },
    en: {
      default: 'Your organisation’s support team will get back to you.',
      merova: 'Merova’s service centre will get back to you.',
    },
    ar: { default: 'سيعود إليك فريق الدعم في مؤسستك.', merova: 'سيعود إليك مركز خدمة ميروفا.' },
  },
} satisfies TextTable;

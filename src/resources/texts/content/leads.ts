/*
 * Supplies the Hebrew, English and Arabic wording for forms that pass a user's contact details to
 * a business: a call-back request, a free-text question and a request for a free copy of a
 * document. The texts follow a submission through its stages, from the invitation and fields to
 * input errors, consent and the result. Sending has three outcomes with separate wording: sent,
 * not sent, and no answer received. The strings are inert data, and the caller supplies {{name}}
 * and {{docName}}.
 */
import type { TextTable } from '../types';

/**
 * Keep generalError and maybeSent apart: the first says nothing was sent and invites another try,
 * while the second covers a missing answer, where an immediate retry could deliver the same
 * details twice. Empty and malformed phone numbers have their own messages, so the caller has to
 * tell the two cases apart. The consent statement, its error and the footer all describe the same
 * handover of details and need to stay consistent when one changes. The English error also
 * mentions ticking a box, which ties it to that kind of control. With docName "Sleep Guide", the
 * English title reads "Sleep Guide, free".
 */
export const leadTexts = {
  'LeadForm:title': { he: 'נשמח לחזור אליך', en: 'We’ll call you back', ar: 'يسعدنا الاتصال بك' },
  /** @provisional Service */
  'LeadForm:description': {
    he: 'משאירים פרטים, ונציג יחזור אליך.',
    en: 'Leave your details and someone will be in touch.',
    ar: 'بعد ترك التفاصيل سيتواصل معك مندوب.',
  },
  /** @provisional Consent and privacy */
  'LeadForm:infoDisclaimer': {
    he: 'אפשר להעביר את הפרטים שלי לבית העסק כדי שייצור איתי קשר',
    en: 'I agree that my details are passed to the business so that it can contact me',
    ar: 'أوافق على نقل تفاصيلي إلى المتجر كي يتواصل معي',
  },
  'LeadForm:buttonText': { he: 'חזרו אליי', en: 'Call me back', ar: 'اتصلوا بي' },
  'Parvelo:CallModal:userNamePlaceHolder': { he: 'שם מלא', en: 'Full name', ar: 'الاسم الكامل' },
  'Parvelo:CallModal:phoneNumberPlaceHolder': { he: 'טלפון נייד', en: 'Mobile number', ar: 'رقم الهاتف المحمول' },
  'Parvelo:CallModal:NameEmptyErrorMsg': { he: 'צריך למלא שם', en: 'Please enter your name', ar: 'يُرجى إدخال الاسم' },
  'Parvelo:CallModal:PhoneNumberEmptyErrorMsg': {
    he: 'צריך למלא מספר טלפון',
    en: 'Please enter your mobile number',
    ar: 'يُرجى إدخال رقم الهاتف',
  },
  'Parvelo:CallModal:InvalidPhoneErrorMsg': {
    he: 'מספר הטלפון לא תקין',
    en: 'That mobile number doesn’t look right',
    ar: 'رقم الهاتف غير صحيح',
  },
  'Parvelo:CallModal:InvalidEmailErrorMsg': {
    he: 'כתובת המייל לא תקינה',
    en: 'That email address doesn’t look right',
    ar: 'عنوان البريد الإلكتروني غير صحيح',
  },
  'Parvelo:CallModal:errorText.generalError': {
    he: 'הפרטים לא נשלחו. אפשר לנסות שוב.',
    en: 'Your details weren’t sent. Please try again.',
    ar: 'لم تُرسل التفاصيل. يُرجى المحاولة مرة أخرى.',
  },
  'content:lead.maybeSent': {
    he: 'לא הגיעה תשובה, וייתכן שהפרטים כבר נשלחו. כדאי לשלוח שוב רק אם לא יחזרו אליך.',
    en: 'No answer came, but your details may have arrived. Send them again only if nobody gets in touch.',
    ar: 'لم يصل أي رد، وربما أُرسلت التفاصيل بالفعل. يُفضّل إرسالها مجددًا فقط إذا لم يتواصل معك أحد.',
  },
  'content:lead.error.consent': {
    he: 'כדי לשלוח צריך לאשר את העברת הפרטים',
    en: 'Please tick the box so that we can pass your details on',
    ar: 'يُرجى الموافقة على نقل التفاصيل قبل الإرسال',
  },
  'content:lead.error.freeText': { he: 'מה השאלה שלך?', en: 'Please write your question', ar: 'يُرجى كتابة سؤالك' },

  'content:lead.freeText.title': { he: 'יש לך שאלה?', en: 'Have a question?', ar: 'لديك سؤال؟' },
  /** @provisional Service */
  'content:lead.freeText.description': {
    he: 'הצוות של {{name}} ישמח לענות.',
    en: 'The team at {{name}} will be glad to answer.',
    ar: 'يسعد طاقم {{name}} أن يجيبك.',
  },
  'content:lead.freeText.label': { he: 'השאלה שלך', en: 'Your question', ar: 'سؤالك' },
  'content:lead.nameAndPhone.title': { he: '{{docName}}, במתנה', en: '{{docName}}, free', ar: '{{docName}}، هدية لك' },
  /** @provisional Service */
  'content:lead.nameAndPhone.description': {
    he: 'משאירים פרטים, והצוות של {{name}} ישלח לך עותק.',
    en: 'Leave your details and {{name}} will send you a copy.',
    ar: 'سيرسل لك طاقم {{name}} نسخة حسب تفاصيلك.',
  },
  /** @provisional Consent and privacy */
  'content:lead.footer': {
    he: 'הפרטים יועברו אל {{name}}',
    en: 'Your details go to {{name}}',
    ar: 'ستُنقل تفاصيلك إلى {{name}}',
  },
  'content:lead.send': { he: 'שליחה', en: 'Send', ar: 'إرسال' },
  'content:lead.cancel': { he: 'לא עכשיו', en: 'Not now', ar: 'ليس الآن' },
  'content:lead.sent': {
    he: 'הפרטים נשלחו, תודה!',
    en: 'Your details were sent. Thank you!',
    ar: 'أُرسلت التفاصيل، شكرًا!',
  },
} satisfies TextTable;

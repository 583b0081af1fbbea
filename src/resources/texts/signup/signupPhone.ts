/*
 * Holds the Hebrew, English and Arabic wording for three steps of signing up: giving a mobile
 * number, entering the one-time code texted to it and, for someone under 18, asking a parent to
 * approve. The table is plain data with no logic: a key picks an entry, then he, en or ar picks
 * the string. Error texts are kept per step, so a malformed number, a wrong code and a message
 * that could not reach the parent are each worded for the moment they happen. Two entries, both
 * about the code, have a {{…}} slot and need a value before they are shown.
 */
import type { TextTable } from '../types';

/**
 * Keys are matched exactly, including case: errortext.invalidPhoneNumber and errorText.general
 * differ in their capital T, so changing a key means changing its callers too. Slot names are a
 * contract as well: phone and length must stay spelled the same in all three languages. With
 * length 6 the English reads "The code has 6 digits"; the noun is fixed, and the Arabic plural
 * suits numbers from 3 to 10. The parent's phone field has a short placeholder and a fuller
 * accessibility label, so edit the two together. The satisfies check runs at compile time and
 * keeps the literal keys in the table's type.
 */
export const signupPhoneTexts = {
  'SaveMerovaUserPhoneNumber:title': {
    he: 'מה מספר הנייד שלך?',
    en: 'What’s your mobile number?',
    ar: 'ما رقم هاتفك المحمول؟',
  },
  'SaveMerovaUserPhoneNumber:description': {
    he: 'נשלח אליו קוד אימות חד־פעמי',
    en: 'We’ll text it a one-time code',
    ar: 'سنرسل إليه رمز تحقق لمرة واحدة',
  },
  'SaveMerovaUserPhoneNumber:button': { he: 'שליחת הקוד', en: 'Send the code', ar: 'إرسال الرمز' },
  'SaveMerovaUserPhoneNumber:errortext.invalidPhoneNumber': {
    he: 'מספר הנייד אינו תקין',
    en: 'That isn’t a valid mobile number',
    ar: 'رقم الهاتف المحمول غير صالح',
  },
  'SaveMerovaUserPhoneNumber:errorText.general': {
    he: 'לא הצלחנו לשלוח את הקוד. כדאי לנסות שוב.',
    en: 'We couldn’t send the code. Please try again.',
    ar: 'تعذّر إرسال الرمز. يُرجى المحاولة مجددًا.',
  },
  'OtpCode:enterCode.title': { he: 'מה הקוד שקיבלת?', en: 'Enter your code', ar: 'إدخال الرمز' },
  'OtpCode:description': {
    he: 'שלחנו קוד אימות למספר {{phone}}',
    en: 'We’ve texted a code to {{phone}}',
    ar: 'أرسلنا رمز تحقق إلى الرقم {{phone}}',
  },
  'OtpCode:didntGetCode.title': { he: 'הקוד לא הגיע?', en: 'Didn’t get a code?', ar: 'لم يصلك الرمز؟' },
  'OtpCode:didntGetCode.sendNewCode': { he: 'שליחת קוד חדש', en: 'Send a new code', ar: 'إرسال رمز جديد' },
  'OtpCode:didntGetCode.sent': { he: 'שלחנו קוד חדש', en: 'We’ve sent a new code', ar: 'أرسلنا رمزًا جديدًا' },
  'OtpCode:didntGetCode.contactUs': { he: 'יצירת קשר', en: 'Contact us', ar: 'التواصل معنا' },
  'OtpCode:errorText.invalidCode': {
    he: 'הקוד שגוי. כדאי לבדוק ולנסות שוב.',
    en: 'That code is wrong. Check it and try again.',
    ar: 'الرمز غير صحيح. يُرجى التحقق منه والمحاولة مجددًا.',
  },
  'OtpCode:errorText.incompleteCode': {
    he: 'בקוד יש {{length}} ספרות',
    en: 'The code has {{length}} digits',
    ar: 'يتكوّن الرمز من {{length}} أرقام',
  },
  'OtpCode:errorText.rateLimiterExceeded': {
    he: 'היו יותר מדי ניסיונות. אפשר לנסות שוב בעוד כמה דקות.',
    en: 'Too many attempts. Try again in a few minutes.',
    ar: 'محاولات كثيرة. يُرجى المحاولة بعد بضع دقائق.',
  },
  'OtpCode:errorText.general': {
    he: 'משהו השתבש. כדאי לנסות שוב.',
    en: 'Something went wrong. Please try again.',
    ar: 'حدث خطأ ما. يُرجى المحاولة مجددًا.',
  },
  'parentsApproval:title': {
    he: 'צריך אישור של הורה',
    en: 'We need a parent’s approval',
    ar: 'نحتاج إلى موافقة ولي الأمر',
  },
  'parentsApproval:description': {
    he: 'מתחת לגיל 18 מצטרפים באישור הורה. נשלח לו טופס קצר בהודעה.',
    en: 'Under 18, you join with a parent’s approval. We’ll text them a short form.',
    ar: 'دون سن 18 يتم الانضمام بموافقة ولي الأمر. سنرسل إليه نموذجًا قصيرًا.',
  },
  'parentsApproval:parentIdNumInput.placeholder': {
    he: 'תעודת הזהות של ההורה',
    en: 'Parent’s ID number',
    ar: 'رقم هوية ولي الأمر',
  },
  'parentsApproval:parentIdNumInput.errorInvalid': {
    he: 'צריך להזין מספר תעודת זהות תקין',
    en: 'Please enter a valid ID number',
    ar: 'يُرجى إدخال رقم هوية صحيح',
  },
  'parentsApproval:parentPhoneInput.placeholder': {
    he: 'הנייד של ההורה',
    en: 'Parent’s mobile number',
    ar: 'هاتف ولي الأمر',
  },
  'parentsApproval:parentPhoneInput.errorInvalid': {
    he: 'צריך להזין מספר נייד תקין',
    en: 'Please enter a valid mobile number',
    ar: 'يُرجى إدخال رقم محمول صحيح',
  },
  'ParentsApprovalScreen:AccessibilityMerova:parentPhoneInput.label': {
    he: 'מספר הטלפון הנייד של ההורה',
    en: 'Your parent’s mobile number',
    ar: 'رقم الهاتف المحمول لولي الأمر',
  },
  'parentsApproval:button': { he: 'שליחת הטופס', en: 'Send the form', ar: 'إرسال النموذج' },
  'parentsApproval:errorDetailsAreNotValid': {
    he: 'לא הצלחנו לאמת את הפרטים.',
    en: 'We couldn’t verify these details.',
    ar: 'تعذّر التحقق من هذه التفاصيل.',
  },
  'parentsApproval:errorSendSms': {
    he: 'לא הצלחנו לשלוח את ההודעה להורה.',
    en: 'We couldn’t text your parent.',
    ar: 'تعذّر إرسال الرسالة إلى ولي الأمر.',
  },
  'parentsApproval:sentPopup.title': { he: 'הטופס נשלח', en: 'The form is on its way', ar: 'تم إرسال النموذج' },
  'parentsApproval:sentPopup.description': {
    he: 'ברגע שההורה יענה, נחזיר אותך למסך הכניסה.',
    en: 'As soon as your parent answers, we’ll take you back to log in.',
    ar: 'فور ردّ ولي الأمر سنعيدك إلى شاشة الدخول.',
  },
} satisfies TextTable;

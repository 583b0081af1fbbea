/*
 * Provides the labels, questions and input errors for viewing and editing personal details, in
 * Hebrew, English and Arabic. Birth year, weight and height follow one pattern: a label, then
 * separate errors for a missing value and an unacceptable one, with an extra age error for birth
 * year. The remaining entries cover the photo, name, email and phone, including the notice that a
 * verification link was sent. None of the strings has a placeholder, so the limits they quote are
 * fixed text.
 */
import type { TextTable } from '../types';

/**
 * The limits are typed into the wording of all three languages: 15 to 500 kg, 50 to 250 cm, and
 * age 16 and up. They must agree with the checks that choose the message, or users are told a
 * wrong range. A height of 260, for example, belongs with height.inputError.invalid, and a blank
 * field with height.inputError.empty. underAge is for a believable year that makes the person too
 * young, while invalid is for a year that makes no sense. The weight and height labels name their
 * unit but the .question variants do not, so a form using those has to show the unit elsewhere.
 */
export const merovaDetailsTexts = {
  'MerovaPersonalDetails:title': { he: 'פרטים אישיים', en: 'Personal details', ar: 'البيانات الشخصية' },
  'HomeMerova:Accessibility.personalDetailsScreen.pencillIcon.label': {
    he: 'עריכת שם, מייל, טלפון ותמונה',
    en: 'Edit name, email, phone and photo',
    ar: 'تعديل الاسم والبريد والهاتف والصورة',
  },
  'MerovaPersonalDetails:gender': { he: 'מגדר', en: 'Gender', ar: 'الجنس' },
  'MerovaPersonalDetails:birthYear': { he: 'שנת לידה', en: 'Year of birth', ar: 'سنة الميلاد' },
  'MerovaPersonalDetails:birthYear.inputError.empty': {
    he: 'צריך למלא שנת לידה',
    en: 'Please enter your year of birth',
    ar: 'يُرجى إدخال سنة ميلادك',
  },
  'MerovaPersonalDetails:birthYear.inputError.invalid': {
    he: 'שנת הלידה אינה תקינה',
    en: 'That year doesn’t look right',
    ar: 'سنة الميلاد غير صحيحة',
  },
  'MerovaPersonalDetails:birthYear.inputError.underAge': {
    he: 'התוכנית מיועדת לגילאי 16 ומעלה',
    en: 'The programme is for ages 16 and up',
    ar: 'البرنامج مخصص لعمر 16 عامًا فما فوق',
  },
  'MerovaPersonalDetails:weight': { he: 'משקל בק״ג', en: 'Weight in kg', ar: 'الوزن بالكيلوغرام' },
  'MerovaPersonalDetails:weight.question': { he: 'משקל', en: 'Weight', ar: 'الوزن' },
  'MerovaPersonalDetails:weight.inputError.empty': {
    he: 'צריך למלא משקל',
    en: 'Please enter your weight',
    ar: 'يُرجى إدخال وزنك',
  },
  'MerovaPersonalDetails:weight.inputError.invalid': {
    he: 'המשקל צריך להיות בין 15 ל־500 ק״ג',
    en: 'Weight must be between 15 and 500 kg',
    ar: 'يجب أن يكون الوزن بين 15 و500 كغم',
  },
  'MerovaPersonalDetails:height': { he: 'גובה בס״מ', en: 'Height in cm', ar: 'الطول بالسنتيمتر' },
  'MerovaPersonalDetails:height.question': { he: 'גובה', en: 'Height', ar: 'الطول' },
  'MerovaPersonalDetails:height.inputError.empty': {
    he: 'צריך למלא גובה',
    en: 'Please enter your height',
    ar: 'يُرجى إدخال طولك',
  },
  'MerovaPersonalDetails:height.inputError.invalid': {
    he: 'הגובה צריך להיות בין 50 ל־250 ס״מ',
    en: 'Height must be between 50 and 250 cm',
    ar: 'يجب أن يكون الطول بين 50 و250 سم',
  },
  'MerovaPersonalDetails:isSmoker.question': {
    he: 'העישון חלק מהשגרה שלך?',
    en: 'Do you smoke?',
    ar: 'هل التدخين من عاداتك؟',
  },
  'MerovaPersonalDetails:newPhoto': { he: 'הוספת תמונה', en: 'Add a photo', ar: 'إضافة صورة' },
  'MerovaPersonalDetails:changePhoto': { he: 'בחירת תמונה', en: 'Choose a photo', ar: 'اختيار صورة' },
  'MerovaPersonalDetails:editInput.firstName': { he: 'שם', en: 'Name', ar: 'الاسم' },
  'MerovaPersonalDetails:editInput.email': { he: 'מייל', en: 'Email', ar: 'البريد الإلكتروني' },
  'MerovaPersonalDetails:editInput.phoneNumber': { he: 'טלפון נייד', en: 'Mobile number', ar: 'الهاتف المحمول' },
  'MerovaChangeEmail:nameInput.error': { he: 'צריך למלא שם', en: 'Please enter your name', ar: 'يُرجى إدخال اسمك' },
  'MerovaChangeEmail:nameInput.button.update': { he: 'עדכון', en: 'Update', ar: 'تحديث' },
  'MerovaChangeEmail:phoneInput.error.text': {
    he: 'המספר הזה לא תואם את הפרטים שרשומים אצלנו.',
    en: 'That number doesn’t match our records.',
    ar: 'هذا الرقم لا يطابق البيانات المسجلة لدينا.',
  },
  'MerovaChangeEmail:phoneInput.error.limiter': {
    he: 'המספר הוחלף יותר מדי פעמים. אפשר לנסות שוב מאוחר יותר.',
    en: 'The number was changed too many times. Please try again later.',
    ar: 'تم تغيير الرقم مرات كثيرة. يُرجى المحاولة لاحقًا.',
  },
  'MerovaChangeEmail:verificationSent': {
    he: 'שלחנו קישור אימות לכתובת החדשה',
    en: 'We sent a verification link to your new address',
    ar: 'أرسلنا رابط تأكيد إلى عنوانك الجديد',
  },
  'loginMerova:serverError.phoneIdCheckFailed.link': { he: 'ליצירת קשר איתנו', en: 'Contact us', ar: 'التواصل معنا' },
} satisfies TextTable;

/*
 * Labels for shared input controls and the race countdown, in Hebrew, English and Arabic. Paired
 * entries describe opposite actions, such as showing and hiding a password, so the control has to
 * pick the one that matches its current state. Key prefixes come from several screens, so a prefix
 * doesn't tell where a text is kept.
 */
import type { TextTable } from '../types';

/**
 * The countdown units are handled differently per language. English hours change with the count,
 * so 1 gives "hr" and 5 gives "hrs", while "min" and "sec" stay the same for any number. Hebrew
 * and Arabic use a "by count" slot in those places, so they need the value even where English
 * ignores it. Pass the count for every unit, whatever the language.
 */
export const controlsTexts = {
  'controls:loading': { he: 'בטעינה', en: 'Loading', ar: 'جارٍ التحميل' },
  'controls:businessSite': {
    he: 'מעבר לאתר בית העסק',
    en: 'Open the business’s website',
    ar: 'فتح موقع المتجر',
  },
  'controls:password.show': { he: 'הצגת הסיסמה', en: 'Show password', ar: 'إظهار كلمة المرور' },
  'controls:password.hide': { he: 'הסתרת הסיסמה', en: 'Hide password', ar: 'إخفاء كلمة المرور' },
  'controls:code.label': { he: 'קוד אימות', en: 'Verification code', ar: 'رمز التحقق' },
  'controls:picker.day': { he: 'יום', en: 'Day', ar: 'اليوم' },
  'controls:picker.month': { he: 'חודש', en: 'Month', ar: 'الشهر' },
  'controls:picker.year': { he: 'שנה', en: 'Year', ar: 'السنة' },
  'controls:picker.hour': { he: 'שעה', en: 'Hour', ar: 'الساعة' },
  'controls:picker.minute': { he: 'דקה', en: 'Minute', ar: 'الدقيقة' },
  'controls:picker.chooseDate': { he: 'בחירת תאריך', en: 'Choose a date', ar: 'اختيار التاريخ' },
  'SetPersonalDetails:button.text': { he: 'שמירה', en: 'Save', ar: 'حفظ' },
  'RegisterStep2:accessibility.iConfirmCheckbox.label': { he: 'תיבת אישור', en: 'I confirm', ar: 'أوافق' },
  'more:giftCodeScreen.corvenaOrg.Button': { he: 'מימוש הקוד', en: 'Redeem code', ar: 'استخدام الرمز' },
  'Halvren:Race:registerToRaceScreen.countdown.stamp:days': {
    he: '{{days by count}}',
    en: '{{days by count}}',
    ar: '{{days by count}}',
  },
  'Halvren:Race:registerToRaceScreen.countdown.stamp:hours': {
    he: '{{hours by count}}',
    en: { by: 'count', one: 'hr', other: 'hrs' },
    ar: '{{hours by count}}',
  },
  'Halvren:Race:registerToRaceScreen.countdown.stamp:mins': {
    he: '{{minutes by count}}',
    en: 'min',
    ar: '{{minutes by count}}',
  },
  'Halvren:Race:registerToRaceScreen.countdown.stamp:secs': {
    he: '{{seconds by count}}',
    en: 'sec',
    ar: '{{seconds by count}}',
  },
  'Halvren:Race:registerToRaceScreen.counter.title': {
    he: 'הזינוק בעוד',
    en: 'The race starts in',
    ar: 'ينطلق السباق بعد',
  },
} satisfies TextTable;

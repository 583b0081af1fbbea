import type { TextTable } from '../types';

export const controlsTexts = {
  'controls:loading': { he: 'בטעינה', en: 'Loading', ar: 'جارٍ التحميل' },
  'controls:businessSite': {
    he: 'מעבר לאתר בית העסק',
    en: 'Open the business’s website',
    ar: 'فتح موقع النشاط التجاري',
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
  'Halvren:Race:registerToRaceScreen.countdown.stamp:days': { he: 'ימים', en: 'days', ar: 'يوم' },
  'Halvren:Race:registerToRaceScreen.countdown.stamp:hours': { he: 'שעות', en: 'hrs', ar: 'ساعة' },
  'Halvren:Race:registerToRaceScreen.countdown.stamp:mins': { he: 'דקות', en: 'min', ar: 'دقيقة' },
  'Halvren:Race:registerToRaceScreen.countdown.stamp:secs': { he: 'שניות', en: 'sec', ar: 'ثانية' },
  'Halvren:Race:registerToRaceScreen.counter.title': {
    he: 'הזינוק בעוד',
    en: 'The race starts in',
    ar: 'ينطلق السباق بعد',
  },
} satisfies TextTable;

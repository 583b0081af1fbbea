/*
 * Wording for phone number fields and the country list beside them, including the search, its
 * empty result and the error for a number that isn't a valid mobile.
 */
import type { TextTable } from '../types';

/**
 * Pass callingCode without a plus, since the text adds it: 972 gives "Country code +972". In
 * Hebrew and Arabic the plus is typed after the slot on purpose: in a right-to-left line a
 * trailing sign is drawn to the left of the digits, so it still reads +972. Moving it in front
 * would show it on the wrong side.
 */
export const phoneFieldTexts = {
  'controls:countryPicker.title': { he: 'בחירת מדינה', en: 'Choose a country', ar: 'اختيار الدولة' },
  'controls:countryPicker.search': { he: 'חיפוש מדינה', en: 'Search countries', ar: 'البحث عن دولة' },
  'controls:countryPicker.noMatch': {
    he: 'לא מצאנו מדינה בשם הזה',
    en: 'No country by that name',
    ar: 'لا توجد دولة بهذا الاسم',
  },
  'controls:countryPicker.callingCode': {
    he: 'קידומת מדינה {{callingCode}}+',
    en: 'Country code +{{callingCode}}',
    ar: 'رمز الدولة {{callingCode}}+',
  },
  'PersonalDetailsCorvenaOrg:editInput.phone': { he: 'טלפון נייד', en: 'Mobile number', ar: 'الهاتف المحمول' },
  'SelfService:PersonalDetailsCorvenaOrg:editInput.phone': { he: 'מספר טלפון', en: 'Phone number', ar: 'رقم الهاتف' },
  'MerovaChangeEmail:phoneNumberInput.error': {
    he: 'יש להזין מספר נייד תקין',
    en: 'Please enter a valid mobile number',
    ar: 'يُرجى إدخال رقم هاتف محمول صحيح',
  },
} satisfies TextTable;

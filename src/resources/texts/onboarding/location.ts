/*
 * Holds the trilingual wording for asking the user to share their location, for explaining how to
 * turn it on when access is blocked, and for picking a city, street or delivery address by typing.
 * The location messages give a reason first, nearby offers, and then point to a button or to the
 * phone's settings. The address messages work without location access: they tell the user what to
 * type and what to choose. Nearly all entries are plain strings per language; one consent sentence
 * instead carries a separate wording for `halvren`. The closing type check is the only use of the
 * import.
 */
import type { TextTable } from '../types';

/**
 * The four `common.description` sentences read as one paragraph, so their order matters: "them" in
 * the second means the offers of the first, and "it" in the third means the location named in the
 * second. The third has `default` and `halvren` wordings in each language. The default promises
 * use only while the app is open; `halvren` drops "only" and adds races, so merging the two would
 * make one promise untrue. When location use changes, this text has to change with it, in all
 * three languages. `{{appName}}` is filled in at display, which keeps the app's name out of the
 * sentence.
 */
export const locationTexts = {
  'locationPermissionScreen.common.title': {
    he: 'מה שווה לידך?',
    en: 'See what’s near you',
    ar: 'ما الجديد بالقرب منك؟',
  },
  'locationPermissionScreen.common.description1': {
    he: 'ההטבות הכי טובות מחכות ממש מעבר לפינה.',
    en: 'Great offers are just around the corner.',
    ar: 'أفضل العروض على بُعد خطوات منك.',
  },
  'locationPermissionScreen.common.description2': {
    he: 'עם המיקום שלך, {{appName}} תציג אותן קודם.',
    en: '{{appName}} finds them by your location.',
    ar: 'بمعرفة موقعك، يعرضها {{appName}} أولًا.',
  },
  /** @provisional Consent and privacy */
  'locationPermissionScreen.common.description3': {
    he: { default: 'נשתמש בו רק כשהאפליקציה פתוחה.', halvren: 'נשתמש בו כשהאפליקציה פתוחה, ובזמן מרוץ.' },
    en: {
      default: 'We only use it while the app is open.',
      halvren: 'We use it while the app is open, and during a race.',
    },
    ar: {
      default: 'نستخدمه فقط عندما يكون التطبيق مفتوحًا.',
      halvren: 'نستخدمه عندما يكون التطبيق مفتوحًا، وأثناء السباق.',
    },
  },
  'locationPermissionScreen.common.description4': {
    he: 'אפשר לשנות זאת בכל רגע בהגדרות הטלפון.',
    en: 'You can change this any time in your settings.',
    ar: 'يمكن تغيير ذلك في أي وقت من إعدادات الهاتف.',
  },
  'locationPermission.confirmButton': { he: 'אישור גישה למיקום', en: 'Allow location', ar: 'السماح بتحديد الموقع' },
  'locationPermission.declineButton': { he: 'לא עכשיו', en: 'Not now', ar: 'ليس الآن' },

  'home:modalLocation.bigText': {
    he: 'עם גישה למיקום נוכל להציג לך את ההטבות הקרובות אליך',
    en: 'Share your location to see the offers closest to you',
    ar: 'بمشاركة موقعك نعرض لك أقرب العروض إليك',
  },
  'home:modalLocation.smallText': {
    he: 'אפשר להפעיל את המיקום בהגדרות הטלפון.',
    en: 'Turn it on in your phone’s settings.',
    ar: 'يمكن تفعيل الموقع لهذا التطبيق من إعدادات الهاتف.',
  },
  'home:modalLocation.confirmButton1': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
  'home:modalLocation.confirmButton2': { he: 'הפעלת המיקום', en: 'Turn on location', ar: 'تفعيل الموقع' },
  'home:modalLocation.cancelText': { he: 'לא, תודה', en: 'No, thanks', ar: 'لا، شكرًا' },
  'home:modalLocationCorvenaOrg.title': { he: 'הטבות בסביבה שלך', en: 'Offers around you', ar: 'عروض من حولك' },
  'home:modalLocationCorvenaOrg.description': {
    he: 'כדי למצוא הטבות קרובות, יש לאפשר לאפליקציה גישה למיקום בטלפון.',
    en: 'To find offers nearby, let the app use your phone’s location.',
    ar: 'للعثور على عروض قريبة، يُرجى السماح للتطبيق باستخدام موقع الهاتف.',
  },
  'home:modalLocationCorvenaOrg.confirmButton': { he: 'שיתוף המיקום שלי', en: 'Share my location', ar: 'مشاركة موقعي' },
  'home:alertForNoGps.alertTitle': {
    he: 'הגישה למיקום חסומה',
    en: 'Location is blocked',
    ar: 'الوصول إلى الموقع محظور',
  },
  'home:alertForNoGps.alertBody': {
    he: 'כדי לראות הטבות קרובות, יש לאשר לאפליקציה גישה למיקום בהגדרות הטלפון.',
    en: 'To see offers nearby, allow location for this app in your phone’s settings.',
    ar: 'لرؤية العروض القريبة، يُرجى السماح للتطبيق بالوصول إلى الموقع من إعدادات الهاتف.',
  },
  'home:alertForNoGps.alertBtn': { he: 'אישור', en: 'OK', ar: 'حسنًا' },

  'personalDetails:personalDetails.textWithUnderLine1': { he: 'בחירת עיר', en: 'Choose a city', ar: 'اختيار مدينة' },
  'SearchStreet.topBarInput.placeholder': { he: 'רחוב ועיר', en: 'Street and city', ar: 'الشارع والمدينة' },
  'searchAddress:topbar:title': { he: 'כתובת למשלוח', en: 'Delivery address', ar: 'عنوان التوصيل' },
  'searchAddress:input:placeholder': { he: 'חיפוש כתובת', en: 'Search for an address', ar: 'البحث عن عنوان' },
  'placeSearch:city.title': { he: 'מה העיר שלך?', en: 'Which city is yours?', ar: 'ما هي مدينتك؟' },
  'placeSearch:city.description': {
    he: 'מקלידים את שם העיר ובוחרים מהרשימה.',
    en: 'Type its name and pick it from the list.',
    ar: 'يكفي كتابة اسمها واختيارها من القائمة.',
  },
  'placeSearch:street.title': { he: 'לאיזה רחוב לשלוח?', en: 'Which street is it going to?', ar: 'إلى أي شارع نرسل؟' },
  'placeSearch:street.description': {
    he: 'מקלידים את שם הרחוב, ואפשר להוסיף את העיר.',
    en: 'Type the street’s name, and add the city to narrow it down.',
    ar: 'يكفي كتابة اسم الشارع، ويمكن إضافة المدينة.',
  },
  'placeSearch:address.title': { he: 'לאן לשלוח?', en: 'Where should we send it?', ar: 'إلى أين نرسل؟' },
  'placeSearch:address.description': {
    he: 'מקלידים רחוב ומספר בית ובוחרים מהרשימה.',
    en: 'Type your street and house number, and pick your address.',
    ar: 'يكفي كتابة الشارع ورقم المنزل واختيار العنوان.',
  },
  'placeSearch:empty.title': { he: 'לא מצאנו מקום כזה', en: 'No such place found', ar: 'لم نعثر على هذا المكان' },
  'placeSearch:empty.description': {
    he: 'כדאי לבדוק את האיות ולנסות שוב.',
    en: 'Check the spelling and try again.',
    ar: 'يُرجى التحقق من الإملاء والمحاولة مجددًا.',
  },
} satisfies TextTable;

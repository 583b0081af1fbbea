/*
 * Holds the wordings for choosing, connecting and disconnecting a watch, in Hebrew, English and
 * Arabic. Sentences that several makes share come from phrases, and the entries point to the same
 * objects instead of copying them; the rest is written in place. Thus an edit in phrases reaches
 * each key that refers to it, while an edit here touches one key. Some keys have a counterpart
 * that begins with corvenaOrg, with its own wording or the same shared phrase. The table only
 * supplies text: whoever shows an entry must pick the key and pass the parameters that its
 * placeholders name.
 */
import type { TextTable } from '../types';
import { phrases } from './watchPhrases';

/**
 * To reword a shared sentence for one make, replace the reference at that key: changing
 * phrases.connected alters four entries at once. Parameters differ between similar entries: Garmin
 * and Fitbit show the last sync from lastSyncFromNow, the Apple Watch from date, and only the
 * corvenaOrg form of Fitbit's first step needs segmentName. For Garmin, corvenaOrg puts the slogan
 * in title1 and the call to connect in title2, the reverse of title and subtitle. Fitbit's
 * disconnect error is one sentence cut in two, with room for an address between the parts, so
 * translate both together. Keys mix colons and dots; copy them exactly.
 */
export const watchTexts = {
  'SmartWatch:title': { he: 'שעון חכם', en: 'Smart watch', ar: 'ساعة ذكية' },
  'SmartWatch:text1': { he: 'איזה מכשיר נחבר?', en: 'Which device do you use?', ar: 'ما جهازك؟' },
  'SmartWatch:text2': {
    he: 'מחברים אותו פעם אחת, והפעילות שלך נספרת מעצמה.',
    en: 'Connect it once, and your activity counts by itself.',
    ar: 'يكفي ربطه مرة واحدة، وسيُحتسب نشاطك تلقائيًا.',
  },
  'SmartWatch:none.title': {
    he: 'אין כאן שעון לחבר',
    en: 'No watch to connect here',
    ar: 'لا توجد ساعة يمكن ربطها هنا',
  },
  'SmartWatch:none.onlyApple': {
    he: 'בארגון שלך אפשר לחבר רק Apple Watch, והוא מתחבר לאייפון בלבד. את הצעדים שלך נמשיך לספור מהטלפון.',
    en: 'Your organisation supports only the Apple Watch, which needs an iPhone. We’ll go on counting the steps of your phone.',
    ar: 'مؤسستك تدعم Apple Watch فقط، وهي تتصل بهاتف iPhone وحده. سنواصل احتساب خطواتك من الهاتف.',
  },
  'SmartWatch:none.description': {
    he: 'הארגון שלך עדיין לא מציע חיבור של שעון. את הצעדים שלך נמשיך לספור מהטלפון.',
    en: 'Your organisation doesn’t offer a watch connection yet. We’ll go on counting the steps of your phone.',
    ar: 'لا توفّر مؤسستك ربط الساعات حتى الآن. سنواصل احتساب خطواتك من الهاتف.',
  },
  'SmartWatch:button.scale': { he: 'משקל חכם', en: 'Smart scale', ar: 'ميزان ذكي' },
  'SmartWatch:button.appleWatch': { he: 'Apple Watch', en: 'Apple Watch', ar: 'Apple Watch' },
  'SmartWatch:button.garmin': { he: 'Garmin', en: 'Garmin', ar: 'Garmin' },
  'SmartWatch:button.amazfit': { he: 'Amazfit', en: 'Amazfit', ar: 'Amazfit' },
  'SmartWatch:button.polar': { he: 'Polar', en: 'Polar', ar: 'Polar' },
  'SmartWatch:button.fitbit': { he: 'Fitbit', en: 'Fitbit', ar: 'Fitbit' },
  'SmartWatch:button.xiaomiAmazfit': { he: 'Xiaomi / Amazfit', en: 'Xiaomi / Amazfit', ar: 'Xiaomi / Amazfit' },
  'SmartWatch:connect.failed': {
    he: 'לא הצלחנו להתחבר. כדאי לנסות שוב בעוד רגע.',
    en: 'We couldn’t connect. Try again in a moment.',
    ar: 'تعذّر الربط. يُرجى المحاولة بعد قليل.',
  },
  'SmartWatch:debug.check': {
    he: 'בדיקת החיבור לדופק',
    en: 'Check the heart-rate connection',
    ar: 'فحص الاتصال بالنبض',
  },
  'SmartWatch:debug.connect': { he: 'חיבור לדופק', en: 'Connect to heart rate', ar: 'الاتصال بالنبض' },
  'SmartWatch:debug.connected': { he: 'יש חיבור לדופק!', en: 'Heart rate is connected!', ar: 'النبض متصل!' },
  'SmartWatch:debug.notConnected': {
    he: 'הדופק אינו מחובר...',
    en: 'Heart rate is not connected...',
    ar: 'النبض غير متصل...',
  },

  'GarminLogin:Accessibility.image': { he: 'שעון Garmin', en: 'Garmin watch', ar: 'ساعة Garmin' },
  'GarminLogin:accessibility.image.label': { he: 'שעון Garmin', en: 'Garmin watch', ar: 'ساعة Garmin' },
  'GarminLogin:header.title': { he: 'חיבור שעון Garmin', en: 'Connect your Garmin', ar: 'ربط ساعة Garmin' },
  'GarminLogin:header.subtitle': phrases.everyStepCounts,
  'corvenaOrg:GarminLogin:header.title1': phrases.everyStepCounts,
  'corvenaOrg:GarminLogin:header.title2': {
    he: 'חיבור שעון Garmin',
    en: 'Connect your Garmin',
    ar: 'ربط ساعة Garmin',
  },
  'GarminLogin:body.notConnected.text.1': {
    he: 'לוחצים על הכפתור, נכנסים לחשבון Garmin ומאשרים את השיתוף.',
    en: 'Tap the button, sign in to Garmin and approve sharing.',
    ar: 'الضغط على الزر، والدخول إلى حساب Garmin، والموافقة على المشاركة.',
  },
  'GarminLogin:body.notConnected.text.2': {
    he: 'פותחים את Garmin Connect פעם ביום כדי לסנכרן את השעון.',
    en: 'Open Garmin Connect once a day to sync your watch.',
    ar: 'فتح Garmin Connect مرة في اليوم لمزامنة الساعة.',
  },
  'GarminLogin:body.notConnected.text.3': phrases.stepsShowSoon,
  'GarminLogin:connectButton': { he: 'התחברות ל־Garmin', en: 'Connect to Garmin', ar: 'الربط مع Garmin' },
  'GarminLogin:connected.title': phrases.connected,
  'GarminLogin:connected.subtitle': {
    he: 'מעכשיו אנחנו סופרים את הצעדים מהשעון, במקום מהטלפון.',
    en: 'We now count the steps of your watch in place of your phone’s.',
    ar: 'نحتسب الآن خطوات الساعة بدلًا من خطوات الهاتف.',
  },
  'GarminLogin:SyncStatus': phrases.lastSync,
  'GarminLogin:disconnectButton': phrases.disconnect,
  'GarminLogin:disconnectError': {
    he: 'לא הצלחנו לנתק את השעון. כדאי לנסות שוב בעוד רגע.',
    en: 'We couldn’t disconnect your watch. Try again in a moment.',
    ar: 'تعذّر فصل الساعة. يُرجى المحاولة بعد قليل.',
  },

  'FitbitSmartWatch:TopBar': { he: 'Fitbit', en: 'Fitbit', ar: 'Fitbit' },
  'corvenaOrg:FitbBitLogin:topbar.title': { he: 'Fitbit', en: 'Fitbit', ar: 'Fitbit' },
  'FitbitSmartWatch:accessibility.image.label': { he: 'שעון Fitbit', en: 'Fitbit watch', ar: 'ساعة Fitbit' },
  'FitbitSmartWatch:notConnected.header.title': {
    he: 'חיבור שעון Fitbit',
    en: 'Connect your Fitbit',
    ar: 'ربط ساعة Fitbit',
  },
  'FitbitSmartWatch:notConnected.header.subtitle': phrases.everyStepCounts,
  'FitbitSmartWatch:notConnected.body.title': { he: 'כך מתחברים', en: 'How to connect', ar: 'طريقة الربط' },
  'FitbitSmartWatch:notConnected.body.item1': {
    he: 'לוחצים על הכפתור, נכנסים לחשבון Fitbit ומאשרים שיתוף של פעילות, דופק ושינה.',
    en: 'Tap the button, sign in to Fitbit and share your activity, heart rate and sleep.',
    ar: 'الضغط على الزر، والدخول إلى حساب Fitbit، ومشاركة النشاط والنبض والنوم.',
  },
  'FitbitSmartWatch:notConnected.body.item2': {
    he: 'פותחים את Fitbit פעם ביום כדי לסנכרן את השעון.',
    en: 'Open Fitbit once a day to sync your watch.',
    ar: 'فتح Fitbit مرة في اليوم لمزامنة الساعة.',
  },
  'FitbitSmartWatch:notConnected.body.item3': phrases.stepsShowSoon,
  'corvenaOrg:FitbitSmartWatch:notConnected.body.item1': {
    he: 'נכנסים לחשבון Fitbit ומאשרים את השיתוף, כדי שהצעדים ייספרו בתוכנית של {{segmentName}}.',
    en: 'Sign in to Fitbit and approve sharing, so that your steps count at {{segmentName}}.',
    ar: 'الدخول إلى حساب Fitbit والموافقة على المشاركة لتُحتسب خطواتك في برنامج {{segmentName}}.',
  },
  'corvenaOrg:FitbitSmartWatch:notConnected.body.item2': {
    he: 'פותחים את Fitbit פעם ביום כדי לסנכרן את השעון.',
    en: 'Open Fitbit once a day to sync your watch.',
    ar: 'فتح Fitbit مرة في اليوم لمزامنة الساعة.',
  },
  'corvenaOrg:FitbitSmartWatch:notConnected.body.item3': phrases.stepsShowSoon,
  'FitbitSmartWatch:notConnected.connectButton': {
    he: 'התחברות ל־Fitbit',
    en: 'Connect to Fitbit',
    ar: 'الربط مع Fitbit',
  },
  'FitbitSmartWatch:connected.header.title': phrases.connected,
  'FitbitSmartWatch:connected.header.sync': phrases.lastSync,
  'FitbitSmartWatch:connected.body.text1': phrases.stepsArrive,
  'FitbitSmartWatch:connected.body.text2': {
    he: 'פותחים את Fitbit פעם ביום כדי לסנכרן את השעון.',
    en: 'Open Fitbit once a day to sync your watch.',
    ar: 'يُرجى فتح Fitbit مرة في اليوم لمزامنة الساعة.',
  },
  'FitbitSmartWatch:connected.disconnectButton': phrases.disconnect,
  'FitbitSmartWatch:connected.disconnectRequestError.part1': {
    he: 'לא הצלחנו לנתק את השעון. אפשר לנסות שוב, או לכתוב לנו אל',
    en: 'We couldn’t disconnect your watch. Try again, or write to',
    ar: 'تعذّر فصل الساعة. يُرجى المحاولة مجددًا أو مراسلتنا على',
  },
  /** @provisional Service */
  'FitbitSmartWatch:connected.disconnectRequestError.part2': {
    he: 'וננתק אותו עבורך.',
    en: 'and we’ll do it for you.',
    ar: 'وسنفصلها لك.',
  },
  'FitbitSmartWatch:connected.disconnectRequestError.email.subject': {
    he: 'בקשה לניתוק שעון Fitbit',
    en: 'Please disconnect my Fitbit',
    ar: 'طلب فصل ساعة Fitbit',
  },

  'AppleWatchConnect:accessibility.image': { he: 'Apple Watch', en: 'Apple Watch', ar: 'Apple Watch' },
  'AppleWatchConnect.notConnected.title': {
    he: 'חיבור שעון Apple',
    en: 'Connect your Apple Watch',
    ar: 'ربط Apple Watch',
  },
  'AppleWatchConnect.notConnected.subtitle': phrases.everyStepCounts,
  'AppleWatchConnect.notConnected.step1': {
    he: 'מצמידים את השעון לאייפון באפליקציית Watch.',
    en: 'Pair your watch with this iPhone in the Watch app.',
    ar: 'إقران الساعة بجهاز iPhone في تطبيق Watch.',
  },
  'AppleWatchConnect.notConnected.step2': {
    he: 'באפליקציית ״בריאות״, מאשרים לנו לקרוא את הצעדים.',
    en: 'In the Health app, allow us to read your steps.',
    ar: 'السماح لنا بقراءة الخطوات في تطبيق «صحتي».',
  },
  'AppleWatchConnect.notConnected.step3': {
    he: 'יוצאים להליכה קצרה עם השעון, ופותחים שוב את מסך הבית.',
    en: 'Take a short walk with your watch, then open the home screen again.',
    ar: 'المشي قليلًا مع الساعة، ثم فتح الشاشة الرئيسية من جديد.',
  },
  'AppleWatchConnect.connected.title': phrases.connected,
  'AppleWatchConnect.connected.description': {
    he: 'הצעדים מהשעון מגיעים אלינו אוטומטית, דרך אפליקציית ״בריאות״.',
    en: 'Your watch’s steps reach us automatically, through the Health app.',
    ar: 'تصلنا خطوات الساعة تلقائيًا عبر تطبيق «صحتي».',
  },
  'AppleWatchConnect.connected.lastSync': phrases.lastSyncDate,
  'corvenaOrg:AppleWatchConnect:connected.title': phrases.connected,
  'corvenaOrg:AppleWatchConnect.connected.lastSync': phrases.lastSyncDate,
  'corvenaOrg:AppleWatch:connected.title': phrases.stepsArrive,
  'corvenaOrg:AppleWatch:connected.subtitle': phrases.mayTakeMinutes,
} satisfies TextTable;

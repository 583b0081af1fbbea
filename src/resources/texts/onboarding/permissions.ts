/*
 * Contains the wording shown while a new user connects step or health data, decides about
 * notifications and goes through a two-step introduction. The texts vary in two different ways.
 * Some entries hold a `default` and a `merova` wording under each language, so a single key serves
 * both; others put the case into the key itself, as with `.android` and `.ios`, or `.underage`,
 * and the caller must ask for the right key. Both ways meet in the health permission popup, where
 * the chosen wording decides which kinds of data the user is told about.
 */
import type { TextTable } from '../types';

/**
 * Each popup description names the data to be read, so it must match what is really requested. The
 * `merova` wording lists activity, heart rate, sleep and weight; `.underage` names only steps and
 * sleep; `.description.merova` ties heart rate, sleep and weight to connecting a watch or smart
 * scale. Copying one over another would misstate what the user agrees to. Accessibility labels for
 * the onboarding buttons begin with the visible label, as in "Next" and "Next: what you earn", so
 * change both together, or spoken and visible names drift apart. On iOS the notification text and
 * its button both say "allow"; the Android button merely agrees.
 */
export const permissionTexts = {
  'AllowPermissionsNew:title': { he: 'עוד צעד אחד ומתחילים', en: 'One last step', ar: 'خطوة أخيرة وننطلق' },
  'AllowPermissionsNew:description': {
    he: 'כדי להפוך את הצעדים שלך למטבעות, אנחנו צריכים גישה לנתוני הצעדים בטלפון.',
    en: 'To turn your steps into coins, we need access to the step data on your phone.',
    ar: 'لنحوّل خطواتك إلى عملات، نحتاج إلى الوصول إلى بيانات الخطوات في هاتفك.',
  },
  'AllowPermissionsNew:BottomDescription': {
    he: 'בחלון הבא יש לאשר את הגישה, ומשם כל צעד נספר.',
    en: 'Just allow it in the next window.',
    ar: 'يُرجى الموافقة في النافذة التالية، وبعدها تُحتسب كل خطوة.',
  },
  'AllowPermissionsNew.button': { he: 'לחיבור הצעדים שלי', en: 'Connect my steps', ar: 'ربط خطواتي' },
  'Halvren:GoogleSignIn.title': { he: 'מתחילים לספור צעדים', en: 'Let’s count your steps', ar: 'لنبدأ بعدّ خطواتك' },
  'Halvren:GoogleSignIn.description.1': {
    he: 'הטלפון כבר סופר את הצעדים שלך.',
    en: 'Your phone already counts your steps.',
    ar: 'هاتفك يعدّ خطواتك بالفعل.',
  },
  'Halvren:GoogleSignIn.description.2': {
    he: 'נשאר רק לאשר, והם יהפכו למטבעות.',
    en: 'Share them with us and earn coins.',
    ar: 'بقي فقط السماح لنا بقراءتها، وسنحوّلها إلى عملات.',
  },
  'RegisterOptions:footer.text': { he: 'מופעל על ידי קורבנה', en: 'Powered by Corvena', ar: 'بدعم من كورفينا' },

  'MerovaIcon:Accessibility.label': { he: 'הלוגו של מרובה', en: 'Merova logo', ar: 'شعار ميروفا' },
  'screenAllowNotifications:screenDescription.header': {
    he: 'נשארים מעודכנים',
    en: 'Stay in the loop',
    ar: 'لا يفوتك جديد',
  },
  'screenAllowNotifications:screenDescription.description.android': {
    he: 'נשלח לך התראה על יעד שהושג, אתגר חדש או הטבה שמחכה לך. אפשר לשנות זאת בכל רגע.',
    en: 'We’ll let you know when you reach a goal, a challenge starts or an offer is waiting. You can change this at any time.',
    ar: 'سنرسل لك إشعارًا عند تحقيق هدف أو بدء تحدٍّ أو وجود عرض بانتظارك. يمكن تغيير ذلك في أي وقت.',
  },
  'screenAllowNotifications:screenDescription.description.ios': {
    he: 'עם אישור ההתראות נוכל לעדכן אותך על יעד שהושג, אתגר חדש או הטבה שמחכה לך.',
    en: 'Allow notifications to hear when you reach a goal, a challenge starts or an offer is waiting.',
    ar: 'عند السماح بالإشعارات سنخبرك بتحقيق هدف أو بدء تحدٍّ أو وجود عرض بانتظارك.',
  },
  'screenAllowNotifications:merovaButton.accept.android': {
    he: 'מעולה, ממשיכים',
    en: 'Sounds good',
    ar: 'رائع، لنتابع',
  },
  'screenAllowNotifications:merovaButton.accept.ios': {
    he: 'אישור התראות',
    en: 'Allow notifications',
    ar: 'السماح بالإشعارات',
  },
  'screenAllowNotifications:notAllowed': {
    he: 'כדי לקבל התראות, צריך לאשר אותן בהגדרות הטלפון.',
    en: 'To get notifications, allow them in your phone’s settings.',
    ar: 'لتلقّي الإشعارات، يجب السماح بها في إعدادات الهاتف.',
  },
  'screenAllowNotifications:cancelButton.cancel': { he: 'אולי אחר כך', en: 'Maybe later', ar: 'ربما لاحقًا' },
  'privacy:privacy.changeNotificationSettings': {
    he: 'שינוי הגדרות ההתראות',
    en: 'Change notification settings',
    ar: 'تغيير إعدادات الإشعارات',
  },

  'HomeMerova:permissions.popup.title': {
    he: { default: 'מחברים את הצעדים', merova: 'מחברים את נתוני הבריאות' },
    en: { default: 'Connect your steps', merova: 'Connect your health data' },
    ar: { default: 'ربط خطواتك', merova: 'ربط بياناتك الصحية' },
  },
  /** @provisional Consent and privacy */
  'HomeMerova:permissions.popup.description': {
    he: {
      default: 'כדי להפוך את הצעדים שלך למטבעות, אנחנו צריכים לקרוא אותם מאפליקציית הבריאות שבטלפון.',
      merova:
        'כדי לעקוב אחר היעדים ולתגמל אותך עליהם, אנחנו צריכים לקרוא את נתוני הפעילות, הדופק, השינה והמשקל מאפליקציית הבריאות שבטלפון.',
    },
    en: {
      default: 'To turn your steps into coins, we need to read them from your phone’s health app.',
      merova:
        'To follow your goals and reward you for them, we need to read your activity, heart rate, sleep and weight from your phone’s health app.',
    },
    ar: {
      default: 'لتحويل خطواتك إلى عملات، نحتاج إلى قراءتها من تطبيق الصحة في هاتفك.',
      merova:
        'لمتابعة أهدافك ومكافأتك عليها، نحتاج إلى قراءة بيانات النشاط والنبض والنوم والوزن من تطبيق الصحة في هاتفك.',
    },
  },
  /** @provisional Consent and privacy */
  'HomeMerova:permissions.popup.description.underage': {
    he: 'כדי לעקוב אחר היעדים ולתגמל אותך עליהם, אנחנו צריכים לקרוא את נתוני הצעדים והשינה מאפליקציית הבריאות שבטלפון.',
    en: 'To follow your goals and reward you for them, we need to read your steps and sleep from your phone’s health app.',
    ar: 'لمتابعة أهدافك ومكافأتك عليها، نحتاج إلى قراءة بيانات الخطوات والنوم من تطبيق الصحة في هاتفك.',
  },
  /** @provisional Consent and privacy */
  'HomeMerova:permissions.popup.description.merova': {
    he: 'כדי לתגמל אותך על היעדים, מרובה קוראת את הצעדים שהטלפון סופר. דופק, שינה ומשקל נקראים רק אחרי שמחברים שעון או משקל חכם.',
    en: 'To reward you for your goals, Merova reads the steps that your phone counts. Heart rate, sleep and weight are read only once you connect a watch or a smart scale.',
    ar: 'لمكافأتك على تحقيق أهدافك، يقرأ ميروفا الخطوات التي يعدّها الهاتف. أما النبض والنوم والوزن فلا تُقرأ إلا بعد ربط ساعة أو ميزان ذكي.',
  },
  /** @provisional Consent and privacy */
  'HomeMerova:permissions.popup.description.corvena': {
    he: 'האפליקציה קוראת את הצעדים שהטלפון סופר, כדי להפוך אותם למטבעות.',
    en: 'The app reads the steps that your phone counts, to turn them into coins.',
    ar: 'يقرأ التطبيق الخطوات التي يعدّها الهاتف لتحويلها إلى عملات.',
  },
  'HomeMerova:permissions.popup.button': { he: 'המשך', en: 'Continue', ar: 'متابعة' },

  'OnboardingMerovaStep1:text.top': { he: 'איך זה עובד?', en: 'How it works', ar: 'كيف يعمل التطبيق؟' },
  'OnboardingMerovaStep1:text.bottom': {
    he: 'לכל הרגל בריא יש מעגל. ממלאים אותו ומשיגים את היעד היומי.',
    en: 'Every habit has a circle. Fill it to reach your daily goal.',
    ar: 'لكل عادة صحية دائرة. عند امتلائها يتحقق هدفك اليومي.',
  },
  'OnboardingMerovaStep1:accessibility.text.bottom': {
    he: 'מעגל צעדים שמתמלא לקראת היעד היומי',
    en: 'A steps circle filling up towards the daily goal',
    ar: 'دائرة خطوات تمتلئ نحو الهدف اليومي',
  },
  'OnboardingMerovaStep1:text.button': { he: 'הבא', en: 'Next', ar: 'التالي' },
  'OnboardingMerovaStep1:accessibility.text.button': {
    he: 'הבא: מה מרוויחים',
    en: 'Next: what you earn',
    ar: 'التالي: ما الذي نكسبه',
  },
  'OnboardingMerovaStep2:accessibility.image.label': {
    he: 'מתנה, מטבע ולב',
    en: 'A gift, a coin and a heart',
    ar: 'هدية وعملة وقلب',
  },
  'OnboardingMerovaStep2:text.bottom.1': { he: 'בריאות שמשתלמת', en: 'Good habits pay off', ar: 'عادات صحية تكافئك' },
  'OnboardingMerovaStep2:text.bottom.2': {
    he: 'כל יעד שמשיגים שווה מטבעות.',
    en: 'Every goal you reach earns you coins.',
    ar: 'كل هدف يتحقق يمنحك عملات.',
  },
  'OnboardingMerovaStep2:text.bottom.3': {
    he: 'במטבעות קונים הטבות.',
    en: 'Spend them on offers.',
    ar: 'ويمكن استبدالها بالعروض.',
  },
  'OnboardingMerovaStep2:text.button': { he: 'יוצאים לדרך', en: 'Let’s go', ar: 'هيا ننطلق' },
  'OnboardingMerovaStep2:accessibility.text.button': {
    he: 'יוצאים לדרך: כניסה לאפליקציה',
    en: 'Let’s go: open the app',
    ar: 'هيا ننطلق: الدخول إلى التطبيق',
  },
  'fitnessPermission:steps.refused': {
    he: 'אופס. אנחנו צריכים גישה לנתוני הצעדים שלך.',
    en: 'Oops. We need access to your step data.',
    ar: 'عذرًا. نحتاج إلى الوصول إلى بيانات خطواتك.',
  },
  'fitnessPermission:recording.refused': {
    he: 'אופס. לא הצלחנו לקבל גישה לנתונים הצעדים שלך.',
    en: 'Oops. We couldn’t get access to your step data.',
    ar: 'عذرًا. تعذّر الوصول إلى بيانات خطواتك.',
  },
} satisfies TextTable;

/*
 * Holds the wordings for linking a smart scale through the phone's health app, in Hebrew, English
 * and Arabic. One group walks through a Xiaomi scale step by step, and the other describes syncing
 * a scale in general. No entry takes a parameter or varies by gender or segment, so each can be
 * shown as it stands.
 */
import type { TextTable } from '../types';

/**
 * The second step has one wording for Android, which names Health Connect, and one for iOS, which
 * names Apple Health; a change to that step usually concerns both. The heading promises three
 * steps in words, so adding or dropping a step means rewording it in each language. As satisfies
 * keeps the literal keys, renaming one changes the type of the table too.
 */
export const smartScaleTexts = {
  'ScaleXiaomi:TopBar': { he: 'משקל חכם', en: 'Smart scale', ar: 'ميزان ذكي' },
  'ScaleXiaomi:thingsToRemember': {
    he: 'שלושה שלבים, והמשקל מתעדכן לבד',
    en: 'Three steps, and your weight updates by itself',
    ar: 'ثلاث خطوات ويُحدَّث وزنك تلقائيًا',
  },
  'ScaleXiaomi:instructions.step1': {
    he: 'מתקינים את Zepp Life (Mi Fit) ומצמידים את המשקל של Xiaomi.',
    en: 'Install Zepp Life (Mi Fit) and pair your Xiaomi scale.',
    ar: 'تثبيت Zepp Life (Mi Fit) وإقران ميزان Xiaomi.',
  },
  'ScaleXiaomi:instructions.step2.android': {
    he: 'בהגדרות האפליקציה, מפעילים שיתוף עם Health Connect.',
    en: 'In the app’s settings, turn on sharing with Health Connect.',
    ar: 'تفعيل المشاركة مع Health Connect من إعدادات التطبيق.',
  },
  'ScaleXiaomi:instructions.step2.ios': {
    he: 'בהגדרות האפליקציה, מפעילים שיתוף עם ״בריאות״ של Apple.',
    en: 'In the app’s settings, turn on sharing with Apple Health.',
    ar: 'تفعيل المشاركة مع تطبيق «صحتي» من إعدادات التطبيق.',
  },
  'ScaleXiaomi:instructions.permissionLink': {
    he: 'אישור גישה לנתוני המשקל',
    en: 'Let us read your weight',
    ar: 'السماح لنا بقراءة الوزن',
  },
  'ScaleXiaomi:instructions.step3': {
    he: 'עולים על המשקל כשהאפליקציה פתוחה, וחוזרים אלינו.',
    en: 'Step on the scale with that app open, then come back here.',
    ar: 'الوقوف على الميزان والتطبيق مفتوح، ثم العودة إلينا.',
  },
  'ScaleXiaomi:connctedRow.text': { he: 'המשקל מחובר', en: 'Your scale is connected', ar: 'الميزان متصل' },
  'ScaleXiaomi:instructions.text1': {
    he: 'כל שקילה מגיעה אלינו אוטומטית, בלי להקליד דבר.',
    en: 'Every weigh-in reaches us automatically, with nothing to type.',
    ar: 'يصلنا كل قياس للوزن تلقائيًا دون أي إدخال.',
  },
  'ScaleXiaomi:instructions.text2': {
    he: 'כדאי שאפליקציית Zepp Life תהיה פתוחה בזמן השקילה.',
    en: 'Remember to have Zepp Life open when you step on.',
    ar: 'يُستحسن فتح Zepp Life عند قياس الوزن.',
  },

  'SyncSmartScale:TopBar': { he: 'סנכרון משקל חכם', en: 'Sync your scale', ar: 'مزامنة الميزان' },
  'SyncSmartScale:title': {
    he: 'נשקלים, והשאר עלינו',
    en: 'Step on, and we do the rest',
    ar: 'القياس عليك والباقي علينا',
  },
  'SyncSmartScale:description': {
    he: 'המשקל החכם שומר כל שקילה באפליקציית הבריאות של הטלפון. נשאר לאשר לנו לקרוא אותה משם.',
    en: 'Your scale saves your weight in your phone’s health app. Allow us to read it from there.',
    ar: 'يحفظ الميزان كل قياس في تطبيق الصحة في الهاتف. بقي السماح لنا بقراءته من هناك.',
  },
} satisfies TextTable;

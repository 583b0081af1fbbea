import type { TextTable } from '../types';

/** Wordings that the screens of several makes share. */
export const phrases = {
  connected: { he: 'השעון מחובר', en: 'Your watch is connected', ar: 'الساعة متصلة' },
  pending: { he: 'מחכים לסנכרון הראשון', en: 'Waiting for the first sync', ar: 'بانتظار المزامنة الأولى' },
  lastSync: {
    he: 'סנכרון אחרון: {{lastSyncFromNow}}',
    en: 'Last sync: {{lastSyncFromNow}}',
    ar: 'آخر مزامنة: {{lastSyncFromNow}}',
  },
  lastSyncDate: { he: 'סנכרון אחרון: {{date}}', en: 'Last sync: {{date}}', ar: 'آخر مزامنة: {{date}}' },
  everyStepCounts: {
    he: 'כל צעד נחשב, גם כשהטלפון נשאר בבית',
    en: 'Every step counts, even without your phone',
    ar: 'كل خطوة تُحتسب، حتى من دون الهاتف',
  },
  stepsArrive: {
    he: 'הצעדים מהשעון מגיעים אלינו אוטומטית.',
    en: 'Your watch’s steps reach us automatically.',
    ar: 'تصلنا خطوات الساعة تلقائيًا.',
  },
  mayTakeMinutes: {
    he: 'אחרי כל סנכרון, העדכון עשוי לקחת כמה דקות.',
    en: 'After each sync, the update may take a few minutes.',
    ar: 'بعد كل مزامنة قد يستغرق التحديث بضع دقائق.',
  },
  stepsShowSoon: {
    he: 'חוזרים אלינו: הצעדים יופיעו תוך כמה דקות.',
    en: 'Come back here: your steps show within minutes.',
    ar: 'العودة إلى هنا، وستظهر خطواتك خلال دقائق.',
  },
  statusUpdatesSoon: {
    he: 'ברגע שהנתונים יגיעו, השעון יופיע כאן כמחובר.',
    en: 'As soon as the data arrives, your watch shows here as connected.',
    ar: 'فور وصول البيانات ستظهر الساعة هنا كمتصلة.',
  },
  allowHeartRate: { he: 'אישור גישה לדופק', en: 'Allow heart-rate access', ar: 'السماح بقراءة النبض' },
  heartRateMissing: {
    he: 'כדי לספור דקות של פעילות מאומצת, דרושה לנו גישה לנתוני הדופק.',
    en: 'To count your minutes of intense activity, we need access to your heart rate.',
    ar: 'لاحتساب دقائق النشاط المكثّف نحتاج إلى قراءة بيانات النبض.',
  },
  measureHeartRate: {
    he: 'מפעילים מדידת דופק רציפה בשעון, כדי שכל אימון ייספר.',
    en: 'Turn on continuous heart-rate tracking, so that every workout counts.',
    ar: 'تفعيل قياس النبض المستمر في الساعة يضمن احتساب كل تمرين.',
  },
  disconnect: { he: 'ניתוק השעון', en: 'Disconnect watch', ar: 'فصل الساعة' },
  needHelp: {
    he: 'החיבור לא הצליח? למדריך המלא',
    en: 'Couldn’t connect? See the full guide',
    ar: 'تعذّر الربط؟ إلى الدليل الكامل',
  },
} satisfies TextTable;

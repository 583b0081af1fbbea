import type { TextTable } from '../types';

/** The paid running groups. */
export const runningGroupTexts = {
  'RunningGroups:topbar.title': { he: 'קבוצות ריצה', en: 'Running groups', ar: 'مجموعات الجري' },
  /** @provisional Prizes and offers */
  'RunningGroups:title': {
    he: 'רצים ביחד ומרוויחים בונוס חודשי',
    en: 'Run together and earn a monthly bonus',
    ar: 'نجري معًا ونربح مكافأة شهرية',
  },
  /** @provisional Money */
  'RunningGroups:description': {
    he: 'בוחרים קבוצה קרובה לבית ומתאמנים בימים קבועים, בליווי מקצועי. המנוי עולה ₪{{price}} לחודש, וכל אימון מקרב לבונוס.',
    en: 'Choose a group near home and train on fixed days with a professional trainer. Membership is ₪{{price}} a month, and every session brings the bonus closer.',
    ar: 'مجموعة قريبة من البيت، وتدريبات في أيام ثابتة بمرافقة مهنية. الاشتراك ₪{{price}} شهريًا، وكل تدريب يقرّبك من المكافأة.',
  },
  'RunningGroups:openCloseInformationButton:open': { he: 'איך זה עובד?', en: 'How does it work?', ar: 'كيف يعمل ذلك؟' },
  'RunningGroups:openCloseInformationButton:close': { he: 'הצגת פחות', en: 'Show less', ar: 'عرض أقل' },
  'RunningGroups:empty': {
    he: 'קבוצות חדשות ייפתחו בקרוב',
    en: 'New groups are opening soon',
    ar: 'ستُفتح مجموعات جديدة قريبًا',
  },
  'RunningGroups:trainingHours.time': {
    he: 'יום {{day}} {{hour}}',
    en: 'Every {{day}} {{hour}}',
    ar: 'يوم {{day}} {{hour}}',
  },
  'RunningGroups:mainGroup.side.ribbon': { he: 'הקבוצה שלי', en: 'My group', ar: 'مجموعتي' },
  'RunningGroups:mainGroup.nextEvent': {
    he: 'האימון הבא: יום {{day}}, {{startTime}}-{{endTime}}',
    en: 'Next run: {{day}}, {{startTime}}-{{endTime}}',
    ar: 'التدريب القادم: يوم {{day}}، من {{startTime}} إلى {{endTime}}',
  },
  'RunningGroups:successRegisteredModal.title': {
    he: 'הצטרפת לקבוצת {{groupName}}!',
    en: 'Welcome to {{groupName}}!',
    ar: 'أهلًا بك في {{groupName}}!',
  },
  'RunningGroups:successRegisteredModal.description': {
    he: 'נפגשים בכל {{day}}\nבשעות {{time}}',
    en: '{{day}}, {{time}}.\nSee you there!',
    ar: 'نلتقي كل أسبوع، {{day}}\nالساعة {{time}}',
  },
  'RunningGroups:successRegisteredModal.bottomText': {
    he: 'מביאים נעלי ריצה, בקבוק מים וחיוך.',
    en: 'Bring running shoes, a bottle of water and a smile.',
    ar: 'لا ننسى حذاء الجري وزجاجة ماء وابتسامة.',
  },
  'RunningGroups:successRegisteredModal.buttonOkText': { he: 'יוצאים לדרך', en: 'Let’s go', ar: 'هيا بنا' },

  'RunningGroup:topBar.title': { he: 'קבוצת ריצה', en: 'Running group', ar: 'مجموعة جري' },
  'RunningGroup:nextEvent': {
    he: 'האימון הבא: {{day}} בשעה {{startTime}}',
    en: 'Next run: {{day}} at {{startTime}}',
    ar: 'التدريب القادم: {{day}} الساعة {{startTime}}',
  },
  'RunningGroup:iconText.trainer': {
    he: 'בהדרכת {{trainerName}}',
    en: 'Led by {{trainerName}}',
    ar: 'بإشراف {{trainerName}}',
  },
  'RunningGroup:button.price': {
    he: 'הצטרפות ב־₪{{price}} לחודש',
    en: 'Join for ₪{{price}} a month',
    ar: 'انضمام مقابل ₪{{price}} شهريًا',
  },
  'RunningGroup:errorCode.notActive': {
    he: 'הקבוצה הזו לא פעילה כרגע',
    en: 'This group isn’t active right now',
    ar: 'هذه المجموعة غير نشطة حاليًا',
  },
  'RunningGroup:errorCode.alreadyInGroup': {
    he: 'כבר נרשמת לקבוצה הזו',
    en: 'You’re already in this group',
    ar: 'أنت ضمن هذه المجموعة بالفعل',
  },
  'RunningGroup:errorCode.alreadyInADifferentGroup': {
    he: 'כבר נרשמת לקבוצת ריצה אחרת',
    en: 'You’re already in another running group',
    ar: 'أنت ضمن مجموعة جري أخرى بالفعل',
  },
  'RunningGroup:errorCode.groupIsFull': {
    he: 'הקבוצה מלאה. אפשר לבחור קבוצה אחרת.',
    en: 'This group is full. Try another one.',
    ar: 'المجموعة ممتلئة. يمكنك اختيار مجموعة أخرى.',
  },

  'RunningGroupPermissions:title': { he: 'הצהרת בריאות', en: 'Health declaration', ar: 'تصريح صحي' },
  /** @provisional Terms and legal */
  'RunningGroupPermissions:description': {
    he: 'הבריאות שלך קודמת לכול. אם יש ספק, כדאי להתייעץ עם רופא לפני שמתחילים לרוץ.',
    en: 'Your health comes first. If in doubt, talk to a doctor before you start running.',
    ar: 'صحتك أولًا. عند الشك يُستحسن استشارة الطبيب قبل البدء بالجري.',
  },
  /** @provisional Terms and legal */
  'RunningGroupPermissions:checkbox': {
    he: 'מצב הבריאות שלי תקין, ולא ידוע לי על מניעה רפואית להשתתף באימוני ריצה.',
    en: 'I am in good health and know of no medical reason not to take part in running sessions.',
    ar: 'أصرّح بأن صحتي جيدة ولا علم لي بمانع طبي للمشاركة في تدريبات الجري.',
  },
  /** @provisional Terms and legal */
  'RunningGroupPermissions:footnote': {
    he: 'האימונים הראשונים יתחילו אחרי 18 באפריל 2021.',
    en: 'The first sessions begin after 18 April 2021.',
    ar: 'تبدأ التدريبات الأولى بعد 18 نيسان 2021.',
  },
  'RunningGroupPermissions:button': { he: 'המשך לתשלום', en: 'Continue to payment', ar: 'المتابعة إلى الدفع' },
} satisfies TextTable;

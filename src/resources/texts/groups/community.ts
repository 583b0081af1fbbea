import type { TextTable } from '../types';

/** The community tab and the running club. */
export const communityTexts = {
  'Community:topBar.title': { he: 'הקהילה שלי', en: 'Community', ar: 'المجتمع' },
  'Community:figures.total': { he: 'צעדים שצעדנו ביחד', en: 'Steps we’ve walked together', ar: 'خطوات مشيناها معًا' },
  'Community:figures.dailyAvg': { he: 'ממוצע יומי', en: 'Daily average', ar: 'المتوسط اليومي' },
  'Community:figures.dailyImprove': { he: 'השינוי שלי היום', en: 'Your change today', ar: 'التغيّر لديّ اليوم' },
  'Community:sections.activity.title': { he: 'פעילות אחרונה', en: 'Recent activity', ar: 'آخر النشاطات' },
  'Community:sections.groups.title': { he: 'הקבוצות שלי', en: 'My groups', ar: 'مجموعاتي' },
  'Community:sections.groups.button': { he: 'יצירת קבוצה חדשה', en: 'Create a new group', ar: 'إنشاء مجموعة جديدة' },
  'Community:sections.fundraiser.title': { he: 'צועדים ותורמים', en: 'Walking for a cause', ar: 'نمشي من أجل الخير' },
  'Community:sections.fundraiser.goal': { he: 'היעד: ₪{{goal}}', en: 'Goal: ₪{{goal}}', ar: 'الهدف: ₪{{goal}}' },
  'Community:sections.publicEvents.title': { he: 'יוצאים ביחד', en: 'Out and about', ar: 'نخرج معًا' },
  'Community:sections.leader.title': { he: 'בראש הטבלה היום', en: 'Today’s leader', ar: 'في الصدارة اليوم' },
  'Community:sections.article.title': { he: 'שווה קריאה', en: 'Worth a read', ar: 'يستحق القراءة' },
  'Community:sections.article.coins': {
    he: 'קוראים, עונים ומרוויחים',
    en: 'Read, answer and earn',
    ar: 'قراءة وإجابة وربح',
  },
  'Community:sections.referral.title': { he: 'הזמנת חברים', en: 'Invite friends', ar: 'دعوة الأصدقاء' },
  'Community:sections.referral.friends': {
    he: 'חברים שהצטרפו בזכותך',
    en: 'Friends who joined',
    ar: 'أصدقاء انضموا بفضلك',
  },
  'Community:sections.referral.coins': { he: 'מטבעות שהרווחת', en: 'Coins you earned', ar: 'عملات ربحتها' },

  'PendrixRunners:TopBar.title': { he: 'מועדון הריצה', en: 'Running club', ar: 'نادي الجري' },
  'PendrixRunners:Header.text': { he: 'רצים עם פנדריקס', en: 'Pendrix Runners', ar: 'عدّاؤو بندريكس' },
  /** @provisional Prizes and offers */
  'PendrixRunners:subTitle': {
    he: 'מהליכה לריצה, צעד אחר צעד, עם קבוצה שמושכת קדימה.',
    en: 'Go from walking to running, step by step, with a group that pulls you along.',
    ar: 'من المشي إلى الجري، خطوة بخطوة، مع مجموعة تدفعك إلى الأمام.',
  },
  'PendrixRunners:cards.trainings.text': { he: 'אימונים', en: 'Training', ar: 'التدريب' },
  /** @provisional Prizes and offers */
  'PendrixRunners:cards.trainings.subText': { he: 'כל שבוע', en: 'Every week', ar: 'كل أسبوع' },
  'PendrixRunners:cards.level.text': { he: 'מתאים', en: 'Made for', ar: 'يناسب' },
  /** @provisional Prizes and offers */
  'PendrixRunners:cards.level.subText': { he: 'לכל רמה', en: 'Any level', ar: 'كل مستوى' },
  'PendrixRunners:cards.goal.text': { he: 'המטרה', en: 'The goal', ar: 'الهدف' },
  /** @provisional Prizes and offers */
  'PendrixRunners:cards.goal.subText': { he: '5 ק״מ', en: '5 km', ar: '5 كم' },
  'PendrixRunners:whatYouWillWin': {
    he: 'מה מרוויחים? כושר, חברים לדרך ועוד צעדים שהופכים למטבעות.',
    en: 'What’s in it for you? Fitness, running mates and more steps to turn into coins.',
    ar: 'ما الذي ينتظرك؟ لياقة ورفاق درب وخطوات أكثر تتحول إلى عملات.',
  },
  'PendrixRunners:confirm': { he: 'שמרו לי מקום', en: 'Save my place', ar: 'احجزوا لي مكانًا' },
  'PendrixRunners:cancel': { he: 'לא, תודה', en: 'No, thanks', ar: 'لا، شكرًا' },
  'PendrixRunners:modalReservedPlace.title': {
    he: 'שמרנו לך מקום!',
    en: 'Your place is saved!',
    ar: 'حجزنا لك مكانًا!',
  },
  'PendrixRunners:modalReservedPlace.description': {
    he: 'נתראה בקבוצה הבאה.',
    en: 'See you in the next group.',
    ar: 'نلتقي في المجموعة التالية.',
  },
} satisfies TextTable;

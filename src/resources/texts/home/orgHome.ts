/*
 * Provides the Hebrew, English and Arabic wording for an organisation's home screen: greeting,
 * daily step progress, a set of content cards, unused coupons, the goal bonus and a joining gift.
 * Some keys are alternatives for the same spot, so the screen chooses by its data: a greeting with
 * or without a name, or a next event versus the message that one is coming. cards.unknown covers a
 * card the installed app cannot display and tells the user to update. Article, workout and event
 * cards pair a short earning line with their own button label, and events also have a cost label.
 */
import type { TextTable } from '../types';

/**
 * greeting.noName exists because an empty name in the main greeting would leave a stray space and
 * comma. Hebrew attaches prefixes directly to a value, as in the gift subtitle before segmentName
 * and in bonus.description before steps, so adding a space there would break the word. Arabic uses
 * the plain "coins" form where the amount opens the sentence in bonus.title, but "of steps" and
 * "of coins" where another word governs it. bonus.description promises the bonus on top of
 * conversion coins, so it holds only while both are paid. Keys are case-sensitive: corvenaOrgHome
 * and CorvenaOrg are different prefixes.
 */
export const orgHomeTexts = {
  'corvenaOrgHome:greeting': {
    he: 'היי {{name}}, יוצאים לדרך?',
    en: 'Hi {{name}}, ready to move?',
    ar: 'أهلًا {{name}}، هل ننطلق؟',
  },
  'corvenaOrgHome:greeting.noName': { he: 'היי, יוצאים לדרך?', en: 'Hi, ready to move?', ar: 'أهلًا، هل ننطلق؟' },
  'corvenaOrgHome:progress.goal': { he: 'יעד יומי', en: 'Daily goal', ar: 'الهدف اليومي' },
  'corvenaOrgHome:progress.stepsToday': {
    he: '{{steps by count}} היום',
    en: '{{steps by count}} today',
    ar: '{{steps by count}} اليوم',
  },
  'corvenaOrgHome:progress.bonus': { he: 'בונוס יעד', en: 'Goal bonus', ar: 'مكافأة الهدف' },

  'corvenaOrgHome:cards.label': { he: 'מה קורה בארגון', en: 'What’s on', ar: 'ما الجديد في المؤسسة' },
  'corvenaOrgHome:cards.update': { he: 'עדכון מהארגון', en: 'News from your organisation', ar: 'تحديث من مؤسستك' },
  'corvenaOrgHome:cards.unknown': {
    he: 'יש כאן משהו חדש. עדכון האפליקציה יציג אותו.',
    en: 'There’s something new here. Update the app to see it.',
    ar: 'يوجد هنا شيء جديد. تحديث التطبيق سيُظهره.',
  },
  'corvenaOrgHome:cards.noEvent': {
    he: 'האירוע הבא כבר בדרך',
    en: 'The next event is on its way',
    ar: 'الفعالية القادمة في الطريق',
  },
  'corvenaOrgHome:readAndEarnText': { he: 'קוראים ומרוויחים', en: 'Read and earn', ar: 'القراءة والربح' },
  'corvenaOrgHome:carouselArticlesButtonText': { he: 'לכתבות', en: 'Articles', ar: 'إلى المقالات' },
  'corvenaOrgHome:fitAndEarnText': { he: 'זזים ומרוויחים', en: 'Train and earn', ar: 'التمرّن والربح' },
  'corvenaOrgHome:carouselVideosButtonText': { he: 'לאימונים', en: 'Workouts', ar: 'إلى التمارين' },
  'corvenaOrgHome:eventEarnText': { he: 'באים ומרוויחים', en: 'Join and earn', ar: 'المشاركة والربح' },
  'corvenaOrgHome:eventCostText': { he: 'עלות', en: 'Costs', ar: 'التكلفة' },
  'corvenaOrgHome:carouselEventButtonText': { he: 'לכל האירועים', en: 'All events', ar: 'كل الفعاليات' },
  'corvenaOrgHome:auctionsCard:title': { he: 'מכרז', en: 'Auction', ar: 'مزاد' },
  'corvenaOrgHome:auctionsCard:subTitle': {
    he: 'ההצעה הגבוהה ביותר זוכה בפרס',
    en: 'The highest bid takes the prize',
    ar: 'أعلى مزايدة تفوز بالجائزة',
  },
  'corvenaOrgHome:auctionsCard:ButtonText': { he: 'להגשת הצעה', en: 'Place a bid', ar: 'تقديم مزايدة' },
  'corvenaOrgHome:auctionsCard:lastBidCoins': { he: 'הצעה אחרונה', en: 'Last bid', ar: 'آخر مزايدة' },

  'CorvenaOrg:carusels:hotInCorvena': { he: 'חם בקורבנה', en: 'Hot on Corvena', ar: 'الأكثر رواجًا في كورفينا' },

  'corvenaOrgHome:unusedCoupons.title': { he: 'מחכים למימוש', en: 'Ready to use', ar: 'جاهزة للاستخدام' },

  'corvenaOrgHome:bonus.title': {
    he: '{{coinsPerDay:coins}} על כל יום ביעד',
    en: '{{coinsPerDay:coins}} for every goal day',
    ar: '{{coinsPerDay:coins}} عن كل يوم يتحقق فيه الهدف',
  },
  'corvenaOrgHome:bonus.description': {
    he: 'מגיעים ל־{{steps:steps}} ביום ומקבלים בונוס, נוסף על המטבעות מהמרת הצעדים.',
    en: 'Reach {{steps:steps}} in a day and get a bonus, on top of what your steps earn.',
    ar: 'بلوغ {{steps:of steps}} في اليوم يمنحك مكافأة، إضافة إلى عملات تحويل الخطوات.',
  },
  'CorvenaOrg:registration.gift.popup.title': {
    he: 'מתנת הצטרפות מחכה לך!',
    en: 'Your welcome gift is here!',
    ar: 'هدية الترحيب بانتظارك!',
  },
  'CorvenaOrg:registration.gift.popup.subTitle': {
    he: 'איזה כיף שהצטרפת! קיבלת מ{{segmentName}} {{coinsQuantityWord:coins}} לבחירת מתנה ראשונה.',
    en: 'Great to have you! {{segmentName}} has given you {{coinsQuantityWord:coins}} to pick your first gift.',
    ar: 'يسعدنا انضمامك! حصلت من {{segmentName}} على {{coinsQuantityWord:of coins}} لاختيار هديتك الأولى.',
  },
} satisfies TextTable;

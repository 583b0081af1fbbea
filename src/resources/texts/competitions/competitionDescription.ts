import type { TextTable } from '../types';

/** What a competition is about, and what it pays. */
export const competitionDescriptionTexts = {
  'corvenaOrg:CompetitionDescription:topbar.title': { he: 'על התחרות', en: 'About the competition', ar: 'عن المسابقة' },
  'corvenaOrg:CompetitionDescription:title': { he: 'תחרות צעדים', en: 'Step competition', ar: 'مسابقة الخطوات' },
  'corvenaOrg:CompetitionDescription:subTitle1': {
    he: 'הקבוצות של {{segmentName}} מתחרות זו בזו',
    en: 'Team against team at {{segmentName}}',
    ar: 'فرق {{segmentName}} تتنافس فيما بينها',
  },
  'corvenaOrg:CompetitionDescription:subTitle2': {
    he: 'אני מול כולם ב{{segmentName}}',
    en: 'You against everyone at {{segmentName}}',
    ar: 'أنت في مواجهة الجميع في {{segmentName}}',
  },
  'corvenaOrg:CompetitionDescription:subTitle3': {
    he: 'אני מול הקבוצה שלי ב{{segmentName}}',
    en: 'You against your teammates at {{segmentName}}',
    ar: 'أنت في مواجهة زملاء فريقك في {{segmentName}}',
  },
  /** @provisional Terms and legal */
  'corvenaOrg:CompetitionDescription:noticeImg': {
    he: 'התמונה להמחשה בלבד',
    en: 'The picture is for illustration only',
    ar: 'الصورة للتوضيح فقط',
  },
  'corvenaOrg:CompetitionDescription:howToWin': { he: 'איך מנצחים?', en: 'How to win', ar: 'كيف نفوز؟' },
  'corvenaOrg:CompetitionDescription:bodyText1.1': {
    he: 'מגיעים לממוצע הצעדים הקבוצתי הגבוה ביותר',
    en: 'Reach the highest team step average between',
    ar: 'حقّقوا أعلى متوسط خطوات للفريق',
  },
  'corvenaOrg:CompetitionDescription:bodyText1.2': {
    he: 'צוברים הכי הרבה צעדים',
    en: 'Walk the most steps between',
    ar: 'جمع أكبر عدد من الخطوات',
  },
  'corvenaOrg:CompetitionDescription:bodyText1.3': {
    he: 'מגיעים לממוצע היומי הגבוה ביותר',
    en: 'Reach the highest daily step average between',
    ar: 'تحقيق أعلى متوسط خطوات يومي',
  },
  'corvenaOrg:CompetitionDescription:bodyText1.4': {
    he: 'משפרים הכי הרבה את הממוצע היומי',
    en: 'Improve your daily average the most between',
    ar: 'تحقيق أكبر تحسّن في المتوسط اليومي',
  },
  'corvenaOrg:CompetitionDescription:bodyText1.5': {
    he: 'משפרים הכי הרבה את ממוצע הקבוצה',
    en: 'Improve your team’s average the most between',
    ar: 'حقّقوا أكبر تحسّن في متوسط الفريق',
  },
  'corvenaOrg:CompetitionDescription:bodyText2': { he: 'בתאריכים', en: 'from', ar: 'في الفترة من' },
  'corvenaOrg:CompetitionDescription:bodyText2.1': { he: 'עד', en: 'and', ar: 'حتى' },
  'corvenaOrg:CompetitionDescription:bodyText3.1': {
    he: 'והפרס של כל הקבוצה!',
    en: 'to win it for your team!',
    ar: 'والجائزة للفريق كله!',
  },
  'corvenaOrg:CompetitionDescription:bodyText3.2': {
    he: 'וזוכים בפרס!',
    en: 'to win the prize!',
    ar: 'للفوز بالجائزة!',
  },
  'corvenaOrg:CompetitionDescription:subBodyText': {
    he: 'נכנסים לאפליקציה כל יום, כדי שכל צעד ייספר',
    en: 'Open the app every day so that every step counts',
    ar: 'فتح التطبيق كل يوم يضمن احتساب كل خطوة',
  },
  'corvenaOrg:CompetitionDescription:button': { he: 'לתחרות', en: 'To the competition', ar: 'إلى المسابقة' },
  'corvenaOrg:CompetitionDescription:chatButton': { he: 'לצ׳אט התחרות', en: 'Competition chat', ar: 'محادثة المسابقة' },
  'corvenaOrg:CompetitionDescribe:CompetitionDescBody.competitionRules': {
    he: 'תקנון התחרות',
    en: 'Competition rules',
    ar: 'قواعد المسابقة',
  },
} satisfies TextTable;

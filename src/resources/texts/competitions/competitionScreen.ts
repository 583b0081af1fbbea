import type { TextTable } from '../types';

/** The screen of a running or finished competition. */
export const competitionScreenTexts = {
  'CorvenaOrg:competitions.topbar.title.before': { he: 'תחרות בקרוב', en: 'Coming soon', ar: 'مسابقة قريبًا' },
  'CorvenaOrg:competitions.topbar.title.ongoing': { he: 'התחרות', en: 'Competition', ar: 'المسابقة' },
  'CorvenaOrg:competitions.topbar.title.finished': {
    he: 'התוצאות הסופיות',
    en: 'Final results',
    ar: 'النتائج النهائية',
  },
  'CorvenaOrg:competitions.versusHeader.title.groups': {
    he: 'לאיזו קבוצה ממוצע הצעדים הגבוה ביותר?',
    en: 'Which team has the highest step average?',
    ar: 'أي فريق يملك أعلى متوسط خطوات؟',
  },
  'CorvenaOrg:competitions.versusHeader.title.personal': {
    he: 'מי יצבור הכי הרבה צעדים?',
    en: 'Who will walk the most steps?',
    ar: 'من سيجمع أكبر عدد من الخطوات؟',
  },
  'CorvenaOrg:competitions.versusHeader.title.avgPersonal': {
    he: 'למי הממוצע היומי הגבוה ביותר?',
    en: 'Who has the highest daily average?',
    ar: 'من يملك أعلى متوسط يومي؟',
  },
  'CorvenaOrg:competitions.versusHeader.title.improvementPersonal': {
    he: 'מי ישתפר הכי הרבה?',
    en: 'Who will improve the most?',
    ar: 'من سيتحسّن أكثر؟',
  },
  'CorvenaOrg:competitions.versusHeader.title.improvementGroups': {
    he: 'איזו קבוצה תשתפר הכי הרבה?',
    en: 'Which team will improve the most?',
    ar: 'أي فريق سيتحسّن أكثر؟',
  },
  'CorvenaOrg:competitions.endCompetitionVersusHeader.title.groups': {
    he: 'הקבוצות עם הממוצע הגבוה ביותר',
    en: 'The teams with the highest average',
    ar: 'الفرق صاحبة أعلى متوسط',
  },
  'CorvenaOrg:competitions.endCompetitionVersusHeader.title.personal': {
    he: 'אלה שצעדו הכי הרבה',
    en: 'Those who walked the most',
    ar: 'الذين مشوا أكثر من الجميع',
  },
  'CorvenaOrg:competitions.endCompetitionVersusHeader.title.avgPersonal': {
    he: 'בעלי הממוצע הגבוה ביותר',
    en: 'The highest daily averages',
    ar: 'أصحاب أعلى متوسط يومي',
  },
  'CorvenaOrg:competitions.endCompetitionVersusHeader.title.improvementPersonal': {
    he: 'אלה שהשתפרו הכי הרבה',
    en: 'Those who improved the most',
    ar: 'الذين تحسّنوا أكثر من الجميع',
  },
  'CorvenaOrg:competitions.endCompetitionVersusHeader.title.improvementGroups': {
    he: 'הקבוצות שהשתפרו הכי הרבה',
    en: 'The teams that improved the most',
    ar: 'الفرق الأكثر تحسّنًا',
  },
  'CorvenaOrg:competitions.endCompetitionVersusHeader.1winner.title.groups': {
    he: 'הקבוצה עם הממוצע הגבוה ביותר',
    en: 'The team with the highest average',
    ar: 'الفريق صاحب أعلى متوسط',
  },
  'CorvenaOrg:competitions.endCompetitionVersusHeader.1winner.title.personal': {
    he: 'המקום הראשון בסך הצעדים',
    en: 'The one who walked the most',
    ar: 'صاحب أكبر عدد من الخطوات',
  },
  'CorvenaOrg:competitions.endCompetitionVersusHeader.1winner.title.avgPersonal': {
    he: 'הממוצע היומי הגבוה ביותר',
    en: 'The highest daily average',
    ar: 'أعلى متوسط يومي',
  },
  'CorvenaOrg:competitions.endCompetitionVersusHeader.1winner.title.improvementPersonal': {
    he: 'השיפור הגדול ביותר',
    en: 'The biggest improvement',
    ar: 'أكبر تحسّن',
  },
  'CorvenaOrg:competitions.endCompetitionVersusHeader.1winner.title.improvementGroups': {
    he: 'הקבוצה שהשתפרה הכי הרבה',
    en: 'The team that improved the most',
    ar: 'الفريق الأكثر تحسّنًا',
  },
  'CorvenaOrg:competitions.versusHeader.competitor.title.me': { he: 'אני', en: 'Me', ar: 'أنا' },
  'CorvenaOrg:competitions.versusHeader.competitor.title.allTeams': {
    he: 'כל הקבוצות',
    en: 'All teams',
    ar: 'كل الفرق',
  },
  'CorvenaOrg:competitions.versusHeader.competitor.subtitle.right.group': {
    he: '{{count:members}}',
    en: '{{count:members}}',
    ar: '{{count:members}}',
  },
  'CorvenaOrg:competitions.versusHeader.competitor.subtitle.left.group': {
    he: '{{count:teams}}',
    en: '{{count:teams}}',
    ar: '{{count:teams}}',
  },
  'CorvenaOrg:competitions.versusHeader.competitor.subtitle.left.personal': {
    he: '{{count:competitors}}',
    en: '{{count:competitors}}',
    ar: '{{count:competitors}}',
  },
  'CorvenaOrg:competitions.versusHeader.daysLeftInCompetition': {
    he: 'עוד {{daysLeft:days}} לסיום התחרות',
    en: '{{daysLeft:days}} left',
    ar: '{{daysLeft:days}} حتى نهاية المسابقة',
  },
  'CorvenaOrg:competitions.versusHeader.daysLeftInCompetition.endsToday': {
    he: 'התחרות מסתיימת היום!',
    en: 'The competition ends today!',
    ar: 'تنتهي المسابقة اليوم!',
  },
  'CorvenaOrg:competitions.versusHeader.daysLeftInCompetition.endsTomorrow': {
    he: 'התחרות מסתיימת מחר',
    en: 'The competition ends tomorrow',
    ar: 'تنتهي المسابقة غدًا',
  },
  'CorvenaOrg:competitions.versusHeader.daysLeftInCompetition.finished': {
    he: 'התחרות הסתיימה',
    en: 'The competition has ended',
    ar: 'انتهت المسابقة',
  },
  'corvenaOrg:competitions.daysToCompeition.one': {
    he: 'עוד יום אחד לזינוק',
    en: 'One day to go',
    ar: 'يوم واحد حتى الانطلاق',
  },
  'corvenaOrg:competitions.daysToCompeition.two': {
    he: 'עוד יומיים לזינוק',
    en: 'Two days to go',
    ar: 'يومان حتى الانطلاق',
  },
  'corvenaOrg:competitions.daysToCompeition.many': {
    he: 'עוד {{daysToCompetition:days}} לזינוק',
    en: '{{daysToCompetition:days}} to go',
    ar: '{{daysToCompetition:days}} حتى الانطلاق',
  },
  'CorvenaOrg:competitions.leaderBoard.rankHeader': { he: 'דירוג', en: 'Rank', ar: 'الترتيب' },
  'CorvenaOrg:competitions.leaderBoard.stepsHeader.total': { he: 'סך הצעדים', en: 'Total steps', ar: 'مجموع الخطوات' },
  'CorvenaOrg:competitions.leaderBoard.stepsHeader.improvement': {
    he: 'אחוז שיפור',
    en: 'Improvement',
    ar: 'نسبة التحسّن',
  },
  'CorvenaOrg:competitions.leaderBoard.stepsHeader.average': {
    he: 'ממוצע צעדים',
    en: 'Average steps',
    ar: 'متوسط الخطوات',
  },
  'CorvenaOrg:competitions.leaderBoard.card.subtitle.groups': {
    he: '{{count:members}}',
    en: '{{count:members}}',
    ar: '{{count:members}}',
  },
  'CorvenaOrg:competitions.leaderBoard.popover.personal.tittle': {
    he: 'איך מחשבים את השיפור שלך?',
    en: 'How is your improvement counted?',
    ar: 'كيف يُحسب تحسّنك؟',
  },
  'CorvenaOrg:competitions.leaderBoard.popover.personal.text': {
    he: 'משווים את הממוצע היומי שלך בתחרות לממוצע שלך לפניה.',
    en: 'We compare your daily average in the competition with your average before it.',
    ar: 'نقارن متوسطك اليومي في المسابقة بمتوسطك قبلها.',
  },
  'CorvenaOrg:competitions.leaderBoard.popover.group.tittle': {
    he: 'איך מחשבים את שיפור הקבוצה?',
    en: 'How is a team’s improvement counted?',
    ar: 'كيف يُحسب تحسّن الفريق؟',
  },
  'CorvenaOrg:competitions.leaderBoard.popover.group.text': {
    he: 'משווים את הממוצע היומי של הקבוצה בתחרות לממוצע שלה לפניה.',
    en: 'We compare the team’s daily average in the competition with its average before it.',
    ar: 'نقارن المتوسط اليومي للفريق في المسابقة بمتوسطه قبلها.',
  },
  'CorvenaOrg:competitions.leaderBoard.popover.percPositive.title': {
    he: 'אחוז חיובי',
    en: 'Above 0%',
    ar: 'نسبة موجبة',
  },
  'CorvenaOrg:competitions.leaderBoard.popover.percPositive.description': {
    he: 'צועדים יותר מבעבר',
    en: 'Walking more than before',
    ar: 'مشي أكثر من السابق',
  },
  'CorvenaOrg:competitions.leaderBoard.popover.zero.title': { he: 'אפס', en: 'Exactly 0%', ar: 'صفر' },
  'CorvenaOrg:competitions.leaderBoard.popover.zero.description': {
    he: 'צועדים כמו בעבר',
    en: 'Walking as much as before',
    ar: 'مشي كما في السابق',
  },
  'CorvenaOrg:competitions.leaderBoard.popover.percNegative.title': {
    he: 'אחוז שלילי',
    en: 'Below 0%',
    ar: 'نسبة سالبة',
  },
  'CorvenaOrg:competitions.leaderBoard.popover.percNegative.description': {
    he: 'צועדים פחות מבעבר',
    en: 'Walking less than before',
    ar: 'مشي أقل من السابق',
  },
  'CorvenaOrg:endCompetitions.reward.title.1winner.avg': {
    he: 'הקבוצה המנצחת זוכה בפרס',
    en: 'The winning team takes the prize',
    ar: 'الفريق الفائز يحصل على الجائزة',
  },
  'CorvenaOrg:endCompetitions.reward.title.1winner.personal': {
    he: 'המקום הראשון זוכה בפרס',
    en: 'First place takes the prize',
    ar: 'المركز الأول يحصل على الجائزة',
  },
  'CorvenaOrg:endCompetitions.reward.title.2or3winners.avg': {
    he: 'הקבוצות המובילות זוכות בפרס',
    en: 'The leading teams take the prize',
    ar: 'الفرق المتصدرة تحصل على الجائزة',
  },
  'CorvenaOrg:endCompetitions.reward.title.2or3winners.personal': {
    he: 'המקומות הראשונים זוכים בפרס',
    en: 'The top places take the prize',
    ar: 'المراكز الأولى تحصل على الجائزة',
  },
  'CorvenaOrg:endCompetitions.reward.title.4to10winners.part1': {
    he: 'כל הכבוד לכל המשתתפים!',
    en: 'Well done, everyone!',
    ar: 'أحسنتم جميعًا!',
  },
  'CorvenaOrg:endCompetitions.reward.title.4to10winners.part2.avg': {
    he: '{{numberOfWinners}} הקבוצות המובילות זוכות בפרס',
    en: 'The top {{numberOfWinners:teams}} take the prize',
    ar: 'أفضل {{numberOfWinners:of teams}} تحصل على الجائزة',
  },
  'CorvenaOrg:endCompetitions.reward.title.4to10winners.part2.personal': {
    he: '{{numberOfWinners}} המקומות הראשונים זוכים בפרס',
    en: 'The top {{numberOfWinners}} take the prize',
    ar: 'أول {{numberOfWinners}} مراكز تحصل على الجائزة',
  },
  'competitions:prizeAndRules': { he: 'הפרס וכללי התחרות', en: 'Prize and rules', ar: 'الجائزة والقواعد' },
  'competitions:wholePrize': { he: 'הצגת כל פרטי הפרס', en: 'Show all about the prize', ar: 'عرض كل تفاصيل الجائزة' },
  'competitions:nobodyRanked.title': {
    he: 'הפודיום עדיין פנוי',
    en: 'The podium is up for grabs',
    ar: 'المنصة ما زالت شاغرة',
  },
  'competitions:nobodyRanked.description': {
    he: 'הצעדים הראשונים שיסונכרנו יקבעו מי מוביל.',
    en: 'The first steps to be synced will take the lead.',
    ar: 'أول خطوات تتم مزامنتها ستأخذ الصدارة.',
  },
  'competitions:before.startsIn': { he: 'מזנקים בעוד', en: 'Starting in', ar: 'ننطلق بعد' },
  'competitions:before.prize': { he: 'מה הפרס?', en: 'What’s the prize?', ar: 'ما هي الجائزة؟' },
} satisfies TextTable;

import type { TextTable } from '../types';

/** The competition card and the leaders card of the Corvena home, and the leaderboard behind it. */
export const competitionCardsTexts = {
  'corvenaOrgHome:competitionCard:title': { he: 'תחרות צעדים', en: 'Step competition', ar: 'مسابقة الخطوات' },
  'corvenaOrgHome:competitionCard:competitionIsOver.title': {
    he: 'יש לנו מנצחים!',
    en: 'We have our winners!',
    ar: 'لدينا فائزون!',
  },
  'corvenaOrgHome:competitionCard:competitionIsOver.title.personal.showOneWinner': {
    he: 'יש לנו מקום ראשון!',
    en: 'We have a winner!',
    ar: 'لدينا فائز!',
  },
  'corvenaOrgHome:competitionCard:competitonIsFinish': { he: 'הסתיימה', en: 'Ended', ar: 'انتهت' },
  'corvenaOrgHome:competitionCard:lastDayForCompetiton': { he: 'יום אחרון!', en: 'Last day!', ar: 'اليوم الأخير!' },
  'corvenaOrgHome:competitionCard:cometitionEndTomorrow': { he: 'מסתיימת מחר', en: 'Ends tomorrow', ar: 'تنتهي غدًا' },
  'corvenaOrgHome:competitionCard:XDaysToEndCompetition': {
    he: 'עוד {{daysToEndCompetition:days}}',
    en: '{{daysToEndCompetition:days}} left',
    ar: 'الوقت المتبقي: {{daysToEndCompetition:days}}',
  },
  'corvenaOrgHome:competitionCard:subTitle:groups.in.org': {
    he: 'הקבוצות המובילות בממוצע צעדים',
    en: 'The leading teams by step average',
    ar: 'الفرق المتصدرة بمتوسط الخطوات',
  },
  'corvenaOrgHome:competitionCard:subTitle:personal': {
    he: 'המובילים בסך הצעדים',
    en: 'The leaders by total steps',
    ar: 'المتصدرون بمجموع الخطوات',
  },
  'corvenaOrgHome:competitionCard:subTitle:personalAvg': {
    he: 'המובילים בממוצע היומי',
    en: 'The leaders by daily average',
    ar: 'المتصدرون بالمتوسط اليومي',
  },
  'corvenaOrgHome:competitionCard:subTitle:personalImprovement': {
    he: 'המובילים באחוז השיפור',
    en: 'The leaders by improvement',
    ar: 'المتصدرون بنسبة التحسّن',
  },
  'corvenaOrgHome:competitionCard:subTitle:groupsImprovement': {
    he: 'הקבוצות המובילות באחוז השיפור',
    en: 'The leading teams by improvement',
    ar: 'الفرق المتصدرة بنسبة التحسّن',
  },
  'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:groups:1leader': {
    he: 'הקבוצה עם הממוצע הגבוה ביותר',
    en: 'The team with the best average',
    ar: 'الفريق صاحب أفضل متوسط',
  },
  'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:groups:3leaders': {
    he: 'הקבוצות עם הממוצע הגבוה ביותר',
    en: 'The teams with the best average',
    ar: 'الفرق صاحبة أفضل متوسط',
  },
  'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:personal:1leader': {
    he: 'הכי הרבה צעדים בתחרות',
    en: 'The most steps of all',
    ar: 'أكبر عدد من الخطوات',
  },
  'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:personal:3leaders': {
    he: 'השלושה שצעדו הכי הרבה',
    en: 'The three who walked the most',
    ar: 'الثلاثة الأكثر مشيًا',
  },
  'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:personalAvg:1leader': {
    he: 'הממוצע היומי הגבוה ביותר',
    en: 'The best daily average',
    ar: 'أفضل متوسط يومي',
  },
  'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:personalAvg:3leaders': {
    he: 'שלושת הממוצעים הגבוהים ביותר',
    en: 'The three best daily averages',
    ar: 'أفضل ثلاثة متوسطات يومية',
  },
  'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:personalImprovement:1leader': {
    he: 'השיפור הגדול ביותר',
    en: 'The biggest improvement',
    ar: 'أكبر تحسّن',
  },
  'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:personalImprovement:3leaders': {
    he: 'השלושה שהשתפרו הכי הרבה',
    en: 'The three who improved the most',
    ar: 'الثلاثة الأكثر تحسّنًا',
  },
  'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:groupsImprovement:1leader': {
    he: 'הקבוצה שהשתפרה הכי הרבה',
    en: 'The most improved team',
    ar: 'الفريق الأكثر تحسّنًا',
  },
  'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:groupsImprovement:3leaders': {
    he: 'הקבוצות שהשתפרו הכי הרבה',
    en: 'The most improved teams',
    ar: 'الفرق الأكثر تحسّنًا',
  },
  'corvenaOrgHome:competitionCard:buttonText': { he: 'לתחרות', en: 'See ranking', ar: 'إلى الترتيب' },
  'corvenaOrgHome:competitionCard:competitionIsOver.buttonText': {
    he: 'לתוצאות',
    en: 'See results',
    ar: 'إلى النتائج',
  },
  'corvenaOrgHome:competitionCard:userGroupPosition': { he: 'הקבוצה במקום', en: 'Team’s place', ar: 'مركز الفريق' },
  'corvenaOrgHome:competitionCard:userPosition': { he: 'המקום שלי', en: 'Your place', ar: 'مركزك' },
  'corvenaOrgHome:competitionCard:competitionIsOver.userGroupPosition': {
    he: 'סיימנו במקום',
    en: 'Team’s final place',
    ar: 'أنهينا في المركز',
  },
  'corvenaOrgHome:competitionCard:competitionIsOveruserPosition': {
    he: 'סיימתי במקום',
    en: 'Your final place',
    ar: 'أنهيت في المركز',
  },
  'corvenaOrgHome:competitionCard:beforeCompetitionUpperText': {
    he: 'תחרות חדשה בדרך!',
    en: 'A new competition!',
    ar: 'مسابقة جديدة قريبًا!',
  },
  'corvenaOrgHome:competitionCard:beforeCompetitionBottomTextGroupVsGroup': {
    he: 'איזו קבוצה תעלה על הפודיום?',
    en: 'Which team will take the podium?',
    ar: 'أي فريق سيصعد إلى المنصة؟',
  },
  'corvenaOrgHome:competitionCard:beforeCompetitionBottomTextSumText': {
    he: 'מי יצעד הכי הרבה?',
    en: 'Who will walk the most?',
    ar: 'من سيمشي أكثر؟',
  },
  'corvenaOrgHome:competitionCard:beforeCompetitionBottomTextAvgText': {
    he: 'למי יהיה הממוצע הגבוה ביותר?',
    en: 'Who will have the best average?',
    ar: 'من سيحقق أفضل متوسط؟',
  },
  'corvenaOrgHome:competitionCard:beforeCompetitionBottomTextImprovementText': {
    he: 'מי ישתפר הכי הרבה?',
    en: 'Who will improve the most?',
    ar: 'من سيتحسّن أكثر؟',
  },
  'corvenaOrgHome:competitionCard:processingCompetitionResultUpperText1': {
    he: 'תחרות צעדים',
    en: 'Step competition',
    ar: 'مسابقة الخطوات',
  },
  'corvenaOrgHome:competitionCard:processingCompetitionResultUpperText2': { he: 'הסתיימה', en: 'Ended', ar: 'انتهت' },
  'corvenaOrgHome:competitionCard:processingCompetitionResultSubTitle': {
    he: 'סופרים את הצעדים האחרונים…',
    en: 'We are counting the last steps…',
    ar: 'نحصي الخطوات الأخيرة…',
  },
  'corvenaOrgHome:competitionCard:processingCompetitionResultBottomTextGroupVsGroup': {
    he: 'בקרוב נגלה איזו קבוצה ניצחה',
    en: 'We’ll soon know which team won',
    ar: 'قريبًا نعرف أي فريق فاز',
  },
  'corvenaOrgHome:competitionCard:processingCompetitionResultBottomTextSumText': {
    he: 'בקרוב נגלה מי צעד הכי הרבה',
    en: 'We’ll soon know who walked most',
    ar: 'قريبًا نعرف من مشى أكثر',
  },
  'corvenaOrgHome:competitionCard:processingCompetitionResultBottomTextAvgText': {
    he: 'בקרוב נגלה למי הממוצע הגבוה ביותר',
    en: 'We’ll soon know whose average is best',
    ar: 'قريبًا نعرف صاحب أفضل متوسط',
  },
  'corvenaOrgHome:competitionCard:processingCompetitionResultBottomTextPersonalImprovement': {
    he: 'בקרוב נגלה מי השתפר הכי הרבה',
    en: 'We’ll soon know who improved most',
    ar: 'قريبًا نعرف من تحسّن أكثر',
  },
  'corvenaOrgHome:competitionCard:processingCompetitionResultBottomTextGroupVsGroupImprovement': {
    he: 'בקרוב נגלה איזו קבוצה השתפרה יותר',
    en: 'We’ll soon know which team improved most',
    ar: 'قريبًا نعرف الفريق الأكثر تحسّنًا',
  },
  'CorvenaOrg:leaderBoardCard.title': { he: 'המובילים היום', en: 'Today’s leaders', ar: 'متصدرو اليوم' },
  'CorvenaOrg:leaderBoardCard.me': { he: 'אני', en: 'Me', ar: 'أنا' },
  'CorvenaOrg:leaderBoardCard.toTheFirstPlace': { he: 'למקום הראשון', en: 'to first place', ar: 'للمركز الأول' },
  'CorvenaOrg:leaderBoardCard.toTheTop10': { he: 'לעשירייה', en: 'to the top 10', ar: 'للعشرة الأوائل' },
  'CorvenaOrg:leaderBoardCard.firstPlace': { he: 'מקום ראשון!', en: 'First place!', ar: 'المركز الأول!' },
  'CorvenaOrg:leaderBoardCard.firstPlace.crown': { he: 'הכתר שלך', en: 'Your crown', ar: 'التاج لك' },
  'CorvenaOrg:leaderBoardCard.button': { he: 'לטבלה', en: 'Full ranking', ar: 'كل الترتيب' },
  'leaderboard:leaderboardContainer.header': { he: 'טבלת המובילים', en: 'Leaderboard', ar: 'لوحة المتصدرين' },
} satisfies TextTable;

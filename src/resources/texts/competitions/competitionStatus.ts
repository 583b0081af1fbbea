import type { TextTable } from '../types';

/** Where the user, or their team, stands in a competition. */
export const competitionStatusTexts = {
  'corvenaOrg:competitions.myGroupModal.positionTitle': { he: 'מקום', en: 'Place', ar: 'المركز' },
  'corvenaOrg:competitions.myGroupModal.stepsTitle.avg': {
    he: 'ממוצע צעדים',
    en: 'Average steps',
    ar: 'متوسط الخطوات',
  },
  'corvenaOrg:competitions.myGroupModal.stepsTitle.improvement': {
    he: 'אחוז שיפור',
    en: 'Improvement',
    ar: 'نسبة التحسّن',
  },
  'corvenaOrg:competitions.myGroupModal.popover.title.averageSteps': {
    he: 'מהו ממוצע הצעדים?',
    en: 'What is the step average?',
    ar: 'ما هو متوسط الخطوات؟',
  },
  'corvenaOrg:competitions.myGroupModal.popover.description.averageSteps': {
    he: 'הממוצע היומי של חברי הקבוצה הפעילים, מתחילת התחרות.',
    en: 'The daily average of the team’s active members since the competition began.',
    ar: 'المتوسط اليومي لأعضاء الفريق النشطين منذ بداية المسابقة.',
  },
  'corvenaOrg:competitions.myGroupModal.popover.title.improvementSteps': {
    he: 'מהו אחוז השיפור?',
    en: 'What is the improvement?',
    ar: 'ما هي نسبة التحسّن؟',
  },
  'corvenaOrg:competitions.myGroupModal.popover.description.improvementSteps': {
    he: 'בכמה עלה הממוצע היומי של הקבוצה לעומת התקופה שלפני התחרות.',
    en: 'How far the team’s daily average has risen since before the competition.',
    ar: 'مقدار ارتفاع المتوسط اليومي للفريق مقارنة بما قبل المسابقة.',
  },
  'corvenaOrg:competitions.myGroupModal.activeSentence:activeMembersPart': {
    he: '{{activeMembers}} מתוך {{groupMembersCount}} משתתפים',
    en: '{{activeMembers}} of {{groupMembersCount}} taking part',
    ar: 'يشارك {{activeMembers}} من {{groupMembersCount}}',
  },
  'corvenaOrg:competitions.myGroupModal.activeSentence:avg.steps': {
    he: 'ממוצע יומי',
    en: 'Daily average',
    ar: 'المتوسط اليومي',
  },
  'corvenaOrg:competitions.myGroupModal.activeSentence:improvement.steps': {
    he: 'שיפור',
    en: 'Improvement',
    ar: 'التحسّن',
  },
  'corvenaOrg:competitions.myGroupModal.sentence.oneUserIsNotActive': {
    he: 'אחד מחברי הקבוצה עוד לא הצטרף לתחרות של {{segmentName}}',
    en: 'One teammate has not joined the {{segmentName}} competition yet',
    ar: 'أحد أعضاء الفريق لم ينضم بعد إلى مسابقة {{segmentName}}',
  },
  'corvenaOrg:competitions.myGroupModal.sentence.notActiveMembersCount': {
    he: '{{notActiveMembersCount:members}}',
    en: '{{notActiveMembersCount}} teammates',
    ar: '{{notActiveMembersCount:members}}',
  },
  'corvenaOrg:competitions.myGroupModal.sentence.outOf': { he: 'מתוך', en: 'out of', ar: 'من أصل' },
  'corvenaOrg:competitions.myGroupModal.sentence.possibleMembersCount': {
    he: '{{possibleMembersCount}}',
    en: '{{possibleMembersCount}}',
    ar: '{{possibleMembersCount}}',
  },
  'corvenaOrg:competitions.myGroupModal.sentence.end': {
    he: 'עוד לא הצטרפו לתחרות של {{segmentName}}',
    en: 'have not joined the {{segmentName}} competition yet',
    ar: 'خارج مسابقة {{segmentName}} حتى الآن',
  },
  'corvenaOrg:competitions.myGroupModal.sentence.button': { he: 'מי?', en: 'Who?', ar: 'من؟' },
  'corvenaOrg:competitions.myGroupModal.notActive.teamMember.text': {
    he: 'עוד לא בתחרות',
    en: 'Not in yet',
    ar: 'خارج المسابقة',
  },
  'corvenaOrg:competitions.myGroupModal.dateLabel.today': { he: 'היום', en: 'Today', ar: 'اليوم' },
  'corvenaOrg:competitions.myGroupModal.dateLabel.week': {
    he: 'לפני יותר משבוע',
    en: 'Over a week ago',
    ar: 'قبل أكثر من أسبوع',
  },
  'corvenaOrg:competitions.myGroupModal.shareButton.text': {
    he: 'הזמנת חברים',
    en: 'Invite friends',
    ar: 'دعوة الأصدقاء',
  },
  'corvenaOrg:competitions.myGroupModal.openShareTab': {
    he: 'הזמנה לתחרות הצעדים',
    en: 'Join our step competition',
    ar: 'دعوة إلى مسابقة الخطوات',
  },
  'corvenaOrg:competitions.myGroupModal.openShareTab:message': {
    he: 'הקבוצה צריכה אותך בתחרות הצעדים של {{segmentName}}! מורידים את Corvena ומצטרפים עם קוד הארגון {{organizationCode}}',
    en: 'Our team needs you in the {{segmentName}} step competition! Get the Corvena app and join with the code {{organizationCode}}',
    ar: 'فريقنا يحتاجك في مسابقة الخطوات في {{segmentName}}! للانضمام: تطبيق Corvena، ورمز المؤسسة {{organizationCode}}',
  },
  'corvenaOrg:competitions.myGroupModal.smartSentence.position.1': {
    he: 'אתם מובילים על {{groupNameInSecondPosition}} בפער של {{delta}}',
    en: 'You lead {{groupNameInSecondPosition}} by {{delta}}',
    ar: 'تتقدمون على {{groupNameInSecondPosition}} بفارق {{delta}}',
  },
  'corvenaOrg:competitions.myGroupModal.smartSentence.position.1.noSecondPlaceInRedis': {
    he: 'אתם במקום הראשון עם {{delta}}',
    en: 'You are in first place with {{delta}}',
    ar: 'أنتم في المركز الأول برصيد {{delta}}',
  },
  'corvenaOrg:competitions.myGroupModal.smartSentence.position.2To3': {
    he: 'הפער מהמקום הראשון: {{delta}}',
    en: 'The gap to first place is {{delta}}',
    ar: 'الفارق عن المركز الأول: {{delta}}',
  },
  'corvenaOrg:competitions.myGroupModal.smartSentence.position.Above4': {
    he: 'הפער מהפודיום: {{delta}}',
    en: 'The gap to the podium is {{delta}}',
    ar: 'الفارق عن المنصة: {{delta}}',
  },
  'corvenaOrg:competitions:improvement.myGroupModal.smartSentence.position.1': {
    he: 'אתם מובילים על {{groupNameInSecondPosition}} בפער של {{delta}}%',
    en: 'You lead {{groupNameInSecondPosition}} by {{delta}}%',
    ar: 'تتقدمون على {{groupNameInSecondPosition}} بنسبة {{delta}}%',
  },
  'corvenaOrg:competitions:improvement.myGroupModal.smartSentence.position.1.noSecondPlaceInRedis': {
    he: 'אתם במקום הראשון עם שיפור של {{delta}}%',
    en: 'You are in first place, up {{delta}}%',
    ar: 'أنتم في المركز الأول بتحسّن {{delta}}%',
  },
  'corvenaOrg:competitions:improvement.myGroupModal.smartSentence.position.2To3': {
    he: 'עוד {{delta}}% ואתם במקום הראשון',
    en: 'Another {{delta}}% takes you to first place',
    ar: '{{delta}}% أخرى وتصلون إلى المركز الأول',
  },
  'corvenaOrg:competitions:improvement.myGroupModal.smartSentence.position.Above4': {
    he: 'עוד {{delta}}% ואתם על הפודיום',
    en: 'Another {{delta}}% puts you on the podium',
    ar: '{{delta}}% أخرى وتصعدون إلى المنصة',
  },
  'corvenaOrg:competitions.myPersonalModal.smartSentence.position.1': {
    he: 'המקום הראשון שלך, בפער של {{delta}}%',
    en: 'You are in first place, {{delta}}% ahead',
    ar: 'أنت في المركز الأول بفارق {{delta}}%',
  },
  'corvenaOrg:competitions.myPersonalModal.smartSentence.position.1.noSecondPlaceInRedis': {
    he: 'המקום הראשון שלך!',
    en: 'You are in first place!',
    ar: 'أنت في المركز الأول!',
  },
  'corvenaOrg:competitions.myPersonalModal.smartSentence.position.2to10.percentage': {
    he: 'עוד {{percentage}}% עד המקום הראשון',
    en: 'Another {{percentage}}% takes you to first place',
    ar: '{{percentage}}% أخرى حتى المركز الأول',
  },
  'corvenaOrg:competitions.myPersonalModal.smartSentence.position.11to20.percentage': {
    he: 'עוד {{percentage}}% עד העשירייה הראשונה',
    en: 'Another {{percentage}}% takes you into the top 10',
    ar: '{{percentage}}% أخرى حتى العشرة الأوائل',
  },
  'corvenaOrg:competitions.myPersonalModal.smartSentence.behindPosition20.percentages': {
    he: 'עוד {{percentage}}% עד 20 המובילים',
    en: 'Another {{percentage}}% takes you into the top 20',
    ar: '{{percentage}}% أخرى حتى العشرين الأوائل',
  },
  'corvenaOrg:competitions.myPersonalModal.smartSentence.position.2toLast.steps.p1': {
    he: 'כלומר עוד',
    en: 'That is',
    ar: 'أي',
  },
  'corvenaOrg:competitions.myPersonalModal.smartSentence.position.2toLast.steps.p2': {
    he: '{{steps by count}}',
    en: 'more {{steps by count}}',
    ar: '{{steps by count}} إضافية',
  },
  'corvenaOrg:personalStatusModal.status.stepsBeforeCompetition': {
    he: 'ממוצע לפני',
    en: 'Average before',
    ar: 'المتوسط سابقًا',
  },
  'corvenaOrg:personalStatusModal.status.currentSteps': { he: 'ממוצע בתחרות', en: 'Average now', ar: 'المتوسط الآن' },
  'corvenaOrg:personalStatusModal.status.improvements': { he: 'שיפור', en: 'Improvement', ar: 'التحسّن' },
  'competitions:neverSynced': { he: 'טרם סונכרן', en: 'Not synced yet', ar: 'لم تتم المزامنة بعد' },
  'PersonalDetails:Accessibility.image': { he: 'תמונת פרופיל', en: 'Profile picture', ar: 'الصورة الشخصية' },
} satisfies TextTable;

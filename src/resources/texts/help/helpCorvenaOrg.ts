/*
 * Supplies the three-language help answers for organisation members: how coins are earned, what to
 * do about missing coins or steps, how to get a Xiaomi watch syncing, how to disconnect Garmin,
 * and how to ask for more help. Long answers are cut into short pieces under numbered keys, so
 * that a label, a bold phrase or a link can be styled apart from the text around it. The pieces
 * make sense when shown in the order of their numbers, each label directly before its own text.
 * Amounts of coins and steps are left as placeholders, to be filled in when the text is shown.
 */
import type { TextTable } from '../types';

/**
 * In a placeholder, the part before the colon names the value and the part after it the word form.
 * Arabic asks for “of steps” or “of coins” where the noun follows a preposition or is an object,
 * so don’t level these with the other languages. Hebrew puts steps before coins in text3.part2 and
 * English the reverse, so values must be matched by name, not position. Pieces carry no spaces at
 * their ends, so whatever joins them adds the gaps: ans.5.1, ans.5.1.bold and ans.5.2 give “check
 * that the health app gives us permission to read your steps.” Reword such pieces together, in
 * each language.
 */
export const helpCorvenaOrgTexts = {
  'corvenaOrg:help:HowToEarnCoinsAnswer': {
    he: 'כל הרגל בריא שווה מטבעות.',
    en: 'Every healthy habit is worth coins.',
    ar: 'كل عادة صحية تساوي عملات.',
  },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text2': {
    he: 'אלה הדרכים לצבור אותם:',
    en: 'Here’s how to earn them:',
    ar: 'هذه طرق جمعها:',
  },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text3.part1': { he: 'הליכה:', en: 'Walking:', ar: 'المشي:' },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text3.part2': {
    he: 'על כל {{stepsPerCoin:steps}} מקבלים {{coinsPerStep:coins}}.',
    en: 'you get {{coinsPerStep:coins}} for every {{stepsPerCoin:steps}}.',
    ar: 'لك {{coinsPerStep:coins}} عن كل {{stepsPerCoin:of steps}}.',
  },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text4.part1': {
    he: 'היעד היומי:',
    en: 'Your daily goal:',
    ar: 'الهدف اليومي:',
  },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text4.part2': {
    he: 'מגיעים אליו ומקבלים בונוס של {{coinsForDailyGoal:coins}}, כמו על {{stepsNeededToMeetGoal:steps}}.',
    en: 'reach it for a bonus of {{coinsForDailyGoal:coins}}, as much as you get for {{stepsNeededToMeetGoal:steps}}.',
    ar: 'بلوغه يمنحك {{coinsForDailyGoal:of coins}}، أي ما يعادل {{stepsNeededToMeetGoal:of steps}}.',
  },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text5.part1': {
    he: 'הבונוס השבועי:',
    en: 'Your weekly bonus:',
    ar: 'المكافأة الأسبوعية:',
  },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text5.part2': {
    he: 'הבונוסים היומיים של השבוע, ביחד.',
    en: 'the week’s daily bonuses, added up.',
    ar: 'مجموع المكافآت اليومية خلال الأسبوع.',
  },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text6.part1': { he: 'כתבות:', en: 'Articles:', ar: 'المقالات:' },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text6.part2': {
    he: 'קוראים ועונים נכון על השאלון.',
    en: 'read one and get its quiz right.',
    ar: 'نقرأ ونجيب صحيحًا عن الاختبار.',
  },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text7.part1': { he: 'אימונים:', en: 'Workouts:', ar: 'التمارين:' },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text7.part2': {
    he: 'מצלמים אימון ושולחים לאישור.',
    en: 'record one and send it for approval.',
    ar: 'نصوّر تمرينًا ونرسله للموافقة.',
  },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text8.part1': { he: 'חברים:', en: 'Friends:', ar: 'الأصدقاء:' },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text8.part2': {
    he: 'מזמינים עמיתים עם קוד המתנה שלך.',
    en: 'invite colleagues with your gift code.',
    ar: 'ندعو الزملاء برمز الهدية الشخصي.',
  },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text9.part1': { he: 'סריקה:', en: 'Scanning:', ar: 'المسح:' },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text9.part2': {
    he: 'סורקים את קודי ה־QR שהארגון תלה.',
    en: 'scan the QR codes your organisation has put up.',
    ar: 'نمسح رموز QR التي علّقتها المؤسسة.',
  },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text10.part1': { he: 'מיינדפולנס:', en: 'Mindfulness:', ar: 'اليقظة الذهنية:' },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text10.part2': {
    he: 'מקשיבים לתרגול עד סופו.',
    en: 'listen to a session to its end.',
    ar: 'نستمع إلى جلسة حتى نهايتها.',
  },
  'corvenaOrg:help:HowToEarnCoinsAnswer.text11': {
    he: '* כל ארגון בוחר אילו פעילויות להציע.',
    en: '* Each organisation chooses which activities it offers.',
    ar: '* كل مؤسسة تختار الأنشطة التي تقدّمها.',
  },
  'corvenaOrg:help.lostCoinsAndStepAnswer1': {
    he: 'כדאי לוודא קודם שנכנסת לארגון הנכון. עדיין חסר משהו? אפשר לכתוב לנו:',
    en: 'First check that you’re in the right organisation. Still missing something? Write to us:',
    ar: 'الأفضل التأكد أولًا من المؤسسة الصحيحة. ما زال هناك نقص؟ يمكن مراسلتنا:',
  },
  'corvenaOrg:help.lostCoinsAndStepAnswer3': {
    he: 'כדאי לציין אילו ימים חסרים, ונבדוק.',
    en: 'Say which days are missing, and we’ll check.',
    ar: 'مع ذكر الأيام الناقصة، وسنفحص.',
  },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.1': {
    he: 'בדרך כלל זה נפתר בכמה שלבים:',
    en: 'A few steps usually fix it:',
    ar: 'بضع خطوات تحل المشكلة عادةً:',
  },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.2.bold': { he: 'בלוטות׳:', en: 'Bluetooth:', ar: 'البلوتوث:' },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.2': {
    he: 'מוודאים שהוא פועל ושהשעון קרוב.',
    en: 'make sure it’s on and the watch is near.',
    ar: 'نتأكد أنه يعمل وأن الساعة قريبة.',
  },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.3.bold': { he: 'סנכרון:', en: 'Sync:', ar: 'المزامنة:' },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.3': {
    he: 'פותחים את האפליקציה של השעון ומחכים שתסיים.',
    en: 'open the watch’s own app and let it finish.',
    ar: 'نفتح تطبيق الساعة وننتظر حتى ينتهي.',
  },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.4.bold': { he: 'שיתוף:', en: 'Sharing:', ar: 'المشاركة:' },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.4.1': {
    he: 'בודקים שהיא מעבירה צעדים לאפליקציית הבריאות.',
    en: 'check that it passes steps to your health app.',
    ar: 'نتأكد أنه ينقل الخطوات إلى تطبيق الصحة.',
  },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.5.bold': { he: 'לבסוף,', en: 'Lastly,', ar: 'أخيرًا،' },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.5.1': {
    he: 'מוודאים שבאפליקציית הבריאות יש לנו',
    en: 'check that the health app gives us',
    ar: 'نتأكد أن تطبيق الصحة يمنحنا',
  },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.5.1.bold': {
    he: 'הרשאה לקרוא',
    en: 'permission to read',
    ar: 'إذنًا بقراءة',
  },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.5.2': { he: 'את הצעדים.', en: 'your steps.', ar: 'خطواتك.' },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.6': {
    he: 'חוזרים לכאן וממירים את הצעדים.',
    en: 'Come back here and convert your steps.',
    ar: 'نعود إلى هنا ونحوّل الخطوات.',
  },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.7': {
    he: 'לא עזר? מפעילים מחדש את השעון ואת הטלפון.',
    en: 'No luck? Restart both the watch and the phone.',
    ar: 'لم ينجح؟ نعيد تشغيل الساعة والهاتف.',
  },
  'corvenaOrg:help.howToSolveXiaomiNotSync.ans.8': {
    he: 'הצעדים נשמרים בשעון עד לסנכרון הבא.',
    en: 'The watch keeps your steps until it syncs.',
    ar: 'تحتفظ الساعة بخطواتك حتى المزامنة التالية.',
  },
  'corvenaOrg:help.howToRemoveGarminWatch.disconnectText1': { he: 'פותחים את', en: 'Open', ar: 'نفتح' },
  'corvenaOrg:help.howToRemoveGarminWatch.disconnectButton': {
    he: 'חיבור Garmin',
    en: 'your Garmin connection',
    ar: 'ربط Garmin',
  },
  'corvenaOrg:help.howToRemoveGarminWatch.disconnectText2': {
    he: 'ובוחרים בניתוק.',
    en: 'and choose to disconnect.',
    ar: 'ونختار الفصل.',
  },
  'corvenaOrg:help:faqXioamiDoesntWork.answer.1': { he: 'עוברים על', en: 'Follow', ar: 'نتبع' },
  'corvenaOrg:help:faqXioamiDoesntWork.answer.1.link': {
    he: 'מדריך החיבור',
    en: 'the connection guide',
    ar: 'دليل الربط',
  },
  'corvenaOrg:help:faqXioamiDoesntWork.answer.1.1': {
    he: 'צעד אחר צעד. זה לוקח כמה דקות.',
    en: 'step by step. It takes a few minutes.',
    ar: 'خطوة بخطوة. يستغرق ذلك بضع دقائق.',
  },
  'corvenaOrg:help:faqXioamiDoesntWork.answer.link': { he: 'לפתיחת המדריך', en: 'Open the guide', ar: 'فتح الدليل' },
  'corvenaOrg:help.extraHelpAnswer1': { he: 'אנחנו כאן בשבילך:', en: 'We’re here for you:', ar: 'نحن هنا من أجلك:' },
  /** @provisional Service */
  'corvenaOrg:help.extraHelpAnswer2': {
    he: 'נשמח לדעת מה קרה, ונחזור אליך.',
    en: 'Tell us what happened, and we’ll get back to you.',
    ar: 'يكفي وصف ما حدث، وسنعود إليك.',
  },
} satisfies TextTable;

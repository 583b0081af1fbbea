/*
 * Holds the Hebrew, English and Arabic wording for the content area: articles, workout videos,
 * podcasts, lectures and the quizzes that pay coins for correct answers. It is plain data with no
 * logic, so placeholders such as {{segmentName}} stay in the strings until the code that looks a
 * text up fills them in. The entries run roughly in the order a user meets them, from headings and
 * cards through the open item and watching on a big screen to the messages shown when a quiz is
 * over its limit or not open yet. Those messages describe the quiz rules but do not enforce them.
 */
import type { TextTable } from '../types';

/**
 * Keys are looked up by exact string, and their prefixes and casing vary, so copy them unchanged;
 * satisfies checks the table while keeping its literal keys in the exported type. A placeholder is
 * a bare value or a value with a unit form after the colon, and the languages may differ: with
 * minutes at 12, English adds its own "min" to the bare number, while Hebrew leaves the unit to
 * {{minutes:minutes}}. Arabic uses "of coins" after its word for "up to". The difficulty scale is
 * written into the text, so level 2 reads "2 of 3", and a longer scale means editing all three
 * languages.
 */
export const articleTexts = {
  'CorvenaOrg:articles.topHeader': { he: 'כתבות', en: 'Articles', ar: 'مقالات' },
  'training:video.topBar.label': { he: 'סרטוני אימון', en: 'Workouts', ar: 'فيديوهات تمارين' },
  'content:kinds.belwin': { he: 'מתאמנים עם בלווין', en: 'Train with Belwin', ar: 'نتدرّب مع بلوين' },
  'content:kinds.podcasts': { he: 'פודקאסטים', en: 'Podcasts', ar: 'بودكاست' },
  'content:kinds.lectures': { he: 'הרצאות', en: 'Lectures', ar: 'محاضرات' },
  'Trainings:trainingCard.gettingReadyForRace': { he: 'מתכוננים למרוץ', en: 'Get race ready', ar: 'نستعد للسباق' },
  'ContentOptions:topBar.text': {
    he: 'עולם התוכן של {{segmentName}}',
    en: '{{segmentName}} content',
    ar: 'محتوى {{segmentName}}',
  },
  'Articles:screenContentWorldGlobal.title': { he: 'עולם התוכן', en: 'Explore', ar: 'عالم المحتوى' },
  'content:options.earnCoins': { he: 'צופים ומרוויחים', en: 'Watch and earn', ar: 'المشاهدة والربح' },

  'article:noArticle:text': {
    he: 'עוד אין כאן תוכן, אבל הוא בדרך',
    en: 'Nothing here yet, but more is on its way',
    ar: 'لا يوجد محتوى هنا بعد، لكنه في الطريق',
  },
  'articles:coins': {
    he: 'עד {{totalReward:coins}}',
    en: 'Up to {{totalReward:coins}}',
    ar: 'حتى {{totalReward:of coins}}',
  },
  'articles:readIconTuslan.text': { he: 'הושלם', en: 'Completed', ar: 'مكتمل' },
  'Trainings:trainingCard.trainingInfo.duration': {
    he: '{{minutes:minutes}}',
    en: '{{minutes}} min',
    ar: '{{minutes}} د',
  },
  'Trainings:trainingCard.trainingInfo.difficulty': {
    he: 'רמת קושי: {{difficulty}}',
    en: 'Difficulty: {{difficulty}}',
    ar: 'الصعوبة: {{difficulty}}',
  },
  'Trainings:trainingCard.trainingInfo.corvenaOrg.difficulty': { he: 'רמת קושי', en: 'Difficulty', ar: 'الصعوبة' },
  'corvenaOrgHome:timeAndDifficultyText': {
    he: '{{minutes}} דק׳ · רמת קושי',
    en: '{{minutes}} min · Difficulty',
    ar: '{{minutes}} د · الصعوبة',
  },
  'content:difficulty.spoken': { he: '{{level}} מתוך 3', en: '{{level}} of 3', ar: '{{level}} من 3' },

  'article:buttonWithCoin.buttonFlat': { he: 'לשאלון', en: 'Take the quiz', ar: 'إلى الاختبار' },
  'content:article.useCoins': {
    he: 'עונים נכון ומרוויחים עד {{totalReward:coins}}',
    en: 'Answer correctly to earn up to {{totalReward:coins}}',
    ar: 'الإجابات الصحيحة تمنحك حتى {{totalReward:of coins}}',
  },
  'content:article.missing': {
    he: 'התוכן הזה כבר לא זמין',
    en: 'This item is no longer available',
    ar: 'هذا المحتوى لم يعد متاحًا',
  },
  'content:video.fullScreen': { he: 'מסך מלא', en: 'Full screen', ar: 'ملء الشاشة' },
  'content:video.leaveFullScreen': { he: 'יציאה ממסך מלא', en: 'Exit full screen', ar: 'الخروج من ملء الشاشة' },

  'WebVideoPassword:ButtonOpenWebVideoPassword': {
    he: 'לצפייה במסך גדול',
    en: 'Watch on a big screen',
    ar: 'المشاهدة على شاشة كبيرة',
  },
  'WebVideoPassword:passwordBox': { he: 'הסיסמה שלך', en: 'Your password', ar: 'كلمة المرور الخاصة بك' },
  'content:webVideo.title': {
    he: 'צופים במחשב או בטלוויזיה',
    en: 'Watch on your computer or TV',
    ar: 'المشاهدة على الحاسوب أو التلفاز',
  },
  'content:webVideo.description': {
    he: 'פותחים את אתר הסרטונים שלנו בדפדפן ומקלידים את הסיסמה.',
    en: 'Open our video site in a browser and type in this password.',
    ar: 'نفتح موقع الفيديو في المتصفح وندخل كلمة المرور.',
  },
  'content:webVideo.button': { he: 'סגירה', en: 'Close', ar: 'إغلاق' },

  'content:limitModal.title': { he: 'איזו סקרנות!', en: 'What a bookworm!', ar: 'ما أجمل حب القراءة!' },
  'Articles:limitModal.text.p1': {
    he: 'הגעת למספר השאלונים המרבי לעכשיו.',
    en: 'You’ve reached the quiz limit for now.',
    ar: 'وصلت إلى الحد الأقصى من الاختبارات حاليًا.',
  },
  'Articles:limitModal.text.p2': {
    he: 'אפשר להמשיך לקרוא, ולחזור בקרוב כדי להרוויח עוד מטבעות.',
    en: 'Keep reading, and come back soon to earn more coins.',
    ar: 'يمكن متابعة القراءة، وقريبًا تعود فرصة ربح العملات.',
  },
  'TrainingSelfRecordNew:MaxRecordingsPopup.button': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },

  'content:didntFinish.title': { he: 'עוד קצת', en: 'Almost there', ar: 'بقي القليل' },
  'content:didntFinish.trainings': {
    he: 'השאלון ייפתח אחרי שמסיימים את האימון.',
    en: 'The quiz opens once you’ve finished the workout.',
    ar: 'يُفتح الاختبار بعد إنهاء التمرين.',
  },
  'content:didntFinish.podcasts': {
    he: 'השאלון ייפתח אחרי שמאזינים לפרק עד הסוף.',
    en: 'The quiz opens once you’ve heard the whole episode.',
    ar: 'يُفتح الاختبار بعد الاستماع إلى الحلقة كاملة.',
  },
  'content:didntFinish.lectures': {
    he: 'השאלון ייפתח אחרי שצופים בהרצאה עד הסוף.',
    en: 'The quiz opens once you’ve watched the whole lecture.',
    ar: 'يُفتح الاختبار بعد مشاهدة المحاضرة كاملة.',
  },
  'content:didntFinish.button': { he: 'ממשיכים', en: 'Keep going', ar: 'نتابع' },
} satisfies TextTable;

/*
 * Holds the wording of the article quiz in Hebrew, English and Arabic, from the question counter
 * to the result pop-ups and the weekly reading goal. Each key maps to one text per language, and
 * values enter through `{{...}}` placeholders. A plain `{{body}}` takes a value by itself, while
 * `{{coins:coins}}` pairs the parameter before the colon with a noun from `countedNouns`, so 3
 * reads "Worth 3 coins" in English. The placeholder names are a contract with whoever supplies the
 * values, so renaming one means changing all three languages and the caller together.
 */
import type { TextTable } from '../types';

/**
 * `satisfies` checks the table against `TextTable` yet keeps its exact keys in the inferred type.
 * In the question counter both values must be numbers counted from one: 2 and 5 read "Question 2
 * of 5". `answerFailed` and `answerUnsure` are not interchangeable, because the first invites
 * another try while the second covers an answer that may already have arrived. Despite its name,
 * `todayResult` is worded as the week's count, so 3 against a `weeklyGoal` of 5 reads "Articles
 * read this week: 3 of 5".
 */
export const quizTexts = {
  'articleQuestions:topHeader': { he: 'שאלון', en: 'Quiz', ar: 'اختبار' },
  'articleQuestions:questionPositionText.text': {
    he: 'שאלה {{currentQuestionIndex}} מתוך {{sortedQuestions}}',
    en: 'Question {{currentQuestionIndex}} of {{sortedQuestions}}',
    ar: 'السؤال {{currentQuestionIndex}} من {{sortedQuestions}}',
  },
  'articleQuestions:coinsToWin.coins': {
    he: 'שווה {{coins:coins}}',
    en: 'Worth {{coins:coins}}',
    ar: 'قيمته {{coins:coins}}',
  },
  'articleQuestions:prevNextButtons.next': { he: 'הבא', en: 'Next', ar: 'التالي' },
  'articleQuestions:prevNextButtons.done': { he: 'סיום', en: 'Done', ar: 'إنهاء' },
  'articleQuestions:prevNextButtons.corvenaOrg.done': { he: 'סיימתי', en: 'Finish', ar: 'انتهيت' },
  'article.answer.answer.alt': { he: 'תשובה: {{body}}', en: 'Answer: {{body}}', ar: 'إجابة: {{body}}' },
  'article.answer.correct.alt': {
    he: 'תשובה נכונה: {{body}}',
    en: 'Correct answer: {{body}}',
    ar: 'إجابة صحيحة: {{body}}',
  },
  'article.answer.wrong.alt': {
    he: 'תשובה שגויה: {{body}}',
    en: 'Wrong answer: {{body}}',
    ar: 'إجابة خاطئة: {{body}}',
  },
  'content:quiz.answerFailed': {
    he: 'התשובה לא נשלחה. אפשר לנסות שוב.',
    en: 'Your answer wasn’t sent. Please try again.',
    ar: 'لم تُرسل الإجابة. يُرجى المحاولة مرة أخرى.',
  },
  'content:quiz.answerUnsure': {
    he: 'לא הגיע אישור שהתשובה נקלטה. נבדוק ברגע שיהיה חיבור.',
    en: 'We can’t tell yet whether your answer arrived. We’ll check as soon as there’s a connection.',
    ar: 'لم يصل تأكيد باستلام الإجابة. سنتحقق فور عودة الاتصال.',
  },
  'content:quiz.noQuestions': { he: 'הפעם אין שאלות', en: 'No questions this time', ar: 'لا توجد أسئلة هذه المرة' },
  'content:quiz.backToList': { he: 'חזרה לרשימה', en: 'Back to the list', ar: 'العودة إلى القائمة' },

  'content:quiz.result.correct': { he: 'תשובה נכונה!', en: 'That’s right!', ar: 'إجابة صحيحة!' },
  'content:quiz.result.survey': { he: 'תודה על השיתוף!', en: 'Thanks for sharing!', ar: 'شكرًا على المشاركة!' },
  'content:quiz.result.wrong': { he: 'לא בדיוק', en: 'Not quite', ar: 'ليست هذه الإجابة' },
  'content:quiz.result.button': { he: 'המשך', en: 'Continue', ar: 'متابعة' },
  'articleQuestions:successFailPopup.subTitleCorrect': {
    he: 'הרווחת {{coins:coins}}',
    en: 'You’ve earned {{coins:coins}}',
    ar: 'ربحت {{coins:of coins}}',
  },
  'articleQuestions:successFailPopup.subTitleWrong': {
    he: 'לא נורא, השאלה הבאה כבר מחכה',
    en: 'Never mind, the next question is waiting',
    ar: 'لا بأس، السؤال التالي بانتظارك',
  },

  'HomeMerova:GoalReachedPopupArticles.title': {
    he: 'עמדת ביעד הקריאה!',
    en: 'Reading goal reached!',
    ar: 'حققت هدف القراءة!',
  },
  'HomeMerova:GoalReachedPopupArticles.description': {
    he: 'כתבות שקראת השבוע: {{todayResult}} מתוך {{weeklyGoal}}',
    en: 'Articles read this week: {{todayResult}} of {{weeklyGoal}}',
    ar: 'المقالات المقروءة هذا الأسبوع: {{todayResult}} من {{weeklyGoal}}',
  },
  'HomeMerova:GoalReachedPopupArticles.button': { he: 'מעולה', en: 'Great', ar: 'رائع' },
  'HomeMerova:GoalNotReachedPopupArticles.title': { he: 'כמעט!', en: 'So close!', ar: 'اقتربت!' },
  'HomeMerova:GoalNotReachedPopupArticles.description': {
    he: 'הפעם לא היו מספיק תשובות נכונות. אפשר לנסות כתבה אחרת ולהשלים את היעד השבועי.',
    en: 'Not enough right answers this time. Try another article to reach your weekly goal.',
    ar: 'لم تكن الإجابات الصحيحة كافية هذه المرة. مقال آخر قد يحقق الهدف الأسبوعي.',
  },
  'HomeMerova:GoalNotReachedPopupArticles.button': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
} satisfies TextTable;

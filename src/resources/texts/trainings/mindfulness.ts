/*
 * Gives the Hebrew, English and Arabic wording for guided breathing sessions: choosing one from a
 * list, the start screen, the controls and breathing cues while it runs, and the ending. The
 * ending has separate texts for coins earned, coins already received today and coins that have not
 * arrived yet, so the caller has to know the reward's state before picking one. Session length and
 * coin amount in the list are the two values filled in through {{…}} slots.
 */
import type { TextTable } from '../types';

/**
 * Mindfulness: and mindfulness: are different prefixes because keys are case-sensitive, so copy
 * the exact spelling when looking up a text. The once-a-day reward rule is stated both in
 * startScreen.description and in end.alreadyEarned; change them together if the rule changes.
 * Despite its name, endScreen.url holds a label, not an address. The minutes entry uses an
 * abbreviation, so 1 and 10 need no separate plural: "1 min", "10 min".
 */
export const mindfulnessTexts = {
  'Mindfulness:startScreen.title': { he: 'רגע לנשום', en: 'A moment to breathe', ar: 'لحظة للتنفّس' },
  /** @provisional Sleep and health advice */
  'Mindfulness:startScreen.description': {
    he: 'כמה דקות של נשימה מודרכת מרגיעות את הגוף ומנקות את הראש. ועל כל תרגול שמסיימים מקבלים מטבעות, פעם ביום.',
    en: 'A few minutes of guided breathing calm the body and clear the mind. And every session you finish earns coins, once a day.',
    ar: 'دقائق من التنفّس الموجَّه تهدّئ الجسم وتصفّي الذهن. وكل جلسة تكتمل تُكسبك عملات مرة في اليوم.',
  },
  'Mindfulness:startScreen.button': { he: 'מתחילים', en: 'Let’s begin', ar: 'لنبدأ' },
  'Mindfulness:endScreen.description.1': { he: 'איזה יופי', en: 'Beautifully done', ar: 'أحسنت' },
  'Mindfulness:endScreen.description.2': {
    he: 'התרגול הסתיים. אפשר לקחת את השקט הזה להמשך היום.',
    en: 'Your session is complete. Take this calm with you into the rest of your day.',
    ar: 'انتهت الجلسة. ليبقَ هذا الهدوء معك لبقية اليوم.',
  },
  'Mindfulness:endScreen.reward': { he: 'הרווחת', en: 'You earned', ar: 'ربحت' },
  'Mindfulness:endScreen.button': { he: 'למסך הבית', en: 'Back to home', ar: 'إلى الشاشة الرئيسية' },
  'Mindfulness:endScreen.url': { he: 'לתרגול נוסף', en: 'Try another session', ar: 'جلسة أخرى' },
  'Mindfulness:animation.inhale': { he: 'שאיפה', en: 'Inhale', ar: 'شهيق' },
  'Mindfulness:animation.exhale': { he: 'נשיפה', en: 'Exhale', ar: 'زفير' },

  'MindfulnessSessionsList:topBar.text': { he: 'מיינדפולנס', en: 'Mindfulness', ar: 'يقظة ذهنية' },
  'MindfulnessSessionsList:description': {
    he: 'מוצאים פינה שקטה, יושבים בנוח ובוחרים תרגול שמתאים לרגע.',
    en: 'Find a quiet spot, get comfortable and pick a session for the moment.',
    ar: 'ركن هادئ، وجلسة مريحة، وتأمل يناسب اللحظة.',
  },
  'MindfulnessSessionsList:minutes': { he: '{{min}} דק׳', en: '{{min}} min', ar: '{{min}} د' },
  'MindfulnessSessionsList:coins.plus': { he: '+{{coins}}', en: '+{{coins}}', ar: '+{{coins}}' },
  'MindfulnessSessionsList:morning': { he: 'בוקר', en: 'Morning', ar: 'الصباح' },
  'MindfulnessSessionsList:afternoon': { he: 'צהריים', en: 'Afternoon', ar: 'الظهيرة' },
  'MindfulnessSessionsList:evening': { he: 'ערב', en: 'Evening', ar: 'المساء' },
  'MindfulnessSessionsList:empower': { he: 'העצמה', en: 'Empower', ar: 'تمكين' },

  'mindfulness:end.alreadyEarned': {
    he: 'על התרגול הזה כבר קיבלת מטבעות היום. מחר הוא יזכה אותך שוב.',
    en: 'You’ve already earned today’s coins for this session. It earns again tomorrow.',
    ar: 'سبق أن ربحت عملات هذه الجلسة اليوم. يمكنك الربح منها مجددًا غدًا.',
  },
  'mindfulness:unpaid.description': {
    he: 'התרגול הסתיים, אבל המטבעות עליו עוד לא הגיעו.',
    en: 'Your session is complete, but its coins haven’t arrived yet.',
    ar: 'انتهت الجلسة، لكن عملاتها لم تصل بعد.',
  },
  'mindfulness:session.pause': { he: 'השהיה', en: 'Pause', ar: 'إيقاف مؤقت' },
  'mindfulness:session.resume': { he: 'המשך', en: 'Resume', ar: 'متابعة' },
  'mindfulness:session.voice': { he: 'צליל הנשימה', en: 'Breathing voice', ar: 'صوت التنفّس' },
} satisfies TextTable;

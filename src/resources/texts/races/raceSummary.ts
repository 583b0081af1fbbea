/*
 * Supplies the wording for a finished race heat, for the race's overall status and for the picture
 * a walker can share, in Hebrew, English and Arabic. It is plain data with no logic: a reader
 * picks an entry by its key, picks a language, and then has to fill any {{...}} slot itself. Some
 * entries are whole sentences, while others are fragments such as "about" and "km" that make sense
 * only beside a figure. The import is type-only, so it is erased on compilation and the table
 * loads nothing at run time.
 */
import type { TextTable } from '../types';

/**
 * Objects with by: 'count' choose a form by number: in English, 1 gives "walker" and "has joined
 * the race", 5 gives "walkers" and "have joined the race". Both entries need the same count, or
 * noun and verb disagree. The noun carries no figure, so the number must be shown separately.
 * Arabic has more forms; by the standard plural rules 3 takes few, 11 many and 100 other. Its
 * second line is a plain string because the wording suits any number. A failed heat has one first
 * title per cause, stopped or out of time, and a second title that fits both.
 */
export const raceSummaryTexts = {
  'Halvren:Race:memberSummaryHeat:topBar': { he: 'סיכום המקצה', en: 'Your heat', ar: 'ملخص الجولة' },
  'Halvren:Race:memberSummaryHeat:success:title:1': { he: 'כל הכבוד!', en: 'You did it!', ar: 'أحسنت!' },
  'Halvren:Race:memberSummaryHeat:success:title:2': {
    he: 'סיימת את {{marathonName}}',
    en: 'You finished {{marathonName}}',
    ar: 'أنهيت {{marathonName}}',
  },
  'Halvren:Race:memberSummaryHeat:failed:stoppedManually:title:1': {
    he: 'עצרת את המקצה',
    en: 'You stopped your heat',
    ar: 'أوقفت جولتك',
  },
  'Halvren:Race:memberSummaryHeat:failed:timeUp:title:1': { he: 'הזמן נגמר', en: 'Time’s up', ar: 'انتهى الوقت' },
  'Halvren:Race:memberSummaryHeat:failed:title:2': {
    he: 'לא נורא, כל צעד הוא ניצחון קטן',
    en: 'Never mind: every step is a small win',
    ar: 'لا بأس، كل خطوة انتصار صغير',
  },
  'Halvren:Race:memberSummaryHeat:secondaryText': { he: 'כ־', en: 'about', ar: 'نحو' },
  'Halvren:Race:memberSummaryHeat:kmDistance': { he: 'ק״מ', en: 'km', ar: 'كم' },
  'Halvren:Race:memberSummaryHeat:stepsInMinute': {
    he: '{{steps by count}} בדקה',
    en: '{{steps by count}} a minute',
    ar: '{{steps by count}} في الدقيقة',
  },
  'Halvren:Race:memberSummaryHeat:caloriesBurn': { he: 'קלוריות', en: 'calories', ar: 'سعرة حرارية' },
  'Halvren:Race:memberSummaryHeat:success:Title': { he: 'ההישג שלך', en: 'What you achieved', ar: 'إنجازك' },
  'Halvren:Race:memberSummaryHeat:success:extraCoinsText': {
    he: '{{coins by count}} בונוס',
    en: 'bonus {{coins by count}}',
    ar: '{{coins by count}} إضافية',
  },
  'Halvren:Race:memberSummaryHeat:success:smallInfoText': {
    he: 'המטבעות כבר מחכים ביתרה שלך',
    en: 'The coins are already in your balance',
    ar: 'أُضيفت العملات إلى رصيدك',
  },

  'Halvren:Race:summary.topBar': { he: 'תמונת מצב', en: 'Race status', ar: 'حالة السباق' },
  'Halvren:Race:summary.membersCount': {
    he: { by: 'count', one: 'משתתף', other: 'משתתפים' },
    en: { by: 'count', one: 'walker', other: 'walkers' },
    ar: { by: 'count', one: 'مشارك', two: 'مشارك', few: 'مشاركين', many: 'مشاركًا', other: 'مشارك' },
  },
  'Halvren:Race:summary.membersCountsSecondery': {
    he: { by: 'count', one: 'כבר במרוץ', other: 'כבר הצטרפו למרוץ' },
    en: { by: 'count', one: 'has joined the race', other: 'have joined the race' },
    ar: 'في السباق حتى الآن',
  },
  'Halvren:Race:summary.stepsCount': { he: '{{steps by count}}', en: '{{steps by count}}', ar: '{{steps by count}}' },
  'Halvren:Race:summary.stepsCountSecondery': { he: 'צעדנו כולנו יחד', en: 'walked together', ar: 'مشيناها معًا' },
  'Halvren:Race:summary.memberHeatTitle': { he: 'המקצה שלך', en: 'Your heat', ar: 'جولتك' },
  'Halvren:Race:summary.duration': { he: 'דקות', en: 'minutes', ar: 'دقيقة' },
  'Halvren:Race:summary.navigationButton.startup': { he: 'לקו הזינוק', en: 'To the start line', ar: 'إلى خط الانطلاق' },
  'Halvren:Race:summary.navigationButton.registration': {
    he: 'להרשמה למרוץ',
    en: 'Join the race',
    ar: 'الانضمام إلى السباق',
  },
  'Halvren:Race:summary.navigationButton.shareAchievement': {
    he: 'שיתוף ההישג',
    en: 'Share your achievement',
    ar: 'مشاركة إنجازك',
  },
  'Halvren:Race:summary.navigationButton.shareWithFriends': {
    he: 'שיתוף עם חברים',
    en: 'Share with friends',
    ar: 'مشاركة مع الأصدقاء',
  },

  'Halvren:Race:racePicturePreview.topBar': { he: 'התמונה שלך', en: 'Your picture', ar: 'صورتك' },
  'Halvren:Race:racePicturePreview.bottomText': {
    he: 'גם אני צעדתי במרוץ הצעדים הגדול',
    en: 'I walked the Big Step Race',
    ar: 'شاركت في سباق الخطوات الكبير',
  },
  'Halvren:Race:racePicturePreview.hashtag.text': {
    he: 'משתפים עם התגית',
    en: 'Share it with',
    ar: 'للمشاركة مع الوسم',
  },
  'Halvren:Race:racePicturePreview.hashtag': { he: '#מרוץ_הצעדים', en: '#BigStepRace', ar: '#سباق_الخطوات' },
  'Halvren:Race:racePicturePreview.shareButton': { he: 'שיתוף ההישג', en: 'Share my achievement', ar: 'مشاركة إنجازي' },
  'Halvren:Race:racePicturePreview.shareButton.fail': {
    he: 'שיתוף התמונה',
    en: 'Share my picture',
    ar: 'مشاركة صورتي',
  },
} satisfies TextTable;

/*
 * Stores the wording of the race banner and of the offer pop-up for finishers, in Hebrew, English
 * and Arabic. The banner's titles are numbered by stage, running from the announcement to the end
 * of the race, and its summaries and buttons vary with the stage and with the user's part in it.
 * The pop-up has two descriptions, chosen by whether purchases are limited. The table makes none
 * of these choices; it only offers a string for each outcome.
 */
import type { TextTable } from '../types';

/**
 * Step4 and Step5 differ in what has ended: the user's own heat, or the whole race.
 * summaryTextToParticipante says the race goes on, so it fits Step4 and would contradict Step5,
 * where summaryTextRaceEnded belongs; summaryTextGeneral assumes no participation. The pop-up
 * description needs postRacePurchaseLimit: 2 gives "Buy up to 2, while stocks last". Without a
 * limit use description.noLimit, which has no placeholder to leave unfilled. In Hebrew a unit
 * abbreviation follows the number, so pass the bare number and not a phrase.
 */
export const raceBannerTexts = {
  'Halvren:Race:banner.mainTitleStep1': { he: 'מרוץ הצעדים הגדול', en: 'The Big Step Race', ar: 'سباق الخطوات الكبير' },
  'Halvren:Race:banner.mainTitleStep2': { he: 'יוצאים לדרך!', en: 'Ready, set, walk!', ar: 'هيا ننطلق!' },
  'Halvren:Race:banner.mainTitleStep3': {
    he: 'בקצב שלך, מכל מקום',
    en: 'At your pace, from anywhere',
    ar: 'بوتيرتك ومن أي مكان',
  },
  'Halvren:Race:banner.mainTitleStep4': { he: 'סיימת את המקצה!', en: 'Your heat is done!', ar: 'أنهيت جولتك!' },
  'Halvren:Race:banner.mainTitleStep5': { he: 'המרוץ הסתיים', en: 'The race is over', ar: 'انتهى السباق' },
  'Halvren:Race:banner.registrationEndText': {
    he: 'פתוח עד {{date}} בשעה {{hour}}',
    en: 'Open until {{date}} at {{hour}}',
    ar: 'مفتوح حتى {{date}} الساعة {{hour}}',
  },
  'Halvren:Race:banner.summaryTextToParticipante': {
    he: 'תודה שצעדת איתנו. המרוץ עוד נמשך!',
    en: 'Thanks for walking with us. The race goes on!',
    ar: 'شكرًا لمشيك معنا. السباق مستمر!',
  },
  'Halvren:Race:banner.summaryTextGeneral': {
    he: 'נשמח לראות אותך במרוץ הבא',
    en: 'We hope to see you in the next one',
    ar: 'نأمل أن نراك في السباق القادم',
  },
  'Halvren:Race:banner.summaryTextRaceEnded': {
    he: 'תודה שהיית חלק ממנו. נתראה בבא!',
    en: 'Thanks for being part of it. See you next time!',
    ar: 'شكرًا لمشاركتك. نراك في المرة القادمة!',
  },
  'Halvren:Race:banner.summaryButtonText': { he: 'תמונת מצב', en: 'Race status', ar: 'حالة السباق' },
  'Halvren:Race:banner.button.register': { he: 'להרשמה מוקדמת', en: 'Sign up early', ar: 'التسجيل المبكر' },
  'Halvren:Race:banner.button.registerAfterStartUp': { he: 'להרשמה', en: 'Join the race', ar: 'إلى التسجيل' },
  'Halvren:Race:banner.button.startUp': { he: 'למקצה שלי', en: 'See my heat', ar: 'إلى جولتي' },
  'Halvren:Race:banner.button.startUpAfterStartUp': { he: 'לקו הזינוק', en: 'To the start line', ar: 'إلى خط الانطلاق' },
  'Halvren:Race:banner.button.backToRun': { he: 'חזרה למקצה', en: 'Back to your heat', ar: 'العودة إلى جولتك' },
  'Halvren:Race:banner.postRaceCoupon': { he: 'הטבה למסיימים', en: 'Finishers’ offer', ar: 'عرض لمن أنهوا' },

  'Halvren:Race:postRaceCouponPopUp.title': {
    he: 'הטבה למסיימי המרוץ',
    en: 'An offer for finishers',
    ar: 'عرض لمن أنهوا السباق',
  },
  /** @provisional Prizes and offers */
  'Halvren:Race:postRaceCouponPopUp.description': {
    he: 'פתחנו לך הטבה מיוחדת. אפשר לרכוש עד {{postRacePurchaseLimit}} יח׳, כל עוד המלאי קיים.',
    en: 'You’ve unlocked a special offer. Buy up to {{postRacePurchaseLimit}}, while stocks last.',
    ar: 'فتحنا لك عرضًا خاصًا. يمكنك شراء {{postRacePurchaseLimit}} كحد أقصى، حتى نفاد الكمية.',
  },
  'Halvren:Race:postRaceCouponPopUp.description.noLimit': {
    he: 'פתחנו לך הטבה מיוחדת, עד גמר המלאי.',
    en: 'You’ve unlocked a special offer, while stocks last.',
    ar: 'فتحنا لك عرضًا خاصًا حتى نفاد الكمية.',
  },
  'Halvren:Race:postRaceCouponPopUp.okBtn': { he: 'להטבה', en: 'See the offer', ar: 'إلى العرض' },
  'Halvren:Race:postRaceCouponPopUp.cancelBtn': { he: 'אולי אחר כך', en: 'Maybe later', ar: 'ربما لاحقًا' },
} satisfies TextTable;

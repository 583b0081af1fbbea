/*
 * Gives the trilingual wording for donating coins to a fundraiser: entering an amount, confirming
 * it, the thanks or failure that follows, progress towards the goal, and past fundraisers.
 * Counting is the hard part, because nouns and verbs change with the number. Three devices handle
 * it: a `coins` or `of coins` format inside the placeholder, a pair of `one` and `other` texts
 * chosen by the value named in `by`, and a separate `.oneCoin` key. A language that needs no such
 * choice keeps a plain string, so the same key can hold different shapes per language.
 */
import type { TextTable } from '../types';

/**
 * In Arabic, `of coins` follows a word that governs the count, such as كل or the prefix بـ, while
 * `coins` serves where it stands free; swapping them gives the wrong case ending.
 * `ConvertRateText1` and `ConvertRateText3` form one English sentence: 5 gives "5 coins from" plus
 * "you bring ₪1", and 1 needs "you brings", since the verb agrees with the coin and not with
 * "you". Hebrew progress text writes its own noun, so it takes the bare `{{totalSteps}}`.
 * `noAnswer` differs from `error.title`: the outcome is unknown, so the user checks the balance
 * first, as a retry could donate twice.
 */
export const donationTexts = {
  'donations:donationsContainer.header': { he: 'תרומות', en: 'Donations', ar: 'التبرعات' },
  'activeDonation:DonateTextInput': { he: 'כמה מטבעות?', en: 'How many coins?', ar: 'كم عملة؟' },
  'donations:donate': { he: 'לתרומה', en: 'Donate', ar: 'تبرّع' },
  'donations:DonationError.errorNotEnoughCoins': {
    he: 'יש לך רק {{formattedCoins:coins}}',
    en: 'You only have {{formattedCoins:coins}}',
    ar: 'لديك {{formattedCoins:coins}} فقط',
  },
  'donations:activeDonation.infoBox1.head': { he: 'היעד', en: 'Our goal', ar: 'الهدف' },
  'donations:activeDonation.infoBox2.head': { he: 'נאספו', en: 'Collected', ar: 'جُمع' },
  'donations:activeDonation.infoBox3.head': { he: 'התרומה שלי', en: 'You gave', ar: 'تبرعي' },
  'donations:activeDonation.infoBox.bottom': {
    he: '{{coins by count}}',
    en: '{{coins by count}}',
    ar: '{{coins by count}}',
  },
  'donations:activeDonation.ConvertRateText1': {
    he: 'כל {{coins:coins}}',
    en: '{{coins:coins}} from',
    ar: 'كل {{coins:of coins}}',
  },
  'donations:activeDonation.ConvertRateText1.oneCoin': {
    he: '{{coins:coins}}',
    en: '{{coins:coins}} from',
    ar: '{{coins:coins}}',
  },
  'donations:activeDonation.ConvertRateText2': {
    he: '= תרומה של ₪1',
    en: '= ₪1 for the cause',
    ar: 'تساوي تبرعًا بقيمة ₪1',
  },
  'donations:activeDonation.ConvertRateText2New': {
    he: 'שווה תרומה של ₪{{shekelsToPass}}',
    en: 'gives ₪{{shekelsToPass}} to the cause',
    ar: 'تساوي تبرعًا بقيمة ₪{{shekelsToPass}}',
  },
  'donations:activeDonation.ConvertRateText3': {
    he: { by: 'coins', one: 'הופך ל־₪1 מנותן החסות', other: 'הופכים ל־₪1 מנותן החסות' },
    en: { by: 'coins', one: 'you brings ₪1 from our sponsor', other: 'you bring ₪1 from our sponsor' },
    ar: 'تتحول إلى ₪1 من الراعي',
  },
  'donations:noFundraiser.title': { he: 'אין התרמה פתוחה כרגע', en: 'No fundraiser is open', ar: 'لا توجد حملة مفتوحة' },
  'donations:noFundraiser.description': {
    he: 'ממשיכים לצעוד ולאסוף מטבעות להתרמה הבאה.',
    en: 'Keep walking and save your coins for the next one.',
    ar: 'كل خطوة الآن تزيد عملاتك للحملة القادمة.',
  },
  'donations:success.title': { he: 'תודה מכל הלב!', en: 'Thank you!', ar: 'شكرًا من القلب!' },
  'donations:success.description': {
    he: 'תרמת {{coins:coins}} לטובת {{orgName}}',
    en: 'You gave {{coins:coins}} to {{orgName}}',
    ar: 'تبرعت بـ{{coins:of coins}} لصالح {{orgName}}',
  },
  'donations:success.close': { he: 'סגירה', en: 'Close', ar: 'إغلاق' },
  'donations:confirm.title': {
    he: 'לתרום {{coins:coins}}?',
    en: 'Donate {{coins:coins}}?',
    ar: 'التبرع بـ{{coins:of coins}}؟',
  },
  'donations:confirm.description': {
    he: 'המטבעות יועברו לטובת {{orgName}}',
    en: 'They will go to “{{orgName}}”',
    ar: 'ستذهب العملات لصالح {{orgName}}',
  },
  'donations:confirm.skip': { he: 'לא לשאול שוב', en: 'Don’t ask again', ar: 'عدم السؤال مجددًا' },
  'donations:confirm.cancel': { he: 'לא עכשיו', en: 'Not now', ar: 'ليس الآن' },
  'donations:noAnswer': {
    he: 'לא הגיעה תשובה, וייתכן שהתרומה כבר התקבלה. לפני שמנסים שוב, כדאי לבדוק במסך הבית כמה מטבעות יש לך.',
    en: 'No answer came, but your donation may have gone through. Check your coins on the home screen before you try again.',
    ar: 'لم يصل أي رد، وربما تم التبرع. قبل المحاولة من جديد، يُرجى التحقق من رصيد عملاتك في الشاشة الرئيسية.',
  },
  'donations:error.title': { he: 'התרומה לא התקבלה', en: 'The donation didn’t go through', ar: 'لم يتم التبرع' },
  'donations:tabs.active': { he: 'ההתרמה הנוכחית', en: 'Open now', ar: 'الحملة الحالية' },
  'donations:tabs.history': { he: 'התרמות קודמות', en: 'Past fundraisers', ar: 'حملات سابقة' },
  'donations:progressBar.progressText': {
    he: { by: 'totalSteps', one: 'נאסף מטבע אחד', other: 'נאספו {{totalSteps}} מטבעות' },
    en: '{{totalSteps:coins}} collected',
    ar: 'الحصيلة: {{totalSteps:coins}}',
  },
  'donations:myCoins': {
    he: 'תרמת {{coins:coins}}',
    en: 'You gave {{coins:coins}}',
    ar: 'تبرعت بـ{{coins:of coins}}',
  },
  'donations:sponsor': { he: 'להכיר את נותן החסות', en: 'Meet our sponsor', ar: 'التعرّف على الراعي' },
  'donations:NoPreviousDonationText': {
    he: 'עוד לא הסתיימו התרמות',
    en: 'No past fundraisers yet',
    ar: 'لا توجد حملات سابقة بعد',
  },
} satisfies TextTable;

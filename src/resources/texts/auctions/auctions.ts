/*
 * Supplies the three-language wording around the list of auctions: its top bar, the empty state,
 * the cards with their start, sale and sprint labels, and the units of the countdown. The sprint
 * wording comes in two parallel sets, a short label and a longer explanation, which share the same
 * period suffixes from today up to months. Choosing the suffix is left to the caller, since the
 * table has no logic of its own. A new period therefore needs an entry in both sets as well as a
 * caller that selects it.
 */
import type { TextTable } from '../types';

/**
 * One and two have their own keys because Hebrew and Arabic use special dual words, so those
 * entries take no number. For 5 days the caller needs sprintNew.days: Hebrew already contains the
 * noun and inserts just the 5, while the English sentence has no noun, so its days form must yield
 * number and noun together. Likewise timeLeft says "Opens" and nothing more, so daysLeft has to
 * arrive as a full phrase such as "in 3 days", and soldPrice must bring its own unit if one is to
 * show. In the timer, Hebrew and English hour, minute and second labels are bare words without the
 * number.
 */
export const auctionTexts = {
  'Auctions:TopNavBar.Title': { he: 'מכרזים', en: 'Auctions', ar: 'المزادات' },
  'Auctions:TopNavBar.title.corvena': { he: 'מכרזים', en: 'Auctions', ar: 'المزادات' },
  'Auctions:TopNavBar.subTitle.corvena': {
    he: 'מציעים מטבעות, זוכים בפרסים',
    en: 'Bid your coins, win prizes',
    ar: 'مزايدة بالعملات وجوائز للرابحين',
  },

  'auctions:noAuctions': { he: 'מחפשים מכרזים…', en: 'Looking for auctions…', ar: 'نبحث عن مزادات…' },
  'auctions:noAuctions.soon': {
    he: 'מכרזים חדשים יעלו כאן בקרוב',
    en: 'New auctions are coming soon',
    ar: 'مزادات جديدة قريبًا',
  },
  'auctions:noAuctions.corvenaOrg.title': {
    he: 'אין מכרזים כרגע',
    en: 'No auctions right now',
    ar: 'لا توجد مزادات حاليًا',
  },
  'auctions:noAuctions.corvenaOrg.1': {
    he: 'פרסים חדשים כבר בדרך.',
    en: 'New prizes are on their way.',
    ar: 'جوائز جديدة في الطريق.',
  },
  'auctions:noAuctions.corvenaOrg.2': {
    he: 'בינתיים כדאי להמשיך ללכת ולצבור מטבעות להצעה הבאה.',
    en: 'Meanwhile, keep walking and save up coins for your next bid.',
    ar: 'حتى ذلك الحين، كل خطوة تزيد عملاتك للمزايدة القادمة.',
  },
  'auctions:noAuctions.corvenaOrg.goToHome': { he: 'למסך הבית', en: 'Back to home', ar: 'إلى الشاشة الرئيسية' },
  'auctions:auctionCard.underText': { he: 'הפרס הלך אל {{name}}', en: 'Won by {{name}}', ar: 'من نصيب {{name}}' },
  'auctions:auctionCard.underTextNew': { he: 'הפרס הלך אל {{name}}', en: 'Won by {{name}}', ar: 'من نصيب {{name}}' },

  'couponTypes:auction.willStartsAt': {
    he: 'המכרז ייפתח ב־{{startDate}}',
    en: 'Bidding opens on {{startDate}}',
    ar: 'يبدأ المزاد في {{startDate}}',
  },
  'couponTypes:auctionTimeTillStart.timeLeft': {
    he: 'נפתח {{daysLeft}}',
    en: 'Opens {{daysLeft}}',
    ar: 'يبدأ {{daysLeft}}',
  },
  'couponTypes:auctionType.SoldPrice': {
    he: 'נמכר תמורת {{soldPrice}}',
    en: 'Sold for {{soldPrice}}',
    ar: 'بيع مقابل {{soldPrice}}',
  },
  'couponTypes:auctionType.sprint': { he: 'מכרז ספרינט', en: 'Sprint auction', ar: 'مزاد سريع' },
  'couponTypes:auctionType.longTimeWalkers': { he: 'למתמידים', en: 'For steady walkers', ar: 'للمثابرين' },
  'couponTypes:auctionType.longTimeWalkersNew': {
    he: 'כל המטבעות שלך נחשבים',
    en: 'All your coins count',
    ar: 'كل عملاتك تُحتسب',
  },
  'couponTypes:auctionType.sprintNew.today': {
    he: 'ספרינט: מטבעות מהיום',
    en: 'Sprint: coins earned today',
    ar: 'مزاد سريع: عملات اليوم',
  },
  'couponTypes:auctionType.sprintNew.day': {
    he: 'ספרינט: מטבעות מהיום האחרון',
    en: 'Sprint: coins from the last day',
    ar: 'مزاد سريع: عملات آخر يوم',
  },
  'couponTypes:auctionType.sprintNew.days.two': {
    he: 'ספרינט: מטבעות מהיומיים האחרונים',
    en: 'Sprint: coins from the last two days',
    ar: 'مزاد سريع: عملات آخر يومين',
  },
  'couponTypes:auctionType.sprintNew.days': {
    he: 'ספרינט: מטבעות מ־{{days}} הימים האחרונים',
    en: 'Sprint: coins from the last {{days:days}}',
    ar: 'مزاد سريع: عملات آخر {{days:of days}}',
  },
  'couponTypes:auctionType.sprintNew.month': {
    he: 'ספרינט: מטבעות מהחודש האחרון',
    en: 'Sprint: coins from the last month',
    ar: 'مزاد سريع: عملات آخر شهر',
  },
  'couponTypes:auctionType.sprintNew.months.two': {
    he: 'ספרינט: מטבעות מהחודשיים האחרונים',
    en: 'Sprint: coins from the last two months',
    ar: 'مزاد سريع: عملات آخر شهرين',
  },
  'couponTypes:auctionType.sprintNew.months': {
    he: 'ספרינט: מטבעות מ־{{months}} החודשים האחרונים',
    en: 'Sprint: coins from the last {{months:months}}',
    ar: 'مزاد سريع: عملات آخر {{months:of months}}',
  },
  'couponTypes:auctionType.explanation.title': {
    he: 'המטבעות שלך למכרז הזה',
    en: 'Your coins for this auction',
    ar: 'عملاتك لهذا المزاد',
  },
  'couponTypes:auctionType.explanation.popover.today': {
    he: 'כאן נחשבים רק המטבעות שצברת היום.',
    en: 'Only the coins you earned today count here.',
    ar: 'تُحتسب هنا فقط عملاتك من اليوم.',
  },
  'couponTypes:auctionType.explanation.popover.day': {
    he: 'כאן נחשבים רק המטבעות שצברת ביום האחרון.',
    en: 'Only the coins you earned in the last day count here.',
    ar: 'تُحتسب هنا فقط عملاتك من آخر يوم.',
  },
  'couponTypes:auctionType.explanation.popover.days.two': {
    he: 'כאן נחשבים רק המטבעות שצברת ביומיים האחרונים.',
    en: 'Only the coins you earned in the last two days count here.',
    ar: 'تُحتسب هنا فقط عملاتك من آخر يومين.',
  },
  'couponTypes:auctionType.explanation.popover.days': {
    he: 'כאן נחשבים רק המטבעות שצברת ב־{{days}} הימים האחרונים.',
    en: 'Only the coins you earned in the last {{days:days}} count here.',
    ar: 'تُحتسب هنا فقط عملاتك من آخر {{days:of days}}.',
  },
  'couponTypes:auctionType.explanation.popover.month': {
    he: 'כאן נחשבים רק המטבעות שצברת בחודש האחרון.',
    en: 'Only the coins you earned in the last month count here.',
    ar: 'تُحتسب هنا فقط عملاتك من آخر شهر.',
  },
  'couponTypes:auctionType.explanation.popover.months.two': {
    he: 'כאן נחשבים רק המטבעות שצברת בחודשיים האחרונים.',
    en: 'Only the coins you earned in the last two months count here.',
    ar: 'تُحتسب هنا فقط عملاتك من آخر شهرين.',
  },
  'couponTypes:auctionType.explanation.popover.months': {
    he: 'כאן נחשבים רק המטבעות שצברת ב־{{months}} החודשים האחרונים.',
    en: 'Only the coins you earned in the last {{months:months}} count here.',
    ar: 'تُحتسب هنا فقط عملاتك من آخر {{months:of months}}.',
  },

  'auctionTimer.time.days': { he: '{{days by count}}', en: '{{days by count}}', ar: '{{days by count}}' },
  'auctionTimer.time.hour': { he: 'שעה', en: 'hour', ar: 'ساعة' },
  'auctionTimer.time.twoHours': { he: 'שעות', en: 'hours', ar: 'ساعة' },
  'auctionTimer.time.hours': { he: 'שעות', en: 'hours', ar: '{{hours by count}}' },
  'auctionTimer.time.minute': { he: 'דקה', en: 'minute', ar: 'دقيقة' },
  'auctionTimer.time.minutes': { he: 'דקות', en: 'minutes', ar: '{{minutes by count}}' },
  'auctionTimer.time.second': { he: 'שנייה', en: 'second', ar: 'ثانية' },
  'auctionTimer.time.seconds': { he: 'שניות', en: 'seconds', ar: '{{seconds by count}}' },
} satisfies TextTable;

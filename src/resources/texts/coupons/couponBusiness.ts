/*
 * Words the screens around a business and its offers: collection and new-business headings, the
 * list of coupon types with prices and auction time, business details and the image viewer. Names,
 * counts and times are passed in as placeholders, and the nouns beside counts come from
 * `countedNouns`. The three `HowToUseBoxDetails` texts form a sequence of choose, pay and show,
 * and read properly only in that order.
 */
import type { TextTable } from '../types';

/**
 * `healthCoins` yields only the noun, "coin" for 1 and "coins" for 5, so the amount has to be
 * displayed beside it; the `steps` price carries its own number. `minuets` and `houres` are the
 * actual parameter names, and correcting the spelling here alone would break the match with the
 * values passed in. Two hours read עוד שעתיים in Hebrew, with no digit. The Hebrew ב is a prefix
 * and must stay attached to `{{segmentName}}`. Image positions count from one: "Picture 2 of 4".
 */
export const couponBusinessTexts = {
  'collectionNotification:header.title': {
    he: 'הטבות שבחרנו במיוחד בשבילך',
    en: 'Offers we picked for you',
    ar: 'عروض اخترناها لك',
  },
  'newBusinessNotification:button.NavigateToCouponsScreen': {
    he: 'לכל ההטבות בחנות',
    en: 'See all offers in the store',
    ar: 'إلى كل العروض',
  },
  'corvenaOrg:couponTypesScreen.button': { he: 'לחנות ההטבות', en: 'Go to the store', ar: 'إلى العروض' },
  'corvenaOrg:couponTypesScreen.topBar.isFromRegisterGiftModal': {
    he: 'מתנת ההצטרפות שלך',
    en: 'Your welcome gift',
    ar: 'هدية انضمامك',
  },
  'corvenaOrg:couponTypesScreen.topBar.collectionScreen': {
    he: 'נבחרו בשבילך',
    en: 'Picked for you',
    ar: 'اخترنا لك',
  },
  'corvenaOrg:couponTypesScreen.topBar.businessScreen': {
    he: 'חדש ב{{segmentName}}',
    en: 'New at {{segmentName}}',
    ar: 'جديد في {{segmentName}}',
  },

  'couponTypes:couponTypes.topHeader': { he: 'ההטבות של {{name}}', en: '{{name}} offers', ar: 'عروض {{name}}' },
  'couponTypes:HowToUseBox': { he: 'איך זה עובד?', en: 'How does it work?', ar: 'كيف يعمل؟' },
  'couponTypes:HowToUseBoxDetails.choose': {
    he: 'בוחרים הטבה מהרשימה.',
    en: 'Choose an offer from the list.',
    ar: 'نختار عرضًا من القائمة.',
  },
  'couponTypes:HowToUseBoxDetails.buy': {
    he: 'משלמים במטבעות שצברת בהליכה.',
    en: 'Pay with the coins you earned by walking.',
    ar: 'ندفع بالعملات التي جمعناها بالمشي.',
  },
  'couponTypes:HowToUseBoxDetails.show': {
    he: 'מציגים את הקופון בבית העסק ונהנים.',
    en: 'Show the coupon at the business, and enjoy.',
    ar: 'نعرض القسيمة في المتجر ونستمتع.',
  },
  'couponTypes:couponTypeCard.callToActionButton': { he: 'לרכישה', en: 'Get it', ar: 'للشراء' },
  'couponTypes:couponTypeCardPriceBox.priceLabel': { he: 'מחיר', en: 'Price', ar: 'السعر' },
  'couponTypes:couponTypeCardPriceBox.healthCoins': {
    he: '{{coins by count}}',
    en: '{{coins by count}}',
    ar: '{{coins by count}}',
  },
  'couponTypes:couponTypeCardPriceBox.steps': {
    he: '{{steps:steps}}',
    en: '{{steps:steps}}',
    ar: '{{steps:steps}}',
  },
  'couponTypes:auctionTimeLeft.isEnd': { he: 'הסתיים {{time}}', en: 'Ended {{time}}', ar: 'انتهى {{time}}' },
  'couponTypes:auctionTimeLeft.minutesLeft': {
    he: 'עוד {{minuets:minutes}}',
    en: '{{minuets:minutes}} left',
    ar: 'بقي من الوقت {{minuets:minutes}}',
  },
  'couponTypes:auctionTimeLeft.hoursLeft': {
    he: 'עוד {{houres:hours}}',
    en: '{{houres:hours}} left',
    ar: 'بقي من الوقت {{houres:hours}}',
  },

  'businessInfo:title': { he: 'על בית העסק', en: 'About the business', ar: 'عن المتجر' },
  'businessInfo:site': { he: 'אתר', en: 'Website', ar: 'الموقع' },
  'businessInfo:facebook': { he: 'פייסבוק', en: 'Facebook', ar: 'فيسبوك' },
  'businessInfo:instagram': { he: 'אינסטגרם', en: 'Instagram', ar: 'إنستغرام' },

  'couponImageScreen:topBar': {
    he: 'תמונה {{imagePosition}} מתוך {{numberOfImages}}',
    en: 'Picture {{imagePosition}} of {{numberOfImages}}',
    ar: 'صورة {{imagePosition}} من {{numberOfImages}}',
  },
} satisfies TextTable;

/*
 * Supplies the three-language wording for the home screen's rows of offers, its search field, the
 * list of active coupons and the question asked before a coupon is activated. Each key leads to
 * he, en and ar, and a language holds either a string or, for showAll, an object with default and
 * tuslanApp wording. Slots in double braces take a business or segment name, and the noName entry
 * serves as a title without one.
 */
import type { TextTable } from '../types';

/**
 * Keep a slot's name identical in all three languages, since one value fills them all: a
 * businessName of Corner Cafe gives 'Spotlight on Corner Cafe'. The Hebrew segment title sets the
 * prefix ל directly against {{segmentName}}, so no space belongs there. The expiry labels, such as
 * 'Valid until', end open and have no slot, so the date has to be placed after them separately.
 * Case and separators are part of a key: 'Home.whatsNewCarousel.title' does not start like
 * 'home:smartCarousel.title'.
 */
export const homeCarouselTexts = {
  'home:carousels.showAll': {
    he: { default: 'הצגת הכול', tuslanApp: 'לכל ההטבות' },
    en: { default: 'Show all', tuslanApp: 'See all' },
    ar: { default: 'عرض الكل', tuslanApp: 'كل العروض' },
  },
  'home:searchBar.placeholder': {
    he: 'חיפוש עסק או הטבה',
    en: 'Search for a business or an offer',
    ar: 'البحث عن متجر أو عرض',
  },
  'home:promotedBusinessCarousel.title': {
    he: 'בזרקור: {{businessName}}',
    en: 'Spotlight on {{businessName}}',
    ar: 'تحت الأضواء: {{businessName}}',
  },
  'home:promotedBusinessCarousel.noName': { he: 'בזרקור', en: 'In the spotlight', ar: 'تحت الأضواء' },
  'home:fitCreditCarousel.title': {
    he: 'מתאמנים עם קרדיט כושר',
    en: 'Work out with fit credit',
    ar: 'تمارين برصيد اللياقة',
  },
  'home:segmentCarousel.title': {
    he: 'במיוחד ל{{segmentName}}',
    en: 'Just for {{segmentName}}',
    ar: 'عروض {{segmentName}}',
  },
  'home:segmentCarousel.members': { he: 'במיוחד לחברי המועדון', en: 'Just for members', ar: 'خصيصًا للأعضاء' },
  'home:screenHome.hotInPendrix': { he: 'הכי חם עכשיו', en: 'Hot right now', ar: 'الأكثر رواجًا الآن' },
  'Home.whatsNewCarousel.title': { he: 'מה חדש', en: 'What’s new', ar: 'ما الجديد' },
  'Home.OnlineCarousel.title': { he: 'קונים אונליין', en: 'Shop online', ar: 'تسوّق عبر الإنترنت' },
  'home:smartCarousel.title': { he: 'בחרנו בשבילך', en: 'Picked for you', ar: 'اخترنا لك' },
  'home:screenHome.headline1': { he: 'קרוב אליך', en: 'Near you', ar: 'بالقرب منك' },
  'SelfService:homeScreen.carousel.rewards': {
    he: 'ההטבות של {{segmentName}}',
    en: '{{segmentName}} offers',
    ar: 'عروض {{segmentName}}',
  },

  'home:activeCouponsList.title': { he: 'הקופונים הפעילים שלך', en: 'Your active coupons', ar: 'قسائمك الفعّالة' },
  'home:activeCouponCard.expireUntil': { he: 'בתוקף עד', en: 'Valid until', ar: 'صالحة حتى' },
  'corvenaOrgHome:couponsUnusedCarouselExpiryText': { he: 'למימוש עד', en: 'Use it by', ar: 'للاستخدام حتى' },
  'home:unusedCoupon.remove': { he: 'הסרת הקופון', en: 'Remove the coupon', ar: 'إزالة القسيمة' },
  'home:modalConfirmActivate.title': { he: 'להפעיל את הקופון?', en: 'Activate the coupon?', ar: 'تفعيل القسيمة؟' },
  'home:modalConfirmActivate.description': {
    he: 'מרגע ההפעלה הזמן מתחיל לרוץ, אז כדאי להפעיל ממש לפני המימוש.',
    en: 'The clock starts when you activate it, so wait until you’re ready to use it.',
    ar: 'يبدأ وقتها من لحظة التفعيل، لذا يُفضّل تفعيلها قبل الاستخدام مباشرة.',
  },
  'home:modalConfirmActivate.button': { he: 'הפעלה', en: 'Activate', ar: 'تفعيل' },
} satisfies TextTable;

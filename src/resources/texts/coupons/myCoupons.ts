/*
 * Holds the wording for the list of purchased and liked coupons, from the cards and their
 * remaining time to the empty states and the dialog that removes a coupon. Remaining time is
 * expressed in two ways: one group puts the number inside the sentence, while the other has
 * separate short labels for several days, one day, the last day and expiry. The caller has to pick
 * the label that fits the count, as no entry does so by itself.
 */
import type { TextTable } from '../types';

/**
 * Both buttons in the removal dialog take the coupon off the list for good, as its text says; "Not
 * for me" is an answer and not a cancel, and only closing the dialog keeps the coupon.
 * MyCoupons:old means that the list failed to update, not that its coupons are old.
 * MyCoupons:card.days has no number in Hebrew and English, whereas the Arabic carries its own
 * counted placeholder, so a number drawn beside it would repeat there. The four Merova lines form
 * two sentences, text1 running into text2 and text3 into text4, so they must be shown in order.
 */
export const myCouponsTexts = {
  'MyActiveCoupons:topBar': { he: 'הקופונים שלי', en: 'My coupons', ar: 'قسائمي' },
  'MyActiveCoupons:emptyState.description': {
    he: 'עוד אין כאן קופונים. ההטבות מחכות לך בחנות!',
    en: 'No coupons here yet. The offers are waiting in the store!',
    ar: 'لا توجد قسائم بعد. العروض بانتظارك!',
  },
  'MyActiveCoupons:card.daysLeft': {
    he: 'עוד {{daysLeft:days}} למימוש',
    en: '{{daysLeft:days}} left',
    ar: '{{daysLeft:days}} حتى انتهاء الصلاحية',
  },
  'corvenaOrg:myCoupons.noLongerAvailable': {
    he: 'יום אחרון למימוש',
    en: 'Last day to use it',
    ar: 'آخر يوم للاستخدام',
  },
  'MyActiveCoupons:card.code': { he: 'קוד: {{code}}', en: 'Code: {{code}}', ar: 'الرمز: {{code}}' },
  'MyActiveCoupons:card.order': {
    he: 'מספר הזמנה: {{orderId}}',
    en: 'Order number: {{orderId}}',
    ar: 'رقم الطلب: {{orderId}}',
  },
  'MyActiveCoupons:card:amazonCode:message': {
    he: 'לחיצה תציג את הקוד',
    en: 'Tap to see your code',
    ar: 'عرض الرمز',
  },
  'MyActiveCoupons:card:amazonCode:failed': {
    he: 'לא הצלחנו להביא את הקוד. כדאי לפתוח את הקופון שוב.',
    en: 'We couldn’t get your code. Please open the coupon again.',
    ar: 'تعذّر جلب الرمز. يُرجى فتح القسيمة مرة أخرى.',
  },
  'MyActiveCoupons:card.remove': {
    he: 'הסרת ״{{couponTitle}}״ מהרשימה',
    en: 'Take “{{couponTitle}}” off the list',
    ar: 'إزالة «{{couponTitle}}» من القائمة',
  },
  'home:activeCouponsList:modalDeleteActiveCoupon.title': {
    he: 'להסיר את הקופון?',
    en: 'Remove this coupon?',
    ar: 'إزالة هذه القسيمة؟',
  },
  'home:activeCouponsList:modalDeleteActiveCoupon.text3': {
    he: 'שתי התשובות מסירות אותו, ואי אפשר יהיה לפתוח אותו שוב. כדי להשאיר אותו, פשוט סוגרים.',
    en: 'Both answers remove it, and you can’t open it again. To keep it, just close this.',
    ar: 'كلا الجوابين يزيلها، ولن يمكن فتحها مجددًا. للاحتفاظ بها، يكفي إغلاق هذه النافذة.',
  },
  'home:activeCouponsList:modalDeleteActiveCoupon.useButton': { he: 'מימשתי', en: 'I used it', ar: 'استخدمتها' },
  'home:activeCouponsList:modalDeleteActiveCoupon.notRelevantButton': {
    he: 'לא רלוונטי',
    en: 'Not for me',
    ar: 'لا تناسبني',
  },
  'MyCoupons:topBar.title': {
    he: 'הקופונים שלי',
    en: 'My coupons',
    ar: 'قسائمي',
  },
  'MyCoupons:old': {
    he: 'לא הצלחנו לעדכן את הרשימה. ייתכן שחסרים בה קופונים חדשים.',
    en: 'We couldn’t update this list. New coupons may be missing.',
    ar: 'تعذّر تحديث القائمة. قد لا تظهر فيها القسائم الجديدة.',
  },
  'MyCoupons:tabs.purchased': { he: 'רכשתי', en: 'Purchased', ar: 'مشترياتي' },
  'MyCoupons:tabs.liked': { he: 'מועדפים', en: 'Favourites', ar: 'المفضلة' },
  'MyCoupons:card.expired': { he: 'פג תוקף', en: 'Expired', ar: 'منتهية' },
  'MyCoupons:card.days': { he: 'ימים נותרו', en: 'days left', ar: '{{days by count}} حتى النهاية' },
  'MyCoupons:card.oneDay': { he: 'יום נותר', en: 'day left', ar: 'يوم متبقٍ' },
  'MyCoupons:card.lastDay': { he: 'יום אחרון', en: 'Last day', ar: 'آخر يوم' },
  'MyCouponsMerova:purchaseAt': { he: 'נרכש ב־{{date}}', en: 'Bought on {{date}}', ar: 'تاريخ الشراء {{date}}' },
  'MyCoupons:emptyState.Button': { he: 'לחנות ההטבות', en: 'Go to the store', ar: 'إلى العروض' },
  'MyCoupons:emptyState.Liked': {
    he: 'לחיצה על הלב בהטבה תשמור אותה כאן',
    en: 'Tap the heart on an offer to keep it here',
    ar: 'الضغط على القلب في أي عرض يحفظه هنا',
  },
  'MyCoupons:emptyState.Purchased': {
    he: 'הקופונים שלך יחכו לך כאן',
    en: 'The coupons you buy will wait for you here',
    ar: 'هنا ستنتظرك قسائمك بعد الشراء',
  },
  'MyCoupons:emptyState.Purchased.Merova.text1': {
    he: 'עוד אין כאן קופונים,',
    en: 'No coupons here yet,',
    ar: 'لا توجد قسائم بعد،',
  },
  'MyCoupons:emptyState.Purchased.Merova.text2': {
    he: 'אבל כל צעד מקרב אותך אליהם.',
    en: 'but every step counts.',
    ar: 'لكن كل خطوة تقرّبك منها.',
  },
  'MyCoupons:emptyState.Purchased.Merova.text3': {
    he: 'משיגים יעדים, צוברים מטבעות',
    en: 'Reach your goals, collect coins',
    ar: 'نحقّق الأهداف ونجمع العملات',
  },
  'MyCoupons:emptyState.Purchased.Merova.text4': {
    he: 'ובוחרים משהו שאוהבים.',
    en: 'and pick something you love.',
    ar: 'ونختار شيئًا نحبه.',
  },
} satisfies TextTable;

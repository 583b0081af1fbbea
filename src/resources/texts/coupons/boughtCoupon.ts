/*
 * Words what a user sees after getting a coupon: the purchase pop-up with its code, link or phone
 * call, the donation and fit credit versions, and the summary of a delivery order. Wording varies
 * by app in two ways. Some entries hold an object per language, with `default` beside names such
 * as `merova` or `tuslanApp`; others have a separate key with a prefix such as `CorvenaOrg:` in
 * front of the base key. Before rewording a text, look for both kinds, since a change to the base
 * entry leaves the prefixed one as it was.
 */
import type { TextTable } from '../types';

/**
 * The two code buttons promise to copy the code first, so they fit only an action that does so;
 * `redirect` merely names the site. The `merova` order title omits `{{couponName}}`, which appears
 * in `title.merova.pt2` instead, so showing the title alone would lose the name. Phone-coupon
 * titles say that arranging is still to be done, not that something is on its way. For
 * `daysToDelivery`, 3 reads "within 3 working days"; the Arabic form for two, يومَي عمل, already
 * has the ending needed after خلال. `\n` puts the coupon name on its own line.
 */
export const boughtCouponTexts = {
  'CouponInfo:ModalAfterPurchase.title1': {
    he: 'איזה כיף, הקופון שלך!',
    en: 'Hooray, it’s yours!',
    ar: 'رائع، القسيمة لك!',
  },
  'CouponInfo:ModalAfterPurchase.title2': { he: 'הרווחת את זה!', en: 'You’ve earned it!', ar: 'لقد استحققته!' },
  'CouponInfo:ModalAfterPurchase.okButton': { he: 'מעולה, תודה', en: 'Great, thanks', ar: 'رائع، شكرًا' },
  'CouponInfo:ModalAfterPurchase.redirect': { he: 'לאתר העסק', en: 'Go to the site', ar: 'إلى موقع المتجر' },
  'CouponInfo:ModalAfterPurchase.redirectNew': { he: 'לפתיחת הקופון', en: 'Open the coupon', ar: 'فتح القسيمة' },
  'CouponInfo:ModalAfterPurchase.redirectWithCode': {
    he: 'העתקת הקוד ומעבר לאתר',
    en: 'Copy code and open site',
    ar: 'نسخ الرمز وفتح الموقع',
  },
  'CouponInfo:ModalAfterPurchase.openWithCode': {
    he: 'העתקת הקוד והמשך',
    en: 'Copy code and continue',
    ar: 'نسخ الرمز والمتابعة',
  },
  'CouponInfo:ModalAfterPurchase.phoneCallCoupon.okButton': {
    he: { default: 'חיוג לבית העסק', merova: 'חיוג לתיאום' },
    en: { default: 'Call the business', merova: 'Call to book' },
    ar: { default: 'اتصال بالمتجر', merova: 'اتصال للحجز' },
  },
  'CorvenaOrg:CouponInfo:ModalAfterPurchase.phoneCallCoupon.okButton': {
    he: 'חיוג למימוש',
    en: 'Call to redeem',
    ar: 'اتصال للاستخدام',
  },
  'CouponInfo:ModalAfterPurchase.phoneCallCoupon.bottomText': {
    he: 'למימוש הקופון יש לתאם בטלפון',
    en: 'Book by phone to use this coupon',
    ar: 'لاستخدام القسيمة يجب الحجز هاتفيًا',
  },
  'CouponInfo:ModalAfterPurchase.bodyCode': {
    he: 'את הקוד הזה מוסרים בבית העסק',
    en: 'Give this code to the business',
    ar: 'يُعرض هذا الرمز في المتجر',
  },
  'CouponInfo:ModalAfterPurchase.bodyLink': {
    he: 'הקופון מחכה לך באתר העסק',
    en: 'Your coupon is waiting on the site',
    ar: 'القسيمة بانتظارك في موقع المتجر',
  },
  'CouponInfo:ModalAfterPurchase.activationCode': {
    he: 'קוד הקופון',
    en: 'Coupon code',
    ar: 'رمز القسيمة',
  },
  'CorvenaOrg:CouponInfo:ModalAfterPurchase.activationCode': {
    he: 'קוד הקופון שלך',
    en: 'Your coupon code',
    ar: 'رمز القسيمة',
  },
  'CouponInfo:ModalAfterPurchase.validity': {
    he: { default: 'בתוקף עד', merova: 'אפשר לממש עד' },
    en: { default: 'Valid until', merova: 'Use it by' },
    ar: { default: 'صالحة حتى', merova: 'يمكن الاستخدام حتى' },
  },
  'CouponInfo:ModalAfterPurchase.ended': { he: 'התוקף פג', en: 'Expired on', ar: 'انتهت الصلاحية' },
  'CouponInfo:ModalAfterPurchase.expiry': {
    he: '{{date}} בשעה {{time}}',
    en: '{{date}} at {{time}}',
    ar: '{{date}} الساعة {{time}}',
  },
  'CouponInfo:ModalAfterPurchase.link.text': { he: 'הקישור שלך:', en: 'Your link:', ar: 'رابطك:' },
  'CouponInfo:ModalAfterPurchase.link.bottomText': {
    he: 'הוא שמור גם עם הקופונים שלך',
    en: 'It is also kept with your coupons',
    ar: 'محفوظ أيضًا مع قسائمك',
  },
  'CouponInfo:ModalAfterPurchaseDonationMerova.title': {
    he: 'תודה על התרומה!',
    en: 'Thank you for giving!',
    ar: 'شكرًا على تبرعك!',
  },
  'CouponInfo:ModalAfterPurchaseDonationMerova.description': {
    he: 'הצעדים שלך הפכו את העולם לטוב יותר.',
    en: 'Your steps just made the world a little better.',
    ar: 'خطواتك جعلت العالم أفضل قليلًا.',
  },
  'CouponInfo:ModalAfterPurchaseDonationMerova.okButton': { he: 'בשמחה', en: 'My pleasure', ar: 'بكل سرور' },
  'CouponInfo:ModalAfterPurchaseFitCredit.title': {
    he: 'הקרדיט נטען!',
    en: 'Your credit is topped up!',
    ar: 'تم شحن الرصيد!',
  },
  'CouponInfo:ModalAfterPurchaseFitCredit.description': {
    he: 'המטבעות שלך הפכו לקרדיט כושר.',
    en: 'Your coins are now fit credit.',
    ar: 'تحوّلت عملاتك إلى رصيد لياقة.',
  },
  'CouponInfo:ModalAfterPurchaseFitCredit.before': { he: 'יתרה קודמת', en: 'Previous balance', ar: 'الرصيد السابق' },
  'CouponInfo:ModalAfterPurchaseFitCredit.loaded': { he: 'נטען עכשיו', en: 'Top-up', ar: 'شُحن الآن' },
  'CouponInfo:ModalAfterPurchaseFitCredit.total': { he: 'היתרה שלך', en: 'Your balance', ar: 'رصيدك' },

  'DeliveryForm:ModalCouponPurchaseSuccessful.title': {
    he: { default: 'ההזמנה התקבלה:\n{{couponName}}', merova: 'ההזמנה התקבלה!', tuslanApp: '{{couponName}} בדרך אליך' },
    en: { default: 'Order placed:\n{{couponName}}', merova: 'Order placed!', tuslanApp: 'On its way: {{couponName}}' },
    ar: {
      default: 'تم استلام الطلب:\n{{couponName}}',
      merova: 'تم استلام الطلب!',
      tuslanApp: '{{couponName}} في الطريق إليك',
    },
  },
  'DeliveryForm:ModalCouponPurchaseSuccessful.daysToDelivery': {
    he: 'המשלוח יגיע תוך {{daysToDelivery:workingDays}}',
    en: 'It will arrive within {{daysToDelivery:workingDays}}',
    ar: 'يصل الطلب خلال {{daysToDelivery:workingDays}}',
  },
  'DeliveryForm:ModalCouponPurchaseSuccessful.title.merova.pt2': {
    he: '{{couponName}} בדרך אליך',
    en: 'On its way: {{couponName}}',
    ar: '{{couponName}} في الطريق إليك',
  },
  'DeliveryForm:ModalCouponPurchaseSuccessful.title.merova.pt2.pickup': {
    he: 'האיסוף מהנקודה שבחרת',
    en: 'Collect it at the point you chose',
    ar: 'الاستلام من النقطة التي اخترتها',
  },
  'DeliveryForm:ModalCouponPurchaseSuccessful.tuslanApp.title': {
    he: 'איזה כיף, ההזמנה התקבלה!',
    en: 'Great, your order is in!',
    ar: 'رائع، تم استلام الطلب!',
  },
  /** @provisional Service */
  'TuslanApp:DeliveryForm:ModalCouponPurchaseSuccessful.title': {
    he: 'נשאר לתאם בטלפון: {{couponName}}',
    en: 'To be arranged by phone: {{couponName}}',
    ar: 'التنسيق هاتفيًا: {{couponName}}',
  },
  /** @provisional Service */
  'DeliveryForm:ModalCouponPurchaseSuccessful.isPhoneCallCoupon.title': {
    he: 'תודה! נשאר לתאם בטלפון: {{couponName}}',
    en: 'Thank you! To be arranged by phone: {{couponName}}',
    ar: 'شكرًا! التنسيق هاتفيًا: {{couponName}}',
  },
  'CorvenaOrg:DeliveryForm:ModalCouponPurchaseSuccessful.title': {
    he: 'ההזמנה שלך בדרך:\n{{couponName}}',
    en: 'Your order is on its way:\n{{couponName}}',
    ar: 'طلبك في الطريق:\n{{couponName}}',
  },
  'DeliveryForm:ModalCouponPurchaseSuccessful.orderId': { he: 'מספר הזמנה', en: 'Order number', ar: 'رقم الطلب' },
  'DeliveryForm:ModalCouponPurchaseSuccessful.userName': { he: 'עבור', en: 'For', ar: 'باسم' },
  'DeliveryForm:ModalCouponPurchaseSuccessful.pickupPoint': {
    he: 'נקודת איסוף',
    en: 'Pick-up point',
    ar: 'نقطة الاستلام',
  },
  'DeliveryForm:ModalCouponPurchaseSuccessful.shippingPoint': {
    he: 'נקודת מסירה',
    en: 'Delivery point',
    ar: 'نقطة التسليم',
  },
  'DeliveryForm:ModalCouponPurchaseSuccessful.address': { he: 'כתובת', en: 'Address', ar: 'العنوان' },
  'DeliveryForm:ModalCouponPurchaseSuccessful.apartment': {
    he: 'דירה {{apartment}}',
    en: 'Apt. {{apartment}}',
    ar: 'شقة {{apartment}}',
  },
  'DeliveryForm:ModalCouponPurchaseSuccessful.phone': { he: 'טלפון', en: 'Phone', ar: 'الهاتف' },
  'DeliveryForm:ModalCouponPurchaseSuccessful.email': { he: 'מייל', en: 'Email', ar: 'البريد الإلكتروني' },
  'DeliveryForm:ModalCouponPurchaseSuccessful.okButton': { he: 'סיום', en: 'Done', ar: 'تم' },
  'couponInfo:partnerPopup.label': { he: 'הודעה מהשותפים שלנו', en: 'A word from our partner', ar: 'رسالة من شركائنا' },
} satisfies TextTable;

/*
 * Holds the wording a buyer meets from an offer's details through delivery, colour and size
 * choices and confirmation to the basket and its result. The entries are separate strings that fit
 * together: a short duration phrase goes into the confirmation sentence, and a delivery choice has
 * a matching line in the confirmation dialog. Choosing the right key is left to the caller, since
 * the table has no logic of its own. Placeholder names have to match across the three languages,
 * because the same values serve whichever one is shown. Key prefixes are case-sensitive, so
 * couponInfo and CouponInfo are different groups.
 */
import type { TextTable } from '../types';

/**
 * Delivery labels already contain the shekel sign, so extraCost must be a bare amount: 15 gives
 * "Pick-up point (+₪15)", while zero calls for the ".free" key to avoid "+₪0". Durations have
 * their own entries for one and two hours or days because Hebrew and Arabic use a dual form; "two
 * days" yields "valid for two days from purchase". Arabic uses the "of" forms, such as "time:of
 * days", where the counted phrase follows another word, so placeholders can't be copied blindly
 * between languages. The failed-basket text says nothing was charged, so it suits only failures
 * where that holds.
 */
export const couponPageTexts = {
  'couponInfo:topBar.title': { he: 'פרטי ההטבה', en: 'Offer details', ar: 'تفاصيل العرض' },
  'couponInfo:notFound': {
    he: 'לא מצאנו את ההטבה הזו',
    en: 'We couldn’t find this offer',
    ar: 'لم نعثر على هذا العرض',
  },
  'couponInfo:openPicture': { he: 'הגדלת התמונה', en: 'Enlarge the picture', ar: 'تكبير الصورة' },
  'couponInfo:description.title': { he: 'על ההטבה', en: 'About this offer', ar: 'عن العرض' },
  'couponInfo:contact.title': { he: 'יצירת קשר', en: 'Get in touch', ar: 'للتواصل' },
  'couponInfo:contact.phone': { he: 'טלפון', en: 'Call', ar: 'اتصال' },
  'couponInfo:contact.website': { he: 'אתר', en: 'Website', ar: 'الموقع' },
  'couponInfo:contact.facebook': { he: 'פייסבוק', en: 'Facebook', ar: 'فيسبوك' },
  'couponInfo:contact.instagram': { he: 'אינסטגרם', en: 'Instagram', ar: 'إنستغرام' },
  'couponInfo:carousel.sameBusiness': {
    he: 'עוד מאותו עסק',
    en: 'More from this business',
    ar: 'المزيد من هذا المتجر',
  },
  'couponInfo:carousel.similar': { he: 'אולי יעניין אותך גם', en: 'You may also like', ar: 'قد يعجبك أيضًا' },
  'couponInfo:warnings.tuslanConsent': {
    he: 'ברכישת הטבה זו הנני מאשר/ת למסור פרטים מזהים לTuslan ולחברה המנהלת לטובת ביקורת, ניהול מלאי ושירות לקוחות.',
    en: 'By buying this offer I agree to give identifying details to Tuslan and its managing company, for audit, stock management and customer service.',
    ar: 'بشراء هذا العرض أوافق على تقديم بيانات تعريفية إلى توسلان والشركة المديرة لأغراض التدقيق وإدارة المخزون وخدمة الزبائن.',
  },
  'couponInfo:safePurchase': { he: 'רכישה מאובטחת', en: 'Secure purchase', ar: 'شراء آمن' },
  /** @provisional Money */
  'couponInfo:safePurchase.saveCard': {
    he: 'פרטי הכרטיס נשמרים באופן מאובטח',
    en: 'Your card details are kept securely',
    ar: 'تُحفظ بيانات البطاقة بشكل آمن',
  },
  'privacy:privacy.returnsAndCancellationsPolicy': {
    he: 'מדיניות החזרות וביטולים',
    en: 'Returns and cancellations policy',
    ar: 'سياسة الإرجاع والإلغاء',
  },
  'CouponInfo:purchaseRow.buy': { he: 'לרכישה', en: 'Get it', ar: 'شراء' },
  'CouponInfo:purchaseRow.order': { he: 'להזמנה', en: 'Order', ar: 'طلب' },
  'CouponInfo:purchaseRow.donate': { he: 'לתרומה', en: 'Donate', ar: 'تبرّع' },
  'CouponInfo:purchaseRow.load': { he: 'לטעינה', en: 'Top up', ar: 'شحن' },
  'CouponInfoScreen.deliveryTypes:containerTitle': {
    he: 'איך נוח לך לקבל את המוצר?',
    en: 'How would you like to get it?',
    ar: 'كيف يصلك المنتج؟',
  },
  'CouponInfoScreen.deliveryTypes:checkBoxLabel:isPickUpTypeOptIn': {
    he: 'איסוף עצמי מבית העסק',
    en: 'Collect it from the business',
    ar: 'استلام ذاتي من المتجر',
  },
  'CouponInfoScreen.deliveryTypes:checkBoxLabel:isCollectingTypeOptIn': {
    he: 'נקודת איסוף (בתוספת ₪{{extraCost}})',
    en: 'Pick-up point (+₪{{extraCost}})',
    ar: 'نقطة استلام (بإضافة ₪{{extraCost}})',
  },
  'CouponInfoScreen.deliveryTypes:checkBoxLabel:isCollectingTypeOptIn.free': {
    he: 'נקודת איסוף (חינם)',
    en: 'Pick-up point (free)',
    ar: 'نقطة استلام (مجانًا)',
  },
  'CouponInfoScreen.deliveryTypes:checkBoxLabel:isDoorstepTypeOptIn': {
    he: 'משלוח עד הבית (בתוספת ₪{{extraCost}})',
    en: 'To your door (+₪{{extraCost}})',
    ar: 'توصيل إلى البيت (بإضافة ₪{{extraCost}})',
  },
  'CouponInfoScreen.deliveryTypes:checkBoxLabel:isDoorstepTypeOptIn.free': {
    he: 'משלוח עד הבית (חינם)',
    en: 'To your door (free)',
    ar: 'توصيل إلى البيت (مجانًا)',
  },
  'couponInfoScreen:SelfService.colorAndSize.titleColorAndSize': {
    he: 'בחירת צבע ומידה',
    en: 'Choose a colour and size',
    ar: 'اختيار اللون والمقاس',
  },
  'couponInfoScreen:SelfService.colorAndSize.titleColor': {
    he: 'בחירת צבע',
    en: 'Choose a colour',
    ar: 'اختيار اللون',
  },
  'couponInfoScreen:SelfService.colorAndSize.titleSize': { he: 'בחירת מידה', en: 'Choose a size', ar: 'اختيار المقاس' },
  'couponInfoScreen:SelfService.colorAndSize.colorLabel': { he: 'צבע', en: 'Colour', ar: 'اللون' },
  'couponInfoScreen:SelfService.colorAndSize.sizeLabel': { he: 'מידה', en: 'Size', ar: 'المقاس' },
  'couponInfoScreen:SelfService.colorAndSize.missingColorAndSize': {
    he: 'יש לבחור צבע ומידה',
    en: 'Please choose a colour and a size',
    ar: 'يُرجى اختيار اللون والمقاس',
  },
  'couponInfoScreen:SelfService.colorAndSize.missingColor': {
    he: 'יש לבחור צבע',
    en: 'Please choose a colour',
    ar: 'يُرجى اختيار اللون',
  },
  'couponInfoScreen:SelfService.colorAndSize.missingSize': {
    he: 'יש לבחור מידה',
    en: 'Please choose a size',
    ar: 'يُرجى اختيار المقاس',
  },
  'DeliveryForm:ModalSelectItem.button.ok': { he: 'אישור', en: 'OK', ar: 'موافق' },
  'DeliveryForm:ModalSelectItem.button.cancel': { he: 'ביטול', en: 'Cancel', ar: 'إلغاء' },

  'CouponInfo:ModalConfirmPurchase.title': { he: 'לאשר את הרכישה?', en: 'Confirm your purchase', ar: 'تأكيد الشراء؟' },
  'CouponInfo:ModalConfirmPurchase.title.donation': {
    he: 'לאשר את התרומה?',
    en: 'Confirm your donation',
    ar: 'تأكيد التبرع؟',
  },
  'CouponInfo:ModalConfirmPurchase.okButton': { he: 'אישור', en: 'Confirm', ar: 'تأكيد' },
  'CouponInfo:ModalConfirmPurchase.cancelButton': { he: 'ביטול', en: 'Cancel', ar: 'إلغاء' },
  'CouponInfo:ModalConfirmPurchase.textAlert': {
    he: 'הקופון תקף למשך {{duration}} מרגע הרכישה',
    en: 'The coupon is valid for {{duration}} from purchase',
    ar: 'القسيمة صالحة لمدة {{duration}} من لحظة الشراء',
  },
  'CorvenaOrg:CouponInfo:ModalConfirmPurchase.textAlert': {
    he: 'ניתן לממש את הקופון במשך {{duration}}',
    en: 'You will have {{duration}} to use this coupon',
    ar: 'يمكن استخدام القسيمة خلال {{duration}}',
  },
  'CorvenaOrg:CouponInfo:ModalConfirmPurchase.price': {
    he: 'מחיר:',
    en: 'Price:',
    ar: 'السعر:',
  },
  'CouponInfo:ModalConfirmPurchase.deliveryTypeText:doorstepDelivery': {
    he: 'כולל משלוח עד הבית',
    en: 'Delivered to your door',
    ar: 'يشمل التوصيل إلى البيت',
  },
  'CouponInfo:ModalConfirmPurchase.deliveryTypeText:collectingPointDelivery': {
    he: 'כולל משלוח לנקודת איסוף',
    en: 'Delivered to a pick-up point',
    ar: 'يشمل التوصيل إلى نقطة استلام',
  },
  'CouponInfo:ModalConfirmPurchase.deliveryTypeText:pickUp': {
    he: 'באיסוף עצמי מבית העסק',
    en: 'You collect it from the business',
    ar: 'استلام ذاتي من المتجر',
  },
  'CouponInfo:ModalConfirmPurchase.Merova.title': {
    he: 'לאשר את הרכישה?',
    en: 'Confirm your purchase?',
    ar: 'هل نؤكّد الشراء؟',
  },
  'CouponInfo:ModalConfirmPurchase.Merova.description': {
    he: '{{couponTitle}}\nהקופון תקף למשך {{duration}}',
    en: '{{couponTitle}}\nValid for {{duration}}',
    ar: '{{couponTitle}}\nالقسيمة صالحة لمدة {{duration}}',
  },
  'CouponInfo:ModalConfirmPurchase.Merova.okButton': { he: 'לרכישה', en: 'Get it', ar: 'شراء' },
  'CouponInfo:ModalConfirmPurchase.Merova.donation.title': {
    he: 'צעדים שעושים טוב',
    en: 'Steps that do good',
    ar: 'خطوات تصنع الخير',
  },
  'CouponInfo:ModalConfirmPurchase.Merova.donation.description': {
    he: 'לתרום {{coins:coins}} למטרה הזו?',
    en: 'Give {{coins:coins}} to this cause?',
    ar: 'التبرع بـ{{coins:of coins}} لهذا الهدف؟',
  },
  'CouponInfo:ModalConfirmPurchase.Merova.donation.okButton': { he: 'לתרומה', en: 'Donate', ar: 'تبرّع' },
  'couponInfo:ModalConfirmPurchase.minutes': {
    he: '{{time:minutes}}',
    en: '{{time:minutes}}',
    ar: '{{time:of minutes}}',
  },
  'couponInfo:ModalConfirmPurchase.oneHour': { he: 'שעה', en: 'one hour', ar: 'ساعة واحدة' },
  'couponInfo:ModalConfirmPurchase.twoHours': { he: 'שעתיים', en: 'two hours', ar: 'ساعتين' },
  'couponInfo:ModalConfirmPurchase.hours': { he: '{{time:hours}}', en: '{{time:hours}}', ar: '{{time:of hours}}' },
  'couponInfo:ModalConfirmPurchase.oneDay': { he: 'יום אחד', en: 'one day', ar: 'يوم واحد' },
  'couponInfo:ModalConfirmPurchase.twoDays': { he: 'יומיים', en: 'two days', ar: 'يومين' },
  'couponInfo:ModalConfirmPurchase.days': { he: '{{time:days}}', en: '{{time:days}}', ar: '{{time:of days}}' },

  'multiCouponPurchase:TopBar.title': { he: 'הסל שלי', en: 'My basket', ar: 'سلّتي' },
  'multiCouponPurchase:CouponSuggestion.title': {
    he: 'להוסיף עוד משהו?',
    en: 'Add something to your order?',
    ar: 'ما رأيك بإضافة شيء آخر؟',
  },
  'multiCouponPurchase:CouponSuggestion.empty': {
    he: 'אין כרגע הצעות נוספות. אפשר להמשיך לתשלום.',
    en: 'Nothing more to suggest just now. You can go on to checkout.',
    ar: 'لا توجد اقتراحات أخرى حاليًا. يمكن المتابعة إلى الدفع.',
  },
  'multiCouponPurchase:CouponSuggestion.add': { he: 'הוספה לסל', en: 'Add', ar: 'إضافة للسلة' },
  'multiCouponPurchase:CouponSuggestion.added': { he: 'בסל', en: 'In basket', ar: 'في السلة' },
  'multiCouponPurchase:CouponSuggestion.outOfCoins': {
    he: 'אין מספיק מטבעות',
    en: 'Not enough coins',
    ar: 'العملات لا تكفي',
  },
  'multiCouponPurchase:CouponSuggestion.checkoutText': { he: 'לתשלום', en: 'Checkout', ar: 'للدفع' },
  'multiCouponPurchase:SuccessPopUp.successText': {
    he: 'הרכישה הושלמה!\nהקופונים כבר מחכים לך',
    en: 'All paid!\nYour coupons are waiting for you',
    ar: 'تم الشراء!\nقسائمك بانتظارك',
  },
  'multiCouponPurchase:SuccessPopUp.buttonText': { he: 'לקופונים שלי', en: 'To my coupons', ar: 'إلى قسائمي' },
  'multiCouponPurchase:FailedPopUp.title': {
    he: 'לא הצלחנו לאשר את הסל',
    en: 'We couldn’t confirm your basket',
    ar: 'لم نتمكن من تأكيد السلة',
  },
  /** @provisional Money */
  'multiCouponPurchase:FailedPopUp.body': {
    he: 'ייתכן שאחד הפריטים אזל. לא בוצע חיוב, ואפשר לנסות שוב.',
    en: 'An item may have sold out. Nothing was charged, and you can try again.',
    ar: 'ربما نفد أحد المنتجات. لم يتم الخصم، ويمكن المحاولة مجددًا.',
  },
} satisfies TextTable;

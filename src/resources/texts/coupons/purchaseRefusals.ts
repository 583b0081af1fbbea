import type { TextTable } from '../types';

export const purchaseRefusalTexts = {
  'couponInfo:modalError.title': {
    he: 'הרכישה לא הושלמה',
    en: 'The purchase didn’t go through',
    ar: 'لم تكتمل عملية الشراء',
  },
  'couponInfo:modalError.body': {
    he: 'משהו השתבש אצלנו. המטבעות נשארו אצלך, ואפשר לנסות שוב.',
    en: 'Something went wrong on our side. Your coins are safe, so please try again.',
    ar: 'حدث خطأ لدينا. عملاتك محفوظة ويمكن المحاولة مجددًا.',
  },
  'couponInfo:noAnswer': {
    he: 'לא הגיעה תשובה, וייתכן שהרכישה כבר בוצעה. לפני שמנסים שוב, כדאי לבדוק במסך הקופונים שלך.',
    en: 'No answer came, but your purchase may have gone through. Check My coupons before you try again.',
    ar: 'لم يصل أي رد، وربما تمت عملية الشراء. قبل المحاولة من جديد، يُرجى التحقق في شاشة قسائمي.',
  },
  'couponInfo:modalError.okButton': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
  'couponInfo:modalNotEnoughCoins.title': {
    he: 'חסרים עוד כמה מטבעות',
    en: 'A few more coins to go',
    ar: 'تنقصك بعض العملات',
  },
  'couponInfo:modalNotEnoughCoins.body': {
    he: 'עוד כמה הליכות, וההטבה הזו שלך.',
    en: 'A few more walks and this offer is yours.',
    ar: 'بضع مشيات أخرى ويصبح العرض لك.',
  },
  'couponInfo:modalNotEnoughCoins.donation': {
    he: 'עוד כמה הליכות, ואפשר לתרום.',
    en: 'A few more walks and you can donate.',
    ar: 'بضع مشيات أخرى ويصبح التبرع ممكنًا.',
  },
  'couponInfo:modalNotEnoughCoins.Btn': {
    he: { default: 'ממשיכים לצעוד', halvren: 'הבנתי, תודה' },
    en: { default: 'Keep walking', halvren: 'Got it, thanks' },
    ar: { default: 'نواصل المشي', halvren: 'فهمت، شكرًا' },
  },
  'CorvenaOrg:couponInfo:modalNotEnoughCoins.body': {
    he: 'ממשיכים לצעוד ולהמיר צעדים, וההטבה שלך.',
    en: 'Keep walking and converting your steps to reach this offer.',
    ar: 'كل خطوة وكل تحويل يقرّبك من هذا العرض.',
  },
  'Halvren:Race:modalNotEnoughCoins.body': {
    he: 'אין לך מספיק מטבעות כרגע. אפשר להמיר צעדים ולנסות שוב.',
    en: 'You don’t have enough coins for this yet. Convert your steps and try again.',
    ar: 'عملاتك لا تكفي بعد. يمكن تحويل الخطوات والمحاولة مجددًا.',
  },
  'couponInfo:modalOutOfStock.title': {
    he: { default: 'אוי, המלאי אזל', merova: 'ההטבה הזו נגמרה מהר' },
    en: { default: 'Oh no, it’s sold out', merova: 'This one went fast' },
    ar: { default: 'للأسف، نفدت الكمية', merova: 'نفد هذا العرض بسرعة' },
  },
  'couponInfo:modalOutOfStock.body': {
    he: 'המטבעות נשארו אצלך, ויש עוד הרבה הטבות לבחור מהן.',
    en: 'You keep your coins, and there is plenty more to choose from.',
    ar: 'عملاتك محفوظة، وهناك عروض أخرى كثيرة.',
  },
  'couponInfo:modalOutOfStock.okButton': {
    he: { default: 'לחנות', merova: 'עוד הטבות' },
    en: { default: 'To the store', merova: 'More offers' },
    ar: { default: 'إلى العروض', merova: 'عروض أخرى' },
  },
  'couponInfo:modalOutOfStock.cancelButton': { he: 'סגירה', en: 'Close', ar: 'إغلاق' },
  'CorvenaOrg:couponInfo:modalOutOfStock.title': {
    he: 'ההטבה אזלה מהמלאי',
    en: 'This offer is out of stock',
    ar: 'نفد هذا العرض',
  },
  'CorvenaOrg:couponInfo:modalOutOfStock.body': {
    he: 'כדאי לבדוק שוב בקרוב, או לבחור הטבה אחרת.',
    en: 'Check back soon, or pick another offer.',
    ar: 'قد يعود قريبًا، وهناك عروض أخرى بانتظارك.',
  },
  'couponInfo:modalPurchaseError.title': {
    he: 'הגעת למכסת הרכישות',
    en: 'You’ve reached the limit',
    ar: 'وصلت إلى حد الشراء',
  },
  'couponInfo:modalPurchaseError.body': {
    he: 'ההטבה מוגבלת בכמות, כדי שתספיק לכולם.',
    en: 'This offer is limited, so that there is enough for everyone.',
    ar: 'العرض محدود الكمية ليكفي الجميع.',
  },
  'couponInfo:modalFarFromStore.farAway.title': {
    he: 'עוד לא הגעת לבית העסק',
    en: 'You’re not at the business yet',
    ar: 'المتجر ما زال بعيدًا',
  },
  'couponInfo:modalFarFromStore.farAway.body': {
    he: 'את ההטבה הזו רוכשים במקום. כדאי לנסות שוב משם.',
    en: 'This offer is bought on the spot. Try again when you get there.',
    ar: 'يُشترى هذا العرض في المكان، ويمكن المحاولة من هناك.',
  },
  'couponInfo:modalFarFromStore.noPermission.title': {
    he: 'נדרשת גישה למיקום',
    en: 'We need your location',
    ar: 'نحتاج إلى إذن الموقع',
  },
  'couponInfo:modalFarFromStore.noPermission.body': {
    he: 'כדי שנדע שהגעת לבית העסק, יש לאשר גישה למיקום בהגדרות הטלפון.',
    en: 'Allow location in your phone’s settings, so we can tell you’re there.',
    ar: 'يُرجى السماح بالوصول إلى الموقع من إعدادات الهاتف لنعرف أنك في المتجر.',
  },
  'couponInfo:modalFarFromStore.noLocation.title': {
    he: 'לא מצאנו את המיקום שלך',
    en: 'We can’t find your location',
    ar: 'لم نعثر على موقعك',
  },
  'couponInfo:modalFarFromStore.noLocation.body': {
    he: 'כדאי לוודא ששירותי המיקום פועלים ושהאפליקציה מורשית להשתמש בהם, ולנסות שוב.',
    en: 'Check that location is switched on and allowed for this app, then try again.',
    ar: 'يُرجى التأكد من تشغيل خدمة الموقع والسماح بها للتطبيق، ثم المحاولة مجددًا.',
  },
  'couponInfo:modalFarFromStore.BtnGoToSettings': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
  'couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.title': {
    he: 'עוד פרט קטן',
    en: 'One more thing',
    ar: 'تفصيل أخير',
  },
  'couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.body': {
    he: 'בית העסק צריך שם וטלפון לתיאום.',
    en: 'The business needs your name and phone.',
    ar: 'يحتاج المتجر إلى الاسم ورقم الهاتف.',
  },
  'couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.fullNameInput.label': {
    he: 'שם מלא',
    en: 'Full name',
    ar: 'الاسم الكامل',
  },
  'couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.fullNameInput.error': {
    he: 'יש להזין שם פרטי ושם משפחה',
    en: 'Enter your first and last name',
    ar: 'يُرجى إدخال الاسم الشخصي واسم العائلة',
  },
  'couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.phoneNumberInput.label': {
    he: 'טלפון נייד',
    en: 'Mobile number',
    ar: 'الهاتف المحمول',
  },
  'couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.phoneNumberInput.error': {
    he: 'יש להזין מספר נייד תקין',
    en: 'Enter a valid mobile number',
    ar: 'يُرجى إدخال رقم هاتف محمول صحيح',
  },
  /** @provisional Consent and privacy */
  'couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.mailing': {
    he: 'אשמח לקבל עדכונים מבית העסק',
    en: 'Send me news from this business',
    ar: 'أودّ تلقي أخبار من المتجر',
  },
  'couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.okButton': { he: 'לרכישה', en: 'Get it', ar: 'شراء' },
  'home:modalUserIsBlockForPurchaseSegmentBusiness.title': {
    he: 'ההטבה הזו לא זמינה עבורך',
    en: 'This offer isn’t open to you',
    ar: 'هذا العرض غير متاح لك',
  },
  'home:modalUserIsBlockForPurchaseSegmentBusiness.description': {
    he: 'ההטבות של {{segmentName}} סגורות כרגע בחשבון שלך. לפרטים אפשר לפנות לארגון.',
    en: 'Offers from {{segmentName}} are closed to your account for now. Your organisation can tell you more.',
    ar: 'عروض {{segmentName}} مغلقة لحسابك حاليًا. التفاصيل لدى المؤسسة.',
  },
  'home:modalUserIsBlockForPurchaseSegmentBusiness.button': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
  'CouponInfo:error.SelfService.noBudget.title': {
    he: 'תקציב ההטבות נוצל',
    en: 'The offers budget is used up',
    ar: 'نفدت ميزانية العروض',
  },
  'CouponInfo:error.SelfService.noBudget.text': {
    he: 'המטבעות שלך שמורים, ויחכו עד שהארגון יחדש את התקציב.',
    en: 'Your coins are safe, and will wait until your organisation tops it up.',
    ar: 'عملاتك محفوظة، وستبقى بانتظارك إلى أن تجدّد المؤسسة الميزانية.',
  },
  'home:modalExplain.commonButton': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },

  'couponInfo:modalNotEligibleUser.errorPopup.tuslan.subject': {
    he: 'בירור זכאות להטבה של טוסלן',
    en: 'Eligibility for a Tuslan offer',
    ar: 'استفسار عن استحقاق عرض توسلان',
  },
  'couponInfo:modalNotEligibleUser.errorPopup.halvren.subject': {
    he: 'בירור זכאות להטבה של הלברן',
    en: 'Eligibility for a Halvren offer',
    ar: 'استفسار عن استحقاق عرض هالفرن',
  },
} satisfies TextTable;

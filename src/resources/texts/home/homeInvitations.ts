/*
 * Supplies the Hebrew, English and Arabic wording for home screen dialogs that invite people to do
 * something, such as rating the app, agreeing to emails, confirming their city, joining a campaign
 * or using a welcome discount. The object is flat and static, and the texts of one dialog mostly
 * share a key prefix, as the title, description and button of home:modalCity do. Each language
 * value is a plain string, and only the city question and the discount line carry a slot to fill.
 * Prefixes other than home: occur too, so searching by that prefix alone misses some of the
 * dialogs.
 */
import type { TextTable } from '../types';

export const homeInvitationTexts = {
  'home:modalRate.title': { he: 'האפליקציה עושה לך טוב?', en: 'Enjoying the app?', ar: 'هل يعجبك التطبيق؟' },
  'home:modalRate.description': {
    he: 'דירוג בחנות האפליקציות לוקח רגע, ועוזר לעוד אנשים להתחיל ללכת.',
    en: 'A rating in the app store takes a moment, and helps more people start walking.',
    ar: 'التقييم في متجر التطبيقات يستغرق لحظة، ويساعد آخرين على بدء المشي.',
  },
  'home:modalRate.button': { he: 'לדירוג', en: 'Rate us', ar: 'التقييم' },
  'home:modalRate.feedback': { he: 'יש לי הצעה לשיפור', en: 'I have an idea for you', ar: 'لديّ اقتراح للتحسين' },
  'home:modalLike1.textTitle': { he: 'מגיע לנו לייק?', en: 'Like what you see?', ar: 'هل نستحق إعجابك؟' },
  'home:modalLike2.textTitle': { he: 'מצטרפים לקהילה שלנו', en: 'Join our community', ar: 'مجتمعنا بانتظارك' },
  'home:modalLike.textBody': {
    he: 'הטבות חדשות, תחרויות וטיפים מגיעים קודם לעמוד הפייסבוק שלנו.',
    en: 'New offers, competitions and tips reach our Facebook page first.',
    ar: 'العروض الجديدة والمسابقات والنصائح تصل أولًا إلى صفحتنا على فيسبوك.',
  },
  'home:modalLike.button': { he: 'לייק בפייסבוק', en: 'Like us on Facebook', ar: 'إعجاب على فيسبوك' },
  /** @provisional Prizes and offers */
  'Home:modalTotalMoneySaved.coinsForLike': {
    he: 'הלייק שלך שווה מטבעות',
    en: 'Your like earns you coins',
    ar: 'إعجابك يمنحك عملات',
  },
  'Groups:modalPenpal.title': { he: 'נשמור על קשר?', en: 'Shall we keep in touch?', ar: 'هل نبقى على تواصل؟' },
  /** @provisional Consent and privacy */
  'Groups:modalPenpal.description': {
    he: 'מדי פעם נשלח לך במייל את ההטבות הכי שוות. אפשר להפסיק בכל רגע.',
    en: 'Now and then we’ll email you the best new offers. You can stop at any time.',
    ar: 'سنرسل لك أفضل العروض بالبريد من حين لآخر. يمكن التوقف في أي وقت.',
  },
  'Groups:modalPenpal.Onbtn': { he: 'כן, בשמחה', en: 'Yes, please', ar: 'نعم، بسرور' },
  'Groups:modalPenpal.Offbtn': { he: 'לא, תודה', en: 'No, thanks', ar: 'لا، شكرًا' },
  'modalNotificationPermissionReminder:title': {
    he: 'שלא יתפספס כלום',
    en: 'Don’t miss a thing',
    ar: 'كي لا يفوتك شيء',
  },
  /** @provisional Consent and privacy */
  'modalNotificationPermissionReminder:description': {
    he: 'אפשר לשלוח לך במייל עדכונים על הטבות, תחרויות וחידושים?',
    en: 'May we email you about offers, competitions and news?',
    ar: 'هل يمكننا أن نرسل إلى بريدك الإلكتروني أخبار العروض والمسابقات والمستجدات؟',
  },
  'modalNotificationPermissionReminder:button.okText': { he: 'אישור', en: 'I agree', ar: 'موافقة' },
  'modalNotificationPermissionReminder:button.cancelText': { he: 'לא, תודה', en: 'No, thanks', ar: 'لا، شكرًا' },
  'home:modalCheckGympass.title': {
    he: 'מתאמנים בהנחה',
    en: 'Train for less',
    ar: 'تمارين بسعر أقل',
  },
  /** @provisional Prizes and offers */
  'home:modalCheckGympass.description': {
    he: 'טוענים קרדיט כושר בהנחה, ומתאמנים בחדרי הכושר ובסטודיואים השותפים.',
    en: 'Top up fit credit at a discount, and train at our partner gyms and studios.',
    ar: 'رصيد لياقة بخصم، للتمرّن في النوادي والاستوديوهات الشريكة.',
  },
  'home:modalCheckGympass.okBtn': { he: 'לפרטים', en: 'Tell me more', ar: 'للتفاصيل' },
  'home:modalCheckGympass.cancelBtn': { he: 'אולי אחר כך', en: 'Maybe later', ar: 'ربما لاحقًا' },
  'home:modalCity.title': { he: 'הבית שלך ב{{city}}?', en: 'Do you live in {{city}}?', ar: 'هل {{city}} مدينتك؟' },
  /** @provisional Prizes and offers */
  'home:modalCity.description': {
    he: 'לתושבי העיר מחכות הטבות ותחרויות משלהם.',
    en: 'Residents get offers and competitions of their own.',
    ar: 'لسكان المدينة عروض ومسابقات خاصة بهم.',
  },
  'home:modalCity.button': { he: 'זו העיר שלי', en: 'That’s my city', ar: 'هذه مدينتي' },
  'home:bmiPopup.title': { he: 'מה ה־BMI שלך?', en: 'Do you know your BMI?', ar: 'ما مؤشر كتلة جسمك؟' },
  'home:bmiPopup.description': {
    he: 'גובה ומשקל, וזה כל מה שצריך כדי לקבל תמונת מצב.',
    en: 'Your height and weight are all it takes to see where you stand.',
    ar: 'الطول والوزن هما كل ما يلزم لمعرفة وضعك.',
  },
  'home:bmiPopup.button': { he: 'לבדיקה', en: 'Check it', ar: 'للفحص' },

  'home:onOpenModal.picture': { he: 'הודעה', en: 'An announcement', ar: 'إعلان' },
  'home:onOpenModal.open': { he: 'לפרטים נוספים', en: 'Find out more', ar: 'لمزيد من التفاصيل' },
  'home:modalOperationVorrick.title': { he: 'מבצע ווריק', en: 'Operation Vorrick', ar: 'حملة فوريك' },
  'home:modalOperationVorrick.description': {
    he: 'החודש כולנו יוצאים ללכת יחד, ושמרנו לך מקום!',
    en: 'This month we are all walking together. Come along!',
    ar: 'هذا الشهر نمشي جميعًا معًا، ومكانك محفوظ!',
  },
  'home:modalDunmaro.title1': { he: 'יום דונמרו הגיע!', en: 'Dunmaro Day is here!', ar: 'حلّ يوم دونمارو!' },
  'home:modalDunmaro.title2': { he: 'קונים כחול־לבן, ביחד', en: 'Shopping local, together', ar: 'نتسوّق محليًا معًا' },
  /** @provisional Prizes and offers */
  'home:modalDunmaro.description': {
    he: 'אספנו בשבילך הטבות מיוחדות של עסקים מקומיים.',
    en: 'We have gathered special offers from local businesses for you.',
    ar: 'جمعنا لك عروضًا خاصة من متاجر محلية.',
  },
  /** @provisional Prizes and offers */
  'home:modalDunmaro.descriptionSmall': { he: 'עד גמר המלאי', en: 'While stocks last', ar: 'حتى نفاد الكمية' },
  'home:modalDunmaro.bottomText': {
    he: 'והן מחכות לך בחנות.',
    en: 'They’re waiting in the store.',
    ar: 'وهي بانتظارك في التطبيق.',
  },
  'home:modalDunmaro.buttonText': { he: 'להטבות', en: 'See the offers', ar: 'إلى العروض' },
  'PurchaseWithCreditCard:discountCode.text:discountIs': {
    he: '{{discountText}} הנחה',
    en: '{{discountText}} off',
    ar: 'خصم {{discountText}}',
  },
  'home:modal.NewUserDiscountModal.discount.text': {
    he: 'על הקנייה הראשונה',
    en: 'your first purchase',
    ar: 'على أول عملية شراء',
  },
  'home:modal.NewUserDiscountModal.title': { he: 'מתנת הצטרפות', en: 'A welcome gift', ar: 'هدية ترحيب' },
  'home:modal.NewUserDiscountModal.description': {
    he: 'מזינים את הקוד בזמן התשלום:',
    en: 'Enter this code when you pay:',
    ar: 'رمز الخصم عند الدفع:',
  },
  /** @provisional Prizes and offers */
  'home:modal.NewUserDiscountModal.limitedTime': { he: 'לזמן מוגבל', en: 'For a limited time', ar: 'لفترة محدودة' },
  'home:modal.NewUserDiscountModal.button': { he: 'לחנות', en: 'To the store', ar: 'إلى العروض' },
} satisfies TextTable;

/*
 * Provides the trilingual wording for paying by card: the price, an optional discount code, the
 * choice of card, the approval of the charge, the secure payment page and the screen for the saved
 * card. The entries follow the order of a purchase. A discount code may be accepted or refused
 * with a specific reason, the user ticks a box approving the amount, and the button label depends
 * on what comes next: paying, entering card details, or continuing when nothing is due. Amounts
 * and card digits arrive through placeholders, so the table itself holds no figures.
 */
import type { TextTable } from '../types';

export const cardPaymentTexts = {
  'PurchaseWithCreditCard:TopBar.title': { he: 'תשלום בכרטיס אשראי', en: 'Pay by card', ar: 'الدفع بالبطاقة' },
  'PurchaseWithCreditCard:purchaseButton.price': { he: 'מחיר:', en: 'Price:', ar: 'السعر:' },
  'PurchaseWithCreditCard:purchaseButton.discount.priceBeforeDiscount': {
    he: '₪{{priceInCurrency}}',
    en: '₪{{priceInCurrency}}',
    ar: '₪{{priceInCurrency}}',
  },
  'PurchaseWithCreditCard:runningGroup': {
    he: 'מנוי חודשי לקבוצת ריצה',
    en: 'Monthly running group membership',
    ar: 'اشتراك شهري في مجموعة الجري',
  },
  'PurchaseWithCreditCard:discountCode.placeholder': { he: 'קוד הנחה', en: 'Discount code', ar: 'رمز الخصم' },
  'PurchaseWithCreditCard:discountCode.apply': { he: 'הפעלה', en: 'Apply', ar: 'تطبيق' },
  'PurchaseWithCreditCard:discountCode.error:wrongCode': {
    he: 'הקוד לא מוכר לנו. כדאי לבדוק ולנסות שוב.',
    en: 'We don’t know this code. Check it and try again.',
    ar: 'لا نعرف هذا الرمز. يُرجى التحقق منه والمحاولة مجددًا.',
  },
  'PurchaseWithCreditCard:discountCode.error:wasActivated': {
    he: 'הקוד הזה כבר מומש.',
    en: 'This code has already been used.',
    ar: 'استُخدم هذا الرمز من قبل.',
  },
  'PurchaseWithCreditCard:discountCode.error:wasActivatedByYou': {
    he: 'כבר השתמשת בקוד הזה.',
    en: 'You have already used this code.',
    ar: 'سبق أن استخدمت هذا الرمز.',
  },
  'PurchaseWithCreditCard:discountCode.error:codeExpired': {
    he: 'תוקף הקוד פג.',
    en: 'This code has expired.',
    ar: 'انتهت صلاحية هذا الرمز.',
  },
  'PurchaseWithCreditCard:discountCode.checkFailed': {
    he: 'לא הצלחנו לבדוק את הקוד. אפשר לנסות שוב, או למחוק אותו.',
    en: 'We couldn’t check the code. Try again, or delete it.',
    ar: 'تعذّر التحقق من الرمز. يمكن المحاولة مجددًا أو حذفه.',
  },
  'PurchaseWithCreditCard:cardChoice': { he: 'אמצעי תשלום', en: 'Payment method', ar: 'طريقة الدفع' },
  'PurchaseWithCreditCard:otherCard': { he: 'כרטיס אחר', en: 'Another card', ar: 'بطاقة أخرى' },
  'PurchaseWithCreditCard:saveForLater': {
    he: 'שמירת הכרטיס לרכישות הבאות',
    en: 'Save the card for next time',
    ar: 'حفظ البطاقة للمرات القادمة',
  },
  'PurchaseWithCreditCard:way.hostedPage': {
    he: 'את פרטי הכרטיס מזינים בדף התשלום המאובטח.',
    en: 'You’ll enter your card on the secure payment page.',
    ar: 'تُدخل بيانات البطاقة في صفحة الدفع الآمنة.',
  },
  /** @provisional Money */
  'PurchaseWithCreditCard:way.saveCard': {
    he: 'הכרטיס שיוזן בדף הבא יישמר לתשלומי המנוי.',
    en: 'The card you enter next is saved for your membership.',
    ar: 'البطاقة التي ستُدخَل في الصفحة التالية تُحفظ لدفعات الاشتراك.',
  },
  'PurchaseWithCreditCard:confirm': {
    he: 'אישור חיוב בסך ₪{{price}}',
    en: 'I approve a charge of ₪{{price}}',
    ar: 'أوافق على دفع ₪{{price}}',
  },
  'PurchaseWithCreditCard:mustConfirm': {
    he: 'עליך לאשר את התשלום בתיבת הסימון',
    en: 'Tick the box to approve the payment',
    ar: 'يُرجى وضع علامة في المربع للموافقة على الدفع',
  },
  'PurchaseWithCreditCard:payNow': { he: 'לתשלום', en: 'Pay now', ar: 'الدفع الآن' },
  'PurchaseWithCreditCard:enterCard': { he: 'להזנת פרטי הכרטיס', en: 'Enter card details', ar: 'إدخال بيانات البطاقة' },
  'PurchaseWithCreditCard:nothingToPay': { he: 'המשך', en: 'Continue', ar: 'متابعة' },
  'EzcountCheckout.title': { he: 'תשלום מאובטח', en: 'Secure payment', ar: 'دفع آمن' },
  'EzcountCheckout.failed': {
    he: 'התשלום לא עבר. אפשר לנסות שוב, או לשלם בכרטיס אחר.',
    en: 'The payment didn’t go through. You can try again, or use another card.',
    ar: 'لم تتم عملية الدفع. يمكن المحاولة مجددًا أو الدفع ببطاقة أخرى.',
  },
  'creditCardScreen:header': { he: 'הכרטיס שלי', en: 'My card', ar: 'بطاقتي' },
  /** @provisional Money */
  'creditCardScreen:lockRow': {
    he: 'פרטי הכרטיס לא נשמרים בטלפון',
    en: 'Card details are never kept on your phone',
    ar: 'لا تُحفظ بيانات البطاقة على هاتفك',
  },
  'creditCardScreen:endsWith': {
    he: 'כרטיס שמסתיים ב־{{lastFourDigits}}',
    en: 'Card ending in {{lastFourDigits}}',
    ar: 'بطاقة تنتهي بـ {{lastFourDigits}}',
  },
  'creditCardScreen:delete': { he: 'מחיקת כרטיס', en: 'Delete card', ar: 'حذف البطاقة' },
  'creditCardScreen:empty.title': { he: 'אין כרטיס שמור', en: 'No saved card', ar: 'لا توجد بطاقة محفوظة' },
  'creditCardScreen:empty.description': {
    he: 'ברכישה הבאה אפשר לשמור כרטיס, ומאז לשלם בלחיצה.',
    en: 'Save a card with your next purchase, then pay in one tap.',
    ar: 'البطاقة التي تُحفظ عند الشراء القادم تتيح الدفع بلمسة واحدة.',
  },
} satisfies TextTable;

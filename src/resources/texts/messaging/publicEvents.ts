/*
 * Supplies the wording, in Hebrew, English and Arabic, for browsing public events, reading one
 * event's details, and confirming that the user took part. It is one flat table: a full key string
 * leads to an object with `he`, `en` and `ar`, and nothing here runs beyond building that object.
 * Values such as a price or a segment name stay as `{{...}}` placeholders inside the text, so
 * whoever displays an entry has to supply them under the same names. The import is type-only and
 * vanishes at run time; its one use is the `satisfies` check that closes the table.
 */
import type { TextTable } from '../types';

/**
 * `satisfies` checks the table against `TextTable` yet keeps the exact keys in the inferred type,
 * so renaming one also changes `keyof typeof publicEventTexts`. Placeholder names must be
 * identical in the three languages. `{{price}}` has ₪ written beside it, so it needs the bare
 * amount: 40 gives ₪40, while "₪40" would show the sign twice. `{{priceInCoins}}` stands alone, so
 * any unit must come with the value. Confirmation errors end in a code that has to be kept letter
 * for letter; `USER_ALREADY_CONFIRM` concerns the person,
 * `PARTICIPATION_IDENTIFIER_ALREADY_CONFIRM` the entered code.
 */
export const publicEventTexts = {
  'publicEvents:publicEvents.header': { he: 'אירועים', en: 'Events', ar: 'الفعاليات' },
  'publicEvents:publicEventsCard.coinsText': {
    he: 'מרוויחים {{coins:coins}}',
    en: 'Earn {{coins:coins}}',
    ar: 'تمنحك {{coins:of coins}}',
  },
  'publicEvents:filter.title': { he: 'סינון אירועים', en: 'Filter events', ar: 'تصفية الفعاليات' },
  'publicEvents:filter.all': { he: 'הכול', en: 'All', ar: 'الكل' },
  'publicEvents:filter.show': { he: 'הצגת אירועים', en: 'Show events', ar: 'عرض الفعاليات' },
  'publicEvents:filter.noMatch': {
    he: 'אין אירועים שמתאימים לסינון',
    en: 'No events match your filter',
    ar: 'لا توجد فعاليات تطابق التصفية',
  },
  'corvenaOrg:publicEvents:EventEnded.eventEndedText': {
    he: 'האירוע הסתיים',
    en: 'This event has ended',
    ar: 'انتهت الفعالية',
  },
  'corvenaOrg:publicEvents:NoEvents.header': {
    he: 'אין אירועים קרובים',
    en: 'No upcoming events',
    ar: 'لا توجد فعاليات قريبة',
  },
  'corvenaOrg:publicEvents:NoEvents.description': {
    he: 'אירועים חדשים של {{segmentName}} יופיעו כאן',
    en: 'New events from {{segmentName}} will show up here',
    ar: 'ستظهر هنا فعاليات {{segmentName}} الجديدة',
  },
  'corvenaOrg:publicEvents:NoEvents.button': { he: 'חזרה', en: 'Go back', ar: 'رجوع' },
  'publicEventInfo:publicEventInfo.header': { he: 'פרטי האירוע', en: 'Event details', ar: 'تفاصيل الفعالية' },
  'publicEventInfo:publicEventInfo.when': { he: 'מתי?', en: 'When', ar: 'متى؟' },
  'publicEventInfo:publicEventInfo.where': { he: 'איפה?', en: 'Where', ar: 'أين؟' },
  'publicEventInfo:publicEventInfo.description': { he: 'על האירוע', en: 'About the event', ar: 'عن الفعالية' },
  'publicEventInfo:publicEventInfo.howMuch': { he: 'כמה?', en: 'How much', ar: 'بكم؟' },
  'publicEventInfo:publicEventInfo.price': { he: '₪{{price}}', en: '₪{{price}}', ar: '₪{{price}}' },
  'publicEventInfo:publicEventInfo.priceInCoins': {
    he: '{{priceInCoins}}',
    en: '{{priceInCoins}}',
    ar: '{{priceInCoins}}',
  },
  'publicEventInfo:publicEventInfo.social': { he: 'פרטים נוספים', en: 'Find out more', ar: 'للمزيد من التفاصيل' },
  'publicEventInfo:publicEventInfo.rowText': {
    he: 'הייתי שם! לקבלת המטבעות',
    en: 'I was there! Get my coins',
    ar: 'كنت هناك! أريد عملاتي',
  },
  'publicEventInfo:publicEventInfo.registrationButton.text': { he: 'להרשמה', en: 'Register', ar: 'للتسجيل' },
  'corvenaOrg:publicEventInfo:socialIconsText.phone': { he: 'טלפון', en: 'Phone', ar: 'الهاتف' },
  'corvenaOrg:publicEventInfo:socialIconsText.site': { he: 'אתר', en: 'Website', ar: 'الموقع' },
  'corvenaOrg:publicEventInfo:socialIconsText.instagram': { he: 'אינסטגרם', en: 'Instagram', ar: 'إنستغرام' },
  'corvenaOrg:publicEventInfo:socialIconsText.facebook': { he: 'פייסבוק', en: 'Facebook', ar: 'فيسبوك' },
  'EventParticipationConfirmation.btnText': { he: 'אישור השתתפות', en: 'Confirm participation', ar: 'تأكيد المشاركة' },
  'EventParticipationConfirmation.successText': {
    he: 'ההשתתפות אושרה. תודה שהגעת!',
    en: 'Your participation is confirmed. Thanks for coming!',
    ar: 'تم تأكيد مشاركتك. شكرًا لحضورك!',
  },
  'EventParticipationConfirmation.backToEvent': {
    he: 'חזרה לאירוע',
    en: 'Back to the event',
    ar: 'العودة إلى الفعالية',
  },
  'EventParticipationConfirmation.errorText.NO_PARTICIPATION_IDENTIFIER': {
    he: 'יש להזין את קוד ההשתתפות',
    en: 'Please enter your participation code',
    ar: 'يُرجى إدخال رمز المشاركة',
  },
  'EventParticipationConfirmation.errorText.USER_CANT_CONFIRM_EVENT': {
    he: 'אי אפשר לאשר השתתפות באירוע הזה מהחשבון שלך',
    en: 'Your account can’t confirm this event',
    ar: 'لا يمكن تأكيد هذه الفعالية من حسابك',
  },
  'EventParticipationConfirmation.errorText.USER_ALREADY_CONFIRM': {
    he: 'כבר אישרת השתתפות באירוע הזה',
    en: 'You’ve already confirmed this event',
    ar: 'لقد أكدت مشاركتك في هذه الفعالية من قبل',
  },
  'EventParticipationConfirmation.errorText.PARTICIPATION_IDENTIFIER_ALREADY_CONFIRM': {
    he: 'כבר נעשה שימוש בקוד הזה',
    en: 'This code has already been used',
    ar: 'تم استخدام هذا الرمز من قبل',
  },
  'EventParticipationConfirmation.errorText.CONFIRM_AFTER_END_DATE': {
    he: 'המועד לאישור ההשתתפות עבר',
    en: 'The time to confirm has passed',
    ar: 'انتهت مهلة تأكيد المشاركة',
  },
  'EventParticipationConfirmation.errorText.PARTICIPATION_IDENTIFIER_NOT_VALID': {
    he: 'הקוד לא תקין. כדאי לבדוק ולנסות שוב',
    en: 'That code isn’t right. Check it and try again',
    ar: 'الرمز غير صحيح. يُرجى التحقق منه والمحاولة مجددًا',
  },
  'EventParticipationConfirmation.errorText.DEFAULT_ERROR': {
    he: 'משהו השתבש. אפשר לנסות שוב',
    en: 'Something went wrong. Please try again',
    ar: 'حدث خطأ ما. يُرجى المحاولة مرة أخرى',
  },
} satisfies TextTable;

/*
 * Provides the Hebrew, English and Arabic wording for earning coins by climbing stairs and
 * scanning a code on each floor. The texts follow the user from the introduction and running
 * totals, through camera access and scanning, to a popup saying what the scan led to. A scan can
 * end in a success, a refusal with its own reason, or a general failure that invites another try.
 * No entry has a {{…}} slot, so coin amounts and floor counts have to be placed next to these
 * strings by the code that shows them.
 */
import type { TextTable } from '../types';

/**
 * The numbered innerText entries start at 3 and work with figures beside them: "Each floor earns"
 * and "Each day up to" lead into an amount, while "Floors climbed" and "since you started" frame a
 * total. Keep the numbers, since they are part of the lookup key. The two minimum-time errors give
 * different advice: a repeated code sends the user to the next floor, a different code scanned too
 * soon asks for a short wait. The inProgressSuccess popup has two actions, finish and button,
 * where limitReached and daySuccess have one. The Android permission text asks to continue;
 * cameraNotAuthorized sends the user to the phone's settings.
 */
export const scanAndEarnTexts = {
  'screenScanQrCode:headlineText': { he: 'סורקים ומרוויחים', en: 'Scan and earn', ar: 'المسح والربح' },
  'screenScanQrCode:intro': {
    he: 'עולים במדרגות, סורקים את הקוד בכל קומה ומרוויחים מטבעות.',
    en: 'Take the stairs, scan the code on each floor and earn coins.',
    ar: 'نصعد الدرج ونمسح الرمز في كل طابق ونربح العملات.',
  },
  'screenScanQrCode:innerText3': { he: 'כל קומה שווה', en: 'Each floor earns', ar: 'كل طابق يساوي' },
  'screenScanQrCode:innerText4': { he: 'בכל יום עד', en: 'Each day up to', ar: 'كل يوم حتى' },
  'screenScanQrCode:innerText5': { he: '· היום צברת', en: '· today so far', ar: '· جمعت اليوم' },
  'screenScanQrCode:innerText6': { he: 'קומות שעלית', en: 'Floors climbed', ar: 'طوابق صعدتها' },
  'screenScanQrCode:innerText7': { he: 'מאז ההתחלה', en: 'since you started', ar: 'منذ البداية' },
  'screenScanQrCode:innerText8': { he: 'מטבעות שהרווחת', en: 'Coins earned', ar: 'عملات ربحتها' },
  'screenScanQrCode:innerText9': { he: 'מכל הסריקות', en: 'from all your scans', ar: 'من كل عمليات المسح' },
  'screenScanQrCode:buttonText': { he: 'סריקת קוד', en: 'Scan a code', ar: 'مسح رمز' },

  'ScanQRCode:scanDescription': {
    he: 'מכוונים את המצלמה אל הקוד שבקומה',
    en: 'Point the camera at this floor’s code',
    ar: 'نوجّه الكاميرا نحو رمز الطابق',
  },
  'ScanQRCode:scanLimitReachedAlertError': {
    he: 'הגעת למכסת הסריקות של היום.',
    en: 'You’ve reached today’s scan limit.',
    ar: 'وصلت إلى حد المسح لهذا اليوم.',
  },
  'ScanQRCode:scanAlert:errorNotValidQrCode': {
    he: 'זה לא אחד מהקודים שלנו.',
    en: 'That isn’t one of our codes.',
    ar: 'هذا ليس أحد رموزنا.',
  },
  'ScanQRCode:scanAlert:errorMinTimeBetweenScanSameCode': {
    he: 'הקוד הזה נסרק לא מזמן. ממשיכים לקומה הבאה!',
    en: 'You’ve just scanned this code. On to the next floor!',
    ar: 'مسحت هذا الرمز قبل قليل. إلى الطابق التالي!',
  },
  'ScanQRCode:scanAlert:errorMinTimeBetweenScanDiffCodes': {
    he: 'זה היה מהר! אפשר לסרוק שוב בעוד רגע.',
    en: 'That was quick! Scan again in a moment.',
    ar: 'كان ذلك سريعًا! يمكن المسح مجددًا بعد لحظة.',
  },
  'ScanQRCode:cameraPermissionAndroid:description': {
    he: 'כדי לסרוק קודים דרושה גישה למצלמה.',
    en: 'We need the camera to scan codes.',
    ar: 'نحتاج إلى الكاميرا لمسح الرموز.',
  },
  'ScanQRCode:cameraPermissionAndroid:button': { he: 'המשך', en: 'Continue', ar: 'متابعة' },
  'ScanQRCode:cameraNotAuthorized:title': {
    he: 'אין גישה למצלמה',
    en: 'We can’t use the camera',
    ar: 'لا يمكن الوصول إلى الكاميرا',
  },
  'ScanQRCode:cameraNotAuthorized:description': {
    he: 'כדי לסרוק ולהרוויח, צריך לאשר גישה למצלמה בהגדרות הטלפון.',
    en: 'To scan and earn, allow camera access in your phone’s settings.',
    ar: 'للمسح والربح، يجب السماح باستخدام الكاميرا في إعدادات الهاتف.',
  },
  'ScanQRCode:cameraNotAuthorized:button': { he: 'פתיחת ההגדרות', en: 'Open settings', ar: 'فتح الإعدادات' },
  'ScanQRCode:scanFailedPopup:title': { he: 'הסריקה לא הצליחה', en: 'That scan didn’t work', ar: 'لم ينجح المسح' },
  'ScanQRCode:scanFailedPopup:description': {
    he: 'כדאי לוודא שכל הקוד בתוך המסגרת ולנסות שוב.',
    en: 'Make sure the whole code is in the frame and try again.',
    ar: 'يُرجى التأكد من أن الرمز كله داخل الإطار والمحاولة مجددًا.',
  },
  'ScanQRCode:scanFailedPopup:button': { he: 'ניסיון נוסף', en: 'Try again', ar: 'محاولة أخرى' },

  'scanAndEarnScreen:limitReached.QRPopup.title': {
    he: 'זהו להיום!',
    en: 'That’s all for today!',
    ar: 'هذا كل شيء لليوم!',
  },
  'scanAndEarnScreen:limitReached.QRPopup.description': {
    he: 'ניצלת את כל הסריקות של היום. המדרגות יחכו לך מחר.',
    en: 'You’ve used all of today’s scans. The stairs will be waiting tomorrow.',
    ar: 'استخدمت كل عمليات المسح لليوم. الدرج بانتظارك غدًا.',
  },
  'scanAndEarnScreen:limitReached.QRPopup.button': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
  'scanAndEarnScreen:inProgressSuccess.QRPopup.title': {
    he: 'עוד קומה מאחוריך!',
    en: 'Another floor done!',
    ar: 'صعدت طابقًا آخر!',
  },
  'scanAndEarnScreen:inProgressSuccess.QRPopup.description1': { he: 'הרווחת', en: 'You earned', ar: 'ربحت' },
  'scanAndEarnScreen:inProgressSuccess.QRPopup.description2': {
    he: 'בקומה הבאה מחכים עוד מטבעות.',
    en: 'More coins are waiting on the next floor.',
    ar: 'المزيد من العملات بانتظارك في الطابق التالي.',
  },
  'scanAndEarnScreen:inProgressSuccess.QRPopup.finish': {
    he: 'סיימתי להיום',
    en: 'I’m done for today',
    ar: 'انتهيت لهذا اليوم',
  },
  'scanAndEarnScreen:inProgressSuccess.QRPopup.button': { he: 'ממשיכים לטפס', en: 'Keep climbing', ar: 'نواصل الصعود' },
  'scanAndEarnScreen:daySuccess.QRPopup.title': { he: 'טיפסת יפה!', en: 'What a climb!', ar: 'يا له من صعود!' },
  'scanAndEarnScreen:daySuccess.QRPopup.description.text1': {
    he: 'היום הרווחת',
    en: 'Today you earned',
    ar: 'ربحت اليوم',
  },
  'scanAndEarnScreen:daySuccess.QRPopup.description.text2': {
    he: 'נתראה מחר במדרגות.',
    en: 'See you on the stairs tomorrow.',
    ar: 'نلتقي غدًا على الدرج.',
  },
  'scanAndEarnScreen:daySuccess.QRPopup.button': { he: 'סיום', en: 'Done', ar: 'تم' },
} satisfies TextTable;

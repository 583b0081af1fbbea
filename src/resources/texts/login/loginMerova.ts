/*
 * Supplies the wording for the Merova flow: a landing page with a language switch, a form asking
 * for name, ID number and mobile number, the errors that form can end in, a popup for members
 * waiting on a parent's approval, and the welcome-back and loading screens. It is constant data
 * looked up by key and then by language, with no placeholders to fill in. Numbers that appear in a
 * sentence are therefore part of the text itself. Visible texts and their accessibility
 * counterparts are separate entries, tied together only by their key names, so a change to one has
 * to be carried to the other by hand.
 */
import type { TextTable } from '../types';

/**
 * The switchLang labels are the same in all three columns, so readers find their own language
 * whatever is active now. The landing texts pair with picture descriptions by number: text2
 * "Collect your coins" goes with accessibility.text2 "A coin", so reordering one set means
 * reordering the other. The spoken button label begins with the visible words, which keeps it
 * usable by voice control. Ages are written into the text: invalidAge says 18 and invalidAge16
 * says 16, so a new limit needs new wording. Some keys extend others, as
 * cantContinue.generalProblem does cantContinue, which works only while the table stays flat.
 */
export const loginMerovaTexts = {
  'Merova:switchLang.hebrewBtn': { he: 'עברית', en: 'עברית', ar: 'עברית' },
  'Merova:switchLang.arabicBtn': { he: 'العربية', en: 'العربية', ar: 'العربية' },
  'landingMerova:screenTitle': { he: 'הבריאות שלך משתלמת', en: 'Your health pays off', ar: 'صحتك تكافئك' },
  'landingMerova:description': {
    he: 'הליכה, שינה טובה ותזונה נכונה הופכות למטבעות ולהטבות',
    en: 'Walking, good sleep and eating well turn into coins and coupons',
    ar: 'المشي والنوم الجيد والتغذية السليمة تتحوّل إلى عملات وقسائم',
  },
  'landingMerova:text1': { he: 'שומרים על שגרה בריאה', en: 'Keep up healthy habits', ar: 'نحافظ على روتين صحي' },
  'landingMerova:text2': { he: 'צוברים מטבעות', en: 'Collect your coins', ar: 'نجمع العملات' },
  'landingMerova:text3': { he: 'בוחרים הטבות', en: 'Choose your offers', ar: 'نختار العروض' },
  'landingMerova:accessibility.text1': { he: 'נעל ספורט', en: 'A running shoe', ar: 'حذاء رياضي' },
  'landingMerova:accessibility.text2': { he: 'מטבע', en: 'A coin', ar: 'عملة' },
  'landingMerova:accessibility.text3': { he: 'מתנה עטופה', en: 'A wrapped gift', ar: 'هدية مغلّفة' },
  'landingMerova:button': { he: 'מתחילים', en: 'Let’s start', ar: 'لنبدأ' },
  'landingMerova:button.accessibility': {
    he: 'מתחילים, מעבר להזדהות',
    en: 'Let’s start, go to identification',
    ar: 'لنبدأ، الانتقال إلى التحقق من الهوية',
  },

  'loginMerova:welcome': { he: 'נעים להכיר!', en: 'Nice to meet you!', ar: 'سعداء بلقائك!' },
  'loginMerova:screenDescription': {
    he: 'כמה פרטים, כדי שנדע שזה באמת החשבון שלך',
    en: 'A few details, so we know it’s you',
    ar: 'بعض التفاصيل لنتأكد من هويتك',
  },
  'loginMerova:underlineText': {
    he: 'התוכנית מיועדת לחברי מרובה פניק',
    en: 'The programme is for members of Merova Fennick',
    ar: 'البرنامج مخصّص لأعضاء ميروفا فينيك',
  },
  'loginMerova:firstName.placeholder': { he: 'שם פרטי', en: 'First name', ar: 'الاسم الشخصي' },
  'loginMerova:firstName.errorEmpty': {
    he: 'צריך להזין שם פרטי',
    en: 'Please enter your first name',
    ar: 'يُرجى إدخال الاسم الشخصي',
  },
  'loginMerova:lastName.placeholder': { he: 'שם משפחה', en: 'Last name', ar: 'اسم العائلة' },
  'loginMerova:lastName.errorEmpty': {
    he: 'צריך להזין שם משפחה',
    en: 'Please enter your last name',
    ar: 'يُرجى إدخال اسم العائلة',
  },
  'loginMerova:idInput.placeholder': { he: 'מספר תעודת זהות', en: 'ID number', ar: 'رقم الهوية' },
  'loginMerova:idInput.errorInvalid': {
    he: 'צריך להזין מספר תעודת זהות תקין',
    en: 'Please enter a valid ID number',
    ar: 'يُرجى إدخال رقم هوية صحيح',
  },
  'loginMerova:phoneInput.placeholder': { he: 'טלפון נייד', en: 'Mobile number', ar: 'الهاتف المحمول' },
  'loginMerova:phoneInput.errorInvalid': {
    he: 'צריך להזין מספר נייד תקין',
    en: 'Please enter a valid mobile number',
    ar: 'يُرجى إدخال رقم محمول صحيح',
  },
  'LoginScreen:AccessibilityMerova:FirstNameInput.label': {
    he: 'שם פרטי, כמו בתעודת הזהות',
    en: 'First name, as on your ID',
    ar: 'الاسم الشخصي كما في الهوية',
  },
  'LoginScreen:AccessibilityMerova:LastNameInput.label': {
    he: 'שם משפחה, כמו בתעודת הזהות',
    en: 'Last name, as on your ID',
    ar: 'اسم العائلة كما في الهوية',
  },
  'loginMerova:buttonNext': { he: 'המשך', en: 'Continue', ar: 'متابعة' },
  'loginMerova:common.or': { he: 'או', en: 'or', ar: 'أو' },
  'loginMerova:errorTexts.cantContinue': {
    he: 'לא נוכל להמשיך עם הפרטים האלה.',
    en: 'We can’t continue with these details.',
    ar: 'لا يمكننا المتابعة بهذه التفاصيل.',
  },
  'loginMerova:errorTexts.cantContinue.generalProblem': {
    he: 'משהו השתבש בבדיקה. אפשר לנסות שוב מאוחר יותר.',
    en: 'Something went wrong with the check. Please try again later.',
    ar: 'حدث خلل أثناء الفحص. يُرجى المحاولة لاحقًا.',
  },
  'loginMerova:errorTexts.namesDontMatchIdNum': {
    he: 'השם אינו תואם את מספר תעודת הזהות',
    en: 'The name doesn’t match this ID number',
    ar: 'الاسم لا يطابق رقم الهوية',
  },
  'loginMerova:errorTexts.claimInTreatment': {
    he: 'בקשת ההצטרפות שלך עדיין בטיפול',
    en: 'Your request to join is still being handled',
    ar: 'طلب انضمامك ما زال قيد المعالجة',
  },
  'loginMerova:errorTexts.rateLimiterExceeded': {
    he: 'היו יותר מדי ניסיונות. אפשר לנסות שוב בעוד כמה דקות.',
    en: 'Too many attempts. Please try again in a few minutes.',
    ar: 'محاولات كثيرة جدًا. يُرجى المحاولة بعد بضع دقائق.',
  },
  'loginMerova:errorTexts.invalidAge': {
    he: 'אפשר להצטרף לתוכנית מגיל 18',
    en: 'You can join from the age of 18',
    ar: 'يمكن الانضمام إلى البرنامج من سن 18',
  },
  'loginMerova:errorTexts.invalidAge16': {
    he: 'אפשר להצטרף לתוכנית מגיל 16',
    en: 'You can join from the age of 16',
    ar: 'يمكن الانضمام إلى البرنامج من سن 16',
  },
  'loginMerova:errorTexts.contactServiceCenterLink': {
    he: 'חיוג למרכז השירות',
    en: 'Call the service centre',
    ar: 'الاتصال بمركز الخدمة',
  },
  'loginMerova:serverError.phoneIdCheckFailed.text': {
    he: 'מספר הנייד שונה מזה שרשום אצלנו.',
    en: 'This isn’t the mobile number we have for you.',
    ar: 'رقم الهاتف يختلف عن الرقم المسجّل لدينا.',
  },
  'loginMerova:serverError.phoneIdCheckFailed.registration.link': {
    he: 'חיוג לעדכון המספר',
    en: 'Call us to update it',
    ar: 'الاتصال بنا لتحديث الرقم',
  },
  'help:common.whatsApp': { he: 'הודעה בוואטסאפ', en: 'message us on WhatsApp', ar: 'رسالة عبر واتساب' },
  'help:common.merovaCallCenter': {
    he: 'חיוג למרכז השירות של מרובה',
    en: 'Call Merova’s service centre',
    ar: 'الاتصال بمركز خدمة ميروفا',
  },

  'loginMerova:alreadySentPopup.title': {
    he: 'מחכים לאישור ההורה',
    en: 'Waiting for your parent',
    ar: 'بانتظار موافقة ولي الأمر',
  },
  'loginMerova:alreadySentPopup.description': {
    he: 'כבר שלחנו להורה שלך מסרון עם טופס אישור. אחרי שתגיע תשובה, אפשר לנסות להיכנס שוב.',
    en: 'We’ve already texted your parent an approval form. Once they answer, try logging in again.',
    ar: 'أرسلنا إلى ولي أمرك رسالة مع نموذج الموافقة. بعد الرد يمكن محاولة الدخول مجددًا.',
  },
  'loginMerova:alreadySentPopup.notReceived': {
    he: 'המסרון לא הגיע?',
    en: 'The text didn’t arrive?',
    ar: 'لم تصل الرسالة؟',
  },
  'loginMerova:alreadySentPopup.sendAgain': { he: 'שליחה מחדש', en: 'Send it again', ar: 'إعادة الإرسال' },
  'loginMerova:alreadySentPopup.correct': {
    he: 'תיקון הפרטים של ההורה',
    en: 'Correct your parent’s details',
    ar: 'تصحيح تفاصيل ولي الأمر',
  },
  'loginMerova:alreadySentPopup.sent': { he: 'המסרון נשלח שוב', en: 'We’ve sent it again', ar: 'أُرسلت الرسالة مجددًا' },
  'loginMerova:alreadySentPopup.failed': {
    he: 'לא הצלחנו לשלוח את המסרון. כדאי לנסות שוב.',
    en: 'We couldn’t send the text. Please try again.',
    ar: 'لم نتمكن من إرسال الرسالة. يُرجى المحاولة مجددًا.',
  },
  'loginMerova:alreadySentPopup.answered': {
    he: 'קיבלנו תשובה מההורה. אפשר לנסות להיכנס שוב.',
    en: 'Your parent has answered. Try logging in again.',
    ar: 'وصلنا ردّ من ولي الأمر. يمكن محاولة الدخول مجددًا.',
  },

  'HomeMerova:welcomeBack.screen.title': { he: 'איזה כיף שחזרת!', en: 'Great to have you back!', ar: 'سعداء بعودتك!' },
  'HomeMerova:welcomeBack.screen.openedANewPage': {
    he: 'עבר קצת זמן, אז פתחנו דף חדש',
    en: 'It’s been a while, so here’s a fresh start',
    ar: 'مرّ بعض الوقت، ففتحنا صفحة جديدة',
  },
  'HomeMerova:welcomeBack.screen.welcomeBackPresent': {
    he: 'כמתנת חזרה, החזרנו ליתרה שלך',
    en: 'As a welcome gift, back in your balance:',
    ar: 'كهدية عودة، أعدنا إلى رصيدك',
  },
  'HomeMerova:welcomeBack.screen.ShallWeStart': { he: 'שנתחיל?', en: 'Shall we start?', ar: 'هل نبدأ؟' },
  'HomeMerova:welcomeBack.screen.confirmRead': {
    he: 'קראתי והבנתי',
    en: 'I’ve read and understood this',
    ar: 'قرأت وفهمت',
  },
  'HomeMerova:welcomeBack.screen.button': { he: 'יוצאים לדרך', en: 'Let’s go', ar: 'لننطلق' },
  'loadingScreen:title': { he: 'מכינים לך הכול', en: 'Getting everything ready', ar: 'نجهّز لك كل شيء' },
  'loadingScreen:description': {
    he: 'עוד רגע היעדים והמטבעות שלך כאן',
    en: 'Your goals and coins will be here in a moment',
    ar: 'أهدافك وعملاتك ستكون هنا بعد لحظة',
  },
} satisfies TextTable;

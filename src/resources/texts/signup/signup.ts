/*
 * Carries the wording of the way into the app, in Hebrew, English and Arabic: choosing how to
 * continue, creating an account, confirming details and consents, and resetting a forgotten
 * password. Field labels, consent lines and the alerts that reject them are separate entries, so a
 * change to a rule usually touches more than one. The table checks nothing itself; an alert is
 * right only as long as the code that raises it applies the same rule. Prefixes differ in case, as
 * in registerStep2: and RegisterStep2:, and keys must be copied exactly.
 */
import type { TextTable } from '../types';

/**
 * The password minimum is written into the text, so 4 characters are too few and 5 are enough;
 * changing the check means editing three strings. IConfirmText and IConfirmTextUnderline are two
 * halves of one sentence and must be shown in that order. ReceiveUpdatesCheckBox.text chooses by
 * variant, not by number: default is an offer, while the other wording says consent is required to
 * join and has its own alert. The invalidUniqueId texts speak as the user, because they form a
 * message to be sent. The optional phone label doesn't fit where noPhoneNumberPassed can appear.
 */
export const signupTexts = {
  'RegisterOptions:title': {
    he: 'איך נוח לך להמשיך?',
    en: 'How would you like to continue?',
    ar: 'اختيار طريقة المتابعة',
  },
  'RegisterOptions:description': {
    he: 'עוד דקה, וכל צעד שלך יהיה שווה מטבעות',
    en: 'One minute, and every step starts to pay',
    ar: 'دقيقة واحدة، وكل خطوة تمنحك عملات',
  },
  'RegisterOptions:description.old.user': {
    he: 'כדאי לבחור בדרך שבה נרשמת',
    en: 'Choose the way you signed up',
    ar: 'يُرجى اختيار الطريقة التي استُخدمت عند التسجيل',
  },
  'RegisterOptions:email': { he: 'המשך עם מייל', en: 'Continue with email', ar: 'المتابعة بالبريد الإلكتروني' },
  'RegisterOptions:facebook': { he: 'המשך עם פייסבוק', en: 'Continue with Facebook', ar: 'المتابعة عبر فيسبوك' },
  'register:topBar.title': { he: 'יצירת חשבון', en: 'Create your account', ar: 'إنشاء حساب' },
  'register:title': { he: 'נעים להכיר!', en: 'Nice to meet you!', ar: 'تشرّفنا!' },
  'register:subtitle': {
    he: 'כמה פרטים, ויוצאים לדרך',
    en: 'A few details and you’re on your way',
    ar: 'بعض التفاصيل وننطلق',
  },
  'register:name': { he: 'שם מלא', en: 'Full name', ar: 'الاسم الكامل' },
  'register:email': { he: 'מייל', en: 'Email', ar: 'البريد الإلكتروني' },
  'register:confirmEmail': { he: 'המייל פעם נוספת', en: 'Repeat email', ar: 'تأكيد البريد الإلكتروني' },
  'register:PasswordConfirmInput.label': { he: 'הסיסמה פעם נוספת', en: 'Repeat password', ar: 'تأكيد كلمة المرور' },
  'register:button': { he: 'המשך', en: 'Continue', ar: 'متابعة' },
  'register:alert.email.verification': {
    he: 'שתי הכתובות אינן זהות',
    en: 'The two addresses don’t match',
    ar: 'العنوانان غير متطابقين',
  },
  'Registration:Alert.not5DigitPassword.text': {
    he: 'הסיסמה צריכה לכלול לפחות 5 תווים',
    en: 'Your password needs at least 5 characters',
    ar: 'يجب أن تتضمن كلمة المرور 5 خانات على الأقل',
  },
  'Registration:Alert.passwordsDontMatch.text': {
    he: 'שתי הסיסמאות אינן זהות',
    en: 'The two passwords don’t match',
    ar: 'كلمتا المرور غير متطابقتين',
  },
  'Registration:Alert.noNameFound.text': { he: 'צריך למלא שם', en: 'Please enter your name', ar: 'يُرجى إدخال اسمك' },
  'Registration:Alert.noConfirmationPassword.text': {
    he: 'צריך להקליד את הסיסמה פעם נוספת',
    en: 'Please repeat your password',
    ar: 'يُرجى إعادة كتابة كلمة المرور',
  },
  'Registration:Alert.generalError.text': {
    he: 'לא הצלחנו להמשיך בהרשמה. כדאי לנסות שוב.',
    en: 'We couldn’t go on with your sign-up. Please try again.',
    ar: 'تعذّرت متابعة التسجيل. يُرجى المحاولة مجددًا.',
  },
  'Registration:email.invalidUniqueId.title': {
    he: 'בטלפון שלי כבר רשום חשבון',
    en: 'My phone already has an account',
    ar: 'يوجد حساب مسجّل على هاتفي',
  },
  'Registration:email.invalidUniqueId.text': {
    he: 'שלום, לא הצלחתי להירשם מהטלפון הזה. מזהה המכשיר: {{uniqueId}}',
    en: 'Hello, I couldn’t sign up on this phone. Device ID: {{uniqueId}}',
    ar: 'مرحبًا، لم أتمكن من التسجيل من هذا الهاتف. معرّف الجهاز: {{uniqueId}}',
  },
  'registerStep2:title': { he: 'כמעט סיימנו', en: 'Almost there', ar: 'أوشكنا على الانتهاء' },
  'registerStep2:subtitle': {
    he: 'נשאר רק לאשר, ומתחילים לצעוד',
    en: 'Just confirm, and start walking',
    ar: 'بقي التأكيد فقط، ثم نبدأ المشي',
  },
  'registerStep2:text': { he: 'איך לקרוא לך?', en: 'What should we call you?', ar: 'بماذا نناديك؟' },
  'registerStep2:NameInput.label': { he: 'שם', en: 'Name', ar: 'الاسم' },
  'registerStep2:NameInput.placeholder': {
    he: 'שם פרטי ושם משפחה',
    en: 'First and last name',
    ar: 'الاسم الشخصي واسم العائلة',
  },
  'RegisterStep2:accessibility.name.label': { he: 'השם שלך', en: 'Your name', ar: 'اسمك' },
  'registerStep2:nameUnderlineText': {
    he: 'כך יראו אותך בקבוצות ובטבלאות המובילים',
    en: 'This is how you appear in groups and leaderboards',
    ar: 'هكذا يظهر اسمك في المجموعات وقوائم المتصدرين',
  },
  'registerStep2:PhoneInput.label': { he: 'טלפון נייד', en: 'Mobile number', ar: 'رقم الهاتف المحمول' },
  'registerStep2:PhoneInput.optionalLabel': {
    he: 'טלפון נייד (לא חובה)',
    en: 'Mobile number (optional)',
    ar: 'رقم الهاتف المحمول (اختياري)',
  },
  'registerStep2:companyName': { he: 'שם החברה', en: 'Company', ar: 'اسم الشركة' },
  'registerStep2:roleTitle': { he: 'תפקיד (לא חובה)', en: 'Role (optional)', ar: 'الوظيفة (اختياري)' },
  'registerStep2:IConfirmText': { he: 'קראתי ואישרתי את', en: 'I have read and accept the', ar: 'قرأت وأوافق على' },
  'registerStep2:IConfirmTextUnderline': {
    he: 'תנאי השימוש ומדיניות הפרטיות',
    en: 'terms of use and privacy policy',
    ar: 'شروط الاستخدام وسياسة الخصوصية',
  },
  /** @provisional Consent and privacy */
  'registerStep2:ReceiveUpdatesCheckBox.text': {
    he: { default: 'אשמח לקבל עדכונים והטבות במייל', kestrane: 'אשמח לקבל עדכונים מקסטריין (נדרש להצטרפות)' },
    en: { default: 'Send me news and offers by email', kestrane: 'Send me updates from Kestrane (required to join)' },
    ar: { default: 'أرغب في تلقي الأخبار والعروض بالبريد', kestrane: 'أوافق على تلقي تحديثات كسترين (مطلوب للانضمام)' },
  },
  /** @provisional Consent and privacy */
  'registerStep2:confirmPassInfo.text': {
    he: 'אפשר להעביר את פרטיי ואת נתוני הפעילות שלי לארגון',
    en: 'My details and activity may be shared with my organisation',
    ar: 'أوافق على مشاركة بياناتي ونشاطي مع مؤسستي',
  },
  /** @provisional Terms and legal */
  'registerStep2:confirmHealthy.text': {
    he: 'מצב הבריאות שלי מאפשר לי לעסוק בפעילות גופנית',
    en: 'I am healthy enough for physical activity',
    ar: 'حالتي الصحية تسمح لي بممارسة النشاط البدني',
  },
  'registerStep2:mustText': { he: '* אישור חובה', en: '* Required', ar: '* موافقة إلزامية' },
  'registerStep2:button': { he: 'סיום ההרשמה', en: 'Finish signing up', ar: 'إنهاء التسجيل' },
  /** @provisional Consent and privacy */
  registerStep2Condition: {
    he: 'אפשר להפסיק לקבל עדכונים בכל עת.',
    en: 'You can stop the updates at any time.',
    ar: 'يمكنك إيقاف التحديثات في أي وقت.',
  },
  'registerStep2:Alert.emptyName.text': { he: 'צריך למלא שם', en: 'Please enter your name', ar: 'يُرجى إدخال اسمك' },
  'registerStep2:Alert.termsAndConditions.text': {
    he: 'כדי להמשיך צריך לאשר את תנאי השימוש',
    en: 'Please accept the terms of use to continue',
    ar: 'يُرجى الموافقة على شروط الاستخدام للمتابعة',
  },
  'registerStep2:Alert.confirmPassInfo.text': {
    he: 'כדי להצטרף צריך לאשר את העברת הפרטים לארגון',
    en: 'To join, please agree to share your details with your organisation',
    ar: 'للانضمام، يُرجى الموافقة على مشاركة بياناتك مع المؤسسة',
  },
  'registerStep2:Alert.ReceiveUpdatesCheckBoxKestraneError.text': {
    he: 'כדי להצטרף צריך לאשר קבלת עדכונים מקסטריין',
    en: 'To join, please agree to updates from Kestrane',
    ar: 'للانضمام، يُرجى الموافقة على تلقي تحديثات كسترين',
  },
  'registerStep2:Alert.noPhoneNumberPassed.text': {
    he: 'צריך למלא מספר טלפון נייד',
    en: 'Please enter your mobile number',
    ar: 'يُرجى إدخال رقم هاتفك المحمول',
  },
  'registerStep2:Alert.wrongPhoneNumberPassed.text': {
    he: 'מספר הנייד אינו תקין',
    en: 'That isn’t a valid mobile number',
    ar: 'رقم الهاتف المحمول غير صالح',
  },
  'registerStep2:Alert.listNotOptIn.text': {
    he: 'כדי להצטרף צריך לאשר קבלת עדכונים',
    en: 'To join, please agree to receive updates',
    ar: 'للانضمام، يُرجى الموافقة على تلقي التحديثات',
  },
  'registerStep2:Alert.noConfirmIsHealthyForApp.text': {
    he: 'כדי להמשיך צריך לאשר את הצהרת הבריאות',
    en: 'Please confirm the health declaration to continue',
    ar: 'يُرجى تأكيد الإقرار الصحي للمتابعة',
  },
  'registerStep2:Alert.email.verification': {
    he: 'שתי כתובות המייל אינן זהות',
    en: 'The two email addresses don’t match',
    ar: 'عنوانا البريد الإلكتروني غير متطابقين',
  },
  'registerStep2:Alert.noCompanyNamePassed.text': {
    he: 'צריך למלא את שם החברה',
    en: 'Please enter your company’s name',
    ar: 'يُرجى إدخال اسم الشركة',
  },
  'registerStep2:accountExists': {
    he: 'כבר יש לך חשבון. נשאר רק להתחבר.',
    en: 'You already have an account. Just log in.',
    ar: 'لديك حساب بالفعل. لم يبقَ سوى تسجيل الدخول.',
  },
  'registerStep2:Alert.general.text': {
    he: 'לא הצלחנו להשלים את ההרשמה. כדאי לנסות שוב.',
    en: 'We couldn’t finish your sign-up. Please try again.',
    ar: 'تعذّر إكمال التسجيل. يُرجى المحاولة مجددًا.',
  },
  'resetPassword:topBar.title': { he: 'איפוס סיסמה', en: 'Reset your password', ar: 'إعادة تعيين كلمة المرور' },
  'resetPassword:question.text': { he: 'שכחת את הסיסמה?', en: 'Forgot your password?', ar: 'نسيت كلمة المرور؟' },
  'resetPassword:text': {
    he: 'נשלח לך במייל קישור לבחירת סיסמה חדשה',
    en: 'We’ll email you a link to choose a new one',
    ar: 'سنرسل إلى بريدك رابطًا لاختيار كلمة مرور جديدة',
  },
  'resetPassword:resetButton.text': { he: 'שליחת קישור', en: 'Send me a link', ar: 'إرسال الرابط' },
  'resetPassword:error.emailEmpty': {
    he: 'צריך למלא כתובת מייל',
    en: 'Please enter your email address',
    ar: 'يُرجى إدخال بريدك الإلكتروني',
  },
  'resetPassword:error.emailNotExists': {
    he: 'לא מצאנו חשבון עם הכתובת הזו',
    en: 'We found no account with this address',
    ar: 'لم نجد حسابًا بهذا العنوان',
  },
  'resetPassword:error.general': {
    he: 'לא הצלחנו לשלוח את הקישור. כדאי לנסות שוב.',
    en: 'We couldn’t send the link. Please try again.',
    ar: 'تعذّر إرسال الرابط. يُرجى المحاولة مجددًا.',
  },
  'forgotPassword:resetPasswordMsg3': { he: 'הקישור בדרך', en: 'Your link is on its way', ar: 'الرابط في طريقه إليك' },
  'forgotPassword:description': {
    he: 'לא הגיע תוך כמה דקות? כדאי לבדוק בתיקיית הספאם.',
    en: 'Not there in a few minutes? Look in your spam folder.',
    ar: 'لم يصل خلال دقائق؟ ربما هو في البريد غير المرغوب فيه.',
  },
  'forgotPassword:ConfirmText': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
  'forgotPasswordModalCorvenaOrg:title.text': { he: 'שלחנו לך מייל', en: 'Check your inbox', ar: 'أرسلنا إليك رسالة' },
  'forgotPasswordModalCorvenaOrg:description.text': {
    he: 'בוחרים סיסמה חדשה בקישור שבמייל, וחוזרים לכאן להתחבר.',
    en: 'Choose a new password through the link, then log in here.',
    ar: 'يتيح لك الرابط اختيار كلمة مرور جديدة، وبعدها الدخول من هنا.',
  },
} satisfies TextTable;

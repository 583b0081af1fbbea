/*
 * Supplies the Hebrew, English and Arabic wording for logging in, for the alerts raised while
 * registering, for the support mails and for the notice shown on a deleted account. It is plain
 * data with no logic: a key picks an entry, and he, en or ar picks the string inside it. Keys are
 * flat strings, so the colons and dots in them are ordinary characters and build no nested
 * objects. Double braces such as {{appName}} mark values to be filled in after the lookup. The
 * import is type-only and is erased on compilation, so the table loads nothing at run time.
 */
import type { TextTable } from '../types';

/**
 * Password rules are spelled out twice, in register:merovaSpecialPasswordText and again across the
 * not8DigitPassword, passwordHasSpaces and unsecurePassword alerts, so a changed minimum means
 * editing both places. The 8 counts characters, not digits. The wrongPasswordEmail pieces form one
 * line in the order subText1, subText, subText2: "Still stuck?" + "Contact support" + "and we’ll
 * help." Its main text leaves open which of the two fields was wrong. Placeholder names must stay
 * identical in the three languages: Registration:email.body needs both {{idNum}} and {{uniqueId}},
 * and its \n puts each on its own line. Twin titles under Registration and CorvenaOrg are separate
 * copies.
 */
export const loginTexts = {
  'loginScreens:Accessibility.image.top': { he: 'איור פתיחה', en: 'Opening illustration', ar: 'رسم افتتاحي' },
  'loginScreens:Accessibility.image.bottom': {
    he: 'איור של קו רקיע עירוני',
    en: 'A city skyline',
    ar: 'رسم لأفق المدينة',
  },

  'login:topBar.title': { he: 'כניסה לחשבון', en: 'Log in to your account', ar: 'الدخول إلى حسابك' },
  'login:EmailInput.label': { he: 'כתובת מייל', en: 'Email address', ar: 'البريد الإلكتروني' },
  'login:PasswordInput.label': { he: 'סיסמה', en: 'Password', ar: 'كلمة المرور' },
  'login:ForgotPassword': { he: 'שכחתי סיסמה', en: 'Forgot your password?', ar: 'نسيت كلمة المرور؟' },
  'login:loginButton': { he: 'כניסה', en: 'Log in', ar: 'دخول' },
  'login:failed': {
    he: 'לא הצלחנו להכניס אותך. כדאי לנסות שוב בעוד רגע.',
    en: 'We couldn’t log you in. Please try again in a moment.',
    ar: 'لم نتمكن من تسجيل دخولك. يُرجى المحاولة مجددًا بعد قليل.',
  },
  'login:apple.signIn': { he: 'כניסה עם Apple', en: 'Sign in with Apple', ar: 'تسجيل الدخول باستخدام Apple' },
  'login:apple.signUp': { he: 'הרשמה עם Apple', en: 'Sign up with Apple', ar: 'إنشاء حساب باستخدام Apple' },
  'login:facebook.noSuchUser': {
    he: 'לא מצאנו משתמש שמחובר לחשבון הפייסבוק הזה. אפשר להיכנס במייל או להירשם.',
    en: 'No user is linked to this Facebook account. Log in by email, or sign up.',
    ar: 'لا يوجد مستخدم مرتبط بحساب فيسبوك هذا. يمكنك الدخول بالبريد الإلكتروني أو التسجيل.',
  },
  'login:unknownAccount.title': {
    he: 'עדיין אין חשבון עם הכניסה הזאת',
    en: 'No account with this login yet',
    ar: 'لا يوجد بعد حساب بطريقة الدخول هذه',
  },
  'login:unknownAccount.description': {
    he: 'נרשמת בדרך אחרת? כדאי להיכנס באותה הדרך: המטבעות שלך נמצאים שם.',
    en: 'Signed up another way? Log in that way: your coins are there.',
    ar: 'هل سجّلت بطريقة أخرى؟ يُفضّل الدخول بها: عملاتك هناك.',
  },
  'login:unknownAccount.signUp': { he: 'הרשמה', en: 'Sign up', ar: 'إنشاء حساب' },
  'register:PasswordInput.label': { he: 'סיסמה', en: 'Password', ar: 'كلمة المرور' },
  'register:accessibility.email.label': { he: 'כתובת מייל', en: 'Email address', ar: 'البريد الإلكتروني' },
  'register:accessibility.password.label': { he: 'סיסמה', en: 'Password', ar: 'كلمة المرور' },
  'register:merovaSpecialPasswordText': {
    he: 'לפחות 8 תווים: גם אות באנגלית וספרה, ובלי רווחים',
    en: '8 or more characters, a letter and a digit, no spaces',
    ar: '8 خانات على الأقل، بينها حرف لاتيني ورقم، بلا مسافات',
  },
  'Registration:Login.title': { he: 'טוב שחזרת!', en: 'Welcome back!', ar: 'أهلًا بعودتك!' },
  'Registration:Login.subtitle': {
    he: 'המטבעות שלך כבר מחכים',
    en: 'Your coins are waiting for you',
    ar: 'عملاتك بانتظارك',
  },
  'Registration:Login.button': { he: 'כניסה', en: 'Log in', ar: 'دخول' },
  'Registration:LoginOrRegister.PendrixButtonFacebook': {
    he: 'המשך עם פייסבוק',
    en: 'Continue with Facebook',
    ar: 'المتابعة عبر فيسبوك',
  },
  'Registration:OrElement.text': { he: 'או', en: 'or', ar: 'أو' },

  'CorvenaOrg:LoginOptions.title': {
    he: 'איך נוח לך להיכנס?',
    en: 'How would you like to log in?',
    ar: 'اختيار طريقة الدخول',
  },
  'CorvenaOrg:LoginOptions.description': {
    he: 'כדאי לבחור באותה דרך שבה נרשמת',
    en: 'Choose the way you signed up with',
    ar: 'يُرجى اختيار الطريقة التي استُخدمت عند التسجيل',
  },
  'CorvenaOrg:LoginOptions.email': { he: 'המשך עם מייל', en: 'Continue with email', ar: 'المتابعة بالبريد الإلكتروني' },
  'CorvenaOrg:LoginOptions.facebook': {
    he: 'המשך עם פייסבוק',
    en: 'Continue with Facebook',
    ar: 'المتابعة عبر فيسبوك',
  },
  'CorvenaOrg:Login.title': { he: 'טוב שחזרת!', en: 'Welcome back!', ar: 'أهلًا بعودتك!' },
  'CorvenaOrg:Login.subtitle': {
    he: 'רק מייל וסיסמה, וממשיכים לצעוד',
    en: 'Just your email and password, and you’re on your way',
    ar: 'البريد الإلكتروني وكلمة المرور فقط، ونواصل المشي',
  },
  'CorvenaOrg:Login:EmailInput.placeholder': { he: 'כתובת מייל', en: 'Email address', ar: 'البريد الإلكتروني' },
  'CorvenaOrg:Login:PasswordInput.placeholder': { he: 'סיסמה', en: 'Password', ar: 'كلمة المرور' },
  'CorvenaOrg:Login:button.text': { he: 'כניסה', en: 'Log in', ar: 'دخول' },
  'CorvenaOrg:Login:apple:error:noSuchUser': {
    he: 'לא מצאנו משתמש שמחובר לחשבון Apple הזה. אפשר להיכנס במייל או להירשם.',
    en: 'No user is linked to this Apple account. Log in by email, or sign up.',
    ar: 'لا يوجد مستخدم مرتبط بحساب Apple هذا. يمكنك الدخول بالبريد الإلكتروني أو التسجيل.',
  },

  'Login:Alert.emptyPassword.text': {
    he: 'צריך להזין סיסמה',
    en: 'Please enter your password',
    ar: 'يُرجى إدخال كلمة المرور',
  },
  'Login:Alert.emptyEmail.text': {
    he: 'צריך להזין כתובת מייל',
    en: 'Please enter your email address',
    ar: 'يُرجى إدخال البريد الإلكتروني',
  },
  'Login:Alert.wrongPasswordEmail.text': {
    he: 'המייל או הסיסמה אינם נכונים',
    en: 'That email or password isn’t right',
    ar: 'البريد الإلكتروني أو كلمة المرور غير صحيحة',
  },
  'Login:Alert.wrongPasswordEmail.subText': { he: 'פנייה לתמיכה', en: 'Contact support', ar: 'التواصل مع الدعم' },
  'Login:Alert.wrongPasswordEmail.subText1': {
    he: 'עדיין יש בעיה?',
    en: 'Still stuck?',
    ar: 'ما زالت المشكلة قائمة؟',
  },
  'Login:Alert.wrongPasswordEmail.subText2': { he: '– נשמח לעזור.', en: 'and we’ll help.', ar: '– يسعدنا أن نساعد.' },
  'Login:Alert.noMatchingFacebookUserFoundWithIdNum.text': {
    he: 'חשבון הפייסבוק הזה אינו מחובר לתעודת הזהות שהזנת',
    en: 'This Facebook account isn’t linked to the ID number you entered',
    ar: 'حساب فيسبوك هذا غير مرتبط برقم الهوية الذي أدخلته',
  },
  'Login:Alert.noMatchingAppleUserFoundWithIdNum.text': {
    he: 'חשבון Apple הזה אינו מחובר לתעודת הזהות שהזנת',
    en: 'This Apple account isn’t linked to the ID number you entered',
    ar: 'حساب Apple هذا غير مرتبط برقم الهوية الذي أدخلته',
  },
  'Login:Alert.uniqueIdInvalid.text': {
    he: 'הטלפון הזה כבר משויך לחשבון {{appName}} אחר',
    en: 'This phone already belongs to another {{appName}} account',
    ar: 'هذا الهاتف مرتبط بحساب {{appName}} آخر',
  },
  'Login:Alert.rateLimiterExceeded.text': {
    he: 'היו יותר מדי ניסיונות. אפשר לנסות שוב בעוד כמה דקות.',
    en: 'Too many attempts. Please try again in a few minutes.',
    ar: 'محاولات كثيرة جدًا. يُرجى المحاولة بعد بضع دقائق.',
  },
  'Login:email.invalidUniqueId.title': {
    he: 'הטלפון שלי משויך לחשבון אחר',
    en: 'My phone belongs to another account',
    ar: 'هاتفي مرتبط بحساب آخر',
  },
  'Login:email.invalidUniqueId.text': {
    he: 'שלום, הטלפון שלי משויך לחשבון אחר ואשמח לעזרה.\nמזהה המכשיר: {{uniqueId}}',
    en: 'Hello, my phone belongs to another account and I’d like some help.\nDevice ID: {{uniqueId}}',
    ar: 'مرحبًا، هاتفي مرتبط بحساب آخر وأحتاج إلى مساعدة.\nمعرّف الجهاز: {{uniqueId}}',
  },
  'Registration:email.title': {
    he: 'עזרה בכניסה לאפליקציה',
    en: 'Help with getting into the app',
    ar: 'مساعدة في الدخول إلى التطبيق',
  },
  'Registration:email.body': {
    he: 'שלום, הכניסה לאפליקציה לא מצליחה לי.\nתעודת זהות: {{idNum}}\nמזהה המכשיר: {{uniqueId}}',
    en: 'Hello, I can’t get into the app.\nID number: {{idNum}}\nDevice ID: {{uniqueId}}',
    ar: 'مرحبًا، لا أستطيع الدخول إلى التطبيق.\nرقم الهوية: {{idNum}}\nمعرّف الجهاز: {{uniqueId}}',
  },
  'Registration:Alert.generalError.contactUs': { he: 'יצירת קשר', en: 'Write to us', ar: 'مراسلتنا' },
  'Registration:Alert.emptyPassword.text': {
    he: 'צריך לבחור סיסמה',
    en: 'Please choose a password',
    ar: 'يُرجى اختيار كلمة مرور',
  },
  'Registration:Alert.emptyEmail.text': {
    he: 'צריך להזין כתובת מייל',
    en: 'Please enter your email address',
    ar: 'يُرجى إدخال البريد الإلكتروني',
  },
  'Registration:Alert.incorrectEmail.text': {
    he: 'כתובת המייל אינה תקינה',
    en: 'That email address doesn’t look right',
    ar: 'عنوان البريد الإلكتروني غير صالح',
  },
  'Registration:Alert.existEmail.text': {
    he: 'כבר יש חשבון עם כתובת המייל הזו',
    en: 'There’s already an account with this email',
    ar: 'يوجد حساب بهذا البريد الإلكتروني',
  },
  'Registration:Alert.not8DigitPassword.text': {
    he: 'הסיסמה צריכה לכלול לפחות 8 תווים',
    en: 'Your password needs at least 8 characters',
    ar: 'يجب أن تتكوّن كلمة المرور من 8 خانات على الأقل',
  },
  'Registration:Alert.existsUniqueId.text': {
    he: 'כבר נפתח חשבון מהטלפון הזה',
    en: 'An account was already opened on this phone',
    ar: 'سبق أن فُتح حساب من هذا الهاتف',
  },
  'Registration:Alert.passwordHasSpaces.text': {
    he: 'אין רווחים בסיסמה. אפשר להפריד במקף.',
    en: 'A password has no spaces. Try a dash instead.',
    ar: 'لا توجد مسافات في كلمة المرور. يمكن استخدام شرطة بدلًا منها.',
  },
  'Registration:Alert.unsecurePassword.text': {
    he: 'הסיסמה צריכה לכלול אות באנגלית וספרה.',
    en: 'Your password needs a letter (A to Z) and a digit.',
    ar: 'يجب أن تضم كلمة المرور حرفًا لاتينيًا ورقمًا.',
  },

  'userWasDeleted:title': { he: 'החשבון הזה נמחק', en: 'This account was deleted', ar: 'حُذف هذا الحساب' },
  /** @provisional Service */
  'userWasDeleted:description': {
    he: 'אם זו טעות, או שמתחשק לך לחזור, אפשר לכתוב לנו ונעזור.',
    en: 'If that’s a mistake, or you’d like to come back, write to us and we’ll help.',
    ar: 'إذا كان ذلك خطأً أو رغبت في العودة، تسعدنا رسالتك وسنساعدك.',
  },
  'userWasDeleted:mailSubject': { he: 'החשבון שלי נמחק', en: 'My account was deleted', ar: 'حُذف حسابي' },
} satisfies TextTable;

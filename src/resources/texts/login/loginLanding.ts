/*
 * Supplies the wording for the screens where a person chooses between a new account, an existing
 * one and joining through an organisation, plus the two ID number entry screens under halvrenLogin
 * and tuslanLogin. A key selects an entry and a language code selects the string in it. No entry
 * takes a placeholder, so the strings can be shown as they are. Several sentences are cut into
 * numbered pieces that only make sense when displayed together and in order. Some keys share the
 * Registration prefix with the table in login.ts, so a prefix alone doesn't tell which table holds
 * a text.
 */
import type { TextTable } from '../types';

export const loginLandingTexts = {
  'Registration:LoginOrRegister.title': {
    he: 'כל צעד שווה יותר',
    en: 'Every step is worth more',
    ar: 'كل خطوة تساوي أكثر',
  },
  'Registration:LoginOrRegister.subtitle': {
    he: 'הולכים, צוברים מטבעות ונהנים מהטבות',
    en: 'Walk, collect coins and enjoy the offers',
    ar: 'نمشي ونجمع العملات ونستمتع بالعروض',
  },
  'Registration:LoginOrRegister.newUser.button': {
    he: 'פתיחת חשבון חדש',
    en: 'Create an account',
    ar: 'إنشاء حساب جديد',
  },
  'Registration:LoginOrRegister.login.button': {
    he: 'כבר יש לי חשבון',
    en: 'I already have an account',
    ar: 'لديّ حساب',
  },
  'Registration:LoginOrRegister.pendrixGlobal.button': {
    he: 'מחוץ לישראל? לגרסה הבין־לאומית',
    en: 'Outside Israel? Go international',
    ar: 'خارج البلاد؟ إلى النسخة الدولية',
  },
  'Registration:OrgButton.text1': { he: 'הצטרפות', en: 'Join through', ar: 'الانضمام' },
  'Registration:OrgButton.text2': { he: 'דרך ארגון', en: 'an organisation', ar: 'عبر مؤسسة' },
  'sorvikLanding:title': {
    he: 'חיים בריאים, צעד אחר צעד',
    en: 'A healthy life, step by step',
    ar: 'حياة صحية، خطوة بخطوة',
  },
  'sorvikLanding:subtitle': {
    he: 'הרגלים טובים הופכים למטבעות ולהטבות',
    en: 'Good habits turn into coins and coupons',
    ar: 'العادات الجيدة تتحوّل إلى عملات وقسائم',
  },

  'loginOrRegisterOrganization:title': {
    he: 'צועדים יחד עם הארגון',
    en: 'Walk with your organisation',
    ar: 'نمشي مع زملائنا في المؤسسة',
  },
  'loginOrRegisterOrganization:subtitle': {
    he: 'תחרויות, קבוצות והטבות במיוחד בשבילך',
    en: 'Competitions, groups and offers made for you',
    ar: 'مسابقات ومجموعات وعروض مخصّصة لك',
  },
  'loginOrRegisterOrganization:newUserButton': {
    he: 'זו הפעם הראשונה שלי',
    en: 'It’s my first time',
    ar: 'هذه أول مرة لي',
  },
  'loginOrRegisterOrganization:codeButton': {
    he: 'כניסה מהירה עם קוד ארגון',
    en: 'Quick entry with a code',
    ar: 'دخول سريع برمز المؤسسة',
  },
  'loginOrRegisterOrganization:modal.title': { he: 'רגע לפני שממשיכים', en: 'Before we go on', ar: 'قبل أن نتابع' },
  'loginOrRegisterOrganization:modal.description': {
    he: 'ההרשמה הזו מיועדת',
    en: 'This sign-up is only for people',
    ar: 'هذا التسجيل مخصّص',
  },
  'loginOrRegisterOrganization:modal.description1': {
    he: 'למי שעוד אין להם חשבון.',
    en: 'who have no account yet.',
    ar: 'لمن ليس لديهم حساب بعد.',
  },
  'loginOrRegisterOrganization:modal.description2': {
    he: 'נרשמת בעבר? כדאי להיכנס לחשבון',
    en: 'Signed up before? Log in,',
    ar: 'لديك حساب؟ يمكن الدخول إليه',
  },
  'loginOrRegisterOrganization:modal.description3': {
    he: 'ולהצטרף לארגון מהתפריט.',
    en: 'then join from the menu.',
    ar: 'ثم الانضمام إلى المؤسسة من القائمة.',
  },
  'loginOrRegisterOrganization:modal.confirmNewUserButton': { he: 'אין לי חשבון', en: 'I’m new', ar: 'حساب جديد' },
  'loginOrRegisterOrganization:modal.registeredUserButton': { he: 'כבר נרשמתי', en: 'Log me in', ar: 'سجّلت سابقًا' },

  'halvrenLogin:explanationText.line1': {
    he: 'ברוכים הבאים להלברן',
    en: 'Welcome to Halvren',
    ar: 'أهلًا بك في هالفرن',
  },
  'halvrenLogin:explanationText.line2': {
    he: 'תוכנית הכושר וההטבות של חברי הארגון.',
    en: 'Fitness and offers, just for our members.',
    ar: 'برنامج اللياقة والعروض لأعضاء المنظمة.',
  },
  'halvrenLogin:explanationText.line3': {
    he: 'כדי להתחיל, נבדוק את הזכאות שלך',
    en: 'To get started, we’ll check your membership',
    ar: 'للبدء، سنتحقق من عضويتك',
  },
  'halvrenLogin:explanationText.line4': {
    he: 'לפי מספר תעודת הזהות.',
    en: 'by your ID number.',
    ar: 'بحسب رقم الهوية.',
  },
  'halvrenLogin:idNumInput.placeholder': { he: 'מספר תעודת זהות', en: 'ID number', ar: 'رقم الهوية' },
  'halvrenLogin:errorText.noSuchId': {
    he: 'צריך להזין מספר תעודת זהות תקין',
    en: 'Please enter a valid ID number',
    ar: 'يُرجى إدخال رقم هوية صحيح',
  },
  'halvrenLogin:errorText.loginRateLimiterIsExceeded': {
    he: 'היו יותר מדי ניסיונות. אפשר לנסות שוב בעוד כמה דקות.',
    en: 'Too many attempts. Please try again in a few minutes.',
    ar: 'محاولات كثيرة جدًا. يُرجى المحاولة بعد بضع دقائق.',
  },

  'tuslanLogin:title': { he: 'ברוכים הבאים לטוסלן', en: 'Welcome to Tuslan', ar: 'أهلًا بك في توسلان' },
  'tuslanLogin:explanationText': {
    he: 'כדי להתחיל, נבדוק את הזכאות שלך לפי מספר תעודת הזהות',
    en: 'To get started, we’ll check that you’re eligible by your ID number',
    ar: 'للبدء، سنتحقق من استحقاقك بحسب رقم الهوية',
  },
  'tuslanLogin:idNumInput.placeholder': { he: 'מספר תעודת זהות', en: 'ID number', ar: 'رقم الهوية' },
  'tuslanLogin:continueBtn.text': { he: 'המשך', en: 'Continue', ar: 'متابعة' },
  'tuslanLogin:errorText.noSuchId': {
    he: 'צריך להזין מספר תעודת זהות תקין',
    en: 'Please enter a valid ID number',
    ar: 'يُرجى إدخال رقم هوية صحيح',
  },
  'tuslanLogin:errorText.loginRateLimiterIsExceeded': {
    he: 'היו יותר מדי ניסיונות. אפשר לנסות שוב בעוד כמה דקות.',
    en: 'Too many attempts. Please try again in a few minutes.',
    ar: 'محاولات كثيرة جدًا. يُرجى المحاولة بعد بضع دقائق.',
  },
  'tuslanLogin:errorText.generalError': {
    he: 'לא הצלחנו לבדוק את המספר. כדאי לנסות שוב.',
    en: 'We couldn’t check that number. Please try again.',
    ar: 'لم نتمكن من فحص الرقم. يُرجى المحاولة مجددًا.',
  },
} satisfies TextTable;

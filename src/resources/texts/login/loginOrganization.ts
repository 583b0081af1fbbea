/*
 * Supplies the wording for joining through an organisation: entering its code, switching between
 * the Israeli and international apps when the code belongs to the other one, identifying oneself,
 * choosing groups and confirming them. Failed identification has its own family of texts, from the
 * error on the screen to the subject and body of a mail to support. Entries are found by exact key
 * and then by language, and the mail texts also need their double-brace values filled in. Some
 * organisations have wording of their own, marked by a name inside the key or at its end, and key
 * lookups are case-sensitive: QZN is in capitals, vrx is not.
 */
import type { TextTable } from '../types';

export const loginOrganizationTexts = {
  'selectOrganization:title': { he: 'מה קוד הארגון שלך?', en: 'What’s your organisation code?', ar: 'ما رمز مؤسستك؟' },
  'selectOrganization:subtitle': {
    he: 'הקוד מופיע בהזמנה שקיבלת מהארגון',
    en: 'You’ll find it in your invitation',
    ar: 'الرمز موجود في الدعوة التي وصلتك من المؤسسة',
  },
  'selectOrganization:placeholder': { he: 'קוד ארגון', en: 'Organisation code', ar: 'رمز المؤسسة' },
  'selectOrganization:button': { he: 'המשך', en: 'Continue', ar: 'متابعة' },
  'selectOrganization:button.next': { he: 'הבא', en: 'Next', ar: 'التالي' },
  'selectOrganization:button.noCode': { he: 'אין לי קוד', en: 'I don’t have a code', ar: 'ليس لديّ رمز' },
  'selectOrganization:notGlobalOrganization:title': {
    he: 'הארגון הזה נמצא בישראל',
    en: 'This organisation is in Israel',
    ar: 'هذه المؤسسة في إسرائيل',
  },
  'selectOrganization:notGlobalOrganization:description': {
    he: 'הקוד שייך לאפליקציה הישראלית. נעבור אליה, ושם אפשר להזין אותו שוב.',
    en: 'Your code belongs to the Israeli app, which is in Hebrew. We’ll switch over, and you can enter it there.',
    ar: 'الرمز تابع للتطبيق الإسرائيلي، وهو بالعبرية. سننتقل إليه، وهناك يمكنك إدخاله مجددًا.',
  },
  'selectOrganization:notGlobalOrganization:button': {
    he: 'מעבר לאפליקציה הישראלית',
    en: 'Switch to the Israeli app',
    ar: 'الانتقال إلى التطبيق الإسرائيلي',
  },
  'selectOrganization:notLocalOrganization:title': {
    he: 'זה ארגון בין־לאומי',
    en: 'This is an international organisation',
    ar: 'هذه مؤسسة دولية',
  },
  'selectOrganization:notLocalOrganization:description': {
    he: 'הקוד שייך לגרסה הבין־לאומית, באנגלית. נעבור אליה, ושם אפשר להזין אותו שוב.',
    en: 'Your code belongs to the international app. We’ll switch over, and you can enter it there.',
    ar: 'الرمز تابع للنسخة الدولية بالإنجليزية. سننتقل إليها، وهناك يمكنك إدخاله مجددًا.',
  },
  'selectOrganization:notLocalOrganization:button': {
    he: 'מעבר לגרסה הבין־לאומית',
    en: 'Switch to the international app',
    ar: 'الانتقال إلى النسخة الدولية',
  },
  'auth:organizationCodePopup.inputLabel': { he: 'קוד ארגון', en: 'Organisation code', ar: 'رمز المؤسسة' },
  'auth:organizationCodePopup.cancel': { he: 'ביטול', en: 'Cancel', ar: 'إلغاء' },
  'auth:uiStoreLoginOrRegister.errorMsg': {
    he: 'לא מצאנו ארגון עם הקוד הזה',
    en: 'We couldn’t find an organisation with this code',
    ar: 'لم نعثر على مؤسسة بهذا الرمز',
  },
  'auth:uiStoreOrgCodeRateLimiterIsExceeded.errorMsg': {
    he: 'היו יותר מדי ניסיונות. אפשר לנסות שוב בעוד כמה דקות.',
    en: 'Too many attempts. Please try again in a few minutes.',
    ar: 'محاولات كثيرة جدًا. يُرجى المحاولة بعد بضع دقائق.',
  },

  'loginOrRegister:title.upper': { he: 'ברוכים הבאים!', en: 'Welcome!', ar: 'أهلًا وسهلًا!' },
  'loginOrRegister:title.lower': {
    he: 'כאן הצעדים שלך הופכים להטבות',
    en: 'This is where your steps become coupons',
    ar: 'هنا تتحوّل خطواتك إلى قسائم',
  },
  'organizationLogin:title': {
    he: 'רק נוודא שאנחנו מכירים',
    en: 'Let’s find you on the list',
    ar: 'لنتأكد من وجودك في القائمة',
  },
  'organizationLogin:employeeIdentifier': {
    he: 'המזהה שלך בארגון',
    en: 'Your ID at the organisation',
    ar: 'معرّفك في المؤسسة',
  },
  'organizationLogin:goToLogin': { he: 'כבר יש לי חשבון', en: 'I already have an account', ar: 'لديّ حساب' },
  'organizationLogin:goToRegistration': {
    he: 'הרשמה בלי ארגון',
    en: 'Sign up without an organisation',
    ar: 'التسجيل بدون مؤسسة',
  },
  'organizationLogin:tuslan.textExplain': {
    he: 'חברי טוסלן נהנים מהטבות משלהם. נזהה אותך לפי תעודת הזהות.',
    en: 'Tuslan members get offers of their own. We’ll find you by your ID number.',
    ar: 'لأعضاء توسلان عروض خاصة. سنتعرّف عليك برقم الهوية.',
  },
  'organizationLogin:strandel.textExplain': {
    he: 'סטרנדל מזמינה אותך לצעוד עם הצוות. נשאר רק להזדהות.',
    en: 'Strandel invites you to walk with the team. Just tell us who you are.',
    ar: 'ستراندل تدعوك للمشي مع الفريق. بقي فقط التعريف بنفسك.',
  },
  'organizationLogin:tuvrel.textExplain': {
    he: 'תוכנית הבריאות של טוברל מחכה לך. נשאר רק להזדהות.',
    en: 'Tuvrel’s wellness programme is waiting. Just tell us who you are.',
    ar: 'برنامج الصحة في توفريل بانتظارك. بقي فقط التعريف بنفسك.',
  },
  'organizationLogin:QZN.textExplain': {
    he: 'עובדי QZN צוברים מטבעות על כל צעד. נשאר רק להזדהות.',
    en: 'People at QZN earn coins for every step. Just tell us who you are.',
    ar: 'موظفو QZN يجمعون العملات مع كل خطوة. بقي فقط التعريف بنفسك.',
  },
  'organizationLogin:vrx.textExplain': {
    he: 'אתגר הצעדים של VRX יוצא לדרך. נשאר רק להזדהות.',
    en: 'The VRX step challenge is on. Just tell us who you are.',
    ar: 'انطلق تحدي الخطوات في VRX. بقي فقط التعريف بنفسك.',
  },
  'organizationLogin:ludrane.textExplain': {
    he: 'בלודריין זזים יחד. נשאר רק להזדהות ולהצטרף.',
    en: 'At Ludrane we move together. Tell us who you are to join in.',
    ar: 'في لودرين نتحرّك معًا. بقي فقط التعريف بنفسك.',
  },
  'organizationLogin:jkw.textExplain': {
    he: 'ההטבות של עובדי JKW במרחק כמה צעדים. נשאר רק להזדהות.',
    en: 'JKW’s staff offers are a few steps away. Just tell us who you are.',
    ar: 'عروض موظفي JKW على بُعد خطوات. بقي فقط التعريف بنفسك.',
  },
  'organizationLogin:xnb.textExplain': {
    he: 'מועדון ההליכה של XNB פתוח בפניך. נשאר רק להזדהות.',
    en: 'XNB’s walking club is open to you. Just tell us who you are.',
    ar: 'نادي المشي في XNB مفتوح لك. بقي فقط التعريف بنفسك.',
  },
  'organizationLogin:dovrane.textExplain': {
    he: 'דובריין מתגמלת אותך על אורח חיים פעיל. נשאר רק להזדהות.',
    en: 'Dovrane rewards you for staying active. Just tell us who you are.',
    ar: 'دوفرين تكافئك على نمط حياة نشيط. بقي فقط التعريف بنفسك.',
  },
  'organizationLogin:hovick.textExplain': {
    he: 'הקולגות מהוביק כבר צועדים. נשאר רק להזדהות ולהצטרף.',
    en: 'Your Hovick colleagues are already walking. Tell us who you are to join them.',
    ar: 'زملاؤك في هوفيك بدأوا المشي. بقي فقط التعريف بنفسك.',
  },
  'organizationLogin:pantrel.textExplain': {
    he: 'בפנטרל כל צעד נחשב. נשאר רק להזדהות.',
    en: 'At Pantrel every step counts. Just tell us who you are.',
    ar: 'في بانتريل كل خطوة تُحتسب. بقي فقط التعريف بنفسك.',
  },

  'organizationLogin:uiStoreOrg.errorMsg.empty': {
    he: 'צריך למלא את השדה כדי להמשיך',
    en: 'Please fill in the field to continue',
    ar: 'يُرجى تعبئة الحقل للمتابعة',
  },
  'organizationLogin:uiStoreOrg.errorMsg3': {
    he: 'לא הצלחנו לבדוק את הפרטים. כדאי לנסות שוב.',
    en: 'We couldn’t check your details. Please try again.',
    ar: 'لم نتمكن من فحص التفاصيل. يُرجى المحاولة مجددًا.',
  },
  'organizationLogin:uiStoreOrg.errorMsg4': {
    he: 'כבר יש חשבון עם תעודת הזהות הזו.',
    en: 'There’s already an account with this ID number.',
    ar: 'يوجد حساب برقم الهوية هذا.',
  },
  'organizationLogin:uiStoreOrg.errorMsg5': {
    he: 'תעודת הזהות לא מופיעה ברשימת הארגון.',
    en: 'This ID number isn’t on the organisation’s list.',
    ar: 'رقم الهوية غير موجود في قائمة المؤسسة.',
  },
  'organizationLogin:uiStoreOrg.errorMsg6': {
    he: 'לא הצלחנו לבדוק את תעודת הזהות. כדאי לנסות שוב.',
    en: 'We couldn’t check your ID number. Please try again.',
    ar: 'لم نتمكن من فحص رقم الهوية. يُرجى المحاولة مجددًا.',
  },
  'organizationLogin:uiStoreOrg.errorMsg7': {
    he: 'מספר העובד לא מופיע ברשימת הארגון.',
    en: 'This employee number isn’t on the organisation’s list.',
    ar: 'رقم الموظف غير موجود في قائمة المؤسسة.',
  },
  'organizationLogin:uiStoreOrg.errorMsg7.drexmor': {
    he: 'המספר לא מופיע ברשימה של דרקסמור. מספר העובד שלך מודפס על התג.',
    en: 'Drexmor doesn’t list this number. You’ll find yours on your badge.',
    ar: 'الرقم غير موجود في قائمة دريكسمور. رقمك مكتوب على بطاقة الموظف.',
  },
  'organizationLogin:uiStoreOrg.errorMsg8': {
    he: 'כבר יש חשבון עם מספר העובד הזה.',
    en: 'There’s already an account with this employee number.',
    ar: 'يوجد حساب برقم الموظف هذا.',
  },
  'organizationLogin:uiStoreOrg.errorMsg9': {
    he: 'כבר יש חשבון עם מספר הנייד הזה.',
    en: 'There’s already an account with this mobile number.',
    ar: 'يوجد حساب برقم الهاتف هذا.',
  },
  'organizationLogin:uiStoreOrg.errorMsg10': {
    he: 'מספר הנייד לא מופיע ברשימת הארגון.',
    en: 'This mobile number isn’t on the organisation’s list.',
    ar: 'رقم الهاتف غير موجود في قائمة المؤسسة.',
  },
  'organizationLogin:uiStoreOrg.errorMsg11': {
    he: 'קוד המשתמש לא מופיע ברשימת הארגון.',
    en: 'This user code isn’t on the organisation’s list.',
    ar: 'رمز المستخدم غير موجود في قائمة المؤسسة.',
  },
  'organizationLogin:uiStoreOrg.errorMsg12': {
    he: 'כבר יש חשבון עם קוד המשתמש הזה.',
    en: 'There’s already an account with this user code.',
    ar: 'يوجد حساب برمز المستخدم هذا.',
  },
  'organizationLogin:uiStoreOrg.errorMsg13': {
    he: 'תעודת הזהות הזו כבר משויכת למשתמש אחר.',
    en: 'This ID number already belongs to another user.',
    ar: 'رقم الهوية هذا مرتبط بمستخدم آخر.',
  },
  'organizationLogin:idNumRateLimiterIsExceeded.errorMsg': {
    he: 'היו יותר מדי ניסיונות. אפשר לנסות שוב בעוד כמה דקות.',
    en: 'Too many attempts. Please try again in a few minutes.',
    ar: 'محاولات كثيرة جدًا. يُرجى المحاولة بعد بضع دقائق.',
  },
  'organizationLogin:errorPopup.contactMsg': {
    he: 'לעזרה אפשר לכתוב לנו:',
    en: 'For help, write to',
    ar: 'للمساعدة يمكن مراسلتنا:',
  },
  'organizationLogin:errorPopup.contactMsg.drexmor': {
    he: 'צוות הרווחה של דרקסמור ישמח לעזור:',
    en: 'Drexmor’s wellbeing team can help:',
    ar: 'يسعد فريق الرفاه في دريكسمور بمساعدتك:',
  },
  'organizationLogin:errorPopup.loginIdNum': { he: 'תעודת זהות', en: 'ID number', ar: 'رقم الهوية' },
  'organizationLogin:errorPopup.loginEployeeNumber': { he: 'מספר עובד', en: 'Employee number', ar: 'رقم الموظف' },
  'organizationLogin:errorPopup.loginEmployeeNumber': { he: 'מספר עובד', en: 'Employee number', ar: 'رقم الموظف' },
  'organizationLogin:errorPopup.loginMobilePhone': { he: 'טלפון נייד', en: 'Mobile number', ar: 'الهاتف المحمول' },
  'organizationLogin:errorPopup.loginUserName': { he: 'קוד משתמש', en: 'User code', ar: 'رمز المستخدم' },
  // A help desk may sort its mail by the English of the next two.
  'organizationLogin:errorPopup.subjectForSupportMailidentifierRateLimiterIsExceeded': {
    he: 'לא הצלחתי להיכנס אל {{organizationName}} עם {{loginType}} {{loginTypeValue}} - חריגה ממספר הניסיונות',
    en: "I wasn't able to enter to {{organizationName}} with {{loginType}} {{loginTypeValue}} - Attempts limit exceeded",
    ar: 'لم أتمكن من الدخول إلى {{organizationName}} بواسطة {{loginType}} {{loginTypeValue}} - تجاوز عدد المحاولات',
  },
  'organizationLogin:errorPopup.subjectForSupportMailidNumRateLimiterIsExceeded': {
    he: 'לא הצלחתי להיכנס אל {{organizationName}} עם {{loginType}} {{loginTypeValue}} - חריגה ממספר הניסיונות',
    en: "I wasn't able to enter to {{organizationName}} with {{loginType}} {{loginTypeValue}} - Attempts limit exceeded",
    ar: 'لم أتمكن من الدخول إلى {{organizationName}} بواسطة {{loginType}} {{loginTypeValue}} - تجاوز عدد المحاولات',
  },
  'organizationLogin:errorPopup.subjectForSupportMailLogInValueDoNotExists': {
    he: 'לא הצלחתי להיכנס אל {{organizationName}} עם {{loginType}} {{loginTypeValue}} - לא ברשימה',
    en: 'I couldn’t join {{organizationName}} with {{loginType}} {{loginTypeValue}} - Not on the list',
    ar: 'لم أتمكن من الدخول إلى {{organizationName}} بواسطة {{loginType}} {{loginTypeValue}} - غير موجود في القائمة',
  },
  'organizationLogin:errorPopup.subjectForSupportMailLogInValueAlreadyExist': {
    he: 'לא הצלחתי להיכנס אל {{organizationName}} עם {{loginType}} {{loginTypeValue}} - כבר רשום',
    en: 'I couldn’t join {{organizationName}} with {{loginType}} {{loginTypeValue}} - Already registered',
    ar: 'لم أتمكن من الدخول إلى {{organizationName}} بواسطة {{loginType}} {{loginTypeValue}} - مسجّل مسبقًا',
  },
  'organizationLogin:errorPopup.body1': {
    he: 'שלום, אשמח לעזרה בהצטרפות. תעודת הזהות שלי: {{identifier}}',
    en: 'Hello, I’d like help joining. My ID number is {{identifier}}',
    ar: 'مرحبًا، أحتاج إلى مساعدة في الانضمام. رقم هويتي: {{identifier}}',
  },
  'organizationLogin:errorPopup.body2': {
    he: 'שלום, אשמח לעזרה בהצטרפות. מספר הנייד שלי: {{identifier}}',
    en: 'Hello, I’d like help joining. My mobile number is {{identifier}}',
    ar: 'مرحبًا، أحتاج إلى مساعدة في الانضمام. رقم هاتفي: {{identifier}}',
  },
  'organizationLogin:errorPopup.body3': {
    he: 'שלום, אשמח לעזרה בהצטרפות. מספר העובד שלי: {{identifier}}',
    en: 'Hello, I’d like help joining. My employee number is {{identifier}}',
    ar: 'مرحبًا، أحتاج إلى مساعدة في الانضمام. رقم الموظف الخاص بي: {{identifier}}',
  },
  'organizationLogin:errorPopup.body4': {
    he: 'שלום, אשמח לעזרה בהצטרפות. קוד המשתמש שלי: {{identifier}}',
    en: 'Hello, I’d like help joining. My user code is {{identifier}}',
    ar: 'مرحبًا، أحتاج إلى مساعدة في الانضمام. رمز المستخدم الخاص بي: {{identifier}}',
  },

  'OrganizationSelectGroup.title': {
    he: 'לאיזו קבוצה לצרף אותך?',
    en: 'Which group are you in?',
    ar: 'ما مجموعتك؟',
  },
  'OrganizationSelectGroup.errorText': {
    he: 'צריך לבחור קבוצה בכל אחד מהשדות',
    en: 'Please choose a group in every field',
    ar: 'يُرجى اختيار مجموعة في كل حقل',
  },
  'OrganizationSelectGroup.searchInput.placeholder': { he: 'חיפוש קבוצה', en: 'Search groups', ar: 'البحث عن مجموعة' },
  'OrganizationSelectGroup.choose': { he: 'בחירה מהרשימה', en: 'Choose from the list', ar: 'اختيار من القائمة' },
  'OrganizationSelectGroup.noMatch': { he: 'לא מצאנו קבוצה כזו', en: 'No group found', ar: 'لم نعثر على أي مجموعة' },
  'confirmGroups:modal.title': { he: 'הכול נכון?', en: 'Is everything right?', ar: 'هل كل شيء صحيح؟' },
  'confirmGroups:modal.description': {
    he: 'הצעדים שלך ייספרו לקבוצות שבחרת.',
    en: 'Your steps will count for the groups you chose.',
    ar: 'ستُحتسب خطواتك للمجموعات التي اخترتها.',
  },
  'confirmGroups:modal.description1': {
    he: 'כדאי לוודא את הבחירה לפני שממשיכים.',
    en: 'Check your choice before you go on.',
    ar: 'يُنصح بالتأكد من اختيارك قبل المتابعة.',
  },
  'confirmGroups:modal.confirmButton': { he: 'אישור', en: 'Confirm', ar: 'تأكيد' },
  'confirmGroups:modal.editButton': { he: 'עריכה', en: 'Edit', ar: 'تعديل' },
} satisfies TextTable;

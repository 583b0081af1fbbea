import type { TextTable } from '../types';

export const referralTexts = {
  'Referral:topbar.title': { he: 'הזמנת חברים', en: 'Invite friends', ar: 'دعوة الأصدقاء' },
  'Referral:boldTitle': {
    he: { default: 'יותר כיף לצעוד ביחד', merova: 'בריאות טובה זה מידבק' },
    en: { default: 'Walking is better together', merova: 'Good health is catching' },
    ar: { default: 'المشي أجمل معًا', merova: 'الصحة أجمل مع الأصدقاء' },
  },
  'Referral:explenationText': {
    he: 'משתפים את הקוד: חברים שמצטרפים איתו מקבלים {{coins:coins}}, וגם לך יש מה להרוויח.',
    en: 'Share your code. Friends who join with it get {{coins:coins}}, and you can earn too.',
    ar: 'يحصل كل صديق ينضم برمزك على {{coins:of coins}}، ويمكنك الربح أيضًا.',
  },
  'Referral:explenationText_isBonusToInstaller': {
    he: 'משתפים את הקוד: חברים שמצטרפים איתו מתחילים עם {{coins:coins}}, וגם לך מגיעים מטבעות.',
    en: 'Share your code. Friends who join with it start with {{coins:coins}}, and you get coins too.',
    ar: 'يبدأ كل صديق ينضم برمزك برصيد {{coins:of coins}}، ولك أيضًا عملات.',
  },
  'Referral:explenationText.merova.1': {
    he: 'חברים שמצטרפים מקבלים {{coins}}',
    en: 'Friends who join get {{coins}}',
    ar: 'يحصل من ينضم على {{coins}}',
  },
  'Referral:explenationText.merova.2': {
    he: 'וגם לך מחכה מתנה',
    en: 'and you get a gift too',
    ar: 'ولك أيضًا هدية',
  },
  'Referral:explenationText.merova.3': {
    he: 'צריך רק את הקוד שלך:',
    en: 'All they need is your code:',
    ar: 'كل ما يحتاجونه هو رمزك:',
  },
  'Referral:explenationText.merova.4': {
    he: 'אפשר להזמין כמה שרוצים',
    en: 'Invite as many as you like',
    ar: 'يمكن دعوة الجميع بلا حدود',
  },
  'Referral:explenationText.merova.5': {
    he: 'אפשר להזין את הקוד עד 24 שעות מההצטרפות.',
    en: 'The code can be entered within 24 hours of joining.',
    ar: 'يمكن إدخال الرمز خلال 24 ساعة من الانضمام.',
  },
  'Referral:explenationText.merova.old': {
    he: 'חברים שמצטרפים עם הקוד שלך מתחילים עם {{coins:coins}}.',
    en: 'Friends who join with your code get {{coins:coins}} to start with.',
    ar: 'كل من ينضم برمزك يبدأ برصيد {{coins:of coins}}.',
  },
  'Referral:merova.instructions': { he: 'שליחת הזמנה', en: 'Send an invitation', ar: 'إرسال دعوة' },
  'Referral:merova.instructions.old': { he: 'שיתוף הקוד', en: 'Share the code', ar: 'مشاركة الرمز' },
  'Referral:copyCode.instructions': {
    he: { default: 'שיתוף הקוד שלי', tuslanApp: 'שליחה לחברים' },
    en: { default: 'Share my code', tuslanApp: 'Send to friends' },
    ar: { default: 'مشاركة رمزي', tuslanApp: 'إرسال للأصدقاء' },
  },
  'Referral:copyCode.copy': { he: 'העתקה', en: 'Copy', ar: 'نسخ' },
  'Referral:copyCode.copied': { he: 'הועתק', en: 'Copied', ar: 'تم النسخ' },
  'Referral:infoPanel.friends': { he: 'חברים שהצטרפו', en: 'Friends who joined', ar: 'أصدقاء انضموا' },
  'Referral:infoPanel.coins': { he: 'מטבעות שהרווחת', en: 'Coins earned', ar: 'عملات ربحتها' },
  'Referral:share.title': { he: 'נצעד ביחד?', en: 'Come and walk with me', ar: 'لنمشِ معًا' },
  'Referral:share.dialogTitle': { he: 'שליחת ההזמנה', en: 'Send your invitation', ar: 'إرسال الدعوة' },
  'Referral:share.message': {
    he: 'אצלי צעדים הופכים להטבות. מצטרפים, ותוך 24 שעות נכנסים בתפריט האפליקציה ל״קוד מתנה״ ומזינים את הקוד שלי: {{code}}',
    en: 'I turn my steps into coupons. Join me, and within 24 hours enter my code {{code}} under “Gift code” in the app’s menu.',
    ar: 'أحوّل خطواتي إلى قسائم. للانضمام إليّ: التسجيل في التطبيق، ثم إدخال رمزي {{code}} تحت «رمز الهدية» في قائمته خلال 24 ساعة.',
  },
  'Referral:share.message_isBonusToInstaller': {
    he: 'אצלי צעדים הופכים להטבות. מצטרפים, ותוך 24 שעות נכנסים בתפריט האפליקציה ל״קוד מתנה״, מזינים {{code}} ומתחילים עם {{coins:coins}}!',
    en: 'I turn my steps into coupons. Join me, and within 24 hours enter my code {{code}} under “Gift code” in the app’s menu to get {{coins:coins}}!',
    ar: 'أحوّل خطواتي إلى قسائم. إدخال رمزي {{code}} خلال 24 ساعة من انضمامك، تحت «رمز الهدية» في قائمة التطبيق، يمنحك {{coins:of coins}} للبداية!',
  },
  'Referral:share.message.new': {
    he: 'במרובה הרגלים בריאים שווים הטבות. מצטרפים, ותוך 24 שעות נכנסים בתפריט האפליקציה ל״קוד מתנה״, מזינים {{code}} ומקבלים {{coins:coins}}!',
    en: 'Healthy habits earn me coupons with Merova. Join me, and within 24 hours enter my code {{code}} under “Gift code” in the app’s menu to get {{coins:coins}}!',
    ar: 'مع ميروفا تتحول العادات الصحية إلى قسائم. إدخال رمزي {{code}} خلال 24 ساعة من انضمامك، تحت «رمز الهدية» في قائمة التطبيق، يمنحك {{coins:of coins}}!',
  },
  'corvenaOrg:Referral:topbar.title': { he: 'מזמינים ומרוויחים', en: 'Invite and earn', ar: 'الدعوة والربح' },
  'corvenaOrg:Referral:title': {
    he: 'עמיתים שמצטרפים מקבלים {{coinsToFriend:coins}}',
    en: 'Colleagues who join get {{coinsToFriend:coins}}',
    ar: 'يحصل كل زميل ينضم على {{coinsToFriend:of coins}}',
  },
  'corvenaOrg:Referral:ReferralBody.text1': {
    he: 'מי ב{{segmentName}} עוד לא צועד איתנו?',
    en: 'Know someone at {{segmentName}} who isn’t walking with us yet?',
    ar: 'من في {{segmentName}} لم ينضم إلينا بعد؟',
  },
  'corvenaOrg:Referral:copyCode.button': { he: 'הזמנת עמיתים', en: 'Invite colleagues', ar: 'دعوة الزملاء' },
  'corvenaOrg:Referral:notice': {
    he: 'אפשר להזין את הקוד עד 24 שעות מההצטרפות.',
    en: 'The code can be entered within 24 hours of joining.',
    ar: 'يمكن إدخال الرمز خلال 24 ساعة من الانضمام.',
  },
  'corvenaOrg:Referral:share.title': {
    he: 'צועדים יחד ב{{segmentName}}',
    en: 'Walk with us at {{segmentName}}',
    ar: 'نمشي معًا في {{segmentName}}',
  },
  'corvenaOrg:Referral:share.dialogTitle': { he: 'הזמנת עמיתים', en: 'Invite a colleague', ar: 'دعوة زميل' },
  'corvenaOrg:Referral:share.message': {
    he: 'מצטרפים אלינו ב{{segmentName}}! נרשמים עם קוד הארגון {{organizationCode}} ומזינים את קוד המתנה שלי: {{code}}',
    en: 'Join us at {{segmentName}}! Sign up with organisation code {{organizationCode}}, then enter my gift code {{code}}',
    ar: 'مكانك معنا في {{segmentName}}! للتسجيل: رمز المؤسسة {{organizationCode}}، وبعده رمز الهدية: {{code}}',
  },
  'corvenaOrg:Referral:share.message_isBonusToInstaller': {
    he: 'מצטרפים אלינו ב{{segmentName}}! נרשמים עם קוד הארגון {{organizationCode}}, מזינים את קוד המתנה {{code}} ומקבלים {{coins:coins}}.',
    en: 'Join us at {{segmentName}}! Sign up with organisation code {{organizationCode}}, then enter my gift code {{code}} to get {{coins:coins}}.',
    ar: 'مكانك معنا في {{segmentName}}! للتسجيل: رمز المؤسسة {{organizationCode}}، وبعده رمز الهدية {{code}} الذي يمنحك {{coins:of coins}}.',
  },
} satisfies TextTable;

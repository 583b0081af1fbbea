import type { TextTable } from '../types';

/** The pages of the invite-a-friend and walking-day competitions. */
export const competitionPagesTexts = {
  'ReferralComppetition:TopBar.title': {
    he: 'תחרות חבר מביא חבר',
    en: 'Invite-a-friend competition',
    ar: 'مسابقة دعوة الأصدقاء',
  },
  'ReferralComppetition:screenTitle.title': {
    he: 'תחרות ההזמנות הגדולה',
    en: 'The big invitation competition',
    ar: 'مسابقة الدعوات الكبرى',
  },
  'ReferralComppetition:howItWorks.title': { he: 'איך משתתפים?', en: 'How it works', ar: 'طريقة المشاركة' },
  'ReferralComppetition:howItWorks.text1': {
    he: 'בלשונית הקהילה נכנסים ל״הזמנת חברים״, ושם מחכה הכפתור ״שיתוף הקוד שלי״',
    en: 'On the Community tab, open “Invite friends”. There you’ll find “Share my code”',
    ar: 'في تبويب المجتمع، تحت «دعوة الأصدقاء»، يوجد زر «مشاركة رمزي»',
  },
  'ReferralComppetition:howItWorks.text2': {
    he: 'שולחים לחברים את הקוד האישי',
    en: 'Send your personal code to your friends',
    ar: 'نرسل الرمز الشخصي إلى الأصدقاء',
  },
  /** @provisional Prizes and offers */
  'ReferralComppetition:howItWorks.text3': {
    he: 'מי שיצרפו הכי הרבה חברים יזכו בפרסים',
    en: 'Those who bring the most friends win prizes',
    ar: 'من يجلب أكبر عدد من الأصدقاء يفوز بالجوائز',
  },
  'ReferralComppetition:howItWorks.text4': { he: 'בהצלחה לכולם!', en: 'Good luck, everyone!', ar: 'بالتوفيق للجميع!' },
  /** @provisional Terms and legal */
  'ReferralComppetition:terms': {
    he: 'נספרים רק חברים חדשים שנרשמו עם הקוד שלך בתקופת התחרות. הודעה תישלח לזוכים. בכפוף לתקנון.',
    en: 'Only new members who sign up with your code during the competition count. Winners will be notified. Terms apply.',
    ar: 'يُحتسب فقط الأعضاء الجدد الذين يسجّلون برمزك خلال المسابقة. سيتم إبلاغ الفائزين. تُطبّق الشروط.',
  },
  'WalkingDayCompetition:screenTitle.title': { he: 'יום ההליכה', en: 'Walking Day', ar: 'يوم المشي' },
  'WalkingDayCompetition:howItWorks.text1.beforeDate': {
    he: 'נועלים נעליים:',
    en: 'Lace up your shoes:',
    ar: 'لنستعد للمشي:',
  },
  'WalkingDayCompetition:howItWorks.text1.date': {
    he: 'ביום ההליכה',
    en: 'on Walking Day',
    ar: 'في يوم المشي',
  },
  'WalkingDayCompetition:howItWorks.text1.afterDate': {
    he: 'יוצאים לצעוד יחד וכל צעד נספר.',
    en: 'we all go out walking, and every step counts.',
    ar: 'نخرج جميعًا وكل خطوة تُحتسب.',
  },
  /** @provisional Prizes and offers */
  'WalkingDayCompetition:howItWorks.text2': {
    he: 'שלושת הצועדים המובילים יזכו',
    en: 'The top three walkers win',
    ar: 'أفضل ثلاثة مشاة يفوزون',
  },
  'WalkingDayCompetition:prize.1': { he: 'הפרס הראשון', en: 'First prize', ar: 'الجائزة الأولى' },
  'WalkingDayCompetition:prize.2': { he: 'הפרס השני', en: 'Second prize', ar: 'الجائزة الثانية' },
  'WalkingDayCompetition:prize.3': { he: 'הפרס השלישי', en: 'Third prize', ar: 'الجائزة الثالثة' },
  /** @provisional Terms and legal */
  'WalkingDayCompetition:terms': {
    he: 'נספרים רק צעדים שסונכרנו לאפליקציה עד חצות של יום התחרות. בכפוף לתקנון.',
    en: 'Only steps synced to the app by midnight on the day count. Terms apply.',
    ar: 'تُحتسب فقط الخطوات التي تمت مزامنتها حتى منتصف ليل يوم المسابقة. تُطبّق الشروط.',
  },
  'WalkingDayCompetition:winnersText.text1': {
    he: 'ברכות לזוכים!',
    en: 'Congratulations to the winners!',
    ar: 'تهانينا للفائزين!',
  },
  'WalkingDayCompetition:winnersText.contact.text1': {
    he: 'השם שלך ברשימה?',
    en: 'Is your name on the list?',
    ar: 'هل اسمك في القائمة؟',
  },
  'WalkingDayCompetition:winnersText.contact.text2': { he: 'אפשר לכתוב לנו', en: 'Write to us', ar: 'يمكن مراسلتنا' },
  'WalkingDayCompetition:winnersText.contact.text3': {
    he: 'ונתאם את קבלת הפרס.',
    en: 'and we will get the prize to you.',
    ar: 'وسنرتّب تسليم الجائزة.',
  },
  'WalkingDayCompetition:winnersText.mail.subject': {
    he: 'זכייה בתחרות יום ההליכה',
    en: 'My Walking Day prize',
    ar: 'جائزتي في يوم المشي',
  },
} satisfies TextTable;

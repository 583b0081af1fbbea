import type { TextTable } from '../types';

/** Telling a winner, and getting the prize to them. */
export const competitionWinnerTexts = {
  'CorvenaOrg:winnerPopup.avg.title': {
    he: 'הקבוצה שלך זכתה בפרס בתחרות הצעדים!',
    en: 'Your team has won a prize in the step competition!',
    ar: 'فاز فريقك بجائزة في مسابقة الخطوات!',
  },
  'CorvenaOrg:winnerPopup.personal.title': {
    he: 'זכית בפרס בתחרות הצעדים!',
    en: 'You’ve won a prize in the step competition!',
    ar: 'فزت بجائزة في مسابقة الخطوات!',
  },
  'CorvenaOrg:winnerPopup.avgOrPersonal.title': {
    he: 'זכית בפרס בתחרות הממוצע היומי!',
    en: 'You’ve won a prize in the daily average competition!',
    ar: 'فزت بجائزة في مسابقة المتوسط اليومي!',
  },
  'CorvenaOrg:winnerPopup.personal.improvement.title': {
    he: 'זכית בפרס בתחרות השיפור!',
    en: 'You’ve won a prize in the improvement competition!',
    ar: 'فزت بجائزة في مسابقة التحسّن!',
  },
  'CorvenaOrg:winnerPopup.group.improvement.title': {
    he: 'הקבוצה שלך זכתה בפרס בתחרות השיפור!',
    en: 'Your team has won a prize in the improvement competition!',
    ar: 'فاز فريقك بجائزة في مسابقة التحسّن!',
  },
  'CorvenaOrg:winnerPopup.description.part1.personal': {
    he: 'הגעת למקום {{place}} בתחרות.',
    en: 'You finished in {{place}} place.',
    ar: 'أنهيت المسابقة في المركز {{place}}.',
  },
  'CorvenaOrg:winnerPopup.description.part1.avg': {
    he: 'הגעתם למקום {{place}} בתחרות.',
    en: 'Your team finished in {{place}} place.',
    ar: 'أنهى فريقك المسابقة في المركز {{place}}.',
  },
  'CorvenaOrg:winnerPopup.healthCoins.description.part2.personal': {
    he: '{{coins:coins}} בדרך אליך!',
    en: '{{coins:coins}} on the way to you!',
    ar: '{{coins:coins}} في الطريق إليك!',
  },
  'CorvenaOrg:winnerPopup.healthCoins.description.part2.avg': {
    he: 'כל חברי הקבוצה מקבלים {{coins:coins}}!',
    en: 'Everyone in the team gets {{coins:coins}}!',
    ar: 'كل عضو في الفريق يحصل على {{coins:of coins}}!',
  },
  'CorvenaOrg:winnerPopup.description.reward': {
    he: 'נשאר רק לספר לנו לאן לשלוח את הפרס.',
    en: 'Just tell us where to send your prize.',
    ar: 'بقي فقط أن نعرف إلى أين نرسل الجائزة.',
  },
  'CorvenaOrg:winnerPopup.description.contactManager': {
    he: 'לקבלת הפרס פונים למשאבי אנוש בארגון.',
    en: 'Contact your HR team to collect the prize.',
    ar: 'لاستلام الجائزة يُرجى التواصل مع الموارد البشرية.',
  },
  'CorvenaOrg:winnerPopup.description.contactManager.selfService': {
    he: 'לקבלת הפרס פונים למי שמנהל את התחרות בארגון.',
    en: 'Contact your competition’s organiser to collect the prize.',
    ar: 'لاستلام الجائزة يُرجى التواصل مع منظّم المسابقة.',
  },
  'CorvenaOrg:winnerPopup.button.withReward': { he: 'לקבלת הפרס', en: 'Claim the prize', ar: 'استلام الجائزة' },
  'CorvenaOrg:winnerPopup.button.withOutReward': { he: 'איזה כיף!', en: 'Great!', ar: 'رائع!' },
  'CorvenaOrg:winnerPopup.kept': {
    he: 'לא הגיע אישור על הפרס. הוא שמור לך, ונבדוק שוב כשמסך הבית ייטען.',
    en: 'We couldn’t confirm your prize yet. It’s safe, and we’ll check again when your home screen loads.',
    ar: 'لم يصل تأكيد الجائزة بعد. إنها محفوظة لك، وسنتحقق مجددًا عند تحميل الشاشة الرئيسية.',
  },
  'CorvenaOrg:rewardForm.title': {
    he: 'לאן לשלוח את הפרס?',
    en: 'Where shall we send it?',
    ar: 'إلى أين نرسل الجائزة؟',
  },
  'CorvenaOrg:rewardForm.description': {
    he: 'ממלאים את הפרטים, והפרס בדרך אליך.',
    en: 'Fill in your details and the prize is on its way.',
    ar: 'بقي ملء بياناتك، والجائزة في طريقها إليك.',
  },
  'CorvenaOrg:rewardForm.confirmButton.text': { he: 'שליחת הפרטים', en: 'Send my details', ar: 'إرسال البيانات' },
  'CorvenaOrg:rewardForm.declineButton.text': {
    he: 'ויתור על הפרס',
    en: 'Decline the prize',
    ar: 'التنازل عن الجائزة',
  },
  'CorvenaOrg:rewardForm.decline.title': { he: 'לוותר על הפרס?', en: 'Decline the prize?', ar: 'التنازل عن الجائزة؟' },
  'CorvenaOrg:rewardForm.decline.description': {
    he: 'אחרי הוויתור לא יהיה אפשר לקבל אותו.',
    en: 'You will not be able to claim it later.',
    ar: 'لن يكون استلامها ممكنًا لاحقًا.',
  },
  'CorvenaOrg:rewardForm.decline.confirm': { he: 'כן, לוותר', en: 'Yes, decline', ar: 'نعم، أتنازل' },
  'CorvenaOrg:rewardForm.decline.cancel': { he: 'חזרה', en: 'Go back', ar: 'رجوع' },
  'CorvenaOrg:rewardForm.sent': {
    he: 'הפרטים התקבלו. הפרס בדרך!',
    en: 'We have your details. The prize is on its way!',
    ar: 'وصلتنا بياناتك. الجائزة في الطريق!',
  },
  'CorvenaOrg:rewardForm.failed': {
    he: 'לא הצלחנו לשלוח. כדאי לנסות שוב.',
    en: 'We couldn’t send that. Please try again.',
    ar: 'تعذّر الإرسال. يُرجى المحاولة مجددًا.',
  },
} satisfies TextTable;

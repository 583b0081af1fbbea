import type { TextTable } from '../types';

/** What a user sends to others from a group, and what becomes of such an invitation. */
export const groupInvitationTexts = {
  'services:whatsapp.url': {
    he: 'נצעד ביחד בקבוצה ״{{groupName}}״? מצטרפים בלחיצה: {{url}} או מחפשים את הקבוצה באפליקציה, הסיסמה היא {{password}}',
    en: 'Come and walk with me in “{{groupName}}”! Tap to join: {{url}} or look the group up in the app; the password is {{password}}',
    ar: 'هل نمشي معًا في مجموعة «{{groupName}}»؟ للانضمام: {{url}} أو بالبحث عن المجموعة في التطبيق، وكلمة المرور هي {{password}}',
  },
  'services:shareAll.url.corvena': {
    he: 'שמרנו לך מקום בקבוצה ״{{groupName}}״. להצטרפות: {{url}} (סיסמה: {{password}})',
    en: 'We saved you a spot in “{{groupName}}”. Join here: {{url}} (password: {{password}})',
    ar: 'حجزنا لك مكانًا في مجموعة «{{groupName}}». للانضمام: {{url}} (كلمة المرور: {{password}})',
  },
  'services:shareAll.title.corvena': { he: 'הזמנה לקבוצה', en: 'Group invitation', ar: 'دعوة إلى مجموعة' },
  'groupmain:groupmainContainer.shareUrl2': {
    he: 'עם {{currUserSteps:steps}} הגעתי למקום {{currUserNumber}} בדירוג של {{groupName}}! מי מצליח לעקוף אותי?',
    en: 'With {{currUserSteps:steps}} I’m number {{currUserNumber}} in {{groupName}}! Think you can catch me?',
    ar: 'بـ{{currUserSteps:of steps}} وصلت إلى المركز {{currUserNumber}} في {{groupName}}! من يلحق بي؟',
  },
  'CorvenaOrg.groupmain:shareSteps': {
    he: 'עם {{currUserSteps:steps}} הגעתי למקום {{currUserNumber}} בדירוג של {{groupName}}! צועדים יחד עם {{segmentName}}.',
    en: 'With {{currUserSteps:steps}} I’m number {{currUserNumber}} in {{groupName}}! Walking together at {{segmentName}}.',
    ar: 'بـ{{currUserSteps:of steps}} وصلت إلى المركز {{currUserNumber}} في {{groupName}}! نمشي معًا في {{segmentName}}.',
  },
  'CorvenaOrg.groupmain:shareSteps.title': { he: 'המקום שלי בדירוג', en: 'My place', ar: 'مركزي في الترتيب' },
  'Groups:invitation.kept': {
    he: 'אחרי ההתחברות או ההרשמה נצרף אותך לקבוצה.',
    en: 'Log in or sign up, and we’ll add you to the group.',
    ar: 'بعد تسجيل الدخول أو إنشاء حساب سنضيفك إلى المجموعة.',
  },
  'Groups:invitation.waiting': {
    he: 'לא הגענו לשרת. נצרף אותך לקבוצה כשהחיבור יחזור.',
    en: 'We couldn’t reach the server. We’ll add you to the group once the connection is back.',
    ar: 'تعذّر الوصول إلى الخادم. سنضيفك إلى المجموعة عند عودة الاتصال.',
  },
  'Groups:invitation.joined': {
    he: 'הצטרפת לקבוצה, והיא מופיעה עכשיו בקבוצות שלך.',
    en: 'You’ve joined the group. It’s now among your groups.',
    ar: 'انضممت إلى المجموعة، وهي الآن ضمن مجموعاتك.',
  },
  'Groups:invitation.refused': {
    he: 'ההזמנה הזו כבר לא בתוקף. כדאי לבקש הזמנה חדשה.',
    en: 'This invitation no longer works. Ask for a new one.',
    ar: 'لم تعد هذه الدعوة صالحة. يمكنك طلب دعوة جديدة.',
  },
  'Groups:invitation.maybeDone': {
    he: 'לא הגיעה תשובה, וייתכן שהצטרפת בכל זאת. כדאי להציץ בקבוצות שלך.',
    en: 'No answer came, but you may have joined all the same. Take a look at your groups.',
    ar: 'لم يصل أي رد، وربما انضممت رغم ذلك. يمكنك إلقاء نظرة على مجموعاتك.',
  },
  'Groups:invitation.notMember': {
    he: 'אין לך כרגע אפשרות להזמין לקבוצה הזו.',
    en: 'You can’t invite anyone to this group at the moment.',
    ar: 'لا يمكنك حاليًا دعوة أحد إلى هذه المجموعة.',
  },
} satisfies TextTable;

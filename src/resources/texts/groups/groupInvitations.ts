import type { TextTable } from '../types';

/** What a user sends to others from a group. */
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
} satisfies TextTable;

import type { TextTable } from '../types';

export const changeSegmentTexts = {
  'ChangeSegmentCorvenaOrg:topbar': { he: 'החלפת ארגון', en: 'Switch organisation', ar: 'تغيير المؤسسة' },
  'ChangeSegmentCorvenaOrg:searchBar.placeholder': {
    he: 'חיפוש ארגון',
    en: 'Search organisations',
    ar: 'البحث عن مؤسسة',
  },
  'changeSegment:empty': { he: 'לא מצאנו ארגון כזה', en: 'No organisation found', ar: 'لم نعثر على أي مؤسسة' },
  'changeSegment:failed': {
    he: 'לא הצלחנו להחליף את הארגון. כדאי לנסות שוב.',
    en: 'We couldn’t switch your organisation. Please try again.',
    ar: 'لم نتمكن من تغيير المؤسسة. يُرجى المحاولة مجددًا.',
  },
  'trainerDetails:trainerDetails.trainerMsgText': {
    he: 'באיזו חברה מתקיימים האימונים שלך? נתאים לה את האפליקציה.',
    en: 'Which company do you train with? We’ll set the app up to match.',
    ar: 'في أي شركة تُقام تدريباتك؟ سنلائم التطبيق لها.',
  },
  'trainerDetails:trainerDetails.text1': { he: 'שם החברה', en: 'Company', ar: 'اسم الشركة' },
  'trainerDetails:trainerDetails.textWithUnderLine': { he: 'בחירת חברה', en: 'Choose a company', ar: 'اختيار شركة' },
} satisfies TextTable;

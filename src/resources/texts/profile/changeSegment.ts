/*
 * Gives the screen for moving to another organisation its wording in three languages, from search
 * box to empty result and failed change. Entries are static and have no placeholders, so a string
 * can be shown as it is.
 */
import type { TextTable } from '../types';

/**
 * The trainerDetails keys also carry organisation wording here, so search by text as well as by
 * prefix before changing one. changeSegment:empty answers a search without matches, while
 * changeSegment:failed answers a change that did not go through and invites a retry.
 */
export const changeSegmentTexts = {
  'ChangeSegmentCorvenaOrg:topbar': { he: 'החלפת ארגון', en: 'Change organisation', ar: 'تغيير المؤسسة' },
  'ChangeSegmentCorvenaOrg:searchBar.placeholder': {
    he: 'חיפוש ארגון',
    en: 'Search organisations',
    ar: 'البحث عن مؤسسة',
  },
  'changeSegment:empty': { he: 'לא מצאנו ארגון כזה', en: 'No organisation found', ar: 'لم نعثر على أي مؤسسة' },
  'changeSegment:failed': {
    he: 'לא הצלחנו להחליף את הארגון. כדאי לנסות שוב.',
    en: 'We couldn’t change your organisation. Please try again.',
    ar: 'لم نتمكن من تغيير المؤسسة. يُرجى المحاولة مجددًا.',
  },
  'trainerDetails:trainerDetails.trainerMsgText': {
    he: 'לאיזה ארגון לעבור? ההטבות והתחרויות יתחלפו בהתאם.',
    en: 'Which organisation would you like to move to? Your offers and competitions change with it.',
    ar: 'إلى أي مؤسسة ننقلك؟ ستتغيّر معها العروض والمسابقات.',
  },
  'trainerDetails:trainerDetails.text1': { he: 'הארגון', en: 'Organisation', ar: 'المؤسسة' },
  'trainerDetails:trainerDetails.textWithUnderLine': {
    he: 'בחירת ארגון',
    en: 'Choose an organisation',
    ar: 'اختيار مؤسسة',
  },
} satisfies TextTable;

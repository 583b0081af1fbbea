/*
 * Holds the three-language wording for choosing personal interests: heading, instructions, save
 * button and category labels. The labels share one key prefix and end in an upper-case code, so a
 * label can be found by joining the two.
 */
import type { TextTable } from '../types';

/**
 * Joining 'Interests:category.' and 'TRAVEL' gives the key whose English label is "Travel";
 * renaming a suffix breaks a lookup built that way. The limit of three is written out as a word in
 * all three descriptions, so a different limit means editing each language.
 */
export const interestTexts = {
  'Interests:topBar': { he: 'תחומי עניין', en: 'My interests', ar: 'اهتماماتي' },
  'Interests:title': { he: 'מה מעניין אותך?', en: 'What do you love?', ar: 'ما الذي يهمّك؟' },
  'Interests:description': {
    he: 'אפשר לבחור עד שלושה תחומים, ונתאים לך תוכן והטבות.',
    en: 'Pick up to three, and we’ll tailor content and offers to you.',
    ar: 'يمكن اختيار ثلاثة مجالات كحد أقصى، وسنلائم لك المحتوى والعروض.',
  },
  'Interests:button': { he: 'שמירה', en: 'Save', ar: 'حفظ' },
  'Interests:category.RUNNING_AND_FITNESS': { he: 'ריצה וכושר', en: 'Running and fitness', ar: 'الجري واللياقة' },
  'Interests:category.TECHNOLOGY_AND_GAMING': {
    he: 'טכנולוגיה וגיימינג',
    en: 'Tech and gaming',
    ar: 'التقنية والألعاب',
  },
  'Interests:category.TRAVEL': { he: 'טיולים', en: 'Travel', ar: 'السفر' },
  'Interests:category.RESTAURANTS': { he: 'מסעדות', en: 'Restaurants', ar: 'المطاعم' },
  'Interests:category.STUDYING': { he: 'לימודים', en: 'Studying', ar: 'الدراسة' },
  'Interests:category.READING_AND_BOOKS': { he: 'קריאה וספרים', en: 'Books', ar: 'القراءة والكتب' },
  'Interests:category.COOKING_AND_KITCHEN': { he: 'בישול ומטבח', en: 'Cooking', ar: 'الطبخ' },
  'Interests:category.BEAUTY_AND_SPA': { he: 'טיפוח וספא', en: 'Beauty and spa', ar: 'الجمال والسبا' },
  'Interests:category.SOCIAL_NETWORKS': { he: 'רשתות חברתיות', en: 'Social media', ar: 'شبكات التواصل' },
} satisfies TextTable;

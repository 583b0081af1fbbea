/*
 * Supplies the three-language labels for choosing or changing a community, for the community's own
 * screens and for a searchable list of professional services. They are fixed strings without
 * placeholders, so a caller needs only the key and the language.
 */
import type { TextTable } from '../types';

/**
 * The topbar title and the start button each have two wordings, one for a first choice and one for
 * a later change. "Change community" is stored under two keys, the topbar title and the articles
 * button, so rewording it consistently means editing both. Colons and dots are simply part of a
 * key, which must match in full.
 */
export const tuslanCommunityTexts = {
  'selectTuslanCommunities:topbar.header.register': { he: 'בחירת קהילה', en: 'Join a community', ar: 'اختيار مجتمع' },
  'selectTuslanCommunities:topbar.header.change': { he: 'החלפת קהילה', en: 'Change community', ar: 'تغيير المجتمع' },
  'selectTuslanCommunities:title': { he: 'מה הכי מעניין אותך?', en: 'What are you into?', ar: 'ما الذي يهمّك أكثر؟' },
  'selectTuslanCommunities:description': {
    he: 'נתאים לך כתבות וטיפים. תמיד אפשר להחליף.',
    en: 'We’ll pick articles and tips to match. You can always change it.',
    ar: 'سنختار لك مقالات ونصائح مناسبة. يمكن التغيير دائمًا.',
  },
  'selectTuslanCommunities:startButton.continue': { he: 'המשך', en: 'Continue', ar: 'متابعة' },
  'selectTuslanCommunities:startButton.save': { he: 'שמירה', en: 'Save', ar: 'حفظ' },
  'selectTuslanCommunities:running': { he: 'ריצה', en: 'Running', ar: 'الجري' },
  'selectTuslanCommunities:cycling': { he: 'רכיבה', en: 'Cycling', ar: 'ركوب الدراجات' },
  'selectTuslanCommunities:healthyCooking': { he: 'בישול בריא', en: 'Healthy cooking', ar: 'الطبخ الصحي' },
  'selectTuslanCommunities:pregnancyAndBirth': { he: 'היריון ולידה', en: 'Pregnancy and birth', ar: 'الحمل والولادة' },
  'selectTuslanCommunities:middleAge': { he: 'אמצע החיים', en: 'Midlife', ar: 'منتصف العمر' },
  'selectTuslanCommunities:healthyNutrition': { he: 'תזונה בריאה', en: 'Healthy eating', ar: 'التغذية الصحية' },
  'Community:TopBar.Text': { he: 'הקהילה שלי', en: 'My community', ar: 'مجتمعي' },
  'ArticlesTuslan:changeCommunityButton': { he: 'החלפת קהילה', en: 'Change community', ar: 'تغيير المجتمع' },

  'professionalServices:topBar:title': { he: 'שירותים מקצועיים', en: 'Services', ar: 'خدمات مهنية' },
  'professionalServices:searchBar.placeholder': { he: 'חיפוש שירות', en: 'Find a service', ar: 'البحث عن خدمة' },
  'professionalServices:categories:allServices': { he: 'כל השירותים', en: 'All services', ar: 'كل الخدمات' },
} satisfies TextTable;

import { type Gender, GENDER_FEMALE, GENDER_MALE } from '@/core/user/gender';
import type { Localized } from '../localized';

type Row = [en: string, he: string, ar: string, gender: Gender];

const ROWS: Row[] = [
  ['Noa Levi', 'נועה לוי', 'نوعا ليفي', GENDER_FEMALE],
  ['Daniel Cohen', 'דניאל כהן', 'دانيال كوهين', GENDER_MALE],
  ['Maya Peretz', 'מאיה פרץ', 'مايا بيرتس', GENDER_FEMALE],
  ['Yousef Haddad', 'יוסף חדאד', 'يوسف حداد', GENDER_MALE],
  ['Tamar Mizrahi', 'תמר מזרחי', 'تمار مزراحي', GENDER_FEMALE],
  ['Omer Biton', 'עומר ביטון', 'عومر بيتون', GENDER_MALE],
  ['Lina Khoury', 'לינא חורי', 'لينا خوري', GENDER_FEMALE],
  ['Itay Friedman', 'איתי פרידמן', 'إيتاي فريدمان', GENDER_MALE],
  ['Shira Azoulay', 'שירה אזולאי', 'شيرا أزولاي', GENDER_FEMALE],
  ['Amir Mansour', 'אמיר מנסור', 'أمير منصور', GENDER_MALE],
  ['Yael Katz', 'יעל כץ', 'ياعيل كاتس', GENDER_FEMALE],
  ['Eitan Dahan', 'איתן דהן', 'إيتان دهان', GENDER_MALE],
  ['Rana Saleh', 'רנא סאלח', 'رنا صالح', GENDER_FEMALE],
  ['Roi Shapiro', 'רועי שפירא', 'روعي شابيرا', GENDER_MALE],
  ['Michal Avraham', 'מיכל אברהם', 'ميخال أبراهام', GENDER_FEMALE],
  ['Guy Tadesse', 'גיא טדסה', 'غاي تاديسي', GENDER_MALE],
  ['Dana Rosen', 'דנה רוזן', 'دانا روزن', GENDER_FEMALE],
  ['Sami Nassar', 'סאמי נסאר', 'سامي نصار', GENDER_MALE],
  ['Adi Golan', 'עדי גולן', 'عدي غولان', GENDER_FEMALE],
  ['Alex Volkov', 'אלכס וולקוב', 'أليكس فولكوف', GENDER_MALE],
  ['Hila Ben David', 'הילה בן דוד', 'هيلا بن دافيد', GENDER_FEMALE],
  ['Uri Segal', 'אורי סגל', 'أوري سيغال', GENDER_MALE],
  ['Mariam Awad', 'מרים עווד', 'مريم عوض', GENDER_FEMALE],
  ['Nadav Harel', 'נדב הראל', 'نداف هرئيل', GENDER_MALE],
];

/** The first is the demo member of every edition; the others are her colleagues. */
export const PEOPLE: { name: Localized; gender: Gender }[] = ROWS.map(([en, he, ar, gender]) => ({
  name: { en, he, ar },
  gender,
}));

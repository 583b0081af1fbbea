import type { Gender } from '@/core/user/gender';
import type { Localized } from '../localized';

export const FEMALE = 1;
export const MALE = 2;

type Row = [en: string, he: string, ar: string, gender: Gender];

const ROWS: Row[] = [
  ['Noa Levi', 'נועה לוי', 'نوعا ليفي', FEMALE],
  ['Daniel Cohen', 'דניאל כהן', 'دانيال كوهين', MALE],
  ['Maya Peretz', 'מאיה פרץ', 'مايا بيرتس', FEMALE],
  ['Yousef Haddad', 'יוסף חדאד', 'يوسف حداد', MALE],
  ['Tamar Mizrahi', 'תמר מזרחי', 'تمار مزراحي', FEMALE],
  ['Omer Biton', 'עומר ביטון', 'عومر بيتون', MALE],
  ['Lina Khoury', 'לינא חורי', 'لينا خوري', FEMALE],
  ['Itay Friedman', 'איתי פרידמן', 'إيتاي فريدمان', MALE],
  ['Shira Azoulay', 'שירה אזולאי', 'شيرا أزولاي', FEMALE],
  ['Amir Mansour', 'אמיר מנסור', 'أمير منصور', MALE],
  ['Yael Katz', 'יעל כץ', 'ياعيل كاتس', FEMALE],
  ['Eitan Dahan', 'איתן דהן', 'إيتان دهان', MALE],
  ['Rana Saleh', 'רנא סאלח', 'رنا صالح', FEMALE],
  ['Roi Shapiro', 'רועי שפירא', 'روعي شابيرا', MALE],
  ['Michal Avraham', 'מיכל אברהם', 'ميخال أبراهام', FEMALE],
  ['Guy Tadesse', 'גיא טדסה', 'غاي تاديسي', MALE],
  ['Dana Rosen', 'דנה רוזן', 'دانا روزن', FEMALE],
  ['Sami Nassar', 'סאמי נסאר', 'سامي نصار', MALE],
  ['Adi Golan', 'עדי גולן', 'عدي غولان', FEMALE],
  ['Alex Volkov', 'אלכס וולקוב', 'أليكس فولكوف', MALE],
  ['Hila Ben David', 'הילה בן דוד', 'هيلا بن دافيد', FEMALE],
  ['Uri Segal', 'אורי סגל', 'أوري سيغال', MALE],
  ['Mariam Awad', 'מרים עווד', 'مريم عوض', FEMALE],
  ['Nadav Harel', 'נדב הראל', 'نداف هرئيل', MALE],
];

/** The first is the demo member of every edition; the others are her colleagues. */
export const PEOPLE: { name: Localized; gender: Gender }[] = ROWS.map(([en, he, ar, gender]) => ({
  name: { en, he, ar },
  gender,
}));

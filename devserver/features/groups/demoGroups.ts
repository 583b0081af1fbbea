/*
 * Holds the templates for the groups that each organisation starts with: four clubs written out by
 * hand and one team for each row of a table. A template has no member list; its hasMember rule
 * picks people by index when the groups are built for an organisation. The templates are shared by
 * all organisations, so code that builds groups must copy whatever it later changes.
 */
import type { Tone } from '../../content/pictures';
import type { Localized } from '../../localized';

export interface DemoGroup {
  groupId: number;
  name: Localized;
  description: Localized;
  password: string;
  /**
   * The picture's name and its background tone, turned into an image address when the group is
   * built.
   */
  look: [picture: string, tone: Tone];
  /**
   * Counted back from now to date the group. Its first members get the same moment as their
   * joining time, so a smaller age puts a group higher in a member's list.
   */
  ageInDays: number;
  /** By a person's place in the organisation; 0 is the demo member. */
  hasMember(index: number): boolean;
}

/**
 * Index 0 satisfies the rules of groups 10 and 11 but not those of 12 and 13, so the demo member
 * starts in two clubs and has two left to join.
 */
export const DEMO_CLUBS: DemoGroup[] = [
  {
    groupId: 10,
    name: { en: 'Lunch Walkers', he: 'צועדי הצהריים', ar: 'مشاة الظهيرة' },
    description: {
      en: 'Twenty minutes around the park after lunch, every working day.',
      he: 'עשרים דקות סביב הפארק אחרי ארוחת הצהריים, בכל יום עבודה.',
      ar: 'عشرون دقيقة حول الحديقة بعد الغداء، في كل يوم عمل.',
    },
    password: 'lunch24',
    look: ['deciduous-tree', 'lime'],
    ageInDays: 45,
    // Takes indexes 0, 3, 6 and so on.
    hasMember: (index) => index % 3 === 0,
  },
  {
    groupId: 11,
    name: { en: 'Weekend Hikers', he: 'מטיילי השבת', ar: 'رحّالة العطلة' },
    description: {
      en: 'A new trail every weekend. Bring water and a good mood!',
      he: 'מסלול חדש בכל סוף שבוע. מביאים מים ומצב רוח טוב!',
      ar: 'مسار جديد في كل نهاية أسبوع. أحضروا الماء والمزاج الجيد!',
    },
    password: 'trail77',
    look: ['hiking-boot', 'sand'],
    ageInDays: 200,
    hasMember: (index) => index % 4 === 0,
  },
  {
    groupId: 12,
    name: { en: 'Sunrise Walkers', he: 'צועדי הזריחה', ar: 'مشاة الشروق' },
    description: {
      en: 'Five thousand steps before the first coffee.',
      he: 'חמשת אלפים צעדים לפני הקפה הראשון.',
      ar: 'خمسة آلاف خطوة قبل فنجان القهوة الأول.',
    },
    password: 'sunrise',
    look: ['sun', 'peach'],
    ageInDays: 120,
    // Takes indexes 1, 4, 7 and so on, so nobody starts in both this club and Lunch Walkers.
    hasMember: (index) => index % 3 === 1,
  },
  {
    groupId: 13,
    name: { en: 'Beach Walkers', he: 'צועדי הטיילת', ar: 'مشاة الشاطئ' },
    description: {
      en: 'Evening walks along the promenade.',
      he: 'הליכות ערב לאורך הטיילת.',
      ar: 'نزهات مسائية على امتداد الكورنيش.',
    },
    password: 'waves',
    look: ['water-wave', 'sky'],
    ageInDays: 80,
    hasMember: (index) => index % 5 === 2,
  },
];

const TEAMS: [en: string, he: string, ar: string, look: DemoGroup['look']][] = [
  ['Product', 'צוות מוצר', 'فريق المنتج', ['light-bulb', 'sun']],
  ['Engineering', 'צוות פיתוח', 'فريق التطوير', ['rocket', 'lilac']],
  ['Sales', 'צוות מכירות', 'فريق المبيعات', ['megaphone', 'rose']],
  ['Support', 'צוות שירות', 'فريق الدعم', ['headphone', 'sky']],
  ['Finance', 'צוות כספים', 'فريق المالية', ['abacus', 'mint']],
  ['Operations', 'צוות תפעול', 'فريق العمليات', ['package', 'peach']],
];

/**
 * Ids and passwords follow a row's position: the first is 21 with "team21", the sixth 26 with
 * "team26". Moving a row changes both.
 */
export const DEMO_TEAMS: DemoGroup[] = TEAMS.map(([en, he, ar, look], team) => ({
  groupId: 21 + team,
  name: { en, he, ar },
  description: {
    en: 'Our team in the company’s step competitions.',
    he: 'הצוות שלנו בתחרויות הצעדים של הארגון.',
    ar: 'فريقنا في مسابقات الخطوات في المؤسسة.',
  },
  password: `team${21 + team}`,
  look,
  ageInDays: 380,
  // The remainder puts each person in exactly one team. With six teams, index 8 gives 2, which is
  // Sales. Adding a team deals people out anew.
  hasMember: (index) => index % TEAMS.length === team,
}));

/*
 * Holds the demo roster of an organisation and shapes organisations for the entry screens. The
 * kind of identifier drives both: it picks the roster's identifiers and the placeholder text.
 * Signing up marks a roster entry as taken and also notes it under the member, so that deleting
 * the account can free it again. A fixed tree of schools and classes serves organisations that ask
 * for a group.
 */
import type { OrganizationSegment } from '@/core/startup/contract';
import type { GroupOption } from '@/features/login/organization/contract';
import type { Language, Localized } from '../../localized';
import { CLIENTS, type IdentifierKind } from '../../people/clients';
import type { Member } from '../../people/members';
import { type Organization, organizationOf, organizationsOf } from '../../people/segments';
import { segmentOf } from '../../people/userInfo';
import { slice, type World } from '../../world';

interface RosterEntry {
  identifier: string;
  name: Localized;
  isRegistered: boolean;
}

/** Every organisation lists the same three people: the first has an account, the others have not. */
export const DEMO_IDENTIFIERS: Record<IdentifierKind, [string, string, string]> = {
  isEmployeeNumber: ['4000', '4001', '4002'],
  isMobilePhone: ['0520000000', '0520000001', '0520000002'],
  isUserCode: ['walker0', 'walker1', 'walker2'],
  isIdNum: ['100000000', '200000001', '200000002'],
};

/**
 * Matched to the identifiers by position, so the order here decides whose name goes with the
 * registered first entry.
 */
const NAMES: [Localized, Localized, Localized] = [
  { en: 'Noa Levi', he: 'נועה לוי', ar: 'نوعا ليفي' },
  { en: 'Dana Shalev', he: 'דנה שלו', ar: 'دانا شاليف' },
  { en: 'Adam Nassar', he: 'אדם נסאר', ar: 'آدم نصار' },
];

const KINDS_BY_FEATURE = { employeeNumber: 'isEmployeeNumber', idNum: 'isIdNum', phone: 'isMobilePhone' } as const;

/**
 * An entry in CLIENTS takes precedence over the segment's own loginIdentifier. With neither, the
 * kind is isEmployeeNumber.
 */
export function identifierKindOf({ segmentId, segmentFeatures }: Organization): IdentifierKind {
  const client = CLIENTS.find((candidate) => candidate.segmentId === segmentId);
  return client?.kind ?? KINDS_BY_FEATURE[segmentFeatures.loginIdentifier ?? 'employeeNumber'];
}

/**
 * For the kind isUserCode this gives walker0 as registered, with walker1 and walker2 free.
 */
const rosterOf = slice((organization: Organization): RosterEntry[] =>
  ([0, 1, 2] as const).map((index) => ({
    identifier: DEMO_IDENTIFIERS[identifierKindOf(organization)][index],
    name: NAMES[index],
    isRegistered: index === 0,
  })),
);

/**
 * Compares exactly, with no tidying of spaces or hyphens, and returns the roster's own entry,
 * which register then changes in place.
 */
export const findInRoster = (organization: Organization, identifier: string) =>
  rosterOf(organization).find((entry) => entry.identifier === identifier);

/** The demo member's account has the first identifier of their organisation. */
const entriesOf = slice((member: Member, world: World): RosterEntry[] =>
  member.email === 'demo@example.com' ? rosterOf(organizationOf(world, member.segmentId)).slice(0, 1) : [],
);

/** After a sign-up, or a move from the settings. */
export function register(entry: RosterEntry, member: Member, world: World): void {
  entry.isRegistered = true;
  // The list holds the same object as the roster, not a copy; that is how unregister reaches the
  // roster's flag.
  entriesOf(member, world).push(entry);
}

/** Whoever deletes their account may sign up again. */
export function unregister(member: Member, world: World): void {
  for (const entry of entriesOf(member, world)) entry.isRegistered = false;
}

/** What someone new can sign up with. */
export const newIdentifierAt = (organization: Organization) =>
  rosterOf(organization).find(({ isRegistered }) => !isRegistered)?.identifier ?? '';

/**
 * Segments without an id are passed over, since joining copies the id to the member and
 * Number(null) would turn it into 0 for the entry screens.
 */
export const findByCode = (world: World, code: string) =>
  organizationsOf(world).find((other) => other.segmentId !== null && other.organizationCode === code);

/** What an organisation asks for in place of the app's own "Your ID at the organisation". */
const PLACEHOLDERS: Partial<Record<IdentifierKind, Localized>> = {
  isMobilePhone: { en: 'Your mobile number', he: 'מספר הנייד שלך', ar: 'رقم هاتفك المحمول' },
  isUserCode: { en: 'Your user code', he: 'קוד המשתמש שלך', ar: 'رمز المستخدم الخاص بك' },
  isIdNum: { en: 'Your ID number', he: 'מספר תעודת הזהות שלך', ar: 'رقم هويتك' },
};

/** An organisation as the entry screens get it. */
export function entrySegmentOf(organization: Organization, language: Language): OrganizationSegment {
  const { segmentId, theme, ...segment } = segmentOf(organization, language);
  // Undefined for employee numbers, which have no entry in PLACEHOLDERS.
  const employeeIdPlaceholder = PLACEHOLDERS[identifierKindOf(organization)]?.[language];
  const organizationLogin = { ...theme?.organizationLogin, employeeIdPlaceholder };
  // The theme is rebuilt around the new organizationLogin, so the object from segmentOf is not
  // modified. The id moves from segmentId to segment_id as a number.
  return { ...segment, theme: { ...theme, organizationLogin }, segment_id: Number(segmentId) };
}

const LEVELS: Localized[] = [
  { en: 'School', he: 'בית ספר', ar: 'المدرسة' },
  { en: 'Class', he: 'כיתה', ar: 'الصف' },
];

const SCHOOLS: Localized[] = [
  { en: 'Oak Hill', he: 'גבעת האלון', ar: 'تلة البلوط' },
  { en: 'Willow Bank', he: 'ערבי נחל', ar: 'ضفة الصفصاف' },
  { en: 'Olive Grove', he: 'כרם הזיתים', ar: 'كرم الزيتون' },
  { en: 'Harbour View', he: 'נוף הנמל', ar: 'مطل الميناء' },
];

const CLASSES: Localized[] = [
  { en: 'Year 7', he: 'כיתה ז׳', ar: 'الصف السابع' },
  { en: 'Year 8', he: 'כיתה ח׳', ar: 'الصف الثامن' },
  { en: 'Year 9', he: 'כיתה ט׳', ar: 'الصف التاسع' },
];

/** The levels and groups of an organisation that asks for them. */
export function groupTreeOf(language: Language): { levelLabels: string[]; groups: GroupOption[] } {
  const groups = SCHOOLS.map((school, index) => {
    // Schools get 900, 910, 920 and 930, and classes follow their school: Year 8 at Willow Bank is
    // 910 + 1 + 1 = 912. The step of 10 leaves room for nine classes before ids collide.
    const groupId = 900 + index * 10;
    const children = CLASSES.map((name, place) => ({ name: name[language], groupId: groupId + place + 1 }));
    return { name: school[language], groupId, children };
  });
  return { levelLabels: LEVELS.map((label) => label[language]), groups };
}

/*
 * Holds the demo organisations that people can enter by code, and derives the look of an entry
 * screen from one of them. An entry of `CLIENTS` joins a segment to its code, its name in three
 * languages, a kind of identifier, an emblem and two colours. `loginThemeOf` turns the last two
 * into the app's theme type, with `pictureUrl` giving the address of the logo.
 */
import { DREXMOR_GLOBAL_SEGMENT_ID, PRASKO_SEGMENT_ID, segmentIds } from '@/core/segmentIds';
import type { SegmentFeatures } from '@/core/user/segmentFeatures';
import type { OrganizationLoginTheme } from '@/core/user/segmentTheme';
import type { IdentifierFlags } from '@/features/login/organization/contract';
import { pictureUrl } from '../content/pictures';
import type { Localized } from '../localized';
import type { World } from '../world';

/**
 * Tied to the contract's flags, so a kind that the app doesn't know fails the type check.
 */
export type IdentifierKind = keyof IdentifierFlags;

/** An organisation whose people use the Pendrix edition, and enter it with its code. */
interface Client {
  segmentId: number;
  organizationCode: string;
  name: Localized;
  kind: IdentifierKind;
  emblem: string;
  /** The top and the bottom of its entry screens; the latter is also its button. */
  colors: [string, string];
  /**
   * Left out where an organisation sets no features, so readers must allow for undefined.
   */
  segmentFeatures?: SegmentFeatures;
}

/**
 * The codes differ from entry to entry, and a new one must too, or it could not tell two
 * organisations apart. The last four entries take their segment from the app's constants, so a
 * change there reaches them; the first five have the ids 201 to 205.
 */
export const CLIENTS: Client[] = [
  {
    segmentId: 201,
    organizationCode: '2001',
    name: { en: 'Northgate Logistics', he: 'שער הצפון לוגיסטיקה', ar: 'بوابة الشمال للشحن' },
    kind: 'isEmployeeNumber',
    emblem: 'delivery-truck',
    colors: ['#1F5FBF', '#12306B'],
    segmentFeatures: {
      shouldConfirmPassInfoOrg: true,
      mailToInfo: { mailToLocationOrgLoginError: { mailTo: 'people@northgate.example' } },
    },
  },
  {
    segmentId: 202,
    organizationCode: '2002',
    name: { en: 'Lumen Insurance', he: 'לומן ביטוח', ar: 'لومن للتأمين' },
    kind: 'isIdNum',
    emblem: 'umbrella',
    colors: ['#6B3FC4', '#3B1F7A'],
  },
  {
    segmentId: 203,
    organizationCode: '2003',
    name: { en: 'Cedar Hotels', he: 'מלונות הארז', ar: 'فنادق الأرز' },
    kind: 'isMobilePhone',
    emblem: 'evergreen-tree',
    colors: ['#2A7A4B', '#14452B'],
  },
  {
    segmentId: 204,
    organizationCode: '2004',
    name: { en: 'Orbit Studios', he: 'אולפני אורביט', ar: 'استوديوهات أوربت' },
    kind: 'isUserCode',
    emblem: 'ringed-planet',
    colors: ['#B3306B', '#5E1740'],
  },
  {
    segmentId: 205,
    organizationCode: '2005',
    name: { en: 'Riverside Schools', he: 'בתי הספר גדות', ar: 'مدارس الضفاف' },
    kind: 'isIdNum',
    emblem: 'school',
    colors: ['#0B7285', '#0A4250'],
    segmentFeatures: { isSelectOrganizationGroup: true },
  },
  {
    segmentId: DREXMOR_GLOBAL_SEGMENT_ID,
    organizationCode: '2006',
    name: { en: 'Drexmor Global', he: 'דרקסמור גלובל', ar: 'دريكسمور العالمية' },
    kind: 'isEmployeeNumber',
    emblem: 'globe-with-meridians',
    colors: ['#3B4A8C', '#171D3F'],
    segmentFeatures: { isGlobalSegment: true },
  },
  {
    segmentId: PRASKO_SEGMENT_ID,
    organizationCode: '2007',
    name: { en: 'Prasko', he: 'פרסקו', ar: 'براسكو' },
    kind: 'isEmployeeNumber',
    emblem: 'tangerine',
    colors: ['#B4500F', '#6E2E06'],
  },
  {
    segmentId: segmentIds.TUSLAN_SEGMENT_ID,
    organizationCode: '2008',
    name: { en: 'Tuslan Club', he: 'מועדון טוסלן', ar: 'نادي توسلان' },
    kind: 'isIdNum',
    emblem: 'red-heart',
    colors: ['#C2410C', '#9A3412'],
  },
  {
    segmentId: segmentIds.HOVICK,
    organizationCode: '2009',
    name: { en: 'Hovick', he: 'הוביק', ar: 'هوفيك' },
    kind: 'isEmployeeNumber',
    emblem: 'sailboat',
    colors: ['#1B74C9', '#124E87'],
  },
];

/**
 * In the first entry the gradient runs from `#1F5FBF` to `#12306B`, and the button takes the
 * second colour again. The ratio 1.4 stands twice, for the requested picture and for the logo's
 * shape on the screen; change both together, or they no longer agree.
 */
export function loginThemeOf(world: World, { emblem, colors: [from, to] }: Client): OrganizationLoginTheme {
  return {
    gradientFrom: from,
    gradientTo: to,
    buttonColor: to,
    organizationLogo: {
      uri: pictureUrl(world, { of: emblem, tone: 'sky', ratio: 1.4 }),
      ratio: 1.4,
      widthPercentage: 34,
    },
  };
}

import {
  HALVREN_SEGMENT_ID,
  KESTRANE_SEGMENT_ID,
  MEROVA_SEGMENT_ID,
  PENDRIX_SEGMENT_ID,
  type SegmentId,
  segmentIds,
  TUSLAN_APP_SEGMENT_ID,
} from '@/core/segmentIds';
import type { SegmentFeatures } from '@/core/user/segmentFeatures';
import type { SegmentTheme } from '@/core/user/segmentTheme';
import type { UserInfo } from '@/core/user/userInfo';
import { palettes } from '@/editions/palettes';
import { type Edition, EDITIONS } from '@/platform/settings/types';
import { contentUrl } from '../content/pictures';
import type { Localized } from '../localized';
import { slice, type World } from '../world';
import { CLIENTS, loginThemeOf } from './clients';
import { DEMO_SWITCHES } from './switches';

export interface Organization {
  segmentId: SegmentId;
  edition: Edition;
  name: Localized;
  organizationCode: string;
  segmentFeatures: SegmentFeatures;
  theme: SegmentTheme;
  /** Laid over the user-info record of each of its members. */
  info: UserInfo;
}

/** The organisation that runs its own rewards. */
export const SELF_SERVICE_SEGMENT_ID = 102;

type Row = readonly [segmentId: SegmentId, organizationCode: string, en: string, he: string, ar: string];

/** The organisation that each edition's demo member belongs to. */
const DEMO_ORGANIZATIONS = {
  PENDRIX: [PENDRIX_SEGMENT_ID, '', 'Pendrix', 'פנדריקס', 'بندريكس'],
  KESTRANE: [KESTRANE_SEGMENT_ID, '1010', 'Kestrane', 'קסטריין', 'كسترين'],
  HALVREN: [HALVREN_SEGMENT_ID, '1717', 'Halvren', 'הלברן', 'هالفرن'],
  MEROVA: [MEROVA_SEGMENT_ID, '2424', 'Merova', 'מרובה', 'ميروفا'],
  TUSLAN: [TUSLAN_APP_SEGMENT_ID, '3636', 'Tuslan', 'טוסלן', 'توسلان'],
  CORVENA_ORG: [101, '1001', 'Brightfield Labs', 'מעבדות ברייטפילד', 'مختبرات برايتفيلد'],
  SORVIK_LIFE: [50, '5050', 'Sorvik Life', 'סורביק לייף', 'سورفيك لايف'],
} as const satisfies Record<Edition, Row>;

export const demoSegmentIdOf = <E extends Edition>(edition: E): (typeof DEMO_ORGANIZATIONS)[E][0] =>
  DEMO_ORGANIZATIONS[edition][0];

const ROWS: [edition: Edition, row: Row][] = [
  ...EDITIONS.map((edition): [Edition, Row] => [edition, DEMO_ORGANIZATIONS[edition]]),
  ['PENDRIX', [segmentIds.PELVARO_SEGMENT_ID, '7070', 'Pelvaro', 'פלברו', 'بلفارو']],
  ['CORVENA_ORG', [SELF_SERVICE_SEGMENT_ID, '1002', 'Harbour Foods', 'מזון הנמל', 'أغذية الميناء']],
];

function themeOf(edition: Edition): SegmentTheme {
  const { accent, accentText, text, highlight, gradient } = palettes[edition];
  return {
    color: accent,
    // A darker yellow is brown.
    colorDarker: edition === 'CORVENA_ORG' ? text : accentText,
    mainColor: accent,
    secondaryColor: highlight,
    gradientColorFrom: gradient[0],
    gradientColorTo: gradient[1],
    // The button stands out from the lighter top.
    organizationLogin: { gradientFrom: gradient[1], gradientTo: gradient[0], buttonColor: gradient[0] },
  };
}

function toOrganization(edition: Edition, [segmentId, organizationCode, en, he, ar]: Row): Organization {
  return {
    segmentId,
    edition,
    name: { en, he, ar },
    organizationCode,
    segmentFeatures: structuredClone(DEMO_SWITCHES[edition].segmentFeatures),
    theme: themeOf(edition),
    info: {
      isSelfServiceSegment: segmentId === SELF_SERVICE_SEGMENT_ID,
      ...structuredClone(DEMO_SWITCHES[edition].info),
    },
  };
}

const LOGOS = new Map<SegmentId, string>([
  [demoSegmentIdOf('CORVENA_ORG'), 'brightfield'],
  [SELF_SERVICE_SEGMENT_ID, 'harbour'],
]);

function withLogo(organization: Organization, world: World): Organization {
  const name = LOGOS.get(organization.segmentId);
  if (name) {
    const uri = contentUrl(world, `organizations/${name}.svg`);
    organization.theme.corvenaOrgTopBarParams = { logo: { uri, dimensions: { width: 300, height: 100 } } };
  }
  return organization;
}

function withAccessibilityStatement(organization: Organization, world: World): Organization {
  if (organization.edition === 'MEROVA') {
    const page = `${world.origin}/vendors/site/accessibility`;
    organization.segmentFeatures.accessibilityStatementLink = { he: `${page}-he`, ar: `${page}-ar` };
  }
  return organization;
}

function clientsOf(world: World): Organization[] {
  return CLIENTS.map((client) => {
    const { segmentId, organizationCode, name } = client;
    const organization = toOrganization('PENDRIX', [segmentId, organizationCode, name.en, name.he, name.ar]);
    Object.assign(organization.segmentFeatures, structuredClone(client.segmentFeatures));
    organization.theme.organizationLogin = loginThemeOf(world, client);
    return organization;
  });
}

/** Every client organisation. The one with a null id holds the settings of users without an organisation. */
export const organizationsOf = slice((world: World) => [
  ...ROWS.map((row) => withAccessibilityStatement(withLogo(toOrganization(...row), world), world)),
  ...clientsOf(world),
]);

export function organizationOf(world: World, segmentId: SegmentId): Organization {
  const organization = organizationsOf(world).find((candidate) => candidate.segmentId === segmentId);
  if (!organization) throw new Error(`No organisation has the id ${segmentId}`);
  return organization;
}

import {
  HALVREN_SEGMENT_ID,
  KESTRANE_SEGMENT_ID,
  MEROVA_SEGMENT_ID,
  PENDRIX_SEGMENT_ID,
  type SegmentId,
  TUSLAN_APP_SEGMENT_ID,
} from '@/core/segmentIds';
import type { Edition } from '@/platform/settings/types';
import type { Localized } from '../localized';
import { slice, type World } from '../world';

/** The organisation that each edition's demo member belongs to. */
export const DEMO_SEGMENT_IDS = {
  PENDRIX: PENDRIX_SEGMENT_ID,
  KESTRANE: KESTRANE_SEGMENT_ID,
  HALVREN: HALVREN_SEGMENT_ID,
  MEROVA: MEROVA_SEGMENT_ID,
  TUSLAN: TUSLAN_APP_SEGMENT_ID,
  CORVENA_ORG: 101,
  SORVIK_LIFE: 50,
} as const satisfies Record<Edition, SegmentId>;

export interface Organization {
  segmentId: SegmentId;
  edition: Edition;
  name: Localized;
  organizationCode: string;
  segmentFeatures: Record<string, unknown>;
}

type Row = [edition: Edition, segmentId: SegmentId, organizationCode: string, en: string, he: string, ar: string];

const ROWS: Row[] = [
  ['PENDRIX', PENDRIX_SEGMENT_ID, '', 'Pendrix', 'פנדריקס', 'بندريكس'],
  ['KESTRANE', KESTRANE_SEGMENT_ID, '1010', 'Kestrane', 'קסטריין', 'كسترين'],
  ['HALVREN', HALVREN_SEGMENT_ID, '1717', 'Halvren', 'הלברן', 'هالفرن'],
  ['MEROVA', MEROVA_SEGMENT_ID, '2424', 'Merova', 'מרובה', 'ميروفا'],
  ['TUSLAN', TUSLAN_APP_SEGMENT_ID, '3636', 'Tuslan', 'טוסלן', 'توسلان'],
  ['SORVIK_LIFE', DEMO_SEGMENT_IDS.SORVIK_LIFE, '5050', 'Sorvik Life', 'סורביק לייף', 'سورفيك لايف'],
  ['CORVENA_ORG', DEMO_SEGMENT_IDS.CORVENA_ORG, '1001', 'Brightfield Labs', 'מעבדות ברייטפילד', 'مختبرات برايتفيلد'],
  ['CORVENA_ORG', 102, '1002', 'Harbour Foods', 'מזון הנמל', 'أغذية الميناء'],
];

/** Every client organisation. The one with a null id holds the settings of users without an organisation. */
export const organizationsOf = slice((_world: World): Organization[] =>
  ROWS.map(([edition, segmentId, organizationCode, en, he, ar]) => ({
    segmentId,
    edition,
    name: { en, he, ar },
    organizationCode,
    segmentFeatures: {},
  })),
);

export function organizationOf(world: World, segmentId: SegmentId): Organization {
  const organization = organizationsOf(world).find((candidate) => candidate.segmentId === segmentId);
  if (!organization) throw new Error(`No organisation has the id ${segmentId}`);
  return organization;
}

import { appTypes, getAppType } from '@/core/appTypes';
import { isSameId } from '@/core/isSameId';
import { segmentIds, type SegmentId } from '@/core/segmentIds';
import { settings } from '@/platform/settings';

/** The editions that were made for one client, each with that client's segment. */
const OWN_SEGMENTS = [
  { client: 'KESTRANE', segmentId: segmentIds.KESTRANE_SEGMENT_ID },
  { client: 'HALVREN', segmentId: segmentIds.HALVREN_SEGMENT_ID },
  { client: 'MEROVA', segmentId: segmentIds.MEROVA },
  { client: 'TUSLAN', segmentId: segmentIds.TUSLAN_APP_SEGMENT_ID },
] as const;

export type Client = (typeof OWN_SEGMENTS)[number]['client'] | 'PENDRIX';

/** An edition's own segment (the build's, unless one is named), for screens shown before the user has one. */
export function convertAppTypeToSegment(appType?: number | string): SegmentId {
  const edition = Number(appType) || getAppType();
  return OWN_SEGMENTS.find(({ client }) => appTypes[client] === edition)?.segmentId ?? null;
}

/** The value for a segment's client, or `default`. `TUSLAN` is the Tuslan app's segment; `PENDRIX` is no segment. */
export function bySegment<T>(segmentId: SegmentId | undefined, table: { default: T } & Partial<Record<Client, T>>): T {
  const client = segmentId == null ? 'PENDRIX' : OWN_SEGMENTS.find((own) => isSameId(own.segmentId, segmentId))?.client;
  const own = client && table[client];
  return own === undefined ? table.default : own;
}

/** True in the demonstration build for abroad, which hides the local languages and phone numbers. */
export const getIsInternational = () => Boolean(settings.IS_INTERNATIONAL_DEMO);

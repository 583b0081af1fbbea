import { getIsCorvenaOrg } from '@/core/appTypes';
import type { SegmentId } from '@/core/segmentIds';
import { bySegment } from '../segments';
import { getHalvrenComponents, getKestraneComponents, getMerovaComponents, getTuslanComponents } from './clients';
import { getCorvenaOrgComponents, getPendrixComponents } from './pendrix';
import type { EditionComponents } from './types';

/** The pictures and small styles of a segment's client, in the current language. `EditionPicture` draws the pictures. */
export function getCostumizeComponents(segmentId: SegmentId | undefined): EditionComponents {
  if (getIsCorvenaOrg()) return getCorvenaOrgComponents();

  const buildSet = bySegment(segmentId, {
    default: getPendrixComponents,
    KESTRANE: getKestraneComponents,
    HALVREN: getHalvrenComponents,
    MEROVA: getMerovaComponents,
    TUSLAN: getTuslanComponents,
  });
  return buildSet();
}

import * as ids from '@/core/segmentIds';
import type { SegmentTextKey } from '@/resources/texts/types';

const segmentTextKeys = new Map<number | null | undefined, SegmentTextKey>([
  [ids.KESTRANE_SEGMENT_ID, 'kestrane'],
  [ids.TARNWICK_SEGMENT_ID, 'tarnwick'],
  [ids.TUVREL_SEGMENT_ID, 'tuvrel'],
  [ids.HALVREN_SEGMENT_ID, 'halvren'],
  [ids.TUSLAN_SEGMENT_ID, 'tuslan'],
  [ids.TUSLAN_APP_SEGMENT_ID, 'tuslanApp'],
  [ids.LUDRANE_SEGMENT_ID, 'ludrane'],
  [ids.XNB_SEGMENT_ID, 'xnb'],
  [ids.HOVICK_SEGMENT_ID, 'hovick'],
  [ids.PANTREL_SEGMENT_ID, 'pantrel'],
  [ids.MEROVA_SEGMENT_ID, 'merova'],
  [ids.PENDRIX_SEGMENT_ID, 'pendrix'],
  [ids.SCHOOLS_RACE_SEGMENT_ID, 'schoolRace'],
]);

/** The variant of a per-segment text. Null is a user without a segment ("pendrix"); no id at all is "default". */
export function getKeyBySegmentId(segmentId: number | null | undefined): SegmentTextKey | 'default' {
  return segmentTextKeys.get(segmentId) ?? 'default';
}

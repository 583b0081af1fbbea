/** A client organisation, by its number. Those in `segmentIds` have a look of their own. Null is a user without one. */
export type SegmentId = number | null;

/**
 * The organisations to which the app gives a look, texts or rules of their own. Number every other organisation
 * differently, or it gets theirs.
 */
export const segmentIds = {
  PELVARO_SEGMENT_ID: 1,
  TUSLAN_SEGMENT_ID: 2,
  GRONWE_A: 3,
  /** Every member of the Kestrane edition. */
  KESTRANE_SEGMENT_ID: 10,
  GRONWE_B: 12,
  STRANDEL: 13,
  TUVREL: 14,
  QZN: 15,
  VRX: 16,
  /** Every member of the Halvren edition. */
  HALVREN_SEGMENT_ID: 17,
  GRONWE_C: 18,
  LUDRANE: 21,
  JKW: 22,
  XNB: 23,
  /** Every member of the Merova edition. */
  MEROVA: 24,
  DOVRANE: 25,
  HOVICK: 26,
  PANTREL: 27,
  /** Every member of the Tuslan edition. */
  TUSLAN_APP_SEGMENT_ID: 36,
  CADRIMO: 39,
  /** @provisional */
  TARNWICK: 40,
  /** @provisional */
  SCHOOLS_RACE: 41,
  /** @provisional */
  PRASKO: 42,
  /** @provisional */
  NIMBREL: 43,
  /** @provisional */
  DREXMOR_GLOBAL: 44,
  /** @provisional */
  WOLVANE_GLOBAL: 45,
  PENDRIX_SEGMENT_ID: null,
  PENDRIX_US: 1000,
  PENDRIX_UK: 2000,
} as const;

export const PENDRIX_SEGMENT_ID = segmentIds.PENDRIX_SEGMENT_ID;
export const TUSLAN_SEGMENT_ID = segmentIds.TUSLAN_SEGMENT_ID;
export const KESTRANE_SEGMENT_ID = segmentIds.KESTRANE_SEGMENT_ID;
export const TUVREL_SEGMENT_ID = segmentIds.TUVREL;
export const HALVREN_SEGMENT_ID = segmentIds.HALVREN_SEGMENT_ID;
export const LUDRANE_SEGMENT_ID = segmentIds.LUDRANE;
export const XNB_SEGMENT_ID = segmentIds.XNB;
export const MEROVA_SEGMENT_ID = segmentIds.MEROVA;
export const HOVICK_SEGMENT_ID = segmentIds.HOVICK;
export const PANTREL_SEGMENT_ID = segmentIds.PANTREL;
export const TUSLAN_APP_SEGMENT_ID = segmentIds.TUSLAN_APP_SEGMENT_ID;
export const PENDRIX_US_SEGMENT_ID = segmentIds.PENDRIX_US;
export const TARNWICK_SEGMENT_ID = segmentIds.TARNWICK;
export const SCHOOLS_RACE_SEGMENT_ID = segmentIds.SCHOOLS_RACE;
export const PRASKO_SEGMENT_ID = segmentIds.PRASKO;
export const NIMBREL_SEGMENT_ID = segmentIds.NIMBREL;
export const DREXMOR_GLOBAL_SEGMENT_ID = segmentIds.DREXMOR_GLOBAL;
export const WOLVANE_GLOBAL_SEGMENT_ID = segmentIds.WOLVANE_GLOBAL;

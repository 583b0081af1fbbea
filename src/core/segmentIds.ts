/** A client organisation. Null is a user without one. */
export type SegmentId = number | null;

export const PENDRIX_SEGMENT_ID = null;
export const TUSLAN_SEGMENT_ID = 2;
export const KESTRANE_SEGMENT_ID = 10;
export const TUVREL_SEGMENT_ID = 14;
export const HALVREN_SEGMENT_ID = 17;
export const LUDRANE_SEGMENT_ID = 21;
export const XNB_SEGMENT_ID = 23;
export const MEROVA_SEGMENT_ID = 24;
export const HOVICK_SEGMENT_ID = 26;
export const PANTREL_SEGMENT_ID = 27;
export const TUSLAN_APP_SEGMENT_ID = 36;
export const PENDRIX_US_SEGMENT_ID = 1000;

/** @provisional */
export const TARNWICK_SEGMENT_ID = 40;
/** @provisional */
export const SCHOOLS_RACE_SEGMENT_ID = 41;
/** @provisional */
export const PRASKO_SEGMENT_ID = 42;
/** @provisional */
export const NIMBREL_SEGMENT_ID = 43;
/** @provisional */
export const DREXMOR_GLOBAL_SEGMENT_ID = 44;
/** @provisional */
export const WOLVANE_GLOBAL_SEGMENT_ID = 45;

export const segmentIds = {
  PELVARO_SEGMENT_ID: 1,
  TUSLAN_SEGMENT_ID,
  GRONWE_A: 3,
  KESTRANE_SEGMENT_ID,
  GRONWE_B: 12,
  STRANDEL: 13,
  TUVREL: TUVREL_SEGMENT_ID,
  QZN: 15,
  VRX: 16,
  HALVREN_SEGMENT_ID,
  GRONWE_C: 18,
  LUDRANE: LUDRANE_SEGMENT_ID,
  JKW: 22,
  XNB: XNB_SEGMENT_ID,
  MEROVA: MEROVA_SEGMENT_ID,
  DOVRANE: 25,
  HOVICK: HOVICK_SEGMENT_ID,
  PANTREL: PANTREL_SEGMENT_ID,
  TUSLAN_APP_SEGMENT_ID,
  CADRIMO: 39,
  PENDRIX_SEGMENT_ID,
  PENDRIX_US: PENDRIX_US_SEGMENT_ID,
  PENDRIX_UK: 2000,
} as const;

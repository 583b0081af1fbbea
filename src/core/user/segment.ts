import type { SegmentFeatures } from './segmentFeatures';
import type { SegmentTheme } from './segmentTheme';

/** A client organisation, with its switches and its look. */
export interface Segment {
  segmentId: number | null;
  /** It stands on screen and in what users share. Without it the app's own name takes its place. */
  name?: string;
  /** In Corvena every organisation needs one: members invite others with it. */
  organizationCode?: string;
  type?: number;
  isSelfServiceSegment?: boolean;
  segmentFeatures?: SegmentFeatures;
  theme?: SegmentTheme;
}

/** The calendar habits of a self-service segment. */
export interface SegmentLocale {
  weekStartDay?: string;
  dateFormat?: string;
}

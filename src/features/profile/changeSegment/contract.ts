import type { Acknowledgement, ServerResult } from '@/core/server/functions';

/** An organisation that the user may move to. The entry without an id stands for belonging to none. */
export interface SegmentEntry {
  segment_id?: number | null;
  name?: string;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional The answer's layout. */
    'screens/changeSegment/getData': { params: void; answer: ServerResult<{ segments: SegmentEntry[] }> };
    /** @changing */
    'screens/changeSegment/changeSegment': {
      params: { segmentId: number | null; uniqueId: string; isCorvenaOrg?: boolean };
      answer: Acknowledgement;
    };
  }
}

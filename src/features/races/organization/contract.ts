/*
 * Fixes the three statuses of an organisation's race once, as values and as the type derived from
 * them, and adds the race's own words and its screen's server call to interfaces that other
 * modules declare.
 */
import type { ServerResult } from '@/core/server/functions';

export const raceStatus = { NOT_STARTED: 'notStarted', ONGOING: 'ongoing', FINISHED: 'finished' } as const;

export type OrganizationRaceStatus = (typeof raceStatus)[keyof typeof raceStatus];

declare module '@/core/user/segmentTheme' {
  interface SegmentTheme {
    /** The organisation's own words for its race. */
    race?: { title?: string; description?: string; endRaceTitle?: string; endRaceDescription?: string };
  }
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional */
    'screens/organizationRace/getScreenData': {
      params: void;
      answer: ServerResult<{ userRaceStatus?: OrganizationRaceStatus }>;
    };
  }
}

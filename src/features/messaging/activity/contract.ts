/** @provisional */
export const activityEventTypes = { DEPOSIT: 1, PURCHASE: 2, JOINED: 3, GOAL: 4, DONATION: 5 } as const;

export interface EventsListItem {
  eventType: number;
  name?: string;
  displayMsg?: string;
  createdAt?: string;
}

/** Whose activity is asked for: a group's, a segment's or everyone's. */
export interface EventsListParams {
  groupId: number | string | null;
  segmentId: number | null;
  isAllPendrix: boolean;
  isopenOnMe?: boolean;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    getEventsForList: { params: EventsListParams; answer: { events?: EventsListItem[] } };
  }
}

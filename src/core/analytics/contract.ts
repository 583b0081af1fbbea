import type { ServerResult } from '@/core/server/functions';
import type { analyticEventsClient } from './analyticsEvents';

export interface AnalyticsEventRecord {
  eventType: number | null;
  /** Null for a numbered event. */
  eventName: string | null;
  extra?: object;
}

export interface ShareEvent {
  type: (typeof analyticEventsClient)[keyof typeof analyticEventsClient];
  [field: string]: unknown;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    addAnalyticsEvent: { params: AnalyticsEventRecord; answer: ServerResult };
    logAnalyticFromUI: { params: ShareEvent; answer: ServerResult };
    logAnalyticEvent: { params: { eventNumber: number; extra?: object }; answer: ServerResult };
  }
}

/*
 * Adds the analytics calls to the shared `ServerFunctions` interface by declaration merging, so
 * their parameters and answers are typed where server functions are called.
 */
import type { Acknowledgement } from '@/core/server/functions';
import type { analyticEventsClient } from './analyticsEvents';

export interface AnalyticsEventRecord {
  eventType: number | null;
  /** Null for a numbered event. */
  eventName: string | null;
  extra?: object;
}

export interface ShareEvent {
  /**
   * Limited to the values listed in `analyticEventsClient`; other fields are free.
   */
  type: (typeof analyticEventsClient)[keyof typeof analyticEventsClient];
  [field: string]: unknown;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    addAnalyticsEvent: { params: AnalyticsEventRecord; answer: Acknowledgement };
    logAnalyticFromUI: { params: ShareEvent; answer: Acknowledgement };
    logAnalyticEvent: { params: { eventNumber: number; extra?: object }; answer: Acknowledgement };
  }
}

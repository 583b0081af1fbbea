import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { analyticEventNumbers } from './analyticsEvents';
import type { ShareEvent } from './contract';

// Analytics never stops or alerts its caller.
const dropFailure = () => undefined;

const typeByName = new Map<string | null, number>(
  Object.values(analyticEventNumbers).map(({ name, number }) => [name, number]),
);

/** The number of an event that has both a name and a number; null for any other name. */
export function getTypeForAnalyticEvent(eventName: string | null): number | null {
  return typeByName.get(eventName) ?? null;
}

/** Sends a named event: one of `analyticsEvents`, or a name written in place. */
export function sendAnalyticsEvent(eventName: string | null, parameters?: object, eventType?: number): void {
  void deliverAnalyticsEvent(eventName, parameters, eventType);
}

/** Sends a named event and waits for the answer, for a caller about to restart the app. Never rejects. */
export async function deliverAnalyticsEvent(eventName: string | null, parameters?: object, eventType?: number) {
  const record = { eventType: eventType || getTypeForAnalyticEvent(eventName), eventName, extra: parameters };
  await httpCall('addAnalyticsEvent', record).catch(dropFailure);
}

/** Sends a numbered event of `analyticEventNumbers`. */
export function logAnalyticEvent(entry: { number: number }, parameters?: object): void {
  sendAnalyticsEvent(null, parameters, entry.number);
}

/** Sends a share event, whose `type` is one of `analyticEventsClient`. */
export function logAnalytic({ type, ...fields }: ShareEvent): void {
  httpCall('logAnalyticFromUI', { type, ...fields }).catch(dropFailure);
}

/** Sends a numbered event only when the server has switched this user's analytics on, or with `force`. */
export function logAnalyticEventToServer(eventNumber: number, extra?: object, force = false): void {
  if (!force && !getRootStore().userInfoStore.featuresControl?.is_pendrix_analytics_on) return;
  httpCall('logAnalyticEvent', { eventNumber, extra }).catch((error: unknown) =>
    logException(error, 'logAnalyticEventToServer', true),
  );
}

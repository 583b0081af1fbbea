/*
 * Sends the analytics event found under the given key, with just the user and segment ids from the
 * store.
 */
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import type { UserInfoStore } from '@/core/user/UserInfoStore';

export function sendScanEvent(event: keyof typeof analyticsEvents, { userId, segmentId }: UserInfoStore): void {
  sendAnalyticsEvent(analyticsEvents[event], { userId, segmentId });
}

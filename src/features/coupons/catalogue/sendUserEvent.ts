import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getAppType } from '@/core/appTypes';
import { getRootStore } from '@/core/rootStore';

/** Sends an analytics event that names the user, the edition and the segment. */
export function sendUserEvent(eventName: string, parameters?: object) {
  const { userId, segmentId } = getRootStore().userInfoStore;
  sendAnalyticsEvent(eventName, { userId, appType: getAppType(), segmentId, ...parameters });
}

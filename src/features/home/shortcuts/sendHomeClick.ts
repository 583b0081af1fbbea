import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getAppType } from '@/core/appTypes';
import { getRootStore } from '@/core/rootStore';

/** Reports a press on the home, with who pressed it in which edition. */
export function sendHomeClick(eventName: string): void {
  const { userId, segmentId } = getRootStore().userInfoStore;
  sendAnalyticsEvent(eventName, { userId, appType: getAppType(), segmentId });
}

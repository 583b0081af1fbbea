import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import type { OrganizationSegment } from '@/core/startup/contract';
import { device } from '@/platform/device';

interface Referrer {
  organizationCode: string;
  /** Absent when no organisation has the code. */
  segment?: OrganizationSegment;
}

const isNumeric = (text: string) => text.trim() !== '' && !Number.isNaN(Number(text));

/** The organisation whose link installed the app, if any: such a link carries its code as the install referrer. */
export async function checkReferrer(): Promise<Referrer | undefined> {
  // A phone without a working Play Store cannot tell, and must still get to its entry screen.
  const referrer = await device.getInstallReferrer().catch((error: unknown) => logException(error, 'checkReferrer'));
  if (!referrer || !isNumeric(referrer)) return undefined;

  sendAnalyticsEvent(analyticsEvents.EVENT_APP_START_REFERRER, { referrer, model: device.model });
  const { segment } = await httpCall('getSegmentByOrganizationCode', { organizationCode: referrer });
  return { organizationCode: referrer, segment };
}

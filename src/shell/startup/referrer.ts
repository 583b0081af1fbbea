import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { logException } from '@/core/logging/log';
import { lookUpOrganization } from '@/features/login/organization/code/lookUpOrganization';
import type { OrgLoginInfo } from '@/features/login/organization/contract';
import { device } from '@/platform/device';

const isNumeric = (text: string) => text.trim() !== '' && !Number.isNaN(Number(text));

/**
 * The organisation whose link installed the app, if any: such a link carries its code as the install referrer. A code
 * that the server does not name an organisation for comes back alone.
 */
export async function checkReferrer(): Promise<OrgLoginInfo | undefined> {
  // A phone without a working Play Store cannot tell, and must still get to its entry screen.
  const referrer = await device.getInstallReferrer().catch((error: unknown) => logException(error, 'checkReferrer'));
  if (!referrer || !isNumeric(referrer)) return undefined;

  sendAnalyticsEvent(analyticsEvents.EVENT_APP_START_REFERRER, { referrer, model: device.model });
  return (await lookUpOrganization(referrer)).orgLoginInfo ?? { organizationCode: referrer };
}

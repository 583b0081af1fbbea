import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { formatCoins, formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { sendLog } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import type { SegmentId } from '@/core/segmentIds';
import { getWhatsAppShareLink } from './buildLinks';
import { withAppLink } from './getAppLink';
import { openLink } from './openLink';

/** With `orgName` a donation, else with `coins` a deposit, else an invitation with its `code`. */
export interface WhatsAppShare {
  steps?: number;
  coins?: number;
  orgName?: string;
  segmentId?: SegmentId;
  code?: string;
}

function getMessage({ steps, coins, orgName, segmentId, code }: WhatsAppShare): string {
  if (orgName) return t('common:shareWhatsAppButton.shareUrl1', { coins, orgName }, segmentId);
  if (coins === undefined) return t('services:whatsapp.text7', { code }, segmentId);
  return t('common:shareWhatsAppButton.shareUrl2', { coins: formatCoins(coins), steps: formatSteps(steps) }, segmentId);
}

/** Opens WhatsApp with a message for a contact of the user's choice. Never rejects. */
export async function shareOnWhatsApp(share: WhatsAppShare): Promise<void> {
  const link = getWhatsAppShareLink(withAppLink(getMessage(share)));
  sendAnalyticsEvent(analyticsEvents.EVENT_SHARE_WHATSAPP);
  if (await openLink(link)) return;

  const { userId } = getRootStore().userInfoStore;
  sendLog({ message: 'whatsapp url issue', userId, extra: { ...share, urlLength: link.length }, tags: 'general' });
}

import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { getWhatsAppShareLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { LOG_LEVEL_WARN, logException, sendLog, TAG_USER_NOT_IN_GROUP } from '@/core/logging/log';
import { getBaseUrl } from '@/core/server/baseUrl';
import { httpCall } from '@/core/server/httpCall';
import { sharing } from '@/platform/sharing';

/** Makes an invitation link and hands it to WhatsApp, or in the Corvena edition to the share sheet. Never rejects. */
export async function whatsAppInviteToGroup(
  groupId: number,
  password: string | undefined,
  groupName: string,
  segmentId: number | null,
): Promise<void> {
  try {
    const answer = await httpCall('screens/groups/createWhatsAppInviteToGroupLink', { groupId, password, segmentId });
    if (!answer.isSuccess) {
      const message = 'Not in group user trying to send whatsapp invitation';
      return sendLog({ message, level: LOG_LEVEL_WARN, tags: TAG_USER_NOT_IN_GROUP });
    }

    const url = `${getBaseUrl()}appredirect?${answer.extra.joinGroupToken}`;
    const invitation = { groupName: groupName.replace(/[#&]/g, ''), password, url };
    if (getIsCorvenaOrg()) {
      const message = t('services:shareAll.url.corvena', invitation, segmentId);
      await sharing.shareText({ message, title: t('services:shareAll.title.corvena') });
    } else {
      await openLink(getWhatsAppShareLink(t('services:whatsapp.url', invitation, segmentId)));
    }
  } catch (error) {
    logException(error, 'whatsAppInviteToGroup');
  }
}

import type { GroupId } from '@/features/groups/contract';
import { getIsCorvenaOrg } from '../appTypes';
import { t } from '../i18n/t';
import { getWhatsAppShareLink } from '../links/buildLinks';
import { openLink } from '../links/openLink';
import { shareText } from '../links/shareText';
import { LOG_LEVEL_WARN, sendLog, TAG_USER_NOT_IN_GROUP } from '../logging/log';
import { getBaseUrl } from '../server/baseUrl';
import { httpCall } from '../server/httpCall';
import { OneAtATime } from '../state/OneAtATime';
import { wait } from '../time';
import { showToast } from '../toast/showToast';

const SHEET_OPENS_MS = 1000;

async function invite(
  groupId: GroupId,
  password: string | undefined,
  groupName: string | undefined,
  segmentId: number | null | undefined,
  isStillHere: () => boolean,
): Promise<void> {
  const answer = await httpCall('screens/groups/createWhatsAppInviteToGroupLink', { groupId, password, segmentId });
  if (!answer.isSuccess) {
    const message = 'Not in group user trying to send whatsapp invitation';
    sendLog({ message, level: LOG_LEVEL_WARN, tags: TAG_USER_NOT_IN_GROUP });
    showToast(t('Groups:invitation.notMember'), 'error');
    return;
  }

  if (!isStillHere()) return;

  const url = `${getBaseUrl()}appredirect?${answer.extra.joinGroupToken}`;
  const invitation = { groupName: groupName?.replace(/[#&]/g, ''), password, url };
  if (getIsCorvenaOrg()) {
    const message = t('services:shareAll.url.corvena', invitation, segmentId);
    const sharing = shareText({ message, title: t('services:shareAll.title.corvena') });
    // An iPhone never answers once an app was picked on the sheet and then called off.
    await Promise.race([sharing, wait(SHEET_OPENS_MS)]);
  } else {
    await openLink(getWhatsAppShareLink(t('services:whatsapp.url', invitation, segmentId)));
  }
}

/**
 * Asks for a join link and hands the invitation to WhatsApp, or in CORVENA_ORG to the share sheet. Never rejects.
 * `isStillHere` comes from `rememberScreen`: nothing opens for a user who has left.
 */
export const whatsAppInviteToGroup = new OneAtATime('whatsAppInviteToGroup', invite).run;

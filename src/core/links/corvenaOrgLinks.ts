import { getIsInProd } from '@/core/environment';
import { t } from '@/core/i18n/t';
import type { MailFields } from '@/core/user/segmentFeatures';
import { device } from '@/platform/device';
import { settings } from '@/platform/settings';
import { getMailLink } from './buildLinks';
import { withAppLink } from './getAppLink';
import { shareText } from './shareText';
import { getSupportMailBody, type SupportMail } from './supportMail';
import { getDefaultMail } from './supportMailboxes';

type CorvenaMail = MailFields &
  Pick<SupportMail, 'externalUserId' | 'segment' | 'idNum'> & { isSelfServiceSegment?: boolean };

/** The link of a mail to the organisation's contact, or to the edition's support where it names none. */
export function createMailCorvenaOrg({ mailTo, cc, bcc, subject, body, isSelfServiceSegment, ...sender }: CorvenaMail) {
  const request = t('common:contactBoundary.contactMsg');
  const defaults = isSelfServiceSegment
    ? { subject: '', body: request }
    : { subject: request, body: t('common:contactBoundary.contactMsg.body') };
  return getMailLink({
    to: mailTo || getDefaultMail(),
    cc: cc ?? '',
    bcc: bcc ?? '',
    subject: subject || defaults.subject,
    body: getSupportMailBody({ ...sender, uniqueId: device.getUniqueId(), body: body || defaults.body }),
  });
}

/** The address of the web dashboard on which an organisation manages itself, when the build has one. */
export const getSelfServiceUrl = () => (getIsInProd() ? settings.SELF_SERVICE_URL : settings.SELF_SERVICE_STAGING_URL);

/** Opens the share sheet with an invitation to the organisation. */
export function openShareTab(segmentName: string, organizationCode = ''): void {
  const message = withAppLink(t('Referral:shareCorvenaOrg:message', { segmentName, organizationCode }));
  const title = t('Referral:shareCorvenaOrg:title', { segmentName });
  shareText({ message, title }).catch(() => undefined);
}

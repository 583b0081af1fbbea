import { t } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import type { Segment } from '@/core/user/segment';
import { getMailLink } from './buildLinks';
import { getBccByDefaultMail, getDefaultMail, isMailToAvailable } from './supportMailboxes';

type Text = string | null | undefined;

/**
 * Where a support mail starts, as the key under which a segment's `mailToInfo` may name a mailbox for that place.
 * @provisional all but the organisation login's
 */
export const mailToUrlLocations = {
  MAIL_TO_LOCATION_TALK_TO_US: 'mailToLocationTalkToUs',
  MAIL_TO_LOCATION_RATE_US: 'mailToLocationRateUs',
  MAIL_TO_LOCATION_ORG_LOGIN_ERROR: 'mailToLocationOrgLoginError',
  MAIL_TO_LOCATION_MANDATORY_JS: 'mailToLocationMandatoryJs',
} as const;

export type MailLocation = (typeof mailToUrlLocations)[keyof typeof mailToUrlLocations];

export interface SupportMail {
  subject?: Text;
  body?: Text;
  externalUserId?: Text;
  segment?: Segment | null;
  idNum?: Text;
  /** The device's id, for the ticket. */
  uniqueId?: Text;
  location?: MailLocation;
  /** Writes to the maker in place of the client, in the editions that have both. */
  isMakersMailbox?: boolean;
  mailTo?: Text;
  cc?: Text;
  bcc?: Text;
}

/** The signed-in user's details for a support mail: `getMailToUrl({ ...getMailSender(), subject })`. */
export function getMailSender(): Pick<SupportMail, 'externalUserId' | 'segment' | 'idNum'> {
  const { externalUserId, segment, idNum } = getRootStore().userInfoStore;
  return { externalUserId, segment, idNum };
}

/** The reference by which support finds the user, such as "U:8f21 S:24 D:a1b2". */
export function getMailToTicket({ externalUserId, segment, uniqueId }: SupportMail): string {
  const parts = Object.entries({ U: externalUserId, S: segment?.segmentId, D: uniqueId }).filter(([, value]) => value);
  return parts.map(([label, value]) => `${label}:${value}`).join(' ') || '-';
}

/** The caller's text inside the frame that every support mail has. */
export function getSupportMailBody(mail: SupportMail): string {
  const parameters = { ticket: getMailToTicket(mail), body: mail.body ?? '', idNum: mail.idNum ?? '' };
  return t('common:contactBoundary.body', parameters, mail.segment?.segmentId);
}

/** The link of a mail to support, for `openLink`. */
export function getMailToUrl(mail: SupportMail): string {
  const { segment, location } = mail;
  const locationMailbox = location && isMailToAvailable(segment)?.[location]?.mailTo;
  const to = mail.mailTo || locationMailbox || getDefaultMail(mail.isMakersMailbox, segment);
  return getMailLink({
    to,
    cc: mail.cc ?? '',
    bcc: mail.bcc || getBccByDefaultMail(to),
    subject: mail.subject ?? '',
    body: getSupportMailBody(mail),
  });
}

import { t } from '@/core/i18n/t';
import { getMailLink } from '@/core/links/buildLinks';
import { getMailSender, getMailToUrl, mailToUrlLocations } from '@/core/links/supportMail';
import { validateEmail } from '@/core/validation/validateEmail';

/** The locator's contact when it is a mail address, a mail link or an https page; otherwise our own support mail. */
export function getSupportLink(supportEmail: string | undefined): string {
  const contact = supportEmail?.trim() ?? '';
  if (/^(mailto:|https:\/\/)/i.test(contact)) return contact;
  if (validateEmail(contact)) return getMailLink({ to: contact });
  return getMailToUrl({
    ...getMailSender(),
    subject: t('common:contactBoundary.contactMsg'),
    body: t('common:contactBoundary.contactMsg.body'),
    location: mailToUrlLocations.MAIL_TO_LOCATION_TALK_TO_US,
  });
}

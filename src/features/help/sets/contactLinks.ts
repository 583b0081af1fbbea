import { t, type TextKey } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import { getMailSender, getMailToUrl, mailToUrlLocations } from '@/core/links/supportMail';
import { getDefaultMail } from '@/core/links/supportMailboxes';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { mailGarminRemovalRequest } from '@/features/watches/garmin/garminLink';
import { device } from '@/platform/device';
import { link, type Piece } from '../questions/question';

/** The support address, as a link that starts a mail with the user's ticket; absent where the organisation hides it. */
export function mailToItem(user: UserInfoStore, subject: TextKey = 'common:contactBoundary.contactMsg'): Piece {
  if (user.isHideMailTo) return null;
  const { mailTo, cc, bcc } = user.mailToInfo ?? {};
  const address = mailTo || getDefaultMail(null, user.segment);
  if (!address) return null;
  const open = () =>
    openLink(
      getMailToUrl({
        ...getMailSender(),
        subject: t(subject),
        body: t('common:contactBoundary.contactMsg.body'),
        location: mailToUrlLocations.MAIL_TO_LOCATION_TALK_TO_US,
        uniqueId: device.getUniqueId(),
        mailTo,
        cc,
        bcc,
      }),
    );
  return link(address, open);
}

/** The support address, as a link that starts a request to disconnect the user's Garmin watch. */
export function mailContact(user: UserInfoStore): Piece {
  return link(getDefaultMail(null, user.segment), () => mailGarminRemovalRequest(user));
}

/** Opens the organisation's contact modal; absent when the organisation has none. */
export function organizationContact(user: UserInfoStore): Piece {
  const open = () => user.rootStore.sharedHome.setModalOrganizationContactInfoVisible(true);
  return user.contactOrganizationModal && link(t('help:common.contactOptions'), open);
}

/** The given ways to reach us or, when there are none, a word on how: the text before them ends in a colon. */
export const contactsOr = (...contacts: Piece[]): Piece[] =>
  contacts.some(Boolean) ? contacts : [t('help:common.throughOrganization')];

export function mailOrOrganizationContact(user: UserInfoStore): Piece[] {
  const [mail, organization] = [mailToItem(user), organizationContact(user)];
  return contactsOr(mail, mail && organization && t('help:common.or'), organization);
}

/*
 * Builds the offer of a support mail shown beside a login error: its text, its address and the
 * action that opens it. The store supplies the subject and the typed identifier, and orgLoginInfo
 * the kind of identifier.
 */
import { t } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import { getMailToUrl, mailToUrlLocations } from '@/core/links/supportMail';
import { getDefaultMail, isMailToAvailable } from '@/core/links/supportMailboxes';
import { getRootStore } from '@/core/rootStore';
import type { OrgLoginInfo } from '../contract';
import { isDrexmor } from './identifierRefusal';
import type { UiStoreOrganizationLogin } from './UiStoreOrganizationLogin';

const location = mailToUrlLocations.MAIL_TO_LOCATION_ORG_LOGIN_ERROR;

/**
 * The order matters, as the first entry whose flag is set gives the body. With no flag set the
 * first entry serves, in line with kindOf's default.
 */
const BODIES = [
  { flag: 'isIdNum', body: 'organizationLogin:errorPopup.body1' },
  { flag: 'isMobilePhone', body: 'organizationLogin:errorPopup.body2' },
  { flag: 'isEmployeeNumber', body: 'organizationLogin:errorPopup.body3' },
  { flag: 'isUserCode', body: 'organizationLogin:errorPopup.body4' },
] as const;

/** The offer of help that goes with the store's error; nothing when support cannot help. */
export function getSupportContact(store: UiStoreOrganizationLogin, orgLoginInfo: OrgLoginInfo) {
  if (store.isWithoutSupport) return undefined;
  // A failed call leaves the store without a segment, so the screen's own one stands in.
  const organization = store.organizationSegment ?? orgLoginInfo.segment;
  const segment = organization && { ...organization, segmentId: organization.segment_id };

  // Reads the store at the press, not when the offer is drawn, so the mail has the identifier as
  // it then stands.
  const writeMail = () => {
    const { body } = BODIES.find(({ flag }) => orgLoginInfo[flag]) ?? BODIES[0];
    const mail = { subject: store.subjectForSupportMail, body: t(body, { identifier: store.identifier }) };
    const { externalUserId } = getRootStore().userInfoStore;
    return openLink(getMailToUrl({ ...mail, externalUserId, segment, location }));
  };

  return {
    text: t(
      isDrexmor(organization)
        ? 'organizationLogin:errorPopup.contactMsg.drexmor'
        : 'organizationLogin:errorPopup.contactMsg',
    ),
    address: isMailToAvailable(segment)?.[location]?.mailTo || getDefaultMail(false, segment),
    onPress: writeMail,
  };
}

import { t } from '@/core/i18n/t';
import { getMailLink, getPhoneLink, getWhatsAppChatLink } from '@/core/links/buildLinks';
import { getSupportMailBody, type SupportMail } from '@/core/links/supportMail';
import { getDefaultMail } from '@/core/links/supportMailboxes';
import type { OrganizationContact } from '@/core/user/segmentFeatures';
import { bySegment } from '@/editions/segments';
import { settings } from '@/platform/settings';
import type { IconName } from '@/ui/Icon';

/** Whose contact record is shown, and who is writing: the user-info store, or a screen's store before login. */
export interface ContactHolder extends Pick<SupportMail, 'segment' | 'externalUserId' | 'idNum'> {
  segmentId?: number | null;
  contactOrganizationModal?: OrganizationContact | null;
}

export interface ContactWay {
  icon: IconName;
  text: string;
  /** Spoken before a text that is only a number or an address. */
  label?: string;
  url: string;
}

function getContactMailLink(holder: ContactHolder, to: string, isFromLogin?: boolean): string {
  const { segment, externalUserId, idNum, segmentId } = holder;
  return getMailLink({
    to,
    bcc: getDefaultMail(true),
    subject: isFromLogin ? t('Drawer:mailTo.subject.otpScreen') : t('Drawer:mailTo.subject', null, segmentId),
    body: getSupportMailBody({ segment, externalUserId, idNum }),
  });
}

/** The buttons of the holder's segment, in order. One without its number or address is left out. */
export function getContactWays(holder: ContactHolder, isFromLogin?: boolean): ContactWay[] {
  const { phone = '', email = '', whatsapp } = holder.contactOrganizationModal ?? {};
  const call = { icon: 'call-outline', url: getPhoneLink(phone) } as const;
  const mail = { icon: 'mail-outline', url: email && getContactMailLink(holder, email, isFromLogin) } as const;
  const chat = (number?: string) => ({ icon: 'logo-whatsapp', url: getWhatsAppChatLink(number) }) as const;
  const callLabel = t('MerovaSideDrawer:accessibility.modal.phone');

  const ways = bySegment<(Omit<ContactWay, 'url'> & { url?: string })[]>(holder.segmentId, {
    default: [
      { ...call, text: phone, label: callLabel },
      { ...mail, text: email, label: t('MerovaSideDrawer:accessibility.modal.emailLink') },
    ],
    MEROVA: [
      { ...chat(settings.MEROVA_SUPPORT_WHATSAPP_NUMBER), text: t('MerovaSideDrawer:modal.whatsApp') },
      { ...call, text: settings.MEROVA_CALL_CENTER_PHONE ?? phone, label: callLabel },
      { ...mail, text: t('MerovaSideDrawer:modal.email') },
    ],
    HALVREN: [
      { ...chat(whatsapp), text: t('ModalOrganizationContactInfo:supportWhatsApp.buttonText') },
      { ...call, text: t('ModalOrganizationContactInfo:supportPhoneCall.buttonText') },
      { ...mail, text: t('ModalOrganizationContactInfo:supportEmailLink.buttonText') },
    ],
    TUSLAN: [
      { ...call, text: t('help:common.contact.tuslan.phoneBtn') },
      { ...mail, text: t('help:common.contact.tuslan.emailBtn') },
    ],
  });
  return ways.flatMap(({ url, ...way }) => (url ? { ...way, url } : []));
}

/*
 * Turns the kind of help that a refusal offers into links that open the phone or WhatsApp, with
 * numbers from the app's settings.
 */
import { t } from '@/core/i18n/t';
import { getPhoneLink, getWhatsAppChatLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { settings } from '@/platform/settings';
import { ErrorLink } from '@/ui/entry/ErrorNote';
import type { Help } from './refusals';

/** The line of an `ErrorNote` that leads to Merova's service centre, or to its short call-centre number. */
export function SupportLinks({ help }: { help: Help }) {
  // The call centre has one link; any other kind of help falls through to the service centre.
  if (help === 'callCenter') {
    return (
      <ErrorLink
        text={t('help:common.merovaCallCenter')}
        onPress={() => openLink(getPhoneLink(settings.MEROVA_CALL_CENTER_PHONE))}
      />
    );
  }
  // A fragment, so the phone link, the word between and the WhatsApp link join the surrounding
  // note's line without a box of their own.
  return (
    <>
      <ErrorLink
        text={t('loginMerova:errorTexts.contactServiceCenterLink')}
        onPress={() => openLink(getPhoneLink(settings.MEROVA_SUPPORT_PHONE))}
      />
      {` ${t('loginMerova:common.or')} `}
      <ErrorLink
        text={t('help:common.whatsApp')}
        onPress={() => openLink(getWhatsAppChatLink(settings.MEROVA_SERVICE_WHATSAPP_NUMBER))}
      />
    </>
  );
}

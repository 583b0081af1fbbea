import { isolate } from '@/core/format/range';
import { t } from '@/core/i18n/t';
import { LOG_LEVEL_WARN, sendLog } from '@/core/logging/log';
import { showToast } from '@/core/toast/showToast';
import { links } from '@/platform/links';
import { openOnce } from './openOnce';

type Link = string | null | undefined;

const WEB_LINK = /^https?:\/\/[^\s/]/i;
const APP_LINK = /^(mailto|tel|whatsapp|market|itms-apps):\S/i;
// Its ending is in small letters: a coupon's link may also be a code, such as "GIFT.A7".
const BARE_HOST = /^([^\s/:.?#@]+\.)+[a-z]{2,}(:\d+)?([/?#]|$)/;

const openAddress = openOnce(({ address, onVisit }: { address: string; onVisit?: () => void }) => {
  onVisit?.();
  return links.open(address);
});

/** Whether a link is an http or https address. */
export function isWebLink(link: Link): link is string {
  return WEB_LINK.test(link?.trim() ?? '');
}

/**
 * The address to which a link leads: nothing for one that `openLink` declines. People often leave out a site's scheme, as
 * in "www.shop.example".
 */
export function getAddress(link: Link): string | undefined {
  const address = link?.trim() ?? '';
  if (WEB_LINK.test(address) || APP_LINK.test(address)) return address;
  return BARE_HOST.test(address) ? `https://${address}` : undefined;
}

/** Like `getAddress`, for a link that must be a web page. */
export function getWebAddress(link: Link): string | undefined {
  const address = getAddress(link);
  return isWebLink(address) ? address : undefined;
}

/** Without an app for it the address itself still helps. */
function getUnopenedText(scheme: string | undefined, address: string): string {
  if (scheme === 'mailto' && address) return t('common:link.noMailApp', { address });
  if (scheme === 'tel' && address) return t('common:link.noCalls', { number: isolate(address) });
  return t(scheme === 'whatsapp' ? 'common:link.noWhatsApp' : 'common:link.failed');
}

// Only the scheme is logged: a link may carry a token or a coupon code.
function tellUnopened(message: string, link: Link): false {
  const [, scheme, address = ''] = /^\s*([a-z][a-z\d+.-]*):([^?]*)/i.exec(link ?? '') ?? [];
  sendLog({ message, extra: { scheme }, level: LOG_LEVEL_WARN, tags: 'general' });
  showToast(getUnopenedText(scheme?.toLowerCase(), address), 'error', true);
  return false;
}

/**
 * Opens a web, mail, phone, WhatsApp or app-store link outside the app, for a user who pressed something. Any other link,
 * or none, is logged and stays shut, and the user is told. Resolves to whether it opened, and never rejects. `onVisit`
 * counts the visit: once, also when two quick taps ask for it.
 */
export async function openLink(link: Link, onVisit?: () => void): Promise<boolean> {
  const address = getAddress(link);
  if (!address) return tellUnopened('link refused', link);
  try {
    await openAddress({ address, onVisit });
    return true;
  } catch {
    return tellUnopened('link failed to open', link);
  }
}

/** Like `openLink`, for a link that must be a web page: a sponsor's site, an affiliate link, terms. */
export async function openWebLink(link: Link, onVisit?: () => void): Promise<boolean> {
  return getWebAddress(link) ? openLink(link, onVisit) : tellUnopened('link refused', link);
}

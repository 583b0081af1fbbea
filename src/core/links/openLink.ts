import { LOG_LEVEL_WARN, sendLog } from '@/core/logging/log';
import { links } from '@/platform/links';

type Link = string | null | undefined;

const WEB_LINK = /^https?:\/\/[^\s/]/i;
const APP_LINK = /^(mailto|tel|whatsapp|market|itms-apps):\S/i;

/** Whether a link is an http or https address. */
export function isWebLink(link: Link): link is string {
  return WEB_LINK.test(link?.trim() ?? '');
}

// Only the scheme is logged: a link may carry a token or a coupon code.
function logUnopened(message: string, link: Link): false {
  const scheme = /^\s*([a-z][a-z\d+.-]*):/i.exec(link ?? '')?.[1];
  sendLog({ message, extra: { scheme }, level: LOG_LEVEL_WARN, tags: 'general' });
  return false;
}

/**
 * Opens a web, mail, phone, WhatsApp or app-store link outside the app. Any other link, or none, is logged and stays
 * shut. Resolves to whether it opened, and never rejects.
 */
export async function openLink(link: Link): Promise<boolean> {
  const address = link?.trim() ?? '';
  if (!WEB_LINK.test(address) && !APP_LINK.test(address)) return logUnopened('link refused', link);
  try {
    await links.open(address);
    return true;
  } catch {
    return logUnopened('link failed to open', link);
  }
}

/** Like `openLink`, for a link that must be a web page: a sponsor's site, an affiliate link, terms. */
export async function openWebLink(link: Link): Promise<boolean> {
  return isWebLink(link) ? openLink(link) : logUnopened('link refused', link);
}

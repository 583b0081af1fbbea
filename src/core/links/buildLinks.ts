// Every builder encodes its values, so that no name, number or address can add to the link or cut it short.
// Without the value it needs a builder gives no link, which `openLink` declines.

type Text = string | null | undefined;

/** A query string of the values that are present. */
function toQuery(values: Record<string, Text | number>): string {
  return Object.entries(values)
    .flatMap(([name, value]) => (value == null ? [] : `${name}=${encodeURIComponent(value)}`))
    .join('&');
}

/** Adds encoded parameters to an address that has no query yet. */
export function withQuery(address: string, values: Record<string, Text | number>): string {
  const query = toQuery(values);
  return query ? `${address}?${query}` : address;
}

const digitsOf = (phone: Text | number) => String(phone ?? '').replace(/\D/g, '');

/** A link that dials a number with its pauses, stars and hashes. What only makes it readable is left out. */
export function getPhoneLink(phone: Text | number): string | undefined {
  const number = String(phone ?? '').replace(/[\s().-]/g, '');
  // Android would take a bare "#" for the end of the number.
  return digitsOf(phone) ? `tel:${encodeURIComponent(number).replace(/%(2B|2C|3B)/g, decodeURIComponent)}` : undefined;
}

/** The address to open. Businesses often leave out a site's scheme. */
export function formatExternalLink(link: string, isPhone: boolean): string | undefined {
  if (isPhone) return getPhoneLink(link);
  const address = link.trim();
  return /^https?:\/\//i.test(address) ? address : `https://${address}`;
}

/** A link that opens a WhatsApp chat with a number. */
export function getWhatsAppChatLink(phone: Text | number): string | undefined {
  const digits = digitsOf(phone);
  return digits ? `whatsapp://send?phone=${digits}` : undefined;
}

/** A link that lets the user send a message to a WhatsApp contact of their choice. */
export function getWhatsAppShareLink(text: string): string {
  return withQuery('whatsapp://send', { text });
}

export interface Mail {
  /** One address, or several with commas between them. So are `cc` and `bcc`. */
  to: string;
  cc?: Text;
  bcc?: Text;
  subject?: Text;
  body?: Text;
}

function encodeAddresses(addresses: string): string {
  return encodeURIComponent(addresses).replace(/%(40|2C|2B)/g, decodeURIComponent);
}

/** A "mailto:" link with the fields that are given. For a mail to support, use `getMailToUrl`. */
export function getMailLink({ to, cc, bcc, subject, body }: Mail): string {
  const copies = Object.entries({ cc, bcc }).map(([name, value]) =>
    value == null ? '' : `${name}=${encodeAddresses(value)}`,
  );
  const query = [...copies, toQuery({ subject, body })].filter(Boolean).join('&');
  return `mailto:${encodeAddresses(to)}${query && `?${query}`}`;
}

/** A page of a site whose address is a setting; nothing while the setting is missing. */
export const pageOf = (site: string | undefined, path: string) => site && site + path;

import type { WebViewProps } from './types';

// No code over plain HTTP, neither directly nor in a frame. Pictures are left to the phone, which loads none that way.
const POLICY = "script-src https: 'unsafe-inline' 'unsafe-eval'; frame-src https:; object-src 'none'";

const HEAD = `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
<meta name="viewport" content="width=device-width, initial-scale=1">`;

/** Scheme, host and port of an http or https address; nothing for any other. */
export function originOf(address: string | undefined): string | undefined {
  const match = /^(https?:\/\/)(?:[^/\\?#]*@)?([^\s/\\?#]+)/i.exec(address ?? '');
  return match ? `${match[1]}${match[2]}`.toLowerCase() : undefined;
}

/** The site of an address, as users know it. */
export const hostOf = (address: string | undefined) => originOf(address)?.split('://')[1];

/** What another app opens for a link in a page: a mail, a call or a place in WhatsApp, and nothing else. */
export function getOutsideLink(link: string): string | undefined {
  if (/^(mailto|tel|whatsapp):/i.test(link)) return link;
  // WhatsApp's own pages may name the place in a way that only Android's browsers can open.
  const [, path, query = '', target] = /^intent:([^?#]*)(\?[^#]*)?#Intent(;.*;)/i.exec(link) ?? [];
  if (path === undefined || !/;(scheme=whatsapp|package=com\.whatsapp);/i.test(target ?? '')) return undefined;
  const [, phone] = /[?&]phone=(?:\+|%2B)?(\d+)(?:&|$)/i.exec(query) ?? /^\/\/send\/\+?(\d+)\/?$/i.exec(path) ?? [];
  if (!phone) return `${/;scheme=https;/i.test(target ?? '') ? 'https' : 'whatsapp'}:${path}${query}`;
  // The page of a chat also helps who has no WhatsApp yet.
  const [, text] = /[?&]text=([^&]+)/i.exec(query) ?? [];
  return `https://wa.me/${phone}${text ? `?text=${text}` : ''}`;
}

/** What a web view may load of the source it was given. */
export function toSafeSource(source: WebViewProps['source']): { uri: string } | { html: string } | undefined {
  if ('html' in source) return { html: HEAD + source.html };
  const uri = source.uri?.trim();
  return uri && originOf(uri) ? { uri } : undefined;
}

import { isOnOurServer } from '@/core/server/baseUrl';
import { originOf } from '@/platform/webView/isolation';

/** Whether card details may be typed at an address: it is https, or on a development server that has none. */
export function isPaymentPage(address: string | undefined): address is string {
  return address !== undefined && (originOf(address)?.startsWith('https://') || isOnOurServer(address));
}

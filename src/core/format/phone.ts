const SUBSCRIBER_DIGITS = 7;

/** A phone number with one dash, before its last seven digits. */
export function formatPhone(phone: string | undefined): string | undefined {
  const digits = phone?.replace(/[^\d+]/g, '');
  if (!digits || digits.length <= SUBSCRIBER_DIGITS) return digits;
  return `${digits.slice(0, -SUBSCRIBER_DIGITS)}-${digits.slice(-SUBSCRIBER_DIGITS)}`;
}

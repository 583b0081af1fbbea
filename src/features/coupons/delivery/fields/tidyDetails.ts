import { tidyCase, tidyPhone, tidyText } from '@/core/validation/tidyText';

/** The typed details of someone who gets a parcel, as they are checked and sent. */
export function tidyDetails<Details extends { phone?: string; email?: string }>(details: Details): Details {
  const texts = Object.entries<string | undefined>(details).map(([name, text]) => [name, text && tidyText(text)]);
  const { phone = '', email = '' } = details;
  return { ...Object.fromEntries(texts), phone: tidyPhone(phone), email: tidyCase(email) };
}

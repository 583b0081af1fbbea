/**
 * Reads an answer that came as Base64 text of its JSON, as some login and sign-up answers of the HALVREN edition do.
 * A record or an empty text comes back unchanged. Throws when the text does not hold JSON.
 */
export function decodeResponseBase64<Answer extends object>(data: Answer | string): Answer | '' {
  if (typeof data !== 'string') return data;
  if (data === '') return data;
  const ascii = Array.from(atob(data), (byte) => String.fromCharCode(byte.charCodeAt(0) & 0x7f));
  return JSON.parse(ascii.join(''));
}

import { settleAnswer } from './settleAnswer';

/**
 * Reads an answer that came as Base64 of its UTF-8 JSON, as some login and sign-up answers of the HALVREN edition do.
 * A record or an empty text comes back unchanged. Throws when the text does not hold JSON.
 */
export function decodeResponseBase64<Answer extends object>(data: Answer | string): Answer | '' {
  if (typeof data !== 'string') return data;
  if (data === '') return data;
  const escaped = Array.from(atob(data), (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`);
  return settleAnswer(JSON.parse(decodeURIComponent(escaped.join(''))));
}

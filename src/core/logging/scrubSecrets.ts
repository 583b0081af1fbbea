import { describeError } from './describeError';

const REDACTED = '[redacted]';
const MAX_DEPTH = 6;

const SECRET_NAME =
  /token|authorization|passw(or)?d|secret|nonce|otp$|^otp|(otp|sms|verification|oneTime)_?code|cvv|cvc|card_?(number|num|no|exp)|credit_?card$/i;

const SECRETS_IN_TEXT: [pattern: RegExp, replacement: string][] = [
  [/\bBearer\s+[^\s"']+/gi, `Bearer ${REDACTED}`],
  [/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, REDACTED],
  // A join link carries its token without a name.
  [/(joingroup\?)[^\s"']+/gi, `$1${REDACTED}`],
  // Card numbers have 14 to 19 digits; times in milliseconds have 13.
  [/(?<![\w.-])\d(?:[ -]?\d){13,18}\b/g, REDACTED],
];

const NAMED_VALUE = /"(\w+)"\s*:\s*(?:"(?:[^"\\]|\\.)*"|\d+)|\b(\w+)=(?:[^\s&"'?]+)/g;

function scrubText(text: string): string {
  const withoutNamed = text.replace(NAMED_VALUE, (pair, jsonName?: string, queryName?: string) => {
    if (!SECRET_NAME.test(jsonName ?? queryName ?? '')) return pair;
    return jsonName ? `"${jsonName}":"${REDACTED}"` : `${queryName}=${REDACTED}`;
  });
  return SECRETS_IN_TEXT.reduce((rest, [pattern, replacement]) => rest.replace(pattern, replacement), withoutNamed);
}

function scrub(value: unknown, ancestors: object[]): unknown {
  if (typeof value === 'string') return scrubText(value);
  if (typeof value === 'bigint') return String(value);
  if (typeof value === 'function') return undefined;
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Date) return value.toJSON();
  if (ancestors.includes(value) || ancestors.length >= MAX_DEPTH) return '[nested]';

  const path = [...ancestors, value];
  if (Array.isArray(value)) return value.map((item) => scrub(item, path));
  const fields = Object.entries(value instanceof Error ? describeError(value) : value);
  return Object.fromEntries(
    fields.map(([name, field]) => [name, isSecret(name, field) ? REDACTED : scrub(field, path)]),
  );
}

// A flag such as `hasToken` tells what happened and gives nothing away.
const isSecret = (name: string, value: unknown) =>
  SECRET_NAME.test(name) && value != null && typeof value !== 'boolean';

/** A copy of `value` that is safe to log: plain JSON without tokens, passwords, one-time codes or card data. */
export function scrubSecrets(value: unknown): unknown {
  return scrub(value, []);
}

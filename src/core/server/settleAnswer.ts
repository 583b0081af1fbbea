import { toNumber } from '@/core/math';
import { isRecord } from '@/core/storage/json';
import { NUMBER_FIELDS } from './numberFields';

/** These records are copied field by field (`copyFields`): there a null empties the field. */
const COPIED_RECORDS = ['userInfo', 'home'];

/** Most error codes are numbers, and the others are words, which stay. */
const isNumberField = (name: string) => name === 'errorCode' || NUMBER_FIELDS.has(name);

function settle(value: unknown, name: string): unknown {
  // No list of the server's tells anything by position, so an empty entry means nothing.
  if (Array.isArray(value)) return value.filter((item) => item !== null).map((item) => settle(item, name));
  if (!isRecord(value)) return isNumberField(name) ? (toNumber(value) ?? value) : value;
  const keepsNulls = COPIED_RECORDS.includes(name);
  const fields = Object.entries(value).filter(([, field]) => field !== null || keepsNulls);
  return Object.fromEntries(fields.map(([field, held]) => [field, settle(held, field)]));
}

/**
 * What the server sent, as the contracts promise it. Null means absent, so it is left out at any depth, and defaults
 * hold. A number that came as text becomes one.
 */
export const settleAnswer = <Answer>(answer: Answer) => settle(answer, '') as Answer;

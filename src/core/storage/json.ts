import { logException } from '@/core/logging/log';
import { makeQueue } from '@/core/state/makeQueue';
import { storage } from '@/platform/storage';

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The record stored under `key`, trusted to be what was written. One that does not parse counts as absent. */
export async function readJson<Stored>(key: string): Promise<Stored | null> {
  const text = await storage.get(key);
  if (text === null) return null;
  try {
    const record: Stored = JSON.parse(text);
    if (isRecord(record)) return record;
  } catch {
    // Reported below, without the parser's message: it quotes the text, which may hold a token.
  }
  logException(new Error(`The stored record ${key} is damaged`), 'getObjectByKey');
  return null;
}

/** Runs storage work in the order it was asked for, since one record can take several reads or writes. */
export const inTurn = makeQueue();

import { getCommonHeaders } from '@/core/server/headers';
import { httpClient } from '@/core/server/httpClient';
import { settings } from '@/platform/settings';
import { scrubSecrets } from './scrubSecrets';

export interface LogRecord {
  message: string;
  userId: number | null;
  extra: unknown;
  level: string | null;
  force: boolean | null;
  tags: string[] | null;
  extraIndexed: object | null;
}

const BATCH_SIZE = 50;
const BATCH_DELAY_MS = 5_000;

let waiting: unknown[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

/** Adds a record, without its secrets, to the next batch. A build without a log address keeps nothing. */
export function enqueueLog(record: LogRecord): void {
  if (!settings.LOG_URL) return;
  try {
    waiting.push(scrubSecrets({ ...record, time: new Date() }));
  } catch {
    return; // A record that cannot be read must not break the code that logs it.
  }
  if (waiting.length >= BATCH_SIZE) void flushLogs();
  else timer ??= setTimeout(flushLogs, BATCH_DELAY_MS);
}

/**
 * Posts what has gathered to the log address as `{ records }`. Never rejects.
 * @provisional
 */
export async function flushLogs(): Promise<void> {
  const records = waiting;
  waiting = [];
  clearTimeout(timer);
  timer = undefined;
  if (!settings.LOG_URL || records.length === 0) return;
  try {
    await httpClient.post(settings.LOG_URL, { records }, { headers: getCommonHeaders() });
  } catch {
    // There is nowhere to report that logging failed, and the user must never see it.
  }
}

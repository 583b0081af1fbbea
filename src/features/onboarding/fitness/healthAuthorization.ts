import { logException } from '@/core/logging/log';
import { flushLogs } from '@/core/logging/logSink';
import { wait } from '@/core/time';
import type { Authorization } from '@/platform/nativeService/types';

const LONGEST_LOG_WAIT_MS = 1000;

/** Waits for a HealthKit request. A failed one is reported, and holds nobody back. */
export async function requestIosHealthDataPermissions(request: Promise<Authorization>): Promise<void> {
  const answer = await request;
  if (answer.isSuccess) return;
  logException(answer.error, 'requestIosHealthDataPermissions', true);
  // A restart usually follows, and would drop the report.
  await Promise.race([flushLogs(), wait(LONGEST_LOG_WAIT_MS)]);
}

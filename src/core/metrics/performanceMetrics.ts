import { sendLog } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { persist } from '@/core/user/persist';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { type MetricType, performanceDataForBusinessOrigins, type PerformanceMetric } from './contract';

/** Long enough for one write to hold what a scroll brings into sight. */
const WRITE_DELAY_MS = 1000;
const MERGE_WINDOW_MS = 500;
const BATCH_SIZE = 50;
const REMEMBERED_LIMIT = 300;
const REMEMBERED_AFTER_CUT = 150;

/** The batches on their way to the server, which an overlapping send must leave out. */
const batchesInFlight = new Set<PerformanceMetric[]>();

/** A metric of this moment. */
export function createPerformanceMetricObject(
  metricType: MetricType,
  businessId: number | undefined,
  couponTypeId?: number | null,
  extra: PerformanceMetric['extra'] = { origin: performanceDataForBusinessOrigins.ACTIVITIES },
): PerformanceMetric {
  return { metricType, businessId, couponTypeId, createdAtClient: Date.now(), extra };
}

// A metric has no id, but with its time its content tells it apart.
function deleteDuplicates(metrics: PerformanceMetric[], known: PerformanceMetric[]): PerformanceMetric[] {
  const keys = new Set(known.map((metric) => JSON.stringify(metric)));
  return metrics.filter((metric) => !keys.has(JSON.stringify(metric)));
}

function clearLastPerformanceMetrics(sent: PerformanceMetric[]): PerformanceMetric[] {
  return sent.length > REMEMBERED_LIMIT ? sent.slice(-REMEMBERED_AFTER_CUT) : sent;
}

function withoutInFlight(metrics: PerformanceMetric[]): PerformanceMetric[] {
  return deleteDuplicates(metrics, [...batchesInFlight].flat());
}

// Metrics are not worth failing over: the next write stores them anyway.
function storeMetrics(user: UserInfoStore): void {
  persist(user).catch(() => undefined);
}

let waitingWrite: ReturnType<typeof setTimeout> | undefined;

function storeMetricsSoon(user: UserInfoStore): void {
  waitingWrite ??= setTimeout(() => storeWaitingMetrics(user), WRITE_DELAY_MS);
}

function storeWaitingMetrics(user: UserInfoStore): void {
  if (waitingWrite === undefined) return;
  clearTimeout(waitingWrite);
  waitingWrite = undefined;
  storeMetrics(user);
}

/**
 * Hands the unsent metrics to `send`, for a call that carries them along. They leave the list only when it resolves;
 * metrics gathered meanwhile stay.
 */
export async function deliverPerformanceMetrics<Answer>(
  user: UserInfoStore,
  send: (performanceMetrics: PerformanceMetric[]) => Promise<Answer>,
): Promise<Answer> {
  const batch = withoutInFlight(deleteDuplicates(user.performanceMetrics, user.lastPerformanceMetrics));
  batchesInFlight.add(batch);
  try {
    const answer = await send(batch);
    const sent = [...user.lastPerformanceMetrics, ...batch];
    user.performanceMetrics = deleteDuplicates(user.performanceMetrics, sent);
    user.lastPerformanceMetrics = clearLastPerformanceMetrics(sent);
    storeMetrics(user);
    return answer;
  } finally {
    batchesInFlight.delete(batch);
  }
}

/** Sends the gathered metrics, even none, and removes them from the list. Rejects, keeping them, on failure. */
export function sendPerformanceMetrics(user: UserInfoStore): Promise<void> {
  // The app may be on its way to the background, where timers rest.
  storeWaitingMetrics(user);
  return deliverPerformanceMetrics(user, async (performanceMetrics) => {
    const extra = { performanceMetric: performanceMetrics };
    sendLog({ message: 'sendPerformanceMetrics to server', extra, tags: 'sendPerformanceMetrics' });
    throwIfRefused(await httpCall('addPerformanceMetrics/v2', { performanceMetrics }));
  });
}

/** The work of `userInfoStore.addPerformanceMetric`. */
export function collectPerformanceMetric(user: UserInfoStore, metric: PerformanceMetric, isForce: boolean): void {
  sendLog({ message: 'addPerformanceMetric ', extra: { performanceMetric: metric }, tags: 'addPerformanceMetric' });
  const last = user.performanceMetrics.at(-1);
  const isBurst = !isForce && last && metric.createdAtClient - last.createdAtClient < MERGE_WINDOW_MS;
  user.performanceMetrics = [...user.performanceMetrics.slice(0, isBurst ? -1 : undefined), metric];
  storeMetricsSoon(user);

  if (withoutInFlight(user.performanceMetrics).length < BATCH_SIZE) return;
  // A failed batch stays in the list and goes out with the next one.
  sendPerformanceMetrics(user).catch(() => undefined);
}

import type { PerformanceMetric } from '@/core/metrics/contract';

const none: PerformanceMetric[] = [];

/** The business metrics that this phone has gathered. */
export const metricFields = {
  /** Not sent yet. */
  performanceMetrics: none,
  /** Already sent, oldest first. */
  lastPerformanceMetrics: none,
};

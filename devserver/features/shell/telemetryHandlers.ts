import { defineFeature } from '../../api/feature';

// Nothing is done with these: a test reads them from the recorded calls.
export const telemetry = defineFeature({
  open: {
    addAnalyticsEvent: () => null,
    logAnalyticFromUI: () => null,
    logAnalyticEvent: () => null,
    'addPerformanceMetrics/v2': () => null,
  },
});

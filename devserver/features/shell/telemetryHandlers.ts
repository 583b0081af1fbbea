import { defineFeature, succeed } from '../../api/feature';

// Nothing is done with these: a test reads them from the recorded calls.
export const telemetry = defineFeature({
  open: {
    addAnalyticsEvent: () => succeed(),
    logAnalyticFromUI: () => succeed(),
    logAnalyticEvent: () => succeed(),
    'addPerformanceMetrics/v2': () => succeed(),
  },
});

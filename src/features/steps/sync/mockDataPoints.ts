import type { DataPoint } from './contract';

const SPAN_MS = 10;
const DATA_TYPE = 'com.google.step_count.cumulative';

/** What is read in place of the health store under `IS_MOCK_DATA_POINTS`: three single steps, starting now. */
export function getMockDataPoints(): DataPoint[] {
  const now = Date.now();
  return ['HealthKit', 'HealthKit', 'Sensor'].map((source, index) => ({
    start: now + index * 2 * SPAN_MS,
    end: now + (index * 2 + 1) * SPAN_MS,
    steps: 1,
    source,
    streamName: 'LSM6DSM Step Counter',
    deviceModel: 'Pixel 2 XL',
    dataTypeName: DATA_TYPE,
    appPackageName: null,
    streamIdentifier: `raw:${DATA_TYPE}:Google:Pixel 2 XL:300c0973:LSM6DSM Step Counter`,
    dataSourceTypeName: DATA_TYPE,
  }));
}

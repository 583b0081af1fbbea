import type { PerformanceMetric } from '@/core/metrics/contract';
import type { HomeScreenData } from '../contract';

export interface HomeTuslanData extends HomeScreenData {
  /** The registration gift also welcomes a member who came over from the earlier app. */
  isShowMigrationModal?: boolean;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional */
    'screens/homeTuslan/getData': { params: { performanceMetrics: PerformanceMetric[] }; answer: HomeTuslanData };
  }
}

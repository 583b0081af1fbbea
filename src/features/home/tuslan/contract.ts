import type { PerformanceMetric } from '@/core/metrics/contract';
import type { CouponType } from '@/features/coupons/catalogue/couponType';
import type { HomeScreenData } from '../contract';

export interface HomeTuslanData extends HomeScreenData {
  hotInTuslanCarousel?: CouponType[];
  /** The server's titles for the hot, new and online carousels. */
  carouselNamesById?: Partial<Record<number, string>>;
  /** The registration gift also welcomes a member who came over from the earlier app. */
  isShowMigrationModal?: boolean;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional */
    'screens/homeTuslan/getData': { params: { performanceMetrics: PerformanceMetric[] }; answer: HomeTuslanData };
  }
}

import type { PerformanceMetric } from '@/core/metrics/contract';
import type { Acknowledgement } from '@/core/server/functions';
import type { WinnerNews } from '@/features/competitions/contract';
import type { CarouselNames } from '../carousels/shownCarousels';
import type { HomeScreenData } from '../contract';
import type { CardAnswer } from './cards/contract';

export interface HomeTourParams {
  isShowHomeTour?: boolean;
  /** The last step that the server was told of. */
  lastFlowStepSeen?: number;
  /** The organisation's plan has features, but no rewards to spend coins on. */
  isFeaturesOnlyPlan?: boolean;
  /** The tour's own conversion has been made. */
  isConvertedStepsOnboarding?: boolean;
}

export type TourProgress = { step: number } | { isTourFinished: true };

/** @provisional The layout of the answer. */
export interface HomeCorvenaOrgData extends HomeScreenData, WinnerNews {
  /**
   * The steps that wait to become coins. They are on offer once they reach `minStepsForConversion`, which must be above 0, and
   * "screens/home/depositFitnessData/v2" converts them.
   */
  stepsToConvert?: number;
  minStepsForConversion?: number;
  /** How long the coins of a conversion are shown. Without it they stay until the next offer. */
  hideConvertComponentAfterXMillisec?: number;

  /** How many of `segmentCardsToBeShown` the home has; none without it. */
  totalHomeCardsCount?: number;
  segmentCardsToBeShown?: { cardId: number }[];
  firstHomeCardData?: CardAnswer;

  carouselNamesById?: CarouselNames;
  homeTourParams?: HomeTourParams;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional */
    'screens/homeCorvenaOrg/getData': {
      params: { performanceMetrics: PerformanceMetric[] };
      answer: HomeCorvenaOrgData;
    };
    'screens/homeCorvenaOrg/setAppOnboardingFlowParams': { params: TourProgress; answer: Acknowledgement };
  }
}

declare module '@/core/user/segmentTheme' {
  interface SegmentTheme {
    corvenaOrgTopBarParams?: {
      targetHeight?: number;
      logo?: { uri?: string; dimensions?: { width?: number; height?: number }; widthPercentage?: number };
    };
  }
}

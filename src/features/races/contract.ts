import type { ServerPayload, ServerResult } from '@/core/server/functions';
import type { ActivationType, ActivationTypeAttributes } from '@/features/coupons/catalogue/activationTypes';
import type { BucketUnit } from '@/platform/nativeService/types';
import type { PositionFix } from '@/platform/positionWatch/types';
import type { BannerRaceStatus } from './raceStatuses';

// Dates are ISO 8601 texts unless they are numbers, which are epoch milliseconds.

export interface OfRace {
  raceId: number;
}

export interface RaceBannerData extends OfRace {
  status?: BannerRaceStatus;
  isHideStatusButton?: boolean;
  /** From when the race may be started. Left out from then on: the banner counts down to it for as long as it comes. */
  launchAllowBegin?: string;
  /** @provisional */
  registrationEnd?: string;
  isShowPostRaceCoupon?: boolean;
  isShowPostRaceCouponAnimation?: boolean;
  postRaceCouponClicked?: boolean;
  postRaceCouponTypeId?: number;
  postRacePurchaseLimit?: number;
}

/** A step goal with a time limit and a reward. */
export interface Heat {
  /** Identifies the heat to the server. @provisional */
  type: string;
  name: string;
  color: string;
  formattedSteps: string;
  durationMinutes: number;
  coinsReward?: number;
  distanceInkms: number | string;
  /** What the heat's finishers may buy. */
  postRaceCouponType?: { title?: string; imageUrl?: string };
  postRaceCouponTypeId?: number;
  postRaceCouponStock?: number;
  postRacePurchaseLimit?: number;
}

export interface GiftCoupon {
  couponTypeId: number;
  title?: string;
  description?: string;
  imageUrl?: string;
  activationType?: ActivationType;
  activationTypeAttributes?: ActivationTypeAttributes | null;
}

/** The gift of the first `preRegistrationLimit` people to register. */
export interface GiftOffer {
  isPreRegistrationGift?: boolean;
  preRegistrationLimit?: number;
  coupon?: GiftCoupon;
}

/** The gift of someone who has registered in time. */
export interface RaceGift extends OfRace {
  coupon: GiftCoupon;
  preRegistrationLimit?: number;
  /** When an order was sent that has got no answer yet. */
  orderedAt?: number;
}

/** @provisional */
export interface RaceDescription extends GiftOffer {
  raceIsNotActive?: boolean;
  launchAllowBegin?: string;
  registrationEnd?: string;
  /** Whether the countdown to `launchAllowBegin` shows. */
  isAllowedToBegin?: boolean;
}

export interface Registration extends OfRace, GiftOffer {
  admissionPriceCoins: number;
}

/** @provisional */
export interface HeatChoice extends Registration {
  heats?: Heat[];
  /** The road that the heats stand on. */
  gradientUrl?: string;
}

export const registerToRaceErrorCodes = {
  NOT_ENOUGH_COINS_TO_REGISTER: 1,
  NOT_ENTITLED_BY_SEGMENT: 2,
  GENERAL_ERROR: 3,
} as const;

export interface StartupInfo {
  heat: Heat;
  heatGoal: number;
  isAllowBegin: boolean;
  launchAllowBegin?: string;
  registrationEnd?: string;
}

export interface Run extends OfRace {
  heatName: string;
  heatGoal: number;
  heatColor: string;
  coinsReward: number;
  durationInSeconds: number;
  /** The steps that the server has got so far. */
  steps: number;
  /** Absent until the app has told the server. */
  start?: string;
}

export interface RaceSyncParams {
  /** Without it the user has no run in progress. */
  startOfRaceForUser?: number;
  endOfRaceForUser?: number;
  bucketInterval: number;
  unitMinutes: BucketUnit;
}

export interface RaceSyncAnswer {
  stepsFromStartOfRace?: number;
  shouldFinishRace?: boolean;
}

/** How the user's heat went. */
export interface HeatResult {
  status?: 'success' | 'failed';
  steps?: number;
  isSuccessfullyFinishedRace?: boolean;
  heatGoal?: number;
  heatColor?: string;
  distanceKm?: number | string;
  /** Steps per minute. */
  speed?: number | string;
  calories?: number;
  finishedAt?: string;
  isRaceEnd?: boolean;
}

export interface MemberHeat extends HeatResult {
  marathonName?: string;
  /** In seconds. */
  userRaceTime?: number;
  isStoppedManually?: boolean;
  coinsReward?: number;
  coinsTotal?: number;
}

export interface RaceSummaryData extends HeatResult {
  heatDurationInMinutesAndSeconds?: { minutes: number | string; restOfMinute: number | string };
  raceStatus?: { status?: BannerRaceStatus };
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    getRaceBannerData: { params: void; answer: RaceBannerData };
    /** @changing */
    'race/setUserClickedPostRaceCoupon': { params: OfRace; answer: object };

    'screens/registerToRaceDescription/getScreenData': { params: void; answer: RaceDescription };
    'screens/registerToRaceChooseHeat/getScreenData': { params: void; answer: HeatChoice };
    /** A refusal's code is one of `registerToRaceErrorCodes`. @changing */
    'screens/registerToRace': { params: OfRace & { heat: string }; answer: ServerResult };

    /** @provisional */
    'screens/raceStartupInfo/getScreenData': { params: OfRace; answer: ServerResult<StartupInfo> };
    /** @changing */
    'screens/startupRace': { params: OfRace; answer: ServerResult };

    /** Refuses when the user has started no run. @provisional */
    'screens/duringRace/getScreenData': { params: void; answer: ServerResult<Run> };
    'race/setRaceLaunch': { params: OfRace & { start: string }; answer: object };
    'race/getRaceSyncParams': { params: { location?: PositionFix }; answer: RaceSyncParams };
    'race/syncStepsBuckets': { params: { dataPointsJsonString: string }; answer: RaceSyncAnswer };
    /** @changing */
    'race/finishRace': { params: OfRace & { isStoppedManually: boolean }; answer: object };

    'race/memberHeat/getScreenData': { params: OfRace; answer: MemberHeat };
    'screens/getRaceSummaryScreenData': { params: OfRace; answer: ServerPayload<RaceSummaryData> };
    'screens/getLiveDataForRaceSummary': {
      params: OfRace;
      answer: ServerResult<{ members: number; membersSteps: number }>;
    };
  }
}

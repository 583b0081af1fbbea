import type { CouponType } from '@/features/coupons/catalogue/couponType';

export const challengeStatuses = {
  PENDING: 'pending',
  SUCCESS: 'success',
  SKIPPED: 'skipped',
  FAILED: 'failed',
  PROGRESS: 'progress',
  NO_AVAILABLE_SUGGESTION: 'no available suggestion',
} as const;

export type ChallengeStatus = (typeof challengeStatuses)[keyof typeof challengeStatuses];

/** A coupon of the home's list. The reward of a won challenge carries the challenge's id. */
export interface MerovaCoupon extends CouponType {
  challengeId?: number;
  /** Reported with the coupon's impression, when the server sends them. */
  categoryId?: number;
  carouselIndex?: number;
}

/** Meet the goal in `challengeGoal` out of `period` days or weeks. */
export interface ChallengeDefinition {
  challengeGoal: number;
  period: number;
  unitOfTime: string;
}

/** The challenge that is offered or running. */
export interface HomeChallenge {
  challenge?: {
    extra?: {
      numberOfParticipants?: number;
      /** 1 easy, 2 medium, 3 difficult: the sentence that explains some challenges depends on it. */
      level?: number;
      goalType?: number;
      challengeDefinition?: Partial<Pick<ChallengeDefinition, 'period' | 'unitOfTime'>>;
      couponDetails?: { merovaSmallImage?: string };
    };
  };
  challengeId?: number;
  challengeTypeId?: number;
  challengeStatus?: ChallengeStatus;
  challengeDefinition?: Partial<ChallengeDefinition>;
  couponDetails?: { couponName?: string; coins?: number };
}

/** @provisional The week's advice for a running challenge. */
export interface ChallengeTip {
  goalType: number;
  /** The day, or for a weekly goal the week, that the user is in. */
  timeInChallenge: number;
  text: string;
}

/** How a challenge ended. */
export interface ChallengeData {
  challengeId?: number;
  couponName?: string;
  /** The reward of a challenge that was won. Without it the home lacks the coupon until its next load. */
  couponType?: MerovaCoupon;
  /** ISO 8601. */
  lastDateToPurchaseCoupon?: string;
  /** How far a failed challenge got. */
  percentage?: number;
}

export interface JoinChallengeParams extends Partial<Pick<ChallengeDefinition, 'period' | 'unitOfTime'>> {
  challengeId: number;
  challengeTypeId: number;
}

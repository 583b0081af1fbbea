import { isSameId } from '@/core/isSameId';
import type { AnswerOf, ServerSuccess } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { getServerTime } from '@/core/server/serverTime';
import { refreshBalance } from '@/core/user/refreshBalance';
import type { RootStore } from '@/shell/RootStore';
import type { ActivatedCoupon } from '../myCoupons/contract';
import type { PurchaseParams, PurchaseResult } from './contract';
import { isShipped } from './deliveryMethods';

type Purchase = PurchaseParams & { raceId?: number; isRaceJoiningGift?: boolean };

type CouponTypeId = PurchaseParams['couponTypeId'] | undefined;

export interface FoundPurchase extends PurchaseResult {
  /** Whether it is a parcel on its way. The user may have chosen another way of delivery since. */
  isSent?: boolean;
}

/** The server may be several machines, whose clocks differ a little. */
const CLOCK_SLACK_MS = 5000;

/**
 * Buys coupons, for coins or with the saved card. A purchase without an answer may have been made, so it is looked for
 * among the user's coupons before another is sent: nobody pays twice.
 */
export class CouponPurchases {
  /** When those without an answer were sent, by their coupon type and the server's clock. */
  private readonly unanswered = new Map<string, number>();
  /** The coupons that the user has been told of. */
  private readonly told = new Set<string>();

  constructor(private readonly rootStore: RootStore) {}

  send(params: Purchase): Promise<AnswerOf<'screens/couponInfo/purchase'>> {
    return this.once(params.couponTypeId, () => httpCall('screens/couponInfo/purchase', params));
  }

  async once<Answer>(
    couponTypeId: CouponTypeId,
    purchase: () => Promise<Answer>,
  ): Promise<Answer | ServerSuccess<FoundPurchase>> {
    const earlier = await this.findUnanswered(couponTypeId);
    if (earlier) return { isSuccess: true, extra: earlier };

    const sentAt = getServerTime();
    try {
      const answer = await purchase();
      this.noteAnswered(couponTypeId);
      return answer;
    } catch (error) {
      if (!this.rootStore.changes.mayBeDone(error)) throw error;
      this.noteUnanswered(couponTypeId, sentAt);
      const bought = await this.findUnanswered(couponTypeId).catch(() => undefined);
      if (!bought) throw error;
      return { isSuccess: true, extra: bought };
    }
  }

  noteUnanswered(couponTypeId: CouponTypeId, sentAt: number): void {
    this.unanswered.set(String(couponTypeId), sentAt);
  }

  noteAnswered(couponTypeId: CouponTypeId): void {
    this.unanswered.delete(String(couponTypeId));
  }

  /**
   * The user has seen what was bought, after the purchase or among their coupons, and may have used it: no later purchase
   * is taken for this one. The result of a basket names one coupon, and lists the others among the active ones, as it may
   * list those whose own purchase has got no answer.
   */
  noteTold({ couponId, activeCouponsArray = [] }: PurchaseResult): void {
    if (couponId !== undefined) this.told.add(String(couponId));
    for (const coupon of activeCouponsArray) {
      if (!this.unanswered.has(String(coupon.couponTypeId))) this.told.add(String(coupon.couponId));
    }
  }

  /** Whether a purchase without an answer has brought this coupon, and the user has yet to hear of it. */
  isAwaited({ couponId, couponTypeId, createdAt }: ActivatedCoupon): boolean {
    const sentAt = this.unanswered.get(String(couponTypeId));
    return sentAt !== undefined && Date.parse(createdAt) >= sentAt - CLOCK_SLACK_MS && !this.told.has(String(couponId));
  }

  /** What an earlier purchase without an answer has brought, if it was made. Rejects while nobody can tell. */
  async findUnanswered(couponTypeId: CouponTypeId): Promise<FoundPurchase | undefined> {
    const key = String(couponTypeId);
    if (!this.unanswered.has(key)) return undefined;
    const { locationCoord } = this.rootStore.userInfoStore;
    const { activatedCoupons } = await httpCall('screens/mycoupons/getData', { locationCoord });
    const bought = activatedCoupons?.find((coupon) => isSameId(coupon.couponTypeId, key) && this.isAwaited(coupon));
    if (!bought) return undefined;
    this.unanswered.delete(key);
    void refreshBalance(this.rootStore);
    const { couponId, activationCode, endAtISOstring, deliveryInfo, activationType } = bought;
    const isSent = isShipped(activationType) || Boolean(deliveryInfo?.userName);
    return { couponId, activationCode, endAtISOstring, deliveryInfo, isSent };
  }
}

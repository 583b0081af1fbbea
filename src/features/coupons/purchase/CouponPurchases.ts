import { isSameId } from '@/core/isSameId';
import type { AnswerOf, ServerSuccess } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { MINUTE_MS } from '@/core/time';
import { refreshBalance } from '@/core/user/refreshBalance';
import type { RootStore } from '@/shell/RootStore';
import type { PurchaseParams, PurchaseResult } from './contract';

type Purchase = PurchaseParams & { raceId?: number; isRaceJoiningGift?: boolean };

type CouponTypeId = PurchaseParams['couponTypeId'] | undefined;

/** The phone's clock may be ahead of the server's. */
const CLOCK_SLACK_MS = MINUTE_MS;

/**
 * Buys coupons, for coins or with the saved card. A purchase without an answer may have been made, so it is looked for
 * among the user's coupons before another is sent: nobody pays twice.
 */
export class CouponPurchases {
  /** When those without an answer were sent, by their coupon type. */
  private readonly unanswered = new Map<string, number>();

  constructor(private readonly rootStore: RootStore) {}

  send(params: Purchase): Promise<AnswerOf<'screens/couponInfo/purchase'>> {
    return this.once(params.couponTypeId, () => httpCall('screens/couponInfo/purchase', params));
  }

  async once<Answer>(
    couponTypeId: CouponTypeId,
    purchase: () => Promise<Answer>,
  ): Promise<Answer | ServerSuccess<PurchaseResult>> {
    const earlier = await this.findUnanswered(couponTypeId);
    if (earlier) return { isSuccess: true, extra: earlier };

    const sentAt = Date.now();
    try {
      const answer = await purchase();
      this.unanswered.delete(String(couponTypeId));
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

  /** What an earlier purchase without an answer has brought, if it was made. Rejects while nobody can tell. */
  async findUnanswered(couponTypeId: CouponTypeId): Promise<PurchaseResult | undefined> {
    const key = String(couponTypeId);
    const sentAt = this.unanswered.get(key);
    if (sentAt === undefined) return undefined;
    const { locationCoord } = this.rootStore.userInfoStore;
    const { activatedCoupons } = await httpCall('screens/mycoupons/getData', { locationCoord });
    const bought = activatedCoupons?.find(
      (coupon) => isSameId(coupon.couponTypeId, key) && Date.parse(coupon.createdAt) >= sentAt - CLOCK_SLACK_MS,
    );
    if (!bought) return undefined;
    this.unanswered.delete(key);
    void refreshBalance(this.rootStore);
    const { couponId, activationCode, endAtISOstring, deliveryInfo } = bought;
    return { couponId, activationCode, endAtISOstring, deliveryInfo };
  }
}

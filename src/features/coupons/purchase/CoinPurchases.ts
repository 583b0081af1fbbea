import { isSameId } from '@/core/isSameId';
import type { AnswerOf } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { MINUTE_MS } from '@/core/time';
import { refreshBalance } from '@/core/user/refreshBalance';
import type { RootStore } from '@/shell/RootStore';
import type { PurchaseParams, PurchaseResult } from './contract';

type Purchase = PurchaseParams & { raceId?: number; isRaceJoiningGift?: boolean };

/** The phone's clock may be ahead of the server's. */
const CLOCK_SLACK_MS = MINUTE_MS;

/**
 * Buys coupons for coins. A purchase without an answer may have been made, so it is looked for among the user's coupons
 * before another is sent: nobody pays twice.
 */
export class CoinPurchases {
  /** When those without an answer were sent, by their coupon type. */
  private readonly unanswered = new Map<string, number>();

  constructor(private readonly rootStore: RootStore) {}

  async send(params: Purchase): Promise<AnswerOf<'screens/couponInfo/purchase'>> {
    const key = String(params.couponTypeId);
    const earlier = await this.findUnanswered(key);
    if (earlier) return { isSuccess: true, extra: earlier };

    const sentAt = Date.now();
    try {
      const answer = await httpCall('screens/couponInfo/purchase', params);
      this.unanswered.delete(key);
      return answer;
    } catch (error) {
      if (!this.rootStore.changes.mayBeDone(error)) throw error;
      this.unanswered.set(key, sentAt);
      const bought = await this.findUnanswered(key).catch(() => undefined);
      if (!bought) throw error;
      return { isSuccess: true, extra: bought };
    }
  }

  private async findUnanswered(key: string): Promise<PurchaseResult | undefined> {
    const sentAt = this.unanswered.get(key);
    if (sentAt === undefined) return undefined;
    const { locationCoord } = this.rootStore.userInfoStore;
    const { activatedCoupons } = await httpCall('screens/mycoupons/getData', { locationCoord });
    const bought = activatedCoupons?.find(
      ({ couponTypeId, createdAt }) => isSameId(couponTypeId, key) && Date.parse(createdAt) >= sentAt - CLOCK_SLACK_MS,
    );
    if (!bought) return undefined;
    this.unanswered.delete(key);
    void refreshBalance(this.rootStore);
    const { couponId, activationCode, endAtISOstring, deliveryInfo } = bought;
    return { couponId, activationCode, endAtISOstring, deliveryInfo };
  }
}

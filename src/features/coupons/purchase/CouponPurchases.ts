import { isSameId } from '@/core/isSameId';
import type { AnswerOf, ServerSuccess } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { getServerTime } from '@/core/server/serverTime';
import { refreshBalance } from '@/core/user/refreshBalance';
import type { RootStore } from '@/shell/RootStore';
import type { ActivatedCoupon } from '../myCoupons/contract';
import type { BoughtCoupon, PurchaseParams, PurchaseResult } from './contract';
import { isShipped } from './deliveryMethods';

type Purchase = PurchaseParams & { raceId?: number; isRaceJoiningGift?: boolean };

type CouponTypeId = PurchaseParams['couponTypeId'] | undefined;

/** Tuslan and Corvena's list does not tell when a coupon was bought. */
type Listed = BoughtCoupon & Partial<Pick<ActivatedCoupon, 'createdAt'>>;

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
  /** Those without an answer whose coupon was found in a list, and their coins asked for. */
  private readonly listed = new Set<string>();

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
   * The user has been shown what was bought, and may have used it: no later purchase is taken for this one. The result
   * of a basket names one coupon, and lists the others among the active ones, as it may list those whose own purchase
   * has got no answer.
   */
  noteTold({ couponId, activeCouponsArray = [] }: PurchaseResult): void {
    if (couponId !== undefined) this.told.add(String(couponId));
    this.noteSeen(activeCouponsArray.filter(({ couponTypeId }) => !this.unanswered.has(String(couponTypeId))));
  }

  /**
   * The user has these in sight among their own, where the app sends whoever got no answer: buying the same again means
   * another one. A race's gift is free only once, so its order is still looked for.
   */
  noteSeen(coupons: readonly Pick<BoughtCoupon, 'couponId' | 'couponTypeId'>[]): void {
    const { raceGift } = this.rootStore.userInfoStore;
    const giftTypeId = raceGift?.orderedAt === undefined ? undefined : raceGift.coupon?.couponTypeId;
    for (const { couponId, couponTypeId } of coupons) {
      if (!isSameId(couponTypeId, giftTypeId)) this.told.add(String(couponId));
    }
  }

  /** A list has loaded. A bank may take a payment long after its page was left, and with it coins that are still shown. */
  noteListed(coupons: readonly Listed[] = []): void {
    const news = coupons.filter((coupon) => this.isAwaited(coupon) && !this.listed.has(String(coupon.couponId)));
    for (const { couponId } of news) this.listed.add(String(couponId));
    if (news.length > 0) void refreshBalance(this.rootStore);
  }

  /** Whether a purchase without an answer may have brought this coupon, and the user has yet to hear of it. */
  private isAwaited({ couponId, couponTypeId, createdAt }: Listed): boolean {
    const sentAt = this.unanswered.get(String(couponTypeId));
    if (sentAt === undefined || this.told.has(String(couponId))) return false;
    return createdAt === undefined || Date.parse(createdAt) >= sentAt - CLOCK_SLACK_MS;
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

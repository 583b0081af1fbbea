import { isSameId } from '@/core/isSameId';
import type { AnswerOf, ServerSuccess } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { outlastRepeat } from '@/core/server/outlastRepeat';
import { getServerTime, guessServerTime } from '@/core/server/serverTime';
import { DAY_MS, MINUTE_MS } from '@/core/time';
import type { OpenPurchases } from '@/core/user/fields/phone';
import { persistQuietly } from '@/core/user/persist';
import { refreshBalance } from '@/core/user/refreshBalance';
import type { RootStore } from '@/shell/RootStore';
import { isOver } from '../active/isOver';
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

/** A race's gift is no purchase, though its coupon may also be for sale. It is ordered once for each race. */
const keyOf = (couponTypeId: CouponTypeId, giftRaceId?: number) =>
  giftRaceId === undefined ? String(couponTypeId) : `${couponTypeId} of race ${giftRaceId}`;

/** The server may be several machines, whose clocks differ a little. */
const CLOCK_SLACK_MS = 5000;

/** What was bought later than this after a gift was ordered is not the gift. No call takes as long. */
const GIFT_MS = 2 * MINUTE_MS;

/**
 * Buys coupons, for coins or with the saved card. A purchase without an answer may have been made, so it is looked for
 * among the user's coupons before another is sent: nobody pays twice.
 */
export class CouponPurchases {
  /** When those without an answer were sent, by `keyOf` and the server's clock. */
  private readonly unanswered: Map<string, number>;
  /** The same of those under way: the phone may end the app before their answer. */
  private readonly underWay = new Map<string, number>();
  /** The coupons that the user has been told of as a result. */
  private readonly told = new Set<string>();
  /** Those that the user has seen among their own. */
  private readonly seen: Set<string>;
  /** Those without an answer whose coupon was found in a list, and their coins asked for. */
  private readonly listed = new Set<string>();

  /** The last purchase that was made, by `keyOf` and the phone's clock. */
  private latest = { key: '', time: 0 };

  /** When the user last bought a coupon, or may have. */
  boughtAt = 0;

  constructor(private readonly rootStore: RootStore) {
    // The phone may have ended the app since. After a day the user has learnt elsewhere what they own.
    const stored: Partial<OpenPurchases> | undefined = rootStore.userInfoStore.openPurchases;
    this.unanswered = new Map(Object.entries(stored?.sentAt ?? {}).filter(([, time]) => Date.now() - time < DAY_MS));
    this.seen = new Set(stored?.known);
  }

  send(params: Purchase): Promise<AnswerOf<'screens/couponInfo/purchase'>> {
    const { userInfoStore } = this.rootStore;
    const { couponTypeId, isRaceJoiningGift, raceId } = params;
    const order = (sentAt: number) => {
      if (isRaceJoiningGift && userInfoStore.raceGift) {
        userInfoStore.raceGift.orderedAt = sentAt;
        void persistQuietly(userInfoStore);
      }
      return httpCall('screens/couponInfo/purchase', params);
    };
    return this.once(couponTypeId, order, isRaceJoiningGift ? raceId : undefined);
  }

  async once<Answer extends { isSuccess: boolean }>(
    couponTypeId: CouponTypeId,
    purchase: (sentAt: number) => Promise<Answer>,
    giftRaceId?: number,
  ): Promise<Answer | ServerSuccess<FoundPurchase>> {
    const earlier = await this.findUnanswered(couponTypeId, giftRaceId);
    if (earlier) return { isSuccess: true, extra: earlier };

    const key = keyOf(couponTypeId, giftRaceId);
    if (this.latest.key === key) await outlastRepeat(this.latest.time);

    // The last answer may be older than `GIFT_MS`, as an address takes long to type.
    const sentAt = giftRaceId === undefined ? getServerTime() : guessServerTime();
    this.underWay.set(key, sentAt);
    this.keep();
    try {
      const answer = await purchase(sentAt).finally(() => this.underWay.delete(key));
      this.noteAnswered(couponTypeId, giftRaceId);
      if (answer.isSuccess) this.latest = { key, time: Date.now() };
      return answer;
    } catch (error) {
      if (!this.rootStore.changes.mayBeDone(error)) {
        this.keep();
        throw error;
      }
      this.noteUnanswered(couponTypeId, sentAt, giftRaceId);
      const bought = await this.findUnanswered(couponTypeId, giftRaceId).catch(() => undefined);
      if (!bought) throw error;
      return { isSuccess: true, extra: bought };
    }
  }

  noteUnanswered(couponTypeId: CouponTypeId, sentAt: number, giftRaceId?: number): void {
    this.unanswered.set(keyOf(couponTypeId, giftRaceId), sentAt);
    this.boughtAt = Date.now();
    this.keep();
  }

  noteAnswered(couponTypeId: CouponTypeId, giftRaceId?: number): void {
    this.unanswered.delete(keyOf(couponTypeId, giftRaceId));
    this.keep();
  }

  /**
   * The user has been shown what was bought, and may have used it: no later purchase is taken for this one. The result
   * of a basket names one coupon, and lists the others among the active ones, as it may list those whose own purchase
   * has got no answer.
   */
  noteTold({ couponId, activeCouponsArray = [] }: PurchaseResult): void {
    this.boughtAt = Date.now();
    if (couponId !== undefined) this.told.add(String(couponId));
    this.noteSeen(activeCouponsArray.filter(({ couponTypeId }) => !this.unanswered.has(String(couponTypeId))));
  }

  /**
   * The user has these in sight among their own, where the app sends whoever got no answer: buying the same again means
   * another one. A race's gift is free only once, so its order is looked for all the same.
   */
  noteSeen(coupons: readonly Pick<BoughtCoupon, 'couponId'>[]): void {
    for (const { couponId } of coupons) this.seen.add(String(couponId));
    this.keep();
  }

  /** Stores what a restart of the app must not forget. */
  private keep(): void {
    const { userInfoStore } = this.rootStore;
    const sentAt = Object.fromEntries([...this.unanswered, ...this.underWay]);
    const isAny = Object.keys(sentAt).length > 0;
    if (!isAny && !userInfoStore.openPurchases) return;
    userInfoStore.openPurchases = isAny ? { sentAt, known: [...this.told, ...this.seen] } : undefined;
    void persistQuietly(userInfoStore);
  }

  /** A list has loaded. A bank may take a payment long after its page was left, and with it coins that are still shown. */
  noteListed(coupons: readonly Listed[] = []): void {
    const news = coupons.filter((coupon) => this.isAwaited(coupon) && !this.listed.has(String(coupon.couponId)));
    for (const { couponId } of news) this.listed.add(String(couponId));
    if (news.length > 0) void refreshBalance(this.rootStore);
  }

  /** Whether a purchase without an answer may have brought this coupon, and the user has yet to hear of it. */
  private isAwaited({ couponId, couponTypeId, createdAt }: Listed, giftRaceId?: number): boolean {
    const sentAt = this.unanswered.get(keyOf(couponTypeId, giftRaceId));
    const isGift = giftRaceId !== undefined;
    const isKnown = this.told.has(String(couponId)) || (!isGift && this.seen.has(String(couponId)));
    if (sentAt === undefined || isKnown) return false;
    if (createdAt === undefined) return true;
    const age = Date.parse(createdAt) - sentAt;
    return age >= -CLOCK_SLACK_MS && (!isGift || age < GIFT_MS);
  }

  /** What an earlier purchase without an answer has brought, if it was made. Rejects while nobody can tell. */
  async findUnanswered(couponTypeId: CouponTypeId, giftRaceId?: number): Promise<FoundPurchase | undefined> {
    const key = keyOf(couponTypeId, giftRaceId);
    if (!this.unanswered.has(key)) return undefined;
    const { locationCoord } = this.rootStore.userInfoStore;
    const { activatedCoupons } = await httpCall('screens/mycoupons/getData', { locationCoord });
    // One that has run out meanwhile helps nobody who buys it again.
    const now = getServerTime();
    const bought = activatedCoupons?.find(
      (coupon) =>
        isSameId(coupon.couponTypeId, couponTypeId) && this.isAwaited(coupon, giftRaceId) && !isOver(coupon, now),
    );
    if (!bought) return undefined;
    this.latest = { key, time: Date.now() };
    this.noteAnswered(couponTypeId, giftRaceId);
    void refreshBalance(this.rootStore);
    const { couponId, activationCode, endAtISOstring, deliveryInfo, activationType } = bought;
    const isSent = isShipped(activationType) || Boolean(deliveryInfo?.userName);
    return { couponId, activationCode, endAtISOstring, deliveryInfo, isSent };
  }
}

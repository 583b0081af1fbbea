import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';

/** Sends the presses of each coupon's heart one after the other, so that the server ends with the last one. */
export class LikeQueue {
  /** By coupon type: the value that the server holds once the presses so far have been answered. */
  private readonly outcomes = new Map<string, Promise<boolean>>();

  /** Never rejects. Calls `putBack` when the last press has left the server with another value than the heart. */
  async send(couponTypeId: number, isLike: boolean, putBack: (isLike: boolean) => void) {
    const key = String(couponTypeId);
    const before = this.outcomes.get(key) ?? Promise.resolve(!isLike);
    const outcome = before.then(async (wasLiked) => ((await tellServer(couponTypeId, isLike)) ? isLike : wasLiked));
    this.outcomes.set(key, outcome);

    const isLikedOnServer = await outcome;
    if (this.outcomes.get(key) !== outcome) return;
    this.outcomes.delete(key);
    if (isLikedOnServer !== isLike) putBack(isLikedOnServer);
  }
}

async function tellServer(couponTypeId: number, isLike: boolean) {
  const name = isLike ? 'screens/couponInfo/likeCoupon' : 'screens/couponInfo/unlikeCoupon';
  try {
    throwIfRefused(await httpCall(name, { couponTypeId }));
    return true;
  } catch (error) {
    logException(error, 'toggleLikeServer');
    return false;
  }
}

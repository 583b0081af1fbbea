import { observable } from 'mobx';
import { backKey } from '@/platform/backKey';

const stays = observable.set<object>([], { deep: false });

/** Whether the screen in view cannot be left now. */
export const isStaying = () => stays.size > 0;

/**
 * Keeps the user on the screen while `work` spends: the back key, the back arrow and iOS's swipe do nothing until its
 * answer is there. The app itself may still move on.
 *
 *     readonly purchase = new OneAtATime('purchaseCoupon', () => stayHere(() => this.placeOrder()));
 */
export async function stayHere<Result>(work: () => Promise<Result>): Promise<Result> {
  const stay = {};
  stays.add(stay);
  // The newest handler is asked first, so this one goes before the screen's and the modals' own.
  const releaseBackKey = backKey.subscribe(() => true);
  try {
    return await work();
  } finally {
    releaseBackKey();
    stays.delete(stay);
  }
}

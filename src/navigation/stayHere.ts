import { observable, when } from 'mobx';
import { backKey } from '@/platform/backKey';
import { getScreenKey } from './container';
import { openPopups } from './openPopups';

const stays = observable.set<{ screen: string | undefined }>([], { deep: false });

/** The keys of the screens that cannot be left now. */
export const getStayingScreens = () => [...stays].map(({ screen }) => screen);

/** Whether a screen, by default the one in view, cannot be left now. */
export const isStaying = (screen = getScreenKey()) => getStayingScreens().includes(screen);

/**
 * Keeps the user on the screen in view while `work` spends: the back key, the back arrow and iOS's swipe do nothing
 * until its answer is there. The app itself may still move on, and other screens can be left.
 *
 *     readonly purchase = new OneAtATime('purchaseCoupon', () => stayHere(() => this.placeOrder()));
 */
export async function stayHere<Result>(work: () => Promise<Result>): Promise<Result> {
  const stay = { screen: getScreenKey() };
  stays.add(stay);
  // The newest handler is asked first, so this one goes before the screen's and the modals' own.
  const releaseBackKey = backKey.subscribe(() => stay.screen === getScreenKey());
  try {
    return await work();
  } finally {
    releaseBackKey();
    stays.delete(stay);
  }
}

/** Within this time the result of a payment has opened its popup. */
const RESULT_MS = 300;

/**
 * For what comes from outside, a notification or a link: it opens nothing over a screen that is spending, but waits
 * until the user has seen the result.
 */
export async function untilNothingIsSpent(): Promise<void> {
  if (stays.size === 0) return;
  await when(() => stays.size === 0);
  await new Promise((resolve) => setTimeout(resolve, RESULT_MS));
  await when(() => stays.size === 0 && openPopups.size === 0);
}

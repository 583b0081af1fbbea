import { observable, when } from 'mobx';
import { whenActive } from '@/core/state/whenActive';
import { backKey } from '@/platform/backKey';
import { getScreenKey } from './container';
import { openPopups } from './openPopups';
import { noteHeldPress } from './secondTap';

const stays = observable.set<{ screen: string | undefined }>([], { deep: false });

/** The keys of the screens that cannot be left now. */
export const getStayingScreens = () => [...stays].map(({ screen }) => screen);

/** Whether a screen, by default the one in view, cannot be left now. */
export const isStaying = (screen = getScreenKey()) => getStayingScreens().includes(screen);

/** A refusal's popup waits for the one before it to leave, and opens within this time. */
const RESULT_MS = 700;

/** What is being spent, until the user has seen the result. */
const spendings = observable.set<object>([], { deep: false });

/**
 * From now on a notification or a link opens nothing, and no update restarts the app: it would cover or close the screen
 * that spends. The returned function ends that, once the result's popup is closed. As an effect, it holds for as long as
 * the screen is mounted.
 */
export function holdNews(): () => void {
  const spending = {};
  spendings.add(spending);
  const showResult = async () => {
    await when(() => openPopups.size === 0);
    spendings.delete(spending);
  };
  return () => void setTimeout(showResult, RESULT_MS);
}

export const isSpending = () => spendings.size > 0;

/** For what comes from outside, a notification or a link: it waits until the user has seen what was spent. */
export const untilNothingIsSpent = () => when(() => !isSpending());

/** What is on its way to the screen from outside, a notification or a link. */
const arrivals = observable.set<object>([], { deep: false });

export const isNewsArriving = () => arrivals.size > 0;

/** Opens a notification or a link. Until then no update restarts the app: the user would not see what they came for. */
export async function openNews<Result>(open: () => Promise<Result>): Promise<Result> {
  const arrival = {};
  arrivals.add(arrival);
  try {
    return await open();
  } finally {
    whenActive(() => arrivals.delete(arrival));
  }
}

/**
 * Keeps the user on the screen in view while `work` spends: the back key, the back arrow and iOS's swipe do nothing
 * until its answer is there. The app itself may still move on, and other screens can be left.
 *
 *     readonly purchase = new OneAtATime('purchaseCoupon', () => stayHere(() => this.placeOrder()));
 */
export async function stayHere<Result>(work: () => Promise<Result>): Promise<Result> {
  const stay = { screen: getScreenKey() };
  stays.add(stay);
  const letNewsIn = holdNews();
  // The newest handler is asked first, so this one goes before the screen's and the modals' own.
  const releaseBackKey = backKey.subscribe(() => {
    const isHeld = stay.screen === getScreenKey();
    if (isHeld) noteHeldPress();
    return isHeld;
  });
  try {
    return await work();
  } finally {
    releaseBackKey();
    stays.delete(stay);
    letNewsIn();
  }
}

import { shareOnWhatsApp } from '@/core/links/shareOnWhatsApp';
import { logException } from '@/core/logging/log';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { persistQuietly } from '@/core/user/persist';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import {
  checkCheckGympass,
  checkLike,
  checkPenPal,
  checkRate,
  checkShouldShowModalCity,
  checkTuslanLike,
  type DepositCheck,
} from './depositChecks';

/** Checks in order of precedence, by the name under which a failure is logged. */
type Chain = Record<string, DepositCheck>;

const AFTER_CLOSE: Chain = { checkShouldShowModalCity, checkTuslanLike, checkLike, checkPenPal, checkCheckGympass };
const AFTER_SHARE: Chain = { checkRate, checkTuslanLike, checkLike, checkPenPal };

async function runChain(chain: Chain, rootStore: RootStore): Promise<void> {
  for (const [tag, check] of Object.entries(chain)) {
    await check(rootStore).catch((error: unknown) => logException(error, tag));
  }
}

async function closeAndCount({ userInfoStore, screens }: RootStore): Promise<void> {
  screens.storeHome.setModalDepositIsOpen(false);
  userInfoStore.resetPopupShownCycle();
  userInfoStore.incModalPopupDepositsCount();
  await persistQuietly(userInfoStore);
}

/** Closes the deposit popup and offers the next popup that is due. */
export async function onCloseModalDeposit(rootStore: RootStore): Promise<void> {
  const user = rootStore.userInfoStore;
  await closeAndCount(rootStore);
  if (!user.isHideCampaignPopups) await runChain(AFTER_CLOSE, rootStore);
  // The gyms' popup is not counted, so the pacing alone would open the rating on top of it.
  if (user.isShowRatePopup && !rootStore.screens.storeHome.modalCheckGympassIsVisible)
    await runChain({ checkRate }, rootStore);
}

/** The popup's own button, which takes Tuslan's members on to their benefits. */
export async function onOkModalDeposit(rootStore: RootStore): Promise<void> {
  const isStillHere = rememberScreen();
  await onCloseModalDeposit(rootStore);
  const isTuslan = rootStore.userInfoStore.segmentId === TUSLAN_APP_SEGMENT_ID;
  if (isTuslan && isStillHere()) navigate(routes.FIND_COUPONS_NEW);
}

/** Shares the deposit on WhatsApp, closes its popup and offers the next popup that is due. */
export async function onShareModalDeposit(rootStore: RootStore): Promise<void> {
  const { segmentId, isHideCampaignPopups } = rootStore.userInfoStore;
  const { modalDepositSteps: steps, modalDepositCoins: coins } = rootStore.screens.storeHome;
  void shareOnWhatsApp({ steps, coins, segmentId });
  await closeAndCount(rootStore);
  if (!isHideCampaignPopups) await runChain(AFTER_SHARE, rootStore);
}

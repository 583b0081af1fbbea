import { isSameId } from '@/core/isSameId';
import { PENDRIX_SEGMENT_ID } from '@/core/segmentIds';
import type { SegmentTheme } from '@/core/user/segmentTheme';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { getCostumizeComponents } from '@/editions/sets/getCostumizeComponents';
import type { RootStore } from '@/shell/RootStore';

/** Segments of this type get the plain coin once the user knows what it does. */
const PLAIN_COIN_SEGMENT_TYPE = 3;

export type DepositIconKind = 'empty' | 'themed' | 'availableSteps' | 'setCoin' | 'setCoinWithText' | 'standard';

/** The coin button's picture in the theme that applies to the user. */
export function getThemedDepositImage(user: UserInfoStore): SegmentTheme['depositButtonImage'] {
  const ofPendrix = user.segmentId === PENDRIX_SEGMENT_ID ? user.pendrixSegmentTheme?.depositButtonImage : undefined;
  return (user.segment && user.theme?.depositButtonImage) || ofPendrix;
}

/** A new user's coin says what it does, for the first few deposits. */
function isDepositMessagePeriod(user: UserInfoStore): boolean {
  return !user.firstDepositIsMade || user.depositsCountStartingFromInstall < (user.showDepositMessageForXDeposits ?? 0);
}

/** Which face the coin button shows now. */
export function chooseDepositIcon({ userInfoStore: user, screens: { storeHome } }: RootStore): DepositIconKind {
  const themed = getThemedDepositImage(user);
  const set = getCostumizeComponents(user.segmentId);
  const hasPlainCoin = isSameId(user.segment?.type, PLAIN_COIN_SEGMENT_TYPE) || set.coinButtonImage;

  if (storeHome.isDepositBlocked) return 'empty';
  if (themed?.shouldIgnoreOtherButtonTypes && !storeHome.isAwaitingData) return 'themed';
  if (user.segmentId === PENDRIX_SEGMENT_ID) return storeHome.availableStepsForDeposit ? 'availableSteps' : 'setCoin';
  if (hasPlainCoin && !isDepositMessagePeriod(user)) return 'setCoin';
  if (set.coinButtonImgSrc) return 'setCoinWithText';
  return themed ? 'themed' : 'standard';
}

import { formatCoins } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import type { BmiBonus } from './contract';

/** Why an entry earned coins, and how many. Nothing when it earned none. */
export function describeBonus({ coins, isFirstInAwhileInsertBonus, isImprovmentBonus }: BmiBonus) {
  if (!isFirstInAwhileInsertBonus && !isImprovmentBonus) return undefined;
  const reason = isFirstInAwhileInsertBonus ? 'firstTimeInsertBMI' : 'improveBMIResult';
  return {
    reason: t(`BmiResults:banner.textMiddle.${reason}`),
    reward: t(`BmiResults:banner.textBottom.${reason}`, { coins: formatCoins(coins) }),
  };
}

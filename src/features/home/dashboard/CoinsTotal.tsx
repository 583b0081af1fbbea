import { observer } from 'mobx-react-lite';
import { formatCoins } from '@/core/format/numbers';
import { useRootStore } from '@/core/rootStore';
import { useCountUp } from '@/ui/progress/useCountUp';

/** The user's whole coins, counting up after a deposit. It goes inside a text. */
export const CoinsTotal = observer(function CoinsTotal() {
  return formatCoins(useCountUp(Math.floor(useRootStore().userInfoStore.coinsTotal)));
});

import { observer } from 'mobx-react-lite';
import { useRootStore } from '@/core/rootStore';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TransparentTopBar } from '@/ui/topBar/TransparentTopBar';

/** The bar of the running groups' screens, with the coins rounded to a whole number. */
export const TopBarWithChevron = observer(function TopBarWithChevron(props: { title: string; color: string }) {
  const { coinsTotal } = useRootStore().userInfoStore;
  return (
    <TransparentTopBar
      isBack
      tintColor={props.color}
      center={<HeadLine>{props.title}</HeadLine>}
      right={<TopBarCoins coins={Math.floor(coinsTotal)} />}
    />
  );
});

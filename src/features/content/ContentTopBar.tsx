import { observer } from 'mobx-react-lite';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { CommonImage } from '@/ui/images/CommonImage';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';

interface Props {
  title?: string;
  /** Beside the title, in CORVENA_ORG. */
  icon?: number;
}

/** The bar of the lists, the items and the quiz. It shows the coins, which grow with each right answer. */
export const ContentTopBar = observer(function ContentTopBar({ title, icon }: Props) {
  const isHalvren = useRootStore().userInfoStore.segmentId === HALVREN_SEGMENT_ID;
  const image = icon !== undefined && <CommonImage source={icon} widthPercentage={9} ratio={1} />;
  return <ScreenTopBar isLight={!isHalvren} isWithCoins={!isHalvren} title={title} image={image} />;
});

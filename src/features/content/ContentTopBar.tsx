import { observer } from 'mobx-react-lite';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { CommonImage } from '@/ui/images/CommonImage';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBarNew } from '@/ui/topBar/TopBarNew';

interface Props {
  title?: string;
  /** Beside the title, in CORVENA_ORG. */
  icon?: number;
}

/** The bar of the lists, the items and the quiz. It shows the coins, which grow with each right answer. */
export const ContentTopBar = observer(function ContentTopBar({ title, icon }: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  if (getIsCorvenaOrg()) {
    const image = icon !== undefined && <CommonImage source={icon} widthPercentage={9} ratio={1} />;
    return <CorvenaOrgCommonTopBar isBack isWithCoins BodyText={title} image={image} />;
  }
  const headLine = title && (
    <HeadLine isMerova={segmentId === MEROVA_SEGMENT_ID} isSmallScreen>
      {title}
    </HeadLine>
  );
  return <TopBarNew isBack isWithCoins segmentId={segmentId} center={headLine || null} />;
});

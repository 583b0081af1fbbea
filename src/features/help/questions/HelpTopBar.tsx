import { observer } from 'mobx-react-lite';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';

interface Props {
  isMerovaDremwell?: boolean;
  isSyncWatch?: boolean;
}

export const HelpTopBar = observer(function HelpTopBar({ isMerovaDremwell, isSyncWatch }: Props) {
  const isMerova = useRootStore().userInfoStore.segmentId === MEROVA_SEGMENT_ID;
  const ownTitle = isMerovaDremwell && isMerova ? 'help:title.dremwell' : 'help:title';
  const title = t(isSyncWatch ? 'help:title.syncWatch' : ownTitle);
  if (getIsCorvenaOrg()) return <CorvenaOrgCommonTopBar isBack BodyText={title} />;
  return <TopBar isBack isMerova={isMerova} center={<HeadLine>{title}</HeadLine>} />;
});

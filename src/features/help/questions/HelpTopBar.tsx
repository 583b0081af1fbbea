import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';

interface Props {
  isMerovaDremwell?: boolean;
  isSyncWatch?: boolean;
}

export const HelpTopBar = observer(function HelpTopBar({ isMerovaDremwell, isSyncWatch }: Props) {
  const isMerova = useRootStore().userInfoStore.segmentId === MEROVA_SEGMENT_ID;
  const ownTitle = isMerovaDremwell && isMerova ? 'help:title.dremwell' : 'help:title';
  const title = t(isSyncWatch ? 'help:title.syncWatch' : ownTitle);
  return <ScreenTopBar title={title} />;
});

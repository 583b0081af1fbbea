import { observer } from 'mobx-react-lite';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';

/** A title and a back arrow on the theme's gradient; white in the Merova segment and clear in Tuslan's. */
export const SegmentTopBar = observer(function SegmentTopBar({ title, testID }: { title: TextKey; testID?: string }) {
  const { segmentId } = useRootStore().userInfoStore;
  const isMerova = segmentId === MEROVA_SEGMENT_ID;
  const isTuslan = segmentId === TUSLAN_APP_SEGMENT_ID;
  return (
    <TopBar
      isBack
      isWiderCenter
      isMerova={isMerova}
      isDontShowGradient={isTuslan}
      isTransparent={isTuslan}
      testID={testID}
      center={<HeadLine isMerova={isMerova}>{t(title, null, segmentId)}</HeadLine>}
    />
  );
});

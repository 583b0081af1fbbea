import { observer } from 'mobx-react-lite';
import { useRootStore } from '@/core/rootStore';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBarNew } from '@/ui/topBar/TopBarNew';

/** A back arrow and a title, in the look of the user's segment. */
export const PaymentTopBar = observer(function PaymentTopBar({ title, testID }: { title: string; testID?: string }) {
  const { segmentId } = useRootStore().userInfoStore;
  return <TopBarNew isBack segmentId={segmentId} center={<HeadLine testID={testID}>{title}</HeadLine>} />;
});

import { observer } from 'mobx-react-lite';
import { useRootStore } from '@/core/rootStore';
import { scale } from '@/editions/scale';
import { Illustration } from '@/ui/images/Illustration';
import { getPurchasePicture, type PurchasePictureName } from './purchasePictures';

interface Props {
  name: PurchasePictureName;
  /** For a modal with much to say. */
  isSmall?: boolean;
}

/** The picture at the head of a purchase modal. */
export const PurchasePicture = observer(function PurchasePicture({ name, isSmall }: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  return <Illustration pictures={getPurchasePicture(segmentId, name)} size={scale(isSmall ? 88 : 124)} testID={name} />;
});

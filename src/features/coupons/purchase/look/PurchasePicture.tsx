import { observer } from 'mobx-react-lite';
import { useRootStore } from '@/core/rootStore';
import { scale } from '@/editions/scale';
import type { ServedPictureName } from '@/editions/served/all';
import { Illustration } from '@/ui/images/Illustration';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { getPurchasePicture, type PurchasePictureName } from './purchasePictures';

interface Props {
  name: PurchasePictureName;
  /** For a modal with much to say. */
  isSmall?: boolean;
}

/** The modals whose picture the operator may supply. */
const SERVED: Partial<Record<PurchasePictureName, ServedPictureName>> = {
  blockedImg: 'purchaseBlocked',
  outOfBudgetImg: 'outOfBudget',
  basketImg: 'severalBought',
};

/** The picture at the head of a purchase modal. */
export const PurchasePicture = observer(function PurchasePicture({ name, isSmall }: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  const size = scale(isSmall ? 88 : 124);
  const picture = <Illustration pictures={getPurchasePicture(segmentId, name)} size={size} testID={name} />;
  const served = SERVED[name];
  if (!served) return picture;
  return <ServedPicture name={served} standIn={picture} style={{ alignSelf: 'center', minHeight: size }} />;
});

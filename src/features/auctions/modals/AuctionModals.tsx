/*
 * Mounts the auction page's dialogs together inside `Popups`. The first four take no props and
 * read their own visibility from the page's store, so opening one means raising its flag there.
 * The Halvren dialog gets its visibility and close handler as props, which this observer feeds
 * from the same store.
 */
import { observer } from 'mobx-react-lite';
import { ModalNotEligibleUserHalvren } from '@/features/help/notEligible/ModalNotEligibleUserHalvren';
import { Popups } from '@/ui/overlay/Popups';
import { useStoreAuctionInfo } from '../page/StoreAuctionInfo';
import { ModalApproveBid } from './ModalApproveBid';
import { ModalAuctionError } from './ModalAuctionError';
import { ModalAuctionPhoneInput } from './ModalAuctionPhoneInput';
import { ModalSprintAuctionInfo } from './ModalSprintAuctionInfo';

export const AuctionModals = observer(function AuctionModals() {
  const store = useStoreAuctionInfo();
  return (
    <Popups>
      <ModalApproveBid />
      <ModalAuctionError />
      <ModalAuctionPhoneInput />
      <ModalSprintAuctionInfo />
      <ModalNotEligibleUserHalvren
        isVisible={store.isModalNotEligibleUserHalvrenVisible}
        onClose={() => store.hide('isModalNotEligibleUserHalvrenVisible')}
      />
    </Popups>
  );
});

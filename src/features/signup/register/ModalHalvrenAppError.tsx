/*
 * Draws a modal whose visibility is one observable flag in the root store's `userInfoStore`. It
 * keeps no state of its own, so whatever sets that flag opens it, and `observer` redraws it when
 * the flag changes.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_COLOR } from '@/editions/colors';
import { images } from '@/editions/pictures/images';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';

/** Halvren's refusal of a sign-up. It stays, also across screens, until it is dismissed. */
export const ModalHalvrenAppError = observer(function ModalHalvrenAppError() {
  const { userInfoStore } = useRootStore();
  // The OK button and a tap on the backdrop share this: clearing the flag is what hides the modal.
  const close = () => userInfoStore.setModalHalvrenAppErrorIsVisible(false);
  return (
    <SimpleModal
      isVisible={userInfoStore.modalHalvrenAppErrorIsVisible}
      mainImage={<Illustration pictures={[images.lockedGift]} size={120} />}
      title={t('couponInfo:modalNotEligibleUser.title')}
      description={t('Common:Error')}
      okText={t('common:button.okButton')}
      btnColor={HALVREN_COLOR}
      onOkPress={close}
      onBackdropPress={close}
    />
  );
});

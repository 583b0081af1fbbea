import { SimpleModal } from '@/ui/modals/SimpleModal';
import { PurchasePicture } from '../look/PurchasePicture';
import type { RefusalContent } from './refusalModals';

/** Says why a purchase cannot go on. It is open for as long as it is mounted. */
export function ModalRefusal({ content, onClose }: { content: RefusalContent; onClose: () => void }) {
  const { picture, onClosed, onOkPress, ...modalProps } = content;
  const close = () => {
    onClose();
    onClosed?.();
  };
  return (
    <SimpleModal
      {...modalProps}
      isVisible
      mainImage={<PurchasePicture name={picture} />}
      testIdOkBtn="refusalOk"
      onBackdropPress={close}
      onCancelPress={close}
      onOkPress={() => {
        close();
        onOkPress?.();
      }}
    />
  );
}

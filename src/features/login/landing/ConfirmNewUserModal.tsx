/*
 * Asks whether someone is really new before the organisation list opens. The parent owns the
 * visibility, and the modal reports back through its two callbacks: confirming leads to
 * SELECT_ORGANIZATION, the other button hands over to the parent's path for existing accounts, and
 * a tap on the backdrop merely closes.
 */
import thinkingFace from 'fluentui-emoji/icons/flat/thinking-face.svg';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { ModalLines } from '@/ui/entry/ModalLines';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';

interface Props {
  isVisible: boolean;
  closeModal: () => void;
  onPressPreviouslyRegistered: () => void;
}

/** Keeps someone who has an account from opening a second one through the organisation. */
export function ConfirmNewUserModal({ isVisible, closeModal, onPressPreviouslyRegistered }: Props) {
  return (
    <SimpleModal
      isVisible={isVisible}
      mainImage={<Illustration pictures={[thinkingFace]} size={104} />}
      title={t('loginOrRegisterOrganization:modal.title')}
      description={
        <ModalLines
          lines={[
            'loginOrRegisterOrganization:modal.description',
            'loginOrRegisterOrganization:modal.description1',
            'loginOrRegisterOrganization:modal.description2',
            'loginOrRegisterOrganization:modal.description3',
          ]}
          boldLine="loginOrRegisterOrganization:modal.description1"
        />
      }
      okText={t('loginOrRegisterOrganization:modal.confirmNewUserButton')}
      testIdOkBtn="confirmNewUserBtn"
      onOkPress={() => {
        // Closing is up to the parent's state. Without this call isVisible would stay true behind
        // the next screen.
        closeModal();
        navigate(routes.SELECT_ORGANIZATION, { isFromSettings: false });
      }}
      cancelText={t('loginOrRegisterOrganization:modal.registeredUserButton')}
      onCancelPress={() => {
        // Closes first, so whatever the parent opens next does not begin with this modal still
        // marked visible.
        closeModal();
        onPressPreviouslyRegistered();
      }}
      onBackdropPress={closeModal}
    />
  );
}

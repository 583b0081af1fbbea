/*
 * Shows the code popup over the current screen, with all of its state in `uiStoreLoginOrRegister`.
 * The OK button and the keyboard's submit key run the same check, and cancelling or pressing the
 * backdrop hides the popup through the store.
 */
import key from 'fluentui-emoji/icons/flat/key.svg';
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { OrganizationCodeInput } from './OrganizationCodeInput';

/** Asks for an organisation code over the screen in view. `uiStoreLoginOrRegister` opens it. */
export const OrganizationCodePopup = observer(function OrganizationCodePopup({
  isHideGoToRegistration = false,
}: {
  /**
   * Only passed on to the check; the popup itself looks the same either way.
   */
  isHideGoToRegistration?: boolean;
}) {
  const store = useRootStore().uiStore.uiStoreLoginOrRegister;
  const check = () => store.check.run(isHideGoToRegistration);
  const close = () => store.setIsOrganizationCodePopupVisible(false);
  return (
    <SimpleModal
      isVisible={store.isOrganizationCodePopupVisible}
      mainImage={<Illustration pictures={[officeBuilding, key]} size={96} />}
      title={t('selectOrganization:title')}
      bottomComponent={<CodeField onSubmitEditing={check} />}
      okText={t('selectOrganization:button.next')}
      testIdOkBtn="organizationCodePopupOk"
      isLoading={store.check.isRunning}
      onOkPress={check}
      cancelText={t('auth:organizationCodePopup.cancel')}
      onCancelPress={close}
      onBackdropPress={close}
    />
  );
});

/**
 * Reads the store itself instead of taking the value as a prop. Typing thus re-renders this field
 * and not the popup around it, which never reads the code or its error.
 */
const CodeField = observer(function CodeField({ onSubmitEditing }: { onSubmitEditing: () => unknown }) {
  // The setter is called apart from its store, so it has to be a bound method.
  const { organizationCodeField, errorMsg, setOrganizationCodeField } = useRootStore().uiStore.uiStoreLoginOrRegister;
  return (
    <OrganizationCodeInput
      value={organizationCodeField}
      errorText={errorMsg}
      onChangeText={setOrganizationCodeField}
      onSubmitEditing={onSubmitEditing}
    />
  );
});

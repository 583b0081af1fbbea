/*
 * Asks for confirmation in a modal that is driven by the privacy settings store. The store's flag
 * shows it, confirming starts the store's deletion, and the running state of that deletion feeds
 * back as the loading look.
 */
import warning from 'fluentui-emoji/icons/flat/warning.svg';
import wastebasket from 'fluentui-emoji/icons/flat/wastebasket.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';

/** Asks before the account is deleted. Once confirmed it stays, busy, until the server has answered. */
export const DeleteAccountPopup = observer(function DeleteAccountPopup() {
  const store = useRootStore().screens.storePrivacySettings;
  // Handed on below as a bare function, so run has to work without being called on deleteAccount.
  const { isRunning, run } = store.deleteAccount;

  // Cancel and a press on the backdrop both land here, so one check covers them. It only hides the
  // popup and does not stop a deletion that has begun.
  function close() {
    if (!isRunning) store.setIsShowDeleteAccountPopUp(false);
  }

  return (
    <SimpleModal
      isVisible={store.isShowDeleteAccountPopUp}
      isPopupCorvena={getIsCorvenaOrg()}
      mainImage={<Illustration pictures={[wastebasket, warning]} size={128} />}
      title={t('privacy:deleteAccount.title')}
      description={t('privacy:deleteAccount.description')}
      okText={t('privacy:deleteAccount.confirm')}
      btnStyle={styles.danger}
      onOkPress={run}
      isLoading={isRunning}
      testIdOkBtn="deleteAccount-confirm"
      cancelText={t('privacy:deleteAccount.cancel')}
      onCancelPress={close}
      onBackdropPress={close}
      // The row that opened it begins where the first button lies.
      reverseButtons
      testID="deleteAccount-cancel"
    />
  );
});

const styles = StyleSheet.create({ danger: { backgroundColor: theme.danger } });

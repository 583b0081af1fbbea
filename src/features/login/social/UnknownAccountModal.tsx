/*
 * Shows a dialog for as long as the store holds an unknown account. It keeps no state of its own:
 * observer redraws it when that field changes, so the store's handlers are what close it.
 */
import magnifyingGlass from 'fluentui-emoji/icons/flat/magnifying-glass-tilted-left.svg';
import waving from 'fluentui-emoji/icons/flat/waving-hand-default.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import type { SignInStore } from '../session/SignInStore';

/** Asks whoever came to log in before a Facebook or Apple account opens a second, empty account. */
export const UnknownAccountModal = observer(function UnknownAccountModal({ store }: { store: SignInStore }) {
  // Opening a new user sits in the cancel slot, and a tap on the backdrop does the same as the OK
  // button, so a stray tap never creates an account.
  return (
    <SimpleModal
      isVisible={store.unknownAccount !== undefined}
      mainImage={<Illustration pictures={[waving, magnifyingGlass]} size={104} />}
      title={t('login:unknownAccount.title')}
      description={t('login:unknownAccount.description')}
      okText={t('login:loginButton')}
      testIdOkBtn="loginOtherWayBtn"
      onOkPress={store.forgetUnknownAccount}
      cancelText={t('login:unknownAccount.signUp')}
      testID="openNewUserBtn"
      onCancelPress={store.openNewUser}
      onBackdropPress={store.forgetUnknownAccount}
    />
  );
});

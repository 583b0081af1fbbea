/*
 * Composes Halvren's login from the shared frame, heading and IdentityForm, and adds the modal for
 * people who are not let in. The provider carries halvrenCheck, and the form and the modal meet
 * only in its store: a run started in the form sets the flags that open the modal.
 */
import manRunning from 'fluentui-emoji/icons/flat/man-running-default.svg';
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { ModalNotEligibleUserHalvren } from '@/features/coupons/notEligible/ModalNotEligibleUserHalvren';
import { EntryFrame } from '../frame/EntryFrame';
import { EntryHeading } from '../frame/EntryHeading';
import { halvrenCheck } from './identityChecks';
import { IdentityForm } from './IdentityForm';
import { IdentityLoginStoreProvider, useIdentityLoginStore } from './IdentityLoginStore';

/**
 * The literal types keep each entry a valid text key for t. The lines are joined into one
 * subtitle.
 */
const EXPLANATION = [
  'halvrenLogin:explanationText.line2',
  'halvrenLogin:explanationText.line3',
  'halvrenLogin:explanationText.line4',
] as const;

/** Halvren's first screen. */
export function ScreenLoginHalvren() {
  return (
    <IdentityLoginStoreProvider check={halvrenCheck}>
      <EntryFrame testID="loginHalvren">
        <EntryHeading
          pictures={[manRunning, trophy, wrappedGift]}
          pictureSize={160}
          title={t('halvrenLogin:explanationText.line1')}
          subtitle={EXPLANATION.map((line) => t(line)).join('\n')}
        />
        <IdentityForm
          name="halvren"
          label={t('halvrenLogin:idNumInput.placeholder')}
          buttonText={t('selectOrganization:button')}
          maxLength={11}
        />
        <NotEligibleModal />
      </EntryFrame>
    </IdentityLoginStoreProvider>
  );
}

/**
 * A separate component because the store can be read only below the provider, which the screen
 * itself renders. Continuing from here runs the check again with limited members allowed.
 */
const NotEligibleModal = observer(function NotEligibleModal() {
  const store = useIdentityLoginStore();
  return (
    <ModalNotEligibleUserHalvren
      isFromRegistration
      isVisible={store.isModalNotEligibleUserVisible}
      isLimitedUser={store.isLimitedUser}
      onContinueLimited={store.continueAsLimitedUser}
      onClose={store.closeModal}
    />
  );
});

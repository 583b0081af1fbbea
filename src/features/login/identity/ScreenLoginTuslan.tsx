/*
 * Composes Tuslan's login from the shared frame, heading and IdentityForm, with tuslanCheck in the
 * provider. The form writes to the store and starts the run; the modal at the end watches the same
 * store and opens when the person turns out not to be eligible.
 */
import greenSalad from 'fluentui-emoji/icons/flat/green-salad.svg';
import lotusPosition from 'fluentui-emoji/icons/flat/person-in-lotus-position-default.svg';
import redHeart from 'fluentui-emoji/icons/flat/red-heart.svg';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { t } from '@/core/i18n/t';
import { measureScreenShown } from '@/core/startup/measure';
import { ModalNotEligibleUserTuslan } from '@/features/coupons/notEligible/ModalNotEligibleUserTuslan';
import { routes } from '@/navigation/routes';
import { EntryFrame } from '../frame/EntryFrame';
import { EntryHeading } from '../frame/EntryHeading';
import { tuslanCheck } from './identityChecks';
import { IdentityForm } from './IdentityForm';
import { IdentityLoginStoreProvider, useIdentityLoginStore } from './IdentityLoginStore';

/** Tuslan's first screen. */
export function ScreenLoginTuslan() {
  // Runs once per mount, since the dependency list is empty.
  useEffect(() => measureScreenShown({ screenName: routes.LOGIN_TUSLAN }), []);
  return (
    <IdentityLoginStoreProvider check={tuslanCheck}>
      <EntryFrame testID="loginTuslan">
        <EntryHeading
          pictures={[lotusPosition, redHeart, greenSalad]}
          pictureSize={180}
          title={t('tuslanLogin:title')}
          subtitle={t('tuslanLogin:explanationText')}
        />
        <IdentityForm
          name="tuslan"
          label={t('tuslanLogin:idNumInput.placeholder')}
          buttonText={t('tuslanLogin:continueBtn.text')}
          maxLength={9}
        />
        <NotEligibleModal />
      </EntryFrame>
    </IdentityLoginStoreProvider>
  );
}

/**
 * Stands below the provider so that the hook finds the store. It passes nothing about limited
 * members: Tuslan's answer has no such field, and login then takes isLimitedUser as false.
 */
const NotEligibleModal = observer(function NotEligibleModal() {
  const store = useIdentityLoginStore();
  return (
    <ModalNotEligibleUserTuslan
      isFromRegistration
      isVisible={store.isModalNotEligibleUserVisible}
      onClose={store.closeModal}
    />
  );
});

/*
 * Lets the user type a new e-mail address and send it, and then shows the verification popup. The
 * address, its error, the running save and the popup's visibility live in one store, which the
 * screen provides and the form reads.
 */
import envelope from 'fluentui-emoji/icons/flat/e-mail.svg';
import pencil from 'fluentui-emoji/icons/flat/pencil.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Illustration } from '@/ui/images/Illustration';
import { Popups } from '@/ui/overlay/Popups';
import { TitleMed } from '@/ui/text/texts';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { useMainColor } from '@/ui/useMainColor';
import { FieldsCard, ProfileFrame } from '../ProfileFrame';
import { ModalVerifyEmailUI } from '../verifyEmail/ModalVerifyEmailUI';
import { EmailField } from './EmailField';
import { ChangeEmailStoreProvider, useChangeEmailStore } from './StoreChangeEmail';

/**
 * The form is a component of its own because the store can be read only beneath the provider,
 * which this screen itself renders.
 */
export function ScreenChangeEmail() {
  return (
    <ChangeEmailStoreProvider>
      <ProfileFrame
        testID="changeEmail"
        topBar={<TopBar isBack center={<HeadLine>{t('changeEmailScreen.bar')}</HeadLine>} />}
      >
        <View style={styles.heading}>
          <Illustration pictures={[envelope, pencil]} size={112} />
          <TitleMed role="heading">{t('changeEmailScreenTitle')}</TitleMed>
        </View>
        <Form />
      </ProfileFrame>
    </ChangeEmailStoreProvider>
  );
}

/**
 * The keyboard's submit key and the button start the same save. The button is disabled while the
 * address is unchanged, but the submit key still works then, so its handler has to test
 * `isEmailChanged` itself.
 */
const Form = observer(function Form() {
  const store = useChangeEmailStore();
  return (
    <FieldsCard>
      <EmailField
        label={t('changeEmailScreen.email')}
        placeholder={t('changeEmailScreen.email')}
        value={store.email}
        disabled={store.changeEmail.isRunning}
        errorText={store.error}
        onChangeText={store.setEmail}
        onSubmitEditing={() => store.isEmailChanged && void store.changeEmail.run()}
        testID="changeEmailInput"
        errorTestID="changeEmailError"
        container={styles.roomForError}
      />
      <PendrixButton
        text={t('changeEmailScreen.button')}
        backgroundColor={useMainColor()}
        disabled={!store.isEmailChanged}
        isLoading={store.changeEmail.isRunning}
        onPress={store.changeEmail.run}
        testID="changeEmailBtn"
      />
      <Popups>
        <ModalVerifyEmailUI isVisible={store.isShowModalVerify} onClose={store.closeModal} />
      </Popups>
    </FieldsCard>
  );
});

/**
 * The minimum height keeps the field as tall without an error as with one that fits, so the button
 * below does not jump.
 */
const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: 12, paddingTop: 8 },
  roomForError: { minHeight: 98 },
});

/*
 * Lays out the sign-up form by the edition's flags and ties its fields to one `StoreRegister`,
 * which the provider makes from the route's params. Typing goes into the store through `setText`,
 * which also clears the shown error. The button and the keyboard's key on the last field both run
 * `store.submit`. A refusal comes back as `store.error` and is drawn either under the repeated
 * address or in the alert above the button.
 */
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import sparkles from 'fluentui-emoji/icons/flat/sparkles.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { convertAppTypeToSegment } from '@/editions/segments';
import { EmailInput, PasswordInput } from '@/features/login/email/fields';
import { OtherLoginOptions } from '@/features/login/social/OtherLoginOptions';
import type { ScreenProps } from '@/navigation/params';
import { EntryButton } from '@/ui/entry/EntryButton';
import { signUpField } from '@/ui/entry/EntryField';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { FormCard } from '@/ui/entry/FormCard';
import { useFieldsInTurn } from '@/ui/fields/useFieldsInTurn';
import { Popups } from '@/ui/overlay/Popups';
import { ModalHalvrenAppError } from './ModalHalvrenAppError';
import { NameInput } from './NameInput';
import { RegisterAlert } from './RegisterAlert';
import { getRegisterForm } from './registerForm';
import { SpecialPasswordText } from './SpecialPasswordText';
import { RegisterStoreProvider, useRegisterStore } from './StoreRegister';

/** Where a new user chooses an e-mail address and a password. */
export function ScreenRegister({ params }: ScreenProps<'REGISTER'>) {
  // The frame needs only the edition's flags. It cannot read the store, because the provider is
  // created in this component's own output.
  const { isFull } = getRegisterForm();
  return (
    <RegisterStoreProvider params={params}>
      <EntryFrame isBack isBackFinal title={isFull ? undefined : t('register:topBar.title')} testID="register">
        {isFull ? (
          <EntryHeading
            title={t('register:title')}
            subtitle={t('register:subtitle', null, convertAppTypeToSegment())}
          />
        ) : (
          <EntryHeading
            pictures={[runningShoe, sparkles]}
            pictureSize={84}
            title={t('register:topBar.title')}
            isInBar
          />
        )}
        <FormCard>
          <Form />
        </FormCard>
      </EntryFrame>
      <Popups>
        <ModalHalvrenAppError />
      </Popups>
    </RegisterStoreProvider>
  );
}

/**
 * A component of its own because `useRegisterStore` needs the provider above it; `observer`
 * redraws it as the store's fields change.
 */
const Form = observer(function Form() {
  const store = useRegisterStore();
  // PENDRIX shows name, address, password and its confirmation; MEROVA shows the address twice and
  // one password; the other editions show one address and one password.
  const { isFull, isEmailRepeated, hasEye = false, hasOtherOptions } = getRegisterForm();
  const segmentId = convertAppTypeToSegment();
  // Called while `Form` renders, so the read of `store[field]` is observed. Its result is spread
  // first, which lets the props written after it win.
  const bindPassword = (field: 'password' | 'confirmPassword', label: string) => ({
    ...signUpField,
    label,
    accessibilityLabel: label,
    hasEye,
    value: store[field],
    onChangeText: (text: string) => store.setText(field, text),
  });
  // The numbers are fixed places in the order of fields, whether or not a field is drawn: PENDRIX
  // uses 0, 1, 3 and 4, MEROVA 1, 2 and 3, the others 1 and 3.
  const inTurn = useFieldsInTurn();
  // Belongs on the last field only: the confirmation in a full form, otherwise the password. It is
  // spread after `inTurn`, so that sending wins over any props of the same name there.
  const sendByKey = {
    enterKeyHint: 'go',
    submitBehavior: 'blurAndSubmit',
    onSubmitEditing: () => store.submit.run(),
  } as const;

  // A mismatch of addresses is told under the second address, so the alert gets no code for it and
  // the user does not read it twice. The other login options need both the edition's flag and an
  // organisation in the params.
  return (
    <>
      {isFull && (
        <NameInput
          {...signUpField}
          {...inTurn(0)}
          value={store.name}
          onChangeText={(text) => store.setText('name', text)}
        />
      )}
      <EmailInput
        {...signUpField}
        {...inTurn(1)}
        label={t('register:email')}
        testID="registerEmail"
        value={store.email}
        onChangeText={(text) => store.setText('email', text)}
      />
      {isEmailRepeated && (
        <EmailInput
          {...signUpField}
          {...inTurn(2)}
          label={t('register:confirmEmail')}
          accessibilityLabel={t('register:confirmEmail')}
          errorText={store.isEmailNotMatch ? t('register:alert.email.verification') : undefined}
          testID="registerConfirmEmail"
          value={store.confirmEmail}
          onChangeText={(text) => store.setText('confirmEmail', text)}
        />
      )}
      <PasswordInput
        {...bindPassword('password', t('register:PasswordInput.label', null, segmentId))}
        autoComplete="new-password"
        testID="registerSetPassword"
        {...inTurn(3)}
        {...(!isFull && sendByKey)}
      />
      <SpecialPasswordText />
      {isFull && (
        <PasswordInput
          {...bindPassword('confirmPassword', t('register:PasswordConfirmInput.label', null, segmentId))}
          autoComplete="new-password"
          testID="registerConfirmPassword"
          {...inTurn(4)}
          {...sendByKey}
        />
      )}
      <RegisterAlert
        error={store.isEmailNotMatch ? undefined : store.error}
        failureText={store.failureText}
        idNum={store.params.idNum}
        segment={store.params.orgLoginInfo?.segment}
      />
      <EntryButton
        text={t('register:button')}
        isLoading={store.submit.isRunning}
        testID="registerSubmitBtn"
        onPress={store.submit.run}
      />
      {hasOtherOptions && store.params.orgLoginInfo && <OtherLoginOptions isRegister store={store.signIn} />}
    </>
  );
});

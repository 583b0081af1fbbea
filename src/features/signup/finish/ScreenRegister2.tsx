/*
 * Lays out the last sign-up step: the fields for missing details, the consents and the button that
 * creates the account. All three parts read one store, which the provider builds from the route's
 * params. The edition's look and the organisation's demands in the store together decide which
 * fields appear. Input goes into the store on each change, and pressing the button starts the
 * store's submit, whose outcome comes back as an error code or as a move to another screen.
 */
import chequeredFlag from 'fluentui-emoji/icons/flat/chequered-flag.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import { observer } from 'mobx-react-lite';
import { t, type TextKey } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';
import { EmailInput } from '@/features/login/email/fields';
import type { ScreenProps } from '@/navigation/params';
import { EntryButton } from '@/ui/entry/EntryButton';
import { EntryField, signUpField } from '@/ui/entry/EntryField';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading, EntryText } from '@/ui/entry/EntryHeading';
import { ErrorNote } from '@/ui/entry/ErrorNote';
import { FormCard } from '@/ui/entry/FormCard';
import { useFieldsInTurn } from '@/ui/fields/useFieldsInTurn';
import { TextSmall } from '@/ui/text/texts';
import { NameInput } from '../register/NameInput';
import { getErrorTextByErrorCode } from './finishRegistration';
import { RegistrationCheckboxes } from './RegistrationCheckboxes';
import { Register2StoreProvider, type TextField, useRegister2Store } from './StoreRegister2';

/**
 * What differs between editions in the form's appearance. A flag that is left out counts as off,
 * and without a subtitle the heading gets none.
 */
interface Look {
  subtitle?: TextKey;
  /** A name that the first step took is not asked again. */
  isNameAskedOnce?: boolean;
  hasNameHint?: boolean;
  isPhoneAlwaysOffered?: boolean;
}

/**
 * Chosen once when the module loads, so these values cannot change between renders.
 */
const look = byEdition<Look>({
  default: { subtitle: 'registerStep2:text', hasNameHint: true },
  PENDRIX: { subtitle: 'registerStep2:subtitle', isNameAskedOnce: true },
  HALVREN: { subtitle: 'registerStep2:text', isPhoneAlwaysOffered: true },
  TUSLAN: { isPhoneAlwaysOffered: true },
  MEROVA: {},
});

export function ScreenRegister2({ params }: ScreenProps<'REGISTER_STEP_2'>) {
  // The provider has to enclose the whole form, because the details, the consents and the button
  // each fetch the store from its context.
  return (
    <Register2StoreProvider params={params}>
      <EntryFrame isBack isBackFinal title={t('registerStep2:title')} testID="registerStep2">
        <EntryHeading
          pictures={[chequeredFlag, partyPopper]}
          pictureSize={84}
          title={t('registerStep2:title')}
          isInBar
          subtitle={look.subtitle && t(look.subtitle)}
        />
        <FormCard>
          <Details />
          <RegistrationCheckboxes />
          <FinishRegistrationButton />
        </FormCard>
        <EntryText fontSize={12}>{t('registerStep2Condition')}</EntryText>
      </EntryFrame>
    </Register2StoreProvider>
  );
}

const Details = observer(function Details() {
  const store = useRegister2Store();
  // An edition can offer the phone field without the organisation requiring it. The field is then
  // labelled as optional, and an empty number passes validation.
  const isPhoneOffered = look.isPhoneAlwaysOffered || store.isPhoneRequired;
  // The indexes are fixed, so hidden fields leave gaps: with only name and phone shown, they are 0
  // and 3. The second argument is true only for the last field shown, so a new field must also be
  // added to the conditions of those before it.
  const inTurn = useFieldsInTurn();
  // The shared props of a plain text field; for 'name' the testID is registerStep2-name. The phone
  // is not a TextField, since its input goes through setPhoneNumber to be tidied and checked.
  const bind = (field: TextField) => ({
    ...signUpField,
    value: store[field],
    testID: `registerStep2-${field}`,
    onChangeText: (text: string) => store.setText(field, text),
  });

  // The test looks at the record's name and not at the typed one; otherwise the field would vanish
  // at the first letter.
  return (
    <>
      {!(look.isNameAskedOnce && store.record.name) && (
        <NameInput
          {...bind('name')}
          {...inTurn(0, !store.isEmailAsked && !isPhoneOffered && !store.isCompanyAsked)}
          label={t('registerStep2:NameInput.label')}
          placeholder={t('registerStep2:NameInput.placeholder')}
          accessibilityLabel={t('RegisterStep2:accessibility.name.label')}
        />
      )}
      {look.hasNameHint && <TextSmall color={theme.textMuted}>{t('registerStep2:nameUnderlineText')}</TextSmall>}
      {store.isEmailAsked && (
        <>
          <EmailInput {...bind('email')} {...inTurn(1)} label={t('register:email')} />
          <EmailInput
            {...bind('confirmEmail')}
            {...inTurn(2, !isPhoneOffered && !store.isCompanyAsked)}
            label={t('register:confirmEmail')}
            accessibilityLabel={t('register:confirmEmail')}
          />
        </>
      )}
      {isPhoneOffered && (
        <EntryField
          {...signUpField}
          {...inTurn(3, !store.isCompanyAsked)}
          label={t(`registerStep2:PhoneInput.${store.isPhoneRequired ? 'label' : 'optionalLabel'}`)}
          iconName="call-outline"
          keyboardType="number-pad"
          autoComplete="tel"
          testID="registerStep2-phoneNumber"
          value={store.phoneNumber}
          onChangeText={store.setPhoneNumber}
        />
      )}
      {store.isCompanyAsked && (
        <>
          <EntryField
            {...bind('companyName')}
            {...inTurn(4)}
            label={t('registerStep2:companyName')}
            iconName="business-outline"
            autoCorrect={false}
          />
          <EntryField
            {...bind('roleTitle')}
            {...inTurn(5, true)}
            label={t('registerStep2:roleTitle')}
            iconName="briefcase-outline"
          />
        </>
      )}
    </>
  );
});

/**
 * The button is not disabled by incomplete input: pressing it shows the first rule that is not
 * met. A known failure text takes precedence over the general text of the code.
 */
const FinishRegistrationButton = observer(function FinishRegistrationButton() {
  const { error, failureText, submit } = useRegister2Store();
  return (
    <>
      <ErrorNote
        text={error ? (failureText ?? getErrorTextByErrorCode(error)) : undefined}
        testID="registerStep2Error"
      />
      <EntryButton
        text={t('registerStep2:button')}
        isLoading={submit.isRunning}
        testID="finishRegistrationBtn"
        onPress={submit.run}
      />
    </>
  );
});

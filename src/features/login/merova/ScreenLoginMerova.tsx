/*
 * Draws Merova's login form and the popups that can follow a submit. One store from the provider
 * holds the values, errors and running state; the form writes to it by field name, and both the
 * button and the keyboard's submit key start the same check. The verdict returns through the
 * store, as a text under a field, a note with links, a popup or a navigation. The popups sit
 * outside the form, because they depend on the verdict and not on any field.
 */
import { observer } from 'mobx-react-lite';
import { getEnvironmentParameter } from '@/core/environment';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { MEROVA_GREY_BLUE } from '@/editions/colors';
import { NotEntitledErrorPopup } from '@/features/help/notEligible/NotEntitledErrorPopup';
import { EntryField } from '@/ui/entry/EntryField';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading, EntryText } from '@/ui/entry/EntryHeading';
import { ErrorLink, ErrorNote } from '@/ui/entry/ErrorNote';
import { FormCard } from '@/ui/entry/FormCard';
import type { TextFieldProps } from '@/ui/fields/PendrixTextInput';
import { useFieldsInTurn } from '@/ui/fields/useFieldsInTurn';
import { Popups } from '@/ui/overlay/Popups';
import { ApprovalWaitPopup } from './approval/ApprovalWaitPopup';
import { ChangingLanguageButtons } from './ChangingLanguageButtons';
import { FormButton } from './FormButton';
import { type Field, LoginMerovaStoreProvider, useLoginMerovaStore } from './LoginMerovaStore';
import { SupportLinks } from './SupportLinks';

/**
 * Applies to each of the two names separately.
 */
const MAX_NAME_LENGTH = 25;

/** Merova's way in: the details that the organisation checks against its records. */
export function ScreenLoginMerova() {
  // The provider has to be a separate outer component, since the hook in Content can read the
  // store only from below it.
  return (
    <LoginMerovaStoreProvider>
      <Content />
    </LoginMerovaStoreProvider>
  );
}

/**
 * The approval popup is open exactly while pendingApproval has a minor, so closing goes through
 * that store and there is no flag here to keep in step. Its methods are passed without a wrapper
 * and must therefore work detached from their object.
 */
const Content = observer(function Content() {
  const store = useLoginMerovaStore();
  return (
    <EntryFrame testID="loginMerova">
      <EntryHeading
        title={getEnvironmentParameter('IS_MAKE_E2E_TEST_COMPATIBLE') ? undefined : t('loginMerova:welcome')}
        subtitle={t('loginMerova:screenDescription')}
      />
      <Form />
      {isRightToLeft() && (
        <EntryText fontSize={13} color={MEROVA_GREY_BLUE}>
          {t('loginMerova:underlineText')}
        </EntryText>
      )}
      <ChangingLanguageButtons />
      <Popups>
        <NotEntitledErrorPopup store={store} isFromLogin />
        <ApprovalWaitPopup
          isVisible={store.pendingApproval.minor !== undefined}
          title={t('loginMerova:alreadySentPopup.title')}
          description={t('loginMerova:alreadySentPopup.description')}
          resend={store.pendingApproval.resend}
          onCorrect={store.pendingApproval.correctParent}
          testID="alreadySentParentsApproval"
          onClose={store.pendingApproval.close}
        />
      </Popups>
    </EntryFrame>
  );
});

const Form = observer(function Form() {
  const store = useLoginMerovaStore();
  // Read during this observer's render, so a changed error, help or fill state redraws the form.
  const { errors, help, isFilled } = store;
  // Links the fields in the order of their numbers, 0 to 3; true marks the phone as the last,
  // whose submit key sends the form instead of moving on.
  const inTurn = useFieldsInTurn();
  // Supplies what the four fields share. It is spread first, so a prop written after it in a field
  // would win.
  const bind = (field: Field): TextFieldProps => ({
    value: store.values[field],
    testID: `merova-${field}`,
    // Typing must go through setValue, which tidies digits and phone numbers and removes this
    // field's error.
    onChangeText: (text) => store.setValue(field, text),
  });

  // An error that comes with links moves from its field to a note below, and the field's own text
  // is left undefined so that it does not appear twice. Code 1 brings help and uses the note; code
  // 14 brings none and stays in the field. A refused phone follows the same pattern. The button
  // can be pressed while isFilled is false, and validation then names what is missing.
  return (
    <FormCard>
      <EntryField
        {...bind('firstName')}
        {...inTurn(0)}
        label={t('loginMerova:firstName.placeholder')}
        accessibilityLabel={t('LoginScreen:AccessibilityMerova:FirstNameInput.label')}
        errorText={errors.firstName}
        maxLength={MAX_NAME_LENGTH}
        autoComplete="given-name"
      />
      <EntryField
        {...bind('lastName')}
        {...inTurn(1)}
        label={t('loginMerova:lastName.placeholder')}
        accessibilityLabel={t('LoginScreen:AccessibilityMerova:LastNameInput.label')}
        errorText={errors.lastName}
        maxLength={MAX_NAME_LENGTH}
        autoComplete="family-name"
      />
      <EntryField
        {...bind('userIdNum')}
        {...inTurn(2)}
        label={t('loginMerova:idInput.placeholder')}
        errorText={help ? undefined : errors.userIdNum}
        maxLength={11}
        keyboardType="number-pad"
      />
      {help && (
        <ErrorNote text={errors.userIdNum} testID="merovaIdNumHelp">
          <SupportLinks help={help} />
        </ErrorNote>
      )}
      <EntryField
        {...bind('phoneNumber')}
        {...inTurn(3, true)}
        label={t('loginMerova:phoneInput.placeholder')}
        errorText={store.isPhoneRefused ? undefined : errors.phoneNumber}
        keyboardType="phone-pad"
        autoComplete="tel"
        onSubmitEditing={() => store.submit.run()}
      />
      {store.isPhoneRefused && (
        <ErrorNote text={errors.phoneNumber} testID="merovaPhoneHelp">
          <ErrorLink
            text={t('loginMerova:serverError.phoneIdCheckFailed.registration.link')}
            onPress={() => store.callSupportContact.run()}
          />
        </ErrorNote>
      )}
      <ErrorNote text={store.failureText} testID="merovaLoginFailure" />
      <FormButton
        text={t('loginMerova:buttonNext')}
        isFilled={isFilled}
        isLoading={store.submit.isRunning}
        testID="merovaLoginBtn"
        onPress={store.submit.run}
      />
    </FormCard>
  );
});

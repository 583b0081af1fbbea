/*
 * Shows the form in which a Merova member edits picture, name, e-mail and phone. The three text
 * fields read their values and errors from one store and write each change back to it, and one
 * button saves them together. A failed identity check on the phone adds a link below that field,
 * which fetches the organisation's contact details and opens them in a modal. Typing in the phone
 * field takes the link away, because the store then drops the error code.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { ContactModal } from '@/features/help/contact/ModalOrganizationContactInfo';
import { ContinueButtonMerova } from '@/ui/buttons/ContinueButtonMerova';
import { EntryLink } from '@/ui/entry/EntryLink';
import { PendrixTextInput, type TextFieldProps } from '@/ui/fields/PendrixTextInput';
import { useFieldsInTurn } from '@/ui/fields/useFieldsInTurn';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { EditableAvatar } from '../../avatar/EditableAvatar';
import { EmailField } from '../../changeEmail/EmailField';
import { MAX_FIELD_LENGTH } from '../../checks';
import { errorCodesPhone } from '../../contract';
import { FieldsCard, ProfileFrame } from '../../ProfileFrame';
import { MerovaAccountStoreProvider, type Row, useMerovaAccountStore } from './MerovaAccountStore';

/** Merova's editor of the picture, name, e-mail and phone. */
export function MerovaScreenChangeEmail() {
  return (
    <MerovaAccountStoreProvider>
      <ProfileFrame
        testID="merovaAccount"
        topBar={
          <TopBar
            isBack
            isMerova
            isWiderCenter
            center={<HeadLine isMerova>{t('MerovaPersonalDetails:title')}</HeadLine>}
            testID="merovaChangeEmailTopBar"
          />
        }
      >
        <EditableAvatar
          linkText="MerovaPersonalDetails:newPhoto"
          changeText="MerovaPersonalDetails:changePhoto"
          size={140}
        />
        <Form />
      </ProfileFrame>
    </MerovaAccountStoreProvider>
  );
}

const Form = observer(function Form() {
  const store = useMerovaAccountStore();
  const inTurn = useFieldsInTurn();

  // Ties a field to its row of the store. What is shown is the store's value, so a phone number
  // appears as `setValue` tidied it. The id 'phoneInput' gives 'phoneInputErr' for the error.
  const fieldOf = (row: Row, testID: string): TextFieldProps => ({
    value: store.values[row],
    errorText: store.errors[row],
    maxLength: MAX_FIELD_LENGTH,
    onChangeText: (text) => store.setValue(row, text),
    testID,
    errorTestID: `${testID}Err`,
  });

  // The numbers given to `inTurn` follow the order on screen and must move with the fields. On the
  // phone field `onSubmitEditing` stands after the spreads, so it overrides any they carry, and
  // the submit key starts the save.
  return (
    <>
      <FieldsCard>
        <PendrixTextInput
          {...fieldOf('name', 'nameInput')}
          {...inTurn(0)}
          label={t('MerovaPersonalDetails:editInput.firstName')}
          iconName="person-outline"
          autoComplete="name"
          fontFamily={theme.fonts.bold}
          fontSize={19}
        />
        <EmailField
          {...fieldOf('email', 'emailInput')}
          {...inTurn(1)}
          label={t('MerovaPersonalDetails:editInput.email')}
        />
        <View>
          <PendrixTextInput
            {...fieldOf('phoneNumber', 'phoneInput')}
            {...inTurn(2, true)}
            label={t('MerovaPersonalDetails:editInput.phoneNumber')}
            iconName="call-outline"
            keyboardType="phone-pad"
            onSubmitEditing={() => void store.save.run()}
          />
          <ContactLink />
        </View>
      </FieldsCard>
      <ContinueButtonMerova
        text={t('MerovaChangeEmail:nameInput.button.update')}
        isSending={store.save.isRunning}
        onPress={store.save.run}
        testID="saveStandardDetailsBtn"
      />
    </>
  );
});

/** Only the organisation can help with a number that does not match its records. */
const ContactLink = observer(function ContactLink() {
  const { user, errorCodePhoneNumber, contactOrganizationModal, openContact, closeContact } = useMerovaAccountStore();
  // Must stay below the hook above it, since React needs the same hooks on every render. Other
  // phone refusals, such as the limit on changes, show just their text.
  if (errorCodePhoneNumber !== errorCodesPhone.ERROR_PHONE_CHECK_ID_FAILED) return null;

  const { segmentId, segment, externalUserId, idNum } = user;
  // The answer's words are for someone who is not signed in; its ways of contact are the ones that help here.
  const { titleText, bodyText } = user.contactOrganizationModal ?? {};
  // Stays undefined until the answer has come, which also keeps the modal hidden. Then the user's
  // own title and text replace the fetched ones, each by itself: with a title but no body text,
  // the title is replaced and the fetched body stays. An empty text spreads nothing and so
  // replaces nothing.
  const contact = contactOrganizationModal && {
    ...contactOrganizationModal,
    ...(titleText && { titleText }),
    ...(bodyText && { bodyText }),
  };
  // The holder is put together from the user's identity and the merged contact, because the user's
  // own `contactOrganizationModal` lacks the fetched ways of contact. Closing clears the store's
  // copy, so a new press fetches again.
  return (
    <>
      <EntryLink
        text={t('loginMerova:serverError.phoneIdCheckFailed.link')}
        color={theme.danger}
        testID="phoneContactLink"
        onPress={openContact.run}
        style={styles.link}
      />
      <ContactModal
        holder={{ segmentId, segment, externalUserId, idNum, contactOrganizationModal: contact }}
        isVisible={Boolean(contact)}
        onClose={closeContact}
      />
    </>
  );
});

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
});

/*
 * Lays out the personal details form of the organisation edition over a store that hangs on the
 * root store and so outlives the screen. Each mount has the store refill its fields from the user
 * record, the inputs then write every edit back into it, and the button in the footer sends them.
 * Leaving with unsaved changes raises a flag in the store, which shows the question about dropping
 * them.
 */
import { DateTime } from 'luxon';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { BirthDayInputCorvenaOrg } from '@/features/signup/orgWizard/birthDateAndPhone/BirthDayInputCorvenaOrg';
import { useOwnBack } from '@/navigation/useOwnBack';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { useFieldsInTurn } from '@/ui/fields/useFieldsInTurn';
import { Popups } from '@/ui/overlay/Popups';
import { PhoneInputCorvenaOrg } from '@/ui/phone/PhoneInputCorvenaOrg';
import { TitleMed } from '@/ui/text/texts';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { useMainColor } from '@/ui/useMainColor';
import { EditableAvatar } from '../avatar/EditableAvatar';
import { EmailField } from '../changeEmail/EmailField';
import { MAX_FIELD_LENGTH } from '../checks';
import { GenderBtnsRow } from '../details/GenderBtnsRow';
import { ModalNotSaved } from '../details/ModalNotSaved';
import { FieldsCard, ProfileFrame } from '../ProfileFrame';
import { EmailInputVerification } from '../verifyEmail/EmailInputVerification';
import { ModalVerifyEmailUI } from '../verifyEmail/ModalVerifyEmailUI';

export const ScreenPersonalDetailsCorvenaOrg = observer(function ScreenPersonalDetailsCorvenaOrg() {
  const { userInfoStore, corvenaOrgPersonalDetailsStore: store } = useRootStore();
  // These are read during render, so the observer draws again when one of them changes. The setter
  // can be taken off the store because the store binds its methods.
  const { save, verification, isToBeSaved, isAskingToLeave, setIsAskingToLeave } = store;
  // The store still holds the fields of the last visit, so they are refilled in a layout effect,
  // before the first frame can show them. While a save is running, open() returns at once and the
  // values being sent stay in the fields.
  useLayoutEffect(() => store.open(), [store]);
  const askToLeave = () => setIsAskingToLeave(true);
  // The flag is false while a save runs, so leaving then asks nothing, and the store tells the
  // outcome in a toast instead. The top bar's arrow tests the same flag, and both ways back must
  // keep to it.
  useOwnBack(askToLeave, isToBeSaved);

  // The footer calls the hook useMainColor inside this expression, so no early return may be put
  // above it. The heading greets by the record's name, not by the one being typed, while the
  // avatar follows the gender chosen in the form.
  return (
    <ProfileFrame
      testID="corvenaPersonalDetails"
      footer={
        <PendrixButton
          text={t('PersonalDetailsCorvenaOrg:editInput.saveButton')}
          backgroundColor={useMainColor()}
          isLoading={save.isRunning}
          onPress={save.run}
          testID="corvenaPersonalDetailsSaveBtn"
        />
      }
      topBar={
        <CorvenaOrgCommonTopBar
          isBack
          onPressBack={isToBeSaved ? askToLeave : undefined}
          BodyText={t('PersonalDetails:TopBar')}
        />
      }
    >
      <TitleMed role="heading">
        {userInfoStore.name
          ? t('PersonalDetails:Header.text', { name: userInfoStore.name })
          : t('PersonalDetails:Header.noName')}
      </TitleMed>
      <EditableAvatar linkText="PersonalDetailsCorvenaOrg:setAnAvatar" gender={store.userGender} size={112} />
      <UserInputsCorvenaOrg />
      <Popups>
        <ModalVerifyEmailUI isVisible={verification.isModalVerifyOpen} onClose={verification.closeModal} />
        <ModalNotSaved
          isVisible={isAskingToLeave}
          text={t('PersonalDetails:notSaved.saveFirst')}
          onStay={() => setIsAskingToLeave(false)}
        />
      </Popups>
    </ProfileFrame>
  );
});

/**
 * An observer of its own, so a keystroke redraws this card, while the screen around it follows
 * only the computed isToBeSaved, which changes when the form turns from unchanged to changed or
 * back.
 */
const UserInputsCorvenaOrg = observer(function UserInputsCorvenaOrg() {
  const { userInfoStore, corvenaOrgPersonalDetailsStore: store } = useRootStore();
  // The features may be missing, and then the birth date is shown, because only a flag that is set
  // hides it.
  const { segmentFeatures, isSelfServiceSegment } = userInfoStore;
  // The text inputs take 0, 1 and 2 in their order on the screen, with true on the last one. A new
  // input between them has to shift the numbers after it.
  const inTurn = useFieldsInTurn();
  // An error under the address, typed or returned by the server, also removes the verification
  // link until the address is edited again. The store keeps the birth date as text such as
  // "1990-05-17", so it is parsed for the input and written back as a date without a time. An
  // invalid date gives null there, which becomes undefined.
  return (
    <FieldsCard>
      <PendrixTextInput
        {...inTurn(0)}
        label={t('PersonalDetailsCorvenaOrg:editInput.firstName')}
        iconName="person-outline"
        autoComplete="name"
        maxLength={MAX_FIELD_LENGTH}
        value={store.userName}
        errorText={store.inputErrorName}
        onChangeText={store.setUserName}
        testID="corvenaPersonalDetailsName"
        errorTestID="nameInputErrMsg"
      />
      <PhoneInputCorvenaOrg
        {...inTurn(1)}
        value={store.userPhone}
        errorText={store.inputErrorPhoneNumber}
        onChange={store.setUserPhone}
        isSelfServiceSegment={isSelfServiceSegment}
        isHideMyPhonePersonalDetails={segmentFeatures?.isHidePhoneOnRegistration}
      />
      <EmailField
        {...inTurn(2, true)}
        label={t('PersonalDetailsCorvenaOrg:editInput.email')}
        value={store.userEmail}
        errorText={store.inputErrorEmail}
        onChangeText={store.setUserEmail}
        testID="corvenaPersonalDetailsEmail"
        errorTestID="emailInputErrMsg"
      />
      {!store.inputErrorEmail && (
        <EmailInputVerification isFromCorvenaOrg email={store.userEmail} verification={store.verification} />
      )}
      {!segmentFeatures?.isHideBirthDateOnRegistration && (
        <BirthDayInputCorvenaOrg
          value={store.birthDate ? DateTime.fromISO(store.birthDate) : undefined}
          onChange={(date) => store.setBirthDate(date.toISODate() ?? undefined)}
        />
      )}
      <GenderBtnsRow isFromCorvenaOrg value={store.userGender} onChange={store.setUserGender} />
    </FieldsCard>
  );
});

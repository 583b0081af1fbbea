/*
 * Collects a parent's identity number and phone number and asks the parent to approve, then shows
 * a popup while the answer is awaited. The route params enter the provider as the minor, and the
 * form and the popup both read the store it supplies. Typing reaches the store through its
 * setters, and values, errors and the busy state come back from it, so the components hold no copy
 * of their own. Sending runs sendParentsApproval, and the popup appears when the store raises its
 * visibility flag.
 */
import checkMark from 'fluentui-emoji/icons/flat/check-mark-button.svg';
import memo from 'fluentui-emoji/icons/flat/memo.svg';
import { observer } from 'mobx-react-lite';
import { Keyboard } from 'react-native';
import { t } from '@/core/i18n/t';
import { ApprovalWaitPopup } from '@/features/login/merova/approval/ApprovalWaitPopup';
import { FormButton } from '@/features/login/merova/FormButton';
import { SupportLinks } from '@/features/login/merova/SupportLinks';
import type { ScreenProps } from '@/navigation/params';
import { EntryField } from '@/ui/entry/EntryField';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { ErrorNote } from '@/ui/entry/ErrorNote';
import { FormCard } from '@/ui/entry/FormCard';
import { useFieldsInTurn } from '@/ui/fields/useFieldsInTurn';
import { Popups } from '@/ui/overlay/Popups';
import { ParentsApprovalStoreProvider, useParentsApprovalStore } from './ParentsApprovalStore';

/**
 * The form and the popup are separate components because the store hook has to be called below the
 * provider that is rendered here.
 */
export function ScreenParentsApproval({ params }: ScreenProps<'PARENTS_APPROVAL'>) {
  return (
    <ParentsApprovalStoreProvider minor={params}>
      <EntryFrame isBack testID="parentsApproval">
        <EntryHeading
          pictures={[memo, checkMark]}
          pictureSize={96}
          title={t('parentsApproval:title')}
          subtitle={t('parentsApproval:description')}
        />
        <Form />
      </EntryFrame>
      <Popups>
        <ParentsApprovalFormIsSentPopup />
      </Popups>
    </ParentsApprovalStoreProvider>
  );
}

const Form = observer(function Form() {
  const store = useParentsApprovalStore();
  // Both are read during the observed render, so the error note and the button follow the store. A
  // refusal brings the support links with it unless it is marked isWithoutContactPhone.
  const { refusal, isFilled } = store;
  const inTurn = useFieldsInTurn();
  // Shared by the button and by the submit key on the phone field. That field sets onSubmitEditing
  // after spreading inTurn, so this handler wins over one that the spread might bring.
  const send = () => {
    Keyboard.dismiss();
    void store.sendParentsApproval.run();
  };
  return (
    <FormCard>
      <EntryField
        {...inTurn(0)}
        label={t('parentsApproval:parentIdNumInput.placeholder')}
        iconName="id-card-outline"
        keyboardType="number-pad"
        testID="parentIdNum"
        value={store.parentIdNum}
        errorText={store.errorTextIdNum}
        onChangeText={store.setParentIdNum}
      />
      <EntryField
        {...inTurn(1, true)}
        label={t('parentsApproval:parentPhoneInput.placeholder')}
        accessibilityLabel={t('ParentsApprovalScreen:AccessibilityMerova:parentPhoneInput.label')}
        iconName="call-outline"
        keyboardType="phone-pad"
        testID="parentPhone"
        value={store.parentPhone}
        errorText={store.errorTextPhone}
        onChangeText={store.setParentPhone}
        onSubmitEditing={send}
      />
      {refusal && (
        <ErrorNote text={t(refusal.text)} testID="parentsApprovalError">
          {!refusal.isWithoutContactPhone && <SupportLinks help="serviceCenter" />}
        </ErrorNote>
      )}
      <FormButton
        text={t('parentsApproval:button')}
        isFilled={isFilled}
        isLoading={store.sendParentsApproval.isRunning}
        testID="sendApprovalFormBtn"
        onPress={send}
      />
    </FormCard>
  );
});

const ParentsApprovalFormIsSentPopup = observer(function ParentsApprovalFormIsSentPopup() {
  const store = useParentsApprovalStore();
  // Correcting the details and closing the popup both end the wait through endWait.
  return (
    <ApprovalWaitPopup
      isVisible={store.isSentParentsApprovalFormVisible}
      title={t('parentsApproval:sentPopup.title')}
      description={t('parentsApproval:sentPopup.description')}
      resend={store.resend}
      onCorrect={store.endWait}
      testID="parentsApprovalSent"
      onClose={store.endWait}
    />
  );
});

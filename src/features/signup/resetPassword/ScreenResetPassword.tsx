/*
 * Draws a form with one address field and the modal that confirms the mail, both fed by the same
 * `StoreResetPassword`, which the provider makes from the route's params. The button and the
 * keyboard's key lead to the same submit, which runs the store's request. The outcome returns as
 * observed state: `errorText` appears under the field, and `isShowModalResetPassword` opens the
 * modal.
 */
import checkMark from 'fluentui-emoji/icons/flat/check-mark-button.svg';
import incomingEnvelope from 'fluentui-emoji/icons/flat/incoming-envelope.svg';
import key from 'fluentui-emoji/icons/flat/key.svg';
import locked from 'fluentui-emoji/icons/flat/locked.svg';
import { observer } from 'mobx-react-lite';
import { Keyboard } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t, type TextKey } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { convertAppTypeToSegment } from '@/editions/segments';
import { EmailInput } from '@/features/login/email/fields';
import type { ScreenProps } from '@/navigation/params';
import { CorvenaTopPicture } from '@/ui/entry/corvenaPictures';
import { EntryButton } from '@/ui/entry/EntryButton';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { ErrorNote } from '@/ui/entry/ErrorNote';
import { FormCard } from '@/ui/entry/FormCard';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { Popups } from '@/ui/overlay/Popups';
import { ResetPasswordStoreProvider, useResetPasswordStore } from './StoreResetPassword';

/**
 * Chosen once, when the module loads, so the edition must be settled by then. It holds text keys
 * rather than texts, and the modal translates them each time it renders.
 */
const sentModal = byEdition<{ title: TextKey; description: TextKey; okTestId: string }>({
  default: {
    title: 'forgotPassword:resetPasswordMsg3',
    description: 'forgotPassword:description',
    okTestId: 'pendrixOkButton',
  },
  CORVENA_ORG: {
    title: 'forgotPasswordModalCorvenaOrg:title.text',
    description: 'forgotPasswordModalCorvenaOrg:description.text',
    okTestId: 'CorvenaOkButton',
  },
});

/** Asks the server to mail a link for choosing a new password. */
export function ScreenResetPassword({ params }: ScreenProps<'RESET_PASSWORD'>) {
  const segmentId = convertAppTypeToSegment();
  const question = t('resetPassword:question.text', null, segmentId);
  const explanation = t('resetPassword:text', null, segmentId);
  // MEROVA titles the page with the bar's text and moves the question into the subtitle, on a line
  // above the explanation. The other editions use the question itself as the title.
  const heading = byEdition({
    default: { title: question, subtitle: explanation },
    MEROVA: { title: t('resetPassword:topBar.title'), subtitle: `${question}\n${explanation}` },
  });
  // `null` and `undefined` are not interchangeable for `top`: `undefined` counts as a prop that
  // was not given, while `null` is a value of its own. Only Corvena passes `null`, together with
  // its own banner.
  return (
    <ResetPasswordStoreProvider params={params}>
      <EntryFrame
        isBack
        top={getIsCorvenaOrg() ? null : undefined}
        banner={getIsCorvenaOrg() && <CorvenaTopPicture />}
        testID="resetPassword"
      >
        <EntryHeading pictures={[locked, key]} {...heading} />
        <Form />
      </EntryFrame>
      <Popups>
        <ModalResetPassword />
      </Popups>
    </ResetPasswordStoreProvider>
  );
}

/**
 * Separate from the screen because the store hook works only below the provider.
 */
const Form = observer(function Form() {
  const store = useResetPasswordStore();
  const submit = () => {
    // The keyboard goes first, so that it does not cover the error or the modal that follows.
    Keyboard.dismiss();
    // Nothing waits for the promise here: the button shows `isRunning`, and a failure reaches the
    // store's own error callback.
    void store.resetPassword.run();
  };
  return (
    <FormCard>
      <EmailInput
        value={store.email}
        enterKeyHint="send"
        testID="resetPasswordEmail"
        onChangeText={store.setEmail}
        onSubmitEditing={submit}
      />
      <ErrorNote text={store.errorText} />
      <EntryButton
        text={t('resetPassword:resetButton.text')}
        isLoading={store.resetPassword.isRunning}
        testID="resetPasswordButton"
        onPress={submit}
      />
    </FormCard>
  );
});

/**
 * Stands outside the frame but under the same provider, so it sees the form's store.
 */
const ModalResetPassword = observer(function ModalResetPassword() {
  const store = useResetPasswordStore();
  const segmentId = convertAppTypeToSegment();
  // OK and the backdrop both call `closeModal`, so in Corvena either of them also leaves the
  // screen.
  return (
    <SimpleModal
      isVisible={store.isShowModalResetPassword}
      mainImage={<Illustration pictures={[incomingEnvelope, checkMark]} size={120} />}
      title={t(sentModal.title, null, segmentId)}
      description={t(sentModal.description, null, segmentId)}
      okText={t('forgotPassword:ConfirmText', null, segmentId)}
      testIdOkBtn={sentModal.okTestId}
      onOkPress={store.closeModal}
      onBackdropPress={store.closeModal}
    />
  );
});

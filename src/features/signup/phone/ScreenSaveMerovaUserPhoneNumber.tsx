/*
 * Asks for the mobile number to which the one-time code will be sent. The screen supplies the
 * store from the route params, and the form below shows the store's digits and error and hands
 * typing back through setDigits. Filling the last digit and pressing the button lead to the same
 * send, which runs validatePhone.
 */
import mobilePhone from 'fluentui-emoji/icons/flat/mobile-phone.svg';
import speechBalloon from 'fluentui-emoji/icons/flat/speech-balloon.svg';
import { observer } from 'mobx-react-lite';
import { Keyboard } from 'react-native';
import { t } from '@/core/i18n/t';
import { FormButton } from '@/features/login/merova/FormButton';
import type { ScreenProps } from '@/navigation/params';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { FormCard } from '@/ui/entry/FormCard';
import { CodeInput } from '@/ui/fields/CodeInput';
import {
  PHONE_DIGITS,
  SaveMerovaUserPhoneNumberStoreProvider,
  useSaveMerovaUserPhoneNumberStore,
} from './StoreSaveMerovaUserPhoneNumber';

export function ScreenSaveMerovaUserPhoneNumber({ params }: ScreenProps<'SAVE_MEROVA_USER_PHONE_NUMBER'>) {
  return (
    <SaveMerovaUserPhoneNumberStoreProvider params={params}>
      <EntryFrame isBack testID="savePhoneNumber">
        <EntryHeading
          pictures={[mobilePhone, speechBalloon]}
          title={t('SaveMerovaUserPhoneNumber:title')}
          subtitle={t('SaveMerovaUserPhoneNumber:description')}
        />
        <EnterPhoneNumber />
      </EntryFrame>
    </SaveMerovaUserPhoneNumberStoreProvider>
  );
}

/**
 * The keyboard opens by itself only when digits are still to be typed: a store that starts with
 * the bare prefix 05 focuses the row, while one that starts with a full ten-digit number leaves
 * the button in view.
 */
const EnterPhoneNumber = observer(function EnterPhoneNumber() {
  const store = useSaveMerovaUserPhoneNumberStore();
  const send = () => {
    Keyboard.dismiss();
    // The store shows failures itself, so the promise is dropped here.
    void store.validatePhone.run();
  };
  return (
    <FormCard>
      <CodeInput
        isPhoneNumber
        variant="underlined"
        length={PHONE_DIGITS}
        value={store.digits}
        errorText={store.errorText}
        autoFocus={!store.isFilled}
        accessibilityLabel={t('registerStep2:PhoneInput.label')}
        testID="merovaPhoneInput"
        onChangeText={store.setDigits}
        onComplete={send}
      />
      <FormButton
        text={t('SaveMerovaUserPhoneNumber:button')}
        isFilled={store.isFilled}
        isLoading={store.validatePhone.isRunning}
        testID="sendOtpCodeBtn"
        isFinal
        onPress={send}
      />
    </FormCard>
  );
});

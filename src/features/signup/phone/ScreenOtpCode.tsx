/*
 * Shows the phone number that the code went to, the row for typing the code, and the ways out when
 * no code arrives. The screen supplies the store, and two observed parts below it read from it:
 * one for typing and checking, one for resending and contact. There is no submit button, as
 * filling the row starts the check. Errors, spinners and the contact modal follow the store's
 * state.
 */
import envelope from 'fluentui-emoji/icons/flat/envelope-with-arrow.svg';
import key from 'fluentui-emoji/icons/flat/key.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatPhone } from '@/core/format/phone';
import { isolate } from '@/core/format/range';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { ContactModal } from '@/features/help/contact/ModalOrganizationContactInfo';
import type { ScreenProps } from '@/navigation/params';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading, EntryText } from '@/ui/entry/EntryHeading';
import { EntryLink } from '@/ui/entry/EntryLink';
import { ErrorLink, ErrorNote } from '@/ui/entry/ErrorNote';
import { FormCard } from '@/ui/entry/FormCard';
import { CodeInput } from '@/ui/fields/CodeInput';
import { Spinner } from '@/ui/states/Spinner';
import { CODE_LENGTH } from './contract';
import { OtpCodeStoreProvider, useOtpCodeStore } from './OtpCodeStore';
import { recordOf } from './road';

/**
 * The number comes from recordOf, so the same heading serves a login and a sign-up. A number that
 * formatPhone turns into null or undefined leaves an empty place in the subtitle.
 */
export function ScreenOtpCode({ params }: ScreenProps<'OTP_CODE'>) {
  return (
    <OtpCodeStoreProvider params={params}>
      <EntryFrame isBack testID="otpCode">
        <EntryHeading
          pictures={[envelope, key]}
          title={t('OtpCode:enterCode.title')}
          subtitle={t('OtpCode:description', { phone: isolate(formatPhone(recordOf(params).phoneNumber) ?? '') })}
        />
        <EnterCode />
        <DidntGetCode />
      </EntryFrame>
    </OtpCodeStoreProvider>
  );
}

/**
 * The check reads the code from the store, so the last digit must have reached setCode before
 * onComplete fires. The row is not locked during a check; a second code that lands in it then is
 * picked up by the store's refuse. The spinner takes the place of the error note, which hides the
 * retry link while a check runs.
 */
const EnterCode = observer(function EnterCode() {
  const store = useOtpCodeStore();
  return (
    <FormCard>
      <CodeInput
        // A new row opens the keyboard, on which the phone offers the new code.
        key={store.resentCount}
        length={CODE_LENGTH}
        value={store.code}
        testID="merovaOtpInput"
        onChangeText={store.setCode}
        onComplete={() => void store.validateCode()}
      />
      {store.isValidating ? (
        <Spinner />
      ) : (
        <ErrorNote text={store.errorText} testID="otpErrMsg">
          {store.isAnswerLost && <ErrorLink text={t('displays:failed.retry')} onPress={store.validateCode} />}
        </ErrorNote>
      )}
    </FormCard>
  );
});

/**
 * Observed apart from the code row, so typing a digit does not render these links again. The
 * resend link gives way to a spinner while its request runs, but pressing it during a check does
 * nothing, because the store declines it.
 */
const DidntGetCode = observer(function DidntGetCode() {
  const store = useOtpCodeStore();
  return (
    <View>
      <EntryText style={styles.title}>{t('OtpCode:didntGetCode.title')}</EntryText>
      <View style={styles.actions}>
        <View style={styles.action}>
          {store.isReSending ? (
            <Spinner />
          ) : (
            <EntryLink
              text={t('OtpCode:didntGetCode.sendNewCode')}
              testID="otpSendAgain"
              isFinal
              onPress={store.sendOtpCodeAgain}
            />
          )}
        </View>
        <View style={styles.action}>
          <EntryLink text={t('OtpCode:didntGetCode.contactUs')} testID="otpContactUs" onPress={store.contactUs.run} />
        </View>
      </View>
      <ContactModal
        holder={store.contact}
        isVisible={store.isModalOrganizationContactInfoVisible}
        isFromLogin
        onClose={store.closeContactModal}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  title: { fontFamily: theme.fonts.bold },
  actions: { flexDirection: 'row', alignItems: 'center', marginTop: 6, paddingHorizontal: 16 },
  action: { flex: 1 },
});

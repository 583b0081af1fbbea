import key from 'fluentui-emoji/icons/flat/key.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Keyboard, StyleSheet, type TextInputInstance } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { convertAppTypeToSegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { EntryLink } from '@/ui/entry/EntryLink';
import { FormCard } from '@/ui/entry/FormCard';
import { WrongDetailsAlert } from '../session/WrongDetailsAlert';
import { OtherLoginOptions } from '../social/OtherLoginOptions';
import { EmailInput, PasswordInput } from './fields';
import { loginLook } from './loginLook';
import { LoginStoreProvider, useLoginStore } from './LoginStore';

/** The e-mail login, in the edition's words and look. */
export function ScreenLogin({ params }: ScreenProps<'LOGIN'>) {
  return (
    <LoginStoreProvider params={params}>
      <Content />
    </LoginStoreProvider>
  );
}

function Content() {
  const store = useLoginStore();
  const { title, subtitle, hasOtherOptions } = loginLook;
  return (
    <EntryFrame isBack onBack={store.leave} testID="emailLogin">
      <EntryHeading
        pictures={[runningShoe, key]}
        pictureSize={hasOtherOptions ? 84 : undefined}
        title={t(title)}
        subtitle={subtitle && t(subtitle)}
      />
      <FormCard>
        <LoginForm />
        {hasOtherOptions && <OtherLoginOptions store={store.signIn} />}
      </FormCard>
    </EntryFrame>
  );
}

const LoginForm = observer(function LoginForm() {
  const store = useLoginStore();
  const { mailToInfo } = useRootStore().userInfoStore;
  const passwordField = useRef<TextInputInstance>(null);
  const segmentId = convertAppTypeToSegment();

  const submit = () => {
    if (store.isButtonDisabled) return;
    Keyboard.dismiss();
    void store.submitLogin();
  };

  return (
    <>
      <EmailInput
        value={store.email}
        onChangeText={store.setEmail}
        enterKeyHint="next"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <PasswordInput
        ref={passwordField}
        value={store.password}
        onChangeText={store.setPassword}
        enterKeyHint="go"
        onSubmitEditing={submit}
      />
      <EntryLink
        text={t('login:ForgotPassword', null, segmentId)}
        color={theme.accentText}
        testID={loginLook.testIds.forgotPassword}
        style={styles.forgotPassword}
        onPress={store.forgotPassword}
      />
      <PendrixButton
        text={t(loginLook.button, null, segmentId)}
        disabled={store.isButtonDisabled}
        isLoading={store.signIn.sendingMethod === 'email'}
        testID={loginLook.testIds.submit}
        onPress={submit}
      />
      <WrongDetailsAlert store={store.signIn} idNum={store.signIn.params.idNum} mailToInfo={mailToInfo} />
    </>
  );
});

const styles = StyleSheet.create({
  forgotPassword: { alignSelf: 'flex-end', marginVertical: -8 },
});

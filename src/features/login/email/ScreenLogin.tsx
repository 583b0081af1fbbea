/*
 * Lays out the e-mail login from the settings in `loginLook`, so editions differ by data and not
 * by separate screens. The outer component creates the store from the navigation parameters,
 * `Content` draws the frame and heading, and `LoginForm` holds the fields and the submit. The form
 * and the other login options work on the same `signIn` store, so they share its sending state and
 * its error.
 */
import key from 'fluentui-emoji/icons/flat/key.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { observer } from 'mobx-react-lite';
import { Keyboard, StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { convertAppTypeToSegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { CorvenaTopPicture } from '@/ui/entry/corvenaPictures';
import { EntryButton } from '@/ui/entry/EntryButton';
import { MakersLogo } from '@/ui/entry/EntryFooter';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { EntryLink } from '@/ui/entry/EntryLink';
import { FormCard } from '@/ui/entry/FormCard';
import { groundOfColor, useGround } from '@/ui/entry/ground';
import { useFieldsInTurn } from '@/ui/fields/useFieldsInTurn';
import { useMainColor } from '@/ui/useMainColor';
import { WrongDetailsAlert } from '../session/WrongDetailsAlert';
import { OtherLoginOptions } from '../social/OtherLoginOptions';
import { EmailInput, PasswordInput } from './fields';
import { loginLook } from './loginLook';
import { LoginStoreProvider, useLoginStore } from './LoginStore';

/** The e-mail login, in the edition's words and look. */
export function ScreenLogin({ params }: ScreenProps<'LOGIN'>) {
  // The store has to be provided above `Content`, which reads it already for the back button.
  return (
    <LoginStoreProvider params={params}>
      <Content />
    </LoginStoreProvider>
  );
}

const Content = observer(function Content() {
  const store = useLoginStore();
  const mainColor = useMainColor();
  // A banner takes the place of the heading's pictures, and `top` then becomes null. Null and
  // undefined are different here: undefined leaves the prop unset, so the frame's own default
  // applies.
  const { title, subtitle, hasOtherOptions, isOnMainColor, hasBanner } = loginLook;
  return (
    <EntryFrame
      isBack
      onBack={store.leave}
      ground={isOnMainColor ? groundOfColor(mainColor) : undefined}
      title={t(title)}
      top={hasBanner ? null : undefined}
      banner={hasBanner && <CorvenaTopPicture />}
      footer={isOnMainColor && <MakersLogo />}
      testID="emailLogin"
    >
      <EntryHeading
        pictures={hasBanner ? undefined : [runningShoe, key]}
        pictureSize={hasOtherOptions ? 84 : undefined}
        title={t(title)}
        isInBar
        subtitle={subtitle && t(subtitle)}
      />
      <FormCard>
        <LoginForm />
        {hasOtherOptions && <OtherLoginOptions store={store.signIn} />}
      </FormCard>
    </EntryFrame>
  );
});

const LoginForm = observer(function LoginForm() {
  const store = useLoginStore();
  const { mailToInfo } = useRootStore().userInfoStore;
  // The e-mail field takes everything that its turn gives. The password field is the last one and
  // takes only the ref, because its return key submits the form and does not move on.
  const inTurn = useFieldsInTurn();
  const segmentId = convertAppTypeToSegment();
  // On a coloured ground the link gets no colour from here and is left to `EntryLink`; elsewhere
  // it takes the theme's accent.
  const { isColored } = useGround();

  // Shared by the button and the keyboard's "go" key, so both follow the same steps.
  const submit = () => {
    // The "go" key does not know about the disabled button. Without this check it would send a
    // form that the button holds back.
    if (store.isButtonDisabled) return;
    Keyboard.dismiss();
    // The promise is dropped on purpose of the layout: progress and errors reach the screen
    // through `store.signIn`, which the button and the alert observe.
    void store.submitLogin();
  };

  return (
    <>
      <EmailInput value={store.email} onChangeText={store.setEmail} {...inTurn(0)} />
      <PasswordInput
        ref={inTurn(1).ref}
        value={store.password}
        onChangeText={store.setPassword}
        enterKeyHint="go"
        onSubmitEditing={submit}
      />
      <EntryLink
        text={t('login:ForgotPassword', null, segmentId)}
        color={isColored ? undefined : theme.accentText}
        testID={loginLook.testIds.forgotPassword}
        style={styles.forgotPassword}
        onPress={store.forgotPassword}
      />
      <EntryButton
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

/**
 * The negative margin takes back 8 units of the space above and below the link, so it sits closer
 * to the password field and the button.
 */
const styles = StyleSheet.create({
  forgotPassword: { alignSelf: 'flex-end', marginVertical: -8 },
});

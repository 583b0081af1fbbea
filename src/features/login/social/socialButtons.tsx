/*
 * Draws the Facebook and Apple buttons that the entry screens share. Each renders nothing where
 * its platform service is unavailable, and otherwise passes a press to the store along with the
 * kind of screen it stands on. The store's sendingMethod comes back as the loading state, which is
 * why both are observers.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { BLACK_HEX, FACEBOOK_BLUE, TEXT_WHITE, TUSLAN_BLUE } from '@/editions/colors';
import { apple } from '@/platform/apple';
import { facebook } from '@/platform/facebook';
import { PendrixButton, type ButtonProps } from '@/ui/buttons/PendrixButton';
import { growingButton } from '@/ui/entry/look';
import type { SignInStore } from '../session/SignInStore';

/**
 * Screens may set only the style and test ID; colours, icon and press handler stay with the
 * buttons.
 */
interface Props extends Pick<ButtonProps, 'style' | 'testID'> {
  store: SignInStore;
}

/** Logs in or signs up through Facebook; nothing in a build without it. */
export const FacebookButton = observer(function FacebookButton({
  store,
  isFromLoginScreen = false,
  text = t('Registration:LoginOrRegister.PendrixButtonFacebook'),
  ...buttonProps
}: Props & { isFromLoginScreen?: boolean; text?: string }) {
  if (!facebook.isAvailable()) return null;
  // Props written before the spread are defaults that a caller can replace, such as testID; those
  // after it are fixed. Comparing sendingMethod with this button's own method keeps the loading
  // state off the other one.
  return (
    <PendrixButton
      isFinal
      testID="facebookBtn"
      {...buttonProps}
      style={[growingButton, buttonProps.style]}
      text={text}
      iconName="logo-facebook"
      backgroundColor={byEdition({ default: FACEBOOK_BLUE, TUSLAN: TUSLAN_BLUE })}
      textColor={TEXT_WHITE}
      isLoading={store.sendingMethod === 'facebook'}
      onPress={() => store.withFacebook(isFromLoginScreen)}
    />
  );
});

/** Sign in with Apple; nothing where the phone does not offer it. */
export const AppleLogin = observer(function AppleLogin({
  store,
  isBlack,
  isRegister = false,
  style,
  ...buttonProps
}: Props & { isBlack?: boolean; isRegister?: boolean }) {
  if (!apple.isAvailable()) return null;
  // The caller's style comes last, so it can override even the outline that the white variant
  // gets.
  return (
    <PendrixButton
      isFinal
      testID="appleBtn"
      {...buttonProps}
      text={t(isRegister ? 'login:apple.signUp' : 'login:apple.signIn')}
      iconName="logo-apple"
      backgroundColor={isBlack ? BLACK_HEX : TEXT_WHITE}
      style={[growingButton, !isBlack && styles.white, style]}
      isLoading={store.sendingMethod === 'apple'}
      onPress={() => store.withApple(isRegister)}
    />
  );
});

const styles = StyleSheet.create({ white: { borderWidth: 1, borderColor: BLACK_HEX } });

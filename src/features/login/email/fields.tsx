/*
 * Wraps the general entry fields with the labels, limits and test ids of the edition's login look.
 * Callers add the value and the handlers, and can replace a default by passing the same prop.
 */
import { t } from '@/core/i18n/t';
import { convertAppTypeToSegment } from '@/editions/segments';
import { EntryField, EntryPasswordField } from '@/ui/entry/EntryField';
import type { TextFieldProps } from '@/ui/fields/PendrixTextInput';
import { loginLook } from './loginLook';

/** The edition's e-mail field. */
export function EmailInput(props: TextFieldProps) {
  // The props are spread last, so the caller wins. That holds for an explicit undefined too: it
  // removes the default.
  return (
    <EntryField
      label={t(loginLook.emailLabel, null, convertAppTypeToSegment())}
      accessibilityLabel={t('register:accessibility.email.label')}
      iconName="mail-outline"
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="email"
      maxLength={loginLook.maxLength}
      testID={loginLook.testIds.email}
      {...props}
    />
  );
}

/** The edition's password field. */
export function PasswordInput({ hasEye = loginLook.hasEye, ...props }: TextFieldProps & { hasEye?: boolean }) {
  // `hasEye` is taken out before the spread, so it does not reach the field as an unknown prop.
  const field: TextFieldProps = {
    label: t(loginLook.passwordLabel, null, convertAppTypeToSegment()),
    accessibilityLabel: t('register:accessibility.password.label'),
    iconName: 'lock-closed-outline',
    autoCapitalize: 'none',
    autoComplete: 'current-password',
    maxLength: loginLook.maxLength,
    testID: loginLook.testIds.password,
    ...props,
  };
  // Without the eye the text is always hidden: `secureTextEntry` follows the spread, so a caller
  // cannot switch it off.
  return hasEye ? (
    <EntryPasswordField {...field} eyeTestID={loginLook.testIds.eye} />
  ) : (
    <EntryField {...field} secureTextEntry />
  );
}

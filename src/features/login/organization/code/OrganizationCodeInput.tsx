/*
 * Gives the code field one look and one numeric keyboard wherever a code is asked for. The
 * caller's props are spread last, so they win over these defaults, and a `style` passed in
 * replaces the centring altogether.
 */
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { EntryField } from '@/ui/entry/EntryField';
import type { TextFieldProps } from '@/ui/fields/PendrixTextInput';

export function OrganizationCodeInput(props: TextFieldProps) {
  return (
    <EntryField
      placeholder={t('selectOrganization:placeholder')}
      accessibilityLabel={t('auth:organizationCodePopup.inputLabel')}
      keyboardType="numeric"
      fontSize={18}
      testID="organizationCodeInput"
      style={styles.input}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  input: { textAlign: 'center' },
});

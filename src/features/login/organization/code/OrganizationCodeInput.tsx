import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { PendrixTextInput, type TextFieldProps } from '@/ui/fields/PendrixTextInput';

export function OrganizationCodeInput(props: TextFieldProps) {
  return (
    <PendrixTextInput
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

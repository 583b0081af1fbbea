import { t } from '@/core/i18n/t';
import { PendrixTextInput, type TextFieldProps } from '@/ui/fields/PendrixTextInput';

const MAX_NAME_LENGTH = 25;

export function NameInput(props: TextFieldProps) {
  return (
    <PendrixTextInput
      label={t('register:name')}
      iconName="person-outline"
      autoComplete="name"
      autoCapitalize="words"
      maxLength={MAX_NAME_LENGTH}
      testID="registerNameInput"
      {...props}
    />
  );
}

/*
 * Presets the shared entry field for a person's name, with the caller's props spread last so that
 * they override any preset, even the limit of 25 characters.
 */
import { t } from '@/core/i18n/t';
import { EntryField } from '@/ui/entry/EntryField';
import type { TextFieldProps } from '@/ui/fields/PendrixTextInput';

const MAX_NAME_LENGTH = 25;

export function NameInput(props: TextFieldProps) {
  return (
    <EntryField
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

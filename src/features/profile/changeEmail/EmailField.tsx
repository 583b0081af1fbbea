import { PendrixTextInput, type TextFieldProps } from '@/ui/fields/PendrixTextInput';
import { MAX_FIELD_LENGTH } from '../checks';

/** A field for an e-mail address, which the keyboard neither capitalises nor corrects. */
export function EmailField(props: TextFieldProps) {
  return (
    <PendrixTextInput
      iconName="mail-outline"
      keyboardType="email-address"
      autoComplete="email"
      autoCapitalize="none"
      maxLength={MAX_FIELD_LENGTH}
      {...props}
    />
  );
}

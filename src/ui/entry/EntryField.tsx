import { PasswordField } from '@/ui/fields/PasswordField';
import { PendrixTextInput, type TextFieldProps } from '@/ui/fields/PendrixTextInput';
import { useGround } from './ground';
import { entryLook } from './look';

/** What a sign-up's fields are given. */
export const signUpField = { variant: entryLook.signUpFieldVariant ?? entryLook.fieldVariant };

/** On a colour the field is a white box, whose label stands inside. */
function useFieldLook({ variant, label, placeholder, accessibilityLabel, ...props }: TextFieldProps): TextFieldProps {
  const { isColored } = useGround();
  if (!isColored)
    return { variant: variant ?? entryLook.fieldVariant, label, placeholder, accessibilityLabel, ...props };
  const name = typeof label === 'string' ? label : undefined;
  return { placeholder: placeholder ?? name, accessibilityLabel: accessibilityLabel ?? name, ...props };
}

/** A text field of an entry form, in the edition's look. */
export const EntryField = (props: TextFieldProps) => <PendrixTextInput {...useFieldLook(props)} />;

/** The same for a password, with an eye that shows it. */
export const EntryPasswordField = ({ eyeTestID, ...props }: TextFieldProps & { eyeTestID?: string }) => (
  <PasswordField {...useFieldLook(props)} eyeTestID={eyeTestID} />
);

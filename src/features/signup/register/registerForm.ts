import { byEdition } from '@/editions/byEdition';
import { errorTypes } from '../contract';
import { findPasswordError } from './password';

interface RegisterForm {
  /** Asks for a name, and for the password twice. */
  isFull?: boolean;
  isEmailRepeated?: boolean;
  hasEye?: boolean;
  /** Offers Facebook and Apple to someone who came through an organisation. */
  hasOtherOptions?: boolean;
}

export const getRegisterForm = () =>
  byEdition<RegisterForm>({
    default: { hasOtherOptions: true },
    PENDRIX: { isFull: true, hasEye: true },
    MEROVA: { isEmailRepeated: true, hasEye: true },
  });

type Inputs = Record<'name' | 'email' | 'confirmEmail' | 'password' | 'confirmPassword', string>;

/** The `errorTypes` code of the first rule that the edition's form breaks. The server tests the address's shape. */
export function validateInputs({ name, email, confirmEmail, password, confirmPassword }: Inputs): number | undefined {
  const { isFull, isEmailRepeated } = getRegisterForm();
  if (isFull && !name) return errorTypes.ERROR_NO_NAME_FOUND;
  if (!email) return errorTypes.ERROR_NO_EMAIL;
  const passwordError = findPasswordError(password);
  if (passwordError) return passwordError;
  if (isFull && !confirmPassword) return errorTypes.ERROR_NO_CONFIRMATION_PASSWORD_FOUND;
  if (isFull && password !== confirmPassword) return errorTypes.ERROR_PASSWORD_DONT_MATCH;
  if (isEmailRepeated && email !== confirmEmail) return errorTypes.ERROR_EMAIL_WASNT_CONFIRM;
  return undefined;
}

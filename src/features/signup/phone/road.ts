import type { LoginInfo } from '@/features/login/merova/contract';
import type { RegistrationWizardInfo } from '../contract';

/** A phone is verified on the way to a login, or on the way to a new account. */
export type PhoneParams =
  | { isFromLogin: true; loginInfo: LoginInfo; isLoginVersion9?: boolean }
  | { isFromLogin?: false; registrationWizardInfo: RegistrationWizardInfo; isUnderage?: boolean };

/** The record that says whose phone it is. */
export const recordOf = (params: PhoneParams) =>
  params.isFromLogin ? params.loginInfo : params.registrationWizardInfo;

/*
 * Holds the e-mail login's texts, test ids and optional extras as one full record per edition, and
 * lets byEdition choose among them. Most entries spread the generic record and then override
 * single fields, so a change to generic reaches each of them. CORVENA_ORG is written out in full
 * and takes nothing from generic.
 */
import type { TextKey } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';

interface LoginLook {
  title: TextKey;
  subtitle?: TextKey;
  emailLabel: TextKey;
  passwordLabel: TextKey;
  button: TextKey;
  /**
   * Left out by CORVENA_ORG alone; the looks that spread generic inherit 50.
   */
  maxLength?: number;
  /** An eye shows the password. */
  hasEye?: boolean;
  /** On the main colour alone, over the maker's mark. */
  isOnMainColor?: boolean;
  /** A picture lies across the top. */
  hasBanner?: boolean;
  /** Facebook and Apple stand under the form. */
  hasOtherOptions?: boolean;
  /**
   * A spread of generic copies this object whole, so an edition that changes one id must spread
   * generic.testIds again. PENDRIX does so: its forgotPassword becomes 'forgotPasswordButton'
   * while email stays 'loginEmailInput'.
   */
  testIds: { email: string; password: string; eye?: string; forgotPassword: string; submit: string };
}

const generic: LoginLook = {
  title: 'login:topBar.title',
  emailLabel: 'login:EmailInput.label',
  passwordLabel: 'login:PasswordInput.label',
  button: 'login:loginButton',
  maxLength: 50,
  testIds: {
    email: 'loginEmailInput',
    password: 'loginPasswordInput',
    forgotPassword: 'loginForgotPasswordBtn',
    submit: 'loginSubmitBtn',
  },
};

/** How the edition's e-mail login differs from the others. */
export const loginLook = byEdition<LoginLook>({
  default: generic,
  PENDRIX: {
    ...generic,
    title: 'Registration:Login.title',
    subtitle: 'Registration:Login.subtitle',
    button: 'Registration:Login.button',
    hasEye: true,
    isOnMainColor: true,
    testIds: { ...generic.testIds, forgotPassword: 'forgotPasswordButton' },
  },
  HALVREN: { ...generic, hasOtherOptions: true },
  MEROVA: { ...generic, hasEye: true },
  TUSLAN: { ...generic, passwordLabel: 'register:PasswordInput.label', hasOtherOptions: true },
  CORVENA_ORG: {
    title: 'CorvenaOrg:Login.title',
    subtitle: 'CorvenaOrg:Login.subtitle',
    emailLabel: 'CorvenaOrg:Login:EmailInput.placeholder',
    passwordLabel: 'CorvenaOrg:Login:PasswordInput.placeholder',
    button: 'CorvenaOrg:Login:button.text',
    hasEye: true,
    hasBanner: true,
    testIds: {
      email: 'emailInputCorvena',
      password: 'passwordInputCorvena',
      eye: 'eyeBtnCorvena',
      forgotPassword: 'forgotPasswordButtonCorvena',
      submit: 'loginSubmitBtnCorvena',
    },
  },
});

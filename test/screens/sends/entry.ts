/*
 * Lists the taps that make or open an account, or ask for a code or a message on the way there.
 * Besides the tests for double taps and failures, these entries feed the one that goes back before
 * the answer arrives and expects no other screen to open. Sign-in through a vendor gets its
 * account from a mock, set up in `prepare` before the app starts. Most other entries type their
 * details in `steps`, using the demo member's credentials where the server has to know them.
 */
import { appTypes } from '@/core/appTypes';
import * as accounts from '@/platform/simulator/accounts';
import { changePhone } from '@/platform/simulator/state';
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { DEMO_PASSWORD } from '@devserver/people/members';
import type { Send } from './types';

/** The vendor's sheet is answered with the demo member's account. */
const chooseOwnAccount = () =>
  jest
    .spyOn(accounts, 'chooseAccount')
    .mockImplementation(async (vendor) => ({ token: `simulated-${vendor.toLowerCase()}-member`, givenName: null }));

/**
 * Lacks `userId`, which belongs to the member of the running app and is added where these details
 * are used. The identity and phone numbers are the same as those typed in the `loginMerova` entry.
 */
const LOGIN_INFO = {
  uniqueId: 'phone',
  appType: appTypes.MEROVA,
  jsVersion: 1,
  isOtpWithCode: true,
  name: 'Noa Levi',
  userIdForLogin: 1,
  phoneNumber: '0500000000',
  version: '2.1.0',
  idNum: '100000000',
  languageCode: 'en',
  appHash: '',
} as const;

const socialLogin = { edition: 'CORVENA_ORG', on: 'LOGIN_CORVENA_ORG_STEP_1' } as const;
/**
 * Spread into two entries that differ only in `calls`. The tap is the same, but only the named
 * request is counted or made to fail, while the others are answered, so each request of this
 * sign-in is tried on its own.
 */
const withFacebook = { ...socialLogin, prepare: chooseOwnAccount, button: 'facebookBtnCorvena' };
const withApple = {
  ...socialLogin,
  // The phone must be an iPhone before the app starts, as the entry looks for the Apple button.
  // The account is then chosen as it is for Facebook, with `simulated-apple-member` as the token
  // if the vendor is given as Apple.
  prepare() {
    changePhone({ os: 'ios' });
    chooseOwnAccount();
  },
  button: { name: /Apple/ },
};

/** What makes or opens an account, or has a code or a message sent for that. */
export const entrySends: Send[] = [
  {
    calls: 'screens/login/performLogin/V2',
    edition: 'KESTRANE',
    on: 'LOGIN',
    steps: [
      ['loginEmailInput', 'demo@example.com'],
      ['loginPasswordInput', DEMO_PASSWORD],
    ],
    button: 'loginSubmitBtn',
  },
  {
    calls: 'screens/loginBraddel/loginHalvren',
    edition: 'HALVREN',
    on: 'LOGIN_HALVREN',
    steps: [['halvrenIdNumLogin', '100000000']],
    button: 'halvrenLoginBtn',
  },
  {
    calls: 'screens/loginMerova/loginMerova',
    edition: 'MEROVA',
    on: 'LOGIN_MEROVA',
    steps: [
      ['merova-userIdNum', '100000000'],
      ['merova-firstName', 'Noa'],
      ['merova-lastName', 'Levi'],
      ['merova-phoneNumber', '0500000000'],
    ],
    button: 'merovaLoginBtn',
  },
  { calls: 'screens/otpCode/sendOtpCode', edition: 'MEROVA', on: 'OTP_CODE', button: 'otpSendAgain' },
  {
    calls: 'screens/loginMerova/parentsApprovalForUnderage',
    edition: 'MEROVA',
    on: 'PARENTS_APPROVAL',
    steps: [
      ['parentIdNum', '100000000'],
      ['parentPhone', '0521111111'],
    ],
    button: 'sendApprovalFormBtn',
  },
  {
    calls: 'screens/resetPassword/sendResetPassword',
    edition: 'KESTRANE',
    on: 'RESET_PASSWORD',
    params: { email: 'demo@example.com' },
    button: 'resetPasswordButton',
  },
  {
    calls: 'screens/register/finishRegistration/V3',
    edition: 'PENDRIX',
    on: 'REGISTER_STEP_2',
    steps: ['registerConfirmTermsChkBx'],
    button: 'finishRegistrationBtn',
  },
  {
    calls: 'screens/register/finishRegistration/V3',
    edition: 'CORVENA_ORG',
    on: 'REGISTER_CORVENA_ORG_STEP_9',
    button: 'finishRagisterBtnCorvena',
  },
  {
    calls: 'screens/loginTuslan/loginTuslan',
    edition: 'TUSLAN',
    on: 'LOGIN_TUSLAN',
    steps: [['tuslanIdNumLogin', '100000000']],
    button: 'tuslanLoginBtn',
  },
  { calls: 'isExist', ...withFacebook },
  { calls: 'screens/loginOrRegister/isUserExistsByAppleAccount', ...withApple },
  { calls: 'screens/login/performLogin/V2', ...withFacebook },
  {
    calls: 'screens/register/checkemailpassword',
    edition: 'PENDRIX',
    on: 'REGISTER',
    steps: [
      ['registerNameInput', 'Dana Shalev'],
      ['registerConfirmPassword', DEMO_PASSWORD],
      ['registerEmail', 'dana@example.com'],
      ['registerSetPassword', DEMO_PASSWORD],
    ],
    button: 'registerSubmitBtn',
  },
  {
    calls: 'checkExternalIdentifier',
    edition: 'CORVENA_ORG',
    on: 'REGISTER_CORVENA_ORG_STEP_3',
    steps: [['codeEmployeeInputCorvena', '4001']],
    button: 'codeEmployeeBtnCorvena',
  },
  {
    calls: 'screens/saveMerovaUserPhoneNumber/changePhoneNumber',
    edition: 'MEROVA',
    on: 'SAVE_MEROVA_USER_PHONE_NUMBER',
    // With these parameters the button is expected to send `changePhoneNumber`. The next entry
    // opens the same screen with its visit's own parameters, and there the same button sends
    // `sendOtpCode`.
    params: ({ member }) => ({ isFromLogin: true, loginInfo: { ...LOGIN_INFO, userId: member.userId } }),
    button: 'sendOtpCodeBtn',
  },
  {
    calls: 'screens/otpCode/sendOtpCode',
    edition: 'MEROVA',
    on: 'SAVE_MEROVA_USER_PHONE_NUMBER',
    button: 'sendOtpCodeBtn',
  },
  {
    calls: 'screens/otpCode/validateOtpCode',
    edition: 'MEROVA',
    on: 'OTP_CODE',
    button: ['merovaOtpInput', DEMO_OTP_CODE],
  },
];

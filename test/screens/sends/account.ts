import * as picturePicker from '@/platform/picturePicker';
import { DEMO_PASSWORD } from '@devserver/people/members';
import { orgLoginInfoOf } from '../visits/entry';
import type { Send } from './types';

const settings = { edition: 'SORVIK_LIFE', on: 'PRIVACY' } as const;
const merovaDetails = { edition: 'MEROVA', on: 'CHANGE_EMAIL', button: 'saveStandardDetailsBtn' } as const;
const disconnect = { name: 'Disconnect watch' };
const avatar = { edition: 'CORVENA_ORG', on: 'EDIT_PERSONAL_DETAILS_AVATAR' } as const;

const CHOOSING_MS = 1_000;

const offerPicture = () =>
  jest.spyOn(picturePicker, 'pickPicture').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, CHOOSING_MS));
    return { status: 'picked', uri: 'file:///picture', base64: 'AAAA', mimeType: 'image/png' };
  });

/** What makes, opens or changes an account, or has a message sent. */
export const accountSends: Send[] = [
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
    calls: 'setsegmentByOrgCode',
    edition: 'PENDRIX',
    on: 'ORGANIZATION_LOGIN',
    user: 'demo',
    params: (app) => ({ orgLoginInfo: { ...orgLoginInfoOf(app), isFromSettings: true } }),
    steps: [['organizationIdentifierInput', '4001']],
    button: 'organizationIdentifierBtn',
  },
  {
    calls: 'screens/changeSegment/changeSegment',
    edition: 'CORVENA_ORG',
    on: 'CHANGE_SEGMENT',
    button: { text: 'Harbour Foods' },
  },

  {
    calls: 'sendverification',
    edition: 'TUSLAN',
    on: 'PERSONAL_DETAILS',
    prepare: ({ info }) => (info.isEmailVerified = false),
    button: 'sendVerification',
  },
  {
    calls: 'changeEmail',
    edition: 'SORVIK_LIFE',
    on: 'CHANGE_EMAIL',
    steps: [['changeEmailInput', 'dana@example.com']],
    button: 'changeEmailBtn',
  },
  { calls: 'screens/personalDetails/changeName', ...merovaDetails, steps: [['nameInput', 'Dana']] },
  { calls: 'screens/personalDetails/changePhoneNumber', ...merovaDetails, steps: [['phoneInput', '0521234567']] },
  {
    calls: 'screens/personalDetails/saveDetails',
    edition: 'SORVIK_LIFE',
    on: 'PERSONAL_DETAILS',
    steps: ['maleBtnNotSelected'],
    button: 'personalDetailsConfirmBtn',
  },
  {
    calls: 'screens/personalDetails/saveDetails',
    edition: 'CORVENA_ORG',
    on: 'PERSONAL_DETAILS_CORVENA_ORG',
    steps: [['corvenaPersonalDetailsName', 'Dana']],
    button: 'corvenaPersonalDetailsSaveBtn',
  },
  {
    calls: 'screens/personalDetails/saveQuestionnaire',
    edition: 'MEROVA',
    on: 'PERSONAL_DETAILS',
    button: 'merovaPersonalDetailsSaveBtn',
  },
  {
    calls: 'screens/personalDetails/saveUserImage',
    ...avatar,
    prepare: offerPicture,
    steps: ['editAvatar'],
    button: { name: /gallery/ },
  },
  {
    calls: 'screens/personalDetails/deleteUserImage',
    ...avatar,
    prepare: ({ info }) => (info.userImageUrl = 'https://example.com/noa.png'),
    steps: ['editAvatar'],
    button: { text: 'Delete photo' },
  },
  {
    calls: 'screens/editGroupDetails/saveGroupImage',
    edition: 'CORVENA_ORG',
    on: 'EDIT_GROUP_DETAILS',
    params: { groupId: 21 },
    prepare: offerPicture,
    steps: [{ name: 'Change picture' }],
    button: { name: /gallery/ },
  },
  {
    calls: 'screens/interests/setInterests',
    edition: 'SORVIK_LIFE',
    on: 'INTERESTS',
    steps: ['preference-2'],
    button: 'saveInterests',
  },
  {
    calls: 'screens/preferences/setUserPreferences',
    edition: 'SORVIK_LIFE',
    on: 'PREFERENCES',
    steps: ['preference-2'],
    button: { name: 'Save' },
  },
  { calls: 'setispublicprofile', ...settings, button: 'settings-privateAccount' },
  { calls: 'screens/settings/setMailingListOptIn', ...settings, button: 'settings-mailingList' },
  {
    calls: 'screens/settings/deleteAccount',
    ...settings,
    steps: ['settings-deleteAccount'],
    button: 'deleteAccount-confirm',
  },

  {
    calls: 'screens/garmin/disconnectGarmin',
    edition: 'HALVREN',
    on: 'GARMIN_LOGIN',
    prepare: ({ info }) => (info.isGarmin = true),
    button: disconnect,
  },
  {
    calls: 'fitbit/disconnect',
    edition: 'MEROVA',
    on: 'FITBIT_SCREEN',
    prepare: ({ info }, { world }) =>
      Object.assign(info, { isFitbit: true, lastSyncWithFitBit: world.now().toMillis() }),
    button: disconnect,
  },
  {
    calls: 'changeExternalWatchAppUserToRegularUser',
    edition: 'MEROVA',
    on: 'POLAR_SCREEN',
    prepare: ({ info }, { world }) => Object.assign(info, { isPolar: true, lastSyncWithPolar: world.now().toMillis() }),
    button: disconnect,
  },
  {
    calls: 'screens/smartWatch/setIsSmartWatch',
    edition: 'MEROVA',
    on: 'XIAOMI_LOGIN',
    button: { name: 'I have set it up' },
  },
];

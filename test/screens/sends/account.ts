/*
 * Lists the taps that change or end an account, as entries which the sending tests walk through.
 * Where an entry has a `prepare`, it alters the server or the phone before the app starts; the
 * `steps` follow in order, and `button` comes last, with `calls` naming the request that is
 * counted or made to fail. Constants spread into the entries hold what several sends share. Flags
 * mark the outcomes that differ: a logout must lose its session, and a language change is sent
 * again when its answer is lost.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openDrawer } from '@/navigation/actions';
import * as picturePicker from '@/platform/picturePicker';
import { changePhone } from '@/platform/simulator/state';
import { orgLoginInfoOf } from '../visits/entry';
import type { Send } from './types';

/**
 * `as const` keeps the edition and the screen as literal types. Widened to `string`, they would no
 * longer let an entry that spreads them fit `Send`.
 */
const settings = { edition: 'SORVIK_LIFE', on: 'PRIVACY' } as const;
/**
 * Two sends share this button: after a name is typed it is expected to send `changeName`, after a
 * phone number `changePhoneNumber`.
 */
const merovaDetails = { edition: 'MEROVA', on: 'CHANGE_EMAIL', button: 'saveStandardDetailsBtn' } as const;
/**
 * Found as a button by its spoken name, which is the same on the Garmin, Fitbit and Polar screens.
 */
const disconnect = { name: 'Disconnect watch' };
const avatar = { edition: 'CORVENA_ORG', on: 'EDIT_PERSONAL_DETAILS_AVATAR' } as const;

/** The drawer shows itself to screen readers at the end of an animation that Jest does not run. */
const tapInDrawer = (row: string) =>
  fireEvent.press(screen.getByTestId(`drawer-${row}`, { includeHiddenElements: true }));

const CHOOSING_MS = 1_000;

/**
 * Serves as a `prepare`, so the mock is in place before the app starts. It has no use for the
 * member and the server it is called with.
 */
const offerPicture = () =>
  jest.spyOn(picturePicker, 'pickPicture').mockImplementation(async () => {
    // The picture arrives after 1,000 ms of timer time, so a request that uploads it cannot go out
    // at the tap itself, only once this timer has run.
    await new Promise((resolve) => setTimeout(resolve, CHOOSING_MS));
    return { status: 'picked', uri: 'file:///picture', base64: 'AAAA', mimeType: 'image/png' };
  });

/** What changes or ends an account. */
export const accountSends: Send[] = [
  {
    calls: 'setsegmentByOrgCode',
    edition: 'PENDRIX',
    on: 'ORGANIZATION_LOGIN',
    user: 'demo',
    // A function, because the login details are taken from the running app. The spread has to come
    // first, or it could overwrite `isFromSettings`.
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
    // Set on the server's member before the start, so the app loads an address that is still
    // unverified. The assignment also returns its value, which `prepare` allows.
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
    steps: [{ text: 'Yes' }],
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
    // Gives the member a picture before the start, so that there is one to delete.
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
    steps: [{ name: 'Choose a picture' }],
    button: { name: /gallery/ },
  },
  {
    calls: 'screens/editGroupDetails/deleteGroupImage',
    edition: 'CORVENA_ORG',
    on: 'EDIT_GROUP_DETAILS',
    params: { groupId: 21 },
    prepare: offerPicture,
    steps: [{ name: 'Choose a picture' }, { name: /gallery/ }, { name: 'Choose a picture' }],
    button: { text: 'Delete photo' },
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
    calls: 'screens/settings/userLoggedOut',
    edition: 'KESTRANE',
    on: 'HOME',
    steps: [openDrawer, () => tapInDrawer('logout')],
    button: 'logout-confirm',
    endsSession: true,
  },
  {
    calls: 'screens/settings/changeUserLanguage',
    edition: 'MEROVA',
    on: 'PRIVACY',
    button: 'language-ar',
    isRepeated: true,
  },
  {
    calls: 'screens/turningEighteenMerova',
    edition: 'MEROVA',
    on: 'REGISTER_MEROVA_STEP_2',
    user: 'demo',
    params: { isTurningEighteen: true },
    // In the oldest versions the figures are typed.
    prepare(_member, server) {
      changePhone({ nativeVersion: '1.0.0' });
      // Goes with the old version set above: the server answers that no higher version exists, so
      // the app is not told of an update during the walk.
      server.replace('checkIfHigherVersionExists', { isExists: false });
    },
    steps: [
      ['question-weight', '60'],
      ['question-height', '165'],
    ],
    button: 'perfornRegisterMerovaStep2',
  },
  {
    calls: 'screens/chooseCity/setCityByPlaceId',
    edition: 'TUSLAN',
    on: 'SEARCH_CITIES',
    steps: [['personalDetailsCitySearch', 'Haifa']],
    button: { text: 'Haifa' },
  },

  {
    calls: 'screens/garmin/disconnectGarmin',
    edition: 'HALVREN',
    on: 'GARMIN_LOGIN',
    // Marks the watch as connected, so that there is something to disconnect.
    prepare: ({ info }) => (info.isGarmin = true),
    button: disconnect,
  },
  {
    calls: 'fitbit/disconnect',
    edition: 'MEROVA',
    on: 'FITBIT_SCREEN',
    // The last sync is taken from the clock of the server's world, in milliseconds, and not from
    // the real date, so the two flags describe a connection that is current for the server.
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
    button: { name: 'I’ve set it up' },
  },
];

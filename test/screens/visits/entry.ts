/*
 * Describes how to reach the screens that lie before and just after signing in: loading, login,
 * registration, permissions and onboarding. Many rows set user to none, so that the app starts
 * signed out. Helpers build what several steps share, namely the organization's login info, the
 * registration data and the wizard's params. Anything that depends on the server's world is a
 * function of the running app, while the rest is fixed data.
 */
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { MINOR_ID_NUM } from '@devserver/features/login/parentsApproval';
import { entrySegmentOf } from '@devserver/features/login/rosters';
import { DEMO_PASSWORD } from '@devserver/people/members';
import { demoSegmentIdOf, organizationOf } from '@devserver/people/segments';
import type { RunningApp } from '../runningApp';
import type { Visit, Visits } from './types';

/**
 * These reasons fill noWayBack. The sweep only tests whether a reason is present, so adding one to
 * a row switches off its check for a way back; the text is there for the reader.
 */
const FIRST = 'It is the first screen: nothing lies under it.';
const PERMISSION = 'It asks for a permission, and its own buttons lead on.';
const ONWARD = 'It only explains, and its button leads on.';

const NORTHGATE_SEGMENT_ID = 201;

/**
 * Looks up the organization by segment in the running server's world, so the code, segment and id
 * in the result belong together. The default segment serves the organization login rows; the
 * wizard passes the demo segment of its own edition.
 */
export function orgLoginInfoOf({ server }: RunningApp, segmentId = NORTHGATE_SEGMENT_ID) {
  const organization = organizationOf(server.world, segmentId);
  const { organizationCode } = organization;
  return { organizationCode, segmentId, segment: entrySegmentOf(organization, 'en'), isEmployeeNumber: true };
}

/**
 * The password and the one-time code are the server's own constants, so the data stays in step
 * with what the login handlers know.
 */
const registrationWizardInfo = {
  name: 'Dana Shalev',
  email: 'dana@example.com',
  password: DEMO_PASSWORD,
  phoneNumber: '0521234567',
  otpCode: DEMO_OTP_CODE,
};

/**
 * Makes a signed-out visit that carries the registration data, for one or more editions. The as
 * const keeps user as the literal 'none'; widened to string it would no longer fit a Visit.
 * Editions are typed through HELP, but every route's visit has the same type there.
 */
const signUp = (...editions: Visit<'HELP'>['editions']) =>
  ({ editions, user: 'none', params: { registrationWizardInfo } }) as const;

/**
 * Shared by steps 3 to 9 of the wizard, with step 6 adding its own reason for having no way back.
 * It is checked here against step 3 only; the table below checks it against the other steps.
 */
const wizardStep = {
  editions: ['CORVENA_ORG'],
  user: 'none',
  // The login info is built once, and the code and theme are taken from it, so the params cannot
  // contradict each other.
  params(app) {
    const orgLoginInfo = orgLoginInfoOf(app, demoSegmentIdOf('CORVENA_ORG'));
    const { organizationCode, segment } = orgLoginInfo;
    return { organizationCode, orgLoginInfo, registrationWizardInfo, segmentTheme: segment.theme };
  },
} satisfies Visit<'REGISTER_CORVENA_ORG_STEP_3'>;

/**
 * The two loading rows move on by themselves, and leadsTo names where they end: the signed-out one
 * at the login choice, the signed-in one at HOME. Without it, the route they arrive at would
 * differ from the one that was asked for. The onGoBack and setAddress callbacks are empty, as the
 * visits need them only to exist.
 */
export const entryVisits = {
  LOADING: { editions: ['PENDRIX'], user: 'none', leadsTo: 'LOGIN_OR_REGISTER', noWayBack: FIRST },
  LOADING_SCREEN: { editions: ['MEROVA'], leadsTo: 'HOME', noWayBack: FIRST },
  BLOCK_SEGMENT: { editions: ['PENDRIX'], noWayBack: FIRST },
  MAINTENANCE_MODE: { editions: ['PENDRIX'], noWayBack: FIRST },

  LANDING_MEROVA: { editions: ['MEROVA'], user: 'none', noWayBack: FIRST },
  LOGIN: { editions: ['KESTRANE', 'MEROVA'], user: 'none' },
  LOGIN_CORVENA_ORG_STEP_1: { editions: ['CORVENA_ORG'], user: 'none' },
  LOGIN_CORVENA_ORG_STEP_2: { editions: ['CORVENA_ORG'], user: 'none' },
  LOGIN_HALVREN: { editions: ['HALVREN'], user: 'none', noWayBack: FIRST },
  LOGIN_MEROVA: { editions: ['MEROVA'], user: 'none', noWayBack: FIRST },
  LOGIN_OR_REGISTER: { editions: ['PENDRIX', 'KESTRANE'], user: 'none', noWayBack: FIRST },
  LOGIN_OR_REGISTER_ORGANIZATION: { editions: ['PENDRIX'], user: 'none' },
  LOGIN_PENDRIX: { editions: ['PENDRIX'], user: 'none' },
  LOGIN_TUSLAN: { editions: ['TUSLAN'], user: 'none', noWayBack: FIRST },
  ORGANIZATION_LOGIN: {
    editions: ['PENDRIX'],
    user: 'none',
    // The info needs a server, so it can only be made once the app is running.
    params: (app) => ({ orgLoginInfo: orgLoginInfoOf(app) }),
  },
  ORGANIZATION_SELECT_GROUP: {
    editions: ['PENDRIX'],
    user: 'none',
    params: (app) => ({ orgLoginInfo: orgLoginInfoOf(app), isNewUser: true }),
  },
  ORG_LOGIN: { editions: ['PENDRIX'], user: 'none', params: (app) => ({ orgLoginInfo: orgLoginInfoOf(app) }) },
  RETURN_AFTER_INACTIVITY: { editions: ['MEROVA'], params: { balanceToRestore: 1250 }, noWayBack: FIRST },
  SELECT_ORGANIZATION: { editions: ['PENDRIX'], user: 'none', params: { isFromSettings: false } },
  SORVIK_LANDING_SCREEN: { editions: ['SORVIK_LIFE'], user: 'none', noWayBack: FIRST },
  USER_WAS_DELETED: { editions: ['PENDRIX'], user: 'none' },

  OTP_CODE: signUp('MEROVA'),
  PARENTS_APPROVAL: {
    editions: ['MEROVA'],
    user: 'none',
    params: { idNum: MINOR_ID_NUM, firstName: 'Adam', lastName: 'Nassar', language: 'en' },
  },
  REGISTER: { editions: ['PENDRIX', 'MEROVA', 'TUSLAN'], user: 'none' },
  REGISTER_CORVENA_ORG_STEP_1: { editions: ['CORVENA_ORG'], user: 'none', noWayBack: FIRST },
  REGISTER_CORVENA_ORG_STEP_2: { editions: ['CORVENA_ORG'], user: 'none' },
  REGISTER_CORVENA_ORG_STEP_3: wizardStep,
  REGISTER_CORVENA_ORG_STEP_4: wizardStep,
  REGISTER_CORVENA_ORG_STEP_5: wizardStep,
  REGISTER_CORVENA_ORG_STEP_6: { ...wizardStep, noWayBack: 'Its consent sheet must be answered.' },
  REGISTER_CORVENA_ORG_STEP_7: wizardStep,
  REGISTER_CORVENA_ORG_STEP_8: wizardStep,
  REGISTER_CORVENA_ORG_STEP_9: wizardStep,
  REGISTER_MEROVA_QUESTIONS_INTRO: { ...signUp('MEROVA'), noWayBack: ONWARD },
  REGISTER_MEROVA_STEP_1: signUp('MEROVA'),
  REGISTER_MEROVA_STEP_2: signUp('MEROVA'),
  REGISTER_MEROVA_STEP_3: signUp('MEROVA'),
  REGISTER_MEROVA_STEP_4: signUp('MEROVA'),
  REGISTER_MEROVA_STEP_5: signUp('MEROVA'),
  REGISTER_OPTIONS: { editions: ['PENDRIX'], user: 'none', params: { isNewUser: true } },
  REGISTER_STEP_2: signUp('PENDRIX', 'HALVREN', 'TUSLAN'),
  RESET_PASSWORD: { editions: ['PENDRIX', 'CORVENA_ORG'], user: 'none' },
  SAVE_MEROVA_USER_PHONE_NUMBER: signUp('MEROVA'),

  ALLOW_NOTIFICATIONS: { editions: ['MEROVA'], noWayBack: PERMISSION },
  ALLOW_PERMISSIONS: { editions: ['MEROVA'], noWayBack: PERMISSION },
  ALLOW_PERMISSIONS_NEW: { editions: ['CORVENA_ORG'], noWayBack: PERMISSION },
  LOCATIONS_LIST: { editions: ['TUSLAN'] },
  LOCATION_PERMISSION_SCREEN: { editions: ['CORVENA_ORG'], noWayBack: PERMISSION },
  ONBOARDING_MEROVA_STEP_1: { editions: ['MEROVA'], noWayBack: ONWARD },
  ONBOARDING_MEROVA_STEP_2: { editions: ['MEROVA'], noWayBack: ONWARD },
  ONBOARDING_SELF_SERVICE: { editions: ['CORVENA_ORG'], params: { onGoBack() {} }, noWayBack: ONWARD },
  SEARCH_ADDRESS: { editions: ['CORVENA_ORG'], params: { store: { setAddress() {} } } },
  SEARCH_CITIES: { editions: ['TUSLAN'] },
  SEARCH_STREET: { editions: ['TUSLAN'] },
} satisfies Partial<Visits>;

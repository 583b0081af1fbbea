/*
 * Turns an error code into a text for the user and, for some codes, a link that opens a mail to
 * support. describeLoginError hands out the kind of mail with its link text, and the caller passes
 * that kind back to getHelpMailUrl when the link is pressed. The login and sign-up codes overlap
 * in number but not in meaning, so the caller must say which of the two it holds.
 */
import { t, type TextKey } from '@/core/i18n/t';
import { getMailToUrl } from '@/core/links/supportMail';
import type { MailFields } from '@/core/user/segmentFeatures';
import { getAppNameByAppType } from '@/editions/appName';
import { convertAppTypeToSegment } from '@/editions/segments';
import { device } from '@/platform/device';
import { loginErrors } from './contract';

/** What the organisation edition's sign-up finds wrong with an e-mail address and password. */
export const errorCodes = {
  ERROR_NO_PASSWORD: 1,
  ERROR_NO_EMAIL: 2,
  ERROR_INVALID_EMAIL: 3,
  ERROR_EMAIL_ALREADY_EXIST: 4,
  ERROR_PASSWORD_TOO_SHORT: 5,
  ERROR_UNIQUE_ID_ALREADY_EXISTS: 7,
  ERROR_UNSECURE_PASSWORD: 8,
} as const;

/**
 * `link` is the text to press on the screen; `subject` and `body` go into the mail itself.
 */
const HELP_MAILS = {
  password: {
    link: 'Login:Alert.wrongPasswordEmail.subText',
    subject: 'Registration:email.title',
    body: 'Registration:email.body',
  },
  uniqueId: {
    link: 'Registration:Alert.generalError.contactUs',
    subject: 'Login:email.invalidUniqueId.title',
    body: 'Login:email.invalidUniqueId.text',
  },
} as const;

type HelpMail = keyof typeof HELP_MAILS;
/**
 * The type promises an entry for any number, yet an unlisted code gives undefined at run time, so
 * a lookup has to be checked.
 */
type ErrorTable = Record<number, { text: TextKey; mail?: HelpMail }>;

const LOGIN_ERRORS: ErrorTable = {
  [loginErrors.ERROR_NO_PASSWORD]: { text: 'Login:Alert.emptyPassword.text' },
  [loginErrors.ERROR_NO_EMAIL]: { text: 'Login:Alert.emptyEmail.text' },
  [loginErrors.ERROR_INCORRENT_EMAIL_OR_PASSWORD]: { text: 'Login:Alert.wrongPasswordEmail.text', mail: 'password' },
  [loginErrors.ERROR_NO_FACEBOOK_USER_FOUND_WITH_MATCHING_ID_NUM]: {
    text: 'Login:Alert.noMatchingFacebookUserFoundWithIdNum.text',
  },
  [loginErrors.ERROR_UNIQUE_ID_ALREADY_EXISTS]: { text: 'Login:Alert.uniqueIdInvalid.text', mail: 'uniqueId' },
  [loginErrors.ERROR_TYPE_RATE_LIMITER_IS_EXCEEDED]: { text: 'Login:Alert.rateLimiterExceeded.text', mail: 'password' },
};

/**
 * Not interchangeable with LOGIN_ERRORS: 5 is a short password here but a taken unique id there,
 * and 6 has no entry here.
 */
const REGISTRATION_ERRORS: ErrorTable = {
  [errorCodes.ERROR_NO_PASSWORD]: { text: 'Registration:Alert.emptyPassword.text' },
  [errorCodes.ERROR_NO_EMAIL]: { text: 'Registration:Alert.emptyEmail.text' },
  [errorCodes.ERROR_INVALID_EMAIL]: { text: 'Registration:Alert.incorrectEmail.text' },
  [errorCodes.ERROR_EMAIL_ALREADY_EXIST]: { text: 'Registration:Alert.existEmail.text' },
  [errorCodes.ERROR_PASSWORD_TOO_SHORT]: { text: 'Registration:Alert.not8DigitPassword.text' },
  [errorCodes.ERROR_UNIQUE_ID_ALREADY_EXISTS]: { text: 'Registration:Alert.existsUniqueId.text', mail: 'uniqueId' },
  [errorCodes.ERROR_UNSECURE_PASSWORD]: { text: 'Registration:Alert.unsecurePassword.text' },
};

/** The text of a `loginErrors` code, or in a sign-up of an `errorCodes` code, with the mail that it offers. */
export function describeLoginError(code: number | undefined, isRegistration = false) {
  const error = code === undefined ? undefined : (isRegistration ? REGISTRATION_ERRORS : LOGIN_ERRORS)[code];
  // WrongDetailsAlert then falls back to the store's own errorText. A login refused with 99 takes
  // this way and shows the general failure text.
  if (!error) return undefined;
  const segmentId = convertAppTypeToSegment();
  return {
    text: t(error.text, { appName: getAppNameByAppType() }, segmentId),
    link: error.mail && { mail: error.mail, text: t(HELP_MAILS[error.mail].link, null, segmentId) },
  };
}

/** The link of a mail that asks support for help. Only the one about a password names the identity number. */
export function getHelpMailUrl(mail: HelpMail, idNum: string | undefined, { mailTo, cc, bcc }: MailFields = {}) {
  // The number may be unknown, so the body gets an empty text in its place.
  const { subject, body } = HELP_MAILS[mail];
  return getMailToUrl({
    subject: t(subject),
    body: t(body, { idNum: idNum ?? '', uniqueId: device.getUniqueId() }, convertAppTypeToSegment()),
    idNum: mail === 'password' ? idNum : undefined,
    mailTo,
    cc,
    bcc,
  });
}

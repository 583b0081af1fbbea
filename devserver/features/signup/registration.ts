/*
 * Decides whether a registration record may become an account, and makes the member from it.
 * `getRefusal` only reads, and `createMember` then relies on its verdict without repeating it.
 * Both find the organisation and the roster entry through the same helpers, so the entry that was
 * checked is the one that gets registered. The new member is spread over several stores: the
 * member list, social tokens, legal names, roster, community and body data.
 */
import { toLanguage } from '@/core/i18n/languages';
import { GENDER_DOESNT_IDENTIFY } from '@/core/user/gender';
import { validateEmail } from '@/core/validation/validateEmail';
import { finishRegistrationErrors as codes, type RegistrationWizardInfo } from '@/features/signup/contract';
import type { Answers } from '@/features/signup/questionnaire/contract';
import type { OpenCall } from '../../api/feature';
import { type Member, membersOf, tokenOf, withBirthYear } from '../../people/members';
import { demoSegmentIdOf, organizationOf } from '../../people/segments';
import { slice } from '../../world';
import { membershipOf } from '../content/communityHandlers';
import { bodyOf } from '../health/ledger';
import {
  DEMO_OTP_CODE,
  findByEmail,
  findBySocialToken,
  legalNamesOf,
  socialTokensOf,
  isMobileNumber,
} from '../login/credentials';
import { findByCode, findInRoster, register } from '../login/rosters';
import { sentCodesOf } from './phoneHandlers';

/** What a member told Merova's questionnaire. */
export const answersOf = slice((_member: Member): Answers => ({}));

/**
 * Merges the answers into earlier ones: a key that is present replaces the old value, even if it
 * is undefined, and a missing key leaves it. Height and weight are also copied to the body data as
 * numbers, but an empty or zero value leaves the body data as it was.
 */
export function saveAnswers(member: Member, answers: Answers): void {
  Object.assign(answersOf(member), answers);
  if (answers.height) bodyOf(member).height = Number(answers.height);
  if (answers.weight) bodyOf(member).weight = Number(answers.weight);
}

/**
 * An Apple token wins when the record carries both.
 */
const socialTokenOf = (record: RegistrationWizardInfo) => record.appleIdentityToken ?? record.facebookToken;

/**
 * A missing or unknown organisation code isn't an error: the record falls back to the demo segment
 * of its edition.
 */
const organizationFor = ({ organizationCode = '' }: RegistrationWizardInfo, { world, edition }: OpenCall) =>
  findByCode(world, organizationCode) ?? organizationOf(world, demoSegmentIdOf(edition));

/**
 * The first identifier that isn't null or undefined is used. An empty string also ends the chain,
 * so an empty `employeeNumber` keeps the phone and the id number from being tried.
 */
const rosterEntryOf = (record: RegistrationWizardInfo, call: OpenCall) =>
  findInRoster(organizationFor(record, call), record.employeeNumber ?? record.mobilePhone ?? record.idNum ?? '');

/** Whether the record holds something that its user can log in with, and that nobody else does. */
function hasWayIn(record: RegistrationWizardInfo, call: OpenCall): boolean {
  const token = socialTokenOf(record);
  // A record with a social token is judged by the token alone, whatever e-mail, password or code
  // comes with it.
  if (token) return !findBySocialToken(call, token);
  if (call.edition !== 'MEROVA') return Boolean(record.email && record.password);
  // The right code isn't enough: it must also have been requested for this very phone number,
  // written the same way.
  return record.otpCode === DEMO_OTP_CODE && sentCodesOf(call.world).has(record.phoneNumber ?? '');
}

/** The code of the first thing that keeps a record from becoming an account. */
export function getRefusal(record: RegistrationWizardInfo, call: OpenCall): number | undefined {
  const { email, phoneNumber } = record;
  const features = organizationFor(record, call).segmentFeatures;
  // The order sets which code the user sees when several rules are broken. Every condition is
  // worked out before the search, so each must cope with fields that are missing from the record.
  const rules: [isBroken: unknown, code: number][] = [
    [!record.name, codes.NO_NAME],
    [
      !record.isTermsAndConditionsConfirmed && !record.isConfirmTermsOfUseAndPrivacyPolicy,
      codes.NO_TERMS_AND_CONDITIONS_CONFORMED,
    ],
    [record.shouldConfirmPassInfoOrg && record.isConfirmedPassInfo === false, codes.NO_PASS_INFO_CONFORMED],
    [call.edition === 'KESTRANE' && !record.isMailingListOptIn, codes.NO_PASS_INFO_CONFORMED_KESTRANE_LISTING],
    [features.shouldPassPhoneNumberOnRegistration && !isMobileNumber(phoneNumber), codes.NO_PASS_PHONE_NUMBER],
    [call.edition === 'MEROVA' && !record.isConfirmedHealthyForApp, codes.MEROVA_USER_NO_CONFIRM_IS_HEALTHY_FOR_APP],
    [email && !validateEmail(email), codes.MEROVA_USER_INVALID_EMAIL],
    [email && findByEmail(call, email), codes.MEROVA_USER_EXIST_EMAIL],
    [features.shouldPassCompanyNameOnRegistration && !record.companyName, codes.NO_PASS_COMPANY_NAME],
    [!hasWayIn(record, call) || rosterEntryOf(record, call)?.isRegistered, codes.GENERAL],
  ];
  // Undefined means that no rule is broken.
  return rules.find(([isBroken]) => isBroken)?.[1];
}

export function createMember(record: RegistrationWizardInfo, call: OpenCall): Member {
  const { world, edition } = call;
  // `phoneNumber` falls back to `mobilePhone`, then to an empty string.
  const { name = '', idNum, userImage, phoneNumber = record.mobilePhone ?? '', birthYear } = record;
  const token = socialTokenOf(record);
  // One above the highest id in the edition: with 1000 and 1003 taken, the next is 1004. The
  // edition needs at least one member already, as `Math.max` of nothing is -Infinity.
  const userId = 1 + Math.max(...membersOf(world).flatMap((other) => (other.edition === edition ? other.userId : [])));
  const member: Member = {
    userId,
    edition,
    segmentId: organizationFor(record, call).segmentId,
    token: tokenOf(userId),
    name: { en: name, he: name, ar: name },
    email: record.email ?? `member-${userId}@example.com`,
    password: record.password ?? '',
    phone: phoneNumber,
    gender: record.gender ?? GENDER_DOESNT_IDENTIFY,
    birthDate: record.birthDate ?? (birthYear && withBirthYear(birthYear)),
    createdAt: world.now().toISO(),
    language: toLanguage(record.languageCode),
    coinsTotal: 0,
    info: {
      idNum,
      isEmailVerified: Boolean(token),
      isMailingListOptIn: record.isMailingListOptIn,
      userImageUrl: userImage && `data:image/jpeg;base64,${userImage}`,
      ...(record.isUnderage && { isUnderage: true }),
    },
  };
  membersOf(world).push(member);

  if (token) socialTokensOf(member).push(token);
  // The name given when the code was requested is found by the phone number, so it is missed if
  // the two are written differently.
  const legalName = sentCodesOf(world).get(phoneNumber)?.name;
  if (legalName) legalNamesOf(member).push(legalName);
  const rosterEntry = rosterEntryOf(record, call);
  if (rosterEntry) register(rosterEntry, member, world);
  if (record.communityId) membershipOf(member).communityId = record.communityId;
  const { weight, height, isSmoking, smokingWorkshop } = record;
  // The height is cleared first so that someone who gives none has none. After `saveAnswers` this
  // would wipe the height just entered.
  bodyOf(member).height = undefined;
  saveAnswers(member, { weight, height, isSmoking, smokingWorkshop });
  return member;
}

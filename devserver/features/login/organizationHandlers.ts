/*
 * Lets people join an organisation by its code and by an identifier from its roster. The open
 * handlers look up the code and check the identifier without changing the roster; the signed-in
 * handler then marks the roster entry as registered and moves the member to the organisation's
 * segment. Code and identifier checks keep separate attempts, under 'organizationCode' and
 * 'identifier'.
 */
import { PRASKO_SEGMENT_ID } from '@/core/segmentIds';
import type { IdentifierCheck } from '@/features/login/organization/contract';
import type { Edition } from '@/platform/settings/types';
import { defineFeature, type OpenCall, refuse } from '../../api/feature';
import type { Language } from '../../localized';
import { type Organization, organizationsOf } from '../../people/segments';
import type { World } from '../../world';
import { attemptsAt } from './attempts';
import {
  entrySegmentOf,
  findByCode,
  findInRoster,
  groupTreeOf,
  identifierKindOf,
  newIdentifierAt,
  register,
} from './rosters';

const NOT_ADMITTED = 1;

/**
 * An unknown code does not end the check early: segment stays undefined and the answer is the same
 * "not found" as for an unknown identifier. An identifier that is already taken still counts as
 * found, with isAlreadyRegisteredInPendrix set, and does not go through attempts.fail.
 */
function checkIdentifier(identifier: string, organizationCode: string, call: OpenCall): IdentifierCheck {
  const organization = findByCode(call.world, organizationCode);
  const segment = organization && entrySegmentOf(organization, call.language);
  const attempts = attemptsAt('identifier', call);
  if (attempts.isExceeded) return { segment, identifierRateLimiterIsExceeded: true };

  const entry = organization && findInRoster(organization, identifier);
  if (!entry) return attempts.fail({ segment, isExternalIdentifierFound: false });
  return {
    segment,
    isExternalIdentifierFound: true,
    isAlreadyRegisteredInPendrix: entry.isRegistered,
    userName: entry.name[call.language],
    shouldConfirmPassInfoOrg: organization.segmentFeatures.shouldConfirmPassInfoOrg,
  };
}

/** The organisations whose code the app takes. In English it serves global ones, which belong to no edition. */
function organizationsOpenTo(world: World, edition: Edition, language: Language): Organization[] {
  if (['HALVREN', 'MEROVA', 'TUSLAN'].includes(edition)) return [];
  // CORVENA_ORG keeps to its own organisations even in English; the other editions that get this
  // far switch to global ones.
  const isAbroad = edition !== 'CORVENA_ORG' && language === 'en';
  return organizationsOf(world).filter(
    ({ organizationCode, segmentFeatures, ...organization }) =>
      organizationCode &&
      (isAbroad
        ? segmentFeatures.isGlobalSegment
        : organization.edition === edition && !segmentFeatures.isGlobalSegment),
  );
}

export const loginOrganizations = defineFeature({
  open: {
    // The answer names the kind of identifier to ask for by a computed key, such as
    // isEmployeeNumber: true. An unknown code gets an empty object, not a refusal.
    getSegmentByOrganizationCode({ organizationCode }, call) {
      const attempts = attemptsAt('organizationCode', call);
      if (attempts.isExceeded) return { orgCodeRateLimiterIsExceeded: true };
      const organization = findByCode(call.world, organizationCode);
      if (!organization) return attempts.fail({});
      return {
        segment: entrySegmentOf(organization, call.language),
        shouldConfirmPassInfoOrg: organization.segmentFeatures.shouldConfirmPassInfoOrg,
        [identifierKindOf(organization)]: true,
      };
    },

    checkExternalIdentifier: ({ externalIdentifier, organizationCode }, call) =>
      checkIdentifier(externalIdentifier, organizationCode, call),

    // Runs the same check under other field names, so it draws on the same 'identifier' attempts
    // as checkExternalIdentifier.
    checkTuslanIdNum({ idNum, organizationCode }, call) {
      const check = checkIdentifier(idNum, organizationCode, call);
      return {
        segment: check.segment,
        isIdNumFound: check.isExternalIdentifierFound,
        isOtherUserWithIdNumExists: check.isAlreadyRegisteredInPendrix,
        idNumRateLimiterIsExceeded: check.identifierRateLimiterIsExceeded,
      };
    },

    'screens/organizationSelectGroup/getScreenData'(_params, { language }) {
      const { levelLabels, groups } = groupTreeOf(language);
      return { options: { levelLabels }, groups };
    },
  },

  signedIn: {
    setsegmentByOrgCode({ organizationCode, employeeNumber, mobilePhone, idNum }, { world, member }) {
      const organization = findByCode(world, organizationCode);
      if (!organization) return refuse(NOT_ADMITTED);

      const { segmentId, segmentFeatures } = organization;
      // Prasko and organisations where people select a group admit a member by the code alone,
      // with no roster entry taken.
      if (segmentId !== PRASKO_SEGMENT_ID && !segmentFeatures.isSelectOrganizationGroup) {
        // The first field that is not null or undefined wins, so an empty employeeNumber still
        // hides a mobilePhone.
        const entry = findInRoster(organization, employeeNumber ?? mobilePhone ?? idNum ?? '');
        if (!entry || entry.isRegistered) return refuse(NOT_ADMITTED);
        // Must come before segmentId changes: entriesOf reads that field for the demo member, and
        // after the change it could take the first entry of the new organisation instead of the
        // old one.
        register(entry, member, world);
      }
      member.segmentId = segmentId;
      return null;
    },
  },

  // Object.fromEntries keeps the last of equal keys, so two organisations with the same English
  // name would show one pair of hints.
  hints: (world, edition, language) =>
    Object.fromEntries(
      organizationsOpenTo(world, edition, language).flatMap((organization) => [
        [`Code of ${organization.name.en}`, organization.organizationCode],
        [`Identifier at ${organization.name.en}`, newIdentifierAt(organization)],
      ]),
    ),
});

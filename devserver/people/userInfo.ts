import { type Language, localeOf } from '../localized';
import type { World } from '../world';
import type { Member } from './members';
import { FEMALE } from './names';
import { type Organization, organizationOf } from './segments';

/** An organisation as the app gets it. */
export function segmentOf({ segmentId, name, organizationCode, segmentFeatures }: Organization, language: Language) {
  return { segmentId, name: name[language], organizationCode, segmentFeatures };
}

/** The user-info record that logins and the home data carry. */
export function userInfoOf(world: World, member: Member) {
  const { userId, token, email, gender, birthDate, language, coinsTotal } = member;
  const organization = organizationOf(world, member.segmentId);
  return {
    userId,
    token,
    email,
    gender,
    birthDate,
    language,
    coinsTotal,
    externalUserId: `member-${userId}`,
    name: member.name[language],
    userPhone: member.phone,
    genderText: gender === FEMALE ? 'female' : 'male',
    localeInfo: localeOf(language),
    isEmailVerified: true,
    isPublicProfile: true,
    isSegmentAvailable: true,
    stepsPerCoin: 100,
    segmentName: organization.name[language],
    ...(organization.segmentId === null
      ? { pendrixSegmentFeatures: organization.segmentFeatures }
      : { segment: segmentOf(organization, language) }),
    ...member.info,
  };
}

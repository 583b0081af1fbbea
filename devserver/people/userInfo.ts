import { genderTexts } from '@/core/user/gender';
import type { Segment } from '@/core/user/segment';
import type { SegmentFeatures } from '@/core/user/segmentFeatures';
import type { UserInfo } from '@/core/user/userInfo';
import { WATCH_TIMESTAMPS } from '@/features/steps/sync/watchTimestamps';
import type { Language } from '../localized';
import type { World } from '../world';
import { contactOf } from './contacts';
import { chatTokenOf, type Member } from './members';
import { PEOPLE } from './names';
import { type Organization, organizationOf } from './segments';

function withWinnersNamedIn(language: Language, features: SegmentFeatures): SegmentFeatures {
  const walkingDay = features.isWalkingDayCompetitionScreen;
  if (!walkingDay?.winners) return features;
  const winners = walkingDay.winners.map(
    (winner) => PEOPLE.find(({ name }) => name.en === winner)?.name[language] ?? winner,
  );
  return { ...features, isWalkingDayCompetitionScreen: { ...walkingDay, winners } };
}

/** An organisation as the app gets it. */
export function segmentOf(organization: Organization, language: Language): Segment {
  const { segmentId, name, organizationCode, theme } = organization;
  const segmentFeatures = withWinnersNamedIn(language, organization.segmentFeatures);
  const isSelfServiceSegment = organization.info.isSelfServiceSegment ?? undefined;
  return { segmentId, name: name[language], organizationCode, isSelfServiceSegment, segmentFeatures, theme };
}

/** What only the sync of the steps tells the app. */
const WATCH_FIELDS: string[] = [
  'isSmartWatch',
  'isSmartWatchFeatureFlag',
  ...WATCH_TIMESTAMPS.map(([, field]) => field),
];

const withoutWatches = (info: UserInfo): UserInfo =>
  Object.fromEntries(Object.entries(info).filter(([field]) => !WATCH_FIELDS.includes(field)));

/** The user-info record that logins and the home data carry, with its texts in `language`. */
export function userInfoOf(world: World, member: Member, language = member.language): UserInfo {
  const { userId, token, email, gender, birthDate, coinsTotal } = member;
  const organization = organizationOf(world, member.segmentId);
  const { segmentId, segmentFeatures, theme } = organization;
  return {
    userId,
    token,
    email,
    gender,
    birthDate,
    // The member may have chosen another on the phone that asks.
    language: member.language,
    coinsTotal,
    chatToken: member.edition === 'CORVENA_ORG' ? chatTokenOf(userId) : undefined,
    externalUserId: `member-${userId}`,
    name: member.name[language],
    userPhone: member.phone,
    genderText: genderTexts[gender],
    isUnderage: !!birthDate && birthDate > world.now().minus({ years: 18 }).toISODate(),
    isEmailVerified: true,
    isPublicProfile: true,
    stepsPerCoin: 100,
    segmentName: segmentId === null ? undefined : organization.name[language],
    contactOrganizationModal: contactOf(organization, language),
    theme,
    mainColor: theme.mainColor,
    secondaryColor: theme.secondaryColor,
    ...(segmentId === null
      ? { pendrixSegmentFeatures: segmentFeatures, pendrixSegmentTheme: theme }
      : { segment: segmentOf(organization, language) }),
    ...withoutWatches({ ...organization.info, ...member.info }),
  };
}

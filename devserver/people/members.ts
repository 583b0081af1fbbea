import type { SegmentId } from '@/core/segmentIds';
import type { Gender } from '@/core/user/gender';
import type { UserInfo } from '@/core/user/userInfo';
import { type Edition, EDITIONS } from '@/platform/settings/types';
import { type Language, type Localized, ownLanguageOf } from '../localized';
import { chance, slice, type World } from '../world';
import { PEOPLE } from './names';
import { portraitOf } from './portraits';
import { demoSegmentIdOf } from './segments';

export const DEMO_PASSWORD = 'Walk2win!';

export interface Member {
  userId: number;
  edition: Edition;
  segmentId: SegmentId;
  /** Of the phone that logged in or called last. */
  token: string;
  name: Localized;
  email: string;
  password: string;
  phone: string;
  gender: Gender;
  /** An ISO date. Most sign-ups don't ask for it. */
  birthDate?: string;
  /** ISO 8601. */
  createdAt: string;
  language: Language;
  coinsTotal: number;
  /** Laid over the member's user-info record: flags, pictures, connected watches. */
  info: UserInfo;
}

export const tokenOf = (userId: number) => `development-token-${userId}`;
export const chatTokenOf = (userId: number) => `development-chat-token-${userId}`;

function peopleOf(edition: Edition, world: World): Member[] {
  return PEOPLE.map(({ name, gender }, index) => {
    const userId = (EDITIONS.indexOf(edition) + 1) * 1000 + index;
    const isDemo = index === 0;
    return {
      userId,
      edition,
      segmentId: demoSegmentIdOf(edition),
      token: tokenOf(userId),
      name,
      email: isDemo ? 'demo@example.com' : `${name.en.toLowerCase().replaceAll(' ', '.')}@example.com`,
      password: DEMO_PASSWORD,
      phone: `05000000${String(index).padStart(2, '0')}`,
      gender,
      birthDate: `${1990 - index}-04-12`,
      createdAt: world
        .now()
        .minus({ days: 400 - index })
        .toISO(),
      language: ownLanguageOf(edition),
      coinsTotal: isDemo ? 1250 : Math.round(200 + chance(userId) * 3000),
      info: isDemo ? {} : { userImageUrl: portraitOf(world, index, gender) },
    };
  });
}

/** Everyone with an account, in every edition. Sign-up adds to it. */
export const membersOf = slice((world: World) => EDITIONS.flatMap((edition) => peopleOf(edition, world)));

const loginsOf = slice((_member: Member) => ({ count: 0, endedTokens: new Set<string>() }));

/** Gives each phone a token of its own, so that a logout on one leaves the others signed in. */
export function logIn(member: Member): Member {
  const logins = loginsOf(member);
  member.token = tokenOf(member.userId) + (logins.count > 0 ? `-${logins.count}` : '');
  logins.count += 1;
  return member;
}

export function logOut(member: Member): void {
  loginsOf(member).endedTokens.add(member.token);
}

export function findByToken(world: World, token: string): Member | undefined {
  const member = membersOf(world).find(({ userId }) => `${token}-`.startsWith(`${tokenOf(userId)}-`));
  if (!member || loginsOf(member).endedTokens.has(token)) return undefined;
  member.token = token;
  return member;
}

export function demoMember(world: World, edition: Edition): Member {
  const member = membersOf(world).find((candidate) => candidate.edition === edition);
  if (!member) throw new Error(`${edition} has no members left`);
  return member;
}

/** The members of the same edition and segment, the member included. */
export function colleaguesOf(world: World, { edition, segmentId }: Member): Member[] {
  return membersOf(world).filter((other) => other.edition === edition && other.segmentId === segmentId);
}

/** Whether the member signed up in the last 24 hours. */
export const isNewcomer = ({ createdAt }: Member, world: World) =>
  Date.parse(createdAt) > world.now().minus({ hours: 24 }).toMillis();

/** The birth date once its year is told or corrected. */
export const withBirthYear = (year: string | number, birthDate = '0000-01-01') => `${year}${birthDate.slice(4)}`;

/** Whether the member comes with likes, groups and steps that wait. Whoever signs up here starts with nothing. */
export const hasDemoPast = (member: Member, world: World) =>
  member.userId % 1000 < PEOPLE.length && !isNewcomer(member, world);

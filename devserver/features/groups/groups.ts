/*
 * Builds the groups of an organisation from the demo templates and answers who belongs to which.
 * Each group carries its own membership in joinedAt, and joining or leaving means adding or
 * deleting an entry there. Callers change the groups and the list itself in place, so they depend
 * on slice giving back the same list for the same organisation. Code that acts on a member's own
 * group goes through ownGroup, which also checks the membership.
 */
import type { DateTime } from 'luxon';
import {
  type GroupFeatures,
  type GroupId,
  type GroupType,
  groupTypes,
  type UserGroup,
} from '@/features/groups/contract';
import { HttpFailure } from '../../api/feature';
import { pictureUrl, type Tone } from '../../content/pictures';
import type { Language, Localized } from '../../localized';
import { colleaguesOf, hasDemoPast, type Member, membersOf } from '../../people/members';
import { type Organization, organizationOf } from '../../people/segments';
import { slice, type World } from '../../world';
import { DEMO_CLUBS, DEMO_TEAMS, type DemoGroup } from './demoGroups';

export interface Group {
  groupId: number;
  /** Members make and leave clubs as they like; the organisation deals everyone into one team. */
  groupType: GroupType;
  name: Localized;
  description: Localized;
  password: string;
  joinGroupToken: string;
  createdAt: DateTime<true>;
  /**
   * Undefined when the group has no picture, as in a newly created one.
   */
  imageUrl?: string;
  /** When each member joined, in epoch milliseconds, by user id. */
  joinedAt: Map<number, number>;
}

const groupsOfOrganization = slice((organization: Organization, world: World): Group[] => {
  // Someone who has just signed up is in no group yet.
  const people = membersOf(world).filter(
    (member) =>
      member.edition === organization.edition &&
      member.segmentId === organization.segmentId &&
      hasDemoPast(member, world),
  );
  const picture = ([of, tone]: [string, Tone]) => pictureUrl(world, { of, tone });

  // Only the fields meant for a group are copied from the template. The description gets its own
  // object because editing writes into a single language of it, which would otherwise change the
  // template for other organisations too.
  function build({ ageInDays, hasMember, look, ...group }: DemoGroup, groupType: GroupType): Group {
    const createdAt = world.now().minus({ days: ageInDays });
    // The index is the place in the filtered list of this organisation, so the filter must run
    // first or the rules would pick other people.
    const members = people.filter((_, index) => hasMember(index));
    return {
      ...group,
      description: { ...group.description },
      groupType,
      joinGroupToken: group.name.en.replaceAll(' ', '-'),
      createdAt,
      imageUrl: picture(look),
      joinedAt: new Map(members.map(({ userId }) => [userId, createdAt.toMillis()])),
    };
  }

  // Clubs come before teams, so the ids ascend from 10 to 26. Paging in the group search counts on
  // ascending ids.
  return [
    ...DEMO_CLUBS.map((club) => build(club, groupTypes.CREATED_BY_USER)),
    ...DEMO_TEAMS.map((team) => build(team, groupTypes.CREATED_BY_SYSTEM_FOR_COMPETITION)),
  ];
});

/** Every group of the member's organisation. */
export const groupsOf = (world: World, { segmentId }: Pick<Member, 'segmentId'>) =>
  groupsOfOrganization(organizationOf(world, segmentId), world);

export const isTeam = (group: Group) => group.groupType === groupTypes.CREATED_BY_SYSTEM_FOR_COMPETITION;

/** The member's groups, the latest joined first. */
export function groupsJoinedBy(world: World, member: Member): Group[] {
  const joinTime = (group: Group) => group.joinedAt.get(member.userId) ?? 0;
  // The filter makes a new array, so the sort leaves the organisation's shared list in its order.
  return groupsOf(world, member)
    .filter((group) => group.joinedAt.has(member.userId))
    .sort((first, second) => joinTime(second) - joinTime(first));
}

/**
 * The id may arrive as text, so "12" finds group 12. Text that isn't a number becomes NaN, which
 * equals nothing, and the result is undefined.
 */
export const findGroup = (groups: Group[], groupId: GroupId) =>
  groups.find((group) => group.groupId === Number(groupId));

/** A group that the member belongs to. Any other is forbidden. */
export function ownGroup(world: World, member: Member, groupId: GroupId): Group {
  // The search covers only joined groups, so an unknown id and a group of others both end in the
  // same 403.
  const group = findGroup(groupsJoinedBy(world, member), groupId);
  if (!group) throw new HttpFailure(403, `Not a member of the group ${groupId}.`);
  return group;
}

export const peopleIn = (world: World, member: Member, group: Group) =>
  colleaguesOf(world, member).filter(({ userId }) => group.joinedAt.has(userId));

export function addToGroup(world: World, member: Member, group: Group): void {
  // Joining again keeps the first joining time, so a repeated request doesn't move the group to
  // the top.
  if (!group.joinedAt.has(member.userId)) group.joinedAt.set(member.userId, world.now().toMillis());
}

/**
 * Membership of a team is fixed, so adding friends and leaving are offered for clubs only.
 */
export const featuresOf = (group: Group): GroupFeatures => ({
  ADD_FRIEND: !isTeam(group),
  LEAVE_GROUP: !isTeam(group),
  DELETE_GROUP: false,
});

export const toUserGroup = (group: Group, language: Language): UserGroup => ({
  group_id: group.groupId,
  name: group.name[language],
  password: group.password,
  created_at: group.createdAt.toISO(),
  image: group.imageUrl,
  ...featuresOf(group),
});

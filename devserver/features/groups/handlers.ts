/*
 * Handles the requests about groups: listing, searching, joining, creating, editing and leaving.
 * All of them work on the live group objects of the member's organisation, so a change made by one
 * request is what the next one reads. Requests that show or edit a group's details pass through
 * ownGroup and fail with 403 for outsiders, while joining, leaving and creating answer an expected
 * problem with a refusal code. The hints and samples at the end offer a group that the demo member
 * can still enter.
 */
import { identities } from '@/editions/identities';
import {
  GROUP_DESCRIPTION_MAX_LENGTH,
  GROUP_NAME_MAX_LENGTH,
  groupTypes,
  joinGroupErrorCodes,
  newGroupErrorCodes,
} from '@/features/groups/contract';
import type { Edition } from '@/platform/settings/types';
import { type Call, defineFeature, HttpFailure, refuse, succeed } from '../../api/feature';
import type { Localized } from '../../localized';
import { demoMember } from '../../people/members';
import { chance, type World } from '../../world';
import {
  addToGroup,
  featuresOf,
  findGroup,
  type Group,
  groupsJoinedBy,
  groupsOf,
  isTeam,
  ownGroup,
  peopleIn,
} from './groups';

/**
 * The most groups that one search request returns.
 */
const PAGE_SIZE = 20;
const NOT_ALLOWED = 1;

const NAME_TAKEN: Localized = {
  en: 'Another group already has this name.',
  he: 'כבר יש קבוצה בשם הזה.',
  ar: 'توجد مجموعة أخرى بهذا الاسم.',
};

/**
 * A typed text has no translations, so it fills all three languages and each reader sees it as
 * written.
 */
const asTyped = (text: string): Localized => ({ he: text, en: text, ar: text });
/**
 * Holds the name in every language, so a search or a check for duplicates works whatever language
 * the caller uses.
 */
const namesOf = (group: Group) => Object.values(group.name).map((name) => name.toLowerCase());

/**
 * Pages by id: the client sends the last id it has, and only greater ids follow. After 12 the next
 * page starts at 13, and null starts from the beginning. This skips nothing as long as the list is
 * in ascending order. An empty text matches every name.
 */
function search({ world, member }: Call, text: string, lastGroupId: number | null): Group[] {
  const wanted = text.trim().toLowerCase();
  return groupsOf(world, member)
    .filter((group) => group.groupId > (lastGroupId ?? 0) && namesOf(group).some((name) => name.includes(wanted)))
    .slice(0, PAGE_SIZE);
}

/**
 * The whole name must match, but not its case: "lunch walkers" is taken, "Lunch" is free.
 */
const groupNamed = ({ world, member }: Call, name: string) =>
  groupsOf(world, member).find((group) => namesOf(group).includes(name.toLowerCase()));

/** A group that the demo member can still join. */
function openGroupOf(world: World, edition: Edition): Group | undefined {
  const member = demoMember(world, edition);
  // The demo member starts outside groups 12 and 13, so this gives 12, then 13 once 12 is joined.
  // Teams are passed over because nobody can join them by request. With nothing left it gives
  // undefined, and the hints and samples come out empty.
  return groupsOf(world, member).find((group) => !isTeam(group) && !group.joinedAt.has(member.userId));
}

export const groups = defineFeature({
  signedIn: {
    myGroups: (_params, { world, member, language }) => ({
      myGroups: groupsJoinedBy(world, member).map((group) => ({
        group_id: group.groupId,
        name: group.name[language],
        password: group.password,
        segment_id: isTeam(group) ? member.segmentId : null,
        members: [...group.joinedAt.keys()].map((user_id) => ({ user_id })),
      })),
    }),
    getgroups: ({ filter, lastGroupId }, call) => ({
      groups: search(call, filter, lastGroupId).map(({ groupId, name }) => ({
        group_id: groupId,
        name: name[call.language],
      })),
    }),
    'screens/groups/getUserGroupsData': (_params, { world, member, language }) =>
      groupsJoinedBy(world, member).map(({ groupId, name, joinedAt }) => ({
        group_id: groupId,
        name: name[language],
        count: joinedAt.size,
      })),
    'screens/searchGroups/getData': ({ searchText, lastGroupId }, call) =>
      search(call, searchText, lastGroupId).map(({ groupId, name, joinedAt }) => ({
        groupId,
        name: name[call.language],
        membersCount: joinedAt.size,
      })),

    'screens/searchGroups/joinGroup'({ groupId, password }, { world, member }) {
      const group = findGroup(groupsOf(world, member), groupId);
      if (!group) return refuse(joinGroupErrorCodes.GROUP_DOESNT_EXIST);
      // Comes before the password test, so even a team's correct password gets the answer that
      // joining isn't allowed.
      if (isTeam(group)) return refuse(joinGroupErrorCodes.JOIN_GROUP_IS_NOT_ALLOWED);
      if (group.password !== password) return refuse(joinGroupErrorCodes.INCORRECT_PASSWORD);
      addToGroup(world, member, group);
      return succeed();
    },
    'screens/searchGroups/joinGroup/v2'({ joinGroupToken }, { world, member }) {
      // The token takes the place of both the id and the password, so the answer returns the id,
      // which the client may not know yet.
      const group = groupsOf(world, member).find((other) => other.joinGroupToken === joinGroupToken);
      if (!group) return refuse(joinGroupErrorCodes.GROUP_DOESNT_EXIST);
      if (isTeam(group)) return refuse(joinGroupErrorCodes.JOIN_GROUP_IS_NOT_ALLOWED);
      addToGroup(world, member, group);
      return succeed({ groupId: group.groupId });
    },
    'screens/groups/createWhatsAppInviteToGroupLink'({ groupId }, { world, member }) {
      // Uses findGroup instead of ownGroup because an outsider should get a refusal here, not a
      // 403.
      const group = findGroup(groupsJoinedBy(world, member), groupId);
      return group ? succeed({ joinGroupToken: group.joinGroupToken }) : refuse(NOT_ALLOWED);
    },

    'screens/groupNew/createNewGroup'({ groupName, groupDescription }, call) {
      const { world, member } = call;
      // Trimming comes first, so a name of spaces counts as empty, and spaces at the ends count
      // neither towards the length nor in the search for a duplicate.
      const name = groupName.trim();
      if (!name) return refuse(newGroupErrorCodes.NAME_IS_EMPTY);
      if (name.length > GROUP_NAME_MAX_LENGTH) return refuse(newGroupErrorCodes.NAME_TOO_LONG);
      // The description is measured as typed, with its outer spaces.
      if (groupDescription.length > GROUP_DESCRIPTION_MAX_LENGTH) return refuse(newGroupErrorCodes.DESC_TOO_LONG);
      if (groupNamed(call, name)) return refuse(newGroupErrorCodes.NAME_ALREADY_EXISTS);

      // The id is drawn only after all checks, so a refused request uses none up. The password and
      // the token both derive from it: a chance of 0.5 gives 1000 + 4500, so "5500".
      const groupId = world.nextId();
      // Adds to the organisation's shared list, which makes the group visible to searches at once.
      // The creator is its first member; without that entry, ownGroup would shut them out.
      groupsOf(world, member).push({
        groupId,
        groupType: groupTypes.CREATED_BY_USER,
        name: asTyped(name),
        description: asTyped(groupDescription),
        password: String(1000 + Math.floor(chance(groupId) * 9000)),
        joinGroupToken: `invitation-${groupId}`,
        createdAt: world.now(),
        joinedAt: new Map([[member.userId, world.now().toMillis()]]),
      });
      return succeed({ groupId });
    },

    'screens/groupDetails/getData'({ groupId }, { world, member, language }) {
      const group = ownGroup(world, member, groupId);
      return {
        name: group.name[language],
        description: group.description[language],
        password: group.password,
        groupFeatures: featuresOf(group),
        groupMembers: peopleIn(world, member, group).map(({ userId, name, gender, info }) => ({
          userId,
          name: name[language],
          gender,
          image: info.userImageUrl ?? undefined,
        })),
      };
    },
    'screens/groupDetails/setGroupDetails'({ groupId, newDetails }, call) {
      const group = ownGroup(call.world, call.member, groupId);
      const newName = newDetails.name.trim();
      const newDescription = newDetails.description.trim();
      // The group's own name is found too, so a namesake is a conflict only when it is another
      // group. This lets a member save an unchanged name or alter just its capitals.
      const namesake = groupNamed(call, newName);
      if (namesake && namesake !== group) throw new HttpFailure(409, NAME_TAKEN.en, NAME_TAKEN[call.language]);
      // An empty field leaves the old value in place. A new name replaces all languages, while a
      // new description replaces only the caller's, so readers in other languages keep the earlier
      // text.
      if (newName) group.name = asTyped(newName);
      if (newDescription) group.description[call.language] = newDescription;
      return { newName, newDescription };
    },
    'screens/groupDetails/leaveGroup'({ groupId }, { world, member }) {
      const group = ownGroup(world, member, groupId);
      // Merova offers leaving on every group.
      if (isTeam(group) && member.edition !== 'MEROVA') return refuse(NOT_ALLOWED);
      // Only the membership goes. The group stays in the list even with nobody in it, and can
      // still be found and joined again with a new joining time.
      group.joinedAt.delete(member.userId);
      return null;
    },

    'screens/getGroupDetails': ({ groupId }, { world, member }) => ({
      extra: { groupImageUrl: ownGroup(world, member, groupId).imageUrl },
    }),
    'screens/editGroupDetails/saveGroupImage'({ groupId, groupImage }, { world, member }) {
      // The image is kept in memory inside its own address. The client must send bare base64 data,
      // since the prefix is added here.
      const newGroupImageUrl = `data:image/jpeg;base64,${groupImage}`;
      ownGroup(world, member, groupId).imageUrl = newGroupImageUrl;
      return { extra: { newGroupImageUrl } };
    },
    'screens/editGroupDetails/deleteGroupImage'({ groupId }, { world, member }) {
      // Clears the image without bringing back the demo picture.
      ownGroup(world, member, groupId).imageUrl = undefined;
      return null;
    },
  },

  hints(world, edition) {
    const group = openGroupOf(world, edition);
    return group ? { [`Password of the group ${group.name.en}`]: group.password } : {};
  },
  samples(world, edition) {
    // Chooses the same group as the hints do, but its link carries the token, so it opens without
    // a password.
    const group = openGroupOf(world, edition);
    return group ? { openLink: `${identities[edition].scheme}://joingroup?${group.joinGroupToken}` } : {};
  },
});

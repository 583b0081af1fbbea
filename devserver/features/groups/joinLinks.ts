/*
 * Accepts invitations to a fixed list of groups, either by id and password or by the token from a
 * link. Both handlers look up an invitation and hand the result, found or not, to join, which
 * records the member and returns the group's id.
 */
import { defineFeature, refuse, succeed } from '../../api/feature';
import type { Member } from '../../people/members';
import { slice, type World } from '../../world';

const NO_SUCH_INVITATION = 1;

/** The groups that a link can invite to. */
export const invitationsOf = slice((_world: World) => [
  { groupId: 12, password: 'sunrise', joinGroupToken: 'Sunrise-Walkers', memberIds: new Set<number>() },
]);

/**
 * A missing invitation passes through as undefined, which the handlers turn into a refusal. The
 * set makes a second joining harmless.
 */
function join(invitation: { groupId: number; memberIds: Set<number> } | undefined, member: Member) {
  invitation?.memberIds.add(member.userId);
  return invitation?.groupId;
}

export const joinLinks = defineFeature({
  signedIn: {
    'screens/searchGroups/joinGroup'({ groupId, password }, { world, member }) {
      const invitation = invitationsOf(world).find(
        (other) => other.groupId === Number(groupId) && other.password === password,
      );
      // The returned id is tested for truth, so an invitation's group id must not be 0.
      return join(invitation, member) ? succeed() : refuse(NO_SUCH_INVITATION);
    },
    'screens/searchGroups/joinGroup/v2'({ joinGroupToken }, { world, member }) {
      const groupId = join(
        invitationsOf(world).find((other) => other.joinGroupToken === joinGroupToken),
        member,
      );
      return groupId ? succeed({ groupId }) : refuse(NO_SUCH_INVITATION);
    },
  },
});

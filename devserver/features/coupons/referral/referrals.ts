import type { Invitation, Referrals } from '@/features/coupons/referral/contract';
import { colleaguesOf, demoMember, hasDemoPast, type Member } from '../../../people/members';
import { slice, type World } from '../../../world';

/** What each of the two gets when a friend joins. */
export const REFERRAL_COINS = 50;

/** The members who joined with a member's code. The demo members have brought two each. */
export const invitedBy = slice((member: Member, world: World) =>
  member === demoMember(world, member.edition)
    ? colleaguesOf(world, member)
        .filter((colleague) => hasDemoPast(colleague, world))
        .slice(-2)
    : [],
);

export const referralCodeOf = ({ userId }: Member) => `WALK${userId}`;

export const invitationOf = (member: Member): Invitation => ({
  referralCode: referralCodeOf(member),
  coinsToFriend: REFERRAL_COINS,
  isBonusToInstaller: true,
});

export function referralsOf(member: Member, world: World): Referrals {
  const friendsCount = invitedBy(member, world).length;
  return { ...invitationOf(member), friendsCount, coinsEarned: friendsCount * REFERRAL_COINS };
}

/*
 * Redeems the codes that a member types and serves the member's own referral figures. A typed code
 * is first looked up among the gift codes, and one that isn't found there is tried as another
 * member's referral code. Both paths make all their refusals before the first write, so a refused
 * code changes no coins and marks nothing as used. The marks live in the gift codes' usedBy lists
 * and in the lists from invitedBy, which must stay the same objects between calls.
 */
import { giftCodeErrorCodes as codes, giftCodeTypes as types } from '@/features/coupons/giftCode/contract';
import { type Call, defineFeature, refuse, succeed } from '../../../api/feature';
import { isNewcomer, type Member, membersOf } from '../../../people/members';
import { slice, type World } from '../../../world';
import { invitationOf, invitedBy, REFERRAL_COINS, referralCodeOf, referralsOf } from './referrals';

interface GiftCode {
  giftCodeType: number;
  coins: number;
  isExpired?: boolean;
  usedBy: Member[];
}

const giftCodesOf = slice(
  (_world: World) =>
    new Map<string, GiftCode>([
      ['WELCOME', { giftCodeType: types.GIFT_CODE_TYPE_REGISTRATION, coins: 30, usedBy: [] }],
      ['GOLDEN', { giftCodeType: types.GIFT_CODE_TYPE_ONETIME, coins: 500, usedBy: [] }],
      ['GIFT100', { giftCodeType: types.GIFT_CODE_TYPE_ONETIME_PER_USER, coins: 100, usedBy: [] }],
      ['TUSLAN', { giftCodeType: types.GIFT_CODE_TYPE_LIKE_TUSLAN, coins: 20, usedBy: [] }],
      ['WINTER', { giftCodeType: types.GIFT_CODE_TYPE_ONETIME_PER_USER, coins: 40, isExpired: true, usedBy: [] }],
    ]),
);

function give(member: Member, { giftCodeType, coins }: Pick<GiftCode, 'giftCodeType' | 'coins'>) {
  member.coinsTotal += coins;
  return { giftCodeType, coins, coinsTotal: member.coinsTotal };
}

function activateGift(gift: GiftCode, member: Member) {
  if (gift.isExpired) return refuse(codes.ERROR_CODE_IS_EXPIRED);
  // This test comes before the one-time test, so a member who repeats GOLDEN hears that they used
  // it themselves, not that the code is spent.
  if (gift.usedBy.includes(member)) {
    const isRegistration = gift.giftCodeType === types.GIFT_CODE_TYPE_REGISTRATION;
    return refuse(
      codes[isRegistration ? 'ERROR_CODE_REGISTRATION_ALREADY_USED' : 'ERROR_CODE_GIFT_HAS_BEEN_USED_BEFORE'],
    );
  }
  // A one-time code works once for the whole world: after one member redeems it, usedBy has length
  // 1 and the next member is refused. The other types allow one use per member.
  if (gift.giftCodeType === types.GIFT_CODE_TYPE_ONETIME && gift.usedBy.length > 0)
    return refuse(codes.ERROR_CODE_HAS_BEEN_USED_BEFORE);
  gift.usedBy.push(member);
  return succeed(give(member, gift));
}

function activateReferral(code: string, { world, member }: Call) {
  // Codes match only within the member's own edition.
  const members = membersOf(world).filter(({ edition }) => edition === member.edition);
  const friend = members.find((each) => referralCodeOf(each) === code);
  if (!friend)
    return refuse(codes[code.startsWith('WALK') ? 'ERROR_CODE_NO_REFERRAL_USER' : 'ERROR_CODE_DOESNT_EXIST']);
  if (friend === member) return refuse(codes.ERROR_CODE_REFERRAL_SELF);
  // A member can be invited once, so the lists of all members in the edition are searched, not
  // just this friend's.
  if (members.some((each) => invitedBy(each, world).includes(member)))
    return refuse(codes.ERROR_CODE_JOIN_APP_HAS_BEEN_USED_BEFORE);
  if (!isNewcomer(member, world)) return refuse(codes.ERROR_CODE_USER_MORE_THAN_24_HOURS);
  if (isNewcomer(friend, world)) return refuse(codes.ERROR_CODE_REFERRAL_BY_NEW_USER);

  // The member enters the friend's list before the answer is built, which blocks a second
  // referral. Both sides gain 50 coins: totals of 200 and 0 become 250 and 50.
  invitedBy(friend, world).push(member);
  friend.coinsTotal += REFERRAL_COINS;
  const gift = give(member, { giftCodeType: types.GIFT_CODE_TYPE_REFERRAL, coins: REFERRAL_COINS });
  return succeed({ ...gift, invitation: invitationOf(member) });
}

export const referral = defineFeature({
  signedIn: {
    'screens/referral/getData': (_params, { world, member }) => succeed(referralsOf(member, world)),

    'screens/giftCode/activateGiftCode'({ giftCode }, call) {
      // The keys of the gift codes are in capitals, so "gift100" finds GIFT100.
      const code = giftCode.toUpperCase();
      if (!code) return refuse(codes.ERROR_EMPTY_CODE);
      const gift = giftCodesOf(call.world).get(code);
      return gift ? activateGift(gift, call.member) : activateReferral(code, call);
    },
  },

  hints: () => ({ 'Gift code': 'GIFT100' }),
});

import type { OpenCall } from '../../api/feature';
import { type Member, membersOf } from '../../people/members';
import { slice, type World } from '../../world';

/** The one-time code that every SMS of this server would carry. */
export const DEMO_OTP_CODE = '123456';

const indexOf = ({ userId }: Member) => userId % 1000;

/** The Facebook and Apple tokens that log a member in. The demo member has the simulated phone's first accounts. */
export const socialTokensOf = slice((member: Member): string[] =>
  member.email === 'demo@example.com' ? ['simulated-facebook-member', 'simulated-apple-member'] : [],
);

/** The names in the organisation's records, where a member chose another one to be shown by. */
export const legalNamesOf = slice((_member: Member): string[] => []);

/** The addresses of accounts that were deleted. */
export const deletedEmailsOf = slice((_world: World) => ['former@example.com']);

/** The number given at sign-up; the demo people's count up from 100000000. */
export const idNumOf = (member: Member) => member.info.idNum ?? String(100_000_000 + indexOf(member));

export function findMember({ world, edition }: OpenCall, matches: (member: Member) => boolean): Member | undefined {
  return membersOf(world).find((member) => member.edition === edition && matches(member));
}

export const findByIdNum = (call: OpenCall, idNum: string) => findMember(call, (member) => idNumOf(member) === idNum);

export const findBySocialToken = (call: OpenCall, token: string) =>
  findMember(call, (member) => socialTokensOf(member).includes(token));

export const findByEmail = (call: OpenCall, email: string) => findMember(call, (member) => member.email === email);

/** The app's own check forgives what the app tidies before it sends a number. A server forgives nothing. */
export const isMobileNumber = (phone = '') => /^0?5\d-?\d{7}$/.test(phone);

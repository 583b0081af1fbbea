import { firstNameOf } from '@/core/user/firstNameOf';

const LONGEST_NAME = 12;
const CUT_LENGTH = 9;

/** A name that fits the greeting: whole, else its first name, else the start of that. */
export function shortenName(name: string): string {
  if (name.length <= LONGEST_NAME) return name;
  const firstName = firstNameOf(name);
  return firstName.length <= LONGEST_NAME ? firstName : `${firstName.slice(0, CUT_LENGTH)}...`;
}

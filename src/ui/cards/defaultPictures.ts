import { type Gender, GENDER_FEMALE, GENDER_MALE } from '@/core/user/gender';
import USER_PIC_FEMALE from '@/resources/pictures/avatars/female.svg';
import USER_PIC_MALE from '@/resources/pictures/avatars/male.svg';
import USER_PIC_OTHER from '@/resources/pictures/avatars/other.svg';

/** The picture of a user who has none of their own. Its ground is clear, so it takes each edition's tint. */
export function getUserDefaultPic(gender: Gender | null | undefined): number {
  if (gender === GENDER_FEMALE) return USER_PIC_FEMALE;
  return gender === GENDER_MALE ? USER_PIC_MALE : USER_PIC_OTHER;
}

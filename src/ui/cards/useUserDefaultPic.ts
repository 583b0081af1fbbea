import { type Gender, GENDER_FEMALE, GENDER_MALE } from '@/core/user/gender';
import type { PictureSource } from '../images/CommonImage';
import { useServedSource } from '../served/useServedSource';
import { getUserDefaultPic } from './defaultPictures';

const SERVED = { [GENDER_FEMALE]: 'womanAvatar', [GENDER_MALE]: 'manAvatar' } as const;

/** As `getUserDefaultPic`, or the operator's picture in its place. Use it in an observer. */
export function useUserDefaultPic(gender: Gender | null | undefined): PictureSource {
  const name = gender === GENDER_FEMALE || gender === GENDER_MALE ? SERVED[gender] : 'otherAvatar';
  return useServedSource(name, getUserDefaultPic(gender));
}

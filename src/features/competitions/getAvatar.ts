/*
 * Gives a default picture by kind of competition: a shared group icon, or a personal one by
 * gender.
 */
import type { Gender } from '@/core/user/gender';
import { GENDER_FEMALE, GENDER_MALE } from '@/core/user/gender';
import { images } from '@/editions/pictures/images';
import { getUserDefaultPic } from '@/ui/cards/defaultPictures';
import { type CompetitionType, isPersonalCompetition } from './competitionTypes';

/** The picture of a competitor that has none of its own. */
export function getAvatar(competitionType: CompetitionType, gender?: Gender | string | null): number {
  if (!isPersonalCompetition(competitionType)) return images.groupIconCommunity;
  // `Number` lets a numeric string match like a number. Undefined becomes NaN, which equals
  // neither constant, so the default is asked for without a gender.
  return getUserDefaultPic(([GENDER_FEMALE, GENDER_MALE] as const).find((known) => known === Number(gender)));
}

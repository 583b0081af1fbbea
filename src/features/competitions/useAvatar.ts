import type { Gender } from '@/core/user/gender';
import { GENDER_FEMALE, GENDER_MALE } from '@/core/user/gender';
import { images } from '@/editions/pictures/images';
import { getUserDefaultPic } from '@/ui/cards/defaultPictures';
import type { PictureSource } from '@/ui/images/CommonImage';
import { useServedSource } from '@/ui/served/useServedSource';
import { type CompetitionType, isPersonalCompetition } from './competitionTypes';

const SERVED = { [GENDER_FEMALE]: 'womanAvatar', [GENDER_MALE]: 'manAvatar' } as const;

/** The picture of a competitor that has none of its own. Use it in an observer. */
export function useAvatar(competitionType: CompetitionType, gender?: Gender | string | null): PictureSource {
  const isPerson = isPersonalCompetition(competitionType);
  const known = ([GENDER_FEMALE, GENDER_MALE] as const).find((code) => code === Number(gender));
  const served = known ? SERVED[known] : 'otherAvatar';
  return useServedSource(
    isPerson ? served : 'groupAvatar',
    isPerson ? getUserDefaultPic(known) : images.groupIconCommunity,
  );
}

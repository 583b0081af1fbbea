import type { Segment } from '@/core/user/segment';
import type { HomeScreenData } from '@/features/home/contract';
import { type Call, HttpFailure } from '../../api/feature';
import type { Member } from '../../people/members';
import { organizationOf } from '../../people/segments';
import { segmentOf } from '../../people/userInfo';
import { slice } from '../../world';
import { CITIES } from './places';

type LocationRecord = Pick<
  HomeScreenData['home'],
  'cityId' | 'cityPopupShownAt' | 'modalLocationShownAt' | 'newModalLocationShownAt'
>;

/** A member's city, and when they were last asked for their position or offered a city. Part of the home record. */
export const locationRecordOf = slice((_member: Member): LocationRecord => ({}));

/** Stores the member's city. One without an organisation joins the city's programme, whose segment is then answered. */
export function moveToCity(
  cityId: number | undefined,
  { world, member, language }: Call,
): { cityName: string; segment?: Segment } {
  const city = CITIES.find((candidate) => candidate.cityId === cityId);
  if (!city) throw new HttpFailure(400, 'There is no such city.');
  locationRecordOf(member).cityId = city.cityId;

  const cityName = city.name[language];
  if (!city.programme || member.segmentId !== null) return { cityName };
  member.segmentId = city.programme.segmentId;
  return { cityName, segment: segmentOf(organizationOf(world, member.segmentId), language) };
}

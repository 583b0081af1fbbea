import type { MyGroup } from '@/core/groups/contract';
import { isSameId } from '@/core/isSameId';
import type { UserInfoStore } from '@/core/user/UserInfoStore';

export const STRIP_ELEMENT_ME = 'STRIP_ELEMENT_ME';
export const STRIP_ELEMENT_ALL_USERS_IN_PENDRIX = 'STRIP_ELEMENT_ALL_USERS_IN_PENDRIX';
export const STRIP_ELEMENT_SEGMENT = 'STRIP_ELEMENT_SEGMENT';
export const STRIP_ELEMENT_GROUP = 'STRIP_ELEMENT_GROUP';
export const STRIP_ELEMENT_EMPTY = 'STRIP_ELEMENT_EMPTY';
export const STRIP_ELEMENT_NEW_GROUP_BUTTON = 'STRIP_ELEMENT_NEW_GROUP_BUTTON';

export type StripElementType =
  | typeof STRIP_ELEMENT_ME
  | typeof STRIP_ELEMENT_ALL_USERS_IN_PENDRIX
  | typeof STRIP_ELEMENT_SEGMENT
  | typeof STRIP_ELEMENT_GROUP
  | typeof STRIP_ELEMENT_EMPTY
  | typeof STRIP_ELEMENT_NEW_GROUP_BUTTON;

/** One circle of the strip: whose steps the statistics show. */
export interface StripElement {
  type: StripElementType;
  /** Unique only within its type: a group may have the segment's number. */
  id: number | string;
  text?: string;
  image?: string | null;
  imageSelected?: string | null;
}

const LEAST_ELEMENTS = 5;

/** An element of which there is only one. */
export const soleElement = (type: StripElementType): StripElement => ({ type, id: type });

export const keyOf = ({ type, id }: StripElement) => `${type}/${id}`;

export function getSegmentElement({ segment, segmentId, segmentFeatures }: UserInfoStore): StripElement | undefined {
  if (!segment || segmentId === null || segmentFeatures?.isHideSegmentLeaders) return undefined;
  const { circleLogo, circleLogoSelected } = segment.theme ?? {};
  return {
    type: STRIP_ELEMENT_SEGMENT,
    id: segmentId,
    text: segment.name,
    image: circleLogo,
    imageSelected: circleLogoSelected,
  };
}

const toElement = ({ group_id, name }: MyGroup): StripElement => ({
  type: STRIP_ELEMENT_GROUP,
  id: group_id,
  text: name,
});

/** The user, everybody, the segment, its groups, the private groups, and empty cells to fill the line. */
export function buildStripElements(user: UserInfoStore, groups: MyGroup[]): StripElement[] {
  const isMember = ({ members }: MyGroup) =>
    // A damaged group must not take the others' statistics away.
    Array.isArray(members) && members.some(({ user_id }) => isSameId(user_id, user.userId));
  const mine = groups.filter(isMember);
  const segmentElement = getSegmentElement(user);
  const elements = [
    soleElement(STRIP_ELEMENT_ME),
    soleElement(STRIP_ELEMENT_ALL_USERS_IN_PENDRIX),
    ...(segmentElement ? [segmentElement] : []),
    ...mine
      .filter(({ segment_id }) => segment_id && isSameId(segment_id, user.segmentId))
      .map((group) => ({ ...toElement(group), image: group.image, imageSelected: group.imageSelected })),
    ...mine.filter(({ segment_id }) => !segment_id).map(toElement),
  ];
  const emptyCells = Array.from(
    { length: Math.max(0, LEAST_ELEMENTS - elements.length) },
    (_, index): StripElement => ({ type: STRIP_ELEMENT_EMPTY, id: STRIP_ELEMENT_EMPTY + index }),
  );
  return [...elements, ...emptyCells];
}

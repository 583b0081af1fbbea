import type { ServedPictureName } from '@/editions/served/all';
import type { PictureSource } from '@/ui/images/CommonImage';
import type { GroupFeatures, GroupId, UserGroup } from '../contract';

/** A circle that stands for no record of the server has its type as its id. */
export const circlesStripElementTypes = {
  USER_GROUP: 'USER_GROUPS',
  ALL_APP_USERS: 'ALL_APP_USERS',
  CREATE_NEW_GROUP: 'CREATE_NEW_GROUP',
  SEARCH_GROUP: 'SEARCH_GROUP',
  COMPETITON_GROUP: 'COMPETITON_GROUP',
  SEGMENT_CIRCLE: 'SEGMENT_CIRCLE',
  COMPETITION_SUM_ALL: 'COMPETITION_SUM_ALL',
} as const;

export type CircleType = (typeof circlesStripElementTypes)[keyof typeof circlesStripElementTypes];

export interface CircleElement extends GroupFeatures {
  id: GroupId;
  type: CircleType;
  title: string;
  /** Fills the circle. */
  image?: PictureSource;
  imageSelected?: PictureSource;
  /** The client's own, in place of `image` or `emblem`. */
  served?: ServedPictureName;
  /** Stands in the middle of a circle without an image. */
  emblem?: PictureSource;
  textWidth?: number;
  password?: string;
  /** A competition's dates, as shown. */
  startAt?: string;
  endAt?: string;
}

export function toGroupCircle(
  { group_id, name = '', image, ...group }: UserGroup,
  defaultImage: number,
): CircleElement {
  return {
    ...group,
    id: group_id,
    type: circlesStripElementTypes.USER_GROUP,
    title: name,
    ...(image ? { image: { uri: image } } : { image: defaultImage, served: 'groupIcon' }),
  };
}
